import { salarySteps } from '../data/careers';
import { staffOf } from '../data/people';
import { programmes } from '../data/programmes';
import { salaryStep, unitRecord } from '../data/records';
import { semester } from '../data/semesters';
import { unitCodes } from '../data/units';
import { selected } from '../query';
import type { Routes } from '../routes';

/** Entries whose ids tell their list, such as "dan-toc-1". */
const entries = <Field extends string>(list: string, field: Field, names: string[]) =>
  names.map((name, i) => ({ _id: `${list}-${i + 1}`, [field]: name }) as Record<Field | '_id', string>);

/** Lists of entries with a name, by the end of their path. */
const named: Record<string, string[]> = {
  'hinh-thuc-dao-tao': ['Chính quy', 'Vừa làm vừa học', 'Đào tạo từ xa', 'Bồi dưỡng ngắn hạn trong và ngoài nước'],
  'hinh-thuc-tuyen-dung': ['Thi tuyển', 'Xét tuyển', 'Tiếp nhận không qua thi tuyển'],
  'tinh-trang-hon-nhan': ['Chưa kết hôn', 'Đã kết hôn', 'Ly hôn'],
  'trinh-do-quan-ly-hanh-chinh': ['Chuyên viên', 'Chuyên viên chính', 'Chuyên viên cao cấp'],
  'trinh-do-ly-luan-chinh-tri': ['Sơ cấp', 'Trung cấp', 'Cao cấp', 'Cử nhân'],
  'trinh-do-quan-ly-nha-nuoc': ['Chương trình chuyên viên', 'Chương trình chuyên viên chính'],
  'trinh-do-dao-tao': ['Đại học', 'Thạc sĩ', 'Tiến sĩ'],
  'chuc-danh': ['Giảng viên', 'Giảng viên chính', 'Giảng viên cao cấp', 'Kỹ sư'],
  'ngach-luong': ['Giảng viên (hạng III) - V.07.01.03', 'Giảng viên chính (hạng II) - V.07.01.02'],
  'loai-hop-dong': ['Hợp đồng làm việc xác định thời hạn', 'Hợp đồng làm việc không xác định thời hạn'],
  'loai-phu-cap': ['Phụ cấp chức vụ', 'Phụ cấp thâm niên nhà giáo', 'Phụ cấp ưu đãi'],
  'loai-boi-duong': ['Nghiệp vụ sư phạm', 'Ngoại ngữ', 'Chuyển đổi số trong giảng dạy đại học'],
  'cap-khen-thuong': ['Cấp trường', 'Cấp Bộ', 'Cấp Nhà nước'],
  'loai-khen-thuong': ['Danh hiệu thi đua', 'Hình thức khen thưởng'],
  'phuong-thuc-khen-thuong': ['Thường xuyên', 'Đột xuất', 'Theo chuyên đề'],
  'cap-ky-luat': ['Cấp trường', 'Cấp Bộ'],
  'hinh-thuc-ky-luat': ['Khiển trách', 'Cảnh cáo', 'Buộc thôi việc'],
  'cap-sang-kien': ['Cấp cơ sở', 'Cấp Bộ'],
};

/** The positions that somebody of the unit holds. */
const positions = unitCodes.flatMap((unit) =>
  [...new Set(staffOf(unit).map(({ post }) => post?.position))].map((position, i) => ({
    _id: `vi-tri-${unit}-${i}`,
    donViId: unitRecord(unit)._id,
    tenChucVu: position,
  })),
);

const commendationForms = ['Lao động tiên tiến', 'Chiến sĩ thi đua cơ sở', 'Giấy khen', 'Bằng khen'].map((ten, i) => ({
  _id: `hinh-thuc-khen-thuong-${i + 1}`,
  ten,
  loaiKhenThuongId: `loai-khen-thuong-${i < 2 ? 1 : 2}`,
}));

/** This school year and those before it. */
const years = () => Array.from({ length: 5 }, (_, i) => semester(0).year - i);

export const routes: Routes = {
  ...Object.fromEntries(
    Object.entries(named).map(([list, names]) => [`GET /tcns/${list}/many`, () => entries(list, 'ten', names)]),
  ),
  'GET /tcns/hinh-thuc-khen-thuong/many': ({ query }) => selected(commendationForms, query),
  'GET /tcns/trinh-do-tin-hoc-hemis/many': () =>
    entries('tin-hoc', 'trinhDoTinHoc', ['Ứng dụng CNTT cơ bản', 'Ứng dụng CNTT nâng cao', 'Cử nhân tin học']),
  'GET /tcns/sang-kien/many': () => entries('sang-kien', 'tenSangKien', ['Đổi mới phương pháp', 'Cải tiến quy trình']),
  'GET /tcns/bac-luong/many': () => salarySteps.map(salaryStep),
  'GET /tcns/dot-tuyen-dung/many': () =>
    years().map((nam) => ({ _id: `dot-${nam}`, tenDotTuyenDung: 'Tuyển dụng viên chức', nam })),
  'GET /tcns/don-vi/many': () => unitCodes.map(unitRecord),
  'GET /tcns/don-vi-vi-tri/many': () => positions,
  'GET /core/dm-quoc-tich/many': () => entries('quoc-tich', 'tenQuocTich', ['Việt Nam', 'Lào', 'Nhật Bản', 'Pháp']),
  'GET /core/dm-dan-toc/many': () => entries('dan-toc', 'tenDanToc', ['Kinh', 'Tày', 'Thái', 'Mường', 'Khmer']),
  'GET /core/dm-ton-giao/many': () => entries('ton-giao', 'tenTonGiao', ['Không', 'Phật giáo', 'Công giáo']),
  'GET /qldt/nam-hoc/many': () => years().map((year) => ({ ten: `${year} - ${year + 1}` })),
  'GET /qldt/nganh/many': () => Object.values(programmes).map(({ major, name }) => ({ ma: major, ten: name })),
  'GET /qlkh/quan-ly-khcn/dot-khai-bao-khcn/many': () =>
    years().map((year) => ({ _id: year, tenDotKhaiBao: `Đợt khai báo năm ${year}` })),
  'POST /qlkh/quan-ly-khcn/ly-lich': ({ body }) => ({ ...body, _id: `ly-lich-${Date.now()}` }),
};
