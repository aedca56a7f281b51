/*
 * Turns a table of device actions into buttons and prints what each one resolves to. Picked files
 * pass through sendable, which appends them to a form before describing them.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { copyText } from '@/platform/clipboard';
import { pickDocuments } from '@/platform/documentPicker';
import { fileStore } from '@/platform/fileStore';
import { appendFile } from '@/platform/formFile';
import { Button } from '@/platform/kit/Button';
import { pickPhoto, shrinkToPng, takePhoto } from '@/platform/photoPicker';
import type { PickedFile } from '@/platform/types';

import { Section, styles } from './Section';

/**
 * Each key is both the button's title and its React key; the order here is the order on screen.
 */
const actions: Record<string, () => Promise<unknown>> = {
  'Chọn tệp': async () => {
    const files = await pickDocuments(['pdf', 'docx', 'images'], { multiple: true });
    // A falsy answer is passed on unchanged. Otherwise the descriptions keep the order of the
    // files, and one failure rejects the lot.
    return files && Promise.all(files.map(sendable));
  },
  'Chọn ảnh': async () => {
    const photo = await pickPhoto();
    return photo && sendable(await shrinkToPng(photo));
  },
  'Chụp ảnh': () => takePhoto({ front: true }),
  'Lưu tài liệu': () => fileStore.saveDocument('xin-chao.pdf', 'WGluIGNow6Bv'),
  'Sao chép': () => copyText('Xin chào'),
};

/** The file as a form would send it. */
async function sendable(file: PickedFile) {
  const form = new FormData();
  // Awaited so that a failed append reaches run; the form itself is then dropped.
  await appendFile(form, 'file', file);
  return `${file.name} (${file.type}, ${file.size})`;
}

export function FileSection() {
  const [result, setResult] = useState('');
  // JSON.stringify gives undefined for undefined, which is when the fallback text appears; null
  // shows as "null".
  const run = (action: () => Promise<unknown>) =>
    action().then(
      (answer) => setResult(JSON.stringify(answer) ?? 'không có'),
      (error) => setResult(String(error)),
    );
  return (
    <Section title="Files" result={result}>
      <View style={styles.row}>
        {Object.entries(actions).map(([title, action]) => (
          <Button key={title} variant="outline" onPress={() => void run(action)}>
            {title}
          </Button>
        ))}
      </View>
    </Section>
  );
}
