/*
 * Makes up the yearly work plans of the units for this year and the last one: the entries of a
 * plan, the detailed plans drawn up for them, and their tasks with progress. Records grow out of
 * one fixed table of activities, where an activity's index decides dates, ids, funding and which
 * fields stay empty. annualPlans turns the table into entries, tasksOf cuts each entry into dated
 * steps, and activityPlans joins the two by the start of a task's id. No state is kept here:
 * progressOf compares each step with today, so the same task moves on as days pass.
 */
import type {
  ActivityPlan,
  AnnualPlan,
  AnnualPlanRound,
  BudgetEstimateLine,
  PlanTask,
} from '@/network/records/workPlans';
import { daysTo, inDays, onDay } from '../dates';
import { documentAt } from '../documents';
import { chance } from './chance';
import { fullName, type Person, staffOf } from './people';
import { codeOf } from './records';
import { type UnitCode, units } from './units';

/**
 * The lead is required and the rest may be empty, which marks an activity as internal to its unit.
 * Other functions read the lead by position, as activities[place][2], so the order of the elements
 * has to stay.
 */
type Activity = [name: string, field: 'Đào tạo' | 'Khoa học' | 'Tổ chức' | 'Người học', lead: UnitCode, ...UnitCode[]];

/** In the order of the year: the unit in front leads, the others take part. */
const activities: Activity[] = [
  ['Rà soát chương trình đào tạo ngành Công nghệ thông tin', 'Đào tạo', 'HTTT', 'KHMT', 'ATTT'],
  ['Tuyển sinh và tư vấn hướng nghiệp', 'Người học', 'QLDT', 'HTTT', 'KHMT'],
  ['Biên soạn giáo trình Cơ sở dữ liệu nâng cao', 'Đào tạo', 'HTTT'],
  ['Hội thảo khoa học sinh viên', 'Khoa học', 'HTTT', 'QLDT'],
  ['Nâng cấp học liệu số của thư viện', 'Đào tạo', 'TV', 'HTTT'],
  ['Xây dựng ngân hàng câu hỏi thi', 'Đào tạo', 'HTTT', 'QLDT'],
  ['Bồi dưỡng giảng viên trẻ', 'Tổ chức', 'HTTT'],
  ['Diễn tập an toàn thông tin toàn trường', 'Tổ chức', 'ATTT', 'HTTT', 'KHTC'],
  ['Cập nhật đề cương học phần', 'Đào tạo', 'HTTT'],
  ['Ký kết và triển khai hợp tác với doanh nghiệp', 'Người học', 'HTTT', 'KHMT'],
  ['Quyết toán kinh phí đề tài cấp cơ sở', 'Khoa học', 'KHTC', 'HTTT'],
  ['Cuộc thi lập trình mở rộng', 'Người học', 'HTTT', 'KHMT', 'ATTT'],
  ['Đánh giá chuẩn đầu ra các học phần chuyên ngành', 'Đào tạo', 'HTTT', 'QLDT'],
  ['Kiểm kê phòng thực hành', 'Tổ chức', 'HTTT', 'KHTC'],
  ['Tổng kết năm và xây dựng kế hoạch năm tới', 'Tổ chức', 'HTTT', 'QLDT'],
];

/**
 * The last step counts as the report, the one kind of step that progressOf may leave late.
 */
const STEPS = ['Lập kế hoạch và phân công', 'Tổ chức thực hiện', 'Nghiệm thu, báo cáo kết quả'];
/**
 * The first state has to stay the approved one, because plans of earlier years take it. This
 * year's plans go round the list by place + part: place 5, part 1 gives 6 % 6 = 0, approved again.
 */
const STATES = ['Đã duyệt', 'Lãnh đạo duyệt', 'Phòng tài chính duyệt', 'Chờ duyệt', 'Dự thảo', 'Trả lại đơn vị'];

/** Days between the starts of two activities, and from one step to the next: the last one ends with the year. */
const BETWEEN = 23;
/**
 * Three steps take 36 days, more than the 23 between starts, so neighbouring activities overlap.
 * The last of the fifteen starts 14 * 23 = 322 days after 1 January and ends on day 358, still in
 * December. One more would end on day 381, and its closing month would fall in the next year.
 */
const STEP = 12;

export const YEARS = [0, 1];
/**
 * Read from today's date, so at New Year all rounds move on by one and their ids with them.
 */
const year = (ago: number) => Number(onDay(0).slice(0, 4)) - ago;
/**
 * The root of the other ids: an entry adds its place, a plan adds its part to that, and a task
 * wraps the entry's id and adds its step.
 */
export const roundId = (ago: number) => `plan-${year(ago)}`;

export const rounds = (): AnnualPlanRound[] =>
  YEARS.map((ago) => ({ _id: roundId(ago), ten: `Kế hoạch năm ${year(ago)}` }));

/** Days from today to an activity. */
const startOf = (place: number, ago: number) => daysTo(`${year(ago)}-01-01`) + place * BETWEEN;

const month = (day: number) => Number(onDay(day).slice(5, 7));
/**
 * Also handed straight to map, which passes the index as a second argument, so a second parameter
 * here would receive it.
 */
const unitOf = (code: UnitCode) => ({ maDonVi: code, tenDonVi: units[code].name });

/** An entry of a year's plan, with what lists are asked by. */
export const annualPlans = (ago: number) =>
  activities.map(([noiDung, field, lead, ...partners], place): AnnualPlan & { idDotXayDungKeHoachNam: string } => ({
    _id: `${roundId(ago)}-${place}`,
    idDotXayDungKeHoachNam: roundId(ago),
    noiDung,
    // Numbers are given once the entries before it stand.
    maHoatDong: place === LAST ? undefined : `${lead}-${String(place + 1).padStart(2, '0')}`,
    thuTuHoatDong: place + 1,
    tuThang: month(startOf(place, ago)),
    denThang: place === LAST ? undefined : month(startOf(place, ago) + STEPS.length * STEP),
    linhVucChung: place === LAST ? undefined : { ten: field },
    linhVucChiTiet: { ten: partners.length ? 'Phối hợp giữa các đơn vị' : 'Nội bộ đơn vị' },
    donViDauMoi: unitOf(lead),
    donViPhoiHop: partners.map(unitOf),
    donViPhoiHopKhac: place % 4 ? undefined : 'Doanh nghiệp đối tác',
    nguonKinhPhi: isFunded(place) ? [{ ten: 'Ngân sách trường' }, { ten: 'Nguồn thu sự nghiệp' }] : [],
    // An empty list says that it costs nothing; nobody has said so yet of the last one.
    maNguonKinhPhi: isFunded(place) ? ['NS', 'SN'] : place === LAST ? undefined : [],
    phongKeToanDuyet: isFunded(place),
    danhSachYeuCau: [{ noiDung: 'Hoàn thành đúng thời hạn' }, { noiDung: 'Có báo cáo kết quả gửi phòng quản lý' }],
    // Some entries leave it to the list of plans to tell theirs.
    danhSachKeHoachHoatDong:
      place % 5 === 2
        ? undefined
        : Array.from({ length: planCount(place) }, (_, i) => ({ _id: `${roundId(ago)}-${place}-${i}` })),
    keHoachNamPhongBan: place === LAST - 1,
  }));

/**
 * Marks the entry that is still incomplete. It is read inside annualPlans although it is declared
 * below it, so annualPlans may only be called once this module has loaded.
 */
const LAST = activities.length - 1;

/**
 * Leaves out places 2, 5, 8, 11 and 14. The last entry has to be among them, since annualPlans
 * asks about funding first and would otherwise give it sources instead of leaving them undefined.
 */
const isFunded = (place: number) => place % 3 !== 2;

/** Some activities are planned in two parts, some not yet. */
const planCount = (place: number) => [2, 1, 1, 1, 0][place % 5]!;

/**
 * Steps 0 and 2 go to the first of the lead's staff and step 1 to the second, so each leading unit
 * needs at least two people.
 */
const inCharge = (lead: UnitCode, step: number) => staffOf(lead)[step % 2]!;

/** The work of an activity, step by step. */
export function tasksOf(ago: number): PlanTask[] {
  // The index of an entry equals its place in activities, which is why the lead's code can be
  // looked up there again.
  return annualPlans(ago).flatMap(({ _id, noiDung, maHoatDong, donViDauMoi, donViPhoiHop }, place) =>
    STEPS.map((name, step): PlanTask => {
      // Counted in days from today, negative for the past, as progressOf expects.
      const start = startOf(place, ago) + step * STEP;
      const person = inCharge(activities[place]![2], step);
      // activityPlans finds tasks by the start of this id, up to the hyphen after the entry's id;
      // without that hyphen entry 1 would also collect the tasks of entry 10. The people who help
      // are the third and fourth of the staff, so they never coincide with the one in charge.
      return {
        _id: `task-${_id}-${step}`,
        ten: name,
        ...progressOf(start, `${_id} ${step}`, person, step === STEPS.length - 1),
        thoiGianBatDau: onDay(start),
        thoiGianKetThuc: onDay(start + STEP),
        keHoachHoatDongNam: { ten: noiDung, keHoachNam: { maHoatDong, noiDung } },
        caNhanPhuTrach: { nhanSuSsoId: person.ssoId, ten: fullName(person) },
        donViDauMoi,
        donViPhoiHop,
        caNhanPhoiHop: staffOf(activities[place]![2])
          .slice(2, 4)
          .map((one) => ({ ten: fullName(one) })),
      };
    }),
  );
}

/** What is due is done, but for some reports, which are late. Of what begins later, nothing is known yet. */
function progressOf(start: number, name: string, person: Person, isReport: boolean): Partial<PlanTask> {
  // A step that ends today is not due yet: a start of -12 gives 0, a start of -13 gives -1 and is
  // due.
  const isDue = start + STEP < 0;
  if (start > STEP) return { trangThaiCongViec: 'CHUA_THUC_HIEN' };
  // A step under way gets a multiple of ten: a chance of 0.5 gives floor(5.5) = 5, so 50. A due
  // report with a chance of 0.6 or more misses the 100 and falls to the same formula, where 0.7
  // gives 60.
  const tienDoCongViec =
    start > 0 ? 0 : isDue && (!isReport || chance(name) < 0.6) ? 100 : 10 * Math.floor(2 + chance(name) * 7);
  const isDone = tienDoCongViec === 100;
  // Only reports get here, since other due steps are at 100.
  const isLate = isDue && !isDone;
  // Progress also serves as a flag: 0 means no notes, no attachments and no requirement met, while
  // anything between 0 and 100 meets the first requirement only.
  return {
    tienDoCongViec,
    trangThaiCongViec: isDone ? 'DA_HOAN_THANH' : tienDoCongViec ? 'DANG_THUC_HIEN' : 'CHUA_THUC_HIEN',
    thongTinYeuCauCanDat: ['Có kế hoạch được phê duyệt', 'Có biên bản, sản phẩm kèm theo'].map((yeuCauCanDat, i) => ({
      // A review gives them back without ids.
      _id: isDone ? undefined : `${name} ${i}`,
      yeuCauCanDat,
      mucDoHoanThanh: isDone || (tienDoCongViec && !i) ? 'DA_HOAN_THANH' : 'KHONG_HOAN_THANH',
    })),
    thoiGianHoanThanh: isDone ? onDay(start + STEP) : undefined,
    ketLuanTienDo: isDone ? 'Hoàn thành đầy đủ yêu cầu' : undefined,
    // Titles of documents; the upload of another one failed.
    urlsDinhKem: tienDoCongViec ? [null as never, 'Minh chứng thực hiện công việc'] : undefined,
    ghiChuTienDoCongViec: tienDoCongViec
      ? [
          {
            thoiGian: inDays(start, 9),
            trangThaiTienDoCongViec: 'DUNG_TIEN_DO',
            noiDungGhiChu: 'Đã bắt đầu thực hiện theo kế hoạch',
            tenNguoiDienTienDo: fullName(person),
            maNguoiDienTienDo: codeOf(person),
          },
          ...(isLate
            ? [
                {
                  thoiGian: inDays(start + STEP, 16),
                  trangThaiTienDoCongViec: 'CHAM_TIEN_DO' as const,
                  soNgayChamTienDo: 5,
                  noiDungGhiChu: 'Chờ ý kiến của đơn vị phối hợp',
                  tenNguoiDienTienDo: fullName(person),
                  maNguoiDienTienDo: codeOf(person),
                },
              ]
            : []),
        ]
      : [],
  };
}

/** How units carry out the entries of a year's plan, with the ids that lists are asked by. */
export const activityPlans = (ago: number, origin: string) =>
  annualPlans(ago).flatMap((keHoachNam, place) =>
    Array.from({ length: planCount(place) }, (_, part): ActivityPlan & { keHoachNamId: string } => ({
      _id: `${keHoachNam._id}-${part}`,
      keHoachNamId: keHoachNam._id,
      keHoachNam: { ...keHoachNam, url: documentAt(origin, 'Kế hoạch chuyên môn') },
      dotKeHoachNamId: roundId(ago),
      ten: part ? `${keHoachNam.noiDung} (đợt 2)` : keHoachNam.noiDung,
      soKeHoachHoatDong: `${place + 1}${part}/KH-${activities[place]![2]}`,
      trangThai: ago ? STATES[0] : STATES[(place + part) % STATES.length],
      mucTieuYeuCau: '<p>Hoàn thành <b>đúng tiến độ</b>, bảo đảm chất lượng theo quy định.</p>',
      thoiGianDiaDiemThanhPhan: `Tháng ${keHoachNam.tuThang} - ${keHoachNam.denThang}, cơ sở Hà Đông`,
      phanCongNhiemVu: '<ul><li>Trưởng đơn vị: phụ trách chung</li><li>Giảng viên: thực hiện</li></ul>',
      danhSachCongViecCuThe: tasksOf(ago)
        .filter(({ _id }) => _id.startsWith(`task-${keHoachNam._id}-`))
        .map((task) => ({ ...task, yeuCauCanDat: task.thongTinYeuCauCanDat?.[0]?.yeuCauCanDat })),
      danhSachDuToanKinhPhi: keHoachNam.maNguonKinhPhi?.length ? budget(origin) : [],
    })),
  );

/**
 * Used for funded entries only. The lines differ on purpose in what they fill in: 2 at 1,500,000,
 * a unit of its own spelled out beside KHAC, a bare name without numbers, and a quantity of 0 that
 * makes the rate of 2,000,000 count for nothing.
 */
const budget = (origin: string): BudgetEstimateLine[] => [
  {
    hoatDong: 'Thù lao báo cáo viên',
    donViTinh: 'NGUOI',
    soLuong: 2,
    dinhMuc: 1_500_000,
    tienDoHoanThanh: 'Sau khi kết thúc',
    chungTuYeuCau: 'Hợp đồng, giấy biên nhận',
    tepDinhKem: documentAt(origin, 'Định mức chi'),
  },
  { hoatDong: 'Nước uống, tài liệu', donViTinh: 'KHAC', donViTinhKhac: 'Buổi', soLuong: 3, dinhMuc: 250_000 },
  { hoatDong: 'Chi phí phát sinh' },
  {
    hoatDong: 'Thuê hội trường',
    donViTinh: 'NGAY',
    soLuong: 0,
    dinhMuc: 2_000_000,
    ghiChu: 'Dùng hội trường của trường',
  },
];
