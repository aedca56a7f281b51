/*
 * Draws a person as a row in two halves that are pressed apart from each other. The round one on
 * the left hands the photo to `showImage`, even when it shows a number instead of the photo. The
 * one on the right holds the name over the code and calls `onPress`; without that it is disabled
 * and has no button role.
 */
import { StyleSheet } from 'react-native';

import { ThemeResources } from '@/core/theme/resources';
import { showImage } from '@/core/utils/interaction';
import { WIDTH } from '@/core/utils/sizing';
import { HStack } from '@/platform/kit/Box';
import { Pressable } from '@/platform/kit/Pressable';
import { Text } from '@/platform/kit/Text';
import { Picture } from '@/platform/Picture';

type Props = {
  hoVaTen?: string | null;
  maSinhVien?: string | null;
  url?: string | null;
  /** The person's number in the list, counted from 0, in place of the photo. */
  indexVisible?: boolean;
  /**
   * Read only with `indexVisible`, and shown plus one: 0 reads as 1.
   */
  index?: number;
  /** Of the row beside the photo, which opens by itself. */
  onPress?: () => void;
};

/** A person's photo, name and code. */
export function ItemInfoStudents({ hoVaTen, maSinhVien, url, indexVisible = false, index = 0, onPress }: Props) {
  const name = hoVaTen || '--';
  // An empty url counts as none. The logo is then shown, and is also what a press opens.
  const photo = url ? { uri: url } : ThemeResources.images.logoApp;
  const size = WIDTH(indexVisible ? 32 : 48);
  return (
    <HStack space={3} alignItems="center">
      <Pressable
        accessibilityLabel={`Ảnh của ${name}`}
        bg="primary.500"
        baseStyle={[styles.circle, { width: size, height: size, borderRadius: size / 2 }]}
        onPress={() => showImage([{ source: photo, title: name }])}
      >
        {indexVisible ? (
          <Text fontSize="sm" fontWeight="500" color="white">
            {index + 1}
          </Text>
        ) : (
          <Picture source={photo} style={styles.photo} />
        )}
      </Pressable>
      <Pressable
        isDisabled={!onPress}
        accessibilityRole={onPress && 'button'}
        baseStyle={styles.texts}
        onPress={onPress}
      >
        <Text fontSize="sm" fontWeight="500" numberOfLines={1}>
          {name}
        </Text>
        <Text fontSize="xs" color="gray.500">
          {maSinhVien || '--'}
        </Text>
      </Pressable>
    </HStack>
  );
}

/**
 * The photo is a little larger than its circle, `WIDTH(50)` in `WIDTH(48)`, so it fills the circle
 * to the rim, and `overflow` cuts off the corners.
 */
const styles = StyleSheet.create({
  circle: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  photo: { width: WIDTH(50), height: WIDTH(50) },
  texts: { flex: 1, minHeight: 48, justifyContent: 'center' },
});
