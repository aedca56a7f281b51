/*
 * Draws small stroked icons from one table of SVG paths. KitIcon looks its path up by name, and
 * the type of the names comes from the table's keys, so a new entry is a valid name at once.
 */
import Svg, { Path } from 'react-native-svg';

import { type ColorToken, colorOf } from './theme';

// Lines on a 24 × 24 field.
const lines = {
  check: 'M5 12.5l4.5 4.5L19 7.5',
  cross: 'M6 6l12 12M18 6L6 18',
  chevronDown: 'M6 9.5l6 6 6-6',
  chevronUp: 'M6 15.5l6-6 6 6',
  menuFold: 'M4 6h16M4 18h16M11 12h9M7.5 9L4.5 12l3 3',
  menuUnfold: 'M4 6h16M4 18h16M4 12h9M16.5 9l3 3-3 3',
  clock: 'M21 12a9 9 0 1 1-18 0 9 9 0 0 1 18 0zM12 7v5.2l3.2 2',
  success: 'M21 12a9 9 0 1 1-18 0 9 9 0 0 1 18 0zM8 12.3l2.8 2.8L16 9.6',
  info: 'M21 12a9 9 0 1 1-18 0 9 9 0 0 1 18 0zM12 11v5M12 7.8v.1',
  warning: 'M12 4L2.8 19.5h18.4L12 4zM12 10v4.2M12 16.9v.1',
  error: 'M21 12a9 9 0 1 1-18 0 9 9 0 0 1 18 0zM12 7.5v5.2M12 16.1v.1',
};

export type KitIconName = keyof typeof lines;
export type KitIconProps = { name: KitIconName; size?: number; color?: ColorToken; strokeWidth?: number };

/** The few signs that the kit itself needs. */
export function KitIcon({ name, size = 20, color = 'gray.600', strokeWidth = 2 }: KitIconProps) {
  // The stroke counts in units of the view box and scales with the icon: the default 2 at size 20
  // is drawn 2 × 20 / 24, about 1.7 wide.
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24" fill="none" aria-hidden>
      <Path
        d={lines[name]}
        stroke={colorOf(color)}
        strokeWidth={strokeWidth}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
