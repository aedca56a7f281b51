import { translate, type TextName } from '../i18n/translate';

// What this build offers. A function is known by its title, so the menus compare texts.
const titles = (...keys: TextName[]) => keys.map((key) => translate(`tavlo:${key}`));

/** For staff. */
export const DEFAULT_MOST_USED_FUNCTION_LIST_NV = titles(
  'Personnel_organization',
  'Lop_hanh_chinh',
  'Lop_tin_chi',
  'Administrative_service',
  'Calendar',
  'News',
  'Online_survey',
  'Feedback',
  'Academy_weekly_calender',
  'Scientific_and_technological_results',
  'Frequently_asked_questions',
  'Guidelines_doc',
  'Su_kien',
);

/** For students, and for parents acting for a child. */
export const DEFAULT_MOST_USED_FUNCTION_LIST_SV = titles(
  'Lop_tin_chi',
  'Lop_hanh_chinh',
  'Administrative_service',
  'Debt',
  'Guidelines_doc',
  'Course_registration_results',
  'Grade',
  'News',
  'Learning_process',
  'TimeTable',
  'Feedback',
  'Online_survey',
  'Frequently_asked_questions',
  'Diem_ren_luyen',
  'Lich_thi',
  'Su_kien',
);

/** The entries of the Personal tab, and optional features. */
export const DEFAULT_MOST_USED_FUNCTION_CONFIG = titles(
  'HR_records',
  'Personal_information',
  'Roles_change',
  'Child_change',
  'Office_365',
  'Support',
  'Chat_bot',
  'Rating',
);
