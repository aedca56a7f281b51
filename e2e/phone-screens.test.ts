/*
 * Opens the screens of the phone app on Android and iOS, and checks that each shows its data
 * without errors. The table below lists walks for three users; `visitAs` signs one of them in on a
 * phone of its own, goes through that user's walks and returns the keys of the screens opened. The
 * test at the end puts the keys of all users together and compares them with every key the phone
 * knows. Records handed to screens are built first, mostly from the gateway's own data, so that
 * their ids and names fit what it answers.
 */
import { bonusOf } from '../gateway/data/bonusPoints';
import { studiedBy, taughtBy } from '../gateway/data/classes';
import { groupCode, groups } from '../gateway/data/groups';
import { known } from '../gateway/data/people';
import { lessonsFor } from '../gateway/data/timetable';
import { startPhone } from './support/phone/startPhone';

/**
 * How somebody comes to a screen: the key of the first, what they press from there on, and what then has to show. What
 * stands in brackets is waited for on the way. Few screens that nothing leads to, or only a form of the gateway, are
 * handed a record.
 */
type Visit = string | [path: string, params: object];

const student = known('sv001');
/**
 * The name and code of this course are what a walk through the planned timetable looks for. If the
 * student had no lesson, the text would read `undefined (undefined)` and the walk would fail.
 */
const [firstLesson] = lessonsFor(student, studiedBy(student, 0));
/**
 * The class that the parameters below refer to, by its code or its id. Student and lecturer walks
 * share it, so it must be one that both can see.
 */
const [held] = taughtBy(known('gv001'), 0);
/**
 * The first student of the class who has bonus points, as the screen about a single student is
 * expected to show them.
 */
const rewarded = held?.students.find(({ ssoId }) => bonusOf(held.id, ssoId));
const advised = groupCode(groups.third);
/**
 * The key `ten` ties three things together: the column's `ma`, the list of columns to show, and
 * the value in `dataInit` when the table is viewed. Changing it in one place would leave the
 * column without its value.
 */
const column = { ma: 'ten', ten: 'Tên học phần', kieuDuLieu: 'Chữ' };
const table = { ma: 'hocPhan', danhSachCot: [column], danhSachCotHienThi: ['ten'] };
/**
 * A single text field, handed to two forms that draw whatever fields they are given; its label is
 * what then has to show.
 */
const field = { _id: 'ten', type: 'TEXT_INPUT', label: 'Tên người thân' };
const member = { ma: 'SV001', ten: 'Nguyễn Văn An' };

/**
 * Walks by username. Taken together they have to open every screen the phone knows, so a new
 * screen needs a walk here, unless one already passes through it. The texts must match what the
 * gateway serves to that user, as a screen may show a student and a lecturer different things.
 */
const visits: Record<string, Visit[]> = {
  sv001: [
    'WELCOME > Xin chào, Nguyễn Văn An!',
    'SEARCHSCREEN > Tìm kiếm chức năng',
    'TRANGCANHAN > SV001',
    'QRSCANNER > Quét mã QR',
    'CHATBOT > Bạn muốn hỏi gì?',
    'GIOITHIEU > Giới thiệu về VUXA',
    'THOIKHOABIEUV2 > Thêm mới > Tên sự kiện',
    'THIETLAPMAULICH > Họp lớp',
    'LICHTHI > Phòng thi',
    'LICHTUANHOCVIEN > Lịch nghỉ > Số lượng ngày nghỉ',
    'LICHSINHNHAT > Giảng viên',
    'LOPTINCHI > Cơ sở dữ liệu > Thông tin sinh viên > Bùi Phương Anh',
    'LOPTINCHI > Cơ sở dữ liệu > Kết quả học tập > Chuyên cần (10%)',
    'LOPTINCHI > Cơ sở dữ liệu > Đề cương học phần > Database Systems',
    'LOPTINCHI > Cơ sở dữ liệu > Tiến trình môn học > Trực tiếp > Tiêu đề bài học',
    'LOPTINCHI > Cơ sở dữ liệu > Thông báo > Chia nhóm làm bài tập lớn > Người gửi: Trần Thị Hương',
    ['LOPTHUCHANH > Cơ sở dữ liệu', { infoClass: { ten: held?.code } }],
    ['GUITHONGBAO > Chia nhóm làm bài tập lớn > Người gửi: Trần Thị Hương', { item: { id: held?.id } }],
    ['LICHSUDIEMDANH > Vắng', { data: { soBuoiVang: [{ trang_thai: 'Vắng' }] } }],
    'LOPHANHCHINHSV > SV001',
    'THONGBAO > Lịch học hôm nay > Trân trọng thông báo.',
    'TINTUCV2 > Việc làm',
    'TINTUC > Mở đăng ký học phần học kỳ tới > Khung giờ đăng ký',
    'TINTUC > Lọc > Đời sống sinh viên',
    'FILTERTINTUCV2 > Đời sống sinh viên',
    'DANHSACHTINTUCV2 > Tin tức',
    ['CHITIETTINTUCV2 > Ngày hội việc làm', { content: { title: { rendered: 'Ngày hội việc làm' } } }],
    'DALUU > Cuộc thi tìm hiểu lịch sử nhà trường',
    'SUKIENTHAMGIA > Tuần sinh hoạt công dân giữa khoá',
    'VANBANHUONGDAN > Quy chế đào tạo trình độ đại học > Xem tệp đính kèm > Xem chi tiết',
    `DANGKYTINCHI > Lịch học dự kiến > ${firstLesson?.held.course.name} (${firstLesson?.held.course.code})`,
    'DANGKYTINCHISINHVIEN > Lập trình web > Lớp đã hết chỗ',
    'DANGKYTINCHISINHVIEN > Lịch học dự kiến > Hôm nay',
    'KETQUAHOCTAPMAIN > Mạng máy tính',
    'MAYTINHTHONGMINH > Dự kiến điểm',
    'THACMACDIEMLTC > Đã trả lời',
    'TIENTRINHHOCTAP > Chương trình đào tạo > Học phần tự chọn chuyên sâu > Phát triển trò chơi điện tử',
    'XETTOTNGHIEP > Ngoại ngữ > Chứng chỉ của tôi',
    'DIEMRENLUYEN > Phiếu điểm rèn luyện > Chấm điểm ngay > Tổng: ',
    'DIEMRENLUYEN > Khai báo minh chứng > Hiến máu nhân đạo > Thêm mới > Ngày hiến máu',
    'KHAOSATTRUCTUYEN > Góp ý về ứng dụng của trường > Câu 1: Ứng dụng có dễ dùng không?',
    'SUKIENDATHAMGIA > Ngày hội việc làm VUXA > Điền khảo sát > Gửi',
    'CAUHOITHUONGGAP > Lọc > Học phí',
    'THEMDONPHANHOI > Lịch sử phản hồi > Em muốn hỏi khi nào có giấy xác nhận vay vốn ạ? > Xem chi tiết > Số bản cần cấp',
    'KYTUCXA > Đăng ký ký túc xá > Thêm mới > Khoá',
    'KHAIBAOQUYTRINH > Cấp bảng điểm > Số bản cần cấp',
    'THUVIEN > Thời gian bắt đầu',
  ],
  gv001: [
    `LOPHANHCHINHGV > ${advised} > Thông báo > Tạo thông báo > Nội dung chi tiết`,
    [`THONGTINCHUNGLOPHC > ${advised}`, { item: { ten: advised } }],
    ['THONGTINCHUNGSV > Nguyễn Văn An', { dataLopHC: { danhSachSinhVien: [{ sinhVien: { firstName: member.ten } }] } }],
    ['THONGTINSINHVIENLHC > Nguyễn Văn An', { listHS: [member] }],
    ['CHITIETDIEMCONG > Nguyễn Văn An', { diemInfor: { name: member.ten } }],
    'LOPTINCHI > Cơ sở dữ liệu > Thông tin sinh viên > Tổng điểm cộng',
    ['THONGTINSINHVIEN > Điểm cộng', { idLHP: held?.id, sinhVien: { sinhVienSsoId: rewarded?.ssoId } }],
    'LOPTINCHI > Cơ sở dữ liệu > Kết quả học tập > Không đủ ĐKDT',
    'LOPTINCHI > Cơ sở dữ liệu > Tiến trình môn học > Trực tiếp > Chức năng khác > Nội dung chuẩn bị > Bài học',
    'LOPTINCHI > Cơ sở dữ liệu > Tiến trình môn học > Trực tiếp > Chức năng khác > Đăng ký dạy bù > Ngày dạy bù',
    'LICHSUDAYBU > Lịch dạy bù',
    'ADDNEWCALENDAR > Nội dung công việc',
    'QUYDOIGIOGIANG > 1 > Cách tính giờ',
    'THONGKEGIOGIANG > Tổng giờ giảng',
    'TOCHUCNHANSU > Hồ sơ nhân sự > Chức năng khác > Chỉnh sửa > (Gửi ngay) > Thông tin cơ bản > Tình trạng hôn nhân',
    'HOSONHANSU > Chức năng khác > Chỉnh sửa > (Gửi ngay) > Đào tạo, bồi dưỡng > Sở trường công tác',
    'GUIBANCHINHSUA > Chọn file minh chứng',
    'QUATRINHCONGTACTABLE > Loại quyết định',
    'KYLUATTABLE > Hình thức kỷ luật',
    'DIENBIENLUONGTABLE > Từ ngày',
    'DIENBIENPHUCAPTABLE > Loại phụ cấp',
    'DIENBIENKHOANTABLE > Loại khoán',
    'DIENBIENPHUCAPTANGTHEMTABLE > Loại phụ cấp tăng thêm',
    'VITRICHUCDANHTABLE > Là đơn vị chính',
    'VITRIQUYHOACHTABLE > Thêm mới',
    'DOITUONGCHINHSACHTABLE > Ghi chú',
    'GIADINHMETABLE > Hộ khẩu thường trú',
    'GIADINHVOTABLE > Người phụ thuộc',
    'HOCHAMTABLE > Năm đạt được',
    'TRINHDODAOTAOTABLE > Văn bằng được cấp',
    'LYLUANCHINHTRITABLE > Thêm mới',
    'QUANLYHANHCHINHTABLE > Thêm mới',
    'QUANLYNHANUOCTABLE > Thêm mới',
    'NGOAINGUTABLE > Khung năng lực ngoại ngữ',
    'TINHOCTABLE > Trình độ tin học',
    'QUOCPHONGANNINHTABLE > Cơ sở đào tạo',
    'QUATRINHDTBDTABLE > Nước đi học',
    'KHENTHUONGTABLE > Phương thức khen thưởng',
    ['THEMMOITCNS > Tên người thân', { type: 'MOI_QUAN_HE_BAN_THAN', relatedElement: [field] }],
    'HOPDONG > Hợp đồng làm việc không xác định thời hạn > Bên B: Người lao động',
    'DANHGIACANHAN > Trưởng đơn vị gửi kết quả trước khi đợt đánh giá kết thúc > Tiếp tục > Ngày sinh',
    'DANHGIADONVI > Chờ đánh giá của đơn vị > Điểm tự đánh giá',
    ['PHIEUTONGHOPKETQUA > Hoàng Thị Trang', { dsNhanSu: [{ ssoId: 'gv101', hoTen: 'Hoàng Thị Trang' }], idDot: '' }],
    'KEKHAITAISAN > Chưa kê khai > Thông tin mô tả về tài sản > Thêm mới > Lưu',
    'CONGVIEC > Lập kế hoạch và phân công (HTTT-01) > Lịch sử tiến độ công việc > Đúng tiến độ',
    'KEHOACHHOATDONG > Kế hoạch năm > Tên lĩnh vực chung',
    'DSKEHOACHHOATDONG > Rà soát chương trình đào tạo ngành Công nghệ thông tin > Mã hoạt động',
    'BANGCHAMCONG > Lương theo thời gian',
    'BANGLAMTHEMGIO > 08:00',
    'QUATRINHCUDICONGTAC > Đại học Kyoto',
    'QUATRINHCUDIDTBD > Cá nhân tự đi > Thêm mới > Loại bồi dưỡng',
    'QUANLYKHOAHOCV2 > Tổng quan > Giờ chuẩn nghiên cứu khoa học',
    'SANPHAMHOATDONG > Bài báo khoa học > Early detection of students at risk of dropping out > Scopus Q1',
    'SANPHAMHOATDONG > Bài báo khoa học > Chỉnh sửa > Tháng xuất bản',
    'ADDMEMBERNCKH > Giờ chuẩn NCKH',
    'SEARCHTCNSCANBO > Hoàng Đức Minh',
    'SEARCHQLDTSINHVIEN > Nguyễn Văn An',
    'SEARCHNS > Hoàng Đức Minh',
    'THEMMOINS > Đơn vị công tác',
    'THEMMOIMC > Tên minh chứng',
    ['THEMMOILYLICH > Năm cấp', { id: 'noiDungVanBang' }],
    // The research service, where the works would come from, isn't there.
    ['ADDFROMLIB > Thử lại', { id: 'congTrinhChuYeu' }],
    ['THEMMOITABLE > Tên người thân', { relatedElement: [field] }],
    ['ADDTABLE > Tên học phần', { item: table }],
    ['VIEWTABLE > Giải tích 1', { item: table, dataInit: { ten: 'Giải tích 1' } }],
    'COSOVATCHAT > Tài sản, vật tư > Máy chiếu > Số hiệu TSCĐ',
    'KIEMKETAISAN > Kiểm kê định kỳ > A2-401 > Tình trạng hiện tại:',
  ],
  ph001: ['CONGNO > Phải thanh toán > Thanh toán > Tạo lệnh thanh toán > Mã thanh toán', 'GALLERY > kit'],
};

/**
 * Starts a phone, signs the user in and goes through the walks one by one, each from the home
 * screen. The first walk that fails throws and ends the whole visit. The result holds the screens
 * opened, including those met on the way, and all keys there are.
 */
async function visitAs(username: string, system: 'android' | 'ios') {
  const phone = await startPhone(system, username);
  const visit = async (path: string, params?: object) => {
    // `LOPTINCHI > Cơ sở dữ liệu > Đề cương học phần > Database Systems` opens LOPTINCHI, presses
    // the two labels in the middle and then waits for the last text.
    const [screen = '', ...labels] = path.split(' > ');
    const shown = labels.pop() ?? '';
    await phone.open(screen, params);
    for (const label of labels) {
      // Only a label that stands wholly in brackets is waited for: `(Gửi ngay)` gives `Gửi ngay`.
      // `Lập kế hoạch và phân công (HTTT-01)` doesn't begin with a bracket, so `exec` returns
      // null, `awaited` stays undefined and the label is pressed as it is.
      const [, awaited] = /^\((.+)\)$/.exec(label) ?? [];
      await (awaited ? phone.see(awaited) : phone.press(label));
    }
    await phone.see(shown);
    // Checked after the last text has shown, so that errors from loading the data count as well.
    // The path stands on both sides and can't differ; it is there so that a failure names the walk
    // it happened on.
    expect({ path, loose: phone.looseTexts(), errors: phone.errors }).toEqual({ path, loose: [], errors: [] });
    // The next walk opens its screen from home, not on top of what this one has left.
    await phone.goHome();
  };

  try {
    await phone.press('Đăng nhập với VUXA Tavlo');
    // This user has to choose a person after signing in before the tabs appear; the others come to
    // them directly.
    if (username === 'ph001') await phone.press('Nguyễn Thị Bình');
    await phone.see('Cá nhân');
    // A plain string is a walk without parameters; a pair is spread into path and parameters. They
    // run in turn because they share one phone.
    for (const one of visits[username] ?? []) await (typeof one === 'string' ? visit(one) : visit(...one));
    // Both lists are read before `finally` closes the phone.
    return { opened: phone.opened(), all: phone.keys() };
  } finally {
    // Closes the phone after a failed walk too, so that it doesn't live on beside the other
    // system's run.
    phone.close();
  }
}

// The two systems run side by side, each with phones of its own. Within a system the users follow
// one another, so the time limit has to cover the walks of all three.
it.concurrent.each(['android', 'ios'] as const)(
  'on %s every screen opens and shows its data',
  async (system) => {
    const people = [];
    for (const username of Object.keys(visits)) people.push(await visitAs(username, system));
    // A screen counts as opened whoever opened it: a student never sees some of the lecturers'
    // screens, and the other way round.
    const opened = people.flatMap((person) => person.opened);
    // The full list of keys is taken from the first user. What remains after the filter are
    // screens that no walk has reached, so a failure names them: with keys A, B and C, of which A
    // and C were opened, it shows B.
    expect(people[0]?.all.filter((key) => !opened.includes(key))).toEqual([]);
  },
  300_000,
);
