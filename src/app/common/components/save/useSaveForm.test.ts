/*
 * Drives `useSaveForm` through a rendered hook, with uploads, toasts, popups and leaving replaced
 * by mocks. A save may check the form, upload its files, read the stored record and send; the
 * tests let it fail or break off at these steps and watch what is sent, who is told and whether
 * the form stays. Fake timers hold the pause between a success and leaving, so a test can act
 * within it.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import { createElement, type ReactNode } from 'react';

import { leaveScreen } from '@/core/navigation/leaveScreen';
import { showToast } from '@/core/toast/toastRef';
import { popupOk } from '@/core/utils/interaction';
import { uploadDocument } from '@/network/calls/files';
import { countFailure } from '@/network/http/refusals';
import { crashReports } from '@/platform/crashReports';

import { useSaveForm } from './useSaveForm';

jest.mock('@/core/navigation/leaveScreen', () => ({ leaveScreen: jest.fn() }));
jest.mock('@/network/calls/files', () => ({ uploadDocument: jest.fn() }));
jest.mock('@/core/toast/toastRef', () => ({ showToast: jest.fn() }));
jest.mock('@/core/utils/interaction', () => ({
  ...jest.requireActual<object>('@/core/utils/interaction'),
  popupOk: jest.fn(),
}));
jest.useFakeTimers();

const upload = jest.mocked(uploadDocument);
const form = { ten: 'Đơn xin nghỉ', anh: ['a.png'], donTu: ['b.pdf'] };

beforeEach(() => {
  // Set anew before each test, since one of them puts in uploads that may never end.
  upload.mockImplementation(async ([file]) => [{ url: `stored/${file as string}` }]);
});

function setUp(status = true, next?: () => void) {
  const send = jest.fn(async () => ({ status }));
  const onSaved = jest.fn();
  const files = ({ anh, donTu }: typeof form) => ({ anh, donTu });
  const { result, unmount } = renderHook(() => useSaveForm({ files, send, onSaved, next }));
  // Reads `result.current` at each call, so a later save runs with what the hook returned last.
  return { result, unmount, send, onSaved, save: () => act(() => result.current.save(form)) };
}

it('sends once what two presses ask for, refreshes the caller and leaves, busy to the end', async () => {
  const { result, save, send, onSaved } = setUp();
  // Both calls come from the same render, so an `isSaving` that was read there can't keep the
  // second one out.
  await act(async () => {
    await Promise.all([result.current.save(form), result.current.save(form)]);
  });
  // This one comes during the pause after the success, when the form is still on the screen.
  await save();
  const uploaded = { anh: [{ url: 'stored/a.png' }], donTu: [{ url: 'stored/b.pdf' }] };
  expect(send.mock.calls).toEqual([[form, uploaded, expect.any(Function)]]);
  expect(onSaved).toHaveBeenCalledTimes(1);

  expect(leaveScreen).not.toHaveBeenCalled();
  jest.advanceTimersByTime(500);
  expect(leaveScreen).toHaveBeenCalledTimes(1);
  // Still busy after leaving: a form that became free during the pause could be sent a second
  // time.
  expect(result.current.isSaving).toBe(true);
});

it('keeps the form open when one file could not be uploaded, and can try again', async () => {
  const { result, save, send } = setUp();
  // Only the first upload fails. The other file arrives, yet a record that lacks one of its files
  // must not be sent.
  upload.mockResolvedValueOnce(undefined);
  await save();
  expect(send).not.toHaveBeenCalled();
  expect(result.current.isSaving).toBe(false);

  await save();
  expect(send).toHaveBeenCalledTimes(1);
});

it('puts the changes into what is stored by now, and sends nothing while that can’t be read or changed', async () => {
  const opened = { ten: 'Thi', phong: 'A1', daGui: false };
  type Exam = typeof opened;
  const stored = jest.fn<Promise<Exam | null | undefined>, []>();
  const [send, refresh] = [jest.fn().mockResolvedValue({ status: true }), jest.fn()];
  const whyClosed = ({ daGui }: Exam) => daGui && 'Đã gửi';
  const edits = { opened, stored, whyClosed, bodyOf: (exam: Exam) => exam };
  // The third argument of `send` puts the typed changes into the stored record. What it returns is
  // what the test sees as sent.
  const { result } = renderHook(() =>
    useSaveForm({ edits, send: (exam: Exam, _, merged) => send(merged(exam)), refresh }),
  );
  const saveWith = async (now?: Exam | null) => {
    stored.mockResolvedValueOnce(now);
    await act(() => result.current.save({ ...opened, ten: 'Thi lại' }));
  };
  // Undefined means that the record couldn't be read, so there is nothing newer to show. Null and
  // a closed record are certain answers, after which the caller is refreshed.
  await saveWith(undefined);
  expect(showToast).toHaveBeenCalledWith({ msg: 'Đã có lỗi xảy ra', type: 'error' });
  expect(refresh).not.toHaveBeenCalled();
  for (const [now, reason] of [
    [null, 'Mục này không còn nữa.'],
    [{ ...opened, daGui: true }, 'Đã gửi'],
  ] as const) {
    // oxlint-disable-next-line no-await-in-loop -- one save follows the other
    await saveWith(now);
    expect(popupOk).toHaveBeenLastCalledWith('Thông báo', reason);
  }
  expect(refresh).toHaveBeenCalledTimes(2);
  expect(send).not.toHaveBeenCalled();

  // Opened with room A1, stored by now with B2, and only the name was typed: the new name goes out
  // together with B2, not with the old room.
  await saveWith({ ...opened, phong: 'B2' });
  expect(send).toHaveBeenCalledWith({ ...opened, ten: 'Thi lại', phong: 'B2' });
});

it('edits what was opened while its service is broken where that may be old, but not once a save got lost', async () => {
  const opened = { ten: 'Thi', phong: 'A1' };
  const stored = async () => {
    // An undefined answer alone doesn't tell why nothing was read. The counted failure with code
    // 500 marks the service as broken.
    countFailure({ status: false, code: 500, msg: '' });
    return undefined;
  };
  const send = jest.fn().mockResolvedValue({ status: false, isUnanswered: true });
  const trySave = async (mayBeOld: boolean) => {
    const edits = { opened, stored, mayBeOld, bodyOf: (exam: typeof opened) => exam };
    // Each round renders a hook of its own, so no unanswered try is carried from one round into
    // the next.
    const { result } = renderHook(() =>
      useSaveForm({ edits, send: (exam: typeof opened, _, merged) => send(merged(exam)) }),
    );
    // Where old data will do, the first save starts from `opened` and gets no answer. The second
    // may no longer do so, because the gateway might hold what the first one sent: two saves, one
    // request.
    for (let i = 0; i < 2; i++) {
      // oxlint-disable-next-line no-await-in-loop -- one save follows the other
      await act(() => result.current.save({ ...opened, ten: 'Thi lại' }));
    }
  };
  await trySave(false);
  expect(send).not.toHaveBeenCalled();
  await trySave(true);
  expect(send.mock.calls).toEqual([[{ ...opened, ten: 'Thi lại' }]]);
});

it('reports a mistake of the app, tells the person that it failed, and keeps the form', async () => {
  const seen = [jest.spyOn(console, 'error').mockImplementation(), jest.spyOn(crashReports, 'capture')];
  const { result, save, send, onSaved } = setUp();
  const mistake = new TypeError('ten is undefined');
  // A rejected promise, unlike an answer with a false status, stands for an error in the code
  // itself.
  send.mockRejectedValueOnce(mistake);
  await save();
  for (const report of seen) expect(report).toHaveBeenCalledWith(mistake);
  expect(showToast).toHaveBeenCalledWith({ msg: 'Đã có lỗi xảy ra', type: 'error' });
  expect(onSaved).not.toHaveBeenCalled();
  expect(result.current.isSaving).toBe(false);
  seen[0]!.mockRestore();
});

it('keeps the form open when the request failed, and never goes back for someone who already has', async () => {
  const refused = setUp(false);
  await refused.save();
  expect(refused.onSaved).not.toHaveBeenCalled();
  expect(refused.result.current.isSaving).toBe(false);

  const left = setUp();
  await left.save();
  // Gone during the pause: the timer that is still to come must not take the person back from
  // wherever they are now.
  left.unmount();
  const leftEarly = setUp();
  await act(async () => {
    const saving = leftEarly.result.current.save(form);
    // Gone while the save is running. It goes on to its end and tells the caller, but leaves no
    // screen.
    leftEarly.unmount();
    await saving;
  });
  expect(leftEarly.onSaved).toHaveBeenCalled();
  jest.advanceTimersByTime(500);
  expect(leaveScreen).not.toHaveBeenCalled();
});

// The caller is refreshed whenever the gateway may hold something new, which includes a request
// without an answer.
it.each([
  ['after a success', { status: true }, 1],
  ['when nobody answered', { status: false, isUnanswered: true }, 1],
  ['when only a part was saved', { status: false, isPartial: true }, 1],
  ['but not after a refusal', { status: false }, 0],
])('shows the caller anew %s', async (_, answer, times) => {
  const refresh = jest.fn();
  const { result } = renderHook(() => useSaveForm({ send: async () => answer, refresh }));
  await act(() => result.current.save(form));
  expect(refresh).toHaveBeenCalledTimes(times);
});

it.each([
  ['the check', 0],
  ['an upload', 0],
  ['the look at what is stored', 0],
  ['the request', 1],
  ['the pause after a success', 1],
  ['what follows a refusal', 0],
])('shows the caller anew for whoever leaves during %s: %d times', async (left, times) => {
  // The step named by `left` gets a promise that never settles, so the save stands still exactly
  // there when the hook is unmounted. The other steps answer at once. The last two cases name no
  // such step: there the save runs through to the pause or the refusal.
  const at =
    <T>(step: string, answer: T) =>
    () =>
      step === left ? new Promise<T>(() => {}) : Promise.resolve(answer);
  const refresh = jest.fn();
  upload.mockImplementation(at('an upload', []));
  const { result, unmount } = renderHook(() =>
    useSaveForm({
      check: at('the check', true),
      files: () => ({ anh: [] }),
      edits: { opened: form, stored: at('the look at what is stored', form), bodyOf: () => ({}) },
      send: at('the request', { status: left !== 'what follows a refusal' }),
      refresh,
    }),
  );
  // `void` keeps `act` from waiting for the save, which in four of the cases never ends.
  await act(async () => void result.current.save(form));
  unmount();
  expect(refresh).toHaveBeenCalledTimes(times);
});

it('leaves no other screen that was opened meanwhile', async () => {
  const listeners: (() => void)[] = [];
  // A navigation whose screen lies under another one. It keeps the listeners, whatever event they
  // are for, so that the test can call them itself.
  const covered = {
    isFocused: () => false,
    addListener: (_: string, listener: () => void) => {
      listeners.push(listener);
      return () => {};
    },
  };
  const wrapper = ({ children }: { children: ReactNode }) =>
    createElement(NavigationContext, { value: covered as never }, children);
  const { result } = renderHook(() => useSaveForm({ send: async () => ({ status: true }) }), { wrapper });
  await act(() => result.current.save(form));
  jest.advanceTimersByTime(500);
  expect(leaveScreen).not.toHaveBeenCalled();
  // Stands for the screen coming to the front again: the leaving that was put off happens now, and
  // once.
  listeners.forEach((showAgain) => showAgain());
  expect(leaveScreen).toHaveBeenCalledTimes(1);
});

it('stays and can save again when something else follows', async () => {
  const next = jest.fn();
  const { result, save, onSaved } = setUp(true, next);
  await save();
  // Runs whatever timers are left, so that a leaving that was merely delayed would show up below.
  act(() => jest.runAllTimers());
  expect(next).toHaveBeenCalledWith({ status: true });
  expect(onSaved).toHaveBeenCalled();
  expect(leaveScreen).not.toHaveBeenCalled();
  expect(result.current.isSaving).toBe(false);
});
