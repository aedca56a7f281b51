import { collection } from '../collections';
import { refuse, type Routes } from '../routes';

const libraryVisits = collection(() => ({ inside: false }));

/** Codes to type or scan: any lesson code with the one-time number 123456, any event code but "HET_HAN". */
export const routes: Routes = {
  'POST /tavlo/ql-thu-vien/check-in': (call) => {
    const visit = libraryVisits.of(call);
    visit.inside = !visit.inside;
    return { trangThaiCheckOut: visit.inside ? '' : 'DA_CHECK_OUT' };
  },
  'POST /qldt/diem-danh/user/qr': ({ body }) => (body.otp === '123456' ? {} : refuse('Mã điểm danh đã hết hạn')),
  'POST /tavlo/sv-su-kien/qr': ({ body }) =>
    body.ma === 'HET_HAN' ? refuse('Sự kiện đã kết thúc') : { idSuKien: 'event-job-fair' },
};
