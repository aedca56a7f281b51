/*
 * Checks research members and the declaration that lists them. The first group tests memberOf
 * directly, then the table, then the whole path through the member screen, from a change of kind
 * over a pick to saving. The second group renders QuyTrinhDong with different research types and
 * reads the form state instead of the screen, to see which fields were asked for and which errors
 * they hold.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { FormState } from '@/common/components/fields/formState';
import { EKieuDuLieu, ELoaiThoiGianThucHien, ELoaiTruongThongTinTinh } from '@/core/constants/formFields';
import { ELoaiCanBo } from '@/core/constants/research';
import { goBack, navigateScreen } from '@/core/navigation/navigation';
import type { ResearchType } from '@/network/records/forms';
import type { ResearchMember } from '@/network/records/research';
import { field } from '@/testing/field';

import type { PersonPickParams } from '../../shared/people/people';
import { InApp } from '../../shared/testing/InApp';
import { QuyTrinhDong } from '../QuyTrinhDong';
import AddMemberNCKH from '../screens/AddMemberNCKH';
import { memberOf } from './member';
import { TableThanhVien } from './TableThanhVien';

// These calls are recorded, so a test can read what a screen was opened with. A test that opens a
// member from the table would need pushScreenOnce here, too.
jest.mock('@/core/navigation/navigation', () => ({ goBack: jest.fn(), navigateScreen: jest.fn() }));
jest.mock('@/platform/DateTimePicker', () => ({ DateTimePicker: () => null }));
// A fixed id makes it visible when an outsider gets a new one.
jest.mock('@/platform/randomText', () => ({ randomText: () => 'new-id' }));
jest.useFakeTimers();

const { TRONG_HOC_VIEN, NGOAI_HOC_VIEN } = ELoaiCanBo;
const staffMember: ResearchMember = {
  loai: TRONG_HOC_VIEN,
  hoVaTen: 'Trần Thị Hương',
  maDinhDanh: 'GV001',
  maDonVi: 'CNTT',
  ssoId: 'gv',
  danhSachVaiTro: ['Tác giả'],
  tongGio: 0,
  donVi: 'Khoa CNTT',
};
/**
 * Differs from the staff member only in its kind, codes and id, so the cases below can share one
 * expected base.
 */
const outsider: ResearchMember = { ...staffMember, loai: NGOAI_HOC_VIEN, maDinhDanh: '', maDonVi: '', ssoId: 'o1' };

describe('a member', () => {
  const sdtCaNhan = '0912345678, 0987654321';
  // Has neither a staff code nor a unit code, which shows whether those of the person before slip
  // through.
  const picked = {
    ssoId: 'gv2',
    ten: 'Quân',
    sdtCaNhan,
    email: 'quan@vuxa.example',
    hocVi: 'Tiến sĩ',
    donViChinh: { ten: 'Phòng Đào tạo' },
  };

  // Each row gives the member before, the form as filled in, and what should differ from
  // staffMember afterwards.
  it.each([
    ['stays who it was without a new pick', staffMember, staffMember, {}],
    [
      'has nothing of whom it replaces',
      staffMember,
      { ...staffMember, nhanSu: picked },
      { hoVaTen: 'Quân', maDinhDanh: '', maDonVi: '', ssoId: 'gv2' },
    ],
    [
      'loses the staff codes outside',
      staffMember,
      { ...staffMember, loai: NGOAI_HOC_VIEN },
      { loai: NGOAI_HOC_VIEN, maDinhDanh: '', maDonVi: '', ssoId: 'new-id' },
    ],
    ['keeps its id outside', outsider, outsider, outsider],
  ])('%s', (_, before, form, expected) => {
    expect(memberOf(form, before)).toEqual({ ...staffMember, ...expected });
  });

  const type = { _id: 't', danhSachVaiTroThanhVienKhaDung: ['Tác giả'] };
  // The async act lets work that a press starts, such as the check before saving, finish before
  // the next step.
  const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)));

  it('is listed with its hours as people write them', () => {
    // Hours may be stored as text with a decimal point; the table shows them with a comma.
    const members = [{ ...outsider, tongGio: '85.125' }];
    render(<TableThanhVien loaiHinh={type} defaultValue={members} onChange={jest.fn()} />, { wrapper: InApp });
    expect(screen.getByText('85,125')).toBeTruthy();
  });

  // One long walk through the screen, where each step builds on the state that the last one left.
  it('has to be named again when its kind changes, and brings what the staff record tells', async () => {
    const params = { loaiHinh: type, getData: jest.fn(), delItem: jest.fn(), dataInit: outsider, index: 0 };
    render(<AddMemberNCKH route={{ params }} />, { wrapper: InApp });
    // This pair of presses changes the kind from outside to staff, which must drop the outsider's
    // name.
    await press(NGOAI_HOC_VIEN);
    await press(TRONG_HOC_VIEN);
    await press('Lưu');
    // Saving is refused, since nobody from the staff has been picked yet.
    expect(params.getData).not.toHaveBeenCalled();

    await press('Chọn giảng viên');
    // The search screen never opens here. Calling the callback it was given does what a pick there
    // would do.
    const { getNhanSu } = jest.mocked(navigateScreen).mock.lastCall![1] as PersonPickParams;
    act(() => getNhanSu(picked));
    // The query throws when nothing matches, so it needs no expect.
    for (const shown of ['quan@vuxa.example', 'Phòng Đào tạo']) screen.getByDisplayValue(shown);
    await press(TRONG_HOC_VIEN);
    await press(NGOAI_HOC_VIEN);
    // Back outside, the workplace is again the one that the member came with, not that of the
    // picked person.
    screen.getByDisplayValue('Khoa CNTT');
    await press(NGOAI_HOC_VIEN);
    // The pick has to survive this round trip: the name and id saved below are still those of
    // Quân.
    await press(TRONG_HOC_VIEN);
    const hours = screen.getByLabelText(field('Giờ chuẩn NCKH'));
    // Two points make no number, so the hours get an error and nothing is saved.
    fireEvent.changeText(hours, '9..');
    await press('Lưu');
    screen.getByText('Vui lòng nhập một số');
    expect(params.getData).not.toHaveBeenCalled();
    fireEvent.changeText(hours, '66.667');
    fireEvent.press(screen.getByLabelText('Bỏ chọn Học vị Tiến sĩ'));
    await press('Lưu');
    // The second press must not save again: both getData and goBack are expected just once.
    await press('Lưu');
    const saved = { loai: TRONG_HOC_VIEN, hoVaTen: 'Quân', ssoId: 'gv2', soDienThoai: sdtCaNhan, tongGio: '66.667' };
    // The phone text holds two numbers and has to arrive unchanged. The 0 is the index from the
    // params, which tells the table which row to replace.
    expect(params.getData.mock.calls).toEqual([[expect.objectContaining(saved), 0]]);
    // What was taken back is left out, not sent as null.
    expect(JSON.stringify(params.getData.mock.calls)).not.toContain('hocVi');
    expect(goBack).toHaveBeenCalledTimes(1);
  });
});

describe('a research declaration', () => {
  const { NAM, THOIGIANCUTHE_MMYYYY } = ELoaiThoiGianThucHien;
  const { THOI_GIAN_KET_THUC, MOC_THOI_GIAN, DANH_SACH_THANH_VIEN, MINH_CHUNG_CHIA_GIO } = ELoaiTruongThongTinTinh;
  const fields = ['ten', 'tapChi'].map((ma) => ({ ma, kieuDuLieu: EKieuDuLieu.TEXT }));
  const members = ['soLuongThanhVien', 'danhSachThanhVien'];
  // Moves a fixed field to right after the field 'ten'.
  const afterName = { display: true, maTruongThongTinDungSau: 'ten' };

  // Renders a declaration for a type and returns its form state, which the tests then question.
  const show = (type: Partial<ResearchType>, start: object = {}) => {
    const form = new FormState<Record<string, unknown>>(start);
    const loaiHinh = { _id: 't', ...type };
    // The form takes the fixed fields as a prop of their own, besides the type that contains them.
    const fixed = loaiHinh.danhSachCauHinhTruongThongTinTinh;
    render(<QuyTrinhDong control={form} formKhaiBao={fields} loaiHinh={loaiHinh} truongThongTinTinh={fixed} />, {
      wrapper: InApp,
    });
    return form;
  };

  // The expected names are in the order in which the form asks. The span that has left its place
  // isn't asked for at all: the header skips it, and no part is registered for its end.
  it.each<[string, Partial<ResearchType>, string[]]>([
    ['no time', { danhSachCauHinhTruongThongTinTinh: null as unknown as undefined }, ['ten', 'tapChi', ...members]],
    ['a span', { loaiThoiGianThucHien: NAM }, ['thoiGian', 'ten', 'tapChi', ...members]],
    [
      'a point in time',
      { loaiThoiGianThucHien: THOIGIANCUTHE_MMYYYY },
      ['mocThoiGianTinh', 'ten', 'tapChi', ...members],
    ],
    [
      'a span that has left its place',
      {
        loaiThoiGianThucHien: NAM,
        danhSachCauHinhTruongThongTinTinh: [{ ...afterName, loaiTruongThongTinTinh: THOI_GIAN_KET_THUC }],
      },
      ['ten', 'tapChi', ...members],
    ],
    [
      'time and members after the name',
      {
        loaiThoiGianThucHien: THOIGIANCUTHE_MMYYYY,
        danhSachCauHinhTruongThongTinTinh: [
          { ...afterName, loaiTruongThongTinTinh: MOC_THOI_GIAN },
          { ...afterName, loaiTruongThongTinTinh: DANH_SACH_THANH_VIEN },
        ],
      },
      ['ten', 'mocThoiGianTinh', ...members, 'tapChi'],
    ],
  ])('asks for %s', (_, type, asked) => {
    expect(
      show(type)
        .entries()
        .map(([name]) => name),
    ).toEqual(asked);
  });

  it('asks several members how they share the hours, unless its type says not to', () => {
    const noEvidence = [{ loaiTruongThongTinTinh: MINH_CHUNG_CHIA_GIO, display: false }];
    // The number is put into the form from the start, and the evidence counts as asked for once
    // the form has an entry for it.
    const isAsked = (type: Partial<ResearchType>, soLuongThanhVien: string) =>
      new Map(show(type, { soLuongThanhVien }).entries()).has('danhSachMinhChung');
    expect(isAsked({}, '1')).toBe(false);
    expect(isAsked({}, '2')).toBe(true);
    expect(isAsked({ danhSachCauHinhTruongThongTinTinh: noEvidence }, '2')).toBe(false);
  });

  it('takes no other number of members than was typed', () => {
    const form = show({});
    fireEvent.changeText(screen.getByLabelText(field('Số lượng thành viên')), '2 hoặc 3');
    // The result of the check is dropped; what matters is the error that it leaves on the field.
    act(() => void form.check());
    expect(form.errorOf('soLuongThanhVien')).toBe('Vui lòng nhập một số');
  });

  // In the first case the end is seven hours before the start but on the same day, which is
  // allowed. In the second it is a whole day earlier, and in the third it is missing.
  it.each([
    ['2024-03-05T09:00:00.000Z', '2024-03-05T02:00:00.000Z', undefined],
    ['2024-03-05T09:00:00.000Z', '2024-03-04T09:00:00.000Z', 'Thời gian kết thúc phải sau thời gian bắt đầu'],
    ['2024-03-05T09:00:00.000Z', undefined, 'Bắt buộc'],
  ])('judges the span from %s to %s: %s', (start, end, message) => {
    const form = show({ loaiThoiGianThucHien: ELoaiThoiGianThucHien.NGAYTHANGNAM }, { thoiGian: { start, end } });
    act(() => void form.check());
    expect(form.errorOf('thoiGian')).toBe(message);
  });
});
