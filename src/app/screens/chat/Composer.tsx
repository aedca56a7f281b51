import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { translate } from '@/core/i18n/translate';
import { ThemeResources } from '@/core/theme/resources';
import { WIDTH } from '@/core/utils/sizing';
import { VectorIcon } from '@/icons/VectorIcon';
import { IconButton } from '@/platform/kit/IconButton';
import { Input } from '@/platform/kit/Input';

type Props = { isDisabled: boolean; onSend: (text: string) => void };

/** Where a message is written. While sending is disabled, the next one can be written already. */
export function Composer({ isDisabled, onSend }: Props) {
  const [typed, setTyped] = useState('');
  const text = typed.trim();
  const { bottom } = useSafeAreaInsets();

  const send = () => {
    if (isDisabled || !text) return;
    onSend(text);
    setTyped('');
  };
  return (
    <View style={[styles.row, { paddingBottom: MARGIN + bottom }]}>
      <Input
        flex={1}
        accessibilityLabel={translate('tavlo:Enter_here')}
        placeholder={translate('tavlo:Enter_here')}
        returnKeyType="send"
        blurOnSubmit={false}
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
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: WIDTH(16),
    paddingTop: MARGIN,
    backgroundColor: ThemeResources.colors.white,
    ...ThemeResources.themes.shadowGray,
  },
  field: { borderRadius: 22, paddingHorizontal: 16 },
});
