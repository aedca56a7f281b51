/*
 * Serves the weekly schedule: meetings and their papers, the leave taken in a week, who leads a
 * unit, and the rooms to choose from. Meetings are read and changed through the list that
 * meetings() gives, and papers are turned into addresses only on the way out, since these need the
 * origin of the call. Leave starts as half days for each person and may be joined into stretches
 * before it is sent.
 */
import type { LeaveEntry, PositionFlags, Room } from '@/network/records/weeklySchedule';
import { leaveInWeek } from '../data/leave';
import { isLeading, people, type Person, staffOf } from '../data/people';
import { staffRecord, unitRecord } from '../data/records';
import { rooms } from '../data/timetable';
import { unitCodes, units } from '../data/units';
import { inSchedule, isAskedTo, type Meeting, MEETING_ROOMS, meetings } from '../data/weeklySchedule';
import { mondayOfWeek } from '../dates';
import { documentAt } from '../documents';
import { selected, within } from '../query';
import type { Call, Routes } from '../routes';
import { add, change, drop } from '../rows';

type Times = ReturnType<typeof leaveInWeek>[number];

/**
 * `paper` itself is never sent. The meeting is spread last, so a taiLieu or vanBan of its own
 * replaces the one made from the paper.
 */
const withPaper = ({ paper, ...meeting }: Meeting, { origin }: Call) => ({
  ...(paper && {
    taiLieu: [{ public: true, url: documentAt(origin, paper) }],
    vanBan: [documentAt(origin, `Công văn kèm theo: ${paper}`)],
  }),
  ...meeting,
});

export const routes: Routes = {
  'GET /tavlo/lich-tuan/me/fromDate/:from/toDate/:to': (call) =>
    within(
      meetings().filter((meeting) => isAskedTo(meeting, call.owner)),
      call,
    ).map((meeting) => withPaper(meeting, call)),
  'GET /tavlo/lich-tuan/many': (call) => selected(meetings(), call.query).map((meeting) => withPaper(meeting, call)),
  'POST /tavlo/lich-tuan/dang-ky': (call) => add(meetings(), call),
  'PUT /tavlo/lich-tuan/lich-tuan-nhap/:id': (call) => change(meetings(), call),
  'DELETE /tavlo/lich-tuan-nhap//:id/v2': (call) => drop(meetings(), call),
  'GET /tavlo/lich-tuan/thong-tin-lich-nghi/:week/:year': ({ params }) => {
    const monday = mondayOfWeek(Number(params.week), Number(params.year));
    // A person gets one entry for each stretch or half day, and somebody without leave in that
    // week gets none.
    return people.flatMap((person) =>
      asEntered(person, leaveInWeek(person, monday)).map((times): LeaveEntry => ({
        chuTri: [withKnownId(person)],
        ...times,
      })),
    );
  },
  /** What the signed-in person leads decides who may enter what. */
  'GET /tcns/thong-tin-nhan-su/lich-tuan/chuc-vu': ({ owner }): PositionFlags => ({
    isBanGiamDoc: false,
    isTruongPhongPhoPhong: isLeading(owner),
  }),
  'GET /tcns/don-vi-can-bo-vi-tri/lich-tuan/truong-pho-don-vi': ({ query }) => {
    const { donViChinhId } = (query.condition ?? {}) as { donViChinhId?: string };
    // Units are found by computing the id of each record. An unknown or missing id fits no unit,
    // and the answer is an empty list.
    const asked = unitCodes.filter((code) => unitRecord(code)._id === donViChinhId);
    return asked.flatMap(staffOf).filter(isLeading).map(staffRecord);
  },
  'GET /qldt/phong/many': ({ query }) =>
    selected(
      [
        ...rooms.map(({ name, seats }) => room(name, 'Phòng học', `Phòng học ${seats} chỗ`)),
        ...MEETING_ROOMS.map((name) => room(name, 'Phòng họp', `Phòng họp ${name}, nhà A1`)),
      ],
      query,
    ),
};

/**
 * In milliseconds, as the differences of Date.parse are: 16 hours. A half day that ends at 17:00
 * and one that starts at 07:00 the next day are 14 hours apart and get joined; from 11:30 to 07:00
 * it is 19.5 hours, so the free afternoon splits the leave.
 */
const NIGHT = 16 * 3_600_000;

/** Offices enter the days of a leave as one stretch, faculties each half day. */
const asEntered = ({ post }: Person, halfDays: Times[]) =>
  post && units[post.unit].isOffice ? halfDays.reduce<Times[]>(joined, []) : halfDays;

/**
 * A step of reduce that relies on half days in order of time, as it looks at the last stretch
 * only. Joining keeps the first start and takes over the new end. It builds new arrays and
 * objects, so the half days passed in stay as they were. With no stretch yet, the half day opens
 * one.
 */
function joined(stretches: Times[], next: Times) {
  const last = stretches.at(-1);
  const goesOn = last && Date.parse(next.thoiGianBatDau) - Date.parse(last.thoiGianKetThuc) < NIGHT;
  return goesOn
    ? [...stretches.slice(0, -1), { ...last, thoiGianKetThuc: next.thoiGianKetThuc }]
    : [...stretches, next];
}

/** Only people who have an account here have an id, too. */
const withKnownId = (person: Person) => ({ ...inSchedule(person), ssoId: person.about && person.ssoId });

/**
 * Gives classrooms and meeting rooms the same shape, so that one query can select from both.
 */
const room = (code: string, loaiPhong: string, ten: string): Room & { loaiPhong: string; trangThai: string } => ({
  _id: `phong-${code}`,
  ma: code,
  ten,
  loaiPhong,
  trangThai: 'Hoạt động',
});
