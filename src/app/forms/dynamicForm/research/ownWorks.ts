import { rowsOf } from '@/network/calls/answers';
import { getCongTrinhCuaToi, getGiaiThuong, getNghienCuuKhoaHoc } from '@/network/calls/researchProfile';
import type { ResearchActivity, ResearchAward, ResearchWork } from '@/network/records/researchProfile';

import type { CvTableRow } from './cvTables';

/** A work, activity or award that the research service lists. */
export type OwnWork = ResearchWork & ResearchActivity & ResearchAward;

type Source = {
  /** Nothing after a failure. */
  load: () => Promise<OwnWork[] | undefined>;
  rowOf: (work: OwnWork) => CvTableRow;
};

const PROJECT = 'Đề tài/ nhiệm vụ KHCN';
const OTHER = 'Khác';

const works =
  (condition?: object, limit = 1000) =>
  () =>
    rowsOf(getCongTrinhCuaToi({ page: 1, limit, isFiveYear: false, ...condition }));

// The service tells only when a work began, so that stands for its end too.
const span = ({ thoiGianThucHienBatDau }: OwnWork) => ({
  thoiGianBatDau: thoiGianThucHienBatDau,
  thoiGianKetThuc: thoiGianThucHienBatDau,
});

const projects: Source = {
  load: works({ condition: { danhMucNCKH: PROJECT } }),
  rowOf: (work) => ({
    tenCongTrinh: work.tenSanPhamNCKH,
    thuocChuongTrinh: '',
    ...span(work),
    daNghiemThu: work.trangThaiNghiemThu?.isNghiemThu,
  }),
};

/** The tables of the CV that can take rows over, and from where. */
const sources: Record<string, Source | undefined> = {
  congTrinhChuYeu: { load: works({ condition: { danhMucNCKH: { $ne: PROJECT } } }, 100), rowOf: (work) => work },
  noiDungVanBang: {
    load: works({ condition: { danhMucNCKH: OTHER } }),
    rowOf: ({ tenSanPhamNCKH, namCap }) => ({ tenVaNoiDung: tenSanPhamNCKH, namCap }),
  },
  congTrinhApDung: {
    load: works(),
    rowOf: (work) => ({ tenCongTrinh: work.tenSanPhamNCKH, hinhThucQuyMo: '', ...span(work) }),
  },
  duAnChuTri: projects,
  duAnThamGia: projects,
  giaiThuong: {
    load: () => rowsOf(getGiaiThuong()),
    rowOf: ({ tenGiaiThuong }) => ({ hinhThucVaNoiDung: tenGiaiThuong }),
  },
  hoatDongKhac: {
    load: () => rowsOf(getNghienCuuKhoaHoc({ page: 1, limit: 1000, condition: { danhMucNCKH: OTHER }, mode: 'ALL' })),
    rowOf: ({ tenSanPhamNCKH, startDate, endDate }) => ({
      tenSanPhamNCKH,
      thoiGianBatDau: startDate,
      thoiGianKetThuc: endDate,
    }),
  },
};

export const hasOwnWorks = (kind: string) => Object.hasOwn(sources, kind);

export const ownWorks = async (kind: string) => sources[kind]?.load();

export const cvRowOf = (kind: string, work: OwnWork): CvTableRow => ({ ...sources[kind]?.rowOf(work), idType: kind });

/** What kind of work it is, and what it is called. */
export function titlesOf({ tenGiaiThuong, loaiGiaiThuong, capGiaiThuong, danhMucNCKH, tenSanPhamNCKH }: OwnWork) {
  if (!tenGiaiThuong) return [danhMucNCKH || '--', tenSanPhamNCKH || '--'];
  return [`Giải: ${loaiGiaiThuong || '--'} - Cấp: ${capGiaiThuong || '--'}`, tenGiaiThuong];
}
