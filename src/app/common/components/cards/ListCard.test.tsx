/*
 * Checks what ListCard writes after a label: an empty or undefined value becomes "--", while 0 is
 * a real value and stays.
 */
import { render, screen } from '@testing-library/react-native';

import { ListCard } from './ListCard';

it.each([
  ['', '--'],
  [undefined, '--'],
  [0, '0'],
])('writes the value %p as %s', (value, text) => {
  render(<ListCard lines={[['Số hiệu', value]]} />);
  expect(screen.getByText(/^Số hiệu/)).toHaveTextContent(`Số hiệu: ${text}`);
});
