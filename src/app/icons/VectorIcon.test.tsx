import { render } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';

import { VectorIcon } from './VectorIcon';

test('draws its glyph in its colour and size', () => {
  const { children, style } = render(<VectorIcon icon="wallet_1" color="white" size={16} />).UNSAFE_getByType(
    Text,
  ).props;
  expect(children).toBe('\uE90B');
  expect(StyleSheet.flatten(style)).toMatchObject({ color: 'white', fontSize: 16 });
});
