import { isIos, windowMetrics } from '@/platform/device';

// Lengths are written for a 375 × 812 frame. The window is read once: styles are computed while modules load.
const DESIGN_WIDTH = 375;
const DESIGN_HEIGHT = 812;
const { width, height, topInset } = windowMetrics;
const shorterSide = Math.min(width, height);

export { isIos };

export const WIDTH = (value: number) => (width * value) / DESIGN_WIDTH;

export const HEIGHT = (value: number) => ((height - topInset) * value) / DESIGN_HEIGHT;

/** Moves a size part of the way towards the window's scale. */
export const sizeScale = (value: number, factor = 0.5) =>
  value + ((shorterSide / DESIGN_WIDTH) * value - value) * factor;

// Fonts are the same on every device; the two functions mark where a size is one of text.
export const getFontSize = (value: number) => value;
export const getLineHeight = (value: number) => value;

export const getWidth = () => width;
export const getHeight = () => height;
