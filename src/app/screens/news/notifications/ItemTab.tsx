/*
 * Draws one row of a notification list: a card with title, short description, sender and date, and
 * a round picture at its left. The picture isn't inside the card but laid over it as a sibling, in
 * a space that the card's padding leaves free. So a press on the notification's own picture shows
 * that picture large, while a press elsewhere on the card calls `onReadNoti`. The row keeps no
 * state; whether it looks new follows from the record it is given.
 */
import { StyleSheet, View } from 'react-native';

import { Card } from '@/common/components/cards/Card';
import { translate } from '@/core/i18n/translate';
import { ThemeResources } from '@/core/theme/resources';
import { formatDate } from '@/core/utils/dateText';
import { dayText, today } from '@/core/utils/days';
import { showImage } from '@/core/utils/interaction';
import type { NotificationRecord } from '@/network/records/notifications';
import { Badge } from '@/platform/kit/Badge';
import { Pressable } from '@/platform/kit/Pressable';
import { Text } from '@/platform/kit/Text';
import { Picture } from '@/platform/Picture';

import { senderOf } from './senderOf';

/**
 * The result of `onReadNoti` isn't used, so a handler that returns a promise fits as well.
 */
type Props = { itemTab: NotificationRecord; onReadNoti: () => unknown };

/** A notification or class notice in a list. Its picture opens by itself. */
export function ItemTab({ itemTab, onReadNoti }: Props) {
  const { title, description, createdAt, read, imageUrl } = itemTab;
  // Compared with `false` on purpose: a record that has no `read` at all gets neither the badge
  // nor the bolder title.
  const isNew = read === false;
  return (
    <View>
      <Card style={styles.card} onPress={onReadNoti}>
        <View style={styles.head}>
          <Text fontWeight={isNew ? '600' : '500'} color="black" numberOfLines={2} style={styles.title}>
            {title}
          </Text>
          {isNew && (
            <Badge scheme="info" variant="solid" aria-label="Chưa đọc" style={styles.badge}>
              N
            </Badge>
          )}
        </View>
        {!!description && (
          <Text fontSize="xs" color="gray.600" numberOfLines={1}>
            {description}
          </Text>
        )}
        <View style={styles.origin}>
          <Text fontSize="xs" color="gray.500" numberOfLines={1} style={styles.sender}>
            {senderOf(itemTab)}
          </Text>
          <Text fontSize="xs" color="gray.500" style={styles.date}>
            , {translate('tavlo:Date')} {formatDate(createdAt) ?? dayText(today())}
          </Text>
        </View>
      </Card>
      {imageUrl ? (
        <Pressable
          accessibilityLabel={`Ảnh của ${title}`}
          baseStyle={styles.picture}
          onPress={() => showImage([{ source: { uri: imageUrl }, title: '' }])}
        >
          <Picture source={imageUrl} placeholder={logoApp} style={StyleSheet.absoluteFill} />
        </Pressable>
      ) : (
        <Picture source={logoApp} pointerEvents="none" style={styles.picture} />
      )}
    </View>
  );
}

const { logoApp } = ThemeResources.images;

const PICTURE = 48;
/**
 * Stands on every side of the picture. With 48 for the picture, the card is at least 48 + 2 × 12 =
 * 72 high and its text begins 72 from the left, so a card of that least height has the picture in
 * its middle. Change the sizes here rather than in the styles, or text and picture will overlap.
 */
const MARGIN = 12;

const styles = StyleSheet.create({
  card: {
    minHeight: PICTURE + 2 * MARGIN,
    justifyContent: 'center',
    gap: 4,
    paddingVertical: MARGIN,
    paddingLeft: PICTURE + 2 * MARGIN,
    paddingRight: MARGIN,
  },
  head: { flexDirection: 'row', gap: 8 },
  title: { flex: 1 },
  origin: { flexDirection: 'row' },
  sender: { flexShrink: 1 },
  date: { flexShrink: 0 },
  picture: {
    position: 'absolute',
    left: MARGIN,
    top: MARGIN,
    width: PICTURE,
    height: PICTURE,
    borderRadius: PICTURE / 2,
    overflow: 'hidden',
  },
  badge: { paddingHorizontal: 6, borderRadius: 10 },
});
