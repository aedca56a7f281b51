/*
 * Checks that typed text and running saves aren't lost without a question when a person goes back
 * or taps a notification. The real root navigator, dialog, picture viewer and store run around
 * mock screens, under fake timers that let a test stop between a press and its effect. A test
 * opens forms, types, holds a save open with `holdSend`, leaves, answers the popup and compares
 * `openScreens`.
 */
import { PortalHost, PortalProvider } from '@gorhom/portal';
import { NavigationContainer, StackActions } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
// oxlint-disable-next-line no-restricted-imports -- the phone's own, which draws the alerts
import { Alert, Text } from 'react-native';
import { Provider } from 'react-redux';

import { useFormState } from '@/common/components/fields/formState';
import { InputNBForm } from '@/common/components/fields/InputNBForm';
import { useSaveForm } from '@/common/components/save/useSaveForm';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { BaseButtonNB } from '@/core/button/BaseButtonNB';
import { AppGlobals } from '@/core/globals';
import { leaveScreen } from '@/core/navigation/leaveScreen';
import { navigationRef } from '@/core/navigation/navigation';
import { KEY_STORAGE } from '@/core/storage/keys';
import { save as keep } from '@/core/storage/storage';
import { appActions } from '@/core/store/appSlice';
import { RXStore } from '@/core/store/RXStore';
import { store } from '@/core/store/store';
import { FuntionAler, popupCancel, popupOk, showImage } from '@/core/utils/interaction';

import { CustomDialog } from './overlays/CustomDialog';
import { ViewMedia } from './overlays/ViewMedia';
import { openNotification } from './pushRouting';
import { RootNavigation } from './RootNavigation';

const UNSAVED = 'Những thay đổi chưa lưu sẽ mất nếu rời đi. Vẫn rời đi?';
const SENDING = 'Đang gửi, chưa xong. Vẫn rời đi?';

const mockSend = jest.fn<Promise<{ status: boolean }>, []>();

/**
 * With `stays` the form remains open after a save that went well; a `pause` of 0 lets it leave
 * before the popup's 300 ms are over.
 */
type Ending = { stays?: boolean; pause?: number };

function MockForm({ route: { params } }: { route: { params: Ending & { name: string } } }) {
  const { name, stays, pause } = params;
  const form = useFormState();
  const { save } = useSaveForm({ send: mockSend, next: stays ? () => {} : undefined, pause });
  return (
    <ScreenFrame title={name}>
      <InputNBForm control={form} name="text" label={name} />
      <BaseButtonNB title="Lưu" onPress={form.submit(save)} />
    </ScreenFrame>
  );
}

/** Keeps what it was opened with, as screens do that change it. */
function MockRecord({ route: { params } }: { route: { params: { name: string } } }) {
  const [name] = useState(params.name);
  return <Text>{name}</Text>;
}

// Jest lifts this call above the imports and lets its factory use outer names only if they begin
// with "mock". The two screens are function declarations, so they exist by then.
jest.mock('./screenRegistry', () => {
  const Nothing = () => null;
  return {
    signedInScreens: { TABMAIN: Nothing, FORM: MockForm, RECORD: MockRecord, LOPHANHCHINHSV: Nothing },
    signedOutScreens: { SIGNIN: Nothing },
  };
});
jest.mock('./screens/calendar', () => ({ Timetable: { prepare: async () => {} } }));

/**
 * The viewer and the dialog stand beside the navigator, so they outlive the screens that a
 * notification replaces.
 */
const openWindow = () =>
  render(
    <Provider store={store}>
      <PortalProvider>
        <NavigationContainer ref={navigationRef}>
          <RootNavigation />
        </NavigationContainer>
        <PortalHost name="AppModal" />
        <ViewMedia />
        <CustomDialog />
        <RXStore />
      </PortalProvider>
    </Provider>,
  );

beforeEach(() => {
  jest.useFakeTimers();
  AppGlobals.isOpened = true;
  keep(KEY_STORAGE.ACCOUNT, {});
  // Signs in before the window opens, so that the stack begins at TABMAIN and not at SIGNIN.
  store.dispatch(appActions.setToken('token'));
  openWindow();
});
afterEach(() => {
  // What is still due, such as the dialog's release of notifications, has to run before the fake
  // clock is taken away.
  jest.runAllTimers();
  jest.useRealTimers();
});

/**
 * Pushes, because several tests need two screens of the same name on the stack.
 */
const open = (name: string, ending?: Ending) =>
  act(() => navigationRef.dispatch(StackActions.push('FORM', { name, ...ending })));
/**
 * A form below another screen is still mounted but counts as hidden, and queries would pass it
 * over without this.
 */
const hidden = { includeHiddenElements: true };
const type = (name: string, text: string) => fireEvent.changeText(screen.getByLabelText(name, hidden), text);
const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
const openScreens = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
/**
 * Each open form has its own back button; the last one found belongs to the form on top.
 */
const goBack = () => fireEvent.press(screen.getAllByLabelText('Quay lại', hidden).at(-1)!);

const press = (text: string) => fireEvent.press(screen.getByText(text));

/** The popup hears a press a moment later, and only then lets notifications through. */
async function answer(text: string) {
  press(text);
  // Longer than the 300 ms after which `CustomDialog` calls back and releases notifications.
  await wait(400);
}
async function tapNotification() {
  openNotification({ notifType: 'LOP_HANH_CHINH' });
  await wait(0);
}

const pressSave = () => fireEvent.press(screen.getAllByText('Lưu', hidden).at(-1)!);

/** The next request waits; the result says how it ends. */
function holdSend() {
  // The promise runs its executor at once, so `end` is already the real one when the returned
  // function is called. That function also lets the code behind the request go on before the test
  // does.
  let end: (answer: { status: boolean }) => void = () => {};
  mockSend.mockReturnValueOnce(
    new Promise((resolve) => {
      end = resolve;
    }),
  );
  return async (status: boolean) => {
    end({ status });
    await wait(0);
  };
}
async function save() {
  const end = holdSend();
  pressSave();
  await wait(0);
  // Hands over the function, not a promise of the answer, so awaiting `save()` leaves the request
  // open.
  return end;
}

it('asks once before a notification takes two typed forms away, and keeps both or opens what was tapped', async () => {
  open('Đơn');
  type('Đơn', 'Xin nghỉ');
  open('Dòng');
  type('Dòng', 'Toán');
  await tapNotification();
  screen.getByText(UNSAVED);
  await answer('Huỷ');
  expect(openScreens()).toEqual(['TABMAIN', 'FORM', 'FORM']);
  screen.getByDisplayValue('Xin nghỉ', hidden);
  screen.getByDisplayValue('Toán');

  await tapNotification();
  await answer('Đồng ý');
  // The notification replaces the whole stack, TABMAIN included. A second question, for the second
  // form, would still be showing now.
  expect(openScreens()).toEqual(['LOPHANHCHINHSV']);
  expect(screen.queryByText(UNSAVED)).toBeNull();
});

it('asks for the form below when only that has something to lose', async () => {
  open('Đơn');
  type('Đơn', 'Xin nghỉ');
  open('Dòng');
  // Nothing was typed in the upper form, so going back asks nothing.
  goBack();
  expect(openScreens()).toEqual(['TABMAIN', 'FORM']);
  open('Dòng');
  await tapNotification();
  screen.getByText(UNSAVED);
  expect(openScreens()).toEqual(['TABMAIN', 'FORM', 'FORM']);
});

it('keeps the text when a save fails under the question, and leaves one screen when it succeeds', async () => {
  open('Danh sách');
  open('Đơn');
  type('Đơn', 'Xin nghỉ');
  const endFirst = await save();
  goBack();
  screen.getByText(SENDING);
  // The question changes by itself from the running save to the unsaved text, without a press.
  await endFirst(false);
  screen.getByText(UNSAVED);
  await answer('Huỷ');
  screen.getByDisplayValue('Xin nghỉ');

  const endSecond = await save();
  goBack();
  await endSecond(true);
  expect(screen.queryByText(SENDING)).toBeNull();
  await wait(1000);
  // Both the save and the back button wanted to leave. Had both done so, "Danh sách" would be gone
  // too and only TABMAIN left.
  expect(openScreens()).toEqual(['TABMAIN', 'FORM']);
});

it('stays where the person chose to stay, also when the save ends before that is heard', async () => {
  open('Đơn', { stays: true });
  type('Đơn', 'Xin nghỉ');
  const end = await save();
  await tapNotification();
  // `press` instead of `answer`: the save ends within the 300 ms before the choice is heard.
  press('Huỷ');
  await end(true);
  await wait(1000);
  expect(openScreens()).toEqual(['TABMAIN', 'FORM']);
  // The text is saved by now, so going back needs no question.
  goBack();
  expect(openScreens()).toEqual(['TABMAIN']);
});

it.each([
  ['opens a tapped notification', tapNotification, ['LOPHANHCHINHSV']],
  ['goes back once', goBack, ['TABMAIN', 'FORM']],
])('%s when that was agreed to, also when the save leaves before it is heard', async (_, leave, left) => {
  open('Danh sách');
  open('Đơn', { pause: 0 });
  type('Đơn', 'Xin nghỉ');
  const end = await save();
  await leave();
  press('Đồng ý');
  // The save itself takes "Đơn" away here. When the agreement is heard 300 ms later, the
  // notification must still open, but going back mustn't take "Danh sách" as well.
  await end(true);
  expect(openScreens()).toEqual(['TABMAIN', 'FORM']);
  await wait(300);
  expect(openScreens()).toEqual(left);
});

const pressAgree = () => press('Đồng ý');
/**
 * The alert is mocked and draws nothing, so this calls the handler of the second button in its
 * list, the one that agrees.
 */
const pressInAlert = () => act(() => jest.mocked(Alert.alert).mock.lastCall?.[2]?.[1]?.onPress?.());

it.each([
  ['a question', () => popupCancel('Xoá đơn?', '', leaveScreen), pressAgree],
  ['a message', () => popupOk('Đã gửi', '', leaveScreen), pressAgree],
  ['an alert', () => FuntionAler('Rời đi?', '', undefined, leaveScreen), pressInAlert],
])('opens a tapped notification once %s in front of it was answered and acted on', async (_, ask, press) => {
  jest.spyOn(Alert, 'alert').mockImplementation();
  open('Đơn');
  act(ask);
  // Something else is being asked, so the tap has to wait; the stack stays as it was until that is
  // answered.
  await tapNotification();
  expect(openScreens()).toEqual(['TABMAIN', 'FORM']);
  // The row's own way to agree, which hides the helper of the same name.
  press();
  await wait(400);
  expect(openScreens()).toEqual(['LOPHANHCHINHSV']);
});

it('sends what was agreed to before a tapped notification takes its screen away', async () => {
  open('Đơn');
  const end = holdSend();
  act(() => popupCancel('Gửi đơn?', '', pressSave));
  await tapNotification();
  await answer('Đồng ý');
  // Agreeing started the save before the waiting notification came through, so that one finds a
  // request under way. Once it succeeds, the notification opens without another press.
  screen.getByText(SENDING);
  await end(true);
  expect(openScreens()).toEqual(['LOPHANHCHINHSV']);
});

it.each([
  ['opens a tapped notification once it was read that a save went well', true, () => {}, ['LOPHANHCHINHSV'], null],
  ['asks again once it was read that a save failed', false, () => {}, ['TABMAIN', 'FORM'], UNSAVED],
  ['asks no more when the person chose to stay', false, () => press('Huỷ'), ['TABMAIN', 'FORM'], null],
])('%s, although that message took the place of the question', async (_, status, choose, left, asked) => {
  open('Đơn', { stays: true });
  type('Đơn', 'Xin nghỉ');
  const end = await save();
  await tapNotification();
  screen.getByText(SENDING);
  choose();
  // There is one popup in the store, so this message overwrites the question. Unless "Huỷ" was
  // pressed before, the question is still unanswered and has to be settled once the message is
  // read.
  act(() => popupOk('Kết quả', ''));
  await end(status);
  await answer('Đồng ý');
  expect(openScreens()).toEqual(left);
  // No question on the screen becomes null, to match the last column.
  expect(screen.queryByText(UNSAVED)?.props.children ?? null).toBe(asked);
});

it('asks no second time for a notification that is tapped below the question whether to leave', async () => {
  open('Đơn');
  type('Đơn', 'Xin nghỉ');
  goBack();
  await tapNotification();
  // Choosing to stay answers for the tapped notification too.
  await answer('Huỷ');
  expect(screen.queryByText(UNSAVED)).toBeNull();
  screen.getByDisplayValue('Xin nghỉ');
});

it('closes an open picture once the screen of a notification is there', async () => {
  act(() => showImage([{ source: { uri: 'anh.png' } }]));
  await wait(0);
  screen.getByLabelText('Đóng');
  await tapNotification();
  expect(openScreens()).toEqual(['LOPHANHCHINHSV']);
  // The viewer closes a moment after the stack has changed, so it needs this extra step of the
  // clock.
  await wait(1);
  expect(screen.queryByLabelText('Đóng')).toBeNull();
});

it('holds no session up that ends, and closes the question with it', async () => {
  open('Đơn');
  type('Đơn', 'Xin nghỉ');
  goBack();
  screen.getByText(UNSAVED);
  // The session's end removes the form at once, typed text or not.
  act(() => void store.dispatch(appActions.logout()));
  expect(openScreens()).toEqual(['SIGNIN']);
  expect(screen.queryByText(UNSAVED)).toBeNull();
});

it('closes the question with its window, which Android may start anew', async () => {
  open('Đơn');
  type('Đơn', 'Xin nghỉ');
  await tapNotification();
  screen.getByText(UNSAVED);
  // The store outlives the window: a question left in it would appear in the next one, with
  // nothing behind it to answer.
  screen.unmount();
  openWindow();
  expect(screen.queryByText(UNSAVED)).toBeNull();
});

it('shows the second record when two rows of a list are pressed while the first one opens', () => {
  // `MockRecord` reads its name once, when mounted. "Buổi 2" therefore shows only if the second
  // press mounts the screen anew instead of passing new parameters to the open one.
  for (const name of ['Buổi 1', 'Buổi 2']) act(() => navigationRef.navigate('RECORD', { name }));
  expect(openScreens()).toEqual(['TABMAIN', 'RECORD']);
  screen.getByText('Buổi 2');
});
