/*
 * Draws a heading that shows or hides whatever is passed as children, and keeps the state of the
 * fold to itself.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { Collapse } from '@/platform/kit/Collapse';
import { KitIcon } from '@/platform/kit/icons';
import { Pressable } from '@/platform/kit/Pressable';
import { Text } from '@/platform/kit/Text';

/** The courses of a specialisation, which fold away under its name. */
export function ItemChuyenNganh({ name, children }: { name?: string; children: ReactNode }) {
  // Starts open, so no course is hidden until the student folds it away. Each specialisation has
  // its own state, and folding one leaves the others as they are.
  const [isOpen, setIsOpen] = useState(true);
  return (
    <View>
      <Pressable aria-expanded={isOpen} hitSlop={0} style={styles.heading} onPress={() => setIsOpen(!isOpen)}>
        <Text fontSize="md" fontWeight="600" style={styles.name}>
          {name}
        </Text>
        <KitIcon name={isOpen ? 'chevronUp' : 'chevronDown'} color="#848A95" />
      </Pressable>
      <Collapse isOpen={isOpen}>
        <View style={styles.courses}>{children}</View>
      </Collapse>
    </View>
  );
}

/**
 * The heading adds no touch area around itself, as its `hitSlop` is 0, so the minimum height is
 * what keeps it easy to press. The name fills the row and pushes the chevron to the end.
 */
const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: WIDTH(8), minHeight: HEIGHT(44) },
  name: { flex: 1 },
  // Room for the flags that hang over the cards' edges.
  courses: { paddingVertical: HEIGHT(8) },
});
