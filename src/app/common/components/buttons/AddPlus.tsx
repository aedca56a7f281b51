import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { translate } from '@/core/i18n/translate';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { VectorIcon } from '@/icons/VectorIcon';
import { IconButton } from '@/platform/kit/IconButton';

type Props = {
  onAdd: () => void;
  visible?: boolean;
  /** In place of the plus; `label` then says what it does. */
  customIcon?: ReactNode;
  label?: string;
};

/** The main action of a list, floating over its lower right corner: the last child of the screen. */
export function AddPlus({ onAdd, visible = true, customIcon, label = translate('tavlo:Add') }: Props) {
  if (!visible) return null;
  return (
    <IconButton
      icon={customIcon ?? <VectorIcon icon="add" size={WIDTH(28)} color="white" />}
      accessibilityLabel={label}
      bg="primary.500"
      style={styles.button}
      onPress={onAdd}
    />
  );
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: WIDTH(16),
    bottom: HEIGHT(100),
    width: 52,
    height: 52,
    borderRadius: 26,
    marginBottom: 16,
    boxShadow: '0 4px 12px rgba(0, 0, 0, 0.2)',
  },
});
