/*
 * Follows files from the picker into a form, with the phone's pickers, alert, links and toasts
 * replaced by mocks. Two tables judge `addFiles` and `nameOf` alone. The form tests draw an
 * `UploadFileForm`, press its add button and read the list back from the `FormState`. The alert
 * mock answers at once with its second button, which leads to `pickDocuments`, so a test queues
 * the picker's answer before it presses.
 */
import { ThemeProvider } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import type { AlertButton } from 'react-native';

import { MyAppTheme } from '@/core/theme/navigationTheme';
import { FILE_TYPE } from '@/core/constants/files';
import { showToastWarn } from '@/core/utils/interaction';
import { openGallery } from '@/core/utils/photos';
import { ProgressDialog } from '@/library/libcomponents/progressDialog/ProgressDialog';
import type { FileItem } from '@/network/records/files';
import { Alert } from '@/platform/alert';
import { pickDocuments } from '@/platform/documentPicker';
import { openUrl } from '@/platform/links';
import { pickPhoto, sendablePhoto } from '@/platform/photoPicker';
import type { PickedFile } from '@/platform/types';

import { addFiles, nameOf } from './files/fileRules';
import { FormState } from './formState';
import { UploadFileForm } from './UploadFileForm';

jest.mock('@/platform/documentPicker', () => ({ pickDocuments: jest.fn() }));
jest.mock('@/platform/photoPicker', () => ({
  pickPhoto: jest.fn(),
  // Jest lifts this factory above the imports, and lets it use an outer variable only because the
  // name starts with `mock`. The photo is read when the function is called, after the constant
  // below has its value.
  pickPhotos: async () => [mockPhoto],
  sendablePhoto: jest.fn(async (file: PickedFile) => file),
}));
// "Tệp" among the places to take a file from.
jest.mock('@/platform/alert', () => ({
  Alert: { alert: jest.fn((_title, _text, buttons: AlertButton[]) => buttons[1]?.onPress?.()) },
}));
jest.mock('@/platform/links', () => ({ openUrl: jest.fn(() => Promise.resolve(true)) }));
jest.mock('@/core/utils/interaction', () => ({ showToastWarn: jest.fn() }));

const file = (name: string, size = 1, type = 'application/pdf'): PickedFile => ({
  uri: `file:///${name}`,
  name,
  size,
  type,
});
const stored = { url: 'https://files.test/1712-quyet-dinh.pdf' };
const mockPhoto = file('anh.jpg', 1, 'image/jpeg');
const heic = file('anh.heic', 1, 'image/heic');
/**
 * Two of these make 14 MB and may stand together; a third makes 21 MB and is refused, though each
 * one is within the limit for a single file.
 */
const seven = (name: string) => file(name, 7_000_000);

// Each row gives what is held, what is picked, the limits and the outcome. A file of 8,000,000
// bytes passes and one byte more doesn't. A bad file is left out while good ones beside it are
// added, but a pick that goes over the number allowed adds none: three held and three picked make
// six, and the list stays as it was.
it.each<[string, FileItem[], PickedFile[], object, { names?: string[]; problem?: string }]>([
  ['8 MB', [], [file('a', 8_000_000)], {}, { names: ['a'] }],
  ['more', [], [file('a', 8_000_001), file('b')], {}, { names: ['b'], problem: 'tooLarge' }],
  [
    'a bad one among good ones',
    [stored],
    [heic, file('b')],
    {},
    { names: ['quyet-dinh.pdf', 'b'], problem: 'invalid' },
  ],
  ['only a bad one', [stored], [heic], { singleType: true }, { problem: 'invalid' }],
  ['another single one', [seven('a')], [seven('b')], { singleType: true }, { names: ['b'] }],
  ['21 MB in all', [seven('a'), seven('b')], [seven('c')], {}, { problem: 'tooLarge' }],
  ['a sixth', [stored, stored, stored], [file('a'), file('b'), file('c')], {}, { problem: 'tooMany' }],
  ['one more than allowed', [stored], [file('a'), file('b')], { maxFilesAllow: 2 }, { problem: 'tooMany' }],
])('judges %s', (_, held, picked, limits, expected) => {
  const { files, problem } = addFiles(held, picked, limits);
  // `toEqual` treats an undefined property as absent, so a row names only what it expects. A row
  // without `names` demands that no new list came back, and one without `problem` that there was
  // none.
  expect({ names: files?.map(nameOf), problem }).toEqual(expected);
});

it.each<[FileItem, string]>([
  [file('Đơn.pdf'), 'Đơn.pdf'],
  [{ uri: 'https://files.test/1712-don.pdf' }, 'don.pdf'],
  ['https://files.test/a/don.pdf', 'don.pdf'],
  [{ url: '' }, '3'],
])('names %j', (item, name) => {
  // The second argument is a position counted from zero, while a name made from it counts from
  // one: 2 gives '3'.
  expect(nameOf(item, 2)).toBe(name);
});

describe('in a form', () => {
  const show = (field: ReactNode) => render(<ThemeProvider value={MyAppTheme.default}>{field}</ThemeProvider>);
  // Queues one answer for the picker, then presses the add button. An Error stands for a picker
  // that rejects, undefined for one that was closed without a choice.
  const add = async (picked: PickedFile[] | undefined | Error) => {
    const answer = picked instanceof Error ? Promise.reject(picked) : Promise.resolve(picked);
    jest.mocked(pickDocuments).mockReturnValueOnce(answer);
    await act(async () => fireEvent.press(screen.getByRole('button', { name: /thêm/i })));
  };

  it('holds the stored files from the start, and keeps them whatever goes wrong', async () => {
    const form = new FormState();
    show(<UploadFileForm control={form} name="tep" label="Tệp" arrayFile={[stored]} singleType required />);
    expect(form.get('tep')).toEqual([stored]);
    // The stored file is what the field starts with, so it doesn't count as typed.
    expect(form.hasTyped).toBe(false);
    for (const nothing of [undefined, new Error('Unreadable'), [heic]]) await add(nothing);
    expect(form.get('tep')).toEqual([stored]);
    const unreadable = expect.stringContaining('Không đọc được tệp');
    // Three attempts but two warnings: closing the picker without a choice is no failure and says
    // nothing.
    expect(jest.mocked(showToastWarn).mock.calls).toEqual([[unreadable], ['Tệp tải lên không hợp lệ']]);

    // With `singleType` the new file takes the place of the stored one.
    await add([file('moi.pdf')]);
    expect(form.get('tep')).toEqual([file('moi.pdf')]);
    fireEvent.press(screen.getByRole('button', { name: 'Xóa moi.pdf' }));
    act(form.submit(jest.fn()));
    expect(screen.getByText('Bắt buộc')).toBeTruthy();
  });

  it('offers the photos of an iPhone beside its files', async () => {
    const form = new FormState();
    show(<UploadFileForm control={form} name="tep" />);
    // Presses the first button this once, where the shared mock would press the second.
    jest.mocked(Alert.alert).mockImplementationOnce((_title, _text, buttons) => buttons?.[0]?.onPress?.());
    await act(async () => fireEvent.press(screen.getByRole('button', { name: /thêm/i })));
    expect(form.get('tep')).toEqual([mockPhoto]);
  });

  it('lets nobody send before a large photo is ready, and everybody go on when that fails', async () => {
    const form = new FormState();
    show(
      <>
        <UploadFileForm control={form} name="tep" />
        <ProgressDialog />
      </>,
    );
    const waiting = () => screen.queryByTestId('loading');
    // The failing round comes first, so the next one also shows that a failure doesn't block later
    // picks.
    for (const hasFailed of [true, false]) {
      let end = () => {};
      // A promise runs its function at once, so `end` is already the real one when it is called
      // below.
      const ready = new Promise<PickedFile>((resolve, reject) => {
        end = () => (hasFailed ? reject(new Error('No memory')) : resolve(mockPhoto));
      });
      jest.mocked(sendablePhoto).mockReturnValueOnce(ready);
      await add([mockPhoto]);
      await waitFor(() => expect(waiting()).toBeTruthy());
      await act(async () => end());
      expect(waiting()).toBeNull();
    }
    // One failed and one finished round leave the photo in the list once.
    expect(form.get('tep')).toEqual([mockPhoto]);

    // Phones close their picker before it answers. Until then, further presses open no other one.
    let answer = () => {};
    const picking = new Promise<undefined>((resolve) => (answer = () => resolve(undefined)));
    // Forgets the calls of the rounds above, so that the count below is of this picking alone.
    jest.mocked(pickDocuments).mockClear().mockReturnValueOnce(picking);
    for (const button of Array(2).fill(screen.getByRole('button', { name: /thêm/i }))) fireEvent.press(button);
    // The gallery is held back too while the first picker is unanswered, although it is opened
    // from outside the field.
    await openGallery();
    await waitFor(() => expect(waiting()).toBeTruthy());
    expect(pickDocuments).toHaveBeenCalledTimes(1);
    expect(pickPhoto).not.toHaveBeenCalled();
    await act(async () => answer());
    expect(waiting()).toBeNull();
  });

  it('opens a file of the phone only if it was picked', async () => {
    // This file comes from the form's start values and never went through the picker.
    const form = new FormState({ tep: [{ uri: 'file:///data/session.docx' }] });
    show(<UploadFileForm control={form} name="tep" />);
    await add([file('moi.docx', 1, FILE_TYPE.DOCX)]);
    // Both names are pressed, the one that wasn't picked first, and only the picked one reaches
    // `openUrl`.
    for (const name of ['session.docx', 'moi.docx']) fireEvent.press(screen.getByText(name));
    expect(jest.mocked(openUrl).mock.calls).toEqual([['file:///moi.docx']]);
  });

  it('opens no picker for a full list', async () => {
    // Five is the limit when the field sets none, so the warning comes before a picker is opened.
    const form = new FormState({ tep: Array(5).fill(stored) });
    show(<UploadFileForm control={form} name="tep" />);
    await act(async () => fireEvent.press(screen.getByRole('button', { name: /thêm/i })));
    expect(pickDocuments).not.toHaveBeenCalled();
    expect(showToastWarn).toHaveBeenLastCalledWith('Bạn chỉ được chọn tối đa 5 tệp');
  });
});
