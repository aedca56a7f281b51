import { useRef } from 'react';

import { useSaveForm } from '@/common/components/save/useSaveForm';
import type { PickedImage } from '@/core/utils/photos';

import type { StoreProposal } from './useProposal';

/** A new portrait is saved at once, by itself: what is being typed meanwhile stays as it is. */
export function usePortrait(store: StoreProposal) {
  const isStored = useRef(true);
  const saving = useRef(Promise.resolve());
  const { save, isSaving } = useSaveForm({
    files: ({ url, mimetype, filename }: PickedImage) => ({ photo: [{ uri: url, type: mimetype, name: filename }] }),
    send: async (_, { photo }) => {
      isStored.current = await store({ urlAnhDaiDien: photo[0]?.url });
      return { status: isStored.current };
    },
    next: () => {},
    isApart: true,
  });

  const change = (photo: PickedImage) => {
    isStored.current = false;
    saving.current = save(photo);
  };
  /** Waits for the one on its way; false when that failed. */
  const isSettled = async () => {
    if (!isSaving) return true;
    await saving.current;
    return isStored.current;
  };
  return { change, isSaving, isSettled };
}
