/*
 * Puts the article form of HeaderDetail above the HTML text and ends with the sender if there is
 * one. The time is split into hour and day, which Moment draws beside their icons, and the pair
 * goes to HeaderDetail as its sub title. One translated text stands in wherever title, time or
 * content is missing.
 */
import type { ReactNode, Ref } from 'react';
import { StyleSheet, type Text as NativeText, View } from 'react-native';

import { translate, type TextKey } from '@/core/i18n/translate';
import { ThemeResources } from '@/core/theme/resources';
import { DATE, type DateValue, formatDate, TIME } from '@/core/utils/dateText';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { decodeHTMLEntities } from '@/core/utils/text';
import { ItemIconSVG } from '@/icons/ItemIconSVG';
import { Text } from '@/platform/kit/Text';

import { HeaderDetail } from './HeaderDetail';
import { HtmlText } from './HtmlText';

type Props = {
  title?: string;
  titleRef?: Ref<NativeText>;
  time?: DateValue;
  content?: string;
  /** Who sent it. */
  nguoiGui?: string;
};

/** An article or notice: its head, its text and who it is from. */
export function RenderHTMLCustome({ title, titleRef, time, content, nguoiGui }: Props) {
  // Replaces an empty title before the entities are decoded, and a content that is blank after
  // trimming. The title is decoded because the heading draws plain characters, so "A &amp; B"
  // reads "A & B"; the content stays HTML for HtmlText.
  const missing = translate('tavlo:Chua_cap_nhat');
  // Also decides which sub title shows: without a day the hour is left out too, and the plain
  // string takes the other path in HeaderDetail, through WrittenText.
  const day = formatDate(time, DATE);
  return (
    <View>
      <HeaderDetail
        isArticle
        titleRef={titleRef}
        title={decodeHTMLEntities(title || missing)}
        subTitle={
          day ? (
            <View style={styles.time}>
              <Moment icon="tavlo:time">{formatDate(time, TIME)}</Moment>
              <Moment icon="tavlo:Academy_weekly_calender">{day}</Moment>
            </View>
          ) : (
            missing
          )
        }
      />
      <View style={styles.body}>
        <HtmlText isArticle html={content?.trim() || missing} />
        {nguoiGui && <Text style={styles.sender}>{`${translate('tavlo:Noti_from')}: ${nguoiGui}`}</Text>}
      </View>
    </View>
  );
}

/**
 * Both sides of the icon are scaled with WIDTH, which keeps it square on every screen.
 */
const Moment = ({ icon, children }: { icon: TextKey; children: ReactNode }) => (
  <View style={styles.moment}>
    <ItemIconSVG title={translate(icon)} width={WIDTH(21)} height={WIDTH(21)} color={ThemeResources.colors.grayText} />
    <Text color={ThemeResources.colors.grayText}>{children}</Text>
  </View>
);

/**
 * The body is as wide as the default width of HtmlText, WIDTH(343), which isn't passed above;
 * change the two together. The time row stretches because the head centres its children, and
 * without that the hour and the day wouldn't move to the edges.
 */
const styles = StyleSheet.create({
  time: { alignSelf: 'stretch', flexDirection: 'row', justifyContent: 'space-between' },
  moment: { flexDirection: 'row', alignItems: 'center', gap: WIDTH(8) },
  body: { width: WIDTH(343), alignSelf: 'center', marginTop: HEIGHT(24) },
  sender: {
    marginTop: HEIGHT(8),
    color: ThemeResources.colors.blueLight,
    fontFamily: ThemeResources.fonts.BeVietnamProThinItalic,
    fontSize: 12,
    textAlign: 'right',
  },
});
