import { StyleSheet } from 'react-native';

import { FieldFrame } from '@/common/components/fields/FieldFrame';
import { type FormState, useField } from '@/common/components/fields/formState';
import { requiredRule } from '@/common/components/fields/rules';
import { HStack } from '@/platform/kit/Box';
import { Input } from '@/platform/kit/Input';
import { Text } from '@/platform/kit/Text';

const label = 'Số lượng thành viên';

/** How many people took part. */
export function InputQuantityMember({ control }: { control: FormState }) {
  const { value, error, onChange } = useField<string | number>(control, 'soLuongThanhVien', requiredRule(true));
  return (
    <FieldFrame required label={label} error={error}>
      <HStack alignItems="center">
        <Input
          style={styles.input}
          value={String(value ?? '')}
          placeholder={label}
          keyboardType="numeric"
          onChangeText={(text) => onChange(text.replace(/\D/g, ''))}
        />
        <Text fontSize="xs" style={styles.unit}>
          thành viên
        </Text>
      </HStack>
    </FieldFrame>
  );
}

const styles = StyleSheet.create({ input: { flex: 3 }, unit: { flex: 1, textAlign: 'center' } });
