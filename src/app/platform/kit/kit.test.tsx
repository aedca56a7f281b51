/*
 * Exercises the kit's controls in rendered trees: theme and text styles, presses on buttons and
 * choices, searches in a select, modals and menus. Controls that open something above the page are
 * drawn inside WithModals, through `show` or, where a test renders again, by a helper that repeats
 * the wrapper. The callbacks are mocks that change no values, so a test that wants new values on
 * the screen has to render them itself.
 */
import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { FlatList, Keyboard, View } from 'react-native';

import { WithModals } from '@/testing/WithModals';

import { BackHandler } from '../backKey';
import { Button } from './Button';
import { CheckboxGroup } from './Checkbox';
import { BelowDialogs } from './Dialog';
import { Input } from './Input';
import { Menu, MenuItem, placeMenu } from './Menu';
import { Modal } from './Modal';
import { RadioGroup } from './Radio';
import { MultiSelect, Select } from './Select';
import { Text } from './Text';
import { textStyle } from './textStyle';
import { colorOf, extendTheme, KitProvider } from './theme';

const show = (children: ReactNode) => render(<WithModals>{children}</WithModals>);
const press = (text: string) => fireEvent.press(screen.getByText(text));

/**
 * The last choice is disabled, for the tests that press it and expect no answer.
 */
const sizes = [
  { label: 'Nhỏ', value: 1 },
  { label: 'Vừa', value: 2 },
  { label: 'Lớn', value: 3, isDisabled: true },
];

it('reads tokens from the theme and leaves written colours alone', () => {
  const brand = '#BC221B';
  render(
    <KitProvider theme={extendTheme({ colors: { primary: { 500: brand } } })}>
      <Text color="primary.500">Trường</Text>
    </KitProvider>,
  );
  expect(screen.getByText('Trường')).toHaveStyle({ color: brand });
  // The extended theme names only shade 500, yet shade 50 still has to resolve to a full colour.
  expect(colorOf('primary.50')).toMatch(/^#\w{6}$/);
  expect(colorOf('rgba(112, 112, 112, 0.3)')).toBe('rgba(112, 112, 112, 0.3)');
});

it('draws every weight with its own face', () => {
  // Weights and faces pair off by position: no weight gives Regular, and the number 600 gives
  // SemiBold just as a written weight would.
  const weights = [undefined, '500', 'bold', 600] as const;
  expect(weights.map((fontWeight) => textStyle({ style: { fontWeight } }).fontFamily)).toEqual(
    ['Regular', 'Medium', 'Bold', 'SemiBold'].map((face) => `BeVietnamPro-${face}`),
  );
  // The face alone carries the weight, so no `fontWeight` may remain beside it.
  expect(textStyle({ fontWeight: '700' })).not.toHaveProperty('fontWeight');
  expect(textStyle({ style: { fontSize: 40 } }).lineHeight).toBeUndefined();
});

it('lets a text inside another one change only what it says', () => {
  render(
    <Text fontSize="xs" fontWeight="500">
      <Text color="red.500">* </Text>
      Họ và tên
    </Text>,
  );
  // The whole style is compared, because any default size or face on the inner text would override
  // what it inherits from the outer one.
  expect(screen.getByText('* ').props.style).toEqual({ color: colorOf('red.500') });
});

it('takes no presses while a button is loading or disabled', () => {
  const onPress = jest.fn();
  const button = (state: object) => (
    <Button onPress={onPress} isLoadingText="Đang tải" {...state}>
      Gửi
    </Button>
  );
  const { rerender } = render(button({ isLoading: true }));
  // While loading, the button shows `isLoadingText` in place of its children, so the press has to
  // look for that text.
  press('Đang tải');
  rerender(button({ isDisabled: true }));
  press('Gửi');
  expect(onPress).not.toHaveBeenCalled();
  rerender(button({}));
  press('Gửi');
  // The one call here also proves that the handler was connected during the two silent presses
  // before.
  expect(onPress).toHaveBeenCalledTimes(1);
});

it('reports the whole list of ticked boxes in their own order', () => {
  const onChange = jest.fn();
  render(<CheckboxGroup choices={sizes} values={[2]} onChange={onChange} />);
  ['Nhỏ', 'Lớn', 'Vừa'].forEach(press);
  // Nhỏ reports [1, 2], in the order of the choices. Lớn is disabled and reports nothing. Vừa is
  // taken off the values as rendered, still [2], which leaves an empty list.
  expect(onChange.mock.calls).toEqual([[[1, 2]], [[]]]);
});

it('keeps each of several ticks that a busy phone hears at once', () => {
  const days = ['Hai', 'Ba', 'Tư', 'Năm'];
  const props = { choices: days.map((day) => ({ label: day, value: day })), values: ['Hai'] };
  const changed = [jest.fn(), jest.fn()];
  show(<CheckboxGroup {...props} onChange={changed[0]!} />);
  // The outer `act` puts off rendering until all three presses are done, so each has to build on
  // the one before it and not on the values last rendered.
  act(() => ['Tư', 'Ba', 'Hai'].forEach(press));
  show(<MultiSelect {...props} summary="" onChange={changed[1]!} />);
  // This press opens the list; the field shows the label of the chosen value.
  press('Hai');
  act(() => ['Tư', 'Ba'].forEach(press));
  // The checkboxes report in the order of the choices, so Tư and then Ba come out as Ba, Tư.
  // MultiSelect adds to the end in the order of the presses: Hai, Tư, Ba.
  expect(changed.map((onChange) => onChange.mock.lastCall)).toEqual([[['Ba', 'Tư']], [['Hai', 'Tư', 'Ba']]]);
});

it('takes back one of several choices at a double press, and then whoever was found in the same place', () => {
  const onChange = jest.fn();
  const field = (names: string[]) => (
    <WithModals>
      <MultiSelect
        choices={names.map((name) => ({ label: name, value: name }))}
        values={names}
        summary="Đã chọn"
        search={{ placeholder: 'Tìm', onChange: () => {} }}
        onChange={onChange}
      />
    </WithModals>
  );
  const { rerender } = render(field(['An', 'Bình', 'Yến']));
  press('Đã chọn');
  // Each press lands on the same point with a time of its own, as these two decide whether it
  // counts as a double press.
  const pressFirst = (timestamp: number) =>
    fireEvent.press(screen.getAllByRole('checkbox')[0]!, { nativeEvent: { pageX: 200, pageY: 400, timestamp } });
  pressFirst(10_000);
  // With An gone, Bình moves up under the finger; the press 200 ms later must not remove it as
  // well.
  rerender(field(['Bình', 'Yến']));
  pressFirst(10_200);
  expect(onChange.mock.calls).toEqual([[['Bình', 'Yến']]]);
  fireEvent.changeText(screen.getByLabelText('Tìm'), 'y');
  rerender(field(['Yến']));
  // Only 400 ms have passed since the last press at this point, which alone would be too soon; the
  // search in between makes the press count.
  pressFirst(10_600);
  expect(onChange).toHaveBeenLastCalledWith([]);
});

it('shows a choice whose value counts as false', () => {
  const answers = [
    { label: 'Có', value: true },
    { label: 'Không', value: false },
  ];
  render(<RadioGroup choices={answers} value={false} onChange={jest.fn()} />);
  expect(screen.getByRole('radio', { checked: true })).toHaveAccessibleName('Không');
});

it('offers the choices of a select and takes none of the disabled ones', () => {
  const onChange = jest.fn();
  show(<Select choices={sizes} placeholder="Chọn" onChange={onChange} />);
  press('Chọn');
  press('Lớn');
  expect(onChange).not.toHaveBeenCalled();
  // Finding Vừa also shows that the press on the disabled choice has left the list open.
  press('Vừa');
  expect(onChange).toHaveBeenCalledWith(2);
  expect(screen.queryByText('Nhỏ')).toBeNull();
});

it('goes on while a search leaves fewer choices than stood above the chosen one, and forgets the search', () => {
  const onSearch = jest.fn();
  const field = (names: string[]) => (
    <WithModals>
      <MultiSelect
        choices={names.map((name) => ({ label: name, value: name }))}
        values={['Yến']}
        summary=""
        search={{ placeholder: 'Tìm kiếm', onChange: onSearch }}
        onChange={jest.fn()}
      />
    </WithModals>
  );
  const { rerender } = render(field(['An', 'Bình', 'Yến']));
  press('Yến');
  // Nothing is laid out in a test, so the list has to be told its size by a hand-made event.
  const layOut = () =>
    fireEvent(screen.UNSAFE_getByType(FlatList), 'layout', { nativeEvent: { layout: { width: 300, height: 96 } } });
  layOut();
  fireEvent.changeText(screen.getByPlaceholderText('Tìm kiếm'), 'y');
  // Yến stood at index 2 of three and is now at index 0 of one; a list that still aimed at index 2
  // would find nothing there.
  rerender(field(['Yến']));
  layOut();
  fireEvent.press(screen.getByTestId('backdrop'));
  // The second call comes from closing the list; without it, the owner of the choices would go on
  // filtering by the old search.
  expect(onSearch.mock.calls).toEqual([['y'], ['']]);
});

it('asks to close a modal on the back key and, if wanted, on a press beside it while nobody types', () => {
  // The spy has to be in place before the modal is drawn, or it would miss the listener that the
  // modal adds.
  const listen = jest.spyOn(BackHandler, 'addEventListener');
  const onClose = jest.fn();
  const modal = (closeOnBackdropPress: boolean) => (
    <Modal isOpen onClose={onClose} closeOnBackdropPress={closeOnBackdropPress}>
      <Text>Nội dung</Text>
    </Modal>
  );
  show(modal(false));
  fireEvent.press(screen.getByTestId('backdrop'));
  expect(onClose).not.toHaveBeenCalled();
  // Calls the modal's own listener, the second argument of `addEventListener`. Its answer `true`
  // says that the key has been dealt with, so that no earlier listener gets it.
  const isTaken = listen.mock.lastCall?.[1]({ type: 'hardwareBackPress', timeStamp: 0 });
  expect([isTaken, onClose.mock.calls.length]).toEqual([true, 1]);

  // The mock still holds the call from the back key, so the counts go on from 1: no change while
  // the keyboard is up, then 2.
  show(modal(true));
  const keyboard = jest.spyOn(Keyboard, 'isVisible').mockReturnValue(true);
  fireEvent.press(screen.getByTestId('backdrop'));
  expect(onClose).toHaveBeenCalledTimes(1);
  keyboard.mockReturnValue(false);
  fireEvent.press(screen.getByTestId('backdrop'));
  expect(onClose).toHaveBeenCalledTimes(2);
});

it('keeps the screen reader to the modal opened last', () => {
  const tree = (open: string[]) => (
    <WithModals>
      <BelowDialogs>
        <Text>Màn hình</Text>
      </BelowDialogs>
      {['Hồ sơ', 'Xoá?'].map((title) => (
        <Modal key={title} isOpen={open.includes(title)} onClose={() => {}}>
          <Text>{title}</Text>
        </Modal>
      ))}
    </WithModals>
  );
  // The query passes over what is hidden from accessibility, so a text that is still drawn can be
  // missing from this list.
  const readable = () => ['Màn hình', 'Hồ sơ', 'Xoá?'].filter((text) => screen.queryByText(text));
  render(tree(['Hồ sơ']));
  expect(readable()).toEqual(['Hồ sơ']);
  screen.rerender(tree(['Hồ sơ', 'Xoá?']));
  expect(readable()).toEqual(['Xoá?']);
  // Closing the upper modal must give the reader back to the one below it, and not at once to the
  // screen.
  screen.rerender(tree(['Hồ sơ']));
  expect(readable()).toEqual(['Hồ sơ']);
  screen.rerender(tree([]));
  expect(readable()).toEqual(['Màn hình']);
});

it('hides a modal while another screen is in front, and shows it again as it was', () => {
  const { Navigator, Screen } = createNativeStackNavigator();
  const navigation = createNavigationContainerRef();
  const Record = () => (
    <Modal isOpen onClose={() => {}}>
      <Input accessibilityLabel="Ghi chú" />
    </Modal>
  );
  show(
    <NavigationContainer ref={navigation}>
      <Navigator>
        <Screen name="record" component={Record} />
        <Screen name="document" component={View} />
      </Navigator>
    </NavigationContainer>,
  );
  fireEvent.changeText(screen.getByLabelText('Ghi chú'), 'xem lại');

  // The pushed screen leaves the record mounted below it, so the modal doesn't go by itself and
  // has to be hidden.
  act(() => navigation.dispatch(StackActions.push('document')));
  expect(screen.queryByLabelText('Ghi chú')).toBeNull();

  act(() => navigation.dispatch(StackActions.pop()));
  // The typed text lives in the input alone, so it comes back only if the modal stayed mounted
  // while hidden.
  expect(screen.getByLabelText('Ghi chú')).toHaveDisplayValue('xem lại');
});

it('closes a menu with the choice of an item', () => {
  const onPress = jest.fn();
  show(
    <Menu accessibilityLabel="Thực đơn" trigger={(isOpen) => <Text>{isOpen ? 'Đang mở' : 'Đang đóng'}</Text>}>
      <MenuItem onPress={onPress}>
        <Text>Sửa</Text>
      </MenuItem>
    </Menu>,
  );
  press('Đang đóng');
  // `getByText` throws when it finds nothing, so this line and the one after the next press are
  // checks too.
  screen.getByText('Đang mở');
  press('Sửa');
  screen.getByText('Đang đóng');
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Sửa')).toBeNull();
});

it.each([
  ['top right', { x: 330, y: 40 }, { right: 15, top: 74 }],
  ['top left', { x: 10, y: 40 }, { left: 10, top: 74 }],
  ['bottom right', { x: 340, y: 760 }, { right: 8, bottom: 56 }],
])('keeps a menu of the %s corner inside the window', (_, corner, place) => {
  // With a trigger of 30 × 30, the first menu gets right = 375 - 330 - 30 = 15 and top = 40 + 30 +
  // 4 = 74. In the last case the right would be 375 - 340 - 30 = 5 and is raised to 8, while the
  // bottom is 812 - 760 + 4 = 56, since the menu opens upwards there.
  expect(placeMenu({ ...corner, width: 30, height: 30 }, { width: 375, height: 812 })).toMatchObject(place);
});
