export function takeKeyboard() {
  const place = document.activeElement;
  if (!(place instanceof HTMLElement)) return () => {};
  place.blur();
  // It may be able to take the keyboard only a moment later.
  return () =>
    setTimeout(() => {
      if (document.activeElement === document.body) place.focus({ preventScroll: true });
    });
}
