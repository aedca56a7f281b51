/*
 * Keeps the number of the chosen tab in one state and feeds it to the scenes, the tab bar and the
 * browser page, so that the three agree. A press in the tab bar, a link on the home tab or the
 * back key changes that number through setIndex. The loading flag of useSessionStart goes down to
 * the home tab alone.
 */
import { useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { TAB_MAIN } from '@/core/constants/core';
import { AppGlobals } from '@/core/globals';
import { translate } from '@/core/i18n/translate';
import { isChildMissing } from '@/core/storage/childChoice';
import { getState } from '@/core/store/RXStore';
import { ThemeResources } from '@/core/theme/resources';
import { useLatest } from '@/core/utils/hooks';
import { FuntionAler } from '@/core/utils/interaction';
import { BackHandler } from '@/platform/backKey';
import { isWeb } from '@/platform/device';
import { Heading } from '@/platform/kit/Text';
import { useBrowserPage } from '@/platform/kit/useBrowserPage';

import { CaNhan } from './personal/CaNhan';
import { CustomTabbar } from './CustomTabbar';
import { GocHocTap, TabTienIch } from './FunctionTab';
import { TrangChu } from './home/TrangChu';
import { TabScenes } from './TabScenes';
import { useSessionStart } from './useSessionStart';

export default function TabMain() {
  const [index, setIndex] = useState<number>(TAB_MAIN.TRANG_CHU);
  // Asked once, on the first drawing; a later change of the choice counts only after a new mount.
  const [isWithoutChild] = useState(isChildMissing);
  // The function is passed, not called, so the titles are translated on the first drawing and not
  // at each change of the tab.
  const [menuTabBar] = useState(tabTitles);
  const loading = useSessionStart();
  useBackToFirstTab(index, setIndex);
  const page = useBrowserPage(menuTabBar[index] ?? '');

  // The calendar is a screen of its own. Kept, so that a change of the tab draws none of them again.
  const scenes = useMemo(
    () => ({
      [TAB_MAIN.TRANG_CHU]: <TrangChu onChangeIndex={setIndex} loading={loading} />,
      [TAB_MAIN.GOC_HOC_TAP]: <GocHocTap />,
      [TAB_MAIN.TIEN_ICH]: <TabTienIch />,
      [TAB_MAIN.CA_NHAN]: <CaNhan />,
    }),
    [loading],
  );

  // Stands below the hooks because React needs the same ones in the same order at each drawing.
  // They run even when nothing is drawn here.
  if (isWithoutChild) return null;
  return (
    <View {...page} style={styles.screen}>
      {/* Where keyboard and screen reader of a browser begin. Nobody sees it: the tabs start with a picture. */}
      {isWeb && <Heading style={styles.title}>{menuTabBar[index]}</Heading>}
      <TabScenes scenes={scenes} index={index} />
      <CustomTabbar menuTabBar={menuTabBar} currentIndex={index} onChangeTab={setIndex} />
    </View>
  );
}

/**
 * A title's place in the list is the number of its tab, so the order must follow TAB_MAIN, and the
 * calendar needs its entry although it has no scene. Without an account the second title is the
 * one for study.
 */
const tabTitles = () => [
  translate('tavlo:Home'),
  translate(getState('app').account?.isGiaoVien ? 'tavlo:Job' : 'tavlo:Study'),
  translate('tavlo:Calendar_general'),
  translate('tavlo:Utilities'),
  translate('tavlo:Personal'),
];

const leaveApp = () => BackHandler.exitApp();

/** The back key leads to the first tab, and from there out of the app. */
function useBackToFirstTab(index: number, onChangeIndex: (index: number) => void) {
  // The function below outlives the drawing that made it. Reading the number through this holder
  // gives it the present tab; a plain index would stay at the value of the first drawing.
  const current = useLatest(index);
  useEffect(() => {
    AppGlobals.goToFirstTab = () => {
      if (current.current !== TAB_MAIN.TRANG_CHU) onChangeIndex(TAB_MAIN.TRANG_CHU);
      else FuntionAler(translate('tavlo:Notice_t'), translate('tavlo:Exit_app'), undefined, leaveApp);
    };
  }, [current, onChangeIndex]);
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ThemeResources.colors.backgroundColorNew },
  title: { position: 'absolute', opacity: 0 },
});
