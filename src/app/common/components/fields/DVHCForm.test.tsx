/*
 * Drives the address field through the texts it shows, with the catalogue calls replaced, and
 * checks what the form then holds. Provinces and wards answer by themselves, whereas a request for
 * districts stays open until its resolver in `arriving` is called. So a test decides in which
 * order the answers come, or that one of them fails. A province has to be chosen before `arrive`
 * is called for it, since the request is what puts the resolver there.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { getPhuongXa, getQuanHuyen, getTinhTP } from '@/network/calls/personnelCatalogues';
import { WithModals } from '@/testing/WithModals';

import { DVHCForm } from './DVHCForm';
import { FormState } from './formState';

jest.mock('@/network/calls/personnelCatalogues', () => ({
  getTinhTP: jest.fn(),
  getQuanHuyen: jest.fn(),
  getPhuongXa: jest.fn(),
}));

/**
 * Code and name are the same text, so an expected address can be read off the choices: 'B' is both
 * `maTinh` and `tenTinh`.
 */
const answer = (...names: string[]) => ({
  status: true,
  data: { data: names.map((tenDonVi) => ({ ma: tenDonVi, tenDonVi })) },
});

/** Districts come when the test says so. */
const arriving = new Map<string, (units: ReturnType<typeof answer>) => void>();
const arrive = (province: string) => act(async () => arriving.get(province)!(answer(`Huyện ${province}`)));

beforeEach(() => {
  jest.mocked(getTinhTP).mockResolvedValue(answer('A', 'B') as never);
  jest
    .mocked(getQuanHuyen)
    .mockImplementation((province) => new Promise((resolve) => arriving.set(province, resolve as never)));
  jest.mocked(getPhuongXa).mockImplementation(async (district) => answer(`Xã ${district}`) as never);
});

const show = async (form: FormState, props: object = {}) => {
  render(
    <WithModals>
      <DVHCForm control={form} name="noiSinh" {...props} />
    </WithModals>,
  );
  // Lets the provinces, which are answered by a promise, come in before the first press.
  await act(async () => {});
};
const choose = async (field: string, choice: string) => {
  fireEvent.press(screen.getByText(field));
  // The field may already show the text that is chosen, as in `choose('A', 'A')`, so the last
  // match is pressed.
  await act(async () => fireEvent.press(screen.getAllByText(choice).at(-1)!));
};

it('offers only what lies in the unit above, whichever answer comes last', async () => {
  const form = new FormState();
  await show(form);
  await choose('Chọn Tỉnh/TP', 'A');
  await choose('A', 'B');
  // The answer for A comes after that for B, though A is no longer chosen, and must not bring its
  // districts back.
  await arrive('B');
  await arrive('A');
  fireEvent.press(screen.getByText('Chọn Quận/Huyện'));
  expect(screen.queryByText('Huyện A')).toBeNull();
  await act(async () => fireEvent.press(screen.getByText('Huyện B')));
  await choose('Chọn Phường/Xã', 'Xã Huyện B');
  expect(form.get('noiSinh')).toMatchObject({ maTinh: 'B', maQuanHuyen: 'Huyện B', tenPhuongXa: 'Xã Huyện B' });
});

it('empties what lies below at once, brings it back with its province, and keeps the street', async () => {
  const home = {
    maTinh: 'A',
    tenTinh: 'Tỉnh A',
    maQuanHuyen: 'cũ',
    tenQuanHuyen: 'Huyện cũ',
    maPhuongXa: 'x',
    tenPhuongXa: 'Xã x',
    soNhaTenDuong: '12 Phố Huế',
  };
  const form = new FormState();
  await show(form, { defaultValue: home });
  // The stored names show before any catalogue has come.
  screen.getByText('Huyện cũ');
  // Choosing the same province again must not empty the district, the ward or the street.
  await choose('A', 'A');
  expect(form.get('noiSinh')).toEqual(home);

  await choose('A', 'B');
  for (const text of ['Chọn Quận/Huyện', 'Chọn Phường/Xã']) expect(screen.getByText(text)).toBeTruthy();
  fireEvent.changeText(screen.getByDisplayValue('12 Phố Huế'), '');
  expect(form.get('noiSinh')).toEqual({
    maTinh: 'B',
    tenTinh: 'B',
    maQuanHuyen: '',
    tenQuanHuyen: '',
    maPhuongXa: '',
    tenPhuongXa: '',
    soNhaTenDuong: '',
  });
  await choose('B', 'A');
  expect(form.get('noiSinh')).toEqual({ ...home, soNhaTenDuong: '' });
});

it('says so when the districts could not be loaded, and tries again', async () => {
  await show(new FormState());
  await choose('Chọn Tỉnh/TP', 'A');
  await act(async () => arriving.get('A')!({ status: false } as never));
  screen.getByText('Chưa tải được: Quận/Huyện');
  await act(async () => fireEvent.press(screen.getByText('Thử lại')));
  // The second request has put a new resolver under 'A', and this answers that one.
  await arrive('A');
  expect(screen.queryByText('Thử lại')).toBeNull();
  await choose('Chọn Quận/Huyện', 'Huyện A');
});
