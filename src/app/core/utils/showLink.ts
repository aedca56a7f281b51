import { addressOf } from '@/platform/html/addresses';
import { openUrl } from '@/platform/links';
import { settings } from '@/platform/settings';
import type { PickedFile } from '@/platform/types';

import { IS_IMAGE, IS_PDF } from '../constants/files';
import { translate } from '../i18n/translate';
import { navigateScreen } from '../navigation/navigation';
import { APP_SCREEN } from '../navigation/screens';
import { fileTypeOf } from './files';
import { showImage, showToastWarn } from './interaction';

/** A file as an upload field, a server record or a picker tells of it. */
export type FileRecord = { uri?: string | null; url?: string | null; type?: string | null; mimetype?: string | null };

// Addresses come from records that others write. Beside the web: the store and messenger links that the app itself
// builds, and what a browser calls a file just picked.
const harmless = /^((https?|mailto|tel|sms|market|itms(-apps)?|fb-messenger|blob):|data:image\/|\/)/i;

const picked = new Set<string>();

/** Lets a file of the phone be opened, since it was just picked. A record could name any other, even the app's own. */
export const allowPicked = ({ uri }: PickedFile) => void picked.add(uri);

/** Opens a file or an address: PDF and pictures inside the app, anything else with the system. */
export function showLink(target?: FileRecord | string | null, title = '') {
  const { uri, url, type, mimetype }: FileRecord = typeof target === 'string' ? { url: target } : (target ?? {});
  const written = uri || url || '';
  const source = addressOf(written) ?? written;
  const kind = type || fileTypeOf(mimetype || source);
  if (!isAllowed(source)) {
    cannotOpen();
  } else if (IS_PDF.includes(kind)) {
    navigateScreen(APP_SCREEN.SEEPDF, { content: { title: translate('tavlo:See_details'), sourcePDF: source } });
  } else if (IS_IMAGE.includes(kind) && canLoad(source)) {
    showImage([{ source: { uri: source }, title }]);
  } else {
    void openOutside(source);
  }
}

/** Hands it to another app. */
export async function openOutside(source: string) {
  if (!isAllowed(source) || !(await openUrl(source))) cannotOpen();
}

const isAllowed = (source: string) => harmless.test(source) || picked.has(source);

const cannotOpen = () => showToastWarn(translate('tavlo:Cannot_open_file'));

/** Phones load no picture by "http:", but their browser does. */
const canLoad = (source: string) => !/^http:/i.test(source) || source.startsWith(settings.gatewayUrl);
