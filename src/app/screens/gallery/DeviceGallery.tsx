import { Portal } from '@gorhom/portal';
import { type ReactNode, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';

import { DateTimePicker } from '@/platform/DateTimePicker';
import { HtmlView } from '@/platform/HtmlView';
import { Button } from '@/platform/kit/Button';
import { Picture } from '@/platform/Picture';
import { PictureViewer } from '@/platform/PictureViewer';
import type { DateTimeMode } from '@/platform/types';

const article = `
<h2>Thông báo nghỉ lễ</h2>
<p>Nhà trường thông báo lịch nghỉ <strong>Quốc khánh</strong> cho <em>sinh viên</em> và <u>giảng viên</u>. Xem
  <a href="https://example.edu.vn/lich">lịch chi tiết</a>.</p>
<ul><li>Nghỉ từ 01/09</li><li>Học lại ngày 04/09<ol><li>Sáng: 07:00</li><li>Chiều: 13:00</li></ol></li></ul>
<table>
  <tr><th>STT</th><th>Học phần</th><th>Phòng</th></tr>
  <tr><td rowspan="2">1</td><td>Toán cao cấp cho ngành kỹ thuật</td><td>A101</td></tr>
  <tr><td>Vật lý đại cương</td><td style="color:#BC221B">B202</td></tr>
  <tr><td colspan="2" style="text-align:center">Cả lớp</td><td></td></tr>
</table>
<blockquote>Mọi thắc mắc xin gửi về <a href="mailto:daotao@example.edu.vn">phòng Đào tạo</a>.</blockquote>
<hr><p style="text-align:center"><img alt="Mẫu" width="120" src="data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAAAIAAAABCAYAAAD0In+KAAAAEUlEQVR4nGNkYPj/n4GBgQEACQQBAYx3a1QAAAAASUVORK5CYII="></p>
<script>document.title = 'hacked'</script><img src="x" onerror="document.title = 'hacked'">
<a href="javascript:document.title='hacked'">Liên kết không mở được</a>`;

/** The parts that the phone or a library supplies, each in use. */
export default function DeviceGallery() {
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <HtmlSection />
      <DateSection />
      <PictureSection />
    </ScrollView>
  );
}

function Section({ title, result, children }: { title: string; result?: string; children: ReactNode }) {
  return (
    <View style={styles.section}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {children}
      {result !== undefined && <Text testID={`${title}-result`}>{result}</Text>}
    </View>
  );
}

function HtmlSection() {
  const [pressed, setPressed] = useState('');
  return (
    <Section title="HtmlView" result={pressed}>
      <HtmlView html={article} contentWidth={343} baseStyle={{ lineHeight: 22 }} onLinkPress={setPressed} />
    </Section>
  );
}

function DateSection() {
  const [mode, setMode] = useState<DateTimeMode>();
  const [value, setValue] = useState(new Date(2024, 2, 5, 0, 30));
  const pick = (picked: Date) => {
    setMode(undefined);
    setValue(picked);
  };
  return (
    <Section title="DateTimePicker" result={value.toLocaleString('vi')}>
      <View style={styles.row}>
        {(['date', 'time', 'datetime'] as const).map((each) => (
          <Button key={each} variant="outline" onPress={() => setMode(each)}>
            {each}
          </Button>
        ))}
      </View>
      <DateTimePicker
        isVisible={mode !== undefined}
        mode={mode ?? 'date'}
        value={value}
        confirmText="Đồng ý"
        cancelText="Huỷ"
        onConfirm={pick}
        onCancel={() => setMode(undefined)}
      />
    </Section>
  );
}

const drawing = (color: string, shape: string) =>
  `data:image/svg+xml,${encodeURIComponent(`<svg xmlns="http://www.w3.org/2000/svg" width="400" height="300"><rect width="400" height="300" fill="${color}"/>${shape}</svg>`)}`;

const pictures = [
  drawing('#116fe8', '<circle cx="200" cy="150" r="90" fill="white"/>'),
  drawing('#008844', '<path d="M200 60l100 180H100z" fill="white"/>'),
  drawing('#c51d28', '<rect x="130" y="80" width="140" height="140" fill="white"/>'),
];

function PictureSection() {
  const [index, setIndex] = useState<number>();
  const [size, setSize] = useState('');
  return (
    <Section title="Picture, PictureViewer" result={size}>
      <View style={styles.row}>
        {pictures.map((picture, at) => (
          <Pressable key={at} role="button" aria-label={`Mở ảnh ${at + 1}`} onPress={() => setIndex(at)}>
            <Picture
              source={picture}
              style={styles.picture}
              onLoad={({ width, height }) => setSize(`${width} × ${height}`)}
            />
          </Pressable>
        ))}
        <Picture
          source="https://example.invalid/a.png"
          blurhash="L9AB*A%LPqys8_H=yDR5nMMeVXR5"
          style={styles.picture}
        />
      </View>
      {index !== undefined && (
        <Portal hostName="AppModal">
          <PictureViewer sources={pictures} index={index} onClose={() => setIndex(undefined)} />
        </Portal>
      )}
    </Section>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16, gap: 32 },
  section: { gap: 12 },
  row: { flexDirection: 'row', gap: 8 },
  picture: { width: 80, height: 80, borderRadius: 8 },
  title: { fontSize: 18, fontWeight: 'bold' },
});
