/*
 * Draws VectorIcon inside the dark navigation theme and reads the glyph, colour and size back from
 * the props of the rendered Text. With both colours given, the theme's '#0d47a1' wins over
 * 'white'; without a size, 24 is used.
 */
import { ThemeProvider } from '@react-navigation/native';
import { render } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';

import { MyAppTheme } from '@/core/theme/navigationTheme';

import { VectorIcon } from './VectorIcon';

test('draws its glyph in the colour of the theme, then in its own', () => {
  const draw = (props: Parameters<typeof VectorIcon>[0]) => {
    const { children, style } = render(
      <ThemeProvider value={MyAppTheme.dark}>
        <VectorIcon {...props} />
      </ThemeProvider>,
    ).UNSAFE_getByType(Text).props;
    // The component passes its style as a nested list, so it has to be flattened before single
    // values can be read.
    const { color, fontSize } = StyleSheet.flatten(style);
    return [children, color, fontSize];
  };
  expect(draw({ icon: 'wallet_1', color: 'white', colorTheme: 'primary' })).toEqual(['\uE90B', '#0d47a1', 24]);
  expect(draw({ icon: 'wallet_1', color: 'white', size: 16 })).toEqual(['\uE90B', 'white', 16]);
});
