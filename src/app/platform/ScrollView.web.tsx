import { type Ref, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { ScrollView as NativeScrollView, type ScrollViewProps } from 'react-native';

type Props = ScrollViewProps & { ref?: Ref<NativeScrollView>; inert?: boolean };
/** What the browser's scroll view has beyond the one of phones. */
type BrowserView = NativeScrollView & { getInnerViewNode: () => HTMLElement };

/** What is `inert` is only its content: the whole wouldn't scroll any more. */
export function ScrollView({ ref, inert = false, ...props }: Props) {
  const view = useRef<BrowserView>(null);
  useImperativeHandle(ref, () => view.current!, []);
  useLayoutEffect(() => {
    view.current!.getInnerViewNode().inert = inert;
  }, [inert]);
  return <NativeScrollView {...props} ref={view} aria-hidden={undefined} />;
}
