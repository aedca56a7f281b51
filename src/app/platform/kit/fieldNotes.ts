import { createContext, use, useCallback } from 'react';
import type { View } from 'react-native';

import { isWeb } from '../device';

/** What a form field says of itself, for the controls that stand in it. */
export type FieldNotes = {
  /** What the field is called. */
  name?: string;
  /** The id of the line with its label. */
  labelId: string;
  isRequired: boolean;
  isInvalid: boolean;
  /** The id of the line with the message. */
  messageId: string;
  /** The same in words, since phones know neither required fields nor wrong ones. */
  words: string[];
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
};

/** For the part of a control that takes the focus. */
export function useFieldNotes(own: Own = {}) {
  const field = use(FieldNotes);
  const controls = field?.controls;
  const ref = useCallback(
    (view: View | null) => {
      if (!view) return undefined;
      controls?.add(view);
      return () => void controls?.delete(view);
    },
    [controls],
  );
  const name = [own.name ?? field?.name ?? own.placeholder, own.detail].filter(Boolean).join(' ') || undefined;
  const isInvalid = own.isInvalid ?? field?.isInvalid ?? false;
  const notes = isWeb
    ? {
        accessibilityLabel: name,
        'aria-required': field?.isRequired,
        'aria-invalid': isInvalid,
        'aria-describedby': field?.isInvalid ? field.messageId : undefined,
      }
    : { accessibilityLabel: [name, ...(field?.words ?? [])].filter(Boolean).join(', ') || undefined };
  return { ref, isInvalid, notes };
}
