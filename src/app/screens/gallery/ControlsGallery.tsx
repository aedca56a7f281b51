/*
 * Puts the controls of '@/library' on one scrolling page, grouped into white titled blocks. Groups
 * that need state keep it themselves, so typing or ticking in one does not re-render the others.
 * Some controls are driven by that state, while others get just a starting value or a fixed one.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import {
  Block,
  Button,
  CheckBox,
  Divider,
  DropDown,
  HelperText,
  Icon,
  Image,
  Otp,
  ParsedText,
  RadioButton,
  Screen,
  Spacer,
  Switch,
  Text,
  TextInput,
  TouchableScale,
  Wallpaper,
} from '@/library';
import { type IconKey, icons } from '@/library/libcomponents/icon/icons';
import { textPresets } from '@/library/libcomponents/text/presets';

/**
 * Label and value are the same text here, so a default such as 'Sáng' can be written just as it is
 * shown.
 */
const sessions = ['Cả ngày', 'Sáng', 'Chiều'].map((label) => ({ label, value: label }));
/**
 * Counts down over forty school years: i = 0 gives '2025 - 2026' and i = 39 gives '1986 - 1987'.
 * The value leaves out the words 'Năm học', so a defaultValue has to be written as '2024 - 2025'.
 */
const years = Array.from({ length: 40 }, (_, i) => `${2025 - i} - ${2026 - i}`).map((value) => ({
  label: `Năm học ${value}`,
  value,
}));

/** The app's own controls in their states. */
export default function ControlsGallery() {
  // With 'handled', a tap on a button or a checkbox works while the keyboard is up; by default the
  // first tap would just close the keyboard.
  return (
    <ScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
      <DropDowns />
      <Fields />
      <Marks />
      <Buttons />
      <Texts />
      <Codes />
      <Pictures />
      <Frames />
      <LowDropDown />
    </ScrollView>
  );
}

function Section({ title, children }: { title: string; children: ReactNode }) {
  return (
    <Block color="white" padding={16} borderRadius={12} style={styles.section}>
      <Text preset="linkLarge" role="heading">
        {title}
      </Text>
      {children}
    </Block>
  );
}

function DropDowns() {
  const [reported, setReported] = useState<string[]>([]);
  // Collects whatever arguments onChangeItem passes as one JSON array, so report('a', 1) adds
  // ["a",1] to the text below. The updater form keeps two calls before the next render from
  // overwriting each other.
  const report = (...news: unknown[]) => setReported((before) => [...before, JSON.stringify(news)]);
  // The defaultValue follows the mode: a single string for the plain list, an array for the one
  // marked multiple.
  return (
    <Section title="Danh sách chọn">
      <DropDown accessibilityLabel="Buổi" data={sessions} onChangeItem={report} style={styles.field} />
      <DropDown accessibilityLabel="Năm học" data={years} defaultValue="2024 - 2025" style={styles.field} />
      <DropDown accessibilityLabel="Các buổi" multiple data={sessions} defaultValue={['Sáng']} style={styles.field} />
      <DropDown accessibilityLabel="Khoá" data={sessions} disabled style={styles.field} arrowColor="#bbb" />
      <Text testID="reported">{reported.join(' ')}</Text>
    </Section>
  );
}

/**
 * Has to stay the last block of the page: forty rows must find room although just the page's
 * padding lies below it.
 */
function LowDropDown() {
  return (
    <Section title="Cuối màn hình">
      <DropDown accessibilityLabel="Năm học ở cuối" data={years} style={styles.field} />
    </Section>
  );
}

function Fields() {
  const [phone, setPhone] = useState('');
  // An empty field is not wrong, so no error shows before typing starts. '091' has 3 characters
  // and is wrong; the tenth clears the error.
  const isWrong = phone.length > 0 && phone.length < 10;
  // The check above counts characters, not digits, so it relies on rxFormat, which matches
  // everything that is not a digit. The message is emptied once the number is right, so that it
  // never says that just 10 digits were entered.
  return (
    <Section title="Ô nhập">
      <View>
        <TextInput
          label="Số điện thoại"
          required
          placeholder="Nhập 10 chữ số"
          value={phone}
          rxFormat={/\D/g}
          onChangeText={setPhone}
          error={isWrong}
        />
        <HelperText
          type="error"
          visible={isWrong}
          msg={isWrong ? `Số điện thoại có 10 chữ số, bạn mới nhập ${phone.length}` : ''}
        />
      </View>
      <TextInput
        placeholder="Tìm kiếm"
        leftChildren={<Icon icon="search" size={18} color="#6F6F6F" />}
        styleView={styles.search}
        hasAnimation={false}
      />
      <TextInput label="Ý kiến của bạn" placeholderI18n="tavlo:Enter_here" multiline />
      <TextInput label="Mã sinh viên" value="SV001" editable={false} />
      <HelperText visible msg="Thông tin này do phòng Đào tạo cập nhật" colorThemeInfo="line" />
    </Section>
  );
}

function Marks() {
  const [isAgreed, setIsAgreed] = useState(false);
  // One string holds the answer for both radio buttons, so choosing one clears the other. The
  // handler ignores what onToggle passes, so a tap on the chosen one leaves it chosen.
  const [answer, setAnswer] = useState('Có');
  // The controls with an initialValue and no value are not tied to any state of this group.
  return (
    <Section title="Dấu chọn">
      <CheckBox
        text="Tôi đã đọc và đồng ý với quy định về thi cử của nhà trường"
        value={isAgreed}
        onToggle={setIsAgreed}
      />
      <CheckBox text="Nhận thông báo" initialValue />
      <CheckBox text="Không đổi được" initialValue disable />
      <Divider color="#e0e0e0" />
      <View style={styles.row}>
        {['Có', 'Không'].map((label) => (
          <View key={label} style={styles.row}>
            <RadioButton
              accessibilityLabel={label}
              sizeDot={10}
              activeColor="#BC221B"
              value={answer === label}
              onToggle={() => setAnswer(label)}
            />
            <Text>{label}</Text>
          </View>
        ))}
        <RadioButton accessibilityLabel="Lớn" initialValue />
        <RadioButton accessibilityLabel="Không chọn được" initialValue disabled />
      </View>
      <Divider color="#e0e0e0" />
      <View style={styles.row}>
        <Switch accessibilityLabel="Nhắc lịch" />
        <Switch accessibilityLabel="Nhắc lịch thi" initialValue />
        <Switch accessibilityLabel="Nhắc công nợ" initialValue disable />
        <Switch accessibilityLabel="Tin tức" type="android" />
        <Switch accessibilityLabel="Sự kiện" type="android" initialValue />
      </View>
    </Section>
  );
}

function Buttons() {
  const [presses, setPresses] = useState(0);
  // Object.keys gives plain strings, and the cast brings back the key type that Icon asks for. An
  // icon added to the table therefore appears here without a change. The two scaling cards share a
  // style with flex: 1, so each gets half of the row.
  return (
    <Section title="Nút">
      <Button
        preset="primary"
        textColor="white"
        text={`Đã bấm ${presses} lần`}
        onPress={() => setPresses(presses + 1)}
      />
      <Button preset="outline" t18n="tavlo:Agree" textColorTheme="primary" />
      <View style={styles.row}>
        <TouchableScale containerStyle={styles.card}>
          <Text center>Cổng sinh viên</Text>
        </TouchableScale>
        <TouchableScale minScale={0.7} containerStyle={styles.card}>
          <Text center>Cổng cán bộ</Text>
        </TouchableScale>
      </View>
      <View style={styles.icons}>
        {(Object.keys(icons) as IconKey[]).map((icon) => (
          <Icon key={icon} icon={icon} colorTheme="primary" />
        ))}
      </View>
    </Section>
  );
}

function Texts() {
  // Each preset is printed in its own style, straight from the table, so a new one shows up by
  // itself. The sample sentence holds one e-mail address, one phone number and one web address, so
  // each of the three parse rules has something to match.
  return (
    <Section title="Chữ">
      {(Object.keys(textPresets) as (keyof typeof textPresets)[]).map((preset) => (
        <Text key={preset} preset={preset}>
          {preset}: Kết quả học tập, ổ ễ ẫ Ẩ Ộ
        </Text>
      ))}
      <ParsedText
        parse={[
          { type: 'email', colorTheme: 'primary', onPress: () => {} },
          { type: 'phone', colorTheme: 'error', fontWeight: 'bold', onPress: () => {} },
          { type: 'url', colorTheme: 'primary', onPress: () => {} },
        ]}
      >
        Viết cho ctsv@example.edu.vn hoặc gọi 0912345678, hay xem https://example.edu.vn/ho-tro nhé.
      </ParsedText>
    </Section>
  );
}

function Codes() {
  // Keeps whether the code is complete, not the code itself. Without onOtpInValid the text would
  // stay at 'Đã đủ mã' once it got there.
  const [isComplete, setIsComplete] = useState(false);
  // The defaultOtp of the second one has exactly as many characters as its length, so it starts
  // out full.
  return (
    <Section title="Mã xác nhận">
      <Otp
        length={6}
        accessibilityLabel="Mã xác nhận"
        keyboardType="number-pad"
        onOtpValid={() => setIsComplete(true)}
        onOtpInValid={() => setIsComplete(false)}
      />
      <Text>{isComplete ? 'Đã đủ mã' : 'Chưa đủ mã'}</Text>
      <Otp length={4} accessibilityLabel="Mã đã ẩn" defaultOtp="1234" textEntry="•" />
    </Section>
  );
}

function Pictures() {
  // The .invalid domain is reserved and never resolves, so the first picture fails and
  // childrenError takes its place. The second is bundled with the app through require.
  return (
    <Section title="Ảnh">
      <View style={styles.pictures}>
        <Image source="https://example.invalid/a.png" childrenError={<Text center>Không tải được ảnh</Text>} />
        <Spacer width={12} />
        <Image source={require('@/assets/image/source/home/tin-noi-bat-1.png')} />
      </View>
    </Section>
  );
}

/**
 * Wallpaper comes before Screen so that it is painted behind the text. Twelve lines in a frame 140
 * high give the Screen something to scroll, and the top edge is excluded because the frame does
 * not lie at the top of the display.
 */
function Frames() {
  return (
    <Section title="Khung màn hình">
      <View style={styles.frame}>
        <Wallpaper backgroundImage="bgLogo" />
        <Screen scroll excludeEdges={['top']} style={{ padding: 12 }}>
          {Array.from({ length: 12 }, (_, i) => (
            <Text key={i}>Dòng {i + 1}</Text>
          ))}
        </Screen>
      </View>
    </Section>
  );
}

/**
 * The row of pictures needs its height of 120, as neither picture is given a size where it is
 * used. In frame, overflow: 'hidden' keeps the wallpaper and the lines from spilling over the
 * blocks around it.
 */
const styles = StyleSheet.create({
  page: { padding: 12, gap: 12 },
  section: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  field: { paddingHorizontal: 8, paddingVertical: 6, borderRadius: 6, backgroundColor: '#F2F4F8' },
  search: { paddingLeft: 10, borderRadius: 20 },
  card: { flex: 1, height: 72, borderRadius: 8, backgroundColor: '#EBF0F6' },
  icons: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  pictures: { flexDirection: 'row', height: 120 },
  frame: { height: 140, overflow: 'hidden' },
});
