/*
 * Each row gives Block properties that compete or combine and names the style that must result.
 * Together they fix the order of precedence: theme colour, then plain colour, then the `style`
 * property.
 */
import { render, screen } from '@testing-library/react-native';

import { ColorDefault } from '@/core/theme/navigationTheme';

import { Block, type BlockProps } from './Block';

// In the shadow row 0.5 replaces the default opacity while the default radius of 3.84 stays.
test.each<{ props: BlockProps; style: object }>([
  { props: { colorTheme: 'primary' }, style: { backgroundColor: ColorDefault.primary } },
  { props: { colorTheme: 'primary', color: 'red' }, style: { backgroundColor: 'red' } },
  { props: { border: true, borderColor: 'red' }, style: { borderWidth: 1, borderColor: 'red' } },
  { props: { middle: true, alignItems: 'flex-end' }, style: { alignItems: 'flex-end' } },
  { props: { block: true, flex: 2 }, style: { flex: 2 } },
  { props: { shadow: true, shadowConfig: { shadowOpacity: 0.5 } }, style: { shadowOpacity: 0.5, shadowRadius: 3.84 } },
  { props: { width: 10, style: { width: 20 } }, style: { width: 20 } },
])('$props looks like $style', ({ props, style }) => {
  render(<Block testID="block" {...props} />);
  expect(screen.getByTestId('block')).toHaveStyle(style);
});
