import { useSaveForm } from '@/common/components/save/useSaveForm';
import { openGallery, type PickedImage } from '@/core/utils/photos';
import type { ProfileEditProposal } from '@/network/records/staff';

import { Portrait } from './Portrait';
import type { StoreProposal } from './useProposal';

type Props = { proposal: ProfileEditProposal; store: StoreProposal };

/** A new portrait is saved at once, by itself: what is being typed meanwhile stays as it is. */
export function EditablePortrait({ proposal, store }: Props) {
  const { save, isSaving } = useSaveForm({
    files: ({ url, mimetype, filename }: PickedImage) => ({ photo: [{ uri: url, type: mimetype, name: filename }] }),
    send: async (_, { photo }) => ({ status: await store({ urlAnhDaiDien: photo[0]?.url }) }),
    next: () => {},
    isApart: true,
  });
  return (
    <Portrait record={proposal} isBusy={isSaving} onChange={() => void openGallery((photo) => void save(photo))} />
  );
}
