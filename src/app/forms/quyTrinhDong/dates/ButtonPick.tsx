import { StyleSheet } from 'react-native';

import { WIDTH } from '@/core/utils/sizing';
import { Pressable, type PressableProps } from '@/platform/kit/Pressable';
import { Text } from '@/platform/kit/Text';

/** The chip that shows a date and opens its choice. */
export function ButtonPick({ label, ...props }: Omit<PressableProps, 'children'> & { label: string }) {
  return (
    <Pressable baseStyle={styles.chip} {...props}>
      <Text fontSize="xs" style={styles.text}>
        {label}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  chip: {
    minWidth: WIDTH(60),
    minHeight: 36,
    paddingHorizontal: WIDTH(8),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: '#ABABAB66',
  },
  text: { lineHeight: 24 },
});
