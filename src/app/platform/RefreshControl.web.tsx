import { type ReactNode, useEffect, useRef } from 'react';
import { ActivityIndicator, type RefreshControlProps, StyleSheet, View } from 'react-native';

const PULL = 80;
const WHEEL = 200;
/** Milliseconds without a turn of the wheel, after which the next one begins anew. */
const REST = 200;

/** Pull down with a finger or keep turning the wheel at the top. The scroll view itself arrives as the children. */
export function RefreshControl(props: RefreshControlProps & { children?: ReactNode }) {
  const { refreshing, enabled = true, onRefresh, tintColor = 'gray', style, children } = props;
  const box = useRef<View>(null);
  const latest = useRef(onRefresh);
  const isIdle = enabled && !refreshing;

  useEffect(() => {
    latest.current = onRefresh;
  });

  useEffect(() => {
    // In a browser a view is its element.
    const element = box.current as unknown as HTMLElement | null;
    if (!isIdle || !element) return undefined;
    // A list within the page that can still be scrolled up takes the movement.
    const isAtTop = ({ target }: Event) => {
      let part = target as Element | null;
      while (part && part !== element && part.scrollTop <= 0) part = part.parentElement;
      return !part || part === element;
    };
    let turned = 0;
    let lastTurn = 0;
    let start = Infinity;

    const onWheel = (event: WheelEvent) => {
      const { deltaY, timeStamp } = event;
      if (timeStamp - lastTurn > REST) turned = 0;
      lastTurn = timeStamp;
      // Only now, since what the last turn has scrolled is told a moment after it.
      if (turned > WHEEL) refresh();
      else turned = deltaY < 0 && isAtTop(event) ? turned - deltaY : 0;
    };
    // Whoever scrolls up to the top and a little further doesn't pull the page.
    const onScroll = () => {
      turned = -Infinity;
    };
    const onTouchStart = (event: TouchEvent) => {
      start = isAtTop(event) ? (event.touches[0]?.clientY ?? Infinity) : Infinity;
    };
    const onTouchMove = ({ touches }: TouchEvent) => {
      if ((touches[0]?.clientY ?? 0) - start > PULL) refresh();
    };
    const refresh = () => {
      turned = 0;
      start = Infinity;
      latest.current?.();
    };

    const passive = { passive: true };
    element.addEventListener('wheel', onWheel, passive);
    element.addEventListener('scroll', onScroll, { passive: true, capture: true });
    element.addEventListener('touchstart', onTouchStart, passive);
    element.addEventListener('touchmove', onTouchMove, passive);
    return () => {
      element.removeEventListener('wheel', onWheel);
      element.removeEventListener('scroll', onScroll, { capture: true });
      element.removeEventListener('touchstart', onTouchStart);
      element.removeEventListener('touchmove', onTouchMove);
    };
  }, [isIdle]);

  return (
    <View ref={box} style={style}>
      {refreshing && <ActivityIndicator color={tintColor} style={styles.spinner} />}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ spinner: { paddingVertical: 12 } });
