import type { GraduationProgress, StudentMajors } from '@/network/records/results';
import type { Person } from '../people';
import type { Routes } from '../routes';

const isNew = ({ username }: Person) => username === 'sv002';

const majors = (owner: Person): StudentMajors => ({
  khoaNganhChinh: isNew(owner)
    ? { ma: 'D25-ATTT', ten: 'An toàn thông tin' }
    : { ma: 'D22-CNTT', ten: 'Công nghệ thông tin' },
});

const progress = (owner: Person): GraduationProgress => ({
  kqhtHocKy: isNew(owner)
    ? { trungBinhTichLuyToanKhoaThang4: 2.75, tongSoTinChiTichLuyToanKhoa: 16 }
    : { trungBinhTichLuyToanKhoaThang4: 3.42, tongSoTinChiTichLuyToanKhoa: 98 },
  diemTichLuyToiThieu: 2,
  ctdtKeHoach: { tongSoTinChi: 150 },
});

export const routes: Routes = {
  'GET /qldt/sinh-vien/me/khoa-nganh': ({ owner }) => majors(owner),
  'GET /qldt/chung-chi-sv/chung-chi-chuan-dau-ra/tien-trinh/me/khoa-nganh/:major': ({ owner }) => progress(owner),
};
