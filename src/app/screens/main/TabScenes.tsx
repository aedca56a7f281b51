/*
 * Keeps a growing list of the tabs opened so far and draws a scene for each, with one of them in
 * view. A change of the index first adds the tab to the list, then moves the presence value that
 * each scene animates by.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { ErrorBoundary } from '@/common/components/screen/ErrorBoundary';
import { FailedView } from '@/common/components/screen/FailedView';
import { hiddenView } from '@/platform/hiddenView';
import { InTab } from '@/platform/kit/InTab';
import { useMotion } from '@/platform/kit/useMotion';

type Props = { scenes: Record<number, ReactNode>; index: number };

/** Shows one of the tabs. Each is built when it is first shown, and stays as it was left. */
export function TabScenes({ scenes, index }: Props) {
  // Grows only: starting with tab 0 and going to 3 and back leaves [0, 3], and both scenes stay
  // mounted. Setting state while drawing makes React draw again at once, and the check for the
  // number ends that after one round.
  const [opened, setOpened] = useState([index]);
  if (!opened.includes(index)) setOpened([...opened, index]);

  return opened.map((tab) => (
    <InTab key={tab} isShown={tab === index}>
      <Scene isShown={tab === index}>{scenes[tab]}</Scene>
    </InTab>
  ));
}

function Scene({ isShown, children }: { isShown: boolean; children: ReactNode }) {
  // A scene is built while shown, so it begins at 1 and stands still the first time. Only a return
  // to it is animated.
  const presence = useSharedValue(isShown ? 1 : 0);
  const duration = useMotion(160);

  useEffect(() => {
    // Leaving drops to 0 without a transition, so that the next return has its full way to go.
    presence.set(isShown ? withTiming(1, { duration }) : 0);
  }, [isShown, duration, presence]);

  // Halfway, at 0.5, the scene has an opacity of 0.7 and lies 6 below its place.
  const rise = useAnimatedStyle(() => ({
    opacity: 0.4 + 0.6 * presence.get(),
    transform: [{ translateY: 12 * (1 - presence.get()) }],
  }));
  return (
    <Animated.View style={[styles.scene, !isShown && hiddenView, rise]}>
      <ErrorBoundary renderFailure={(retry) => <FailedView onRetry={retry} />}>{children}</ErrorBoundary>
    </Animated.View>
  );
}

const styles = StyleSheet.create({ scene: StyleSheet.absoluteFill });
