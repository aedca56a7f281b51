/*
 * Checks what the field reports when its text changes and how its border shows its state. The
 * first table covers the filter and the order of the two callbacks, the second the border colour
 * before and after focus. Both render through `show` and find the native input by its
 * accessibility label.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { ColorDefault } from '@/core/theme/navigationTheme';

import { TextInput, type TextInputProps } from './TextInput';

const show = (props: TextInputProps) => render(<TextInput label="Mã" {...props} />);
const field = () => screen.getByLabelText('Mã');

// Without the `g` flag only the first match is taken out, so `1a2b3` keeps its `b`.
test.each([
  { rxFormat: /\D+/g, typed: '12a3', reported: '123' },
  { rxFormat: /\D+/, typed: '1a2b3', reported: '12b3' },
  { rxFormat: undefined, typed: ' a ', reported: ' a ' },
])('reports $typed as $reported and then has the form check it', ({ rxFormat, typed, reported }) => {
  const events: unknown[] = [];
  // Both callbacks push into one list, so the comparison below also proves that the text is
  // reported before the check is asked for.
  const onChangeText = (text: string) => events.push(text);
  const trigger = (names: string | string[]) => events.push(names);
  show({ rxFormat, onChangeText, trigger, nameTrigger: ['ma', 'ten'] });
  fireEvent.changeText(field(), typed);
  expect(events).toEqual([reported, ['ma', 'ten']]);
});

test.each([
  { state: {}, idle: ColorDefault.line, focused: ColorDefault.primary },
  { state: { error: true }, idle: ColorDefault.error, focused: ColorDefault.error },
  { state: { error: true, editable: false }, idle: ColorDefault.border, focused: ColorDefault.border },
])('shows the state $state by its border', ({ state, idle, focused }) => {
  jest.useFakeTimers();
  show(state);
  // The border belongs to an ancestor at a fixed distance, so another wrapper around the input
  // would change what this finds.
  const border = () => field().parent!.parent!;
  expect(border()).toHaveAnimatedStyle({ borderColor: idle });
  fireEvent(field(), 'focus');
  jest.runAllTimers();
  expect(border()).toHaveAnimatedStyle({ borderColor: focused });
  jest.useRealTimers();
});
