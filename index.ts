import 'react-native-gesture-handler';
import '@/start/main';
