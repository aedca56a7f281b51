/*
 * Checks the circle's printed percentage: limited to 0 and 100, rounded to one decimal, with NaN
 * read as 0.
 */
import { render, screen } from '@testing-library/react-native';

import { Progress } from './Progress';

test.each([
  [-5, '0%'],
  [42.5, '42.5%'],
  [100 / 3, '33.3%'],
  [150, '100%'],
  [0 / 0, '0%'],
])('%s reads %s', (progress, text) => {
  render(<Progress type="circle" progress={progress} />);
  expect(screen.getByText(text)).toBeTruthy();
});
