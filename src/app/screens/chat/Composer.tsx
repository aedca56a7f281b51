/*
 * Holds the text being written and hands it over trimmed, by the button, the phone's submit key or
 * Enter in a browser. All three go through one function, which alone decides whether anything is
 * sent and then empties the field.
 */
import { useState } from 'react';
import { StyleSheet, type TextInputKeyPressEvent, type TextStyle, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { translate } from '@/core/i18n/translate';
import { ThemeResources } from '@/core/theme/resources';
import { WIDTH } from '@/core/utils/sizing';
import { VectorIcon } from '@/icons/VectorIcon';
import { isWeb } from '@/platform/device';
import { IconButton } from '@/platform/kit/IconButton';
import { Input } from '@/platform/kit/Input';

type Props = { isDisabled: boolean; onSend: (text: string) => void };

/** Where a message is written. While sending is disabled, the next one can be written already. */
export function Composer({ isDisabled, onSend }: Props) {
  const [typed, setTyped] = useState('');
  const text = typed.trim();
  const { bottom } = useSafeAreaInsets();

  const send = () => {
    // A refused text is not cleared, so it can go out once sending is enabled again. Spaces alone
    // count as nothing.
    if (isDisabled || !text) return;
    onSend(text);
    setTyped('');
  };
  // On phones the key submits; in a browser it would begin a new line.
  const sendByEnter = (event: TextInputKeyPressEvent) => {
    const { key, shiftKey, isComposing } = event.nativeEvent as unknown as KeyboardEvent;
    // Shift with Enter still makes a new line, and an Enter that only confirms a character being
    // composed must not send.
    if (!isWeb || key !== 'Enter' || shiftKey || isComposing) return;
    // Comes before sending, so that Enter adds no line break even when the text is refused.
    event.preventDefault();
    send();
  };
  // The phone's inset is added to the margin: an inset of 34 gives 10 + 34 = 44 below the field.
  return (
    <View style={[styles.row, { paddingBottom: MARGIN + bottom }]}>
      <Input
        flex={1}
        accessibilityLabel={translate('tavlo:Enter_here')}
        placeholder={translate('tavlo:Enter_here')}
        returnKeyType="send"
        multiline
        submitBehavior="submit"
        onKeyPress={sendByEnter}
        value={typed}
        onChangeText={setTyped}
        onSubmitEditing={send}
        style={styles.field}
      />
      <IconButton
        icon={<VectorIcon icon="send_1" size={22} color="white" />}
        accessibilityLabel={translate('tavlo:Send')}
        isDisabled={isDisabled}
        bg={isDisabled ? 'gray.300' : 'primary.500'}
        onPress={send}
      />
    </View>
  );
}

const MARGIN = 10;
/**
 * A browser sizes the field by its content through this CSS property, which TextStyle lacks, hence
 * the cast. On phones this is false, and spreading it adds nothing.
 */
const growing = isWeb && ({ fieldSizing: 'content' } as TextStyle);
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: 8,
    paddingHorizontal: WIDTH(16),
    paddingTop: MARGIN,
    backgroundColor: ThemeResources.colors.white,
    ...ThemeResources.themes.shadowGray,
  },
  // Grows with its text to four lines.
  field: { maxHeight: 106, lineHeight: 21, borderRadius: 22, paddingHorizontal: 16, ...growing },
});
