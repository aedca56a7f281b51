/*
 * Folds content away under a heading. A press on the heading flips `isOpen`, which sets the
 * chevron and drives `Collapse`. `Unfold` hands the children a second way to open the section, so
 * that a refused field inside does not stay hidden.
 */
import { type ReactNode, useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ThemeResources } from '@/core/theme/resources';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { Collapse } from '@/platform/kit/Collapse';
import { Divider } from '@/platform/kit/Divider';
import { KitIcon } from '@/platform/kit/icons';
import { Pressable } from '@/platform/kit/Pressable';
import { Text } from '@/platform/kit/Text';

import { Unfold } from '../fields/wrongFields';

type Props = { title: string; startsOpen?: boolean; children?: ReactNode };

/**
 * A card that shows its heading, and the rest after a press on it. What is inside stays as it was left; a field that a
 * form refuses opens it.
 */
export function FoldedSection({ title, startsOpen = false, children }: Props) {
  // `startsOpen` counts on the first mount only; a later change of the prop does not move the
  // section.
  const [isOpen, setIsOpen] = useState(startsOpen);
  // Sets true instead of flipping, so several refused fields may call it in a row and the section
  // still ends up open. The empty dependency list keeps it the same function across renders, so a
  // toggle hands no new value to `Unfold`.
  const unfold = useCallback(() => setIsOpen(true), []);
  return (
    <View style={styles.card}>
      <Pressable aria-expanded={isOpen} hitSlop={0} style={styles.heading} onPress={() => setIsOpen(!isOpen)}>
        <Text fontWeight="600" style={styles.title}>
          {title}
        </Text>
        <KitIcon name={isOpen ? 'chevronUp' : 'chevronDown'} />
      </Pressable>
      <Collapse isOpen={isOpen}>
        <Divider />
        <View style={styles.content}>
          <Unfold value={unfold}>{children}</Unfold>
        </View>
      </Collapse>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: WIDTH(343),
    alignSelf: 'center',
    marginBottom: HEIGHT(12),
    borderRadius: WIDTH(8),
    backgroundColor: ThemeResources.colors.white,
    ...ThemeResources.themes.shadowOffset,
  },
  heading: { flexDirection: 'row', alignItems: 'center', gap: WIDTH(8), padding: WIDTH(16) },
  title: { flex: 1 },
  content: { padding: WIDTH(16) },
});
