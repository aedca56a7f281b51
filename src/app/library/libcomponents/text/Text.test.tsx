/*
 * Checks what wins when several properties of `Text` compete. For the content, `t18n` goes before
 * `text` and `text` before the children; for the colour, `style` goes before `color` and `color`
 * before `colorTheme`.
 */
import { render, screen } from '@testing-library/react-native';

import { ColorDefault } from '@/core/theme/navigationTheme';

import { textPresets } from './presets';
import { Text, type TextProps } from './Text';

test.each<{ shown: string; props: TextProps }>([
  { shown: 'Đồng ý', props: { t18n: 'tavlo:Agree', text: 'Chữ', children: 'Con' } },
  { shown: 'Chữ', props: { t18n: undefined, text: 'Chữ', children: 'Con' } },
  { shown: 'Con', props: { text: '', children: 'Con' } },
])('shows "$shown" for $props', ({ shown, props }) => {
  // An empty `text` counts as none, which is why the last row shows its children.
  render(<Text {...props} />);
  expect(screen.getByText(shown)).toBeTruthy();
});

// The last row compares with a preset of size 14, because `fontSize` is scaled just as the presets
// are.
test.each<{ props: TextProps; style: object }>([
  { props: { colorTheme: 'primary' }, style: { color: ColorDefault.primary } },
  { props: { colorTheme: 'primary', color: 'red' }, style: { color: 'red' } },
  { props: { color: 'red', style: { color: 'blue' } }, style: { color: 'blue' } },
  { props: { center: true, textAlign: 'right' }, style: { textAlign: 'right' } },
  { props: { preset: 'linkSmall' }, style: { ...textPresets.linkSmall } },
  { props: { fontSize: 14 }, style: { fontSize: textPresets.linkSmall.fontSize } },
])('$props looks like $style', ({ props, style }) => {
  render(<Text {...props}>Chữ</Text>);
  expect(screen.getByText('Chữ')).toHaveStyle(style);
});
