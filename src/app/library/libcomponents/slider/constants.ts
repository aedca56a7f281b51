export const ACTIVE_COLOR = '#0057e7';
export const IN_ACTIVE_COLOR = '#dfe6e9';
export const HEIGHT_SLIDER = 3;
/** The radius of a thumb. */
export const THUMB_SIZE = 15;
export const LOWER_BOUND = 0;
export const UPPER_BOUND = 100;
/** The decimals of a reported value. */
export const FIXED_AFTER = 1;
export const INITIAL_LINEAR = 50;
export const INITIAL_RANGE = [0, 10];
