/*
 * Stacks the device sections on one scrolling page; each takes no props, so they share nothing
 * through it.
 */
import { ScrollView, StyleSheet } from 'react-native';

import { DateSection } from './device/DateSection';
import { EditorSection } from './device/EditorSection';
import { FileSection } from './device/FileSection';
import { HtmlSection } from './device/HtmlSection';
import { PdfSection, QrSection, WebSection } from './device/PageSection';
import { PictureSection } from './device/PictureSection';

/** What the phone, the browser or a library supplies, each in use. */
export default function DeviceGallery() {
  // A ScrollView renders all its children, so the web page, the PDF and the editor all mount as
  // soon as this opens.
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <HtmlSection />
      <DateSection />
      <PictureSection />
      <EditorSection />
      <FileSection />
      <QrSection />
      <PdfSection />
      <WebSection />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { padding: 16, gap: 32 } });
