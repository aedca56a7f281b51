import { createContext, use, useEffect, useRef } from 'react';
import type { View } from 'react-native';

import { subscribeEvent } from '@/core/eventBus';
import { enterControl } from '@/platform/kit/browserKeyboard';

/** Emitted when a form was to be sent and a field didn't pass. */
export const FORM_REFUSED = 'FORM_REFUSED';

export type WrongField = { box: View; /** Leads keyboard and screen reader there. */ enter: () => void };

/** The fields that show a message, for the screen that leads to the first of them. */
export const WrongFields = createContext(new Set<WrongField>());

/** Opens the folded section that a field stands in, so that its message can be seen. */
export const Unfold = createContext(() => {});

type Field = { name?: string; error?: string; controls: Set<View> };

export function useWrongField({ name, error, controls }: Field) {
  const fields = use(WrongFields);
  const unfold = use(Unfold);
  const box = useRef<View>(null);
  useEffect(() => {
    if (error === undefined || !box.current) return undefined;
    const field = {
      box: box.current,
      enter: () => enterControl([...controls][0] ?? field.box, [name, error].filter(Boolean).join(': ')),
    };
    unfold();
    fields.add(field);
    // Its section may have been folded since.
    const stop = subscribeEvent(FORM_REFUSED, unfold);
    return () => {
      stop();
      fields.delete(field);
    };
  }, [fields, name, error, controls, unfold]);
  return box;
}
