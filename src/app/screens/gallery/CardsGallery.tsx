/*
 * Shows sample cards, menus and filters on one scrolling page, each group drawn by its own
 * function. The sample entries at module level are shared: the calendar group shows them as cards
 * and in a modal, and the survey group borrows the times of one. Those times are worked out once,
 * when the module loads, so they do not move while the page stays open.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Calendar } from '@/common/components/calendar/Calendar';
import { ItemCalendar } from '@/common/components/cards/ItemCalendar';
import { ItemKhaoSatTrucTuyen } from '@/common/components/cards/ItemKhaoSatTrucTuyen';
import { TypeNew } from '@/common/components/cards/TypeNew';
import { FilterLHP } from '@/common/components/filters/FilterLHP';
import { SelectHocKy, useSemester } from '@/common/components/filters/SelectHocKy';
import { ViewFilterNB } from '@/common/components/filters/ViewFilterNB';
import { ItemChucNang } from '@/common/components/menu/ItemChucNang';
import { ItemChucNangApp } from '@/common/components/menu/ItemChucNangApp';
import { SelectActionSheet } from '@/common/components/picker/SelectActionSheet';
import { ModalLichHoc } from '@/common/components/schedule/ModalLichHoc';
import { addDays, today } from '@/core/utils/days';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import type { CalendarItem } from '@/network/records/calendar';
import { Button } from '@/platform/kit/Button';

const longName = 'Nhập môn mạng máy tính và truyền thông dữ liệu dành cho sinh viên năm thứ hai';
const nothing = () => {};
/**
 * Gives an ISO string in UTC some hours from now: hour(-1) is 3,600,000 ms ago. It has to stand
 * above the sample entries, which call it while the module is still loading.
 */
const hour = (fromNow: number) => new Date(Date.now() + fromNow * 3_600_000).toISOString();

/** News, calendar entries, surveys, menus and filters: with long names and with no data. */
export default function CardsGallery() {
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <News />
      <Month />
      <Entries />
      <Surveys />
      <Menu />
      <Filters />
    </ScrollView>
  );
}

function News() {
  // The excerpt carries a tag and an entity, as WordPress's rendered fields do, so a card that
  // printed them raw would show it. The picture can't load, because .example is a reserved domain.
  const post = {
    id: 1,
    date: '2024-03-05T08:00:00',
    excerpt: { rendered: `<p>${longName} &amp; những điều cần biết</p>` },
    _embedded: { 'wp:featuredmedia': [{ source_url: 'https://files.example/missing.png' }] },
  };
  // The second card gets nothing but an _id, so it shows how TypeNew copes without title, date or
  // picture.
  return (
    <View style={styles.list}>
      <TypeNew newsWP content={post} title={`Lễ khai giảng &#8211; ${longName}`} onPress={nothing} />
      <TypeNew content={{ _id: '2' }} onPress={nothing} />
      <TypeNew newsWP content={post} title={longName} bigSize onPress={nothing} />
    </View>
  );
}

/**
 * Runs from an hour before loading to an hour after, so it is under way when the page first opens.
 * The exam and the first survey spread this object and take over its times.
 */
const session: CalendarItem = {
  loaiSuKien: 'Lịch học',
  thoiGianBatDau: hour(-1),
  thoiGianKetThuc: hour(1),
  phongHoc: 'A2-305',
  lopHocPhan: { ten: 'INT1340-01', hocPhan: { ten: longName } },
  giangVien: { hoDem: 'Công Tằng Tôn Nữ Hoàng Phương', ten: 'Thanh Nguyên' },
};
/**
 * The spread comes first so that loaiSuKien below replaces the session's. Whatever is not replaced
 * stays, so the exam has both phongHoc 'A2-305' and phong.ten 'B202'.
 */
const exam: CalendarItem = {
  ...session,
  loaiSuKien: 'Lịch thi',
  danhSachHocPhan: [{ ten: longName }, { ten: 'Toán cao cấp' }],
  phong: { ten: 'B202' },
  dieuKienCongNo: 'Chưa đủ',
  dieuKienKetQuaHocTap: 'Đạt',
};
/**
 * Lasts 28 hours, from 2 to 30 hours after loading, so it ends on a later day than it starts
 * whatever the time of day.
 */
const duty: CalendarItem = {
  loaiSuKien: 'Lịch tuần',
  loaiDoiTuong: 'Lịch đơn vị',
  thoiGianBatDau: hour(2),
  thoiGianKetThuc: hour(30),
  noiDungCongViec: `Họp giao ban: ${longName}`,
  chuTri: [{ loaiChuTri: 'Cá nhân', ten: 'Trần Thị Hương' }],
  thanhPhanThamDu: [{ tenDonVi: 'Khoa Công nghệ thông tin', maDonVi: 'CNTT' }],
  taiLieu: [{ url: 'https://files.example/a.pdf' }, { url: 'https://files.example/b.docx' }],
  ghiChu: 'Mang theo máy tính',
};
/**
 * Has a start but no thoiGianKetThuc, the case of an entry without an end.
 */
const personal: CalendarItem = { loaiSuKien: 'Cá nhân', tenSuKien: 'Họp nhóm bài tập lớn', thoiGianBatDau: hour(5) };

/** Two colours for each day, such as morning and afternoon. */
function Month() {
  const [day, setDay] = useState(today());
  // Keyed by tomorrow and the day after, counted from today and not from the picked day, so the
  // marks stay put when the choice moves. 'transparent' keeps the first place empty, which leaves
  // the second day with an afternoon colour alone.
  const marks = { [addDays(today(), 1)]: ['#27AE60', '#F1C40F'], [addDays(today(), 2)]: ['transparent', '#F1C40F'] };
  return <Calendar isOpen day={day} onDayChange={setDay} marks={marks} />;
}

function Entries() {
  // One value does two jobs: the entry fills the modal, and having an entry at all opens it.
  // Closing sets undefined, which also empties itemData.
  const [shown, setShown] = useState<CalendarItem>();
  // Buttons are keyed by loaiSuKien, so a new sample needs a value that none of these four has.
  const entries = [session, exam, duty, personal];
  return (
    <View style={styles.list}>
      <ItemCalendar {...timesOf(session)} noiDung={longName} diaDiem="A2-305" onPress={() => setShown(session)} />
      <ItemCalendar {...timesOf(duty)} color="#f5af47" noiDung="Họp giao ban" diaDiem={longName} />
      <ItemCalendar home />
      {entries.map((entry) => (
        <Button key={entry.loaiSuKien} variant="outline" onPress={() => setShown(entry)}>
          {entry.loaiSuKien}
        </Button>
      ))}
      <ModalLichHoc
        itemData={shown}
        isVisible={!!shown}
        closeButton={() => setShown(undefined)}
        onPress={() => setShown(undefined)}
      />
    </View>
  );
}

/**
 * Renames an entry's times to the props of ItemCalendar. It can stand below Entries because it is
 * called at render, when the whole module has run.
 */
const timesOf = ({ thoiGianBatDau, thoiGianKetThuc }: CalendarItem) => ({
  timeStart: thoiGianBatDau,
  timeEnd: thoiGianKetThuc,
});

function Surveys() {
  const round = { _id: 'round-now', idKhaoSat: 'form-services', kichHoat: true };
  // In the first card session is spread last and would win over ten, but it has no ten at its top
  // level, so the survey's name stays.
  return (
    <View style={styles.list}>
      <ItemKhaoSatTrucTuyen item={{ ...round, ten: `Khảo sát ${longName}`, ...session }} type="DANG_DIEN_RA" />
      <ItemKhaoSatTrucTuyen item={{ ...round, ten: 'Góp ý về ứng dụng', daLam: true }} type="DANG_DIEN_RA" />
    </View>
  );
}

function Menu() {
  return (
    <View>
      {['Tin tức', 'Lớp tín chỉ', 'Kết quả khoa học công nghệ và các hoạt động nghiên cứu'].map((title) => (
        <ItemChucNangApp key={title} content={title} icon={title} />
      ))}
      <ItemChucNangApp content="Thư viện" icon="Thư viện" disabled />
      <ItemChucNang content="" isLoaded={false} />
    </View>
  );
}

/**
 * Shared by ViewFilterNB, the first FilterLHP and the action sheet, so a change here shows in all
 * three.
 */
const rounds = [
  { label: `Đợt 1: ${longName}`, value: '1' },
  { label: 'Đợt 2', value: '2' },
];

function Filters() {
  const [isOpen, setIsOpen] = useState(false);
  const semester = useSemester();
  // Serves as both onClose and onChange: picking a row just closes the sheet, and its value stays
  // 'Đợt 2'.
  const close = () => setIsOpen(false);
  return (
    <View>
      <SelectHocKy choice={semester} />
      <ViewFilterNB data={rounds} loading />
      <View style={styles.card}>
        <FilterLHP label="Đợt khai báo" data={rounds} subtitle={semester.value} visileSubtitle />
        <FilterLHP label="Trạng thái" isLast />
      </View>
      <Button variant="outline" onPress={() => setIsOpen(true)}>
        Chọn giảng viên
      </Button>
      <SelectActionSheet isOpen={isOpen} onClose={close} data={rounds} value="Đợt 2" onChange={close} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { padding: WIDTH(16), paddingBottom: HEIGHT(60), gap: HEIGHT(16) },
  list: { gap: HEIGHT(12) },
  card: { marginBottom: HEIGHT(16), paddingLeft: WIDTH(16), borderRadius: WIDTH(8), backgroundColor: 'white' },
});
