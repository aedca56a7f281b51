/*
 * Shows a searchable table, two kinds of chart with an attendance summary, and folding sections,
 * each group on its own tab. The data is generated or written out as constants at module level, so
 * it stays the same between renders. The members tab filters its rows by the typed text, and the
 * attendance part holds the flag for its sheet. The tab pages that are constants are defined below
 * the screen, which works because they are read when it renders and not when the module loads.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { BarChart } from '@/common/components/charts/BarChart';
import { RingChart } from '@/common/components/charts/RingChart';
import { ThongKeBuoiHoc } from '@/common/components/charts/ThongKeBuoiHoc';
import { FoldedSection } from '@/common/components/rows/FoldedSection';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { type Column, Table } from '@/common/components/table/Table';
import { TabbarLong } from '@/common/components/tabs/TabbarLong';
import { matchesSearch } from '@/core/utils/text';
import type { ClassSession } from '@/network/records/classes';
import { Button } from '@/platform/kit/Button';
import { Input } from '@/platform/kit/Input';
import { Text } from '@/platform/kit/Text';

/** A table of 500 rows, charts and sections that fold, each on a tab. */
export default function TablesGallery() {
  return (
    <ScreenFrame title="Lớp tín chỉ">
      <TabbarLong
        tabs={[
          { title: 'Sinh viên', page: <Members /> },
          { title: 'Thống kê', page: <Charts /> },
          { title: 'Đợt thanh toán', page: <Payments /> },
        ]}
      />
    </ScreenFrame>
  );
}

type Member = { name: string; code: string; absent?: number; group: string };

const names = ['Nguyễn Thị Ngọc Ánh', 'Trần Văn Bình', 'Lê Hoàng Phương Thảo', 'Phạm Đức Anh', 'Vũ Minh Châu'];
/**
 * The names repeat after five rows while the codes run from B22DCCN001 to B22DCCN500, so the code
 * is what tells two rows apart. The remainder by 4 gives 1, 2 or 3 absences, and a 0 becomes
 * undefined, which leaves the cell without a value. Rows 0, 7, 14 and so on get the long group
 * name, which tests wrapping among short neighbours.
 */
const members = Array.from({ length: 500 }, (_, i): Member => ({
  name: names[i % names.length]!,
  code: `B22DCCN${String(i + 1).padStart(3, '0')}`,
  absent: i % 4 || undefined,
  group: i % 7 ? 'Nhóm 1' : 'Nhóm thực hành tại phòng máy của Khoa Công nghệ thông tin',
}));

/**
 * The widths add up to 515, more than the usual width of a phone in portrait.
 */
const columns: Column<Member>[] = [
  { title: 'Họ và tên', width: 175, cell: ({ name }) => name },
  { title: 'Mã sinh viên', width: 120, cell: ({ code }) => code },
  { title: 'Vắng không phép', width: 100, cell: ({ absent }) => absent },
  { title: 'Nhóm', width: 120, cell: ({ group }) => group },
];

/**
 * The filter runs over all 500 members on each render and keeps their order. Name and code are
 * joined into one text, so a single box searches both.
 */
function Members() {
  const [typed, setTyped] = useState('');
  return (
    <>
      <Input accessibilityLabel="Tìm sinh viên" value={typed} onChangeText={setTyped} style={styles.search} />
      <Table
        fillsScreen
        columns={columns}
        rows={members.filter(({ name, code }) => matchesSearch(`${name} ${code}`, typed))}
        onPress={() => {}}
      />
    </>
  );
}

/**
 * There is one number per bar here, and the chart gets no series. The formatter fixes two
 * decimals, so 64 reads as 64.00 and 128.5 as 128.50.
 */
const hours = [
  { label: 'Đại học chính quy', values: [128.5] },
  { label: 'Vừa làm vừa học', values: [64] },
  { label: 'Đào tạo từ xa', values: [12.25] },
  { label: 'Sau đại học', values: [6] },
];
const states = [
  { label: 'Chưa có kết quả tiếp nhận', color: '#0d6efd' },
  { label: 'Duyệt', color: '#1fba36' },
  { label: 'Không duyệt', color: '#dc3545' },
];
/**
 * Each array has three numbers to go with the three entries of states, so adding a state means
 * adding a number to both rows. The zeros cover parts with nothing to draw.
 */
const works = [
  { label: 'Bài báo quốc tế', values: [3, 5, 1] },
  { label: 'Sách, giáo trình', values: [0, 2, 0] },
];

/**
 * The six sessions hold CO_MAT three times and the other three states once each. The const
 * assertion keeps the strings as literals, which ClassSession needs, and the index serves as a
 * unique _id.
 */
const sessions = (['CO_MAT', 'CO_MAT', 'CO_MAT', 'MUON_VE_SOM', 'VANG_CO_PHEP', 'CHUA_DIEM_DANH'] as const).map(
  (trangThaiDiemDanhCaNhan, i): ClassSession => ({ _id: String(i), trangThaiDiemDanhCaNhan }),
);

/**
 * The first summary is permanently open in the page and gets no sessions, while the second opens
 * from the button and gets all six. They share one close function, which affects the second alone,
 * since the first does not read the flag.
 */
function Attendance() {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <>
      <ThongKeBuoiHoc isOpen notActionSheet onClose={close} />
      <Button variant="outline" onPress={() => setIsOpen(true)}>
        Điểm danh
      </Button>
      <ThongKeBuoiHoc isOpen={isOpen} onClose={close} listBuoiHoc={sessions} />
    </>
  );
}

/**
 * The total in the middle of the ring is written by hand: 9 + 5 + 0.5 = 14.5. It has to be changed
 * along with the parts.
 */
const Charts = () => (
  <ScrollView contentContainerStyle={styles.page}>
    <BarChart label="Giờ giảng theo hệ đào tạo" bars={hours} formatValue={(value) => value.toFixed(2)} />
    <BarChart label="Sản phẩm theo trạng thái" bars={works} series={states} />
    <RingChart
      label="Giờ chuẩn nghiên cứu khoa học"
      parts={[
        { label: 'Bài báo', value: 9, color: '#008ffb' },
        { label: 'Sách', value: 5, color: '#00e396' },
        { label: 'Đề tài', value: 0.5, color: '#ffb01a' },
      ]}
    >
      {'Tổng giờ\n14.5'}
    </RingChart>
    <Attendance />
  </ScrollView>
);

/**
 * One section starts open and the other does not, so both starting states can be seen. The second
 * holds an input, which shows how typed text fares when the section is folded.
 */
const Payments = () => (
  <ScrollView contentContainerStyle={styles.page}>
    <FoldedSection title="Lần 1" startsOpen>
      <Text>Đã nộp 4.500.000 VNĐ</Text>
    </FoldedSection>
    <FoldedSection title="Lần 2">
      <Input accessibilityLabel="Ghi chú" />
    </FoldedSection>
  </ScrollView>
);

const styles = StyleSheet.create({
  page: { padding: 16, gap: 24 },
  search: { marginHorizontal: 16, marginBottom: 16 },
});
