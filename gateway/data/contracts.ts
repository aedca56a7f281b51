/*
 * Puts together the text of a labour contract from what is known of a person: profile, career,
 * post and work. The school years passed in decide the dates, the state, the salary step and the
 * percentage paid. Nothing is stored here, so whether a contract has run out is worked out on each
 * call.
 */
import type { LabourContract } from '@/network/records/contracts';
import { careerOf } from './careers';
import { fullName, type Person, staffOf } from './people';
import { profileOf } from './personnelProfile';
import { codeOf, phoneOf } from './records';
import { firstDayOf, semester } from './semesters';
import { units } from './units';
import { workOf } from './work';

/**
 * Chosen once on loading, and the same for all contracts. The unit must have staff, or reading the
 * signer's post fails.
 */
const signer = staffOf('QLDT')[0]!;

/**
 * Turns 2024-07-31T00:00:00.000Z into 31/07/2024; a missing date stays undefined.
 */
const dayText = (date?: string | null) => date?.slice(0, 10).split('-').reverse().join('/');

/** What the contract says that somebody had from one school year on, perhaps to another. */
export function contractTexts(owner: Person, from: number, to?: number): Omit<LabourContract, '_id'> {
  const { post } = owner;
  const profile = profileOf(owner);
  // Copies place names under their own field names. The pattern wants something between the prefix
  // and Ten, so noiSinhTen alone wouldn't match.
  const places = Object.entries(profile).filter(([field]) => /^(noiSinh|hoKhau|noiO).+Ten$/.test(field));
  const { salaryScale, salarySteps = [] } = careerOf(owner) ?? {};
  // The steps must run from oldest to newest: with steps from 2018 and 2021, a contract from 2020
  // gets that of 2018. Without a match, grade and coefficient stay undefined.
  const step = salarySteps.findLast(({ year }) => year <= from)?.step;
  const tuNgay = firstDayOf(from);
  const denNgay = to ? `${to}-07-31T00:00:00.000Z` : undefined;
  return {
    trangThaiHopDong: to && to <= semester(0).year ? 'Hết hiệu lực' : 'Đang hiệu lực',
    soQuyetDinh: `${from % 100}12/QĐ-VUXA`,
    tuNgay,
    denNgay,
    tuNgayFormat: dayText(tuNgay),
    denNgayFormat: dayText(denNgay),

    thongTinNhanSuBenA: {
      hoTen: fullName(signer),
      maCanBo: codeOf(signer),
      sdtCaNhan: phoneOf(signer),
      donViViTri: { tenChucVu: signer.post?.position },
    },
    daiDienChoDonVi: 'Trường Đại học VUXA',
    diaChi: 'Km 10 đường Nguyễn Trãi, Quận Hà Đông, Thành phố Hà Nội',

    ...Object.fromEntries(places),
    hoTen: fullName(owner),
    ngaySinhFormat: dayText(profile.ngaySinh),
    sdtCaNhan: phoneOf(owner),
    gioiTinh: profile.gioiTinh ?? undefined,
    hoKhauDiaChiCuThe: profile.hoKhauSoNha ?? undefined,
    noiODiaChiCuThe: profile.noiOSoNha ?? undefined,
    trinhDoDaoTao: post?.degree,
    nganh: profile.nganh ?? undefined,
    nganhId: profile.trinhDoDaoTaoId ?? undefined,
    soTaiKhoan: profile.soTaiKhoan ?? undefined,
    nganHang: profile.tenNganHang ?? undefined,
    cccdCMND: profile.cccdCMND ?? undefined,
    ngayCapFormat: dayText(profile.ngayCap),
    noiCap: profile.noiCap ?? undefined,
    maSoThueThuNhapCaNhan: profile.maSoThue ?? undefined,

    donViLamViec: post && units[post.unit].name,
    viTriChucDanh: post?.position,
    diaDiemLamViec: 'Cơ sở Hà Đông',
    cheDoLamViec: '<p>Làm việc <b>40 giờ</b> mỗi tuần, nghỉ phép 12 ngày mỗi năm.</p>',
    congViec: workOf(owner).tasks,
    loaiLuong: 'Lương theo ngạch bậc',
    ngachLuong: salaryScale,
    bacLuong: step?.bacLuong,
    heSoLuong: step?.heSo,
    phanTramHuong: to ? 85 : 100,
    fileDinhKem: to ? ['Hợp đồng làm việc', '', 'Bản mô tả công việc'] : ['Hợp đồng làm việc'],
  };
}
