/*
 * Checks that the data behind the gateway fits together: what one call tells has to agree with
 * other calls, with the app's own calculations and with the data modules. One gateway serves all
 * tests and is reset before each of them. Most tests sign in by code and ask over HTTP through the
 * function that signIn returns, while two read the data modules directly. Changes that await an
 * approval or a confirmation take effect after gateway.passTime(1), so those tests look at the
 * state before and after that call.
 */
import type { AssetDeclaration, AssetDeclarationPeriod, Declarant } from '@/network/records/assetDeclarations';
import type { CalendarEvent, ExamSession } from '@/network/records/calendar';
import type { AttendanceEntry, ClassSession, CreditClass } from '@/network/records/classes';
import type { ScoreAnswer } from '@/network/records/conductScores';
import type { ClassRegistration, TuitionFeeLevels } from '@/network/records/courseRegistration';
import type { EventAttendance } from '@/network/records/events';
import type { Bill, BillItem, PaymentTransaction } from '@/network/records/finance';
import type { NewsArticle } from '@/network/records/news';
import type { NotificationRecord } from '@/network/records/notifications';
import type { DegreeRecord, WorkHistoryRecord } from '@/network/records/personnelHistory';
import type { ServiceRequest } from '@/network/records/processes';
import type {
  CalculatorCourse,
  GraduationProgress,
  ProgrammeCourse,
  SemesterGrade,
  StudentGrade,
  StudentMajors,
} from '@/network/records/results';
import type { ProfileEditProposal } from '@/network/records/staff';
import type { SurveyForm, SurveyRound } from '@/network/records/surveys';
import { disabledFunctions, functionsFor, studyOrJob, utilities } from '@/screens/main/functions';
import { registeredClasses, tinhHocPhi } from '@/screens/results/courseRegistration/plan';
import { expectedAverage } from '@/screens/results/grades/expectedAverage';
import { lecturerOf } from '@/screens/teaching/sessions/lecturerOf';
import { type StartedGateway, startGateway } from './client';
import { signInByCode } from './codeFlow';
import { SUPPLEMENT } from './data/assetDeclarations';
import { allClasses, practiceGroups, studiedBy, taughtBy } from './data/classes';
import { eventWith } from './data/events';
import { conductRound } from './data/evidence';
import { frequentQuestions } from './data/frequentQuestions';
import { lecturersOf } from './data/lecturers';
import { told } from './data/newsTexts';
import { fullName, known, type Person, students } from './data/people';
import { adminClassId } from './data/records';
import { semester } from './data/semesters';
import { examOf, type Lesson, lessonsOf } from './data/timetable';
import { meetings } from './data/weeklySchedule';
import { backToNow, inDays, passTime } from './dates';
import { send } from './send';

let gateway: StartedGateway;
beforeAll(async () => void (gateway = await startGateway()));
afterAll(() => gateway.close());
// Tests write records and let time pass, so each one starts from a reset gateway.
beforeEach(() => gateway.reset());

type Question = { condition?: object; body?: object; method?: string };

/** Asks as that person; lists come with or without pages. */
async function signIn(username: string) {
  // The token is fetched once and kept by the returned function, so one test can hold several
  // people side by side.
  const { access_token } = await signInByCode(gateway.address, username);
  // A body makes the request a POST unless a method is given; PUT and DELETE have to be named.
  return async <Result>(path: string, { condition = {}, body, method = body ? 'POST' : 'GET' }: Question = {}) => {
    // The high limit brings lists on a single page. JSON.stringify leaves out undefined values, so
    // { thongTinNhanSuId: undefined } is sent as {}.
    const query = new URLSearchParams({ limit: '100', condition: JSON.stringify(condition) });
    const { text } = await send(`${gateway.address}${path}?${query}`, {
      method,
      headers: { authorization: `Bearer ${access_token}`, 'content-type': 'application/json' },
      ...(body && { body: JSON.stringify(body) }),
    });
    // A paged answer keeps its rows in data.result, another one in data itself. The status is not
    // looked at: an answer without data, such as a refusal with just a message, comes back as
    // undefined instead of throwing.
    const { data } = JSON.parse(text) as { data: Result & { result?: Result } };
    return data?.result ?? data;
  };
}

type Ask = Awaited<ReturnType<typeof signIn>>;

/**
 * Missing numbers count as 0: sum([2, undefined, 3]) is 5, and an empty list gives 0.
 */
const sum = (numbers: (number | undefined)[]) => numbers.reduce<number>((total, number = 0) => total + number, 0);

/**
 * Sorted, so that two lists compare equal in whatever order they came; repeated ids still make a
 * difference.
 */
const idsOf = (rows: { _id: string }[]) => rows.map(({ _id }) => _id).toSorted();

function repeated(keys: string[]) {
  const seen = new Set<string>();
  // The size on the left is read before the key is added, so equal sizes mean that the key was
  // there already: ['a', 'b', 'a'] gives ['a'].
  return keys.filter((key) => seen.size === seen.add(key).size);
}

/** The room and the people of a lesson or exam. */
const takenBy = ({ room, held }: Pick<Lesson, 'room' | 'held'>) => [
  room,
  ...[held.lecturer, ...held.students].map(({ username }) => username),
];

// Facts move with the day of the week, and codes with the year.
test.each([0, 1, 2, 3, 4, 5, 6, 30, 250])(
  'in %i days, whoever studies has a lesson, and nobody and no room has two things at once',
  (days) => {
    // passTime takes minutes here: 30 days are 43200.
    passTime(days * 24 * 60);
    // Classes with ago 0 are those of the current semester.
    const running = allClasses().filter(({ ago }) => ago === 0);
    const lessons = running.flatMap((held) => [held, ...practiceGroups(held)]).flatMap(lessonsOf);
    // Each key joins a time with a room or a username, so a key that occurs twice is a clash.
    // Exams carry a prefix that keeps hour 7 apart from period 7; they are compared with each
    // other and not with lessons. Meetings clash when start and place are the same, and those
    // without a place are left out.
    const busy = [
      ...lessons.flatMap((one) => takenBy(one).map((name) => `${one.day} ${one.period} ${name}`)),
      ...running.map(examOf).flatMap((one) => takenBy(one).map((name) => `exam ${one.day} ${one.hour} ${name}`)),
      ...meetings().flatMap(({ thoiGianBatDau, diaDiem }) =>
        diaDiem ? `${thoiGianBatDau} ${JSON.stringify(diaDiem)}` : [],
      ),
    ];
    // Comparing the list itself with [] makes a failure print the clashing keys.
    expect(repeated(busy)).toEqual([]);

    const busyToday = new Set(lessons.filter(({ day }) => day === 0).flatMap(takenBy));
    // Students without a class this semester need no lesson today and are left out.
    const studying = students.filter((student) => studiedBy(student, 0).length);
    expect(studying.filter(({ username }) => !busyToday.has(username))).toEqual([]);
    // Takes back the shift made above, so that the next case starts from the present again.
    backToNow();
  },
);

const PROFILE = '/tcns/thong-tin-nhan-su';

test.each(['gv001', 'gv002'])(
  'the record of %s has the entries of a proposal once that was approved, and its versions keep theirs',
  async (username) => {
    const ask = await signIn(username);
    const put = (path: string, body: object) => ask(path, { method: 'PUT', body });
    // Without an id the condition is empty and the entries are those of the record in force; with
    // one they belong to that version or proposal.
    const entries = (thongTinNhanSuId?: string) =>
      ask<WorkHistoryRecord[]>('/tcns/qua-trinh-cong-tac/me/page', { condition: { thongTinNhanSuId } });
    const places = async (id?: string) => (await entries(id)).map(({ donViCongTac }) => donViCongTac);
    const versions = () => ask<ProfileEditProposal[]>(`${PROFILE}/lich-su-chinh-sua/me/many`);

    const record = await ask<ProfileEditProposal>(`${PROFILE}/me`);
    const proposal = await ask<ProfileEditProposal>(`${PROFILE}/user/de-xuat-chinh-sua`);
    const before = await places();
    // The versions come newest first: the proposal not yet sent, then the version in force. Its id
    // is kept to check later that this version still has its old entries.
    const inForce = (await versions())[1]?._id;
    await ask('/tcns/qua-trinh-cong-tac/me', { body: { donViCongTac: 'A', thongTinNhanSuId: proposal._id } });
    await ask('/tcns/qua-trinh-cong-tac/me', { body: { donViCongTac: 'B', thongTinNhanSuId: proposal._id } });
    // New entries come first, so B, A and the oldest-known first entry are picked here. With [X,
    // Y] before, the list is [B, A, X, Y]; A becomes C and X is deleted, which leaves [B, C, Y].
    const [added, corrected, deleted] = await entries(proposal._id);
    await put(`/tcns/qua-trinh-cong-tac/me/${corrected?._id}`, { donViCongTac: 'C' });
    await ask(`/tcns/qua-trinh-cong-tac/me/${deleted?._id}`, { method: 'DELETE' });
    const after = ['B', 'C', ...before.slice(1)];
    expect(await places(proposal._id)).toEqual(after);
    expect(await places(record._id)).toEqual(before);

    // Sends the proposal in and closes it. The edit that follows must have no effect, which shows
    // after the approval: the list still starts with B and not with 'Too late'.
    await put(`${PROFILE}/khoa-chinh-sua/${proposal._id}`, {});
    await put(`/tcns/qua-trinh-cong-tac/me/${added?._id}`, { donViCongTac: 'Too late' });
    expect(await places()).toEqual(before);
    // The approval comes with the passing of time; until then the record in force keeps its old
    // entries.
    await gateway.passTime(1);
    expect(await places()).toEqual(after);

    // Whoever still has the list of the proposal goes on with the next one.
    await put(`/tcns/qua-trinh-cong-tac/me/${added?._id}`, { donViCongTac: 'D' });
    // The old proposal's id and the old entry's id now lead to the next proposal. The edit shows
    // there, while the approved record and the version before it stay as they were.
    expect(await places(proposal._id)).toEqual(['D', ...after.slice(1)]);
    expect(await places()).toEqual(after);
    expect(await places(inForce)).toEqual(before);
    // The approval leaves three versions at the top: a fresh proposal, the one now in force and
    // the one it replaced.
    expect((await versions()).map(({ trangThaiChinhSua }) => trangThaiChinhSua).slice(0, 3)).toEqual([
      'Chưa gửi',
      'Duyệt - đang áp dụng',
      'Duyệt',
    ]);
  },
);

test('what a record names follows the ids that were changed or emptied', async () => {
  const ask = await signIn('gv001');
  const put = (path: string, body: object) => ask(path, { method: 'PUT', body });
  const proposal = () => ask<ProfileEditProposal>(`${PROFILE}/user/de-xuat-chinh-sua`);
  const { _id, ...before } = await proposal();
  // Without a value at the start, the check that it is gone later would prove nothing.
  expect(before.donViViTriTuyenDung).toBeTruthy();
  // The body still carries the old unit objects next to the new ids. The answer has to follow the
  // ids: one names the unit CB, and null removes the other unit.
  const changed = { ...before, donViTuyenDungId: 'don-vi-CB', donViViTriTuyenDungId: null };
  await put(`${PROFILE}/user/update-ban-chinh-sua/${_id}`, changed);
  const now = await proposal();
  expect(now.donViTuyenDung).toMatchObject({ maDonVi: 'CB' });
  expect(now.donViViTriTuyenDung).toBeUndefined();

  const degrees = () =>
    ask<DegreeRecord[]>('/tcns/thong-tin-trinh-do-dao-tao/me/page', { condition: { thongTinNhanSuId: _id } });
  const [degree] = await degrees();
  // The degree goes back whole with just its code replaced, so the new name of the major must come
  // from the code.
  await put(`/tcns/thong-tin-trinh-do-dao-tao/me/${degree?._id}`, { ...degree, maNganh: '7340101' });
  expect((await degrees())[0]).toMatchObject({ nganh: 'Quản trị kinh doanh' });
});

it('lists the attempts at a course as they were made, the newest last', async () => {
  const ask = await signIn('sv005');
  const framework = await ask<ProgrammeCourse[]>('/qldt/chuong-trinh-dao-tao/tien-trinh-khung');
  // Keeps courses with more than one attempt. The extra brackets stop flatMap from merging the
  // attempts of different courses into one list.
  const repeated = framework.flatMap(({ lichSuDiem = [] }) => (lichSuDiem.length > 1 ? [lichSuDiem] : []));
  // Exactly one course was repeated: an F first, then a grade that is not F.
  expect(repeated.map((attempts) => attempts.map(({ diemChu }) => diemChu === 'F'))).toEqual([[true, false]]);
});

test.each(['sv001', 'sv002', 'sv005', 'cb001'])('what the gateway tells %s fits together', async (username) => {
  const ask = await signIn(username);
  const { khoaNganhChinh } = await ask<StudentMajors>('/qldt/sinh-vien/me/khoa-nganh');
  const condition = { maKhoaNganh: khoaNganhChinh?.ma };
  const major = khoaNganhChinh?.ma ?? '';

  const classes = await ask<CreditClass[]>('/qldt/lop-hoc-phan/sinh-vien/page', { condition: { loai: 'C' } });
  const lessons = await ask<ClassSession[]>(`/qldt/thoi-khoa-bieu/sv/from/${inDays(-7)}/to/${inDays(7)}`);
  // Each lesson must belong to a listed class, but a class may have no lesson within these two
  // weeks.
  expect(classes.map(({ ten }) => ten)).toEqual(expect.arrayContaining(lessons.map((one) => one.tenLopHocPhan)));

  const past = await ask<ClassSession[]>(`/qldt/thoi-khoa-bieu/sv/from/${inDays(-100)}/to/${inDays(0)}`);
  // Excused absences are counted in two ways, from the lessons of the last 100 days and from the
  // list of people of each running class, and both counts must agree.
  const excused = past.filter((one) => one.trangThaiDiemDanhCaNhan === 'VANG_CO_PHEP');
  const running = classes.filter(({ hocKy }) => hocKy?.ma === semester(0).code);
  const counted = running.map(async ({ _id }) => {
    const { sinhVienList = [] } = await ask<CreditClass>(`/qldt/lop-hoc-phan/${_id}/nhan-su`);
    // A person missing from the list gives undefined, which sum takes as 0.
    return sinhVienList.find(({ sinhVienSsoId }) => sinhVienSsoId === `sso-${username}`)?.vangCoPhep;
  });
  expect(sum(await Promise.all(counted))).toBe(excused.length);

  const grades = await ask<SemesterGrade[]>('/qldt/diem-hp-sv-hk/sinh-vien/me', { condition });
  // Drops courses without a grade as well as those with 0, since neither brings credits.
  const passed = grades.filter(({ diemThang4 }) => diemThang4);
  const credits = sum(passed.map(({ hocPhan }) => hocPhan?.soTinChi));
  // Weighted by credits: 3 credits at 3.5 and 2 at 4 make 18.5. The check below multiplies the
  // rounded average back; at 60 credits an error of 0.005 grows to 0.3, within the 0.5 that
  // toBeCloseTo allows with zero digits.
  const points = sum(passed.map(({ hocPhan, diemThang4 = 0 }) => diemThang4 * (hocPhan?.soTinChi ?? 0)));
  const { kqhtHocKy } = await ask<GraduationProgress>(
    `/qldt/chung-chi-sv/chung-chi-chuan-dau-ra/tien-trinh/me/khoa-nganh/${major}`,
  );
  expect(kqhtHocKy?.tongSoTinChiTichLuyToanKhoa).toBe(credits);
  // The average has two decimals.
  expect(credits * (kqhtHocKy?.trungBinhTichLuyToanKhoaThang4 ?? 0)).toBeCloseTo(points, 0);

  const { dsDiem = [] } = await ask<{ dsDiem?: CalculatorCourse[] }>('/qldt/diem-hoc-phan/sinh-vien');
  // The app's own calculator gets the courses without any expected grades, so it has to arrive at
  // the present average, within 0.05.
  const average = Number(expectedAverage(dsDiem.map((course) => ({ course }))));
  expect(average).toBeCloseTo(kqhtHocKy?.trungBinhTichLuyToanKhoaThang4 ?? 0, 1);

  const bills = await ask<Bill[]>('/tai-chinh/bill/me/pageable');
  const { code, year } = semester(0);
  const registered = await ask<ClassRegistration[]>(`/qldt/dang-ky-tin-chi/lop-dang-ky/hoc-ky/${code}`);
  const prices = await ask<TuitionFeeLevels>(`/qldt/muc-thu-hoc-phi/me/nam-hoc/${year}`);
  // The fees that the app works out for the registered classes must add up to the first bill,
  // which is therefore the one of this semester.
  expect(sum(registeredClasses(registered).map((one) => tinhHocPhi(one, prices)))).toBe(bills[0]?.soTienPhaiThu);
  const semesterLessons = await ask<ClassSession[]>(`/qldt/thoi-khoa-bieu/sv/from/${inDays(-80)}/to/${inDays(80)}`);
  const planned = registered.flatMap(({ lopHocPhan }) => lopHocPhan?.thoiKhoaBieuList ?? []);
  // The lessons listed with the registered classes and those of the timetable must be the same
  // ones; 80 days either way have to cover the whole semester.
  expect(idsOf(planned)).toEqual(idsOf(semesterLessons));

  for (const { identityCode, soTienPhaiThu } of bills) {
    const lines = await ask<BillItem[]>('/tai-chinh/bill-item/many', { condition: { billIdentityCode: identityCode } });
    // Closed lines do not count towards what the bill demands.
    const open = lines.filter(({ status }) => status !== 'closed');
    // The factor applies before the discount: 3 units at 500000 with a factor of 1.5 and a
    // discount of 250000 come to 2000000.
    const amounts = open.map(
      ({ quantity = 0, unitAmount = 0, heSo = 1, amountDiscount = 0 }) => quantity * unitAmount * heSo - amountDiscount,
    );
    expect(sum(amounts)).toBe(soTienPhaiThu);
  }
});

test('questions and articles send students only to functions that their menus open', () => {
  const texts = [...frequentQuestions.map(({ cauTraLoi }) => cauTraLoi), ...told.map(({ text }) => text)].join();
  // Takes the text between the tag and the next one: 'mục <b>Học phí</b>' gives 'Học phí'.
  const named = [...texts.matchAll(/mục <[bi]>([^<]+)/g)].map(([, name]) => name);
  // Guards the last check, which would pass with an empty list if the pattern stopped matching.
  expect(named.length).toBeGreaterThan(5);
  const offered = [studyOrJob, utilities].flatMap((menu) => functionsFor(menu));
  // A function that a menu lists but that is disabled cannot be opened, so it does not count.
  const opened = offered.filter((title) => !disabledFunctions.includes(title));
  expect(named.filter((name = '') => !opened.includes(name))).toEqual([]);
});

test.each([
  ['sv001', 1],
  ['gv001', 0],
])('notices lead %s only to surveys that are open', async (username, count) => {
  const ask = await signIn(username);
  const open = await ask<SurveyRound[]>('/tavlo/dot-khao-sat/my/page');
  const told = await ask<NotificationRecord[]>('/notification/notification/me/page');
  const surveys = told.flatMap(({ thongTinKhac }) => thongTinKhac?.idKhaoSat ?? []);
  // The fixed count matters because arrayContaining accepts an empty list; for gv001 that is the
  // expected case.
  expect(surveys).toHaveLength(count);
  expect(open.map(({ _id }) => _id)).toEqual(expect.arrayContaining(surveys));
});

test('a newcomer joins the events that the news tell of, and finds them in the calendar', async () => {
  const ask = await signIn('sv003');
  // The same call does two things: with 'Đăng ký' the code registers for the event, without a type
  // it checks in.
  const enter = (ma: string, loaiQR?: string) => ask('/tavlo/sv-su-kien/qr', { body: { ma, loaiQR } });
  const registered = () => ask<EventAttendance[]>('/tavlo/sv-su-kien/me/page', { condition: { loaiQR: 'Đăng ký' } });
  // A registration has a thoiGian once the person has checked in, so the others are filtered out.
  const checkIns = async () => (await registered()).flatMap(({ idSuKien, thoiGian }) => (thoiGian ? idSuKien : []));

  const news = await ask<NewsArticle[]>('/tavlo/tin-tuc/page');
  // Reads the code from the words of the article, as a reader would: 'nhập mã 1234' gives '1234'.
  // Articles without a code add nothing.
  const codes = news.flatMap(({ noiDung = '' }) => /nhập mã (\d+)/.exec(noiDung)?.[1] ?? []);
  for (const code of codes) await enter(code, 'Đăng ký');
  const calendar = (from: number, to: number) =>
    ask<CalendarEvent[]>(`/tavlo/su-kien/user/from/${inDays(from)}/to/${inDays(to)}`);
  const names = (await registered()).map(({ suKien }) => suKien?.tenSuKien);
  // As sets, since neither the order nor an event that appears twice matters.
  expect(new Set((await calendar(-7, 14)).map(({ tenSuKien }) => tenSuKien))).toEqual(new Set(names));
  // Registering alone must not count as having been there.
  expect(await checkIns()).toEqual([]);

  const running = eventWith('event-open-day');
  expect(codes).toContain(running.code);
  // Of the events joined, just the open day falls between today and tomorrow, so it is the one to
  // check in to.
  expect(await calendar(0, 1)).toMatchObject([{ tenSuKien: running.name }]);
  await enter(running.code);
  expect(await checkIns()).toEqual([running.id]);
});

test('students are told of every notice that a lecturer sends to their class', async () => {
  const [lecturer, student] = [await signIn('gv001'), await signIn('sv001')];
  const [held] = taughtBy(known('gv001'), 0);
  const titles = ['Đổi phòng', 'Nộp bài', 'Nghỉ học'];
  // Three notices go out in a row to show that a later one does not replace an earlier one.
  for (const title of titles) await lecturer(`/qldt/lop-hoc-phan/${held?.id}/notification`, { body: { title } });
  // The dotted key reaches into the nested oneSignalData of each notice.
  const condition = { 'oneSignalData.idLopTinChi': held?.id };
  const told = await student<NotificationRecord[]>('/notification/notification/me/page', { condition });
  // The gateway puts the name of the course before each title. Other notices of the class may be
  // in the list too.
  expect(told.map(({ title }) => title)).toEqual(
    expect.arrayContaining(titles.map((title) => `${held?.course.name}: ${title}`)),
  );
});

test('the student reads what the lecturer marks, and it counts', async () => {
  const [lecturer, student] = [await signIn('gv001'), await signIn('sv001')];
  const lessons = await student<ClassSession[]>(`/qldt/thoi-khoa-bieu/sv/from/${inDays(0)}/to/${inDays(1)}`);
  // Relies on sv001 having a lesson today, which the first test checks for whoever studies.
  const { _id, lopHocPhan } = lessons[0]!;
  // This and the mark below are functions because both are read again after the lecturer has
  // marked the absence.
  const absences = async () => {
    const held = await lecturer<CreditClass>(`/qldt/lop-hoc-phan/${lopHocPhan?._id}/nhan-su`);
    return held.sinhVienList?.find(({ sinhVienSsoId }) => sinhVienSsoId === 'sso-sv001')?.vangKhongPhep;
  };
  const attendanceMark = async () => {
    const path = `/qldt/lop-hoc-phan/sinh-vien/diem-so-lop-hoc-phan/${lopHocPhan?._id}`;
    return (await student<StudentGrade>(path)).diemHpSvHk?.diemThanhPhan1;
  };
  const before = { absences: await absences(), mark: await attendanceMark() };

  const list = await lecturer<AttendanceEntry[]>(`/qldt/thoi-khoa-bieu/${_id}/diem-danh/nguoi-hoc/many`);
  const entry = list.find(({ maUser }) => maUser === 'SV001')!;
  // The lesson must be unmarked at first; otherwise the count could not rise by exactly one.
  expect(entry.trangThai).toBe('CHUA_DIEM_DANH');
  const body = { ...entry, trangThai: 'VANG_KHONG_PHEP' };
  await lecturer(`/qldt/thoi-khoa-bieu/${_id}/diem-danh/nguoi-day`, { body });

  const [lesson] = await student<ClassSession[]>(`/qldt/thoi-khoa-bieu/sv/from/${inDays(0)}/to/${inDays(1)}`);
  expect(lesson?.trangThaiDiemDanhCaNhan).toBe('VANG_KHONG_PHEP');
  // The id of the notice is made from that of the lesson, so exactly the notice about this absence
  // is asked for.
  const condition = { _id: `notification-absence-${_id}` };
  const told = await student<NotificationRecord[]>('/notification/notification/me/page', { condition });
  expect(told).toMatchObject([{ read: false, oneSignalData: { idLopTinChi: lopHocPhan?._id } }]);
  expect(await absences()).toBe((before.absences ?? 0) + 1);
  // Asks just for a lower mark, without fixing how much one absence costs.
  expect(await attendanceMark()).toBeLessThan(before.mark ?? 0);
});

test('a student’s new photo is in the lists of others, too', async () => {
  const [lecturer, student] = [await signIn('gv001'), await signIn('sv001')];
  const [held] = studiedBy(known('sv001'), 0);
  const group = adminClassId(known('sv001').study!.group);
  const anhDaiDienUrl = 'https://files.example/new.png';
  await student('/qldt/sinh-vien/me', { method: 'PUT', body: { anhDaiDienUrl } });

  const lists = [`lop-hoc-phan/${held?.id}/nhan-su`, `lop-hanh-chinh/${group}/nhan-su`, 'sinh-vien/page'];
  const told = lists.map((list) => lecturer<unknown>(`/qldt/${list}`, { condition: { ma: 'SV001' } }));
  // The three answers differ in shape, so each is searched as text for the new address.
  const withOldPhoto = (await Promise.all(told)).map((list) => !JSON.stringify(list).includes(anhDaiDienUrl));
  // Turns the flags back into paths, so that a failure names the lists that still show the old
  // photo.
  expect(lists.filter((_, i) => withOldPhoto[i])).toEqual([]);
});

test('a make-up lesson is that of the lecturer who was approved for it, for everybody', async () => {
  // Takes a class with at least two lecturers, so that a colleague can take over; the cast below
  // depends on it.
  const held = taughtBy(known('gv001'), 0).find((one) => lecturersOf(one).length > 1)!;
  const [lecturer, colleague] = lecturersOf(held) as [Person, Person];
  // A day above 0 lies ahead, so the lesson is still to be held.
  const lesson = lessonsOf(held).find(({ day }) => day > 0)!;
  // The order of this list has to match the names student, old and approved below.
  const asks = await Promise.all([held.students[0]!, lecturer, colleague].map(({ username }) => signIn(username)));
  const [student, old, approved] = asks as [Ask, Ask, Ask];
  // Gives undefined when the lesson is not in that timetable, which is how its disappearance is
  // checked.
  const nameIn = async (ask: Ask, path: string) =>
    (await ask<ClassSession[]>(path)).filter(({ _id }) => _id === lesson.id).map(lecturerOf)[0];
  const week = `from/${inDays(0)}/to/${inDays(14)}`;

  // Moves the lesson to the following day, periods 13 to 15, in the same room but with the
  // colleague.
  const body = {
    idTkb: lesson.id,
    ngayMoi: inDays(lesson.day + 1, 12),
    tietBatDauMoi: 13,
    tietKetThucMoi: 15,
    maPhongHocMoi: lesson.room,
    nhanSuSsoIdMoi: colleague.ssoId,
    tenNhanSuMoi: fullName(colleague),
  };
  const path = '/qldt/thoi-khoa-bieu/doi-lich-hoc/dang-ky/nhan-vien';
  await old(path, { body });
  // Asking changes nothing yet; the lesson stays with its own lecturer until the approval.
  expect(await nameIn(old, `/qldt/thoi-khoa-bieu/nv/${week}`)).toBe(fullName(lecturer));

  await gateway.passTime(1);
  // The lesson leaves the old lecturer's own timetable, yet in the timetable of the class the same
  // person still finds it, under the colleague's name.
  expect(await nameIn(old, `/qldt/thoi-khoa-bieu/nv/${week}`)).toBeUndefined();
  expect(await nameIn(approved, `/qldt/thoi-khoa-bieu/nv/${week}`)).toBe(fullName(colleague));
  expect(await nameIn(student, `/qldt/thoi-khoa-bieu/sv/${week}`)).toBe(fullName(colleague));
  expect(await nameIn(old, `/qldt/lop-hoc-phan/${held.code}/nhan-su/thoi-khoa-bieu`)).toBe(fullName(colleague));

  // It stays so while another change waits for approval.
  await approved(path, { body: { ...body, nhanSuSsoIdMoi: lecturer.ssoId } });
  expect(await nameIn(student, `/qldt/thoi-khoa-bieu/sv/${week}`)).toBe(fullName(colleague));
});

test('a bill that is paid frees the exams once the bank has confirmed it', async () => {
  const ask = await signIn('sv002');
  const exam = async () =>
    (await ask<ExamSession[]>(`/khao-thi/lich-thi/lich-thi/sv/from/${inDays(0)}/to/${inDays(7)}`))[0];
  const bill = async () => (await ask<Bill[]>('/tai-chinh/bill/me/pageable'))[0];
  // The unpaid bill blocks the exam at the start, so the change at the end is due to the payment.
  expect(await exam()).toMatchObject({ dieuKienCongNo: 'Chưa đủ' });
  // The whole remaining amount is paid, as fullBill says; it is read from the bill and not fixed
  // here.
  const { identityCode, soTienConLai } = (await bill())!;

  const body = { billIdentityCode: identityCode, topupAmount: soTienConLai, fullBill: true, paymentType: 'bank' };
  const transfer = await ask<PaymentTransaction>('/tai-chinh/transaction/me', { body });
  expect(transfer).toMatchObject({ status: 'pending', amount: soTienConLai });
  // A pending transfer must not settle the bill before the bank has confirmed it.
  expect(await bill()).toMatchObject({ status: 'open' });

  await gateway.passTime(1);
  expect(await bill()).toMatchObject({ status: 'paid', soTienConLai: 0 });
  expect(await exam()).toMatchObject({ dieuKienCongNo: 'Đủ' });
});

test('evidence brings no more points than its criterion allows', async () => {
  const ask = await signIn('sv001');
  const round = conductRound(0);
  const points = () => ask<ScoreAnswer[]>(`/tavlo/phieu-diem-ren-luyen/diem-minh-chung/${round}/sso-sv001`);
  // The 4 points that exist already count towards the limit tested below.
  expect(await points()).toEqual([{ idCauHoi: 'conduct-volunteering', traLoiText: 4 }]);

  const body = {
    cauHinhMinhChungId: 'evidence-blood',
    dotChamDiemId: round,
    diemQuyDoi: 5,
    trangThai: 'Chờ xử lý',
  };
  // Two declarations of 5 points on top of 4 would make 14, but the criterion stops at 10. One
  // alone would give 9 and not reach the limit, so both are needed.
  await ask('/tavlo/khai-bao-minh-chung', { body });
  await ask('/tavlo/khai-bao-minh-chung', { body });
  await gateway.passTime(1);
  expect(await points()).toEqual([{ idCauHoi: 'conduct-volunteering', traLoiText: 10 }]);
});

test.each([
  ['gv001', true],
  ['cb001', false],
])('personnel record and evaluation of %s speak of teaching: %s', async (username, isTeaching) => {
  const ask = await signIn(username);
  for (const table of ['hop-dong', 'dien-bien-luong', 'dien-bien-phu-cap', 'qua-trinh-dao-tao-boi-duong']) {
    const rows = await ask<object[]>(`/tcns/${table}/me/page`);
    // An empty table would contain no word about teaching and pass for cb001 without showing
    // anything.
    expect(rows).not.toEqual([]);
    // The table's name stands on both sides so that a failure tells which table it was.
    expect([table, /giảng|nhà giáo/i.test(JSON.stringify(rows))]).toEqual([table, isTeaching]);
  }
  const [proposed] = await ask<SurveyForm[]>('/core/khao-sat/many');
  expect(/giảng/.test(proposed!.tieuDe!)).toBe(isTeaching);
});

test('a refused training that is corrected waits for the office again, and has no files that nobody attached', async () => {
  const ask = await signIn('gv001');
  const path = '/tcns/qua-trinh-cu-di-dao-tao-boi-duong/me/gui-duyet';
  const trainings = () => ask<{ _id: string; trangThaiDuyet: string }[]>(`${path}/page`);
  // The position is kept, not just the id, so the last check also shows that the correction leaves
  // the row in its place.
  const place = (await trainings()).findIndex(({ trangThaiDuyet }) => trangThaiDuyet === 'Từ chối');
  const { _id } = (await trainings())[place]!;
  // The empty string stands for no file; it must come back as it is and not turn into an
  // attachment.
  await ask(`${path}/${_id}`, { method: 'PUT', body: { fileDinhKemKetQua: '' } });
  expect((await trainings())[place]).toMatchObject({ _id, trangThaiDuyet: 'Chờ xử lý', fileDinhKemKetQua: '' });
});

test('a declaration of assets asks for no explanation any more once it was approved', async () => {
  const ask = await signIn('gv001');
  const supplement = async () =>
    (await ask<AssetDeclarationPeriod[]>('/tcns/dot-ke-khai-tai-san/me/page')).find(({ _id }) => _id === SUPPLEMENT);
  // The office's note has to be there first, or its absence at the end would mean nothing.
  expect(await supplement()).toHaveProperty('ghiChuPheDuyet');
  // The declaration is found by the id of its period but changed by its own id.
  const { _id } = await ask<AssetDeclaration>(`/tcns/ke-khai-tai-san/${SUPPLEMENT}`);
  // The flag gui hands the declaration in; the approval follows as time passes.
  await ask(`/tcns/ke-khai-tai-san/${_id}`, { method: 'PUT', body: { gui: true } });
  await gateway.passTime(1);
  expect(await supplement()).toMatchObject({ trangThaiDuyet: 'Duyệt' });
  expect(await supplement()).not.toHaveProperty('ghiChuPheDuyet');
});

test('a declaration of assets starts from the approved personnel record, and older ones stay', async () => {
  const ask = await signIn('gv001');
  // Gives the declarant's name followed by the names of their own children, leaving out other
  // relatives.
  const children = ({ hoTen, danhSachQuanHeGiaDinhVeBanThan: family = [] }: Declarant) => [
    hoTen,
    ...family!.flatMap(({ moiQuanHe, hoVaTen }) => (moiQuanHe === 'Con đẻ' ? hoVaTen : [])),
  ];
  const year = semester(0).year;
  const now = async () => children(await ask<Declarant>(`/tcns/dot-ke-khai-tai-san/me/assets-${year}`));
  const before = await now();
  const { _id } = await ask<ProfileEditProposal>(`${PROFILE}/user/de-xuat-chinh-sua`);
  await ask(`${PROFILE}/user/update-ban-chinh-sua/${_id}`, { method: 'PUT', body: { hoDem: 'Lê', ten: 'Minh' } });
  await ask('/tcns/quan-he-gia-dinh-ve-ban-than/me', { body: { moiQuanHe: 'Con đẻ', hoVaTen: 'Lê An Nhiên' } });
  await ask(`${PROFILE}/khoa-chinh-sua/${_id}`, { method: 'PUT', body: {} });
  // The proposal has been sent but not approved, so the declaration still starts from the old
  // record.
  expect(await now()).toEqual(before);
  await gateway.passTime(1);
  // The name is put together from hoDem and ten, and the new child comes first. Only the old name
  // is dropped from before; the children known earlier follow.
  expect(await now()).toEqual(['Lê Minh', 'Lê An Nhiên', ...before.slice(1)]);

  // Last year's declaration keeps the record as it was, without the new name or child.
  const { thongTinNhanSu } = await ask<AssetDeclaration>(`/tcns/ke-khai-tai-san/assets-${year - 1}`);
  expect(children(thongTinNhanSu!)).toEqual(before);
});

test.each(['PUT', 'DELETE'])('a request stays as the office has approved it: %s', async (method) => {
  const ask = await signIn('sv001');
  const path = '/tavlo/don-quy-trinh-dong';
  const { _id } = await ask<ServiceRequest>(`${path}/user/create/quy-trinh/loan/dot-quy-trinh/`, { method: 'POST' });
  // Builds both what is sent and what is expected at the end, so the two cannot drift apart.
  const bodyWith = (soBan: number) => ({ thongTinKhaiBao: { soBan: { value: soBan } } });
  const declare = (copies: number) =>
    ask(`${path}/user/update-buoc/don/${_id}/buoc/B1`, { method: 'PUT', body: bodyWith(copies) });
  await declare(1);
  await gateway.passTime(1);
  // The approval has come by now. Neither a change to 2 copies nor a deletion may have an effect:
  // the request must still be there with 1 copy.
  await (method === 'PUT' ? declare(2) : ask(`${path}/${_id}`, { method }));
  expect(await ask(`${path}/${_id}/user`)).toMatchObject({
    danhSachBuocXuLy: [{ trangThaiTiepNhan: 'Duyệt' }],
    danhSachKhaiBao: [bodyWith(1)],
  });
});
