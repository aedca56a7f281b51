import { useCallback, useEffect, useState } from 'react';

import { untilNothingIsUnsaved } from '@/common/components/save/unsavedWork';
import type { UpdateStatus } from '@/platform/types';
import { updates } from '@/platform/updates';

export type AppUpdate = {
  modalVisible: boolean;
  turnOffModel: () => void;
  /** Nothing has been reported yet when it is missing. */
  progressPercent?: number;
};

// Any other status leaves the card as it is.
const shows: Partial<Record<UpdateStatus, boolean>> = { downloading: true, installing: true, installed: false };

/** Looks once for an update of the app's screens and installs it; gives what its card shows. */
export function useAppUpdate(): AppUpdate {
  const [modalVisible, setModalVisible] = useState(false);
  const [progressPercent, setProgressPercent] = useState<number>();
  const turnOffModel = useCallback(() => setModalVisible(false), []);

  useEffect(() => {
    void updates.sync({
      onStatus: (status) => setModalVisible((isShown) => shows[status] ?? isShown),
      // Its card goes meanwhile: it would cover what is being typed.
      beforeRestart: () => untilNothingIsUnsaved(() => setModalVisible(false)),
      onProgress: (received, total) => setProgressPercent(Math.floor((received / total) * 100)),
    });
  }, []);

  return { modalVisible, turnOffModel, progressPercent };
}
