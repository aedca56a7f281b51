/*
 * Types into the code's one field, found by its label, and checks what it shows and which
 * callbacks are called.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { Otp, type OtpProps } from './Otp';

const tree = (props: OtpProps) => <Otp length={4} accessibilityLabel="Mã" {...props} />;
const field = () => screen.getByLabelText('Mã');

it('takes what fits, without blanks, and says when the code is complete', () => {
  const events: string[] = [];
  const onOtpValid = () => events.push('complete');
  const onOtpInValid = () => events.push('short');
  render(tree({ onOtpValid, onOtpInValid }));
  fireEvent.changeText(field(), ' 1234 ');
  fireEvent.changeText(field(), '12345');
  expect(field()).toHaveDisplayValue('1234');
  fireEvent.changeText(field(), '123');
  // The first 'short' comes from mounting with an empty code. The refused '12345' leaves '1234' as
  // it was, so it adds no event.
  expect(events).toEqual(['short', 'complete', 'short']);
});

it('starts with a code cut to its length, which a mask hides', () => {
  render(tree({ defaultOtp: '123456', textEntry: '*' }));
  expect(field()).toHaveDisplayValue('1234');
  expect(screen.getAllByText('*', { includeHiddenElements: true })).toHaveLength(4);
  // An emptied preset doesn't clear what the field holds.
  screen.rerender(tree({ defaultOtp: '' }));
  expect(field()).toHaveDisplayValue('1234');
});
