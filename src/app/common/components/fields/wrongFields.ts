import { createContext, use, useEffect, useRef } from 'react';
import type { View } from 'react-native';

import { subscribeEvent } from '@/core/eventBus';

/** Emitted when a form was to be sent and a field didn't pass. */
export const FORM_REFUSED = 'FORM_REFUSED';

/** The fields that show a message, for the screen that scrolls to the first of them. */
export const WrongFields = createContext(new Set<View>());

/** Opens the folded section that a field stands in, so that its message can be seen. */
export const Unfold = createContext(() => {});

export function useWrongField(isWrong: boolean) {
  const fields = use(WrongFields);
  const unfold = use(Unfold);
  const box = useRef<View>(null);
  useEffect(() => {
    const field = box.current;
    if (!isWrong || !field) return undefined;
    unfold();
    fields.add(field);
    // Its section may have been folded since.
    const stop = subscribeEvent(FORM_REFUSED, unfold);
    return () => {
      stop();
      fields.delete(field);
    };
  }, [fields, isWrong, unfold]);
  return box;
}
