/*
 * Works out one person's notifications at the moment of the call, deriving them from classes,
 * lessons, exams, fees, articles and events instead of keeping a stored list. Separate lists for
 * students, staff and everybody are joined in notificationsFor, which then drops old entries and
 * gives the rest their final ids and content. Until that last step an entry carries a bare id, so
 * these ids must differ across the lists. Many times are counted in days from today, so such
 * entries move along with the calendar. The joined result is grouped by source, not sorted by
 * date.
 */
import type { NotificationRecord } from '@/network/records/notifications';
import { dateText, DAYS_A_WEEK, daysTo, daysUntil, FRIDAY, inDays, weekday } from '../dates';
import { picture } from '../pictures';
import { articlesAt } from './articles';
import { markedAt, stateOf } from './attendance';
import { studiedBy, taughtBy } from './classes';
import { noticesOf } from './classNotices';
import { eventWith, howToJoin } from './events';
import { owes } from './fees';
import { preparedToday } from './lessonContents';
import { fullName, isNewcomer, type Person } from './people';
import { adminClassId } from './records';
import { serviceSurvey } from './surveyAnswers';
import { examOf, type Lesson, lessonsFor, startOf } from './timetable';

/**
 * An entry before it gets its final _id. Unlike in the record, createdAt is required, because
 * notificationsFor compares it to decide what is too old.
 */
type Told = Omit<NotificationRecord, '_id'> & { id: string; createdAt: string };

/** All that somebody was told, worked out from what it is about. */
export function notificationsFor(person: Person, origin: string): (NotificationRecord & { createdAt: string })[] {
  // A newcomer gets an empty list, without even what is told to everybody.
  if (isNewcomer(person)) return [];
  const about = [...(person.study ? toldToStudents(person, origin) : []), ...(person.post ? toldToStaff(person) : [])];
  // Times are compared as text with the moment 45 days ago, so every createdAt must be written in
  // the format that inDays uses. The derived content stands before the spread, so content that an
  // entry brings along wins over it. An entry without a description, such as 'water', gets no
  // derived content.
  return [...about, ...toldToAll(origin)]
    .filter(({ createdAt }) => createdAt > inDays(-45))
    .map(({ id, ...told }) => ({
      content: told.description && `<p>${told.description}</p><p>Trân trọng thông báo.</p>`,
      ...told,
      _id: `notification-${id}`,
    }));
}

function toldToStudents(student: Person, origin: string): Told[] {
  const classes = studiedBy(student, 0);
  const ofClasses = classes.flatMap((held) =>
    noticesOf(held.id, origin).map((notice) =>
      asTold(
        { ...notice, title: `${held.course.name}: ${notice.title}` },
        { notifType: 'LOP_TIN_CHI', idLopTinChi: held.id },
      ),
    ),
  );
  const group = student.study?.group;
  // Without a group, or with a semester of 0, this is falsy and the student gets no notices of an
  // administrative class.
  const idLopHanhChinh = group?.semester && adminClassId(group);
  const ofGroup = idLopHanhChinh
    ? noticesOf(idLopHanhChinh, origin).map((notice) => asTold(notice, { notifType: 'LOP_HANH_CHINH', idLopHanhChinh }))
    : [];
  const lessons = lessonsFor(student, classes);
  // The entry is dated by when the absence was marked, while its text names the day of the lesson
  // itself.
  const missed = lessons
    .filter((lesson) => stateOf(lesson, student) === 'VANG_KHONG_PHEP')
    .map((lesson): Told => {
      const { id, held, number, day } = lesson;
      return {
        id: `absence-${id}`,
        title: `Vắng không phép buổi ${number}, ${held.course.name}`,
        description: `Giảng viên ghi nhận bạn vắng mặt ngày ${dateText(day)}. Nếu có lý do, hãy báo trong ba ngày.`,
        senderName: fullName(held.lecturer),
        createdAt: markedAt(lesson, student),
        oneSignalData: { notifType: 'DIEM_DANH', idLopTinChi: held.id },
      };
    });
  // Returning a list of one or none lets flatMap leave out the lessons for which preparedToday
  // finds nothing.
  const prepared = lessons.flatMap((lesson): Told[] => {
    const { id, held, number } = lesson;
    const written = preparedToday(lesson);
    return written
      ? [
          {
            id: `content-${id}`,
            title: `Nội dung chuẩn bị buổi ${number}, ${held.course.name}`,
            description: written.content.tieuDeBaiHoc,
            senderName: fullName(held.lecturer),
            createdAt: written.at,
            oneSignalData: { notifType: 'LOP_TIN_CHI', idLopTinChi: held.id },
          },
        ]
      : [];
  });
  // Sorted by period so that the description reads in the order of the day. With lessons in
  // periods 7 and 1, the text names period 1 first, and the slice below still makes a single entry
  // of both. A day without lessons makes none.
  const ofToday = lessons.filter(({ day }) => day === 0).toSorted((a, b) => a.period - b.period);
  const today = ofToday.slice(0, 1).map(({ held }): Told => ({
    id: 'today',
    title: 'Lịch học hôm nay',
    description: ofToday.map(timeAndPlace).join(' '),
    createdAt: inDays(0, 0, 5),
    // It leads to a class only when it is about that one alone.
    oneSignalData: { notifType: 'DAILY_NOTIF_ALL', idLopTinChi: ofToday.length === 1 ? held.id : '' },
  }));
  // The day is counted from today, so an exam in 13 days is announced and one in 14 is not. Each
  // announcement is dated five days back whatever the exam's day; thoiGianHieuLuc carries the time
  // of the exam.
  const exams = classes
    .map(examOf)
    .filter(({ day }) => day < 14)
    .map(({ id, held, day, hour, room }): Told => ({
      id,
      title: `Lịch thi học phần ${held.course.name}`,
      description: `${String(hour).padStart(2, '0')}:00 ngày ${dateText(day)}, tại ${room}. Có mặt trước giờ thi 15 phút.`,
      senderName: 'Phòng Quản lý đào tạo',
      createdAt: inDays(-5, 10),
      thoiGianHieuLuc: inDays(day, hour),
    }));
  const debts: Told[] = owes(student)
    ? [
        {
          id: 'debts',
          title: 'Nhắc hạn đóng học phí',
          description: 'Bạn còn khoản học phí chưa đóng. Sinh viên còn nợ không đủ điều kiện dự thi.',
          senderName: 'Phòng Kế hoạch - Tài chính',
          createdAt: inDays(-1, 8),
        },
      ]
    : [];
  const returned: Told = {
    id: 'request-returned',
    title: 'Đơn chuyển ngành đào tạo cần chỉnh sửa',
    description: 'Xem ghi chú của phòng trong mục Dịch vụ một cửa, sửa đơn và gửi lại.',
    senderName: 'Phòng Quản lý đào tạo',
    createdAt: inDays(-3, 15),
    oneSignalData: { notifType: 'DICH_VU_MOT_CUA', id: 'request-change-major' },
  };
  const ofAllClasses: Told = {
    id: 'classes-fixed',
    title: 'Danh sách các lớp tín chỉ đã được chốt',
    description: 'Kiểm tra các lớp của bạn và báo phòng đào tạo nếu có sai sót.',
    senderName: 'Phòng Quản lý đào tạo',
    createdAt: inDays(-20, 9),
    // About all classes, and so about none.
    oneSignalData: { notifType: 'LOP_TIN_CHI' },
  };
  // The survey's own start serves as createdAt, so the invitation drops out of the list 45 days
  // after it. Its end has to go through daysTo, since dateText takes a number of days from today.
  const { _id: idKhaoSat, thoiGianBatDau, thoiGianKetThuc } = serviceSurvey(0);
  const survey: Told = {
    id: 'survey',
    title: 'Mời tham gia khảo sát dịch vụ học kỳ này',
    description: `Khoảng năm phút, đến hết ngày ${dateText(daysTo(thoiGianKetThuc))}. Ý kiến của bạn được giữ kín.`,
    senderName: 'Phòng Quản lý đào tạo',
    createdAt: thoiGianBatDau,
    thongTinKhac: { idKhaoSat },
  };
  return [
    ...ofClasses,
    ...ofGroup,
    ...missed,
    ...prepared,
    ...today,
    ...exams,
    ...debts,
    returned,
    ofAllClasses,
    survey,
  ];
}

function timeAndPlace({ held, period, room }: Lesson) {
  // Each part is padded to two digits before joining: 7 and 0 become 07:00.
  const time = startOf(period).map((part) => String(part).padStart(2, '0'));
  return `${time.join(':')} ${held.course.name}, tại ${room}.`;
}

/**
 * Moves the notice's _id to id, to which notificationsFor later adds its prefix. The target is set
 * after the spread, so it replaces one that the notice already has.
 */
const asTold = (
  { _id, createdAt = '', ...notice }: NotificationRecord,
  oneSignalData: Told['oneSignalData'],
): Told => ({
  ...notice,
  id: _id,
  createdAt,
  oneSignalData,
});

/**
 * Each further class is dated one day earlier: the first at 00:05 today, the second at 00:05
 * yesterday. The deadline is the same for all of them.
 */
const toldToStaff = (lecturer: Person): Told[] =>
  taughtBy(lecturer, 0).map(({ id, code, course }, i) => ({
    id: `marks-${id}`,
    title: `Nhắc nhập điểm quá trình lớp ${code}`,
    description: `Hạn nhập điểm quá trình học phần ${course.name} là thứ sáu, ngày ${dateText(daysUntil(FRIDAY))}.`,
    senderName: 'Phòng Quản lý đào tạo',
    createdAt: inDays(-i, 0, 5),
    oneSignalData: { notifType: 'LOP_TIN_CHI', idLopTinChi: id },
  }));

function toldToAll(origin: string): Told[] {
  // Takes the first three in the order that articlesAt gives. The article's id serves both as the
  // entry's id and as the link to the article.
  const news = articlesAt(origin)
    .slice(0, 3)
    .map((article): Told => ({
      id: article._id,
      title: article.tieuDe,
      description: article.moTa,
      senderName: article.nguoiDang?.hoTen,
      createdAt: article.ngayDang,
      imageUrl: article.urlAnhDaiDien,
      idTinTuc: article._id,
    }));
  const fair = eventWith('event-job-fair');
  // Offsets in days of this week's Monday and the four before it. If weekday() gives 2, they are
  // -2, -9, -16, -23 and -30.
  const mondays = [0, 1, 2, 3, 4].map((ago) => -weekday() - ago * DAYS_A_WEEK);
  // The date in the id keeps a week's entry the same from day to day, where an index would shift
  // every Monday. Each is dated 16:30 two days before its Monday.
  const weeks = mondays.map((monday): Told => ({
    id: `week-${dateText(monday)}`,
    title: `Lịch tuần từ ngày ${dateText(monday)}`,
    description: 'Lịch công tác tuần của nhà trường đã được duyệt.',
    senderName: 'Văn phòng',
    createdAt: inDays(monday - 2, 16, 30),
    oneSignalData: { notifType: 'LICH_TUAN' },
  }));
  return [
    ...news,
    ...weeks,
    {
      id: fair.id,
      title: `Mời tham gia ${fair.name}`,
      description: `${fair.place}, ngày ${dateText(fair.starts[0])}. ${howToJoin(fair)}`,
      senderName: 'Phòng Quản lý đào tạo',
      createdAt: inDays(-3, 15),
      imageUrl: picture(origin, 'stage', fair.id),
    },
    {
      id: 'maintenance',
      title: 'Bảo trì hệ thống đêm chủ nhật',
      description: 'Cổng thông tin và ứng dụng tạm dừng từ 23:00 đến 02:00.',
      createdAt: inDays(-8, 11),
    },
    {
      id: 'parking',
      title: 'Thay đổi vị trí gửi xe của nhà A2',
      description: 'Xe máy gửi tại bãi phía sau nhà thể chất trong thời gian sửa chữa.',
      senderName: 'Văn phòng',
      createdAt: inDays(-15, 9),
    },
    // Its article was taken away.
    {
      id: 'storm',
      title: 'Nghỉ học chiều nay do mưa bão',
      description: 'Các lớp buổi chiều được nghỉ, lịch học bù do giảng viên báo.',
      senderName: 'Văn phòng',
      createdAt: inDays(-25, 11),
      idTinTuc: 'news-0',
    },
    { id: 'water', title: 'Nhà A1 đã có nước trở lại', createdAt: inDays(-27, 15) },
  ];
}
