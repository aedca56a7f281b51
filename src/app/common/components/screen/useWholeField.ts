import { type RefObject, useEffect } from 'react';
import { Keyboard, type ScrollView, TextInput, type View } from 'react-native';

import { subscribeEvent } from '@/core/eventBus';
import { isIos } from '@/platform/device';

/** Emitted with a rich text editor that is typed into. It is a page of its own, which the phone counts as no field. */
export const EDITOR_ENTERED = 'EDITOR_ENTERED';

/**
 * iOS keeps only the line with the caret above the keyboard. In a field with several lines people would soon type
 * behind it, so that is brought up as a whole. Returns what the content does when something in it is entered.
 */
export function useWholeField(list: RefObject<ScrollView | null>, content: RefObject<View | null>) {
  useEffect(() => {
    if (!isIos) return undefined;
    let editor: View | null = null;
    const listener = Keyboard.addListener('keyboardDidShow', () =>
      showField(list.current, content.current, enteredField() ?? editor),
    );
    const stop = subscribeEvent(EDITOR_ENTERED, (entered) => {
      editor = entered as View;
      showField(list.current, content.current, editor);
    });
    return () => {
      listener.remove();
      stop();
    };
  }, [list, content]);
  return isIos ? () => showField(list.current, content.current, enteredField()) : undefined;
}

const enteredField = () => TextInput.State.currentlyFocusedInput() as View | null;

function showField(list: ScrollView | null, content: View | null, field: View | null) {
  const keyboard = Keyboard.metrics();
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
