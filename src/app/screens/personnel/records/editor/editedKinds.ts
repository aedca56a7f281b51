/*
 * Maps each kind of history entry to the calls that store it and to the way its body is made from
 * the form. `saveEntry` looks the kind up, copies the listed fields, lays the converted values
 * over them, adds the owner and the file, and then updates or adds. `removeEntry` uses the same
 * map. A kind that isn't in the map leads to no request and gives undefined, which the caller has
 * to take as a failure.
 */
import { TCNS_TYPE } from '@/core/constants/personnel';
import {
  academicTitles,
  allowances,
  businessTrips,
  commendations,
  contracts,
  defenceTrainings,
  degrees,
  disciplinaryActions,
  innovations,
  itSkills,
  policyBenefits,
  politicalTheory,
  positions,
  publicAdministration,
  relatives,
  salaries,
  sentTrainings,
  spousesRelatives,
  stateManagement,
  workHistory,
} from '@/network/calls/personnelHistory';
import type { UploadedFile } from '@/network/records/files';

import { type AnyRecord, numberIn } from '../../fields/description';
import type { Collection } from '../recordKind';

/**
 * A name in `fields` is sent even if the form lacks it, then as undefined. What needs a number, a
 * default or a split belongs in `also`.
 */
type EditedKind = {
  /**
   * Reading isn't needed here, so a kind has to bring just the calls that change something.
   */
  calls: Omit<Collection<AnyRecord>, 'list'>;
  /** The names of the values that are sent as the form holds them. */
  fields: string[];
  /** Values that are converted before they are sent, or taken from a field that holds several. */
  also?: (values: AnyRecord) => AnyRecord;
  /** The name under which the record keeps the file of the field `urlFileUpload`. */
  file?: 'urlFileUpload' | 'fileDinhKem';
};

/**
 * Shared by the person's own relatives and those of the spouse, which differ only in their calls.
 */
const relative = {
  fields: ['hoVaTen', 'moiQuanHe', 'ngheNghiep', 'noiCongTac'],
  // A year such as '1960' goes as the number 1960. Without a usable year the body says null
  // outright, and a missing `nguoiPhuThuoc` goes as false.
  also: ({ namSinh, thangSinh, ngaySinh, nguoiPhuThuoc }: AnyRecord) => ({
    namSinh: numberIn(namSinh) ?? null,
    thangSinh: numberIn(thangSinh),
    ngaySinh: numberIn(ngaySinh),
    nguoiPhuThuoc: nguoiPhuThuoc || false,
  }),
};

/**
 * Also used as it is for the defence trainings, which have neither a level nor `apDung`.
 */
const training = ['thoiGianBatDau', 'thoiGianKetThuc', 'coSoDaoTao', 'vanBangChungChi', 'hinhThucDaoTaoId'];

/**
 * Builds the four kinds that differ only in their calls and in the name of the field for the
 * level, such as `tinHocId`.
 */
const qualification = (calls: EditedKind['calls'], level: string): EditedKind => ({
  calls,
  fields: [...training, level],
  // A box that was never touched has no value, so it is sent as false.
  also: ({ apDung }) => ({ apDung: apDung || false }),
  file: 'fileDinhKem',
});

/**
 * Spread into commendations, innovations and disciplinary actions, so a change here alters the
 * body of all three.
 */
const decision = ['coQuanQuyetDinh', 'ngayKy', 'ngayQuyetDinh', 'noiDung', 'soQuyetDinh'];

/**
 * `Partial` makes a lookup possibly undefined, so the compiler asks for a check before a kind is
 * used.
 */
const kinds: Partial<Record<string, EditedKind>> = {
  [TCNS_TYPE.MOI_QUAN_HE_BAN_THAN]: { calls: relatives, ...relative },
  [TCNS_TYPE.MOI_QUAN_HE_BEN_VO_CHONG]: { calls: spousesRelatives, ...relative },
  [TCNS_TYPE.VI_TRI_CHUC_DANH]: {
    calls: positions,
    fields: ['hieuLucDenNgay', 'hieuLucTuNgay', 'loaiQuyetDinh', 'ngayQuyetDinh', 'soQuyetDinh'],
    // One field of the form holds both the unit and the position, and the record keeps them as two
    // ids.
    also: ({ donViViTri, conHieuLuc, laDonViChinh }) => {
      // The empty object covers a form where nothing was chosen. Both ids are then undefined,
      // where taking them from null would throw.
      const { donViId, donViViTriId } = (donViViTri ?? {}) as AnyRecord;
      return { donViId, donViViTriId, conHieuLuc: conHieuLuc || false, laDonViChinh: laDonViChinh || false };
    },
    file: 'urlFileUpload',
  },
  [TCNS_TYPE.HOC_HAM]: {
    calls: academicTitles,
    fields: ['danhHieu', 'loaiQuyetDinh', 'ngayCoHieuLuc', 'ngayQĐ', 'noiDung', 'soQĐ'],
    also: ({ nam }) => ({ nam: numberIn(nam) }),
  },
  [TCNS_TYPE.TRINH_DO_DAO_TAO]: {
    calls: degrees,
    fields: ['maNganh', 'noiDaoTao', 'trinhDoDaoTaoId'],
    also: ({ namTotNghiep }) => ({ namTotNghiep: numberIn(namTotNghiep) }),
  },
  [TCNS_TYPE.THONG_TIN_HOP_DONG]: {
    calls: contracts,
    fields: [
      'chucVuNguoiKyQuyetDinh',
      'coQuanQuyetDinh',
      'loaiHopDongId',
      'ngayBatDau',
      'ngayHieuLuc',
      'ngayKetThuc',
      'ngayQuyetDinh',
      'nguoiKyQuyetDinh',
      'soHopDong',
      'soQuyetDinh',
      'trangThaiHopDong',
    ],
    // The dates of the probation go along only while `tapSu` is set. Once it is unticked, dates
    // still in the form are left out and the body holds just false.
    also: ({ tapSu, ngayBatDauTapSu, ngayKetThucTapSu }) =>
      tapSu ? { tapSu, ngayBatDauTapSu, ngayKetThucTapSu } : { tapSu: false },
  },
  [TCNS_TYPE.DIEN_BIEN_PHU_CAP]: {
    calls: allowances,
    fields: ['denNgay', 'loaiPhuCapId', 'tuNgay'],
    also: ({ heSoPhuCap }) => ({ heSoPhuCap: numberIn(heSoPhuCap) }),
  },
  [TCNS_TYPE.DIEN_BIEN_LUONG]: {
    calls: salaries,
    fields: ['denNgay', 'mocXetNangLuong', 'ngachLuongId'],
    // The step comes as one value with its id and its coefficient, so the two are sent from the
    // same choice. Date, percentage, number and start go as null when they are empty, so an
    // emptied text isn't sent as an empty one.
    also: ({ bacLuong, phuCapVuotKhung, ngayQuyetDinh, phanTramHuong, soQuyetDinh, tuNgay }) => {
      const { bacLuongId, heSo } = (bacLuong ?? {}) as AnyRecord;
      return {
        bacLuongId,
        heSo: numberIn(heSo),
        phuCapVuotKhung: numberIn(phuCapVuotKhung),
        ngayQuyetDinh: ngayQuyetDinh || null,
        phanTramHuong: phanTramHuong || null,
        soQuyetDinh: soQuyetDinh || null,
        tuNgay: tuNgay || null,
      };
    },
  },
  [TCNS_TYPE.QUA_TRINH_CONG_TAC]: {
    calls: workHistory,
    fields: ['chucDanh', 'chucVu', 'loaiQuyetDinh', 'denThangNam', 'donViCongTac', 'noiDung', 'tuThagNam'],
    file: 'fileDinhKem',
  },
  [TCNS_TYPE.QUA_TRINH_CU_DI_CONG_TAC]: {
    calls: businessTrips,
    fields: [
      'denNgay',
      'donViCongTac',
      'diaChi',
      'giaHanDenNgay',
      'loaiCongTac',
      'ngayQuyeDinh',
      'nguonKinhPhi',
      'noiDungCongTac',
      'soQuyetDinh',
      'tuNgay',
    ],
    // An empty choice becomes undefined, and JSON leaves such a key out, so no empty id is sent.
    also: ({ quocGiaCongTacId }) => ({ quocGiaCongTacId: quocGiaCongTacId || undefined }),
    file: 'urlFileUpload',
  },
  [TCNS_TYPE.CU_DI_DAO_TAO_BOI_DUONG]: {
    calls: sentTrainings,
    fields: [
      'chungChi',
      'denNgay',
      'diaDiemToChuc',
      'donViToChuc',
      'khoaBoiDuongTapHuan',
      'loaiBoiDuongId',
      'ngayCap',
      'nguonKinhPhi',
      'tuNgay',
    ],
    file: 'urlFileUpload',
  },
  [TCNS_TYPE.KHEN_THUONG]: {
    calls: commendations,
    fields: [
      ...decision,
      'nguoiKy',
      'capKhenThuongId',
      'hinhThucKhenThuongId',
      'loaiKhenThuongId',
      'phuongThucKhenThuongId',
    ],
    file: 'urlFileUpload',
  },
  [TCNS_TYPE.SANG_KIEN]: {
    calls: innovations,
    fields: [...decision, 'nguoiKy', 'capSangKienId', 'linhVuc', 'sangKienId', 'tenSangKien'],
  },
  [TCNS_TYPE.KY_LUAT]: {
    calls: disciplinaryActions,
    fields: [...decision, 'capKyLuatId', 'hinhThucKyLuatId'],
    file: 'urlFileUpload',
  },
  [TCNS_TYPE.BOI_DUONG_QUOC_PHONG]: { calls: defenceTrainings, fields: training, file: 'fileDinhKem' },
  [TCNS_TYPE.TIN_HOC]: qualification(itSkills, 'tinHocId'),
  [TCNS_TYPE.QUAN_LY_NHA_NUOC]: qualification(stateManagement, 'trinhDoQuanLyNhaNuocId'),
  [TCNS_TYPE.QUAN_LY_HANH_CHINH]: qualification(publicAdministration, 'trinhDoQuanLyHanhChinhId'),
  [TCNS_TYPE.LY_LUAN_CHINH_TRI]: qualification(politicalTheory, 'trinhDoLyLuanChinhTriId'),
  [TCNS_TYPE.DOI_TUONG_CHINH_SACH]: {
    calls: policyBenefits,
    fields: ['denNgay', 'doiTuongChinhSach', 'ghiChu', 'tuNgay'],
    file: 'urlFileUpload',
  },
};

/**
 * The `id` is that of the entry and decides between update and add, `ownerId` is that of the
 * personnel record.
 */
type Change = { kind: string; id?: string; ownerId?: string };

/** Adds or updates an entry. Gives nothing back for a kind that can't be edited this way. */
export async function saveEntry({ kind, id, ownerId }: Change, values: AnyRecord, [file]: UploadedFile[]) {
  // Checked before anything is read from the kind, so an unknown one ends here without a request.
  const edited = kinds[kind];
  if (!edited) return undefined;
  const { calls, fields, also, file: fileName } = edited;
  // Later parts win over earlier ones: the converted values replace copied ones of the same name,
  // and the owner is set after both. For `TIN_HOC`, an uploaded file ends up as `fileDinhKem`,
  // although the form calls it `urlFileUpload`.
  const body = {
    ...Object.fromEntries(fields.map((name) => [name, values[name]])),
    ...also?.(values),
    thongTinNhanSuId: ownerId,
    // In a form without a field for the file, the stored file stays. A field that was emptied removes it.
    ...(fileName && values.urlFileUpload !== undefined && { [fileName]: file?.url ?? null }),
  };
  return id ? calls.update(body, id) : calls.add(body);
}

/**
 * For an unknown kind the optional call is skipped and the promise gives undefined, just as
 * `saveEntry` does.
 */
export const removeEntry = async (kind: string, id: string) => kinds[kind]?.calls.remove(id);
