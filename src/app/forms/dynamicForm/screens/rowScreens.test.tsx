/*
 * Runs the screens for rows against a real `DynamicForm`, with the network, navigation and file
 * picker replaced. `tableForm` draws a form with one table; its `open` presses something in it,
 * takes the parameters that the table gave to navigation, and draws the screen beside the form. A
 * save therefore travels through the table's own callback into the `FormState`, where `rows` reads
 * it. The expected call counts rely on the mocks' calls being cleared between tests.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';

import { FormState } from '@/common/components/fields/formState';
import { DVMC_TYPE as KIND } from '@/core/constants/formFields';
import { leaveScreen } from '@/core/navigation/leaveScreen';
import { pushScreenOnce } from '@/core/navigation/navigation';
import { uploadDocument } from '@/network/calls/files';
import { postLyLich } from '@/network/calls/research';
import { getCongTrinhCuaToi } from '@/network/calls/researchProfile';
import { getDSCanBo } from '@/network/calls/staff';
import { field } from '@/testing/field';

import { InApp } from '../../shared/testing/InApp';
import { DynamicForm } from '../DynamicForm';
import { elementOf as el, type FormElement } from '../formElement';
import AddFromLib from './AddFromLib';
import ThemMoiLyLich from './ThemMoiLyLich';
import ThemMoiMinhChung from './ThemMoiMinhChung';
import ThemMoiNhanSu from './ThemMoiNhanSu';
import ThemMoiTable from './ThemMoiTable';

jest.mock('@/core/navigation/leaveScreen', () => ({ leaveScreen: jest.fn() }));
// One mock stands for both ways of opening a screen, so `open` finds the parameters whether the
// table pushed the screen or, as for the library, navigated to it.
jest.mock('@/core/navigation/navigation', () => {
  const open = jest.fn();
  return { goBack: jest.fn(), pushScreenOnce: open, navigateScreen: open };
});
jest.mock('@/network/calls/files', () => ({ uploadDocument: jest.fn() }));
jest.mock('@/network/calls/research', () => ({ postLyLich: jest.fn() }));
jest.mock('@/network/calls/researchProfile', () => ({ getCongTrinhCuaToi: jest.fn() }));
jest.mock('@/network/calls/staff', () => ({ getDSCanBo: jest.fn() }));
jest.mock('@/platform/documentPicker', () => jest.requireActual('../../shared/testing/devices'));
jest.useFakeTimers();

/**
 * The body of a response has a `data` of its own, hence the nesting: `savedMember` reads the id at
 * `answer.data.data._id`.
 */
const answer = (data: unknown) => ({ status: true as const, code: 200 as const, data: { data } }) as never;
const failure = { status: false as const, code: 500, msg: '' };

/**
 * A label wins over a text. Of several equal texts the last is pressed, which belongs to the row's
 * screen when that is drawn after the form.
 */
const press = (name: string) =>
  act(async () => fireEvent.press(screen.queryByLabelText(field(name)) ?? screen.getAllByText(name).at(-1)!));
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(field(label)), text);
/**
 * Pending timers run first, so that a departure that was only scheduled is counted too.
 */
const left = () => {
  act(() => jest.runAllTimers());
  return jest.mocked(leaveScreen).mock.calls.length;
};

/** A form with one table; the screen of a row opens with what the table hands it. */
async function tableForm(element: FormElement, Screen: ComponentType<{ route: { params: never } }>) {
  const form = new FormState();
  const drawn = render(<DynamicForm control={form} formInput={[element]} />, { wrapper: InApp });
  return {
    rows: () => form.get(element._id),
    open: async (name: string) => {
      await press(name);
      // The second argument of the latest call; the first is the screen's name.
      const params = jest.mocked(pushScreenOnce).mock.lastCall![1] as never;
      // The key grows with each opening, so the screen mounts afresh. Without it, the elements
      // kept in its state would still be those of the row opened before.
      drawn.rerender(
        <>
          <DynamicForm control={form} formInput={[element]} />
          <Screen key={jest.mocked(pushScreenOnce).mock.calls.length} route={{ params }} />
        </>,
      );
      // Lets promises settle that the new screen started, such as the search for a staff record.
      await act(async () => {});
    },
  };
}

describe('a row that is a form of its own', () => {
  const files = el(KIND.UPLOAD_MULTI, 'tep', 'Tệp');
  const rowForm = [
    el(KIND.DROP_LIST_SINGLE, 'loai', 'Loại', {
      dataSource: [{ label: 'Khác', relatedElement: [el(KIND.TEXT_INPUT, 'ghiRo', 'Ghi rõ')] }],
    }),
    el(KIND.TEXT_INPUT, 'ten', 'Tên', { isRequired: true }),
    files,
  ];
  // A stored row as `filledIn` lists it: the element of the sub-form follows the one that opened
  // it, which puts the files at index 3.
  const row = (ten: string, ghiRo: string) => [
    { ...rowForm[0], value: 'Khác' },
    el(KIND.TEXT_INPUT, 'ghiRo', 'Ghi rõ', { value: ghiRo }),
    { ...rowForm[1], value: ten },
    { ...files, value: [{ url: 'https://files.test/cu.pdf', type: 'application/pdf' }] },
  ];

  it('stays on its screen until its files are stored, and then takes its place in the table once', async () => {
    const table = await tableForm(
      el(KIND.TABLE, 'bang', 'Bảng', { relatedElement: rowForm, value: [row('một', 'a'), row('hai', 'b')] }),
      ThemMoiTable,
    );
    await table.open('một');
    // The value of the sub-form has found its way back through the `start` of `formOfRow`.
    expect(screen.getByLabelText('Ghi rõ')).toHaveDisplayValue('a');
    type('Ghi rõ', 'c');
    await press('Tệp Thêm mới');

    // An upload without an answer must neither close the screen nor touch the rows.
    jest.mocked(uploadDocument).mockResolvedValueOnce(undefined);
    await press('Lưu');
    expect(left()).toBe(0);
    expect(table.rows()).toEqual([row('một', 'a'), row('hai', 'b')]);

    // The answers stand in the order of the held files, since `withStoredFiles` pairs them by
    // index. The first file has a `url` already and stays as it is; the second gets its address
    // and `mimetype`.
    jest
      .mocked(uploadDocument)
      .mockResolvedValue([
        { url: 'https://files.test/cu.pdf' },
        { url: 'https://files.test/moi.pdf', file: { mimetype: 'application/pdf' } },
      ]);
    const save = screen.getByText('Lưu');
    // Both presses fall into one `act`, before the screen is drawn again, and still may save only
    // once.
    await act(async () => {
      fireEvent.press(save);
      fireEvent.press(save);
    });
    expect(left()).toBe(1);
    const changed = row('một', 'c');
    (changed[3]!.value as object[]).push({ url: 'https://files.test/moi.pdf', type: 'application/pdf' });
    expect(table.rows()).toEqual([changed, row('hai', 'b')]);
  });
});

describe('a member of a research work', () => {
  const element = el(KIND.TABLE_NHAN_SU, 'thanhVien', 'Thành viên', {
    relatedElement: [{ label: 'Tác giả' }],
    value: [
      {
        loai: 1,
        maDinhDanh: '12',
        donViCongTac: 'Khoa Toán',
        vaiTroKhcn: 'Tác giả',
        nguoiKhaiBao: { _id: 'cv', maDinhDanh: '12', hoVaTen: 'Vũ An' },
      },
    ],
  });
  // The code 112 contains 12 and comes first, so a search that accepted partial matches would pick
  // the wrong person.
  const people = [
    { maCanBo: '112', ssoId: 's112', hoDem: 'Lê', ten: 'Bình' },
    { maCanBo: '12', ssoId: 's12', hoDem: 'Vũ', ten: 'An' },
  ];

  it('is the person with exactly the stored code, and stays on the screen until the gateway knows them', async () => {
    jest.mocked(getDSCanBo).mockResolvedValue(answer({ result: people }));
    const table = await tableForm(element, ThemMoiNhanSu);
    await table.open('Vũ An');
    screen.getByLabelText(field('Họ và tên Vũ An'));

    // The record is found but the CV isn't made, so `savedMember` returns undefined and the row
    // isn't handed on.
    jest.mocked(postLyLich).mockResolvedValueOnce(failure);
    await press('Lưu');
    expect(left()).toBe(0);

    jest.mocked(postLyLich).mockResolvedValue(answer({ _id: 'cv2' }));
    await press('Lưu');
    expect(left()).toBe(1);
    expect(postLyLich).toHaveBeenLastCalledWith({ ssoId: 's12', hoVaTen: 'Vũ An' });
    // The id of the CV is the one just answered, cv2, in place of the stored cv.
    expect(table.rows()).toMatchObject([{ loai: 1, maDinhDanh: '12', nguoiKhaiBao: { _id: 'cv2', hoVaTen: 'Vũ An' } }]);
  });

  it('keeps the stored person while the record can not be loaded', async () => {
    // Without the record the form holds only the staff code. `recordOf` asks again on saving,
    // fails as well, and no CV is requested.
    jest.mocked(getDSCanBo).mockResolvedValue(failure);
    const table = await tableForm(element, ThemMoiNhanSu);
    await table.open('Vũ An');
    await press('Lưu');
    expect(postLyLich).not.toHaveBeenCalled();
    // The same screen is saved a second time: now the code 12 leads to a record, and the member is
    // kept.
    jest.mocked(getDSCanBo).mockResolvedValue(answer({ result: people }));
    jest.mocked(postLyLich).mockResolvedValue(answer({ _id: 'cv2' }));
    await press('Lưu');
    expect(table.rows()).toMatchObject([{ maDinhDanh: '12', nguoiKhaiBao: { hoVaTen: 'Vũ An' } }]);
  });

  it('loses the staff code as somebody from outside', async () => {
    jest.mocked(getDSCanBo).mockResolvedValue(answer({ result: people }));
    jest.mocked(postLyLich).mockResolvedValue(answer({ _id: 'cv3' }));
    const table = await tableForm(element, ThemMoiNhanSu);
    await table.open('Vũ An');
    await press('Loại');
    await press('Người ngoài Học viện');
    type('Cơ quan công tác', 'Viện Toán');
    await press('Lưu');
    // Nobody from outside has a `ssoId`; the name is carried over from the stored member, and
    // fields left blank go out as empty texts.
    expect(postLyLich).toHaveBeenCalledWith({
      hoVaTen: 'Vũ An',
      tenDonVi: 'Viện Toán',
      email: '',
      dienThoaiPersonal: '',
    });
    const [row] = table.rows() as object[];
    expect(row).toMatchObject({ loai: 0, diaChiCongTac: 'Viện Toán', nguoiKhaiBao: { _id: 'cv3', hocHam: '' } });
    // The old code has to be gone from the row, or it would still point to a member of staff.
    expect(row).not.toHaveProperty('maDinhDanh');
  });
});

it('hands a piece of evidence back as a link or as a stored file, never without its address', async () => {
  const table = await tableForm(el(KIND.TABLE_MINH_CHUNG, 'minhChung', 'Minh chứng'), ThemMoiMinhChung);
  await table.open('Thêm mới');
  type('Tên minh chứng', 'Bài đăng');
  await press('File đính kèm Thêm mới');
  // The picked file gets no address, so no row may appear.
  jest.mocked(uploadDocument).mockResolvedValueOnce(undefined);
  await press('Lưu');
  expect(table.rows()).toEqual([]);

  // The same form is switched from a file to a link, which then fills both `link` and `url`.
  await press('Link');
  type('Link đính kèm', 'https://example.org');
  await press('Lưu');
  expect(table.rows()).toEqual([
    { tenMinhChung: 'Bài đăng', link: 'https://example.org', url: 'https://example.org', isFile: false },
  ]);
});

describe('a table of the scientific CV', () => {
  const cvTable = (_id: string, value: object[], more?: Partial<FormElement>) =>
    el(KIND.TABLE_LY_LICH, _id, 'Bảng', { hasAdd: true, hasAddFromLib: true, value, ...more });

  it('gains the works that are taken over, each once', async () => {
    const byHand = { idType: 'noiDungVanBang', tenVaNoiDung: 'Gõ tay', namCap: '2001' };
    jest.mocked(getCongTrinhCuaToi).mockResolvedValue(
      answer({
        result: [
          { _id: 'a', tenSanPhamNCKH: 'Bằng A', namCap: 2020 },
          { _id: 'b', tenSanPhamNCKH: 'Bằng B', namCap: 2021 },
        ],
      }),
    );
    const table = await tableForm(cvTable('noiDungVanBang', [byHand]), AddFromLib);
    // Each call opens the library anew and saves; without picks it hands over an empty list.
    const takeOver = async (...picks: string[]) => {
      await table.open('Thêm từ sẵn có');
      for (const pick of picks) await press(pick);
      await press('Lưu');
    };
    await takeOver();
    expect(table.rows()).toEqual([byHand]);
    await takeOver('Bằng B');
    // Everything is chosen, B included, but B equals a row already held and is filtered out. Only
    // A is added, which is why it comes last.
    await takeOver('Chọn tất cả');
    const [b, a] = [2021, 2020].map((namCap, i) => ({
      idType: 'noiDungVanBang',
      tenVaNoiDung: `Bằng ${'BA'[i]}`,
      namCap,
    }));
    expect(table.rows()).toEqual([byHand, b, a]);
  });

  it('offers no way to add rows when it is only read', async () => {
    // `cvTable` sets both flags for adding, yet `ElementTable` leaves out its actions when the
    // field is disabled.
    await tableForm(cvTable('giaiThuong', [], { disabled: true }), ThemMoiLyLich);
    expect(screen.queryByText('Thêm mới')).toBeNull();
    expect(screen.queryByText('Thêm từ sẵn có')).toBeNull();
  });

  it('asks for the dates of a project, and keeps whether it was accepted', async () => {
    const project = { idType: 'duAnChuTri', tenCongTrinh: 'Cảm biến', daNghiemThu: false };
    const table = await tableForm(cvTable('duAnChuTri', [project]), ThemMoiLyLich);
    await table.open('Cảm biến');
    expect(screen.getByRole('radio', { checked: true })).toHaveAccessibleName('Chưa nghiệm thu');
    await press('Lưu');
    // One message for each of the two dates that the stored project lacks; the row stays
    // untouched.
    expect(screen.getAllByText('Bắt buộc')).toHaveLength(2);
    expect(table.rows()).toEqual([project]);
  });
});
