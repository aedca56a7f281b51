import type { NotificationRecord } from '@/network/records/notifications';
import { collection } from '../collections';
import { studiedBy, taughtBy } from '../data/classes';
import { fullName, isNewcomer, type Person } from '../data/people';
import { lessonsOf } from '../data/timetable';
import { inDays, today } from '../dates';
import { pageOf } from '../query';
import type { Routes } from '../routes';

/** What is about the person's own classes: the first that runs is that with a lesson today. */
function personal(owner: Person): Partial<NotificationRecord>[] {
  const [studied] = studiedBy(owner, 0);
  const [taught] = taughtBy(owner, 0);
  const lesson = studied && lessonsOf(studied).find(({ day }) => day === 0);
  return [
    ...(taught
      ? [
          {
            title: 'Nhắc nhập điểm quá trình',
            description: `Hạn nhập điểm lớp ${taught.code} là thứ sáu tuần này.`,
            senderName: 'Phòng Đào tạo',
          },
        ]
      : []),
    ...(studied
      ? [
          {
            title: 'Đã có lịch thi học kỳ',
            description: 'Sinh viên kiểm tra phòng thi và điều kiện dự thi trước ngày thi.',
            senderName: 'Phòng Khảo thí',
          },
          {
            title: `Lớp ${studied.code} đổi phòng học`,
            description: `Buổi học hôm nay chuyển sang phòng ${lesson?.room}.`,
            senderName: fullName(studied.lecturer),
            oneSignalData: { notifType: 'LOP_TIN_CHI', idLopTinChi: studied.id },
          },
        ]
      : []),
  ];
}

const general: Partial<NotificationRecord>[] = [
  { title: 'Thư viện mở cửa đến 22 giờ trong mùa thi', senderName: 'Thư viện', read: true },
  { title: 'Mời tham gia Ngày hội việc làm VUXA', senderName: 'Phòng Công tác sinh viên', read: true },
  ...Array.from({ length: 12 }, (_, index) => ({
    title: `Bản tin tuần ${12 - index}`,
    description: 'Các hoạt động trong tuần của nhà trường.',
    senderName: 'Văn phòng',
    read: true,
  })),
];

const notifications = collection<NotificationRecord[]>((owner) =>
  (isNewcomer(owner) ? [] : [...personal(owner), ...general]).map((notification, index) => ({
    _id: `notification-${owner.username}-${index}`,
    read: false,
    createdAt: index ? inDays(-index, 9, 15) : today(0, 5),
    content: `<p>${notification.description ?? notification.title}</p><p>Trân trọng thông báo.</p>`,
    ...notification,
  })),
);

export const routes: Routes = {
  'GET /notification/notification/me/page': (call) => ({
    ...pageOf(notifications.of(call), call),
    unread: notifications.of(call).filter(({ read }) => !read).length,
  }),
  'GET /notification/notification/:id/me': (call) => notifications.of(call).find(({ _id }) => _id === call.params.id),
  'POST /notification/notification/read': (call) => {
    const { type, notificationId } = call.body;
    for (const one of notifications.of(call)) if (type === 'ALL' || one._id === notificationId) one.read = true;
    return {};
  },
  'PUT /notification/one-signal/user': () => ({}),
  'DELETE /notification/one-signal/user': () => ({}),
};
