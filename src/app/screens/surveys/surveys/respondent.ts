/*
 * Turns the account into the profile sent along with a survey, with fields for either a student or
 * a member of staff, and empty texts for missing details.
 */
import type { Account } from '@/core/store/types';
import type { RespondentProfile } from '@/network/records/surveys';

/** Who answers, as surveys are evaluated by it. */
export function respondentOf(account?: Account | null): RespondentProfile {
  const gioiTinh = account?.gioiTinh ?? '';
  // A missing account also ends up here and counts as a student. Past this branch `account` is
  // known to exist, so the code below reads it without `?.`.
  if (!account?.isGiaoVien) {
    return {
      vaiTroNguoiKhaoSat: 'sinh_vien',
      gioiTinh,
      trangThaiSinhVien: account?.trangThaiHoc ?? '',
      danToc: account?.danToc ?? '',
    };
  }
  return {
    vaiTroNguoiKhaoSat: 'nhan_vien',
    gioiTinh,
    idDonVi: account.donViChinhId ?? '',
    maDonVi: account.donViChinh?.maDonVi ?? '',
    tenDonVi: account.donViChinh?.ten ?? '',
    trangThaiLamViec: account.trangThai ?? '',
  };
}
