/*
 * Draws a news item with its picture above or beside the texts, and a link that saves it.
 * newsTexts first brings both kinds of news to the same texts, so the layout needs no cases for
 * them. The props that aren't used here go on to newsTexts, which reads the content, and to
 * SaveLink, which reads the saved mark as well.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { FadeInUp } from 'react-native-reanimated';

import { ThemeResources } from '@/core/theme/resources';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { Text } from '@/platform/kit/Text';
import { Picture } from '@/platform/Picture';

import { type News, newsTexts } from './newsTexts';
import { Card } from './Card';
import { type SavedMark, SaveLink } from './SaveLink';

/**
 * News is a union told apart by `newsWP`, so the flag and the content have to be passed on
 * together.
 */
type Props = News &
  SavedMark & {
    /**
     * Comes apart from the content because the two kinds of news keep their titles in different
     * shapes; NewsCard picks the right one.
     */
    title?: string | null;
    /** A wide picture on top, in place of a small one on the left. */
    bigSize?: boolean;
    onPress?: () => void;
    /**
     * Applied to the animated view around the card, so it can change the item's width or margins
     * but not the card's own padding.
     */
    style?: StyleProp<ViewStyle>;
  };

const { colors, fonts, images } = ThemeResources;

/** A news item: picture, title, a line of summary and the date. */
export function TypeNew({ title, bigSize = false, onPress, style, ...props }: Props) {
  const texts = newsTexts(title, props);
  // The stock picture is drawn first and the item's own one fades in over it, both filling the
  // same box. A summary without text takes no row. In SaveLink `kind` and `sourceId` follow the
  // spread so that nothing in it can replace them, and the id is made a string because the reading
  // list is searched by string: 7 is found as "7".
  return (
    <Animated.View entering={FadeInUp} style={[styles.place, style]}>
      <Card style={[styles.card, !bigSize && styles.small]} onPress={onPress}>
        <View style={[styles.picture, bigSize ? styles.bigPicture : styles.smallPicture]}>
          {/* Stays in view when there is no picture, or none that loads. */}
          <Picture source={images.tinTuc} style={StyleSheet.absoluteFill} />
          {!!texts.picture && <Picture source={texts.picture} fade={200} style={StyleSheet.absoluteFill} />}
        </View>
        <View style={styles.texts}>
          <View>
            <Text numberOfLines={2} style={styles.title}>
              {texts.title}
            </Text>
            {!!texts.summary && (
              <Text fontSize="xs" numberOfLines={1} style={styles.gray}>
                {texts.summary}
              </Text>
            )}
          </View>
          <View style={styles.foot}>
            <Text fontSize="xs" numberOfLines={1} style={[styles.gray, styles.date]}>
              {texts.date}
            </Text>
            <SaveLink {...props} kind="TIN_TUC" sourceId={String(props.content.id)} />
          </View>
        </View>
      </Card>
    </Animated.View>
  );
}

/**
 * `small` is laid over `card`, so its wider gap replaces the one for the column. A big picture
 * sets only its height and stretches to the card's width, while `overflow` cuts both layers of the
 * picture to the rounded corners.
 */
const styles = StyleSheet.create({
  place: { width: WIDTH(343), maxWidth: '100%' },
  card: { paddingHorizontal: WIDTH(8), paddingVertical: WIDTH(8), gap: HEIGHT(8) },
  small: { flexDirection: 'row', gap: WIDTH(16) },
  picture: { borderRadius: WIDTH(8), overflow: 'hidden' },
  smallPicture: { width: WIDTH(90), height: WIDTH(90) },
  bigPicture: { height: HEIGHT(220) },
  texts: { flex: 1, justifyContent: 'space-between', gap: HEIGHT(4) },
  title: { fontFamily: fonts.BeVietnamProMedium },
  gray: { color: colors.grayText },
  foot: { flexDirection: 'row', alignItems: 'center', gap: WIDTH(8) },
  date: { flex: 1 },
});
