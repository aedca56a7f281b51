import type { ReactNode, Ref } from 'react';
import { StyleSheet, type View } from 'react-native';

import { translate } from '@/core/i18n/translate';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { VectorIcon } from '@/icons/VectorIcon';
import { IconButton } from '@/platform/kit/IconButton';

type Props = {
  ref?: Ref<View>;
  onAdd: () => void;
  visible?: boolean;
  /** In place of the plus; `label` then says what it does. */
  customIcon?: ReactNode;
  label?: string;
};

/** The main action of a list, floating over its lower right corner: the last child of the screen. */
export function AddPlus({ ref, onAdd, visible = true, customIcon, label = translate('tavlo:Add') }: Props) {
  if (!visible) return null;
  return (
    <IconButton
      ref={ref}
      icon={customIcon ?? <VectorIcon icon="add" size={WIDTH(28)} color="white" />}
      accessibilityLabel={label}
      bg="primary.500"
      style={styles.button}
      onPress={onAdd}
    />
  );
}

const SIZE = 52;
const BOTTOM = HEIGHT(100) + 16;

/** For the content of the list below: its last rows scroll out from under the button, which would hide their right end. */
export const endsAboveAddPlus = { paddingBottom: BOTTOM + SIZE + HEIGHT(12) };

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: WIDTH(16),
    bottom: BOTTOM,
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    boxShadow: '0 4px 12px rgba(0, 0, 0, 0.2)',
  },
});
