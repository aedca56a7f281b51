import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import type { FormState } from '@/common/components/fields/formState';
import { deepEqual } from '@/core/store/deepEqual';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { Text } from '@/platform/kit/Text';

import { ElementList } from './ElementList';
import type { FormElement } from './formElement';

type Props = {
  /** The form's state belongs to the screen that sends it. It has each element's value under the element's `_id`. */
  control: FormState;
  /** The elements in the order in which they show. Another list starts with its own values. */
  formInput?: FormElement[];
  /** The form can only be read. */
  disabled?: boolean;
  title?: string;
  /** Hears of every element's first value and of each change. */
  onChangeValue?: (value: unknown, id: string) => void;
  style?: StyleProp<ViewStyle>;
  /** Of the card that holds the elements. */
  formContainer?: StyleProp<ViewStyle>;
};

/**
 * A form that is described by a list of elements. It starts with their values, unless the form's state holds others by
 * then; stored values that load later go in with `form.fill`, or as another list.
 */
export function DynamicForm(props: Props) {
  const { control, formInput, disabled = false, title, onChangeValue, style, formContainer } = props;
  const { elements, number } = useList(formInput);
  if (!elements.length) return null;
  return (
    <View style={[styles.form, style]}>
      {!!title && (
        <Text fontSize="sm" fontWeight="600" style={styles.title}>
          {title}
        </Text>
      )}
      <View style={[styles.card, formContainer]}>
        <ElementList
          key={number}
          control={control}
          elements={elements}
          disabled={disabled}
          onChangeValue={onChangeValue}
        />
      </View>
    </View>
  );
}

/** A caller may write its list down anew at each drawing: that is no other list, and what was typed stays. */
function useList(formInput: FormElement[] = []) {
  const [list, setList] = useState({ elements: formInput, number: 0 });
  if (!deepEqual(list.elements, formInput)) setList({ elements: formInput, number: list.number + 1 });
  return list;
}

const styles = StyleSheet.create({
  form: { width: WIDTH(343), alignSelf: 'center' },
  title: { marginBottom: HEIGHT(8), textTransform: 'uppercase' },
  card: { padding: WIDTH(16), paddingBottom: WIDTH(4), borderRadius: 12, backgroundColor: 'white' },
});
