import { type RefObject, useEffect } from 'react';
import type { View } from 'react-native';

/** What had the keyboard when each dialog opened. */
const places: (Element | null)[] = [];

/** Leads the keyboard into a dialog, and afterwards back to where it was. */
export function useFocusInside(dialog: RefObject<View | null>, isOpen: boolean) {
  useEffect(() => {
    const element = dialog.current as unknown as HTMLElement;
    const opener = document.activeElement;
    places.push(opener);
    element.setAttribute('aria-label', nameOf(element, opener));
    return () => {
      // What lies below the dialog can take the keyboard again only a moment later.
      setTimeout(() => {
        const now = document.activeElement;
        if (now === document.body || element.contains(now)) goBack();
      });
    };
  }, [dialog]);

  // Once more after the way back from a screen that the dialog opened.
  useEffect(() => {
    const element = dialog.current as unknown as HTMLElement;
    let frame = 0;
    const enter = () => {
      if (element.contains(document.activeElement)) return;
      element.focus({ preventScroll: true });
      // It can't be entered yet: the animation that brings it in hides it for a moment.
      if (getComputedStyle(element).visibility === 'hidden') frame = requestAnimationFrame(enter);
    };
    if (isOpen) enter();
    return () => cancelAnimationFrame(frame);
  }, [dialog, isOpen]);
}

/** A dialog without a heading, such as a list of choices, is named after the field that opened it, or by its own text. */
const nameOf = (dialog: Element, opener: Element | null) =>
  dialog.querySelector('h1')?.textContent ||
  opener?.ariaLabel ||
  document.createTreeWalker(dialog, NodeFilter.SHOW_TEXT).nextNode()?.textContent ||
  '';

/**
 * Gives the keyboard back to the last place that is still there: a menu's item has gone when the dialog that it opened
 * closes.
 */
function goBack() {
  const place = places.pop();
  if (place?.isConnected === false) goBack();
  else if (place instanceof HTMLElement) place.focus({ preventScroll: true });
}

/** The reason isn't used: in a browser, the screen reader finds the field's message by itself. */
export function enterControl(control: View, _reason?: string) {
  const element = control as unknown as HTMLElement;
  // A field without a control of the kit, such as the text editor, is entered as a whole.
  if (element.tabIndex < 0) element.tabIndex = -1;
  element.focus({ preventScroll: true });
}

/** What each key presses here. Everything else listens to it by itself. */
const pressedBy: Record<string, string[]> = {
  ' ': ['checkbox', 'combobox', 'radio', 'switch', 'tab'],
  Enter: ['link'],
};

function pressByKey(event: KeyboardEvent) {
  const { key, target } = event;
  if (!(target instanceof HTMLElement) || !pressedBy[key]?.includes(target.getAttribute('role') ?? '')) return;
  event.preventDefault();
  if (!event.repeat) target.click();
}

export function usePressingKeys() {
  useEffect(() => {
    // Before the components, which keep the keys to themselves.
    document.addEventListener('keydown', pressByKey, true);
    return () => document.removeEventListener('keydown', pressByKey, true);
  }, []);
}
