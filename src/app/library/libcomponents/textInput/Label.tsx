import { StyleSheet, View } from 'react-native';

import { translate, type TextKey } from '@/core/i18n/translate';
import { ThemeResources } from '@/core/theme/resources';

import { Text } from '../text/Text';

export type LabelProps = {
  label?: string;
  /** The key of a text, for a field without a `label`. */
  labelI18n?: TextKey;
  /** Marks the field with a red star. */
  required?: boolean;
};

export const labelText = ({ label, labelI18n }: LabelProps) => label || translate(labelI18n);

export function Label(props: LabelProps) {
  return (
    <View style={styles.row}>
      <Text colorTheme="text" style={styles.text}>
        {labelText(props)}
        {props.required && <Text colorTheme="error"> *</Text>}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingBottom: 4 },
  text: { fontFamily: ThemeResources.fonts.BeVietnamProRegular, fontSize: 14 },
});
