/*
 * Holds the styles that many components can share: shadows, a border, a radius, a dot and the
 * pressed look. Sizes passed through `WIDTH` are worked out once, when the module loads.
 */
import { StyleSheet } from 'react-native';

import { WIDTH } from '../utils/sizing';
import { colors } from './colors';

/**
 * `hitSlop` stays outside `StyleSheet.create` because it is a component's prop and not a style.
 * Android draws its shadow from `elevation`, iOS from the `shadow` values.
 */
export const themes = {
  ...StyleSheet.create({
    shadow: {
      shadowColor: colors.black0,
      shadowOffset: { width: 0, height: 1 },
      shadowOpacity: 0.15,
      shadowRadius: 1.84,
      elevation: 1.84,
    },
    shadowGray: {
      shadowColor: colors.black0,
      shadowOffset: { width: 0, height: 1 },
      shadowOpacity: 0.22,
      shadowRadius: 2.22,
      elevation: 3,
    },
    shadowOffset: {
      shadowColor: '#000',
      shadowOffset: { width: 0, height: 0 },
      shadowOpacity: 0.05,
      shadowRadius: 20,
      elevation: 1,
    },
    borderBottomDefault: { borderBottomWidth: WIDTH(0.5), borderColor: colors.grayAB },
    borderRadiusDefault: { borderRadius: WIDTH(8) },
    dot: { borderRadius: WIDTH(50), width: WIDTH(6), height: WIDTH(6), marginLeft: WIDTH(8), marginRight: WIDTH(8) },
    pressed: { opacity: 0.6 },
  }),
  hitSlop: { top: 5, left: 5, right: 5, bottom: 5 },
};
