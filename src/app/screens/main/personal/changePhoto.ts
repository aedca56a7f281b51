import { translate } from '@/core/i18n/translate';
import { getState } from '@/core/store/RXStore';
import { showToastError, showToastSuccess } from '@/core/utils/interaction';
import type { PickedImage } from '@/core/utils/photos';
import { mayHaveWorked } from '@/network/calls/answers';
import { uploadDocument } from '@/network/calls/files';
import { updateInfoAvatarSinhVien, updateInfoSinhVien } from '@/network/calls/user';
import { getVaiTroByToken, markPerson } from '@/network/session';

export type PhotoKind = 'profile' | 'face';

const photos = {
  profile: {
    save: (url: string) => updateInfoSinhVien({ anhDaiDienUrl: url }),
    field: 'anhDaiDienUrl',
    done: 'tavlo:Doi_anh_thanh_cong',
    failed: 'tavlo:Doi_anh_that_bai',
  },
  face: {
    save: (url: string) => updateInfoAvatarSinhVien({ faceRegImgUrl: url }),
    field: 'faceRegImgUrl',
    done: 'tavlo:Doi_anh_nhan_dien_thanh_cong',
    failed: 'tavlo:Doi_anh_nhan_dien_that_bai',
  },
} as const;

/** The newest pick of each kind ends the upload of the one before. */
const uploads: Partial<Record<PhotoKind, AbortController>> = {};

/**
 * Stores a new photo of the student and shows it wherever the account's photo is shown. Stores nothing once somebody else
 * has signed in, or a parent has chosen another child: it would become theirs.
 */
export async function changePhoto(kind: PhotoKind, { url, mimetype, filename }: PickedImage) {
  const { save, field, done, failed } = photos[kind];
  const isSamePerson = markPerson();
  uploads[kind]?.abort();
  const upload = (uploads[kind] = new AbortController());
  const [photo] = (await uploadDocument([{ uri: url, type: mimetype, name: filename }], upload)) ?? [];
  if (upload.signal.aborted || !isSamePerson()) return;

  const answer = photo && (await save(photo.url));
  if (answer?.status) showToastSuccess(translate(done));
  else showToastError(answer?.serverText || translate(failed));
  // Without an answer, the gateway may have stored it all the same.
  const changed = answer?.status && { [field]: photo?.url };
  if (mayHaveWorked(answer)) await getVaiTroByToken({ ...getState('app').account, ...changed });
}
