import { noticesOf, writeNotice } from '../data/classNotices';
import { pageOf } from '../query';
import type { Call, Routes } from '../routes';

const list = (call: Call) => pageOf(noticesOf(call.params.id ?? '', call.origin), call);
const write = ({ params, person, body }: Call) => writeNotice(params.id ?? '', person, body);

/** The older service has the same notices, with their text under another name. */
const olderList = (call: Call) => {
  const page = list(call);
  return { ...page, result: page.result.map(({ content, ...notice }) => ({ ...notice, htmlContent: content })) };
};

export const routes: Routes = {
  'GET /qldt/lop-hanh-chinh/:id/notification/page': list,
  'GET /qldt/lop-hoc-phan/:id/notification/page': list,
  'POST /qldt/lop-hanh-chinh/:id/notification': write,
  'POST /qldt/lop-hoc-phan/:id/notification': write,
  'GET /odoo-lop-hanh-chinh/:id/sinh-vien/notification/pageable': olderList,
  'GET /odoo-lop-tin-chi/:id/sinh-vien/notification/pageable': olderList,
};
