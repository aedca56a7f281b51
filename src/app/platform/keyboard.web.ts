export function takeKeyboard() {
  const place = document.activeElement;
  if (!(place instanceof HTMLElement)) return () => {};
  place.blur();
  // What had the keyboard may be able to take it again only a moment later.
  return () =>
    setTimeout(() => {
      if (document.activeElement === document.body) place.focus({ preventScroll: true });
    });
}
