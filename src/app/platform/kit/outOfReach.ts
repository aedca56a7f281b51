/** Keeps the screen reader out of a view, and a browser's keyboard too. */
export const outOfReach = (isOut: boolean) => ({ inert: isOut, 'aria-hidden': isOut });
