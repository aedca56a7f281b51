/*
 * Draws a form field that looks like an input but is a button: a press calls `onPress`, and the
 * name comes back through the props. `PersonBox` gives the label and the error to the frame and
 * everything else to `PersonButton`, which keeps nothing itself. The error reaches the button only
 * as `isWrong`, for its red border.
 */
import { StyleSheet, View } from 'react-native';

import { FieldButton } from '@/common/components/fields/FieldButton';
import { FieldFrame, type FieldFrameProps } from '@/common/components/fields/FieldFrame';
import { ThemeResources } from '@/core/theme/resources';
import { VectorIcon } from '@/icons/VectorIcon';
import { Spinner } from '@/platform/kit/Spinner';
import { Text } from '@/platform/kit/Text';
import { CLEAR_ROOM, useClearSign } from '@/platform/kit/useClearSign';

type ButtonProps = {
  name?: string;
  placeholder: string;
  /**
   * Puts a spinner in place of the search icon. The button can still be pressed meanwhile.
   */
  isLoading?: boolean;
  isDisabled?: boolean;
  isWrong?: boolean;
  onPress: () => void;
  /** Offers to take the person back, unless one is required. */
  onClear?: () => void;
};
/**
 * `isWrong` is left out because it is worked out from `error`; a caller can't set the two apart.
 */
type Props = Pick<FieldFrameProps, 'label' | 'required' | 'error'> & Omit<ButtonProps, 'isWrong'>;

/** A form field that shows a person's name and opens the search for another. */
export const PersonBox = ({ label, required, error, ...button }: Props) => (
  <FieldFrame label={label} required={required} error={error}>
    <PersonButton {...button} isWrong={!!error} />
  </FieldFrame>
);

function PersonButton(props: ButtonProps) {
  const { name, placeholder, isLoading = false, isDisabled = false, isWrong, onPress, onClear } = props;
  // The sign is drawn beside the button, not inside it, so its press is not the button's. Its 32
  // from the right is the padding of 12 and the icon of 20. When there is a sign, the name keeps
  // `CLEAR_ROOM` free so that it doesn't run beneath it.
  const clearSign = useClearSign({ onClear, isDisabled, chosen: name, right: 32 });
  return (
    <View>
      <FieldButton
        detail={name || placeholder}
        isDisabled={isDisabled}
        bg={isDisabled ? 'gray.200' : 'white'}
        borderColor={isWrong ? 'red.600' : 'gray.300'}
        baseStyle={styles.box}
        onPress={onPress}
      >
        <Text color={name ? 'gray.900' : 'gray.500'} style={[styles.name, clearSign && styles.besideSign]}>
          {name || placeholder}
        </Text>
        {isLoading ? <Spinner /> : <VectorIcon icon="search_normal_1" size={20} color={GRAY} />}
      </FieldButton>
      {clearSign}
    </View>
  );
}

const GRAY = ThemeResources.colors.grayText;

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
  besideSign: { marginRight: CLEAR_ROOM },
});
