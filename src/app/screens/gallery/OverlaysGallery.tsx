/*
 * Gathers overlays, pickers, sliders, progress marks and loading placeholders on one scrolling
 * page. Each section is its own component and keeps its own state, so using one does not render
 * the others again. Messages, the loading layer and the dialog are started by plain function
 * calls, while the action sheet is opened through a ref. Sections with something to report pass it
 * to Section as the result text.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { ThemeResources } from '@/core/theme/resources';
import { showToast } from '@/core/toast/toastRef';
import { popupOk } from '@/core/utils/interaction';
import {
  ActionSheet,
  Collapsible,
  CommentLoading,
  hideLoading,
  LightBox,
  ListView,
  PostDelay,
  Progress,
  Select,
  showLoading,
  showSnack,
  Skeleton,
  Slider,
  Text,
} from '@/library';
import type { ActionSheetHandle } from '@/library/libcomponents/actionSheet/ActionSheet';
import { TYPE_MESSAGE } from '@/library/libcomponents/snackBar/snackBarRef';
import { Button } from '@/platform/kit/Button';

import { Section, styles as shared } from './device/Section';

const { images } = ThemeResources;
/**
 * The shift halves the index, so two semesters share a year: 0 and 1 give semesters 1 and 2 of
 * 2025, and 11 gives semester 2 of 2020. The twelve texts are all different, which Folding relies
 * on when it uses them as list keys.
 */
const semesters = Array.from({ length: 12 }, (_, i) => ({ text: `Học kỳ ${(i % 2) + 1} năm học ${2025 - (i >> 1)}` }));

/** What shows above or in place of a screen's content, and what slides, fills and unfolds. */
export default function OverlaysGallery() {
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Banners />
      <Layers />
      <LightBoxes />
      <Sheets />
      <Sliders />
      <ProgressSection />
      <Folding />
      <Placeholders />
    </ScrollView>
  );
}

/**
 * The text is the key, so two messages with the same words would collapse into one. Object.entries
 * returns such keys in the order written, which is the order in which Banners sends them.
 */
const messages = {
  'Đã lưu hồ sơ': TYPE_MESSAGE.SUCCESS,
  'Không gửi được đơn': TYPE_MESSAGE.ERROR,
  'Sắp hết hạn đăng ký học phần của học kỳ 2 năm học 2025': TYPE_MESSAGE.WARN,
  'Có tài liệu mới': TYPE_MESSAGE.LINK,
};

/**
 * One press calls showSnack four times in a row without waiting, so showing the messages one after
 * another is left to showSnack.
 */
function Banners() {
  return (
    <Section title="Thông báo lần lượt">
      <Button onPress={() => Object.entries(messages).forEach(([msg, type]) => showSnack({ msg, type }))}>
        Bốn thông báo
      </Button>
    </Section>
  );
}

/** Everything at once, each above the one before. */
function Layers() {
  // The steps overlap on purpose of the timing: the loading layer and a snack start at once, the
  // toast follows at 1.5 s, the dialog at 3 s, and the loading layer goes at 6 s. The toast and
  // the dialog are thus both requested before the loading layer is told to hide.
  const show = () => {
    showLoading();
    showSnack({ msg: 'Trên lớp chờ', interval: 4000 });
    setTimeout(() => showToast({ msg: 'Trên thông báo', interval: 2000 }), 1500);
    setTimeout(() => popupOk('Hộp thoại', 'Trên cả lớp chờ'), 3000);
    // This is the call that ends the loading layer started above. Its delay has to stay longer
    // than the 3000 ms of the dialog, or the dialog would no longer be asked for while the layer
    // is up.
    setTimeout(hideLoading, 6000);
  };
  return (
    <Section title="Các lớp">
      <Button onPress={show}>Lớp chờ và thông báo</Button>
    </Section>
  );
}

function LightBoxes() {
  return (
    <Section title="Ảnh phóng to">
      <View style={shared.row}>
        {[images.noInternet, images.updateApp].map((picture, i) => (
          <View key={i} style={styles.thumbnail}>
            <LightBox source={picture} />
          </View>
        ))}
      </View>
    </Section>
  );
}

/**
 * The sheet and the select write to the same result, so the latest choice replaces the one before,
 * whichever control made it. Cancelling the sheet also writes a text, which overwrites an earlier
 * choice.
 */
function Sheets() {
  const sheet = useRef<ActionSheetHandle>(null);
  const [result, setResult] = useState('');
  return (
    <Section title="Bảng chọn" result={result}>
      <Button variant="outline" onPress={() => sheet.current?.show()}>
        Ảnh đại diện
      </Button>
      <ActionSheet
        ref={sheet}
        title="Đổi ảnh đại diện"
        option={[{ text: 'Chụp ảnh mới' }, { text: 'Lấy từ thư viện ảnh' }]}
        onPressOption={({ text }) => setResult(text)}
        onPressCancel={() => setResult('Không đổi')}
      />
      <Select data={semesters} defaultSelect="Chọn học kỳ" onPress={({ text }) => setResult(text)} />
    </Section>
  );
}

/**
 * The starting positions go to the sliders alone, so the result line begins with a score of 0 and
 * an empty range and follows the sliders once they call back. A range of 20 to 60 reads "20 - 60",
 * with a suffix added when reverted is true.
 */
function Sliders() {
  const [score, setScore] = useState(0);
  const [range, setRange] = useState('');
  return (
    <Section title="Thanh trượt" result={`${score}; ${range}`}>
      <View style={styles.sliders}>
        <Slider lowerBound={0} upperBound={10} initialLinear={7.5} onChangeLinear={setScore} />
        <Slider
          type="range"
          initialRange={[20, 60]}
          onChangeRange={({ lower, upper, reverted }) => setRange(`${lower} - ${upper}${reverted ? ' (ngược)' : ''}`)}
        />
      </View>
    </Section>
  );
}

function ProgressSection() {
  const [done, setDone] = useState(1);
  // The button takes done through 1, 2, 3 and 0, because (3 + 1) % 4 is 0, so progress goes from
  // about 33.3 to 66.7, 100 and back to 0. The circles with a fixed 0 and 150 show the empty case
  // and a value above 100 whatever the button does.
  const progress = (done / 3) * 100;
  return (
    <Section title="Tiến độ">
      <View style={shared.row}>
        <Progress type="circle" progress={progress} />
        <Progress type="circle" progress={progress} radius={20} round fg={ThemeResources.colors.primaryColor} />
        <Progress type="circle" progress={0} round />
        <Progress type="circle" progress={150} showTextProgress={false} />
      </View>
      <Progress progress={progress} />
      <Button variant="outline" onPress={() => setDone((done + 1) % 4)}>
        Thêm một phần ba
      </Button>
    </Section>
  );
}

/**
 * The list scrolls inside a page that scrolls the same way. The box gives it a bounded height, and
 * nestedScrollEnabled lets it take the gesture on Android.
 */
function Folding() {
  return (
    <Section title="Mở và khép">
      <Collapsible>
        <Text>Nội dung được mở ra theo chiều cao của nó, rồi khép lại.</Text>
      </Collapsible>
      <View style={styles.box}>
        <PostDelay>
          <ListView
            nestedScrollEnabled
            data={semesters}
            keyExtractor={({ text }) => text}
            renderItem={({ item }) => <Text>{item.text}</Text>}
          />
        </PostDelay>
      </View>
    </Section>
  );
}

function Placeholders() {
  return (
    <Section title="Đang tải">
      <View style={styles.box}>
        <Skeleton />
      </View>
      <View style={styles.box}>
        <CommentLoading />
      </View>
    </Section>
  );
}

/**
 * The box style clips its content at 240, so the list and the placeholders cannot push the
 * sections below them further down.
 */
const styles = StyleSheet.create({
  page: { padding: 16, gap: 32 },
  thumbnail: { width: 140, height: 140 },
  sliders: { gap: 32, padding: 16 },
  box: { height: 240, overflow: 'hidden' },
});
