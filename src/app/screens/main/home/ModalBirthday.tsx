/*
 * Shows a birthday greeting in a modal, with a cake above a card. The wishes are put together from
 * the role and the name in the account, then typed out by a counter that moves one character at a
 * time. Whether the modal is open is up to the caller.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { translate } from '@/core/i18n/translate';
import { displayName } from '@/core/store/displayName';
import type { Account } from '@/core/store/types';
import { ThemeResources } from '@/core/theme/resources';
import { useInterval } from '@/core/utils/hooks';
import { WIDTH } from '@/core/utils/sizing';
import { Modal } from '@/platform/kit/Modal';
import { Text } from '@/platform/kit/Text';
import { Picture } from '@/platform/Picture';

type Props = { account: Account | null; modalVisible: boolean; onClose: () => void };

export const ModalBirthday = ({ account, modalVisible, onClose }: Props) => (
  <Modal isOpen={modalVisible} onClose={onClose}>
    <Picture source={ThemeResources.images.bdCake} resizeMode="contain" style={styles.cake} />
    <View style={styles.card}>
      <TypedText text={wishes(account)} />
    </View>
  </Modal>
);

/**
 * The role goes into the middle of a sentence, hence the small letters. Without an account it is
 * the student's.
 */
function wishes(account: Account | null) {
  const role = translate(account?.isGiaoVien ? 'tavlo:Teacher' : 'tavlo:Student').toLowerCase();
  return translate('tavlo:Best_wishes', { name: `${role} ${displayName(account, '')}` });
}

const PAUSE = 40;

/** Writes itself letter by letter. What is still to come holds its place, so nothing moves. */
function TypedText({ text }: { text: string }) {
  // Counts the characters already visible. It isn't set back when the text changes, so a longer
  // text goes on from the same place.
  const [typed, setTyped] = useState(0);
  // The null ends the ticking once the whole text stands: 50 characters take 50 steps of 40, 2000
  // in all.
  useInterval(() => setTyped(typed + 1), typed < text.length ? PAUSE : null);
  return (
    <Text fontSize="md" style={styles.text}>
      {text.slice(0, typed)}
      <Text color="transparent">{text.slice(typed)}</Text>
    </Text>
  );
}

const styles = StyleSheet.create({
  cake: { width: WIDTH(250), height: WIDTH(250) },
  card: {
    width: WIDTH(343),
    marginTop: 16,
    padding: 20,
    borderRadius: 16,
    backgroundColor: ThemeResources.colors.white,
  },
  text: { textAlign: 'center' },
});
