/*
 * Shows the component kit on one scrolling page, a titled block for each family, with a floating
 * button beside it that slides a notice in from the top. Lists at module level supply the variants
 * and choices, and several blocks share them. Blocks that react to touch keep their own state, so
 * nothing has to be passed between them.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { ActionSheet } from '@/platform/kit/ActionSheet';
import { AlertBar, type Status } from '@/platform/kit/AlertBar';
import { Badge, type BadgeScheme } from '@/platform/kit/Badge';
import { Box, Center, HStack, VStack } from '@/platform/kit/Box';
import { Button } from '@/platform/kit/Button';
import { Checkbox, CheckboxGroup } from '@/platform/kit/Checkbox';
import { Collapse } from '@/platform/kit/Collapse';
import { Divider } from '@/platform/kit/Divider';
import { IconButton } from '@/platform/kit/IconButton';
import { KitIcon } from '@/platform/kit/icons';
import { Input, TextArea } from '@/platform/kit/Input';
import { Menu, MenuItem } from '@/platform/kit/Menu';
import { Modal } from '@/platform/kit/Modal';
import { Progress } from '@/platform/kit/Progress';
import { RadioGroup } from '@/platform/kit/Radio';
import { Select } from '@/platform/kit/Select';
import { Skeleton, SkeletonText } from '@/platform/kit/Skeleton';
import { SlideFromTop } from '@/platform/kit/SlideFromTop';
import { Spinner } from '@/platform/kit/Spinner';
import { Heading, Link, Text } from '@/platform/kit/Text';
import { type ScaleName, type Shade, useKitTheme } from '@/platform/kit/theme';

/**
 * The type checks each name but not that the list is complete, so a scheme added to the kit has to
 * be added here by hand. The same goes for statuses and scales.
 */
const badges: BadgeScheme[] = [
  'default',
  'green',
  'red',
  'orange',
  'blue',
  'yellow',
  'success',
  'info',
  'warning',
  'error',
];
const statuses: Status[] = ['success', 'info', 'warning', 'error'];
/**
 * The order here is the order of the rows in Colours.
 */
const scales: ScaleName[] = [
  'primary',
  'gray',
  'red',
  'orange',
  'yellow',
  'green',
  'teal',
  'cyan',
  'blue',
  'indigo',
  'purple',
  'pink',
];
/**
 * Used by the select, the checkboxes and the radio buttons alike, so the disabled third choice can
 * be compared in all of them.
 */
const sessions = [
  { label: 'Cả ngày', value: 'all' },
  { label: 'Sáng', value: 'morning' },
  { label: 'Chiều (đã đủ người)', value: 'afternoon', isDisabled: true },
];
/**
 * The remainder gives the term and i >> 1 the years to go back, so two terms share each year: i =
 * 0 is term 1 of 2025, i = 1 term 2 of 2025, i = 2 term 1 of 2024 and i = 29 term 2 of 2011. The
 * first value is 0, which is a real choice and not the same as none.
 */
const semesters = Array.from({ length: 30 }, (_, i) => ({
  label: `Học kỳ ${(i % 2) + 1} năm học ${2025 - (i >> 1)}`,
  value: i,
}));

/** Every part of the component kit in its states, for development builds. */
export default function KitGallery() {
  // Toast stands outside the ScrollView, so its button and notice keep their place while the page
  // scrolls.
  return (
    <Box style={styles.frame}>
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <Texts />
        <Buttons />
        <Fields />
        <Choices />
        <Notices />
        <Overlays />
        <Waiting />
        <Colours />
      </ScrollView>
      <Toast />
    </Box>
  );
}

function Section({ title, children }: { title: string; children: ReactNode }) {
  return (
    <VStack space={3} p={4} bg="white" rounded="xl">
      <Heading fontSize="lg">{title}</Heading>
      {children}
    </VStack>
  );
}

function Texts() {
  return (
    <Section title="Chữ">
      <Heading>Trường Đại học: Thông báo nghỉ lễ</Heading>
      <Text fontSize="md">Kết quả học tập của bạn đã được cập nhật.</Text>
      <Text>Ưu điểm: nhiều chữ có dấu chồng như “ổ, ễ, ẫ, Ẩ, Ộ” vẫn rõ.</Text>
      <Text fontSize="xs" color="gray.500">
        Cập nhật lúc 08:30 ngày 03/03/2025
      </Text>
      <Text italic color="gray.500">
        Chưa cập nhật
      </Text>
      <Link color="cyan.600" onPress={() => {}}>
        Thêm mới
      </Link>
    </Section>
  );
}

function Buttons() {
  const [isLoading, setIsLoading] = useState(false);
  // Plays a request of three seconds, so the first button can be seen going into its loading state
  // and back. The other loading button is fixed in that state.
  const wait = () => {
    setIsLoading(true);
    setTimeout(() => setIsLoading(false), 3000);
  };
  // The loading button without text and the icon button get an accessibilityLabel, since a screen
  // reader would have no words to read otherwise. In the rows, flex={1} shares the width equally
  // between buttons.
  return (
    <Section title="Nút">
      <Button isLoading={isLoading} isLoadingText="Đang tải" onPress={wait}>
        Đăng ký học phần
      </Button>
      <HStack space={3}>
        <Button variant="outline" flex={1}>
          Huỷ
        </Button>
        <Button flex={1}>Đồng ý</Button>
      </HStack>
      <HStack space={3} alignItems="center">
        <Button isDisabled flex={1}>
          Không dùng được
        </Button>
        <Button isLoading accessibilityLabel="Đang gửi" width={72} />
        <IconButton icon={<KitIcon name="check" color="white" />} accessibilityLabel="Xong" bg="primary.500" />
      </HStack>
      <Button variant="ghost" rightIcon={<KitIcon name="chevronDown" color="primary.500" />}>
        Xem thêm
      </Button>
    </Section>
  );
}

function Fields() {
  // Starts as undefined, so the select has no choice yet and its placeholder can be seen; starting
  // at 0 would pick the first semester.
  const [semester, setSemester] = useState<number>();
  return (
    <Section title="Ô nhập">
      <Input placeholder="Nhập vào đây" accessibilityLabel="Họ và tên" />
      <Input defaultValue="012345" isInvalid accessibilityLabel="Số căn cước" />
      <Input value="Không sửa được" isReadOnly accessibilityLabel="Mã sinh viên" />
      <TextArea placeholder="Ý kiến của bạn" accessibilityLabel="Ý kiến" />
      <Select
        choices={semesters}
        value={semester}
        onChange={setSemester}
        placeholder="Chọn"
        accessibilityLabel="Học kỳ"
      />
      <Select choices={sessions} value="morning" onChange={() => {}} isDisabled accessibilityLabel="Buổi" />
    </Section>
  );
}

function Choices() {
  const [isChecked, setIsChecked] = useState(true);
  // Holds the list of ticked values, while session below holds a single one, as only one radio
  // button can be chosen.
  const [ticked, setTicked] = useState(['all']);
  const [session, setSession] = useState('morning');
  const [number, setNumber] = useState(4);
  // The label has to be text, but the value stays a number, so it matches the state, which starts
  // at the number 4, and setNumber gets a number back.
  const numbers = [1, 2, 3, 4, 5].map((value) => ({ label: String(value), value }));
  return (
    <Section title="Lựa chọn">
      <Checkbox isChecked={isChecked} onChange={setIsChecked}>
        Tôi đã đọc và đồng ý với quy định
      </Checkbox>
      <Divider />
      <CheckboxGroup choices={sessions} values={ticked} onChange={setTicked} />
      <Divider />
      <RadioGroup choices={sessions} value={session} onChange={setSession} />
      <Divider />
      <RadioGroup choices={numbers} value={number} onChange={setNumber} inRow />
    </Section>
  );
}

function Notices() {
  // The badges do not fit side by side on a phone, so the row needs flexWrap to carry on below
  // instead of running off the edge. The texts in the bars have flex: 1, which makes a long
  // sentence break within the bar.
  return (
    <Section title="Trạng thái">
      <HStack space={2} style={styles.wrap}>
        {badges.map((scheme) => (
          <Badge key={scheme} scheme={scheme}>
            {scheme === 'default' ? 'Chưa xử lý' : `Đã duyệt ${scheme}`}
          </Badge>
        ))}
        <Badge scheme="info" variant="solid" rounded="full">
          N
        </Badge>
      </HStack>
      {statuses.map((status) => (
        <AlertBar key={status} status={status}>
          <Text style={styles.fill}>Thao tác đã được ghi nhận, bạn sẽ nhận kết quả qua thông báo.</Text>
        </AlertBar>
      ))}
    </Section>
  );
}

function Overlays() {
  // One value for both overlays, so the modal and the sheet can never be open together; undefined
  // means that neither is.
  const [shown, setShown] = useState<'modal' | 'sheet'>();
  const [isWide, setIsWide] = useState(false);
  const close = () => setShown(undefined);
  // The modal can be opened by its button and from the menu, and both just set shown. The trigger
  // is a function so that the chevron can turn with the menu's open state, which lives in Menu and
  // not here. The modal and the sheet stay in the tree while closed and are told to show through
  // isOpen.
  return (
    <Section title="Lớp phủ">
      <HStack space={3}>
        <Button variant="outline" flex={1} onPress={() => setShown('modal')}>
          Hộp
        </Button>
        <Button variant="outline" flex={1} onPress={() => setShown('sheet')}>
          Bảng
        </Button>
        <Menu
          accessibilityLabel="Thực đơn"
          trigger={(isOpen) => (
            <Center width={44} height={44}>
              <KitIcon name={isOpen ? 'chevronUp' : 'chevronDown'} />
            </Center>
          )}
        >
          <MenuItem onPress={() => setShown('modal')}>
            <Text>Chỉnh sửa</Text>
          </MenuItem>
          <MenuItem isDisabled onPress={() => {}}>
            <Text color="gray.400">Tải xuống hồ sơ</Text>
          </MenuItem>
        </Menu>
      </HStack>
      <Button variant="ghost" onPress={() => setIsWide(!isWide)}>
        Mở rộng
      </Button>
      <Collapse isOpen={isWide}>
        <Text>Nội dung được mở ra theo chiều cao của nó, rồi khép lại.</Text>
      </Collapse>

      <Modal isOpen={shown === 'modal'} onClose={close}>
        <VStack space={3} p={6} width={320} bg="white" rounded="xl">
          <Heading fontSize="md">Thông báo</Heading>
          <Text color="gray.600">Bạn có chắc chắn muốn gửi phiếu đăng ký này không?</Text>
          <Button onPress={close}>Đồng ý</Button>
        </VStack>
      </Modal>
      <ActionSheet isOpen={shown === 'sheet'} onClose={close}>
        {['Chụp ảnh mới', 'Lấy từ thư viện ảnh'].map((label) => (
          <Button key={label} variant="ghost" onPress={close}>
            {label}
          </Button>
        ))}
      </ActionSheet>
    </Section>
  );
}

function Toast() {
  // Just the button changes this, so the notice stays until the next press; no timer here takes it
  // away.
  const [isOpen, setIsOpen] = useState(false);
  // A fragment adds no view of its own, so the button is placed against the page's frame, 16 from
  // the right and 24 from the bottom.
  return (
    <>
      <IconButton
        icon={<KitIcon name="info" color="white" />}
        accessibilityLabel="Hiện thông báo"
        bg="primary.500"
        style={styles.floating}
        onPress={() => setIsOpen(!isOpen)}
      />
      <SlideFromTop isOpen={isOpen} style={styles.slide}>
        <AlertBar status="success">
          <Text style={styles.fill}>Lưu thành công</Text>
        </AlertBar>
      </SlideFromTop>
    </>
  );
}

function Waiting() {
  // Equal sides with full rounding make the first placeholder a circle, like a portrait. The Box
  // with flex={1} takes the width left between it and the spinner, which gives the text lines
  // something to fill.
  return (
    <Section title="Đang tải">
      <HStack space={3} alignItems="center">
        <Skeleton width={48} height={48} rounded="full" />
        <Box flex={1}>
          <SkeletonText lines={2} />
        </Box>
        <Spinner size="lg" />
      </HStack>
      <Skeleton bg="primary.100" />
      <Progress value={65} accessibilityLabel="Tiến trình môn học" />
    </Section>
  );
}

function Colours() {
  // Object.keys turns the shades into text, so each goes back through Number before the lookup.
  // JavaScript lists whole-number keys in rising order, so a row runs from the lowest shade to the
  // highest, however the theme writes them.
  const { colors } = useKitTheme();
  return (
    <Section title="Màu">
      {scales.map((name) => (
        <HStack key={name}>
          {Object.keys(colors[name]).map((shade) => (
            <Center key={shade} flex={1} height={28} bg={colors[name][Number(shade) as Shade]} />
          ))}
        </HStack>
      ))}
    </Section>
  );
}

/**
 * In frame, overflow: 'hidden' cuts off what lies outside the page, such as a notice waiting above
 * the top edge. The floating button is absolute, so it takes no room from the ScrollView, which
 * fills the frame through flex: 1.
 */
const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  page: { flex: 1, backgroundColor: '#EBF0F6' },
  content: { padding: 12, gap: 12 },
  wrap: { flexWrap: 'wrap' },
  fill: { flex: 1 },
  slide: { padding: 16 },
  floating: { position: 'absolute', right: 16, bottom: 24 },
});
