/*
 * Maps icon names to bundled pictures and derives the type of the names from that map, so a new
 * entry is all that a new icon needs.
 */
import type { ImageSourcePropType } from 'react-native';

/**
 * The bundler resolves these calls ahead of time, so each path must be a literal.
 */
const pictures = {
  send: require('@/assets/icon/source/send.png'),
  back: require('@/assets/icon/source/arrow-left.png'),
  bullet: require('@/assets/icon/source/bullet.png'),
  close: require('@/assets/icon/source/ic_close.png'),
  plus: require('@/assets/icon/source/ic_plus.png'),
  home: require('@/assets/icon/source/ic_home.png'),
  heart: require('@/assets/icon/source/ic_heart.png'),
  search: require('@/assets/icon/source/ic_search.png'),
  user: require('@/assets/icon/source/ic_user.png'),
  arrow_down: require('@/assets/icon/source/arrow_down.png'),
  check: require('@/assets/icon/source/check.png'),
};

export type IconKey = keyof typeof pictures;

// `require` knows no types.
export const icons: Record<IconKey, ImageSourcePropType> = pictures;
