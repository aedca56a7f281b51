/*
 * Defines what students and staff can declare as evidence for conduct points, seeds each student's
 * declarations and adds up what they bring. A declaration names its kind and its round; the kind
 * leads to a question of the conduct sheet, and the round decides which sheet it counts for. The
 * state is worked out from the time when it is read, so a pending declaration starts to count
 * without anything being written.
 */
import { EKieuDuLieu } from '@/core/constants/formFields';
import { textOptions } from '@/core/constants/options';
import type { EvidenceConfig, EvidenceDeclaration } from '@/network/records/conductScores';
import { collection } from '../collections';
import { inDays, isOver } from '../dates';
import { conductQuestions } from './conductForm';
import { isNewcomer, known } from './people';
import { semester } from './semesters';

const { TEXT, NUMBER, BOOLEAN, DATE, HOUR, FILE, DANHMUC, CAN_BO, TABLE } = EKieuDuLieu;

/**
 * One field definition shared by several kinds, so changing it changes them all.
 */
const proof = { ma: 'minhChung', ten: 'Giấy chứng nhận', kieuDuLieu: FILE };

/**
 * A kind gives either a fixed number of points or a list of levels to choose from. The ma of a
 * field is the key under which its value is kept in thongTinKhaiBao, and truongThongTinLienQuan
 * refers to another field by its ma, so renaming one means changing the seeded declarations and
 * such references as well.
 */
const kinds: EvidenceConfig[] = [
  {
    _id: 'evidence-blood',
    tenMinhChung: 'Hiến máu nhân đạo',
    diemQuyDoi: 5,
    danhSachCauHinhMinhChung: [
      { ma: 'ngay', ten: 'Ngày hiến máu', kieuDuLieu: DATE },
      { ma: 'diaDiem', ten: 'Địa điểm', kieuDuLieu: TEXT },
      proof,
    ],
  },
  {
    _id: 'evidence-volunteering',
    tenMinhChung: 'Tham gia chiến dịch tình nguyện, hoạt động vì cộng đồng do Đoàn trường tổ chức',
    isDanhMucDiemQuyDoi: true,
    tenDanhMucQuyDoi: 'Mức độ tham gia',
    danhMucDiemQuyDoi: [
      { tieuDe: 'Một buổi', diemQuyDoi: 2 },
      { tieuDe: 'Cả chiến dịch', diemQuyDoi: 4 },
      { tieuDe: 'Ban tổ chức', diemQuyDoi: 5 },
    ],
    danhSachCauHinhMinhChung: [
      { ma: 'tenHoatDong', ten: 'Tên hoạt động', kieuDuLieu: TEXT },
      { ma: 'soBuoi', ten: 'Số buổi tham gia', kieuDuLieu: NUMBER },
      { ma: 'tapTrung', ten: 'Buổi đầu bắt đầu lúc', kieuDuLieu: HOUR },
      {
        ma: 'congViec',
        ten: 'Công việc đã làm',
        kieuDuLieu: DANHMUC,
        laDangMang: true,
        data: textOptions(['Hậu cần', 'Truyền thông', 'Dạy học', 'Dọn dẹp vệ sinh']),
      },
      { ma: 'phuTrach', ten: 'Cán bộ phụ trách', kieuDuLieu: CAN_BO },
      { ma: 'laTruongNhom', ten: 'Là trưởng nhóm', kieuDuLieu: BOOLEAN },
      {
        ma: 'soThanhVien',
        ten: 'Số thành viên của nhóm',
        kieuDuLieu: NUMBER,
        truongThongTinLienQuan: 'laTruongNhom',
        giaTriLienQuan: true,
      },
      {
        ma: 'cacBuoi',
        ten: 'Các buổi tham gia',
        kieuDuLieu: TABLE,
        danhSachCot: [
          { ma: 'ngay', ten: 'Ngày', kieuDuLieu: DATE },
          { ma: 'noiDung', ten: 'Nội dung', kieuDuLieu: TEXT },
        ],
        danhSachCotHienThi: [],
      },
      proof,
    ],
  },
  {
    _id: 'evidence-contest',
    tenMinhChung: 'Giải thưởng học thuật, nghiên cứu khoa học',
    isDanhMucDiemQuyDoi: true,
    tenDanhMucQuyDoi: 'Cấp của giải thưởng',
    danhMucDiemQuyDoi: [
      { tieuDe: 'Cấp khoa', diemQuyDoi: 1 },
      { tieuDe: 'Cấp trường', diemQuyDoi: 2 },
      { tieuDe: 'Cấp cụm trường', diemQuyDoi: 2 },
      { tieuDe: 'Cấp quốc gia', diemQuyDoi: 4 },
    ],
    danhSachCauHinhMinhChung: [
      { ma: 'tenGiai', ten: 'Tên cuộc thi hoặc đề tài', kieuDuLieu: TEXT },
      {
        ma: 'vaiTro',
        ten: 'Vai trò',
        kieuDuLieu: DANHMUC,
        data: textOptions(['Cá nhân', 'Trưởng nhóm', 'Thành viên']),
      },
      proof,
    ],
  },
  { _id: 'evidence-event', tenMinhChung: 'Tham gia sự kiện', dungChoSuKien: true },
  { _id: 'evidence-adviser', tenMinhChung: 'Cố vấn học tập tiêu biểu', doiTuongNhap: ['CAN_BO'] },
];

/**
 * The kind is spread after the defaults, so its own values win: the adviser kind stays with CAN_BO
 * and the event kind keeps dungChoSuKien true, while blood donation gets SINH_VIEN and false.
 */
export const evidenceKinds = kinds.map((kind): EvidenceConfig => ({
  doiTuongNhap: ['SINH_VIEN'],
  dungChoSuKien: false,
  ...kind,
}));

/** The question of the conduct sheet that the points go to. */
const questions: Record<string, string> = {
  'evidence-blood': 'conduct-volunteering',
  'evidence-volunteering': 'conduct-volunteering',
  'evidence-contest': 'conduct-research',
};

/**
 * Sheets are stored under this key and declarations carry it, so both have to take it from here to
 * match. Zero is the running semester, 1 the one before.
 */
export const conductRound = (ago: number) => `conduct-${semester(ago).code}`;

/** A declaration as it is kept. The seeded ones name their documents, which get an address when they are told. */
export type KeptDeclaration = EvidenceDeclaration & { documents?: string[] };

export const declarations = collection((owner): KeptDeclaration[] => {
  // Staff who don't study have no conduct sheet to bring points to, and newcomers start with
  // nothing.
  if (!owner.study || isNewcomer(owner)) return [];
  // Fills in what the seeded declarations share; whatever is in more wins, as the refused contest
  // shows. The id is made of kind and round, so a second declaration of the same kind in one round
  // would need another id.
  const of = (kind: string, ago: number, day: number, more: Partial<KeptDeclaration>): KeptDeclaration => ({
    _id: `${kind}-${ago}`,
    cauHinhMinhChungId: kind,
    dotChamDiemId: conductRound(ago),
    trangThai: 'Duyệt',
    createdAt: inDays(day, 20, 15),
    ...more,
  });
  // With these, the running round gets 4 points for conduct-volunteering and none for the refused
  // contest, and the round before gets 5 for the blood donation.
  return [
    of('evidence-volunteering', 0, -9, {
      diemQuyDoi: 4,
      thongTinKhaiBao: {
        tenHoatDong: { value: 'Dọn rác bờ sông cùng Câu lạc bộ Xanh' },
        soBuoi: { value: 2 },
        tapTrung: { value: inDays(-18, 7) },
        congViec: { value: ['Hậu cần', 'Dọn dẹp vệ sinh'] },
        phuTrach: { value: known('gv001').ssoId },
        laTruongNhom: { value: true },
        soThanhVien: { value: 5 },
        cacBuoi: {
          value: [
            { ngay: inDays(-18), noiDung: 'Dọn rác' },
            { ngay: inDays(-11), noiDung: 'Trồng cây' },
          ],
        },
      },
      documents: ['Giấy chứng nhận tình nguyện', 'Danh sách tham gia'],
    }),
    of('evidence-contest', 0, -4, {
      trangThai: 'Không duyệt',
      diemQuyDoi: 2,
      thongTinKhaiBao: { tenGiai: { value: 'Lập trình sinh viên VUXA' }, vaiTro: { value: 'Thành viên' } },
      // The upload had failed.
      documents: [],
    }),
    of('evidence-blood', 1, semester(1).start + 70, {
      trangThai: 'Xác nhận',
      diemQuyDoi: 5,
      thongTinKhaiBao: { ngay: { value: inDays(semester(1).start + 68) }, diaDiem: { value: 'Nhà văn hoá sinh viên' } },
      documents: ['Giấy chứng nhận hiến máu'],
    }),
  ];
});

/** The office looks at a declaration a minute after it came. */
export const stateOf = ({ trangThai, createdAt = '' }: EvidenceDeclaration) =>
  trangThai === 'Chờ xử lý' && isOver(createdAt, 1) ? 'Duyệt' : trangThai;

/**
 * Admits undefined in its type so that a declaration without a state can be looked up; it isn't
 * found and doesn't count.
 */
const accepted = new Set<string | undefined>(['Duyệt', 'Xác nhận']);

/** What the approved declarations of a round bring, by question of the conduct sheet: at most what each allows. */
export function evidencePoints(own: EvidenceDeclaration[], round: string) {
  // Questions that got no accepted declaration are absent here rather than zero.
  const points: Record<string, number> = {};
  for (const declaration of own) {
    // Kinds without an entry in the table above, such as evidence-event, find no question and are
    // skipped below.
    const question = conductQuestions.find(({ _id }) => _id === questions[declaration.cauHinhMinhChungId ?? '']);
    if (!question || declaration.dotChamDiemId !== round || !accepted.has(stateOf(declaration))) continue;
    const { _id, gioiHanTrenTuyenTinh = 0 } = question;
    // The cap is applied after each addition. Three declarations worth 5 for conduct-volunteering,
    // which allows 10, go 5, 10 and then 10 instead of 15. A declaration without points adds
    // nothing.
    points[_id] = Math.min((points[_id] ?? 0) + (declaration.diemQuyDoi ?? 0), gioiHanTrenTuyenTinh);
  }
  return points;
}
