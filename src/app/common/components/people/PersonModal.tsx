import { StyleSheet } from 'react-native';

import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { HStack, VStack } from '@/platform/kit/Box';
import type { PictureSource } from '@/platform/types';

import { type DetailRow, ModalChiTietNhanSu } from '../rows/ModalChiTietNhanSu';
import { ContactButton } from './ContactButton';
import { PersonPhoto } from './PersonPhoto';

type Props = {
  title: string;
  /** Of the photo when it is opened. */
  name?: string;
  photo?: PictureSource | null;
  rows: readonly (DetailRow | null | undefined | false)[];
  /** Stands where a row has no value. */
  missing?: string;
  /** Adds the buttons to call and to write a message; an empty number makes them say that there is none. */
  phone?: string | null;
  isVisible: boolean;
  closeButton: () => void;
};

/** Somebody's photo, what is known of them, and ways to reach them. */
export function PersonModal({ name = '--', photo, rows, phone, ...modal }: Props) {
  return (
    <ModalChiTietNhanSu
      {...modal}
      data={rows}
      head={
        <VStack space={3} alignItems="center" style={styles.head}>
          <PersonPhoto name={name} photo={photo} size={WIDTH(100)} />
          <HStack space={4}>
            {phone !== undefined && <ContactButton way="call" to={phone} />}
            {phone !== undefined && <ContactButton way="message" to={phone} />}
          </HStack>
        </VStack>
      }
    />
  );
}

const styles = StyleSheet.create({ head: { marginBottom: HEIGHT(8) } });
