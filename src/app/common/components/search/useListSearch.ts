import { type RefObject, useRef, useState } from 'react';
import { Keyboard, type View } from 'react-native';

import { searchedFor } from '@/core/utils/text';
import { enterControl } from '@/platform/kit/browserKeyboard';

export type ListSearch = {
  /** What the list is searched for. */
  typed: string;
  /** What stands in the bar. */
  text: string;
  placeholder: string;
  hasSign: boolean;
  /** What opens the bar, and has keyboard and screen reader again afterwards. */
  sign: RefObject<View | null>;
  isOpen: boolean;
  open: () => void;
  change: (text: string) => void;
  /** Closes the bar and keeps the text. */
  close: () => void;
  /** Closes it and shows all rows again. */
  cancel: () => void;
};

type Options = {
  startsOpen?: boolean;
  /** False where a button of the screen's own is the `sign` and calls `open`. */
  hasSign?: boolean;
};

/** The search of a list, to hand to `<ScreenFrame search={search}>`, which draws its sign and its bar. */
export function useListSearch(placeholder: string, { startsOpen = false, hasSign = true }: Options = {}): ListSearch {
  const [text, change] = useState('');
  const [isOpen, setIsOpen] = useState(startsOpen);
  const sign = useRef<View>(null);
  const close = () => {
    // The field itself stays until the bar has slid out.
    Keyboard.dismiss();
    setIsOpen(false);
    if (sign.current) enterControl(sign.current);
  };
  const cancel = () => {
    change('');
    close();
  };
  const open = () => setIsOpen(true);
  return { typed: searchedFor(text), text, placeholder, hasSign, sign, isOpen, open, change, close, cancel };
}
