import { StyleSheet } from 'react-native';

import { ThemeResources } from '@/core/theme/resources';
import { showImage } from '@/core/utils/interaction';
import { Pressable } from '@/platform/kit/Pressable';
import { Picture } from '@/platform/Picture';
import type { PictureSource } from '@/platform/types';

export type PersonPhotoProps = {
  name: string;
  /** The app's logo stands for somebody without one. */
  photo?: PictureSource | null;
  size: number;
};

/** A round photo, which opens over the whole window. */
export function PersonPhoto({ name, photo, size }: PersonPhotoProps) {
  const source = photo || ThemeResources.images.logoApp;
  const round = { width: size, height: size, borderRadius: size / 2 };
  return (
    <Pressable
      accessibilityLabel={`Ảnh của ${name}`}
      baseStyle={[styles.photo, round]}
      onPress={() => showImage([{ source: typeof source === 'string' ? { uri: source } : source, title: name }])}
    >
      <Picture
        // A table's row may be somebody else's by now. The old photo would stay until the new one has loaded.
        key={JSON.stringify(source)}
        source={source}
        style={StyleSheet.absoluteFill}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({ photo: { overflow: 'hidden', backgroundColor: ThemeResources.colors.gray } });
