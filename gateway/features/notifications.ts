/*
 * Shows a person's notifications, marks them read and tells whether a survey is open and answered.
 * The list is built anew for each request; only the ids marked read are kept, and the read flag is
 * worked out from them.
 */
import type { AnnouncedSurvey } from '@/network/records/notifications';
import { collection } from '../collections';
import { notificationsFor } from '../data/notifications';
import { roundOf, surveyAnswers } from '../data/surveyAnswers';
import { inDays } from '../dates';
import { pageOf } from '../query';
import type { Call, Routes } from '../routes';

const readIds = collection(() => new Set<string>());

/** What is older than a few days was read before. */
const notifications = (call: Call) =>
  notificationsFor(call.owner, call.origin).map((one) => ({
    ...one,
    read: readIds.of(call).has(one._id) || one.createdAt < inDays(-2),
  }));

export const routes: Routes = {
  'GET /notification/notification/me/page': (call) => {
    const all = notifications(call);
    // Unread is counted over the whole list, not over the page being returned.
    return { ...pageOf(all, call), unread: all.filter(({ read }) => !read).length };
  },
  'GET /notification/notification/:id/me': (call) => notifications(call).find(({ _id }) => _id === call.params.id),
  'POST /notification/notification/read': (call) => {
    const { type, notificationId } = call.body;
    // Ids are taken from the person's own list, so an unknown notificationId adds nothing.
    for (const { _id } of notifications(call)) {
      if (type === 'ALL' || _id === notificationId) readIds.of(call).add(_id);
    }
    return {};
  },
  'GET /sotay/khaosat-v2//:id': (call): AnnouncedSurvey => {
    const { id = '' } = call.params;
    // Only the survey of the current round, roundOf(0), is active.
    return { kichHoat: id === roundOf(0), daTraLoi: id in surveyAnswers.of(call) };
  },
  'PUT /notification/one-signal/user': () => ({}),
  'DELETE /notification/one-signal/user': () => ({}),
};
