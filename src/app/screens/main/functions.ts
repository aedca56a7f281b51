/*
 * Holds the menus of the app as lists of translated titles, one list for staff and one for
 * students. A screen passes one of these menus to functionsFor, which leaves out what the role is
 * not offered. Translation runs while the module loads, so the language must be settled before the
 * first import.
 */
import { translate, type TextName } from '@/core/i18n/translate';
import { DEFAULT_MOST_USED_FUNCTION_LIST_NV, DEFAULT_MOST_USED_FUNCTION_LIST_SV } from '@/core/utils/functionLists';

// A function is known by its title. The lists are translated once: a new language needs a restart anyway.
const titles = (...keys: TextName[]) => keys.map((key) => translate(`tavlo:${key}`));

/**
 * The order within each list is the order on the screen.
 */
type ByRole = { staff: string[]; student: string[] };

/** The functions of one menu that this build offers to the role, in the menu's order. */
export function functionsFor({ staff, student }: ByRole, isStaff = false) {
  // An undefined role, as with no account yet, falls to the default and gets the student's
  // functions.
  const offered = isStaff ? DEFAULT_MOST_USED_FUNCTION_LIST_NV : DEFAULT_MOST_USED_FUNCTION_LIST_SV;
  // Titles are compared as finished text, so a menu entry must be translated to exactly the same
  // words as its counterpart in the offered list; otherwise it silently drops out.
  return (isStaff ? staff : student).filter((title) => offered.includes(title));
}

/**
 * The home page draws the first six that remain. The seventh entry of a role appears there only
 * when an earlier one is filtered out.
 */
export const popular: ByRole = {
  staff: titles(
    'Personnel_organization',
    'Lop_tin_chi',
    'Lop_hanh_chinh',
    'Administrative_service',
    'Calendar',
    'Academy_weekly_calender',
    'News',
  ),
  student: titles(
    'Lop_tin_chi',
    'Lop_hanh_chinh',
    'Administrative_service',
    'Debt',
    'Grade',
    'Guidelines_doc',
    'Diem_ren_luyen',
  ),
};

export const studyOrJob: ByRole = {
  staff: titles(
    'Personnel_organization',
    'Lop_hanh_chinh',
    'Lop_tin_chi',
    'Calendar',
    'Academy_weekly_calender',
    'Scientific_and_technological_results',
    'Activity_plan',
    'Asset_inventory',
    'Job',
    'Quy_doi_gio_giang',
  ),
  student: titles(
    'Lop_tin_chi',
    'Lop_hanh_chinh',
    'Graduation',
    'Grade',
    'Learning_process',
    'TimeTable',
    'Lich_thi',
    'Course_registration_results',
    'Smart_computer',
    'Course_registration',
  ),
};

/**
 * Translated by itself because its text takes a name, which titles() has no way to pass on.
 */
const aboutApp = translate('tavlo:Introduce_about', { name: 'VUXA' });

export const utilities: ByRole = {
  staff: [
    ...titles(
      'News',
      'Administrative_service',
      'Online_survey',
      'Su_kien',
      'Infrastructure',
      'BirthDayCal',
      'Frequently_asked_questions',
      'Guidelines_doc',
    ),
    aboutApp,
  ],
  student: [
    ...titles(
      'News',
      'Administrative_service',
      'Online_survey',
      'Su_kien',
      'Diem_ren_luyen',
      'Feedback',
      'Debt',
      'Dormitory',
      'Frequently_asked_questions',
      'Guidelines_doc',
    ),
    aboutApp,
  ],
};

/** Shown, but not to be opened from the menu. */
export const disabledFunctions = titles('Lich_thi', 'Course_registration_results');
