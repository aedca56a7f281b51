/*
 * Builds the calendar of events other than lessons for a span of days. Four sources are joined per
 * request: the person's own events, the university's, class meetings and the language centre's.
 * Only the first are kept as rows that can be added, changed and dropped; the rest are computed
 * from today's date. Newcomers get just their own rows and whatever they have registered for.
 */
import type { CalendarEvent } from '@/network/records/calendar';
import { collection } from '../collections';
import { events, howToJoin, momentOf, type UniversityEvent, visits } from '../data/events';
import { type Group, groupCode, groups } from '../data/groups';
import { isNewcomer, type Person } from '../data/people';
import { DAYS_A_WEEK, daysUntil, inDays, now, SUNDAY } from '../dates';
import { within } from '../query';
import type { Routes } from '../routes';
import { add, change, drop } from '../rows';

/** Today's, until it has come. */
const nextEvening = () => (now() < inDays(0, 18) ? 0 : 1);

/**
 * Titles by username; a person who isn't listed gets the group work title used below.
 */
const names: Record<string, string> = {
  sv002: 'Tập văn nghệ khoa',
  gv001: 'Góp ý đồ án tốt nghiệp',
  gv002: 'Chuẩn bị bài giảng',
  cb001: 'Chuẩn bị hồ sơ đấu thầu',
};

const ownEvents = collection<CalendarEvent[]>((owner) =>
  isNewcomer(owner)
    ? []
    : [
        {
          _id: `event-own-${owner.username}`,
          loaiSuKien: 'Cá nhân',
          tenSuKien: names[owner.username] ?? 'Họp nhóm bài tập lớn',
          diaDiem: 'Thư viện, tầng 2',
          ghiChu: 'Mang theo máy tính',
          // After the last lesson of those who study or teach in the evening.
          thoiGianBatDau: inDays(nextEvening(), 20, 30),
          thoiGianKetThuc: inDays(nextEvening(), 21, 30),
        },
        // Entered at the web portal, where events have days.
        {
          _id: `event-family-${owner.username}`,
          loaiSuKien: 'Cá nhân',
          tenSuKien: 'Họp mặt gia đình',
          tuNgay: inDays(daysUntil(SUNDAY) + DAYS_A_WEEK, 18),
          denNgay: inDays(daysUntil(SUNDAY) + DAYS_A_WEEK, 21),
        },
      ],
);

/** An event stands on its first day; what somebody has registered for, on each. */
const entriesOf = (event: UniversityEvent, isJoined: boolean) => {
  // Takes the day and hour of both ends apart, so that each day can run from opening to closing. A
  // joined event from day 3 to day 5 gives 5 - 3 + 1 = 3 entries, numbered 1 to 3; one not joined
  // gives only the entry for day 3.
  const [[first, opens], [last, closes]] = [event.starts, event.ends];
  return Array.from({ length: isJoined ? last - first + 1 : 1 }, (_, i): CalendarEvent => {
    const [start, end] = [momentOf([first + i, opens]), momentOf([first + i, closes])];
    // The kind of time field differs on purpose: a joined event has exact times, the others have
    // days. The note on how to join goes once the event has ended.
    return {
      _id: `${event.id}-${i + 1}`,
      loaiSuKien: 'Chung',
      tenSuKien: event.name,
      diaDiem: event.place,
      ghiChu: now() < momentOf(event.ends) ? howToJoin(event) : undefined,
      ...(isJoined ? { thoiGianBatDau: start, thoiGianKetThuc: end } : { tuNgay: start, denNgay: end }),
    };
  });
};

/**
 * Minutes, both the length of a meeting and the distance between two groups' starts.
 */
const MEETING = 90;

/** On the next Sunday, when nobody has a lesson, and four weeks before. The groups meet one after another. */
const classMeetings = (group: Group) =>
  [0, -4].map((week): CalendarEvent => {
    // With Sunday 3 days off, week 0 gives 3 and week -4 gives -28 + 3 = -25.
    const sunday = week * DAYS_A_WEEK + daysUntil(SUNDAY);
    // The place in groups sets the start after 7:00. The third group has index 2, so 180 minutes:
    // it meets from 10:00 to 11:30. Changing the order of groups moves their meetings.
    const minute = Object.values<Group>(groups).indexOf(group) * MEETING;
    return {
      _id: `class-meeting-${groupCode(group)}-${week}`,
      loaiSuKien: 'Họp lớp',
      tenSuKien: `Sinh hoạt lớp ${groupCode(group)}`,
      diaDiem: 'Phòng A2-401',
      thoiGianBatDau: inDays(sunday, 7, minute),
      thoiGianKetThuc: inDays(sunday, 7, minute + MEETING),
    };
  });

/** The language centre's, for whoever is to have the certificate. */
const languageCourse = [
  { _id: 'event-english-lesson', loaiSuKien: 'Lịch học', tenSuKien: 'Ôn tập tiếng Anh đầu ra', hour: 14 },
  { _id: 'event-english-exam', loaiSuKien: 'Lịch thi', tenSuKien: 'Thi thử tiếng Anh đầu ra', hour: 16 },
];

/**
 * Hour is taken out so it doesn't end up in the event. Both fall a week after the coming Sunday,
 * the lesson from 14:00 to 15:30 and the exam from 16:00 to 17:30.
 */
const languageEvents = () =>
  languageCourse.map(({ hour, ...event }): CalendarEvent => ({
    ...event,
    diaDiem: 'Trung tâm Ngoại ngữ',
    thoiGianBatDau: inDays(daysUntil(SUNDAY) + DAYS_A_WEEK, hour),
    thoiGianKetThuc: inDays(daysUntil(SUNDAY) + DAYS_A_WEEK, hour + 1, 30),
  }));

/**
 * A student matches by the group object itself, so it must be the one held in groups; an adviser
 * matches by username and may have several.
 */
const groupsOf = ({ username, study }: Person) =>
  Object.values(groups).filter((group: Group) => group === study?.group || group.adviser === username);

export const routes: Routes = {
  'GET /tavlo/su-kien/user/from/:from/to/:to': (call) => {
    const { owner } = call;
    const joined = new Set(visits.of(call).map(({ eventId }) => eventId));
    const common = events
      .filter(({ id }) => joined.has(id) || !isNewcomer(owner))
      .flatMap((event) => entriesOf(event, joined.has(event.id)));
    const meetings = isNewcomer(owner) ? [] : groupsOf(owner).flatMap(classMeetings);
    const courses = isNewcomer(owner) || !owner.study ? [] : languageEvents();
    // The span is applied last, over all sources together.
    return within([...ownEvents.of(call), ...common, ...meetings, ...courses], call);
  },
  'POST /tavlo/su-kien/me': (call) => add(ownEvents.of(call), call),
  'PUT /tavlo/su-kien/me/:id': (call) => change(ownEvents.of(call), call),
  'DELETE /tavlo/su-kien/me/:id': (call) => drop(ownEvents.of(call), call),
};
