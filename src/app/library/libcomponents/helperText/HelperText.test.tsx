/*
 * Checks through rerenders that a closing message keeps its text and that the next message
 * replaces it.
 */
import { render, screen } from '@testing-library/react-native';

import { HelperText } from './HelperText';

/**
 * Finds hidden text too, so null means that the text isn't rendered at all.
 */
const line = (text: string) => screen.queryByText(text, { includeHiddenElements: true });

it('still shows its last message while it closes', () => {
  render(<HelperText type="error" msg="Bắt buộc" />);
  expect(line('Bắt buộc')).toBeNull();

  screen.rerender(<HelperText type="error" msg="Bắt buộc" visible />);
  screen.rerender(<HelperText type="error" msg="" />);
  expect(line('Bắt buộc')).toBeTruthy();

  screen.rerender(<HelperText type="error" msg="Quá dài" visible />);
  expect(line('Bắt buộc')).toBeNull();
  expect(line('Quá dài')).toBeVisible();
});
