import { StyleSheet } from 'react-native';

import { translate } from '@/core/i18n/translate';
import { ThemeResources } from '@/core/theme/resources';
import { WIDTH } from '@/core/utils/sizing';
import { VectorIcon } from '@/icons/VectorIcon';
import { Pressable } from '@/platform/kit/Pressable';

type Props = {
  visible?: boolean;
  onAdd?: () => void;
  /** Whether the field beside it has an error. */
  error?: boolean;
};

/** The plus beside the label of a field that holds a list. */
export function ButtonAdd({ visible = true, onAdd, error = false }: Props) {
  const { redColor, blue500 } = ThemeResources.colors;
  if (!visible) return null;
  return (
    <Pressable accessibilityLabel={translate('tavlo:Add')} hitSlop={10} style={styles.button} onPress={onAdd}>
      <VectorIcon icon="add" size={WIDTH(24)} color={error ? redColor : blue500} />
    </Pressable>
  );
}

const styles = StyleSheet.create({ button: { marginLeft: WIDTH(16) } });
