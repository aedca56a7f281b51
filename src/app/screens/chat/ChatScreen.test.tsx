/*
 * Plays one conversation through the whole chat screen, with the network call replaced by promises
 * that the test settles itself. That lets it look at the screen while a question is pending, after
 * a failure and after an answer. The steps build on each other, so their order matters.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { postChatBot } from '@/network/calls/outside';

import ChatScreen from './ChatScreen';

jest.mock('@/network/calls/outside', () => ({ postChatBot: jest.fn() }));
jest.useFakeTimers();

const ask = (text: string) => {
  fireEvent.changeText(screen.getByLabelText('Nhập vào đây'), text);
  fireEvent(screen.getByLabelText('Nhập vào đây'), 'submitEditing');
};
const answers: ((answer?: object) => void)[] = [];
/**
 * Settles the oldest pending call. Without a text it resolves to undefined, which the screen takes
 * for a failure.
 */
const answer = (text?: string) =>
  act(async () => answers.shift()?.(text === undefined ? undefined : { data: { answer_chatbot: text } }));

it('takes one question at a time, and none without words', async () => {
  jest.mocked(postChatBot).mockImplementation(() => new Promise((resolve) => answers.push(resolve as () => void)));
  render(<ChatScreen />, { wrapper: NavigationContainer });
  ask('  ');
  expect(screen.getByText('Bạn muốn hỏi gì?')).toBeTruthy();

  ask('Khi nào nghỉ Tết?');
  // Refused while the first is pending, but its text stays in the field and is submitted further
  // down.
  ask('Còn học phí?');
  expect(screen.getByText('Khi nào nghỉ Tết?')).toBeTruthy();
  expect(jest.mocked(postChatBot).mock.calls).toEqual([['Khi nào nghỉ Tết?']]);

  // No answer came: the question can be asked again, and the one that was written meanwhile can go out.
  await answer();
  fireEvent.press(screen.getByText('Thử lại'));
  expect(jest.mocked(postChatBot).mock.calls).toEqual([['Khi nào nghỉ Tết?'], ['Khi nào nghỉ Tết?']]);
  await answer();
  fireEvent(screen.getByLabelText('Nhập vào đây'), 'submitEditing');
  expect(screen.queryByText('Thử lại')).toBeNull();
  await answer('Trước ngày 15.');
  expect(screen.getByText('Còn học phí?')).toBeTruthy();
  expect(screen.getByText('Trước ngày 15.')).toBeTruthy();
  // All the messages share one day, so a single line with a weekday heads them.
  expect(screen.getAllByText(/^(Thứ|Chủ)/)).toHaveLength(1);
});
