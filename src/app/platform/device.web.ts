import { useWindowDimensions } from 'react-native';

export const isIos = false;
export const isAndroid = false;
export const isWeb = true;

/** Wider windows show the app as a phone-wide column (public/index.html), so sizes follow the column. */
const WIDEST_PHONE = 480;

/** The window as it was at start. */
export const windowMetrics = {
  width: Math.min(window.innerWidth, WIDEST_PHONE),
  height: window.innerHeight,
  topInset: 0,
};

export const useAppWidth = () => Math.min(useWindowDimensions().width, WIDEST_PHONE);
