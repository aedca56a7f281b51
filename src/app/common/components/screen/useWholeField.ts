import { type RefObject, useEffect } from 'react';
import { Keyboard, type ScrollView, TextInput, type View } from 'react-native';

import { isIos } from '@/platform/device';

/**
 * iOS keeps only the line with the caret above the keyboard. In a field with several lines people would soon type
 * behind it, so that is brought up as a whole. Returns what the content does when something in it is entered.
 */
export function useWholeField(list: RefObject<ScrollView | null>, content: RefObject<View | null>) {
  useEffect(() => {
    if (!isIos) return undefined;
    const listener = Keyboard.addListener('keyboardDidShow', () => showField(list.current, content.current));
    return () => listener.remove();
  }, [list, content]);
  return isIos ? () => showField(list.current, content.current) : undefined;
}

function showField(list: ScrollView | null, content: View | null) {
  const keyboard = Keyboard.metrics();
  const field = TextInput.State.currentlyFocusedInput() as View | null;
  const page = list?.getNativeScrollRef();
  if (!keyboard || !field || !page || !content) return;
  field.measureLayout(content, (_x, y, _width, height) =>
    page.measureInWindow((_left, top) =>
      content.measureInWindow((_contentLeft, contentTop) => {
        const start = contentTop + y;
        const hidden = start + height - keyboard.screenY;
        // The first line of a very long one stays in sight.
        if (hidden > 0) list?.scrollTo({ y: top - contentTop + Math.min(hidden, start - top) });
      }),
    ),
  );
}
