/*
 * Asks for the number of members and keeps it in the form as soLuongThanhVien, which MemberFields
 * reads to decide about the evidence.
 */
import { StyleSheet } from 'react-native';

import { FieldFrame } from '@/common/components/fields/FieldFrame';
import { type FormState, useField } from '@/common/components/fields/formState';
import { InputNB } from '@/common/components/fields/InputNB';
import { inputRule } from '@/common/components/fields/rules';
import { HStack } from '@/platform/kit/Box';
import { Text } from '@/platform/kit/Text';

const label = 'Số lượng thành viên';
/**
 * Built once, outside the component, since it depends on no props.
 */
const rule = inputRule({ required: true, type: 'count' });

/** How many people took part. */
export function InputQuantityMember({ control }: { control: FormState }) {
  // The value may be text, because what was typed is kept as it is: '2 hoặc 3' stays and gets an
  // error instead of turning into 2.
  const { value, error, onChange } = useField<string | number>(control, 'soLuongThanhVien', rule);
  return (
    <FieldFrame required label={label} error={error}>
      <HStack alignItems="center">
        <InputNB
          takesEmpty
          type="count"
          keyboardType="numeric"
          defaultValue={value}
          placeholder={label}
          onChangeValue={onChange}
          style={styles.input}
        />
        <Text fontSize="xs" style={styles.unit}>
          thành viên
        </Text>
      </HStack>
    </FieldFrame>
  );
}

const styles = StyleSheet.create({ input: { flex: 3 }, unit: { flex: 1, textAlign: 'center' } });
