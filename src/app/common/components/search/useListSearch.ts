import { useState } from 'react';
import { Keyboard } from 'react-native';

export type ListSearch = {
  /** What the list is searched for. */
  typed: string;
  placeholder: string;
  hasSign: boolean;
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
  /** False where a button of the screen's own calls `open`. */
  hasSign?: boolean;
};

/** The search of a list, to hand to `<ScreenFrame search={search}>`, which draws its sign and its bar. */
export function useListSearch(placeholder: string, { startsOpen = false, hasSign = true }: Options = {}): ListSearch {
  const [typed, change] = useState('');
  const [isOpen, setIsOpen] = useState(startsOpen);
  const close = () => {
    // The field itself stays until the bar has slid out.
    Keyboard.dismiss();
    setIsOpen(false);
  };
  const cancel = () => {
    change('');
    close();
  };
  return { typed, placeholder, hasSign, isOpen, open: () => setIsOpen(true), change, close, cancel };
}
