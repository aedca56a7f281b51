import { refuse, type Routes } from '../routes';

/** Codes to type or scan: any lesson code with the one-time number 123456. */
export const routes: Routes = {
  'POST /qldt/diem-danh/user/qr': ({ body }) => (body.otp === '123456' ? {} : refuse('Mã điểm danh đã hết hạn')),
};
