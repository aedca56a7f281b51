import { APP_SCREEN, type ScreenParams } from '@/core/navigation/screens';
import Intro from '@/screens/signIn/Intro';

import { lazyScreen, type Screens } from './lazyScreen';
import { calendarScreens } from './screens/calendar';
import { classScreens } from './screens/classes';
import { newsScreens } from './screens/news';
import { personnelProfileScreens } from './screens/personnelProfile';
import { personnelRecordScreens } from './screens/personnelRecords';
import { researchScreens } from './screens/research';
import { resultScreens } from './screens/results';
import { serviceScreens } from './screens/services';
import { sessionScreens } from './screens/sessions';
import { staffReviewScreens } from './screens/staffReviews';
import { surveyScreens } from './screens/surveys';
import { unopenedScreens } from './screens/unopened';
import { workPlanScreens } from './screens/workPlans';

/** Shown while nobody is signed in. */
export const signedOutScreens: Screens = {
  [APP_SCREEN.INTRO]: Intro,
  [APP_SCREEN.SIGNIN]: lazyScreen(() => import('@/screens/signIn/SignIn')),
  // For development and browser tests only. Written out here, the condition keeps the pages out of all other builds.
  ...((__DEV__ || process.env.EXPO_PUBLIC_GALLERY === '1') && {
    GALLERY: lazyScreen(() => import('@/screens/gallery/Gallery')),
  }),
};

/** Which screen a key opens. Each is loaded when it is first opened, so the app's start doesn't grow with their number. */
export const signedInScreens = {
  ...signedOutScreens,
  [APP_SCREEN.WELCOME]: lazyScreen(() => import('@/screens/signIn/Welcome')),
  [APP_SCREEN.SWITCHROLE]: lazyScreen(() => import('@/screens/signIn/SwitchRole')),
  [APP_SCREEN.TABMAIN]: lazyScreen(() => import('@/screens/main/TabMain')),
  [APP_SCREEN.SEARCHSCREEN]: lazyScreen(() => import('@/screens/search/SearchScreen')),
  [APP_SCREEN.TRANGCANHAN]: lazyScreen(() => import('@/screens/main/personal/TrangCaNhan')),
  [APP_SCREEN.QRSCANNER]: lazyScreen(() => import('@/screens/scanner/QRScanner')),
  [APP_SCREEN.CHATBOT]: lazyScreen(() => import('@/screens/chat/ChatScreen')),
  [APP_SCREEN.GIOITHIEU]: lazyScreen(() => import('@/screens/about/GioiThieu')),
  [APP_SCREEN.SEEPDF]: lazyScreen(() => import('@/screens/pdf/SeePDF')),

  // Forms
  [APP_SCREEN.ADDMEMBERNCKH]: lazyScreen(() => import('@/forms/quyTrinhDong/screens/AddMemberNCKH')),
  [APP_SCREEN.SEARCHTCNSCANBO]: lazyScreen(() => import('@/forms/shared/screens/SearchTCNSCanBo')),
  [APP_SCREEN.SEARCHQLDTSINHVIEN]: lazyScreen(() => import('@/forms/shared/screens/SearchQLDTSinhVien')),
  [APP_SCREEN.ADDFROMLIB]: lazyScreen(() => import('@/forms/dynamicForm/screens/AddFromLib')),
  [APP_SCREEN.THEMMOILYLICH]: lazyScreen(() => import('@/forms/dynamicForm/screens/ThemMoiLyLich')),
  [APP_SCREEN.THEMMOINS]: lazyScreen(() => import('@/forms/dynamicForm/screens/ThemMoiNhanSu')),
  [APP_SCREEN.THEMMOIMC]: lazyScreen(() => import('@/forms/dynamicForm/screens/ThemMoiMinhChung')),
  [APP_SCREEN.SEARCHNS]: lazyScreen(() => import('@/forms/dynamicForm/screens/SearchNS')),
  [APP_SCREEN.THEMMOITABLE]: lazyScreen(() => import('@/forms/dynamicForm/screens/ThemMoiTable')),
  [APP_SCREEN.ADDTABLE]: lazyScreen(() => import('@/forms/quyTrinhDong/screens/AddTable')),
  [APP_SCREEN.VIEWTABLE]: lazyScreen(() => import('@/forms/quyTrinhDong/screens/ViewTable')),

  ...calendarScreens,
  ...newsScreens,
  ...classScreens,
  ...sessionScreens,
  ...resultScreens,
  ...surveyScreens,
  ...serviceScreens,
  ...personnelRecordScreens,
  ...personnelProfileScreens,
  ...researchScreens,
  ...workPlanScreens,
  ...unopenedScreens,
  ...staffReviewScreens,
  // Whatever takes parameters is opened by something, and must be here.
} satisfies Screens & Record<keyof ScreenParams, unknown>;
