/*
 * Shows what a class received, page by page with the total above. The kind of class chooses
 * between two calls that are used alike, and `useCountedList` supplies both the list and the
 * total. Each row hands its whole record to the detail screen, which shows it without another
 * request, so the rows need the HTML and the sender as well as the title.
 */
import { StyleSheet, View } from 'react-native';

import { TotalSV } from '@/common/components/buttons/TotalSV';
import { Card } from '@/common/components/cards/Card';
import { PagedList } from '@/common/components/list/PagedList';
import { LOAI_LOP } from '@/core/constants/classes';
import type { ValueOf } from '@/core/constants/valueTable';
import { translate } from '@/core/i18n/translate';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { ThemeResources } from '@/core/theme/resources';
import { DATE_TIME, formatDate } from '@/core/utils/dateText';
import { WIDTH } from '@/core/utils/sizing';
import { recordOf } from '@/network/calls/answers';
import { getThongBaoLopHCSinhVien, getThongBaoLopTCSinhVien } from '@/network/calls/classNotices';
import type { ClassNotice } from '@/network/records/classNotices';
import { Text } from '@/platform/kit/Text';
import { Picture } from '@/platform/Picture';

import { useCountedList } from '../useCountedList';

/** A class as the older service knows it. */
export type OlderClass = { itemLopHC: { id: string; tenLop?: string }; loaiLop?: ValueOf<typeof LOAI_LOP> };

/** What the students of a class were sent. */
export function ThongBaoSVNhan({ itemLopHC: { id }, loaiLop }: OlderClass) {
  // An undefined `loaiLop` takes the second call, like every value but `LOP_HC`. The choice is
  // also a dependency of the list, so that another kind of class isn't shown the former one's
  // pages.
  const getNotices = loaiLop === LOAI_LOP.LOP_HC ? getThongBaoLopHCSinhVien : getThongBaoLopTCSinhVien;
  const { list, total } = useCountedList(
    (page, limit) => recordOf(getNotices(id, { id, limit, page })),
    [getNotices, id],
    { endsAtEmptyPage: true },
  );
  return (
    <PagedList
      list={list}
      emptyText="Không có thông báo"
      ListHeaderComponent={<TotalSV total={total} name={translate('tavlo:News')} />}
      renderItem={({ item }) => <ItemThongBao data={item} />}
    />
  );
}

/**
 * A title of blanks alone counts as missing: trimmed, it is empty, and `||` moves on to the
 * fallback text.
 */
const ItemThongBao = ({ data }: { data: ClassNotice }) => (
  <Card style={styles.card} onPress={() => navigateScreen(APP_SCREEN.DETAILNOTI, { item: data })}>
    <Picture source={ThemeResources.images.tinTuc} style={styles.picture} />
    <View style={styles.texts}>
      <Text fontWeight="500" numberOfLines={3}>
        {data.title?.trim() || translate('tavlo:Chua_cap_nhat')}
      </Text>
      <View>
        <Text fontSize="xs" color="gray.500">
          {timeOf(data)}
        </Text>
        <Text fontSize="xs" color="gray.500" numberOfLines={1}>
          {data.senderName}
        </Text>
      </View>
    </View>
  </Card>
);

/**
 * The default covers undefined only and is the moment of rendering; null is passed on to
 * `formatDate` as it is.
 */
const timeOf = ({ createdAt = new Date().toISOString() }: ClassNotice) => formatDate(createdAt, DATE_TIME);

/**
 * `flex: 1` holds the texts to the width beside the picture, so a long title wraps.
 * `space-between` keeps the title at the top and the time and sender at the bottom.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: WIDTH(16), paddingHorizontal: WIDTH(8), paddingVertical: WIDTH(8) },
  picture: { width: WIDTH(90), height: WIDTH(90), borderRadius: WIDTH(8) },
  texts: { flex: 1, justifyContent: 'space-between' },
});
