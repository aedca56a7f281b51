/*
 * Draws a person as a small photo beside a name and a code. Both come from the one `person`
 * through helpers, so the list and the opened image show the same photo and the same name. The
 * photo and the text are separate buttons: the first calls `showImage`, the second `onPress`.
 */
import { StyleSheet } from 'react-native';

import { showImage } from '@/core/utils/interaction';
import { type Person, renderAvaSV, tenGiangVien } from '@/core/utils/person';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { HStack } from '@/platform/kit/Box';
import { Pressable } from '@/platform/kit/Pressable';
import { Text } from '@/platform/kit/Text';
import { Picture } from '@/platform/Picture';

type Props = {
  person: Person;
  /**
   * Shown as it is, or as "--" when it is missing or empty.
   */
  code?: string | null;
  /** Of the card beside the photo, which opens by itself. */
  onPress: () => void;
};

/** A person in a list, with the photo or a drawn one. */
export function PersonCard({ person, code, onPress }: Props) {
  const photo = renderAvaSV(person);
  const name = tenGiangVien(person);
  return (
    <HStack style={styles.person}>
      <Pressable
        accessibilityLabel={`Ảnh của ${name}`}
        hitSlop={12}
        onPress={() => showImage([{ source: photo, title: name }])}
      >
        <Picture source={photo} resizeMode="contain" style={styles.photo} />
      </Pressable>
      <Pressable baseStyle={styles.texts} onPress={onPress}>
        <Text fontSize="md" fontWeight="500">
          {name}
        </Text>
        <Text fontSize="sm" color="gray.500">
          {code || '--'}
        </Text>
      </Pressable>
    </HStack>
  );
}

/**
 * The vertical padding belongs to the texts and not to the row, so that the whole height beside
 * the photo can be pressed.
 */
const styles = StyleSheet.create({
  person: { alignItems: 'center', gap: WIDTH(12) },
  photo: { width: WIDTH(28), height: WIDTH(28), borderRadius: 8 },
  texts: { flex: 1, paddingVertical: HEIGHT(12) },
});
