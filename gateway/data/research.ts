/*
 * Builds sample research declarations for one unit's staff in the shape of the app's network
 * records. A hand-written list of short entries is set around the first three people of the unit,
 * and each entry is then expanded with its members, its form values and the settings of its kind
 * from researchTypes. Those settings decide whether points are shown and whether hours and points
 * go into conversion requests. A declaration is listed under its first member only, so co-authors
 * don't get it in their own list, and the unit's list is the sum of its people's lists.
 */
import { ELoaiCanBo, ETrangThaiSanPham } from '@/core/constants/research';
import type { ConversionRequest, ResearchDeclaration, ResearchMember } from '@/network/records/research';
import { collection } from '../collections';
import { onDay } from '../dates';
import { fullName, type Person, staffOf } from './people';
import { codeOf, emailOf, unitRecord } from './records';
import { type ResearchKind, researchTypes } from './researchTypes';
import { semester } from './semesters';

/**
 * Each of these five states is held by at least one work of the first person in works(), so a
 * single list shows them all.
 */
const { CHUA_TIEP_NHAN, DUYET, KHONG_DUYET, CHINH_SUA_LAI, DA_CHINH_SUA_LAI } = ETrangThaiSanPham;

/** The newest first; nothing was declared in the third one yet. */
export const researchYears = () =>
  [0, 1, 2].map((ago) => {
    // In the school year 2026 the entries start in 2026, 2025 and 2024. The position in the list
    // equals the number of years ago, and declarationOf relies on that when it indexes by
    // yearsAgo.
    const year = semester(0).year - ago;
    // The id holds the year in which the school year starts, as in research-2026 for 2026 - 2027.
    // Declarations repeat it as dotId and namHocId, so they must take it from here.
    return { _id: `research-${year}`, tenNamHoc: `${year} - ${year + 1}` };
  });

/**
 * A plain string stands for somebody outside the staff, who has no Person record. The order of the
 * parts matters, because declarationOf reads hours at index 2 and points at index 3.
 */
type Share = [who: Person | string, role: string, hours: number, points?: number];

/**
 * A short form of a declaration. It leaves out what declarationOf can work out by itself: the ids,
 * the number of members, the declarer's name and the conversion requests.
 */
type Work = {
  /**
   * The kind also fixes which codes fit in values and which roles fit in members. The compiler
   * checks neither, so compare them by hand with the form in researchTypes.
   */
  kind: ResearchKind;
  /**
   * An index into researchYears, so only 0, 1 and 2 work. The year isn't derived from time: a work
   * dated 430 days back counts for last year because it says 1 here.
   */
  yearsAgo: number;
  state: ResearchDeclaration['trangThaiSanPham'];
  /** The form's values by code. Files stand by their title. */
  values: Record<string, unknown>;
  /**
   * Kinds with a timelineLabel take one moment, those with a startLabel and an endLabel take a
   * span. The review kind has neither, so its work leaves this out.
   */
  time?: { timeline: string } | { start: string; end?: string };
  /** Who declares it comes first. */
  members: Share[];
  /** Null stands where a file never arrived. */
  evidence?: (string | null)[];
  /** The members' own hours are 0, as in older declarations: only the year's count has them. */
  isOlder?: boolean;
};

/**
 * The first three people of the unit must exist, since memberOf reads their fields. The first
 * declares all but the last work, which is the second person's. The position in this list becomes
 * the id, so the last of the 14 is work-14 whoever owns it, and an entry put in the middle shifts
 * the ids after it. Add new works at the end to keep the ids stable.
 */
function works(): Work[] {
  const [head, deputy, colleague] = staffOf('HTTT') as [Person, Person, Person];
  return [
    {
      kind: 'article',
      yearsAgo: 0,
      state: CHUA_TIEP_NHAN,
      values: {
        ten: 'Nhận dạng chữ viết tay tiếng Việt bằng mạng nơ-ron tích chập',
        tapChi: 'Tạp chí Khoa học và Công nghệ VUXA',
        xepHang: 'Trong nước',
        toanVan: ['Nhận dạng chữ viết tay'],
      },
      time: { timeline: onDay(-40) },
      members: [
        [head, 'Tác giả chính', 60, 0.5],
        [deputy, 'Đồng tác giả', 30, 0.25],
        ['Lê Hoài Nam', 'Đồng tác giả', 10, 0.25],
      ],
      evidence: ['Biên bản chia giờ', null, 'Xác nhận của các đồng tác giả'],
    },
    {
      kind: 'article',
      yearsAgo: 0,
      state: DUYET,
      values: {
        ten: 'Early detection of students at risk of dropping out',
        tapChi: 'Journal of Learning Analytics',
        xepHang: 'Scopus Q1',
        toanVan: ['Early detection', 'Acceptance letter'],
      },
      time: { timeline: onDay(-95) },
      members: [
        [head, 'Tác giả chính', 240, 1.5],
        [colleague, 'Tác giả liên hệ', 120, 0.5],
      ],
      evidence: ['Biên bản chia giờ'],
    },
    {
      kind: 'article',
      yearsAgo: 0,
      state: CHINH_SUA_LAI,
      values: {
        ten: 'Khai phá dữ liệu phản hồi của sinh viên',
        tapChi: 'Tạp chí Tin học và Điều khiển học',
        xepHang: 'Trong nước',
        // A single file may stand by itself.
        toanVan: 'Khai phá dữ liệu phản hồi',
      },
      time: { timeline: onDay(-70) },
      members: [[head, 'Tác giả chính', 80, 0.75]],
    },
    {
      kind: 'book',
      yearsAgo: 0,
      state: DUYET,
      values: {
        ten: 'Giáo trình Cấu trúc dữ liệu và giải thuật',
        nhaXuatBan: 'Nhà xuất bản VUXA',
        coISBN: true,
        isbn: '978-604-0-00001-2',
        soTrang: '312',
      },
      time: { timeline: onDay(-60) },
      members: [
        [head, 'Chủ biên', 150],
        [deputy, 'Thành viên', 90],
      ],
      evidence: ['Quyết định phân công biên soạn'],
    },
    {
      kind: 'patent',
      yearsAgo: 0,
      state: DA_CHINH_SUA_LAI,
      values: {
        ten: 'Thiết bị điểm danh bằng khuôn mặt dùng cho phòng học không có mạng',
        soBang: 'GPHI 2-0001234',
        linhVuc: 'Công nghệ thông tin',
        banScan: ['Bằng độc quyền giải pháp hữu ích'],
      },
      time: { timeline: onDay(-30) },
      members: [[head, 'Tác giả', 200, 1]],
    },
    {
      kind: 'project',
      yearsAgo: 0,
      state: DUYET,
      values: {
        ten: 'Hệ thống cảnh báo cháy dùng mạng cảm biến không dây cho khu ký túc xá',
        cap: 'Bộ',
        kinhPhi: '450',
        tienDo: [
          { noiDung: 'Khảo sát hiện trạng', han: onDay(-120), ghiChu: 'Đã xong' },
          { noiDung: 'Lắp đặt thử nghiệm', han: onDay(60) },
        ],
      },
      time: { start: onDay(-200), end: onDay(165) },
      members: [
        [head, 'Chủ nhiệm', 0, 1],
        [deputy, 'Thư ký khoa học', 0, 0.5],
        [colleague, 'Thành viên chính', 0, 0.5],
      ],
      evidence: ['Thuyết minh đề tài'],
    },
    {
      kind: 'project',
      yearsAgo: 0,
      state: CHUA_TIEP_NHAN,
      values: {
        ten: 'Trợ lý ảo trả lời câu hỏi của tân sinh viên',
        cap: 'Trường',
        kinhPhi: '0',
        tienDo: [{ noiDung: 'Thu thập câu hỏi', han: onDay(90) }],
      },
      // Nobody has said when it ends.
      time: { start: onDay(-20) },
      members: [[head, 'Chủ nhiệm', 0, 0.5]],
    },
    {
      kind: 'supervision',
      yearsAgo: 0,
      state: KHONG_DUYET,
      values: {
        ten: 'Gợi ý học phần tự chọn',
        hocVien: 'Đỗ Khánh Linh',
        coSo: 'Trường Đại học VUXA',
        daBaoVe: true,
      },
      time: { start: onDay(-260), end: onDay(-50) },
      members: [[head, 'Hướng dẫn chính', 45]],
    },
    {
      kind: 'supervision',
      yearsAgo: 0,
      state: CHUA_TIEP_NHAN,
      // "No" isn't stored here: the student hasn't defended the thesis.
      values: {
        ten: 'Phát hiện gian lận trong thi trực tuyến',
        hocVien: 'Lý Thu Trang',
        coSo: 'Trường Đại học VUXA',
        tienDo: 'Đang viết luận văn',
      },
      time: { start: onDay(-150), end: onDay(60) },
      members: [
        [head, 'Hướng dẫn chính', 30],
        [deputy, 'Hướng dẫn phụ', 15],
      ],
      evidence: ['Quyết định giao đề tài'],
      isOlder: true,
    },
    {
      kind: 'review',
      yearsAgo: 0,
      state: CHUA_TIEP_NHAN,
      values: { noiMoi: 'Tạp chí Tin học và Điều khiển học', thuMoi: ['Thư mời phản biện'] },
      members: [[head, 'Phản biện', 12.5]],
    },
    {
      kind: 'article',
      yearsAgo: 1,
      state: DUYET,
      values: {
        ten: 'Dự báo điểm học phần từ dữ liệu điểm danh',
        tapChi: 'Tạp chí Khoa học và Công nghệ VUXA',
        xepHang: 'Trong nước',
        toanVan: ['Dự báo điểm học phần'],
      },
      time: { timeline: onDay(-430) },
      members: [[head, 'Tác giả chính', 100, 1]],
    },
    {
      kind: 'book',
      yearsAgo: 1,
      state: KHONG_DUYET,
      values: { ten: 'Bài tập Cơ sở dữ liệu', nhaXuatBan: 'Lưu hành nội bộ', coISBN: false, soTrang: '96' },
      time: { timeline: onDay(-400) },
      members: [[head, 'Chủ biên', 40]],
    },
    {
      kind: 'supervision',
      yearsAgo: 1,
      state: DUYET,
      values: {
        ten: 'Tóm tắt văn bản hành chính',
        hocVien: 'Bùi Gia Bách',
        coSo: 'Trường Đại học VUXA',
        daBaoVe: true,
      },
      time: { start: onDay(-620), end: onDay(-420) },
      members: [
        [head, 'Hướng dẫn chính', 30],
        [colleague, 'Hướng dẫn phụ', 15],
      ],
      evidence: ['Quyết định giao đề tài'],
    },
    {
      kind: 'article',
      yearsAgo: 1,
      state: DUYET,
      values: {
        ten: 'So sánh các phương pháp gợi ý học phần',
        tapChi: 'Tạp chí Tin học và Điều khiển học',
        xepHang: 'Trong nước',
        toanVan: ['So sánh các phương pháp'],
      },
      time: { timeline: onDay(-380) },
      members: [[deputy, 'Tác giả chính', 80, 0.75]],
    },
  ];
}

/**
 * Takes the index that map passes as its second argument. An outsider gets an id from that place:
 * the third member of the first article becomes outsider-2. Such an id is unique only within one
 * work, which is enough to match members with their converted hours there. Staff keep their own
 * ssoId, and those without a post get no donVi.
 */
const memberOf = ([who, role]: Share, place: number): ResearchMember =>
  typeof who === 'string'
    ? {
        loai: ELoaiCanBo.NGOAI_HOC_VIEN,
        ssoId: `outsider-${place}`,
        hoVaTen: who,
        maDinhDanh: '',
        danhSachVaiTro: [role],
        donVi: 'Viện Công nghệ thông tin',
      }
    : {
        loai: ELoaiCanBo.TRONG_HOC_VIEN,
        ssoId: who.ssoId,
        hoVaTen: fullName(who),
        maDinhDanh: codeOf(who),
        danhSachVaiTro: [role],
        donVi: who.post && unitRecord(who.post.unit).ten,
        email: emailOf(who),
      };

/**
 * Expands one work. The place is its index in the whole list of works() and not among the owner's
 * works, so that ids of different owners never collide.
 */
function declarationOf(work: Work, place: number) {
  // Without a default for evidence the result would hold undefined where a list is expected. Nulls
  // inside the list are kept, and the cast further down only quiets the compiler about them.
  const { kind, yearsAgo, state, values, time, members, evidence = [], isOlder } = work;
  // The lookup can't fail, because ResearchKind is made of the same keys from which researchTypes
  // builds its ids.
  const type = researchTypes().find(({ _id }) => _id === kind)!;
  const namHocId = researchYears()[yearsAgo]!._id;
  // Keeps the order of members. The code below pairs the two lists by index, so neither may be
  // filtered or sorted alone.
  const people = members.map(memberOf);
  // One request for the work's year, with a figure for each member. The argument is the index in
  // Share: 2 takes the hours, 3 the points, and points left out count as 0. For the older
  // supervision, requests(2) gives 30 and 15, although its members show 0 hours.
  const requests = (share: 2 | 3): ConversionRequest[] => [
    {
      namHocId,
      danhSachKetQuaTinhGioThanhVien: people.map(({ ssoId }, i) => ({ ssoId, tongGio: members[i]![share] ?? 0 })),
      danhSachMinhChung: [],
    },
  ];
  // Kinds counted year by year get no request for hours, and kinds without points get none for
  // points. A project therefore has only the points request, with 1, 0.5 and 0.5 for the first
  // one, while a book has only the hours, 150 and 90. Members of kinds without points lack the
  // tongDiem key altogether.
  return {
    _id: `work-${place + 1}`,
    loaiHinhNckhId: kind,
    dotId: namHocId,
    trangThaiSanPham: state,
    nguoiKhaiBao: { hoVaTen: people[0]?.hoVaTen },
    thongTinKhaiBao: Object.entries(values).map(([ma, value]) => ({ ma, value })),
    soLuongThanhVien: people.length,
    danhSachThanhVien: people.map((member, i) => ({
      ...member,
      // The app sends them as texts.
      tongGio: String(isOlder ? 0 : members[i]![2]),
      ...(type.tinhDiem && { tongDiem: members[i]![3] }),
    })),
    danhSachMinhChung: evidence as string[],
    thongTinThoiGian: { loaiThoiGianThucHien: type.loaiThoiGianThucHien, ...time },
    danhSachYeuCauQuyDoiGio: type.tinhTheoTungNam ? [] : requests(2),
    danhSachYeuCauQuyDoiDiem: type.tinhDiem ? requests(3) : [],
  } satisfies ResearchDeclaration;
}

/** What each member of staff has declared. */
export const declaredWorks = collection((owner): ResearchDeclaration[] =>
  works().flatMap((work, place) => (work.members[0]![0] === owner ? [declarationOf(work, place)] : [])),
);

/** All that a title can be compared with. */
export const worksOfUnit = () => staffOf('HTTT').flatMap((owner) => declaredWorks.of({ owner }));
