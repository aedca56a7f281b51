/*
 * Tests the save link on a news card by rendering TypeNew with the app's store and mocked network
 * calls. Whether the link shows depends on an array that is shared between modules, so tests add
 * to it and it is restored after each one.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { store } from '@/core/store/store';
import { DEFAULT_MOST_USED_FUNCTION_CONFIG } from '@/core/utils/functionLists';
import { deleteItemSaved, saveItem } from '@/network/calls/savedItems';

import { TypeNew } from './TypeNew';

jest.mock('@/network/calls/savedItems', () => ({ saveItem: jest.fn(), deleteItemSaved: jest.fn() }));

const content = { _id: 'a', id: 7, tieuDe: 'Nghỉ lễ' };
const onRefresh = jest.fn();
/**
 * A function, so that a test can render the same tree again with another saved mark, as a parent
 * would after a refresh.
 */
const card = (saved: object = {}) => (
  <Provider store={store}>
    <TypeNew content={content} title={content.tieuDe} onRefresh={onRefresh} {...saved} />
  </Provider>
);
/**
 * The async `act` lets the promises that a press sets off go on before the expectations run.
 */
const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)));

/**
 * Copied before a test can change the array; a plain reference would change along with it.
 */
const offered = [...DEFAULT_MOST_USED_FUNCTION_CONFIG];
afterEach(() => {
  // Refilled in place, because SaveLink holds the same array and wouldn't notice a new one.
  DEFAULT_MOST_USED_FUNCTION_CONFIG.splice(0, Infinity, ...offered);
});

it('offers the reading list only in builds that have one', () => {
  render(card());
  expect(screen.queryByText('Lưu')).toBeNull();
});

it('puts an item on the reading list and takes it off', async () => {
  // Has to match the translation of `tavlo:Saved`, which SaveLink looks for in the array.
  DEFAULT_MOST_USED_FUNCTION_CONFIG.push('Đã lưu');
  // The save is refused and the removal succeeds, so the single refresh expected at the end can
  // only come from the removal.
  jest.mocked(saveItem).mockResolvedValueOnce({ status: false } as never);
  jest.mocked(deleteItemSaved).mockResolvedValueOnce({ status: true } as never);
  render(card());
  await press('Lưu');
  // The numeric id 7 goes out as the text "7". The undefined `userSsoId` needs no mention, as this
  // matcher ignores undefined properties.
  expect(saveItem).toHaveBeenCalledWith({ loaiThongTin: 'TIN_TUC', sourceId: '7', thongTin: content });
  expect(onRefresh).not.toHaveBeenCalled();

  screen.rerender(card({ isSaved: true, idSaved: 's1' }));
  await press('Bỏ lưu');
  expect(deleteItemSaved).toHaveBeenCalledWith('s1');
  expect(onRefresh).toHaveBeenCalledTimes(1);
});

it('saves an item once, however often the link is pressed meanwhile', async () => {
  DEFAULT_MOST_USED_FUNCTION_CONFIG.push('Đã lưu');
  // A promise that doesn't settle keeps the first press at work, so the second one must be
  // dropped.
  jest.mocked(saveItem).mockReturnValueOnce(new Promise(() => {}));
  render(card());
  await press('Lưu');
  await press('Lưu');
  expect(saveItem).toHaveBeenCalledTimes(1);
});
