import type { ReactNode, Ref } from 'react';
import { type ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { outOfReach } from '@/platform/kit/outOfReach';

import { PageScroll } from '../screen/PageScroll';
import { LoadedSubject } from '../search/useTopOfFound';
import { PullToReload } from './PullToReload';
import { StandIn } from './StandIn';
import type { Load } from './useLoad';
import { useRenewal } from './useRenewal';

type ContentProps<T> = {
  of: Load<T>;
  /** Draws the data, which are there and not empty. */
  children: (data: NonNullable<T>) => ReactNode;
  emptyText?: string;
  /** By default, a list without rows and a record without fields are empty. */
  isEmpty?: (data: NonNullable<T>) => boolean;
};
type Props<T> = ContentProps<T> & { style?: StyleProp<ViewStyle> };

/** Draws what `useLoad` holds, or what stands in for it: waiting, failed with another try, empty. */
export const Loaded = <T,>({ style, ...props }: Props<T>) => (
  <View {...outOfReach(isOutdated(props.of))} style={[styles.content, isOutdated(props.of) && styles.outdated, style]}>
    <Content {...props} />
  </View>
);

/** The same as a page that scrolls and can be pulled down. */
export const LoadedPage = <T,>({ ref, style, ...props }: Props<T> & { ref?: Ref<ScrollView> }) => (
  <PageScroll
    {...outOfReach(isOutdated(props.of))}
    ref={ref}
    contentContainerStyle={[isOutdated(props.of) && styles.outdated, style]}
    refreshControl={<PullToReload of={props.of} />}
  >
    <Content {...props} />
  </PageScroll>
);

function Content<T>({ of: load, children, emptyText, isEmpty = hasNothing }: ContentProps<T>) {
  const data = load.data ?? load.earlier;
  const isThere = data !== undefined && data !== null && !isEmpty(data);
  if (isThere) return <LoadedSubject value={load.subject}>{children(data)}</LoadedSubject>;
  return (
    <>
      {data !== undefined && <Renewal of={load} />}
      <StandIn for={load} emptyText={emptyText} />
    </>
  );
}

/** For what is empty: it may have nothing that can be pulled down, and no form that would lose what was typed. */
function Renewal({ of: load }: { of: Load<unknown> }) {
  useRenewal(load);
  return null;
}

const isOutdated = ({ earlier }: Load<unknown>) => earlier !== undefined;
const hasNothing = (data: unknown) => typeof data === 'object' && Object.keys(data ?? {}).length === 0;

const styles = StyleSheet.create({
  // As high as what it holds on a page, and as the room that is left in a frame.
  content: { flexGrow: 1, flexShrink: 1 },
  outdated: { opacity: 0.5, pointerEvents: 'none' },
});
