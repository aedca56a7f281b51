import { StyleSheet, View } from 'react-native';

import { HeaderDetail } from '@/common/components/html/HeaderDetail';
import { HtmlText } from '@/common/components/html/HtmlText';
import { WrittenText } from '@/common/components/html/WrittenText';
import { PageScroll } from '@/common/components/screen/PageScroll';
import { translate } from '@/core/i18n/translate';
import { navigateScreen } from '@/core/navigation/navigation';
import { targetOf } from '@/core/navigation/notificationTarget';
import { DATE_TIME, formatDate } from '@/core/utils/dateText';
import { fileNameOf } from '@/core/utils/files';
import { showLink } from '@/core/utils/showLink';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { searchedFor } from '@/core/utils/text';
import type { NotificationRecord } from '@/network/records/notifications';
import { plainText } from '@/platform/html/plainText';
import { Link, Text } from '@/platform/kit/Text';

import { senderOf } from './senderOf';

type Props = {
  notice: NotificationRecord;
  /** Leaves out the link to what it is about. */
  hideDetailBtn?: boolean;
};

/**
 * Uses `wholeWidth` before its declaration, which works because the component runs only after the
 * module has loaded.
 */
export const NoticePage = (props: Props) => (
  <PageScroll contentContainerStyle={wholeWidth}>
    <NoticeText {...props} />
  </PageScroll>
);

/** The style of a page that holds a notice, whose head reaches from side to side. */
export const wholeWidth = { paddingHorizontal: 0, paddingTop: 0 };

export function NoticeText({ notice, hideDetailBtn = false }: Props) {
  // The default title replaces `undefined` only; an empty title stays empty.
  const {
    title = translate('tavlo:Null_t'),
    createdAt,
    content,
    description,
    thoiGianHieuLuc,
    taiLieuDinhKem,
  } = notice;
  // A function that opens the target when given `navigateScreen`, or `undefined`, in which case
  // the link is left out. A record without `oneSignalData` is looked up as an empty object.
  const openTarget = hideDetailBtn ? undefined : targetOf(notice.oneSignalData ?? {});
  return (
    <View>
      <HeaderDetail
        isArticle
        title={title}
        subTitle={formatDate(createdAt, DATE_TIME) ?? translate('tavlo:Chua_cap_nhat')}
      />
      <View style={styles.body}>
        {/* A lecturer may write no more than the short description, or things that stand only there. */}
        {!!description && !repeats(content, description) && (
          <WrittenText fontSize="md" fontWeight={content ? '500' : undefined}>
            {description}
          </WrittenText>
        )}
        {(content || !description) && <HtmlText isArticle html={content ?? translate('tavlo:Null_t')} />}
        <TepDinhKem urlFile={taiLieuDinhKem} />
        {!!thoiGianHieuLuc && (
          <Text>
            {translate('tavlo:Hieu_luc_thong_bao')}: <Text color="red.600">{formatDate(thoiGianHieuLuc)}</Text>
          </Text>
        )}
        {openTarget && (
          <Link style={[styles.atRight, styles.link]} onPress={() => openTarget(navigateScreen)}>
            {translate('tavlo:See_details')}
          </Link>
        )}
        <Text fontSize="xs" italic color="gray.600" style={styles.atRight}>
          {`${translate('tavlo:Noti_from')}: ${senderOf(notice)}`}
        </Text>
      </View>
    </View>
  );
}

/**
 * Tells whether the text already holds the description, so that it isn't shown twice. The HTML is
 * made plain first, as tags in the middle of a sentence would hide the match, and both sides go
 * through `searchedFor` so that they are compared in the same form. With content `<p>Nghỉ học
 * <b>thứ hai</b></p>`, the description "Nghỉ học thứ hai" is left out.
 */
const repeats = (content = '', description = '') => searchedFor(plainText(content)).includes(searchedFor(description));

/**
 * Draws nothing for a missing or empty list, so the heading never stands alone. The addresses
 * serve as keys and must differ within a notice.
 */
function TepDinhKem({ urlFile = [] }: { urlFile?: string[] }) {
  if (!urlFile.length) return null;
  return (
    <View>
      <Text fontWeight="500">{translate('tavlo:Attachments')}:</Text>
      {urlFile.map((url) => (
        <Link key={url} style={styles.link} onPress={() => showLink(url)}>
          {fileNameOf(url)}
        </Link>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  body: { gap: HEIGHT(12), paddingHorizontal: WIDTH(16), paddingTop: HEIGHT(24) },
  // High enough for a finger.
  link: { paddingVertical: 10 },
  atRight: { alignSelf: 'flex-end' },
});
