import { mark } from '../data/attendance';
import { lessonWith } from '../data/timetable';
import { refuse, type Routes } from '../routes';

/** Codes to type or scan: any lesson code with the one-time number 123456. That of a known lesson marks who scans it. */
export const routes: Routes = {
  'POST /qldt/diem-danh/user/qr': ({ owner, body }) => {
    if (body.otp !== '123456') return refuse('Mã điểm danh đã hết hạn');
    const lesson = lessonWith(String(body.maNhomQr));
    if (lesson) mark(lesson, owner, 'CO_MAT');
    return {};
  },
};
