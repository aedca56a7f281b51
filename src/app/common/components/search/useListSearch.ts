import { useState } from 'react';

export type ListSearch = {
  /** What the list is searched for. */
  typed: string;
  placeholder: string;
  isOpen: boolean;
  open: () => void;
  change: (text: string) => void;
  /** Closes the bar and keeps the text. */
  close: () => void;
  /** Closes it and shows all rows again. */
  cancel: () => void;
};

/** The search of a list, to hand to `<ScreenFrame search={search}>`, which draws its sign and its bar. */
export function useListSearch(placeholder: string, { startsOpen = false } = {}): ListSearch {
  const [typed, change] = useState('');
  const [isOpen, setIsOpen] = useState(startsOpen);
  const close = () => setIsOpen(false);
  const cancel = () => {
    change('');
    close();
  };
  return { typed, placeholder, isOpen, open: () => setIsOpen(true), change, close, cancel };
}
