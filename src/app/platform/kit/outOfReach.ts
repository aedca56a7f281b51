/** Keeps the screen reader out of a view or a list, and a browser's keyboard too. */
export const outOfReach = (isOut: boolean) =>
  ({
    inert: isOut,
    'aria-hidden': isOut,
    // Lists on phones don't know `aria-hidden`.
    accessibilityElementsHidden: isOut,
    importantForAccessibility: isOut ? 'no-hide-descendants' : 'auto',
  }) as const;
