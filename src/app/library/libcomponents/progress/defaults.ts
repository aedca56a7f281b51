/**
 * Fallbacks for the ring and the bar; the bar doesn't use `RADIUS`.
 */
export const STROKE_WIDTH = 5;
export const COLOR_FG = '#0057e7';
export const COLOR_BG = '#bbb';
export const RADIUS = 25;
