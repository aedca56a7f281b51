import { StyleSheet } from 'react-native';

import { FieldButton } from '@/common/components/fields/FieldButton';
import { FieldFrame, type FieldFrameProps } from '@/common/components/fields/FieldFrame';
import { ThemeResources } from '@/core/theme/resources';
import { VectorIcon } from '@/icons/VectorIcon';
import { Spinner } from '@/platform/kit/Spinner';
import { Text } from '@/platform/kit/Text';

type Props = Pick<FieldFrameProps, 'label' | 'required' | 'error'> & {
  name?: string;
  placeholder: string;
  isLoading?: boolean;
  isDisabled?: boolean;
  onPress: () => void;
};

/** A form field that shows a person's name and opens the search for another. */
export function PersonBox({ name, placeholder, isLoading = false, isDisabled = false, onPress, ...frame }: Props) {
  const { grayText } = ThemeResources.colors;
  return (
    <FieldFrame {...frame}>
      <FieldButton
        detail={name || placeholder}
        isDisabled={isDisabled}
        bg={isDisabled ? 'gray.200' : 'white'}
        borderColor={frame.error ? 'red.600' : 'gray.300'}
        baseStyle={styles.box}
        onPress={onPress}
      >
        <Text color={name ? 'gray.900' : 'gray.500'} style={styles.name}>
          {name || placeholder}
        </Text>
        {isLoading ? <Spinner /> : <VectorIcon icon="search_normal_1" size={20} color={grayText} />}
      </FieldButton>
    </FieldFrame>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: 8,
  },
  name: { flex: 1 },
});
