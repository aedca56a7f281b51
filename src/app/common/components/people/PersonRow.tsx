import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { WIDTH } from '@/core/utils/sizing';
import { Center, HStack, VStack } from '@/platform/kit/Box';
import { Text } from '@/platform/kit/Text';
import type { PictureSource } from '@/platform/types';

import { PersonPhoto } from './PersonPhoto';

type Props = {
  name?: string | null;
  code?: string | null;
  photo?: PictureSource | null;
  /** The person's place in the list, in place of the photo. */
  number?: number;
  /** Smaller, for a cell of a table. */
  isSmall?: boolean;
  /** At the right end: buttons, a state. */
  children?: ReactNode;
};

/** Who somebody is, in one row. To make it a card that can be pressed, put it into a `Card`. */
export function PersonRow({ name, code, photo, number, isSmall = false, children }: Props) {
  const size = WIDTH(isSmall ? 36 : 44);
  return (
    <HStack space={3} alignItems="center">
      {number === undefined ? (
        <PersonPhoto name={name || '--'} photo={photo} size={size} />
      ) : (
        <Center bg="primary.500" width={WIDTH(32)} height={WIDTH(32)} rounded="full">
          <Text fontWeight="500" color="white">
            {number}
          </Text>
        </Center>
      )}
      <VStack baseStyle={styles.texts}>
        <Text fontSize={isSmall ? 'xs' : 'sm'} fontWeight="500" numberOfLines={2}>
          {name || '--'}
        </Text>
        <Text fontSize="xs" color="gray.500">
          {code || '--'}
        </Text>
      </VStack>
      {children}
    </HStack>
  );
}

const styles = StyleSheet.create({ texts: { flex: 1 } });
