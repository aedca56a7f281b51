import { mark } from '../data/attendance';
import { lessonWith } from '../data/timetable';
import { refuse, type Routes } from '../routes';

/**
 * In a browser, the scanner takes a code's text in place of a picture:
 * - ||TKB|1|123456 attends a lesson. Any code will do in place of 1; that of a known lesson marks who scans it.
 * - ||THAM_GIA|{"maSuKien":"1004"} registers for an event.
 * - ||CHECK_IN|{"maDiemDanh":"1004"} checks in there, and out again.
 */
export const routes: Routes = {
  'POST /qldt/diem-danh/user/qr': ({ owner, body }) => {
    if (body.otp !== '123456') return refuse('Mã điểm danh đã hết hạn');
    const lesson = lessonWith(String(body.maNhomQr));
    if (lesson) mark(lesson, owner, 'CO_MAT');
    return {};
  },
};
