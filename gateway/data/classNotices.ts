/*
 * Puts together the notices of a class: texts made up at each call from its lessons and exam or
 * from its group, and in front of them what writeNotice stored under the same id. noticesOf finds
 * out whether lecturer or adviser is speaking, then gives that person's texts their ids, times and
 * attached documents. Days count from today, so the made-up notices move along with the calendar.
 */
import type { ClassNotice } from '@/network/records/classNotices';
import { shared } from '../collections';
import { dateText, daysUntil, inDays, now, SUNDAY } from '../dates';
import { documentAt } from '../documents';
import { classWith, type HeldClass } from './classes';
import { type Group, groupCode, groups } from './groups';
import { holidayLetter, presentationPlan, timetableSheet } from './pastedTexts';
import { fullName, known, type Person } from './people';
import { adminClassId } from './records';
import { semester } from './semesters';
import { examOf, lessonsOf, startOf } from './timetable';

type Told = {
  /** Days from today. */
  day: number;
  title: string;
  description: string;
  /**
   * HTML, unlike title and description.
   */
  content: string;
  /** Titles of documents; null for one whose upload failed. */
  files?: (string | null)[];
  thoiGianHieuLuc?: string;
};

/** What lecturers wrote today, by the id of the class. */
const written = shared(() => new Map<string, ClassNotice[]>());

/**
 * Files the notice under exactly the classId given. A class can be found by its code as well, but
 * what was written under the id doesn't show up under the code.
 */
export function writeNotice(classId: string, sender: Person, notice: Partial<ClassNotice>): ClassNotice {
  const before = written().get(classId) ?? [];
  // The caller's fields come first, so that they can't replace id, sender or time. The list only
  // grows, which keeps the counted ids apart, and "new" keeps them apart from the made-up ones.
  const sent = {
    ...notice,
    _id: `notice-${classId}-new-${before.length + 1}`,
    senderName: fullName(sender),
    createdAt: now(),
  };
  // Newest in front, as noticesOf hands the list on without sorting it.
  written().set(classId, [sent, ...before]);
  return sent;
}

/** What an administrative class, a credit class or a practice group was told, the newest first. */
export function noticesOf(classId: string, origin: string): ClassNotice[] {
  const held = classWith(classId);
  const group = Object.values(groups).find((one) => adminClassId(one) === classId);
  // A credit class or practice group goes before an administrative class. An id that fits neither
  // has no sender and no made-up texts, but still shows what was written under it.
  const [sender, told] = held
    ? [held.lecturer, toldByLecturer(held, origin)]
    : group
      ? [known(group.adviser), toldByAdviser(group)]
      : [undefined, []];
  // Ids follow the position in the list, so the same text can have another id tomorrow, once one
  // more lesson has its summary. Hours run from 9 to 16 and then start again: the fourth notice,
  // with i = 3, is from 12:51. A null title stays null in the list of files although the cast says
  // string, so readers have to expect it.
  const usual = told.map(({ day, files, ...texts }, i): ClassNotice => ({
    _id: `notice-${classId}-${i + 1}`,
    ...texts,
    senderName: sender && fullName(sender),
    createdAt: inDays(day, 9 + (i % 8), (i * 17) % 60),
    taiLieuDinhKem: files?.map((title) => title && documentAt(origin, title)) as string[] | undefined,
  }));
  return [...(written().get(classId) ?? []), ...usual];
}

function toldByLecturer(held: HeldClass, origin: string): Told[] {
  const { name } = held.course;
  const lessons = lessonsOf(held);
  // Today's lesson has day 0 and counts neither as next nor as past, so it gets no announcement
  // here and no summary below. After the last lesson there is no next one, and the announcement is
  // left out.
  const next = lessons.find(({ day }) => day > 0);
  const exam = examOf(held);
  const nextLesson: Told[] = next
    ? [
        {
          day: -1,
          title: `Buổi ${next.number} học tại ${next.room}`,
          description: `${startOf(next.period).map(twoDigits).join(':')} ngày ${dateText(next.day)}, cả lớp mang theo máy tính.`,
          content: `<p>Cả lớp lưu ý: <b>buổi ${next.number}</b> học tại <b>${next.room}</b>, bắt đầu lúc ${startOf(next.period).map(twoDigits).join(':')} ngày ${dateText(next.day)}.</p><p>Đề nghị các bạn đến trước giờ học 10 phút và mang theo máy tính cá nhân đã sạc đầy pin.</p>`,
        },
      ]
    : [];
  // Their order here doesn't matter except between notices of the same day, since all are sorted
  // below.
  const general: Told[] = [
    {
      day: -3,
      title: 'Đề cương ôn tập và bài tập mẫu',
      description: 'Hai tệp đính kèm dùng cho bài kiểm tra giữa kỳ.',
      content: `<p>Thầy cô gửi lớp đề cương ôn tập học phần <b>${name}</b> và một bộ bài tập mẫu có lời giải.</p><ul><li>Phần lý thuyết: các chương đã học đến tuần này.</li><li>Phần bài tập: làm ít nhất năm bài trước buổi ôn tập.</li></ul><p>Câu hỏi gửi qua thư hoặc trao đổi trực tiếp vào cuối buổi học.</p>`,
      files: [`Đề cương ôn tập ${name}`, null, `Bài tập mẫu ${name}`],
    },
    {
      day: -10,
      title: 'Chia nhóm làm bài tập lớn',
      description: 'Mỗi nhóm ba đến năm sinh viên, lớp trưởng tổng hợp danh sách.',
      content:
        '<p>Bài tập lớn được làm theo nhóm <b>3 đến 5 sinh viên</b>. Các mốc cần nhớ:</p><ol><li>Đăng ký nhóm và đề tài: trong tuần này.</li><li>Báo cáo tiến độ: giữa tháng sau.</li><li>Nộp báo cáo và trình bày: hai buổi học cuối cùng.</li></ol><p>Nhóm nào chưa đủ người liên hệ lớp trưởng để được ghép nhóm.</p>',
    },
    {
      day: -14,
      title: 'Lịch trình bày bài tập lớn',
      description: 'Mỗi nhóm cử một bạn xác nhận giờ trình bày với lớp trưởng.',
      content: presentationPlan(origin),
    },
    {
      day: semester(held.ago).start + 2,
      title: `Kế hoạch học tập học phần ${name}`,
      description: `Hình thức đánh giá, tài liệu và lịch thi dự kiến ngày ${dateText(exam.day)}.`,
      content: `<p>Chào mừng cả lớp đến với học phần <b>${name}</b>. Học phần có ${held.course.credits} tín chỉ, gồm ${lessons.length} buổi học. Kỳ thi dự kiến diễn ra ngày ${dateText(exam.day)}.</p><p>Sinh viên vắng quá 20% số buổi học không được dự thi.</p>`,
      files: [`Kế hoạch học tập ${name}`],
    },
  ];
  // Every past lesson left a summary: long classes have more than one page of notices.
  const summaries = lessons
    .filter(({ day }) => day < 0)
    .map(({ number, day }): Told => ({
      day,
      title: `Tóm tắt buổi ${number} và bài tập về nhà`,
      description: 'Nộp bài trước buổi học tiếp theo.',
      content: `<p>Lớp đã hoàn thành nội dung của buổi ${number}. Bài tập về nhà được nộp trên hệ thống trước buổi học tiếp theo.</p>`,
    }));
  // Larger days are later, so this puts the newest first. The sort is stable: on a shared day the
  // general notices stay ahead of the summary. A class of an earlier semester never announces a
  // next lesson.
  return [...(held.ago ? [] : nextLesson), ...general, ...summaries].toSorted((a, b) => b.day - a.day);
}

/**
 * Not sorted afterwards, unlike the lecturer's, so a new entry has to be put in its place by day.
 * The meeting's notice holds until noon of the Sunday that its text names; both come from the same
 * daysUntil call and must change together.
 */
const toldByAdviser = (group: Group): Told[] => [
  {
    day: -2,
    title: `Họp lớp ${groupCode(group)}`,
    description: 'Sơ kết nửa đầu học kỳ, bình xét điểm rèn luyện.',
    thoiGianHieuLuc: inDays(daysUntil(SUNDAY), 12),
    content: `<p>Lớp <b>${groupCode(group)}</b> họp vào chủ nhật, ngày ${dateText(daysUntil(SUNDAY))}, giờ và phòng có trong lịch cá nhân. Nội dung:</p><ol><li>Sơ kết tình hình học tập nửa đầu học kỳ.</li><li>Bình xét điểm rèn luyện.</li><li>Kế hoạch tham gia Ngày hội việc làm.</li></ol><p>Ai không tham dự được báo trước cho lớp trưởng.</p>`,
  },
  {
    day: -5,
    title: 'Thời khoá biểu dự kiến của học kỳ tới',
    description: 'Báo lớp trưởng trước thứ sáu nếu trùng lịch học lại.',
    content: timetableSheet(group),
  },
  {
    day: -8,
    title: 'Lịch nghỉ giữa hai học kỳ',
    description: 'Ký túc xá vẫn mở cửa trong kỳ nghỉ.',
    content: holidayLetter,
  },
  {
    day: -12,
    title: 'Hướng dẫn tự đánh giá điểm rèn luyện',
    description: 'Mỗi sinh viên tự đánh giá trên ứng dụng, nộp kèm minh chứng.',
    content:
      '<p>Các bạn đọc kỹ hướng dẫn đính kèm, tự chấm điểm rèn luyện trên ứng dụng và nộp minh chứng cho từng tiêu chí.</p>',
    files: ['Hướng dẫn tự đánh giá điểm rèn luyện', 'Mẫu minh chứng hoạt động'],
  },
  {
    day: -35,
    title: 'Cập nhật thông tin liên hệ của lớp',
    description: 'Kiểm tra số điện thoại và địa chỉ thư trong hồ sơ cá nhân.',
    content:
      '<p>Nhà trường gửi thông báo khẩn qua số điện thoại trong hồ sơ. Đề nghị các bạn kiểm tra trước cuối tuần và báo cố vấn học tập nếu có thay đổi.</p>',
  },
];

/**
 * Makes 7 and 0 into "07" and "00" for a time such as 07:00. As a const it exists only once the
 * module has loaded, which is enough for functions that are called later.
 */
const twoDigits = (number: number) => String(number).padStart(2, '0');
