/*
 * Draws a message as a coloured banner with an icon and its text. The message's type picks a
 * `Look`, and its `msg` goes through the translation hook once, so that the words shown and the
 * words given to `useAnnouncement` are the same.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useErrorMessageTranslation } from '@/core/utils/errorMessage';
import type { GlyphKey } from '@/icons/glyphs';
import { VectorIcon } from '@/icons/VectorIcon';
import { useAnnouncement } from '@/platform/kit/useAnnouncement';

import { Text } from '../text/Text';
import { type SnackMessage, TYPE_MESSAGE } from './snackBarRef';

const BG_SUCCESS = '#00875A';
const BG_LINK = '#0052CC';
const BG_ERROR = '#DE350B';
const BG_WARN = '#FFC400';

/**
 * Without a `color`, icon and text are white; the warning's yellow ground is the one that asks for
 * black.
 */
type Look = { backgroundColor: string; icon: GlyphKey; color?: string };

const looks: Record<string, Look> = {
  [TYPE_MESSAGE.SUCCESS]: { backgroundColor: BG_SUCCESS, icon: 'tick_square' },
  [TYPE_MESSAGE.ERROR]: { backgroundColor: BG_ERROR, icon: 'danger' },
  [TYPE_MESSAGE.WARN]: { backgroundColor: BG_WARN, icon: 'info_circle', color: 'black' },
  [TYPE_MESSAGE.LINK]: { backgroundColor: BG_LINK, icon: 'info_circle' },
};
/**
 * Used for a type that `looks` doesn't have, since `type` may be any string: the success colour
 * with the information icon.
 */
const otherLook: Look = { backgroundColor: BG_SUCCESS, icon: 'info_circle' };

/** One banner. It reaches up under the status bar. */
export function SnackItem({ item }: { item: SnackMessage }) {
  const { top } = useSafeAreaInsets();
  const { backgroundColor, icon, color = 'white' } = looks[item.type] ?? otherLook;
  const text = useErrorMessageTranslation(item.msg);
  useAnnouncement(text);
  // The top inset becomes padding, which keeps the text clear of the status bar, with 6 as the
  // least: an inset of 44 gives 44, and 0 gives 6.
  return (
    <View role="alert" style={[styles.banner, { paddingTop: Math.max(top, 6), backgroundColor }]}>
      <VectorIcon icon={icon} color={color} />
      <Text preset="linkMedium" color={color} style={styles.text}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { flexDirection: 'row', gap: 10, paddingHorizontal: 16, paddingBottom: 6 },
  text: { flex: 1, marginTop: -2 },
});
