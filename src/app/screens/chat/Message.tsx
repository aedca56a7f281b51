/*
 * Draws the parts of a conversation: a message with its time, the service's picture and the line
 * that heads a day. Whose message it is decides side, colours and picture; the service's look is
 * the base, and one's own styles are laid over it.
 */
import { StyleSheet, View } from 'react-native';

import { translate } from '@/core/i18n/translate';
import { ThemeResources } from '@/core/theme/resources';
import { getDayOfWeek } from '@/core/utils/calendar';
import { formatDate, TIME } from '@/core/utils/dateText';
import { WIDTH } from '@/core/utils/sizing';
import { Text } from '@/platform/kit/Text';
import { colorOf } from '@/platform/kit/theme';
import { Picture } from '@/platform/Picture';

export type Message = {
  /**
   * Serves as the list's key, so it must be unique. The chat screen uses the number of messages so
   * far, which holds as long as none is removed.
   */
  _id: number;
  text: string;
  /**
   * Gives the time below the bubble and also decides where a new day begins.
   */
  createdAt: Date;
  /** The person's; all others are the answer service's. */
  isOwn: boolean;
};

export const ChatMessage = ({ text, createdAt, isOwn }: Message) => (
  <View style={[styles.message, isOwn && styles.own]}>
    {!isOwn && <BotPhoto />}
    <View style={styles.column}>
      <View style={[styles.bubble, isOwn && styles.ownBubble]}>
        <Text color={isOwn ? 'white' : 'black'}>{text}</Text>
      </View>
      <Text fontSize="xs" color={ThemeResources.colors.grayText} style={isOwn && styles.right}>
        {formatDate(createdAt, TIME)}
      </Text>
    </View>
  </View>
);

/**
 * Stands beside the typing dots too, so that they look like a message from the service.
 */
export const BotPhoto = () => (
  <Picture
    source={ThemeResources.images.logoApp}
    accessibilityLabel={translate('tavlo:Chat_bot')}
    style={styles.photo}
  />
);

/** Heads the messages of one day. */
export const DayLine = ({ date }: { date: Date }) => (
  <Text fontSize="xs" color={ThemeResources.colors.grayText} style={styles.day}>
    {`${getDayOfWeek(date.getDay())}, ${formatDate(date)}`}
  </Text>
);

/**
 * Later styles win only for the keys they name, so one's own must reset what the base sets: the
 * right padding to 0 and the top left corner to 18. The small corner of 4 then sits on the
 * sender's side. The column may shrink, which makes long texts wrap.
 */
const styles = StyleSheet.create({
  message: { flexDirection: 'row', gap: 8, paddingRight: WIDTH(48), marginVertical: 6 },
  own: { justifyContent: 'flex-end', paddingRight: 0, paddingLeft: WIDTH(48) },
  column: { flexShrink: 1, gap: 4 },
  bubble: {
    alignSelf: 'flex-start',
    paddingHorizontal: 14,
    paddingVertical: 10,
    borderRadius: 18,
    borderTopLeftRadius: 4,
    backgroundColor: ThemeResources.colors.white,
    ...ThemeResources.themes.shadowOffset,
  },
  ownBubble: {
    alignSelf: 'flex-end',
    borderTopLeftRadius: 18,
    borderTopRightRadius: 4,
    backgroundColor: colorOf('blue.500'),
  },
  right: { textAlign: 'right' },
  photo: { width: 32, height: 32, borderRadius: 16 },
  day: { textAlign: 'center', marginVertical: 12 },
});
