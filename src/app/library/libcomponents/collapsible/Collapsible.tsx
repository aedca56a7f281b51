import { type ReactNode, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { type DerivedValue, useDerivedValue, withTiming } from 'react-native-reanimated';

import { Collapse } from '@/platform/kit/Collapse';
import { Pressable } from '@/platform/kit/Pressable';

/** Gets how far the section is open, from 0 to 1. */
type Render = (progress: DerivedValue<number>) => ReactNode;

export type CollapsibleProps = {
  children?: ReactNode;
  /** Draws the body in place of the children. */
  renderContent?: Render;
  renderMasterView?: Render;
};

/** A section that a press on its header opens and closes. */
export function Collapsible({ children, renderContent, renderMasterView = () => <Toggle /> }: CollapsibleProps) {
  const [isOpen, setIsOpen] = useState(false);
  const progress = useDerivedValue<number>(() => withTiming(isOpen ? 1 : 0), [isOpen]);
  return (
    <View>
      <Pressable aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)}>
        {renderMasterView(progress)}
      </Pressable>
      <Collapse isOpen={isOpen}>{renderContent ? renderContent(progress) : children}</Collapse>
    </View>
  );
}

const Toggle = () => (
  <View style={styles.toggle}>
    <Text>Toggle</Text>
  </View>
);

const styles = StyleSheet.create({
  toggle: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 10 },
});
