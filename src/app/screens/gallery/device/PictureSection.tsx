/*
 * Shows a row of thumbnails and opens the pressed one in a full viewer. The drawings are inline
 * SVG and need no network; the extra picture points at the reserved .invalid domain, so its
 * blurhash is what there is to show.
 */
import { Portal } from '@gorhom/portal';
import { useState } from 'react';
import { View } from 'react-native';

import { PlainPressable } from '@/platform/kit/Pressable';
import { Picture } from '@/platform/Picture';
import { PictureViewer } from '@/platform/PictureViewer';

import { Section, styles } from './Section';

/**
 * Encoding matters here: a bare # in a colour would start a fragment and cut the address short.
 */
const drawing = (color: string, shape: string) =>
  `data:image/svg+xml,${encodeURIComponent(`<svg xmlns="http://www.w3.org/2000/svg" width="400" height="300"><rect width="400" height="300" fill="${color}"/>${shape}</svg>`)}`;

/**
 * Thumbnails and viewer share this array, so an index means the same picture in both.
 */
const pictures = [
  drawing('#116fe8', '<circle cx="200" cy="150" r="90" fill="white"/>'),
  drawing('#008844', '<path d="M200 60l100 180H100z" fill="white"/>'),
  drawing('#c51d28', '<rect x="130" y="80" width="140" height="140" fill="white"/>'),
];

const thumbnail = { width: 80, height: 80, borderRadius: 8 };

export function PictureSection() {
  // Undefined means closed. The check compares with undefined because 0, the first picture, is
  // falsy too. The viewer appears in the portal host named AppModal.
  const [index, setIndex] = useState<number>();
  const [size, setSize] = useState('');
  return (
    <Section title="Picture, PictureViewer" result={size}>
      <View style={styles.row}>
        {pictures.map((picture, at) => (
          <PlainPressable key={at} role="button" aria-label={`Mở ảnh ${at + 1}`} onPress={() => setIndex(at)}>
            <Picture
              source={picture}
              style={thumbnail}
              onLoad={({ width, height }) => setSize(`${width} × ${height}`)}
            />
          </PlainPressable>
        ))}
        <Picture source="https://example.invalid/a.png" blurhash="L9AB*A%LPqys8_H=yDR5nMMeVXR5" style={thumbnail} />
      </View>
      {index !== undefined && (
        <Portal hostName="AppModal">
          <PictureViewer sources={pictures} index={index} onClose={() => setIndex(undefined)} />
        </Portal>
      )}
    </Section>
  );
}
