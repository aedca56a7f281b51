/*
 * Puts cards, person rows and subject cards side by side with full, long and absent data, so that
 * wrapping and optional parts can be compared. All the records are constants in the code, while
 * the frame around them takes its majors from a hook. The people and the courses sections each
 * keep a flag that opens a modal from one of their items.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Card } from '@/common/components/cards/Card';
import { ListCard } from '@/common/components/cards/ListCard';
import { GradeModal } from '@/common/components/courses/GradeModal';
import { MajorFrame } from '@/common/components/courses/MajorFrame';
import { SubjectCard } from '@/common/components/courses/SubjectCard';
import { useMajors } from '@/common/components/courses/useMajors';
import { ContactButton } from '@/common/components/people/ContactButton';
import { PersonModal } from '@/common/components/people/PersonModal';
import { PersonRow } from '@/common/components/people/PersonRow';
import { DATE } from '@/core/utils/dateText';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { Button } from '@/platform/kit/Button';

/**
 * This is long enough to stand in for the worst case of wrapping, and it is reused in a card's
 * title, a card's line and a modal's row.
 */
const longName = 'Khoa Công nghệ thông tin và Truyền thông, Trường Đại học Kỹ thuật và Quản trị kinh doanh';
/**
 * The Z marks UTC, so in UTC+7 the period runs from 08:00 on 1 December to 17:00 on 31 December
 * 2026.
 */
const period = { thoiGianBatDau: '2026-12-01T01:00:00Z', thoiGianKetThuc: '2026-12-31T10:00:00Z' };
const nothing = () => {};

/** Cards, people and courses, with long names and with no data. */
export default function RecordsGallery() {
  // The hook is called within the JSX, yet it still runs on each render and under no condition, as
  // hooks require.
  return (
    <MajorFrame title="Kết quả học tập" majors={useMajors()}>
      <ScrollView contentContainerStyle={styles.page}>
        <Cards />
        <People />
        <Courses />
      </ScrollView>
    </MajorFrame>
  );
}

/**
 * The cards differ in what they leave out. The second has a bar colour but no status, and its
 * lines mix a label pair, a plain string and null. The third formats its period by date, and the
 * last passes a period object without either end, which is not the same as passing no period.
 */
function Cards() {
  return (
    <View style={styles.list}>
      <ListCard
        status={{ text: 'Chờ phòng công tác sinh viên xác nhận', scheme: 'yellow' }}
        title={`Kê khai tài sản và thu nhập của cán bộ quản lý năm 2026, ${longName}`}
        lines={[
          ['Đơn vị đầu mối', longName],
          ['Thời hạn', '31/12/2026'],
        ]}
        period={period}
        onPress={nothing}
      />
      <ListCard
        barColor="#f5af47"
        title="Máy chiếu Epson EB-X06"
        lines={[['Mã tài sản', 'TS-0412'], 'Phòng A2-305', null]}
      />
      <ListCard status={{ text: 'Duyệt', scheme: 'green' }} title="Hợp đồng" period={period} periodFormat={DATE} />
      <ListCard status={{ text: 'Chưa gửi', scheme: 'red' }} title="Góp ý về ứng dụng" period={{}} onPress={nothing} />
    </View>
  );
}

/**
 * Pressing the first person sets the flag that shows the modal, and the modal's close button
 * clears it. The second person has no press handler and shows a number in the row instead.
 */
function People() {
  const [isOpen, setIsOpen] = useState(false);
  // The const assertion keeps 'green' as a literal type. Without it the scheme would widen to
  // string and no longer fit a prop that takes a fixed set of schemes.
  const rows = [
    { label: 'Họ và tên', value: 'Công Tằng Tôn Nữ Hoàng Phương Thanh Nguyên' },
    { label: 'Mã cán bộ', value: 'GV001' },
    { label: 'Đơn vị', value: longName },
    { label: 'Trạng thái', value: 'Đang làm việc', scheme: 'green' as const },
  ];
  return (
    <View style={styles.list}>
      <Card isMarked>
        <PersonRow name="Công Tằng Tôn Nữ Hoàng Phương Thanh Nguyên" code="B20DCCN001" onPress={() => setIsOpen(true)}>
          <ContactButton way="mail" to="sv001@vuxa.example" />
        </PersonRow>
      </Card>
      <Card>
        <PersonRow number={128} name="Trần Thị Hương" code="B20DCCN128" />
      </Card>
      <PersonModal
        title="Thông tin giảng viên"
        rows={rows}
        phone="0912 345 678"
        isVisible={isOpen}
        closeButton={() => setIsOpen(false)}
      />
    </View>
  );
}

/**
 * The field numbers start at 1, so the three forms get 1, 2 and 3. The weights and component
 * grades below have keys ending in 1 and 3 but none in 2, which leaves the middle form without
 * either.
 */
const forms = ['Chuyên cần', 'Kiểm tra giữa kỳ', 'Bài tập lớn và thực hành tại phòng thí nghiệm'].map((ten, i) => ({
  ten,
  field: i + 1,
}));
const weights = { trongSo1: 10, trongSo3: 30 };
const grades = {
  diemThanhPhan1: 9,
  diemThanhPhan3: 7.5,
  diemThi1: 8,
  diemThang4: 3.5,
  diemTongKet: 8.1,
  diemChu: 'B+',
};

/**
 * The cards go from nearly full to no props at all, and the third passes an empty grades array
 * where the second passes none. Pressing the first opens the modal, whose forms arrive already
 * loaded: hasFailed is false and reload does nothing.
 */
function Courses() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={styles.courses}>
      <SubjectCard
        name="Phát triển ứng dụng cho các thiết bị di động và hệ thống nhúng thời gian thực"
        credits={3}
        grades={['F', 'B+']}
        onPress={() => setIsOpen(true)}
      />
      <SubjectCard name="Toán cao cấp" classCode="INT1340-CLC-01" onPress={nothing} />
      <SubjectCard name="Giáo dục thể chất" grades={[]} />
      <SubjectCard />
      <GradeModal
        name="Phát triển ứng dụng cho các thiết bị di động"
        credits={3}
        specialisation="Kỹ thuật phần mềm"
        forms={{ data: forms, hasFailed: false, reload: nothing }}
        weights={weights}
        grades={grades}
        isVisible={isOpen}
        closeButton={() => setIsOpen(false)}
      >
        <Button alignSelf="center">Đề cương chi tiết</Button>
      </GradeModal>
    </View>
  );
}

/**
 * The sizes are worked out once, when the module loads, and stay the same afterwards. In the
 * courses row, space-between shares out the spare width, so a gap is set between rows alone.
 */
const styles = StyleSheet.create({
  page: { padding: WIDTH(16), paddingBottom: HEIGHT(60), gap: HEIGHT(24) },
  list: { gap: HEIGHT(12) },
  courses: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: HEIGHT(12) },
});
