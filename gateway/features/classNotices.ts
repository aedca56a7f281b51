/*
 * Serves the notices of a class at newer and older addresses. All reads start from `notices`, and
 * the older ones only filter or rename fields before the page is cut, so that totals fit what is
 * shown.
 */
import { noticesOf, writeNotice } from '../data/classNotices';
import { fullName } from '../data/people';
import { pageOf } from '../query';
import type { Call, Routes } from '../routes';

const notices = ({ params, origin }: Call) => noticesOf(params.id ?? '', origin);
const list = (call: Call) => pageOf(notices(call), call);
/**
 * Hands over `person`, the same one by whose full name `sent` picks notices.
 */
const write = ({ params, person, body }: Call) => writeNotice(params.id ?? '', person, body);

/** The older service has the same notices, with their text under another name. */
const received = (call: Call) =>
  pageOf(
    notices(call).map(({ content, ...notice }) => ({ ...notice, htmlContent: content })),
    call,
  );

/** To those who sent them it gives them without HTML. */
const sent = (call: Call) =>
  pageOf(
    notices(call)
      .filter(({ senderName }) => senderName === fullName(call.person))
      .map(({ _id, title, description, createdAt }) => ({ _id, title, content: description, createdAt })),
    call,
  );

/**
 * Both kinds of class share these functions and the id alone picks the notices, so an id may not
 * stand for a class of each kind.
 */
export const routes: Routes = {
  'GET /qldt/lop-hanh-chinh/:id/notification/page': list,
  'GET /qldt/lop-hoc-phan/:id/notification/page': list,
  'POST /qldt/lop-hanh-chinh/:id/notification': write,
  'POST /qldt/lop-hoc-phan/:id/notification': write,
  'GET /odoo-lop-hanh-chinh/:id/sinh-vien/notification/pageable': received,
  'GET /odoo-lop-tin-chi/:id/sinh-vien/notification/pageable': received,
  'GET /odoo-lop-hanh-chinh/:id/can-bo/notification/pageable': sent,
  'GET /odoo-lop-tin-chi/:id/giang-vien/notification/pageable': sent,
};
