import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useRef } from 'react';
import type { FocusEvent, View } from 'react-native';

/** Milliseconds after which the screen shows. Moving the keyboard waits until then, so as not to hold it up. */
const ONCE_SHOWN = 50;

/**
 * Makes a screen a page of the browser; the view that holds all of it takes what this returns. The tab bears the
 * screen's title. When the screen opens, the keyboard and the screen reader begin at its heading, unless a field has
 * them already; after the way back, at what was pressed last.
 */
export function useBrowserPage(title: string) {
  const navigation = use(NavigationContext);
  const view = useRef<View>(null);
  const lastPlace = useRef<HTMLElement>(undefined);

  useEffect(() => {
    const timer = setTimeout(() => navigation?.setOptions({ title }), ONCE_SHOWN);
    return () => clearTimeout(timer);
  }, [navigation, title]);

  useEffect(() => {
    const enter = () => {
      const page = view.current as unknown as HTMLElement | null;
      // A screen that was left meanwhile has none.
      if (!page || page.contains(document.activeElement)) return;
      const place = lastPlace.current?.isConnected ? lastPlace.current : page.querySelector('h1');
      // The heading can take the keyboard, but the tab key passes it.
      if (place?.tagName === 'H1') place.tabIndex = -1;
      place?.focus({ preventScroll: true });
    };
    let timer = setTimeout(enter, ONCE_SHOWN);
    const stop = navigation?.addListener('focus', () => {
      clearTimeout(timer);
      timer = setTimeout(enter, ONCE_SHOWN);
    });
    // What is shown from before a change can't have the keyboard until the new state is there.
    const returns = new MutationObserver((changes) => {
      const isBack = changes.some(({ target }) => target.contains(lastPlace.current ?? null));
      if (isBack && document.activeElement === document.body) enter();
    });
    returns.observe(view.current as unknown as HTMLElement, { subtree: true, attributeFilter: ['inert'] });
    return () => {
      clearTimeout(timer);
      stop?.();
      returns.disconnect();
    };
  }, [navigation]);

  const onFocus = ({ target }: FocusEvent) => {
    const place = target as unknown as HTMLElement;
    // Returning to a text field would open the keyboard of a phone's browser.
    if (!place.matches('input, textarea, [contenteditable]')) lastPlace.current = place;
  };
  return { ref: view, onFocus };
}
