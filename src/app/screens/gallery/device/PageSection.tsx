/*
 * Holds three independent demos: a web page, a PDF and a QR camera. Each keeps one string, written
 * by the callbacks of its view and shown as the section's result.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';

import { Button } from '@/platform/kit/Button';
import { PdfView } from '@/platform/PdfView';
import { QrCamera } from '@/platform/QrCamera';
import type { QrCameraHandle } from '@/platform/types';
import { WebView } from '@/platform/WebView';

import { Section } from './Section';

/**
 * A one-page PDF written out as text, 300 by 200 points. Encoding is needed because the text holds
 * percent signs and line breaks, which would garble a data address.
 */
const pdf = `data:application/pdf,${encodeURIComponent(`%PDF-1.4
1 0 obj<</Type/Catalog/Pages 2 0 R>>endobj
2 0 obj<</Type/Pages/Kids[3 0 R]/Count 1>>endobj
3 0 obj<</Type/Page/Parent 2 0 R/MediaBox[0 0 300 200]/Contents 4 0 R/Resources<</Font<</F 5 0 R>>>>>>endobj
4 0 obj<</Length 42>>stream
BT /F 24 Tf 60 90 Td (VUXA Tavlo PDF) Tj ET
endstream endobj
5 0 obj<</Type/Font/Subtype/Type1/BaseFont/Helvetica>>endobj
trailer<</Root 1 0 R>>`)}`;

/**
 * Gives each view a fixed height; the web view takes it directly, the other two through a wrapper.
 */
const frame = { height: 240 };

export function WebSection() {
  const [state, setState] = useState('');
  return (
    <Section title="WebView" result={state}>
      <WebView
        address="https://example.com/"
        style={frame}
        onLoadStart={() => setState('đang tải')}
        onLoadEnd={() => setState('đã tải')}
      />
    </Section>
  );
}

export function PdfSection() {
  // Written only on failure, so an empty result means that none was reported.
  const [state, setState] = useState('');
  return (
    <Section title="PdfView" result={state}>
      <View style={frame}>
        <PdfView address={pdf} onFailed={() => setState('không mở được')} />
      </View>
    </Section>
  );
}

export function QrSection() {
  // The button calls readAgain through this ref. Reading the same text twice leaves the result
  // unchanged.
  const camera = useRef<QrCameraHandle>(null);
  const [text, setText] = useState('');
  return (
    <Section title="QrCamera" result={text}>
      <View style={frame}>
        <QrCamera ref={camera} onRead={setText} deniedText="Ứng dụng cần quyền truy cập vào máy ảnh của bạn">
          <View
            style={{ width: 120, height: 120, margin: 24, alignSelf: 'center', borderWidth: 2, borderColor: 'white' }}
          />
        </QrCamera>
      </View>
      <Button variant="outline" onPress={() => camera.current?.readAgain()}>
        Quét tiếp
      </Button>
    </Section>
  );
}
