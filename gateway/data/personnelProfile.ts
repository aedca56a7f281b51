/*
 * Puts together the flat part of a personnel record, the fields beside its tables. `profileOf`
 * takes what `ofAll` knows of anybody and, for staff who aren't new, lays the fields of `ofOlder`
 * over it. Unit, career and work come from the same helpers that personnelHistory.ts uses, so the
 * two tell one story. Invented numbers are each drawn with a text of their own, such as the user
 * name and `tax`; changing that text changes the number.
 */
import type { PersonnelRecord } from '@/core/store/types';
import { careerOf } from './careers';
import { digits } from './chance';
import { birthday, type Person, type Post } from './people';
import { unitPositions } from './personnelCatalogues';
import { programme } from './programmes';
import { codeOf, emailOf, staffRecord, unitRecord } from './records';
import { firstDayOf } from './semesters';
import { units } from './units';
import { workOf } from './work';

/** An address by its codes, as in `noiSinhXaMa`. */
const address = (place: string, [province, district, ward]: [string, string, string], code: string) => ({
  [`${place}ThanhPhoMa`]: code.slice(0, 2),
  [`${place}ThanhPhoTen`]: province,
  [`${place}QuanMa`]: code.slice(0, 5),
  [`${place}QuanTen`]: district,
  [`${place}XaMa`]: code,
  [`${place}XaTen`]: ward,
});

/**
 * In the order that `address` unpacks: province, district, ward. The code is passed apart from the
 * names and is cut by length, so 0100100001 yields 01, 01001 and the whole. The mother in the
 * table of relatives has the same codes written out.
 */
const MO_LAO: [string, string, string] = ['Thành phố Hà Nội', 'Quận Hà Đông', 'Phường Mộ Lao'];
const KIM_LIEN: [string, string, string] = ['Tỉnh Nghệ An', 'Huyện Nam Đàn', 'Xã Kim Liên'];

/** The province of birth, then the sex, the year of birth and six digits of one's own. */
const cardNumber = (person: Person) =>
  `040${person.male ? 0 : 1}${birthday(person).slice(2, 4)}${digits(`${person.username} card`, 6)}`;

/** What the personnel office knows of everybody from the first day on. */
function ofAll(person: Person): PersonnelRecord {
  const { post } = person;
  const unit = post && unitRecord(post.unit);
  // Without a post both sides of the search miss, since `unit?._id` is undefined and no position
  // has such a unit; the id then stays undefined.
  const position = unitPositions.find(
    ({ donViId, tenChucVu }) => donViId === unit?._id && tenChucVu === post?.position,
  );
  // The main unit and position appear twice, as ids of their own and in the list of positions, and
  // must be the same in both. `tenChucVu` comes from the post itself, so the name is there even if
  // no id was found. A newcomer's `dotTuyenDungId` is built like the ids of `dot-tuyen-dung`,
  // which cover five years.
  return {
    ...staffRecord(person),
    cccdCMND: cardNumber(person),
    emailCanBo: emailOf(person),
    donViChinhId: unit?._id,
    chucVuChinhId: position?._id,
    danhSachDonViCanBoViTri: [
      { donViId: unit?._id, donVi: unit, chucVuId: position?._id, donViViTri: { tenChucVu: post?.position } },
    ],
    trinhDoDaoTao: post?.degree,
    chatLuongNhanSu: post?.degree,
    isNganSach: !post?.isNew,
    ngayTuyenDung: firstDayOf(careerOf(person)?.joined ?? 0),
    dotTuyenDungId: post?.isNew ? `dot-${careerOf(person)?.joined}` : undefined,
  };
}

/** Teachers were recruited by their faculty. Most people in the offices came from elsewhere. */
const recruitment = (post: Post) =>
  units[post.unit].isOffice
    ? {
        donViTuyenDungId: null,
        tenDonViTuyenDung: 'Trường Cao đẳng Kinh tế Hà Nội',
        tenDonViViTriTuyenDung: 'Văn thư',
        hinhThucTuyenDungId: 'hinh-thuc-tuyen-dung-3',
      }
    : {
        donViTuyenDungId: unitRecord(post.unit)._id,
        donViViTriTuyenDungId: unitPositions.find(({ donViId }) => donViId === unitRecord(post.unit)._id)?._id,
        hinhThucTuyenDungId: 'hinh-thuc-tuyen-dung-1',
        soBaoDanh: 'VC-0127',
      };

/** What has come together over the years. */
function ofOlder(person: Person): PersonnelRecord {
  const { post, username } = person;
  // Base of the dates below: somebody who joined in 2005 gets 2009 for `ngayVaoDangDuBi` and 2010
  // for `ngayChinhThuc`. `ngayVaoDoan` is reckoned from the year of birth instead, sixteen years
  // on.
  const joined = careerOf(person)?.joined ?? 0;
  const { major, name } = programme(post?.unit === 'QTKD' ? 'KD' : 'CN');
  return {
    tenGoiKhac: null,
    ngayCap: '2021-04-12T00:00:00.000Z',
    noiCap: 'Cục Cảnh sát quản lý hành chính về trật tự xã hội',
    hocHam: post?.degree === 'Tiến sĩ' ? 'Phó giáo sư' : undefined,
    nganh: name,
    trinhDoDaoTaoId: major,
    trangThai: 'Đang làm việc',
    loaiCanBoGiangVien: 'Viên chức',
    soHieuVienChuc: `VC.${codeOf(person)}`,
    tinhNghiPhep: true,
    soSoBHXH: digits(`${username} insurance`, 10),
    isThuocDienKeKhaiHangNam: true,

    ...address('noiSinh', KIM_LIEN, '0400200001'),
    ...address('queQuan', KIM_LIEN, '0400200001'),
    ...address('hoKhau', MO_LAO, '0100100001'),
    ...address('noiO', MO_LAO, '0100100001'),
    hoKhauSoNha: 'Số 8, ngõ 15 đường Nguyễn Văn Lộc',
    noiOSoNha: 'Số 8, ngõ 15 đường Nguyễn Văn Lộc',
    quocTichId: 'quoc-tich-1',
    tonGiaoId: 'dan-toc-1',
    maTonGiao: 'ton-giao-1',
    tinhTrangHonNhanId: 'tinh-trang-hon-nhan-2',

    trinhDoGiaoDucPhoThongId: '12/12',
    soTruongCongTac: workOf(person).strength,
    ngayBatDauLamViecTaiTruong: firstDayOf(joined),
    ngayVaoNganh: firstDayOf(joined),
    ...(post && recruitment(post)),

    soTheDang: '012 345 678',
    noiVaoDang: 'Đảng bộ Trường Đại học VUXA',
    ngayVaoDangDuBi: `${joined + 4}-05-19T00:00:00.000Z`,
    ngayChinhThuc: `${joined + 5}-05-19T00:00:00.000Z`,
    noiVaoDoan: 'Trường THPT Kim Liên',
    ngayVaoDoan: `${Number(birthday(person).slice(0, 4)) + 16}-03-26T00:00:00.000Z`,

    lichSuBanThanThamGia: 'Không',
    chieuCao: person.male ? 170 : 158,
    canNang: person.male ? 66.5 : 52.5,
    nhomMau: 'O',
    tinhTrangSucKhoe: 'Tốt',
    tenNganHang: 'BIDV',
    chiNhanh: 'Hà Đông',
    soTaiKhoan: digits(`${username} account`, 14),
    maSoThue: digits(`${username} tax`, 10),
  };
}

/**
 * Spreading false or undefined adds nothing, so new staff and people without a post keep just the
 * first part. Where both parts have a field the second wins, even with undefined, as `hocHam` is
 * for anybody who isn't 'Tiến sĩ'.
 */
export const profileOf = (person: Person): PersonnelRecord => ({
  ...ofAll(person),
  ...(person.post && !person.post.isNew && ofOlder(person)),
});
