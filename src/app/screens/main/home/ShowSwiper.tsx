import { useMemo, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';

import type { News } from '@/common/components/cards/newsTexts';
import { ThemeResources } from '@/core/theme/resources';
import { useInterval, useMounted } from '@/core/utils/hooks';
import { isWeb, useAppWidth } from '@/platform/device';
import { useIsInFront } from '@/platform/kit/useIsInFront';

import { SubSwiperView, type SubSwiperViewProps } from './SubSwiperView';

type Props = Omit<SubSwiperViewProps, 'news'> & { data: News[] };

const TURN = 2000;

/** The news, one to a page. The pages turn by themselves while somebody sees them, and start again after the last. */
export function ShowSwiper({ data, listItemSaved, onRefresh }: Props) {
  const width = useAppWidth();
  const list = useRef<ScrollView>(null);
  const [page, setPage] = useState(0);
  const [holds, setHolds] = useState<Partial<Record<'finger' | 'drag' | 'mouse' | 'keyboard', boolean>>>({});
  const hold = (by: keyof typeof holds, isHeld: boolean) => setHolds((others) => ({ ...others, [by]: isHeld }));
  const isStill = useReducedMotion();
  const isSeen = useIsInFront();
  const turns = data.length > 1;

  // The first page stands once more after the last: from there the list goes on, unseen, at its start.
  const pages = useMemo(
    () =>
      [...data, ...data.slice(0, turns ? 1 : 0)].map((news, index) => (
        <SubSwiperView key={index} news={news} listItemSaved={listItemSaved} onRefresh={onRefresh} />
      )),
    [data, turns, listItemSaved, onRefresh],
  );

  useMounted(() => list.current?.scrollTo({ x: page * width, animated: false }), [width]);
  useInterval(
    () => {
      const isAtEnd = page >= data.length;
      if (isAtEnd) list.current?.scrollTo({ x: 0, animated: false });
      list.current?.scrollTo({ x: (isAtEnd ? 1 : page + 1) * width, animated: true });
    },
    turns && isSeen && !isStill && !Object.values(holds).includes(true) ? TURN : null,
  );

  return (
    <View
      style={styles.swiper}
      onPointerEnter={() => hold('mouse', true)}
      onPointerLeave={() => hold('mouse', false)}
      onFocus={({ target }) => hold('keyboard', isByKeyboard(target))}
      onBlur={() => hold('keyboard', false)}
    >
      <ScrollView
        ref={list}
        horizontal
        scrollsToTop={false}
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        style={styles.pages}
        scrollEventThrottle={100}
        onScroll={({ nativeEvent }) => setPage(Math.round(nativeEvent.contentOffset.x / width))}
        onTouchStart={() => hold('finger', true)}
        onTouchEnd={() => hold('finger', false)}
        onTouchCancel={() => hold('finger', false)}
        // Android takes the touch away from the app as soon as the page follows the finger.
        onScrollBeginDrag={() => hold('drag', true)}
        onScrollEndDrag={() => hold('drag', false)}
      >
        {pages}
      </ScrollView>
      {turns && (
        <View style={styles.dots} aria-hidden>
          {data.map((_, index) => (
            <View key={index} style={[styles.dot, index === page % data.length && styles.current]} />
          ))}
        </View>
      )}
    </View>
  );
}

/** In a browser a pressed card keeps the focus too, long after the person has gone on. */
const isByKeyboard = (target: unknown) => !isWeb || (target as HTMLElement).matches(':focus-visible');

const styles = StyleSheet.create({
  swiper: { minHeight: 188 },
  pages: { flexGrow: 0 },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 6, marginTop: 12 },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: ThemeResources.colors.borderCE },
  current: { width: 16, backgroundColor: ThemeResources.colors.primaryColor },
});
