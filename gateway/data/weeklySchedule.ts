/*
 * Makes up the meetings of a whole semester, week by week, and tells who is asked to them. Each
 * week is known by its Monday, counted in days from today: for RUNNING_WEEK that is minus
 * weekday(), so -2 on a Wednesday, and other weeks lie multiples of seven away. meetingsOf turns
 * one such Monday into the week's entries, taking the units' places from unitSlots, which is
 * worked out once a day and holds for every week. The small record makers at the end give people
 * and units the fields that isAskedTo compares.
 */
import type {
  ScheduleChair,
  SchedulePerson,
  ScheduleUnit,
  WeeklyScheduleEntry,
} from '@/network/records/weeklySchedule';
import { shared } from '../collections';
import { daily, DAYS_A_WEEK, FRIDAY, inDays, weekday } from '../dates';
import { oneOf, turned } from './chance';
import { taughtBy } from './classes';
import { leaveInWeek } from './leave';
import { fullName, isLeading, type Person, staffOf } from './people';
import { codeOf, unitRecord } from './records';
import { RUNNING_WEEK, SEMESTER_WEEKS } from './semesters';
import { lessonsFor, startOf } from './timetable';
import { type UnitCode, unitCodes, units } from './units';

/**
 * The _id is built from the kind of meeting and its week, so it must stay different for each entry
 * within a week.
 */
export type Meeting = WeeklyScheduleEntry & {
  _id: string;
  /** The title of a document that goes with it. */
  paper?: string;
};

export const MEETING_ROOMS = ['501', '502', '601'];
const WORKING_DAYS = [0, 1, 2, 3, 4];
/**
 * A meeting ends where the second period after its first one starts, so startOf has to know period
 * 12 as well.
 */
const FIRST_PERIODS = [1, 4, 7, 10];
const TOPICS = [
  'thực tập của sinh viên',
  'hợp tác nghiên cứu',
  'học bổng',
  'tuyển dụng',
  'đổi mới chương trình đào tạo',
];
const COMPANIES = ['Tập đoàn Sao Mai', 'Công ty Phần mềm Lạc Hồng', 'Ngân hàng Đông Đô', 'Viện Công nghệ Biển Đông'];

/**
 * The day is a place in the week, with 0 for Monday, and not a distance from today.
 */
type Slot = { day: number; period: number; room: string };

/**
 * Five days, four periods and three rooms make 60 slots, sorted by day, then period, then room.
 * That is plenty for the board and ten units.
 */
const slots = WORKING_DAYS.flatMap((day) =>
  FIRST_PERIODS.flatMap((period) => MEETING_ROOMS.map((room): Slot => ({ day, period, room }))),
);
/**
 * Monday, period 1, room 501. It has to be the very object from the list, because a Set finds
 * objects by identity and a copy would not be deleted from the free ones.
 */
const BOARD_SLOT = slots[0]!;

/** Units meet when the fewest of their people teach, in a room that nobody else has then. */
const unitSlots = daily(() => {
  // A set of its own for each run, so that taking slots away leaves the full list as it is for the
  // next day.
  const free = new Set(slots);
  free.delete(BOARD_SLOT);
  return unitCodes.map((unit) => {
    // weekday() turns a lesson's distance from today into its place in the week, the scale that
    // Slot uses. Both sides then give the same text, such as "2 4" for period 4 on a Wednesday.
    const taught = staffOf(unit)
      .flatMap((person) => lessonsFor(person, taughtBy(person, 0)))
      .map(({ day, period }) => `${weekday(day)} ${period}`);
    // Counts people and not just times: two of the unit who teach then make 2.
    const clashes = ({ day, period }: Slot) => taught.filter((time) => time === `${day} ${period}`).length;
    // The sort is stable, so among slots with equally few clashes the one that comes first in the
    // unit's own order wins.
    const slot = turned([...free], unit).toSorted((a, b) => clashes(a) - clashes(b))[0]!;
    // Units choose one after the other, and a slot that is taken is gone for those after it.
    free.delete(slot);
    return { unit, slot };
  });
});

/** The university's meetings of the running semester. Whoever changes one changes it for all. */
export const meetings = shared(() =>
  Array.from({ length: SEMESTER_WEEKS }, (_, i) => (i + 1 - RUNNING_WEEK) * DAYS_A_WEEK - weekday()).flatMap(
    meetingsOf,
  ),
);

const isFaculty = (unit: UnitCode) => !units[unit].isOffice;
const leadingFaculties = unitCodes.filter(isFaculty).flatMap(staffOf).filter(isLeading);
/**
 * The first of an office's staff counts as its head. An office without staff gives an empty list,
 * which flatMap drops.
 */
const headsOfOffices = unitCodes.filter((unit) => !isFaculty(unit)).flatMap((unit) => staffOf(unit)[0] ?? []);

/** Those of the week with that Monday, and when the heads of the offices are away. */
function meetingsOf(monday: number): Meeting[] {
  const at = (day: number, period: number) => ({
    thoiGianBatDau: inDays(monday + day, ...startOf(period)),
    thoiGianKetThuc: inDays(monday + day, ...startOf(period + 2)),
  });
  const inRoom = ({ day, period, room }: Slot) => ({
    ...at(day, period),
    diaDiem: { soPhong: room, value: 'Nhà A1' },
  });
  // Only a key for the ids and the choices below. Midnight in Vietnam is 17:00 UTC on the day
  // before, so the week of Monday 4 January 2027 has the key "2027-01-03".
  const week = inDays(monday).slice(0, 10);
  const [dean] = staffOf('CNTT') as [Person];
  // Chosen once, so that the meeting, its place and the weekend visit all name the same guest.
  const guest = oneOf(COMPANIES, week);
  // Later fields replace earlier ones, so the order inside an entry counts. The board takes its
  // times from inRoom but then writes its place as one text, and faculties replace theirs with a
  // list, while offices keep the room and building apart. The cancelled meeting is returned like
  // the others and is marked only by daXoa. The weekend visit exists in the current week alone and
  // runs from Friday 14:00 to 11:00 on the Tuesday after.
  return [
    {
      _id: `meeting-board-${week}`,
      loaiDoiTuong: 'Lịch Ban Giám đốc',
      noiDungCongViec: 'Họp giao ban Ban Giám đốc',
      chuTri: [inSchedule(dean)],
      ...inRoom(BOARD_SLOT),
      diaDiem: { value: `Phòng họp ${BOARD_SLOT.room}, Nhà A1` },
    },
    ...headsOfOffices.flatMap((head) =>
      leaveInWeek(head, monday).map((times, i) => ({
        _id: `leave-${head.username}-${week}-${i}`,
        loaiDoiTuong: 'Lịch nghỉ',
        noiDungCongViec: `${fullName(head)} nghỉ`,
        chuTri: [inSchedule(head)],
        ...times,
      })),
    ),
    {
      _id: `meeting-all-${week}`,
      loaiDoiTuong: 'Lịch chung',
      noiDungCongViec: 'Giao ban trực tuyến toàn học viện: kế hoạch công tác trong tuần',
      chuTri: [chairingUnit('QLDT')],
      tatCaCanBo: true,
      thietBiCNC: true,
      paper: 'Kế hoạch công tác tuần',
      // Before the first lesson.
      thoiGianBatDau: inDays(monday + 2, 6, 15),
      thoiGianKetThuc: inDays(monday + 2, 6, 45),
    },
    {
      _id: `meeting-guest-${week}`,
      loaiDoiTuong: 'Lịch trưởng, phó, phụ trách đơn vị',
      noiDungCongViec: `Làm việc với ${guest} về ${oneOf(TOPICS, week)}`,
      chuTri: [
        { ...inSchedule(oneOf(leadingFaculties, week)), loaiChuTri: 'Cá nhân' },
        { id: -1, loaiChuTri: 'Khác', ten: `Đại diện ${guest}` },
      ],
      diaDiemKhac: `Trụ sở ${guest}`,
      ...at(3, 7),
    },
    {
      _id: `meeting-cancelled-${week}`,
      loaiDoiTuong: 'Lịch chung',
      noiDungCongViec: 'Cuộc họp đã huỷ',
      tatCaCanBo: true,
      daXoa: true,
      ...at(2, 4),
    },
    // This week's guests stay over the weekend.
    ...(monday === -weekday()
      ? [
          {
            _id: `meeting-weekend-${week}`,
            loaiDoiTuong: 'Lịch trưởng, phó, phụ trách đơn vị',
            noiDungCongViec: `Đón đoàn chuyên gia của ${guest}`,
            chuTri: [{ ...inSchedule(oneOf(headsOfOffices, week)), loaiChuTri: 'Cá nhân' }],
            diaDiemKhac: 'Nhà khách của học viện',
            thoiGianBatDau: inDays(monday + FRIDAY, 14),
            thoiGianKetThuc: inDays(monday + DAYS_A_WEEK + 1, 11),
          },
        ]
      : []),
    ...unitSlots().map(({ unit, slot }) => ({
      _id: `meeting-${unit}-${week}`,
      loaiDoiTuong: 'Lịch đơn vị',
      noiDungCongViec: `Họp giao ban ${units[unit].name}`,
      chuTri: [{ maDonVi: unit, ssoId: unit, ten: units[unit].name, tenVietTat: unit }],
      thanhPhanThamDu: [participatingUnit(unit)],
      ...inRoom(slot),
      // Entered in the app, which lists the rooms by name.
      ...(isFaculty(unit) && {
        danhSachHoiDongNhom: [{ ten: 'Hội đồng khoa học của đơn vị' }],
        thanhPhanThamDuKhac: 'Trợ lý đào tạo',
        diaDiem: [{ value: `P.${slot.room} - Nhà A1` }],
        sucChua: 30,
      }),
    })),
  ];
}

/** Whether somebody chairs a meeting or is asked to it. */
export const isAskedTo = (
  { tatCaCanBo, chuTri = [], thanhPhanThamDu = [], thanhPhanNguoiThamDu = [] }: Meeting,
  { ssoId, post }: Person,
) =>
  !!tatCaCanBo ||
  [...chuTri, ...thanhPhanNguoiThamDu].some((one) => one.ssoId === ssoId) ||
  thanhPhanThamDu.some(({ maDonVi }) => maDonVi === post?.unit);

/**
 * Somebody without a post gets no unit here, and both of its fields stay undefined.
 */
export const inSchedule = (person: Person): SchedulePerson => ({
  maDinhDanh: codeOf(person),
  ssoId: person.ssoId,
  ten: fullName(person),
  tenVietTat: person.givenName,
  maDonVi: person.post?.unit,
  tenDonVi: person.post && units[person.post.unit].name,
});

const chairingUnit = (unit: UnitCode): ScheduleChair => ({
  loaiChuTri: 'Đơn vị',
  maDonVi: unit,
  ssoId: unit,
  ten: units[unit].name,
  tenVietTat: unit,
});

/**
 * isAskedTo compares maDonVi with the unit of a person's post and doesn't look at parents: a
 * meeting of CNTT doesn't reach the staff of HTTT.
 */
const participatingUnit = (unit: UnitCode): ScheduleUnit => ({
  id: unitRecord(unit)._id,
  maDonVi: unit,
  tenDonVi: units[unit].name,
  tenVietTat: unit,
});
