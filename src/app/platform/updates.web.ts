/*
 * Sync reports upToDate without any check; restart reloads the page.
 */
import type { Updates } from './types';

export const updates: Updates = {
  async sync({ onStatus }) {
    onStatus('upToDate');
  },
  async restart() {
    window.location.reload();
  },
};
