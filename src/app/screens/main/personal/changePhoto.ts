import { translate } from '@/core/i18n/translate';
import { getState } from '@/core/store/RXStore';
import { showToastError, showToastSuccess } from '@/core/utils/interaction';
import type { PickedImage } from '@/core/utils/photos';
import { uploadedAddresses } from '@/network/calls/files';
import { updateInfoAvatarSinhVien, updateInfoSinhVien } from '@/network/calls/user';
import { getVaiTroByToken } from '@/network/session';

export type PhotoKind = 'profile' | 'face';

const photos = {
  profile: {
    save: async (url: string) => (await updateInfoSinhVien({ anhDaiDienUrl: url }))?.status,
    field: 'anhDaiDienUrl',
    done: 'tavlo:Doi_anh_thanh_cong',
    failed: 'tavlo:Doi_anh_that_bai',
  },
  face: {
    save: async (url: string) => (await updateInfoAvatarSinhVien({ faceRegImgUrl: url }))?.status,
    field: 'faceRegImgUrl',
    done: 'tavlo:Doi_anh_nhan_dien_thanh_cong',
    failed: 'tavlo:Doi_anh_nhan_dien_that_bai',
  },
} as const;

/** Stores a new photo of the student and shows it wherever the account's photo is shown. */
export async function changePhoto(kind: PhotoKind, { url, mimetype, filename }: PickedImage) {
  const { save, field, done, failed } = photos[kind];
  const [address] = (await uploadedAddresses([{ uri: url, type: mimetype, name: filename }])) ?? [];
  if (!address || !(await save(address))) {
    showToastError(translate(failed));
    return;
  }
  showToastSuccess(translate(done));
  await getVaiTroByToken({ ...getState('app').account, [field]: address });
}
