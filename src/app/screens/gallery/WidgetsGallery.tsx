/*
 * Lays out shared widgets on one scrolling screen, filled with fixed sample data. The screen
 * stacks five local groups inside a ScrollView, while the add button sits outside it and so does
 * not move with the page. Rows and column definitions are module constants, and the same columns
 * draw both a filled table and an empty one. The only state kept here is whether the detail modal
 * is open, and it belongs to the work history group.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { AddPlus } from '@/common/components/buttons/AddPlus';
import { BadgeCustome } from '@/common/components/buttons/BadgeCustome';
import { ButtonAdd } from '@/common/components/buttons/ButtonAdd';
import { LoadingWithLogo } from '@/common/components/buttons/LoadingWithLogo';
import { TotalSV } from '@/common/components/buttons/TotalSV';
import { ViewTwoButton } from '@/common/components/buttons/ViewTwoButton';
import { HeaderDetail } from '@/common/components/html/HeaderDetail';
import { RenderHTMLCustome } from '@/common/components/html/RenderHTMLCustome';
import { MenuComponent } from '@/common/components/modal/MenuComponent';
import { ModalWaiting } from '@/common/components/modal/ModalWaiting';
import { BoxHSNS } from '@/common/components/rows/BoxHSNS';
import { ItemLabel } from '@/common/components/rows/ItemLabel';
import { type DetailRow, ModalChiTietNhanSu } from '@/common/components/rows/ModalChiTietNhanSu';
import { FailedView } from '@/common/components/screen/FailedView';
import { ItemTrong } from '@/common/components/screen/ItemTrong';
import { LoadMore } from '@/common/components/screen/LoadMore';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { ItemInfor } from '@/common/components/table/ItemInfor';
import { SkeletonTable } from '@/common/components/table/SkeletonTable';
import { type Column, Table } from '@/common/components/table/Table';
import { BaseButtonNB } from '@/core/button/BaseButtonNB';
import { Badge } from '@/platform/kit/Badge';
import { Box, HStack } from '@/platform/kit/Box';

/**
 * Long on purpose of layout: it appears in label rows, a table cell, the detail list and an
 * article, so one change here alters the wrapping in all of them.
 */
const longName = 'Khoa Công nghệ thông tin và Truyền thông, Trường Đại học Kỹ thuật và Quản trị kinh doanh';
/**
 * Does nothing when called, so pressing a button that has this handler changes no state on this
 * screen.
 */
const nothing = () => {};

/** The widgets that screens share, with long names and with no data. */
export default function WidgetsGallery() {
  // The functions and styles constants are declared further down. That works because they are read
  // when the component renders, after the whole module has run; reading them while the module
  // loads would throw.
  return (
    <ScreenFrame
      title="Quyết định bổ nhiệm và quá trình công tác của cán bộ giảng viên"
      right={<MenuComponent listFunction={functions} />}
    >
      <ScrollView contentContainerStyle={styles.page}>
        <Rows />
        <WorkHistory />
        <Buttons />
        <Articles />
        <NoData />
      </ScrollView>
      <AddPlus onAdd={() => ModalWaiting.open()} />
    </ScreenFrame>
  );
}

/**
 * The last entry keeps its onPress although it is disabled, so blocking the press is left to the
 * menu.
 */
const functions = [
  { title: 'Chỉnh sửa', onPress: nothing },
  { title: 'Tải xuống hồ sơ', onPress: nothing },
  { title: 'Lịch sử chỉnh sửa', onPress: nothing, isDisabled: true },
];

/**
 * Feeds ItemLabel a string, a number, an element and an HTML string, because the flags badge,
 * multiLine, typeHTML and link choose how a value is shown. The last row has neither label nor
 * value, only the loading flag.
 */
function Rows() {
  return (
    <BoxHSNS title="Thông tin chung">
      <ItemLabel label="Họ và tên" value="Nguyễn Thị Ngọc Ánh" />
      <ItemLabel label="Đơn vị quản lý trực tiếp của cán bộ giảng viên" value={longName} />
      <ItemLabel label="Số tín chỉ tích luỹ" value={128} />
      <ItemLabel label="Ngày vào Đảng" value="Chưa cập nhật" />
      <ItemLabel label="Trạng thái" value={<Badge scheme="green">Đã duyệt</Badge>} badge />
      <ItemLabel label="Tệp đính kèm" value="Xem chi tiết" link="https://example.com/quyet-dinh.png" />
      <ItemLabel label="Nơi công tác" value={longName} multiLine />
      <ItemLabel label="Nội dung" value="<p>Áp dụng từ <b>01/03/2025</b> cho <i>toàn trường</i>.</p>" typeHTML />
      <ItemLabel loading isLast />
    </BoxHSNS>
  );
}

/**
 * The list may hold null, and the third entry is null, so whatever reads it has to cope with gaps.
 * The flag for long text is spelled mutiline here but multiLine on ItemLabel; the two keys are not
 * interchangeable.
 */
const details: (DetailRow | null)[] = [
  { label: 'Số quyết định', value: '1234/QĐ-ĐHKT', required: true },
  { label: 'Cơ quan ban hành quyết định và người ký', value: longName },
  null,
  { label: 'Ngày hiệu lực', value: 'Chưa cập nhật' },
  { label: 'Ghi chú', value: longName, mutiline: true },
  { label: 'Tệp đính kèm', value: 'https://example.com/quyet-dinh.pdf', isLink: true },
];

/**
 * Both from and file may be absent, and the second sample post has neither, which exercises the
 * empty cells.
 */
type Post = { unit: string; from?: string; title: string; file?: string };

const posts: Post[] = [
  { unit: longName, from: '01/09/2019', title: 'Giảng viên', file: 'https://example.com/quyet-dinh.png' },
  { unit: 'Phòng Đào tạo', title: 'Phó trưởng phòng' },
];

/**
 * A cell may return text, an element or undefined. For the second post, file is undefined, so the
 * last cell returns undefined instead of a link with no target. The widths add up to 160 + 100 +
 * 150 + 80 = 490.
 */
const postColumns: Column<Post>[] = [
  { title: 'Đơn vị công tác', width: 160, cell: ({ unit }) => unit },
  { title: 'Từ ngày', width: 100, cell: ({ from }) => from },
  { title: 'Chức vụ và nhiệm vụ được giao', width: 150, cell: ({ title }) => <Badge scheme="green">{title}</Badge> },
  { title: 'Tệp', width: 80, cell: ({ file }) => file && <ItemInfor content="Xem" link={file} /> },
];

/**
 * Pressing a row opens the modal with the same fixed details whichever row it was, because the
 * handler ignores its arguments. The modal does not own its visibility: it closes only when
 * closeButton sets isOpen back to false.
 */
function WorkHistory() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <BoxHSNS title="Quá trình công tác" onPress={() => {}}>
      <Table columns={postColumns} rows={posts} onPress={() => setIsOpen(true)} />
      <ModalChiTietNhanSu data={details} isVisible={isOpen} closeButton={() => setIsOpen(false)} />
    </BoxHSNS>
  );
}

/**
 * Puts the normal, loading and disabled states side by side. The loading and disabled buttons get
 * no onPress, and ButtonAdd gets no props at all, so each must render without a handler.
 */
function Buttons() {
  return (
    <BoxHSNS title="Nút và nhãn">
      <TotalSV total={42} name="sinh viên" />
      <HStack space={3} alignItems="center">
        <BaseButtonNB title="Lưu" onPress={nothing} />
        <BaseButtonNB title="Đang gửi" isLoading />
        <BaseButtonNB title="Khoá" isDisabled />
        <ButtonAdd />
      </HStack>
      <ViewTwoButton leftButtonTitle="Huỷ" rigthButtonTitle="Xác nhận" leftButton={nothing} rightButton={nothing} />
      <Box mt={4}>
        <BadgeCustome value="3 tín chỉ" />
      </Box>
    </BoxHSNS>
  );
}

/**
 * JSX resolves the numeric entity in the quoted title, so the component receives the letter ô
 * itself. The content is a template string in braces and arrives as written, with longName filled
 * in. Times are in UTC: 02:00 is 09:00 in Vietnam.
 */
function Articles() {
  return (
    <Box mb={4}>
      <RenderHTMLCustome
        title="Th&#244;ng báo lịch nghỉ lễ Quốc khánh và kế hoạch học bù của các lớp học phần"
        time="2025-08-20T02:00:00.000Z"
        content={`<p>${longName} <a href="https://example.com/lich.pdf">thông báo</a>.</p><ul><li>Nghỉ 2 ngày</li></ul>`}
        nguoiGui="Phòng Đào tạo"
      />
      <Box mt={4}>
        <HeaderDetail
          isKhaoSat
          title="Khảo sát ý kiến sinh viên về chất lượng phục vụ của thư viện"
          record={{ daLam: true, thoiGianBatDau: '2025-03-01T01:00:00Z', thoiGianKetThuc: '2025-03-15T10:00:00Z' }}
          subTitle="Ý kiến của bạn giúp nhà trường phục vụ tốt hơn."
        />
      </Box>
    </Box>
  );
}

/**
 * Reuses postColumns with an empty rows array, so the headings are known but there is nothing
 * below them. The logo loader is held in a box 80 high, which bounds the space it gets within the
 * group.
 */
function NoData() {
  return (
    <BoxHSNS title="Không có dữ liệu">
      <Table columns={postColumns} rows={[]} />
      <ItemTrong content="Bạn chưa có đơn xin nghỉ học nào trong học kỳ này" />
      <FailedView onRetry={nothing} />
      <SkeletonTable />
      <LoadMore />
      <Box height={80}>
        <LoadingWithLogo />
      </Box>
    </BoxHSNS>
  );
}

const styles = StyleSheet.create({ page: { paddingVertical: 16 } });
