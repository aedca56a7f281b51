/*
 * Takes service requests through the steps of their process, with the clock standing in for the
 * offices. A request begins with the first step, declare records what the person sends and starts
 * the wait, and decide approves the step and opens the next. No timer runs: decide is called
 * whenever requests are read, so handlers must go through requestsOf or requestOf to see the
 * present state. sentAt is what links the two halves: set, it means an office is at work;
 * undefined, that the person has to act.
 */
import type { Declaration, ProcessStep, ServiceRequest, StepCheck, StepSubmission } from '@/network/records/processes';
import { collection } from '../collections';
import { fullName, isNewcomer, type Person, staffOf } from '../data/people';
import { catalogues, periodsOf, services, servicesFor } from '../data/services';
import { inDays, isOver, now } from '../dates';
import { pageOf } from '../query';
import { type Call, refuse, type Routes } from '../routes';
import { drop } from '../rows';

/** A request as the office has it: the steps it has come to, and when the newest of them was sent. */
type Kept = ServiceRequest & { danhSachBuocXuLy: ProcessStep[]; sentAt?: string };

/**
 * Copies only the first step; later ones are added by decide. An unknown process gives undefined.
 */
function begin(processId: string, createdAt: string, id: string): Kept | undefined {
  const quyTrinh = services.find(({ _id }) => _id === processId);
  return (
    quyTrinh && {
      _id: id,
      quyTrinhId: processId,
      quyTrinh,
      danhSachBuocXuLy: quyTrinh.danhSachBuocXuLy.slice(0, 1).map(asCurrent),
      danhSachKhaiBao: [],
      createdAt,
    }
  );
}

/**
 * Returns a copy, because declare and decide write to the steps and the service's own list must
 * stay as it is.
 */
const asCurrent = (step: ProcessStep): ProcessStep => ({ ...step, laBuocHienTai: true, coKhaiBao: false });
/** One who works in an office takes a step without a form, unless the person says which office that is. */
const isForOffice = ({ maFormKhaiBao, doiTuongDieuPhoi }: ProcessStep) =>
  !maFormKhaiBao && doiTuongDieuPhoi !== 'Người dùng';
const isApproved = ({ trangThaiTiepNhan }: ProcessStep) => trangThaiTiepNhan === 'Duyệt';

/**
 * Gives undefined for a step the request hasn't come to or one that belongs to an office, and a
 * refusal for an approved one. Sending again before approval is allowed and starts the wait
 * afresh.
 */
function declare(request: Kept, stepCode: string, { maBoPhanXuLy, thongTinKhaiBao }: StepSubmission, sentAt: string) {
  const step = request.danhSachBuocXuLy.find(({ ma }) => ma === stepCode);
  if (!step || isForOffice(step)) return undefined;
  if (isApproved(step)) return refuse('Bước này đã được duyệt');
  Object.assign(step, { coKhaiBao: true, trangThaiTiepNhan: 'Chưa có kết quả tiếp nhận', ghiChu: undefined });
  // Without a new office the one chosen earlier stays.
  if (maBoPhanXuLy) step.maBoPhanXuLy = maBoPhanXuLy;
  const { maFormKhaiBao: ma } = step;
  // There is one declaration per form code, so sending a form again replaces its answers. A step
  // without a form stores none but still waits for approval.
  const others = request.danhSachKhaiBao?.filter((declaration) => declaration.ma !== ma) ?? [];
  if (ma) request.danhSachKhaiBao = [...others, { ma, thongTinKhaiBao }];
  request.sentAt = sentAt;
  return request;
}

/** An office approves a step a minute after it was sent, and does its own steps in another minute. */
function decide(request: Kept) {
  // The newest step is the only one that can be waiting.
  const step = request.danhSachBuocXuLy.at(-1);
  if (!step || !request.sentAt || !isOver(request.sentAt, 1)) return;
  // The steps taken so far are the beginning of the process, so their count is the index of the
  // next one: after 2 steps, index 2 is the third.
  const next = request.quyTrinh?.danhSachBuocXuLy?.[request.danhSachBuocXuLy.length];
  step.trangThaiTiepNhan = 'Duyệt';
  // Cleared before the next step opens, or that step would be approved at the next reading without
  // anything being sent.
  request.sentAt = undefined;
  // After the last step the request stays on it, approved and still marked as current.
  if (!next) return;
  step.laBuocHienTai = false;
  request.danhSachBuocXuLy.push(asCurrent(next));
  // An office's step starts its minute now, not when the previous one ended. Sent at 9:00 and
  // first read at 9:30, a request opens the office's step at 9:30 and has it approved by a reading
  // after 9:31. One reading moves a request by one step at most.
  if (isForOffice(next)) request.sentAt = now();
}

/**
 * Wraps each answer the way forms store it: soBan '2' becomes soBan with a value of '2'.
 */
const values = (given: Record<string, unknown>): Declaration =>
  Object.fromEntries(Object.entries(given).map(([ma, value]) => [ma, { value }]));

/**
 * Also the default values of a new form. The student code is the username in capitals, so sv002
 * gives SV002.
 */
const startOf = (person: Person) => ({ hoTen: fullName(person), maSinhVien: person.username.toUpperCase() });

type Decision = { daysAgo: number; state?: ProcessStep['trangThaiTiepNhan']; note?: string };

/** A request that an office has looked at. */
function decided(processId: string, { daysAgo, state, note }: Decision, thongTinKhaiBao: Declaration) {
  // The process id must exist in services, and it makes the request's id, so each process can be
  // used once here.
  const request = begin(processId, inDays(-daysAgo, 9), `request-${processId}`)!;
  declare(request, 'B1', { thongTinKhaiBao }, inDays(-daysAgo, 9, 30));
  // Has to follow declare, which sets a state and clears the note itself.
  Object.assign(request.danhSachBuocXuLy[0]!, { trangThaiTiepNhan: state, ghiChu: note });
  // Without sentAt the clock leaves the request alone: it keeps this state until the person sends
  // the step again.
  return { ...request, sentAt: undefined };
}

/** The newest first: two came back with a note, two wait, one was refused and one is done. */
const requests = collection((owner): Kept[] => {
  // Staff and newcomers start with an empty list.
  if (!owner.study || isNewcomer(owner)) return [];
  const answered = (answer: Record<string, string>) => values({ ...startOf(owner), ...answer });
  // Keeps its sentAt from 40 days ago, unlike the others, so the first reading already approves B1
  // and moves on.
  const done = begin('loan', inDays(-40, 14), 'request-done')!;
  declare(done, 'B1', { thongTinKhaiBao: answered({ soBan: '2' }) }, inDays(-40, 14, 5));
  const teacher = staffOf('HTTT')[0]!;
  return [
    decided('insurance', { daysAgo: 2, state: 'Đã chỉnh sửa lại' }, answered({ lyDo: 'Thẻ cũ bị mất' })),
    decided(
      'change-major',
      {
        daysAgo: 4,
        state: 'Chỉnh sửa lại',
        note: 'Vui lòng nêu rõ các học phần muốn xin công nhận khi chuyển ngành.',
      },
      answered({ nganhMoi: 'Quản trị kinh doanh', lyDo: 'Muốn học gần với công việc làm thêm hiện nay' }),
    ),
    decided('bus', { daysAgo: 6 }, answered({ soBan: '1' })),
    decided(
      'internship',
      { daysAgo: 9, state: 'Chỉnh sửa lại', note: 'Đơn thiếu họ tên và mã sinh viên.' },
      // As older apps have sent it.
      {
        ...values({
          hoTen: '',
          noiThucTap: 'Công ty Phần mềm Sao Mai',
          huongDan: { ssoId: teacher.ssoId, hoTen: fullName(teacher) },
          coBan: false,
          congViec: 'Lập trình',
          soThang: 2.5,
          henNhan: inDays(5, 14),
          keHoach: [{ tuThang: inDays(30), noiDung: '<p>Làm quen với <b>dự án</b></p>', deCuong: [] }],
        }),
        maSinhVien: {} as Declaration[string],
      },
    ),
    decided(
      'fee-relief',
      { daysAgo: 25, state: 'Không duyệt', note: 'Không thuộc diện miễn, giảm.' },
      answered({ doiTuong: 'Con thứ ba trong gia đình' }),
    ),
    done,
  ];
});

/** As the offices have left them by now. */
function requestsOf(call: Call) {
  const all = requests.of(call);
  // Changes the stored requests, so what is decided here remains for later calls.
  all.forEach(decide);
  return all;
}

const requestOf = (call: Call) => requestsOf(call).find(({ _id }) => _id === call.params.id);

/**
 * Deleting looks for an approved step after the clock has been applied, so a request can be
 * withdrawn only until its first approval.
 */
export const routes: Routes = {
  'GET /tavlo/quy-trinh-dong/user/page/SINH_VIEN': (call) => pageOf(servicesFor(false), call),
  'GET /tavlo/quy-trinh-dong/user/page/CBGV': (call) => pageOf(servicesFor(true), call),
  'GET /tavlo/dot-quy-trinh-dong/all/my/quy-trinh/:process': ({ params }) => periodsOf(params.process!),
  'POST /tavlo/don-quy-trinh-dong/user/create/quy-trinh/:process/dot-quy-trinh/:period': (call) => {
    const { process = '', period = '' } = call.params;
    const periods = periodsOf(process);
    // A process without periods accepts whatever the path says; one with periods needs a match.
    if (periods.length && !periods.some(({ _id }) => _id === period)) return refuse('Chưa chọn đợt khai báo');
    const all = requestsOf(call);
    // Deleting lowers the count, so the count alone could repeat an id; the time is added to tell
    // them apart.
    const made = begin(process, now(), `request-${all.length + 1}-${Date.parse(now())}`);
    // Put at the front to keep the newest first.
    if (made) all.unshift(made);
    return made;
  },
  'GET /tavlo/don-quy-trinh-dong/user/page': (call) => pageOf(requestsOf(call), call),
  'GET /tavlo/don-quy-trinh-dong/:id/user': requestOf,
  'DELETE /tavlo/don-quy-trinh-dong/:id': (call) =>
    requestOf(call)?.danhSachBuocXuLy.some(isApproved) ? refuse('Đơn đã được duyệt') : drop(requestsOf(call), call),
  'PUT /tavlo/don-quy-trinh-dong/user/update-buoc/don/:id/buoc/:step': (call) => {
    // Reading applies the clock first: if the minute has passed, the step is approved by now and
    // declare refuses the change.
    const request = requestOf(call);
    return request && declare(request, call.params.step!, call.body as StepSubmission, now());
  },
  'POST /tavlo/don-quy-trinh-dong/validate/don': ({ body }) => {
    // Only an explicit false refuses. A body without info, or without the fee field, is allowed.
    const isAllowed = (body as Partial<StepCheck>).info?.daNopHocPhi !== false;
    return { allowed: isAllowed, reason: isAllowed ? undefined : 'Cần nộp học phí của học kỳ này trước khi bảo lưu.' };
  },
  'GET /tavlo/form-dong/default-value/quy-trinh/:process/khai_bao/form/:form': ({ owner }) => startOf(owner),
  'GET /tavlo/nckh/danh-muc-nckh/user/many/don/:id': () => catalogues,
};
