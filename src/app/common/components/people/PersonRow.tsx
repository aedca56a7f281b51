import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { WIDTH } from '@/core/utils/sizing';
import { Center, HStack } from '@/platform/kit/Box';
import { Pressable } from '@/platform/kit/Pressable';
import { Text } from '@/platform/kit/Text';
import type { PictureSource } from '@/platform/types';

import { PersonPhoto } from './PersonPhoto';

type Props = {
  name?: string | null;
  code?: string | null;
  photo?: PictureSource | null;
  /** The person's place in the list, in place of the photo. */
  number?: number;
  /** For a cell of a table. */
  isSmall?: boolean;
  /** Of the row. The photo opens by itself, and so do the buttons behind. */
  onPress?: () => void;
  /** At the right end: buttons, a state. */
  children?: ReactNode;
};

/** Who somebody is: photo, name and code. */
export function PersonRow({ name, code, photo, number, isSmall = false, onPress, children }: Props) {
  // As many lines as it takes: the given name, by which people are called, stands last.
  const texts = (
    <>
      <Text fontSize={isSmall ? 'xs' : 'sm'} fontWeight="500">
        {name || '--'}
      </Text>
      <Text fontSize="xs" color="gray.500">
        {code || '--'}
      </Text>
    </>
  );
  const box = [styles.texts, !isSmall && styles.tall];
  return (
    <HStack space={3} alignItems="center">
      {number === undefined ? (
        <PersonPhoto name={name || '--'} photo={photo} size={WIDTH(isSmall ? 36 : 44)} />
      ) : (
        <Center bg="primary.500" baseStyle={styles.number}>
          <Text fontSize="xs" fontWeight="500" color="white">
            {number}
          </Text>
        </Center>
      )}
      {onPress ? (
        <Pressable hitSlop={{ top: 12, bottom: 12 }} baseStyle={box} onPress={onPress}>
          {texts}
        </Pressable>
      ) : (
        <View accessible style={box}>
          {texts}
        </View>
      )}
      {children}
    </HStack>
  );
}

const styles = StyleSheet.create({
  number: { minWidth: 32, height: 32, paddingHorizontal: 6, borderRadius: 16 },
  texts: { flex: 1, justifyContent: 'center' },
  tall: { minHeight: 48 },
});
