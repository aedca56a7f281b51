import { type Ref, useEffect, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { type LayoutChangeEvent, ScrollView as NativeScrollView, type ScrollViewProps } from 'react-native';

type Props = ScrollViewProps & { ref?: Ref<NativeScrollView>; inert?: boolean };
/** What the browser's scroll view has beyond the one of phones. */
type BrowserView = NativeScrollView & { getInnerViewNode: () => HTMLElement };

/**
 * What is `inert` is only its content: the whole wouldn't scroll any more. And a list hears of its layout again whenever
 * it has drawn rows: by itself it looks for its end, and so for the next page, only when it is scrolled or grows.
 */
export function ScrollView({ ref, inert = false, onLayout, ...props }: Props) {
  const view = useRef<BrowserView>(null);
  useImperativeHandle(ref, () => view.current!, []);
  useLayoutEffect(() => {
    view.current!.getInnerViewNode().inert = inert;
  }, [inert]);

  const layout = useRef<LayoutChangeEvent>(undefined);
  useEffect(() => {
    if (layout.current) onLayout?.(layout.current);
  });
  const keepLayout = (event: LayoutChangeEvent) => {
    layout.current = event;
    onLayout?.(event);
  };
  return <NativeScrollView {...props} ref={view} aria-hidden={undefined} onLayout={onLayout && keepLayout} />;
}
