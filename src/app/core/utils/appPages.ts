import { isIos } from '@/platform/device';
import { openUrl } from '@/platform/links';
import { settings } from '@/platform/settings';

import { translate } from '../i18n/translate';
import { KEY_STORAGE } from '../storage/keys';
import { load, save } from '../storage/storage';
import { FuntionAler, showToastError } from './interaction';
import { showLink } from './showLink';

/** The app's page in the system's store; empty for a build without one. */
export const storePage = () => (isIos ? settings.appStoreUrl : settings.playStoreUrl);

/** Asks once a month for a rating in the store. */
export function CallRatingApp() {
  const page = storePage();
  if (!page) return;

  const now = new Date();
  const month = `${String(now.getMonth() + 1).padStart(2, '0')}-${now.getFullYear()}`;
  const asked = load<string[]>(KEY_STORAGE.RATING_APP) ?? [];
  if (asked.includes(month)) return;
  // Before the answer: whatever it is, the month counts as asked.
  save(KEY_STORAGE.RATING_APP, [...asked, month]);

  FuntionAler(
    translate('tavlo:Do_you_like_this_app', { name: 'VUXA Tavlo' }),
    translate('tavlo:Please_rating_app', { name: isIos ? 'App Store' : 'Google Play' }),
    undefined,
    () => showLink(page),
    translate('tavlo:Cancel'),
    translate('tavlo:Continue'),
    'default',
    'destructive',
  );
}

/** Opens the support chat in the messenger app. */
export async function openTavloSupport() {
  if (!(await openUrl(settings.supportUrl))) showToastError(translate('tavlo:Cannot_open_file'));
}
