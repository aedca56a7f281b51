import { IS_PDF } from '@/core/constants/files';
import { fileTypeOf } from '@/core/utils/files';
import { showLink } from '@/core/utils/showLink';

/** Time for the modal to go. */
const CLOSING = 500;

/** Opens a link of an open modal. The PDF screen would lie under the modal, which is closed first. */
export function openFromModal(link: string, title: string, close: () => void) {
  if (!IS_PDF.includes(fileTypeOf(link))) {
    showLink(link, title);
    return;
  }
  close();
  setTimeout(() => showLink(link, title), CLOSING);
}
