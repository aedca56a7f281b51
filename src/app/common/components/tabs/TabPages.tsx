import type { ReactNode } from 'react';
import { TabView } from 'react-native-tab-view';

export type TabRoute = { key: string | number; title?: string };

export type TabProps<Route extends TabRoute> = {
  /** Kept by the screen, which follows `onIndexChange`. */
  navigationState: { index: number; routes: Route[] };
  onIndexChange: (index: number) => void;
  renderScene: (scene: { route: Route }) => ReactNode;
  /** Builds a page when it is first shown. Once built, it stays. */
  lazy?: boolean;
};

/** The pages under a tab bar, with a swipe from one to the next. */
export function TabPages<Route extends TabRoute>(props: TabProps<Route>) {
  const { navigationState, onIndexChange, renderScene, lazy = true } = props;
  const { index, routes } = navigationState;
  return (
    <TabView
      lazy={lazy}
      navigationState={{ index, routes: routes.map((tab) => ({ key: String(tab.key), tab })) }}
      onIndexChange={onIndexChange}
      renderScene={({ route }) => renderScene({ route: route.tab })}
      renderTabBar={() => null}
    />
  );
}
