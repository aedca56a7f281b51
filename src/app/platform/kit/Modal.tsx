import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { Layer, type LayerProps } from './Layer';

export type ModalProps = Pick<LayerProps, 'onClose' | 'closeOnBackdropPress' | 'children'> & {
  isOpen: boolean;
  /** Of the area around the content, which stands in the middle. */
  style?: StyleProp<ViewStyle>;
};

/** Never closes by itself: it asks for it through `onClose`. */
export function Modal({ isOpen, style, ...props }: ModalProps) {
  return isOpen && <Layer {...props} style={[styles.content, style]} />;
}

const styles = StyleSheet.create({ content: { alignItems: 'center', justifyContent: 'center' } });
