import { MAX_AMOUNT_FILE, MAX_SIZE_FILE_UPLOAD } from '@/core/constants/files';
import { translate } from '@/core/i18n/translate';
import { keepWaiting } from '@/core/loading/progressDialogRef';
import { pickAlone } from '@/core/utils/photos';
import { Alert } from '@/platform/alert';
import { isIos } from '@/platform/device';
import { pickDocuments } from '@/platform/documentPicker';
import type { DocumentGroup } from '@/platform/fileTypes';
import { pickPhotos, sendablePhoto } from '@/platform/photoPicker';
import type { PickedFile } from '@/platform/types';

/** So a full list of photos keeps within the limit of all files. */
const LARGEST_PHOTO = MAX_SIZE_FILE_UPLOAD / MAX_AMOUNT_FILE;

/** Lets the person pick files of these groups, with photos made ready to be sent. */
export const pickFiles = (groups: DocumentGroup[], multiple: boolean) => pickAlone(() => pick(groups, multiple));

async function pick(groups: DocumentGroup[], multiple: boolean): Promise<PickedFile[] | undefined> {
  // Only iPhones wait here: a browser shows its file dialog right after a press, or not at all.
  const open = isIos && groups.includes('images') ? await askWhere() : pickDocuments;
  const ready = async () => {
    const files = await open?.(groups, { multiple });
    return files && Promise.all(files.map((file) => sendablePhoto(file, LARGEST_PHOTO)));
  };
  // Large photos take seconds, on phones also before the picker answers: a form that was sent meanwhile would go without.
  return keepWaiting(ready());
}

/** The file picker of iPhones doesn't reach their photos. */
const askWhere = () =>
  new Promise<typeof pickDocuments | undefined>((resolve) =>
    Alert.alert('Thêm từ đâu?', undefined, [
      { text: 'Thư viện ảnh', onPress: () => resolve((_, options) => pickPhotos(options)) },
      { text: 'Tệp', onPress: () => resolve(pickDocuments) },
      { text: translate('tavlo:Cancel'), style: 'cancel', onPress: () => resolve(undefined) },
    ]),
  );
