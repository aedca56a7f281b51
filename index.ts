import '@/start/main';
