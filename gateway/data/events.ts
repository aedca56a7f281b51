import type { EventSurveyKind } from '@/network/records/surveys';
import { collection } from '../collections';
import { inDays } from '../dates';
import { isNewcomer } from './people';

/** A day, counted from today, and an hour. */
type Moment = [day: number, hour: number];

export type UniversityEvent = {
  id: string;
  /** Typed or scanned to register and to check in. */
  code: string;
  name: string;
  /** Not every event has been sorted. */
  kind?: string;
  place: string;
  starts: Moment;
  ends: Moment;
  /** The forms that it asks people to fill in. */
  forms: Partial<Record<EventSurveyKind, string>>;
};

const visit = { CHECK_IN: 'form-event-visit', CHECK_OUT: 'form-event-feedback' };

export const events: UniversityEvent[] = [
  {
    id: 'event-run',
    code: '1001',
    name: 'Giải chạy sinh viên "Vì cộng đồng"',
    kind: 'Hoạt động xã hội',
    place: 'Công viên Hoà Bình',
    starts: [9, 6],
    ends: [9, 9],
    forms: { DANG_KY: 'form-event-registration' },
  },
  {
    id: 'event-job-fair',
    code: '1002',
    name: 'Ngày hội việc làm VUXA',
    kind: 'Kỹ năng, nghề nghiệp',
    place: 'Sân trung tâm',
    starts: [2, 8],
    ends: [2, 16.5],
    forms: { DANG_KY: 'form-event-registration' },
  },
  {
    id: 'event-books',
    code: '1003',
    name: 'Tuần lễ Sách và Công nghệ',
    kind: 'Các hoạt động cho sinh viên',
    place: 'Thư viện, tầng 1',
    starts: [-2, 16],
    ends: [2, 20],
    forms: visit,
  },
  {
    id: 'event-open-day',
    code: '1004',
    name: 'Ngày hội Khoa học mở: trí tuệ nhân tạo trong đời sống, học tập và nghiên cứu của sinh viên',
    kind: 'Hợp tác - Nghiên cứu - chuyển giao',
    place: 'Hội trường lớn',
    starts: [-1, 15],
    ends: [1, 19],
    forms: visit,
  },
  {
    id: 'event-safety',
    code: '1005',
    name: 'Hội thảo An toàn thông tin cho mọi người',
    kind: 'Đào tạo bồi dưỡng',
    place: 'Phòng A2-301',
    starts: [-20, 13.5],
    ends: [-20, 16.5],
    forms: { ...visit, DANG_KY: 'form-event-registration' },
  },
  {
    id: 'event-concert',
    code: '1006',
    name: 'Đêm nhạc chào tân sinh viên',
    place: 'Sân trung tâm',
    starts: [-45, 19],
    ends: [-45, 22],
    forms: {},
  },
];

export const eventWith = (id: string) => events.find((event) => event.id === id)!;

/** In the words of everything that tells of the event. */
export const howToJoin = ({ code }: UniversityEvent) =>
  `Trong mục Sự kiện, bấm + rồi nhập mã ${code}: ở “Đã đăng ký” để đăng ký, ở “Đã tham gia” để điểm danh khi đến và khi về.`;

export const momentOf = ([day, hour]: Moment) => inDays(day, 0, hour * 60);

/** Somebody who registered for an event or came to it. */
export type Visit = {
  eventId: string;
  registeredAt: string;
  /** Without one, the office confirms it in a minute. */
  state?: 'Xác nhận' | 'Từ chối';
  cameAt?: string;
  leftAt?: string;
};

export const visits = collection((owner) => (isNewcomer(owner) ? [] : usualVisits()));

/** Who came to an event more than once has a visit for each time, the last one first. */
const usualVisits = (): Visit[] => [
  { eventId: 'event-job-fair', registeredAt: inDays(-1, 7), state: 'Xác nhận' },
  { eventId: 'event-books', registeredAt: inDays(-4, 9), state: 'Xác nhận', cameAt: inDays(-1, 17) },
  {
    eventId: 'event-books',
    registeredAt: inDays(-4, 9),
    state: 'Xác nhận',
    cameAt: inDays(-2, 16, 5),
    leftAt: inDays(-2, 18),
  },
  {
    eventId: 'event-safety',
    registeredAt: inDays(-25, 21),
    state: 'Xác nhận',
    cameAt: inDays(-20, 13, 24),
    leftAt: inDays(-20, 16, 25),
  },
  { eventId: 'event-concert', registeredAt: inDays(-46, 23), state: 'Từ chối' },
];
