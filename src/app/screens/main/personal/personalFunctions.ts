/*
 * Holds the rows of the personal tab and picks those to show. Each entry states whom it concerns,
 * what setting it needs and what a press does. functionsOf tests the entries against a person and
 * keeps their order here. The same person object serves both isFor and open, so the caller passes
 * it again when a row is pressed.
 */
import { translate } from '@/core/i18n/translate';
import { changeChild } from '@/core/navigation/changeChild';
import { navigateScreen, resetScreen } from '@/core/navigation/navigation';
import { APP_SCREEN, type PlainScreenKey } from '@/core/navigation/screens';
import { STORAGE_KEY_SSOID_CON } from '@/core/storage/keys';
import { load } from '@/core/storage/storage';
import type { PortalRole } from '@/core/store/types';
import { openTavloSupport, storePage } from '@/core/utils/appPages';
import { DEFAULT_MOST_USED_FUNCTION_CONFIG } from '@/core/utils/functionLists';
import { popupOk } from '@/core/utils/interaction';
import { showLink } from '@/core/utils/showLink';
import { settings } from '@/platform/settings';

import { changePassword } from './changePassword';
import { clearCache } from './clearCache';

/**
 * What the rows need to know of the user. openSettings comes from the caller, because the settings
 * are a sheet that the calling screen has to open.
 */
type Person = { isStaff: boolean; portals: PortalRole[]; openSettings: () => void };

/**
 * A setting hides its row only when it is an empty string; an entry that leaves it out is kept.
 */
type PersonalFunction = {
  /**
   * Also compared with the titles in DEFAULT_MOST_USED_FUNCTION_CONFIG. A new entry stays hidden
   * until the same translated text is listed there.
   */
  title: string;
  /** Whom it is for; everybody when left out. */
  isFor?: (person: Person) => boolean;
  /** What it needs of the build's settings. */
  setting?: string;
  open: (person: Person) => void;
};

/**
 * Gives back a function, so that the navigation happens on the press and not while the list below
 * is being built.
 */
const opens = (key: PlainScreenKey) => () => navigateScreen(key);

/**
 * Built once, when the module loads: titles and settings are read then, while isFor and open run
 * later.
 */
const functions: PersonalFunction[] = [
  {
    title: translate('tavlo:Personal_information'),
    // Staff get the HR records in place of this row, so a person sees at most one of the two.
    isFor: ({ isStaff }) => !isStaff,
    open: opens(APP_SCREEN.TRANGCANHAN),
  },
  { title: translate('tavlo:HR_records'), isFor: ({ isStaff }) => isStaff, open: opens(APP_SCREEN.HOSONHANSU) },
  {
    title: translate('tavlo:Roles_change'),
    // With a single role there is nothing to change to; two or more bring the row up.
    isFor: ({ portals }) => portals.length > 1,
    open: ({ portals }) => resetScreen(APP_SCREEN.SWITCHROLE, { listChucNang: portals }),
  },
  {
    title: translate('tavlo:Child_change'),
    // Read from storage on each call of functionsOf, so the row follows the child chosen at that
    // time.
    isFor: () => Boolean(load(STORAGE_KEY_SSOID_CON)),
    open: () => changeChild(),
  },
  { title: translate('tavlo:Change_pass'), open: () => void changePassword() },
  { title: translate('tavlo:Saved'), open: opens(APP_SCREEN.DALUU) },
  { title: translate('tavlo:Office_365'), setting: settings.officeUrl, open: () => showLink(settings.officeUrl) },
  {
    title: translate('tavlo:Language'),
    open: () => popupOk(translate('tavlo:Notice_t'), translate('tavlo:On_working_func')),
  },
  { title: translate('tavlo:Setting'), open: ({ openSettings }) => openSettings() },
  { title: translate('tavlo:Rating'), setting: storePage(), open: () => showLink(storePage()) },
  { title: translate('tavlo:Support'), setting: settings.supportUrl, open: () => void openTavloSupport() },
  { title: translate('tavlo:Clear_cache'), open: () => void clearCache() },
  { title: translate('tavlo:Chat_bot'), setting: settings.chatBotUrl, open: opens(APP_SCREEN.CHATBOT) },
];

/** The rows of the personal tab that this build offers and that concern the person. */
export const functionsOf = (person: Person) =>
  functions.filter(
    ({ title, isFor, setting }) =>
      DEFAULT_MOST_USED_FUNCTION_CONFIG.includes(title) && setting !== '' && (!isFor || isFor(person)),
  );
