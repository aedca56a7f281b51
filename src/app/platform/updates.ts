import { reloadAppAsync } from 'expo';

import { letScreenOff } from './keepAwake';
import { settings } from './settings';
import type { Updates } from './types';

export const updates: Updates = {
  async sync({ onStatus, onProgress, beforeRestart }) {
    if (!settings.updateUrl) return onStatus('upToDate');
    const { addUpdatesStateChangeListener, checkForUpdateAsync, fetchUpdateAsync, reloadAsync } =
      await import('expo-updates');
    // The library tells the share that has arrived, not the bytes.
    const progress = addUpdatesStateChangeListener(({ context }) => {
      if (context.isDownloading) onProgress(context.downloadProgress, 1);
    });
    try {
      onStatus('checking');
      const found = await checkForUpdateAsync();
      if (!found.isAvailable && !found.isRollBackToEmbedded) return onStatus('upToDate');
      onStatus('downloading');
      // An update whose signature doesn't match the certificate in the build is refused here.
      await fetchUpdateAsync();
      await beforeRestart();
      onStatus('installing');
      await letScreenOff();
      await reloadAsync();
      onStatus('installed');
    } catch {
      onStatus('failed');
    } finally {
      progress.remove();
    }
  },

  restart: () => reloadAppAsync(),
};
