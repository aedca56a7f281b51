import { StyleSheet } from 'react-native';

import { translate } from '@/core/i18n/translate';
import { ThemeResources } from '@/core/theme/resources';
import { WIDTH } from '@/core/utils/sizing';
import { VectorIcon } from '@/icons/VectorIcon';
import { useFieldNotes } from '@/platform/kit/fieldNotes';
import { Pressable } from '@/platform/kit/Pressable';

type Props = { visible?: boolean; onAdd?: () => void };

/** The plus beside the label of a field that holds a list. */
export function ButtonAdd({ visible = true, onAdd }: Props) {
  const { ref, isInvalid, notes } = useFieldNotes({ detail: translate('tavlo:Add'), canBeRequired: false });
  const { redColor, blue500 } = ThemeResources.colors;
  if (!visible) return null;
  return (
    <Pressable ref={ref} {...notes} hitSlop={10} style={styles.button} onPress={onAdd}>
      <VectorIcon icon="add" size={WIDTH(24)} color={isInvalid ? redColor : blue500} />
    </Pressable>
  );
}

const styles = StyleSheet.create({ button: { marginLeft: WIDTH(16) } });
