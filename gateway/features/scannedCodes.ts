import { collection } from '../collections';
import { refuse, type Routes } from '../routes';

const libraryVisits = collection(() => ({ inside: false }));

/** Codes to type or scan: any lesson code with the one-time number 123456. */
export const routes: Routes = {
  'POST /tavlo/ql-thu-vien/check-in': (call) => {
    const visit = libraryVisits.of(call);
    visit.inside = !visit.inside;
    return { trangThaiCheckOut: visit.inside ? '' : 'DA_CHECK_OUT' };
  },
  'POST /qldt/diem-danh/user/qr': ({ body }) => (body.otp === '123456' ? {} : refuse('Mã điểm danh đã hết hạn')),
};
