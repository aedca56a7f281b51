import { createContext, use, useCallback } from 'react';
import type { View } from 'react-native';

import { isWeb } from '../device';
import { enterControl } from './browserKeyboard';

/** What a form field says of itself, for the controls that stand in it. */
export type FieldNotes = {
  /** What the field is called. */
  name?: string;
  /** The id of the line with its label. */
  labelId: string;
  /** The word for it, where an answer is required. */
  required?: string;
  error?: string;
  /** The id of the line with the message. */
  messageId: string;
  /** What can be focused. A refused form leads the keyboard or the screen reader to the first of them. */
  controls: Set<View>;
};

export const FieldNotes = createContext<FieldNotes | undefined>(undefined);

type Own = {
  /** In place of the field's. */
  name?: string;
  /** Names a control that has no other name, as it does for text fields. */
  placeholder?: string;
  /** Read after the name, such as what a button shows. */
  detail?: string;
  isInvalid?: boolean;
  /** False for buttons and groups, which can't have the attribute for it: their name then says it. */
  canBeRequired?: boolean;
};

/** For the part of a control that takes the focus. */
export function useFieldNotes({ canBeRequired = true, ...own }: Own = {}) {
  const field: Partial<FieldNotes> = use(FieldNotes) ?? {};
  const { required, error, controls } = field;
  const ref = useCallback(
    (view: View | null) => {
      if (!view) return undefined;
      controls?.add(view);
      return () => void controls?.delete(view);
    },
    [controls],
  );
  const name = [own.name ?? field.name ?? own.placeholder, own.detail].filter(Boolean).join(' ');
  const isInvalid = own.isInvalid ?? error !== undefined;
  // What a screen reader can't learn in any other way: on phones all of it, in browsers only this of a button.
  const words = isWeb ? [!canBeRequired && required] : [required, error];
  const notes = {
    accessibilityLabel: [...new Set([name, ...words])].filter(Boolean).join(', ') || undefined,
    ...(isWeb && {
      'aria-required': (canBeRequired && !!required) || undefined,
      'aria-invalid': isInvalid,
      'aria-describedby': error === undefined ? undefined : field.messageId,
    }),
  };
  return { ref, isInvalid, notes };
}

/** Leads keyboard and screen reader to the field's first control, for when what had them goes. */
export function useEnterField() {
  const controls = use(FieldNotes)?.controls;
  return () => {
    const [first] = controls ?? [];
    if (first) enterControl(first);
  };
}
