/*
 * Shows the content units of a course as cards in two columns, loaded page by page. Pressing a
 * card opens a modal with the full name of the unit and its hours by kind of study, added up at
 * the end. The modal makes no request of its own: it draws on the record that the list already
 * holds.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { BadgeCustome } from '@/common/components/buttons/BadgeCustome';
import { Card } from '@/common/components/cards/Card';
import { HtmlText } from '@/common/components/html/HtmlText';
import { PagedList } from '@/common/components/list/PagedList';
import { usePagedList } from '@/common/components/list/usePagedList';
import { ModalCustome } from '@/common/components/modal/ModalCustome';
import { ItemLabel } from '@/common/components/rows/ItemLabel';
import { translate } from '@/core/i18n/translate';
import { ThemeResources } from '@/core/theme/resources';
import { sum } from '@/core/utils/numbers';
import { WIDTH } from '@/core/utils/sizing';
import { rowsOf } from '@/network/calls/answers';
import { getNoiDungHocPhan } from '@/network/calls/syllabi';
import type { CourseContentItem } from '@/network/records/syllabi';
import { plainText } from '@/platform/html/plainText';
import { Text } from '@/platform/kit/Text';

/** What the course deals with, unit by unit. */
export function DeCuongLichTrinhCuThe({ deCuongId }: { deCuongId: string }) {
  // This call filters by deCuongHpId, unlike the other tabs' requests, which name the same id
  // deCuongId.
  const list = usePagedList(
    (page, limit) => rowsOf(getNoiDungHocPhan({ page, limit, condition: { deCuongHpId: deCuongId } })),
    [deCuongId],
  );
  // Holds both what the modal shows and whether it is open: undefined means closed.
  const [chosen, setChosen] = useState<CourseContentItem>();
  return (
    <>
      <PagedList
        list={list}
        numColumns={2}
        columnWrapperStyle={styles.row}
        renderItem={({ item, index }) => <ItemTomTatHP item={item} index={index} onDetail={setChosen} />}
      />
      <ModalTomTatHP data={chosen} closeButton={() => setChosen(undefined)} />
    </>
  );
}

type ItemProps = { item: CourseContentItem; index: number; onDetail: (item: CourseContentItem) => void };

/**
 * Cards are numbered from 1, so index 0 shows "1". The name may hold markup, which is why the card
 * takes its plain text, cut after six lines, and shows "--" if nothing is left of it.
 */
const ItemTomTatHP = ({ item, index, onDetail }: ItemProps) => (
  <Card style={styles.card} onPress={() => onDetail(item)}>
    <BadgeCustome value={String(index + 1)} />
    <Text fontWeight="600" numberOfLines={6} style={styles.name}>
      {plainText(item.ten ?? '') || '--'}
    </Text>
    <Text fontSize="xs" color="blue.600" style={styles.more}>
      {translate('tavlo:See_details')}
    </Text>
  </Card>
);

/**
 * Stays rendered while no unit is chosen, so data can be undefined and each field is read with
 * `?.`.
 */
function ModalTomTatHP({ data, closeButton }: { data?: CourseContentItem; closeButton: () => void }) {
  // A missing number becomes 0, or the sum would not be a number: 2, undefined, 1 and 3 give 6.
  // The total is taken from these rows, so a kind added here is counted as well. The labels also
  // serve as React keys and must differ from each other.
  const hours = [
    { label: translate('tavlo:Ly_thuyet'), value: data?.gioLyThuyet ?? 0 },
    { label: translate('tavlo:BT_TL'), value: data?.gioBaiTapTL ?? 0 },
    { label: translate('tavlo:Thuc_hanh'), value: data?.gioThucHanh ?? 0 },
    { label: translate('tavlo:Tu_hoc'), value: data?.gioTuHoc ?? 0 },
  ];
  return (
    <ModalCustome isVisible={!!data} closeButton={closeButton}>
      <HtmlText html={data?.ten || '--'} width={WIDTH(311)} style={styles.title} />
      {hours.map((row) => (
        <ItemLabel key={row.label} {...row} />
      ))}
      <ItemLabel label={translate('tavlo:Sum')} value={sum(hours.map(({ value }) => value))} isLast />
    </ModalCustome>
  );
}

/**
 * flexGrow gives the name the height that is left over, which keeps the line below it at the
 * bottom of the card, however short the name is.
 */
const styles = StyleSheet.create({
  row: { justifyContent: 'space-between' },
  card: { width: WIDTH(165) },
  name: { flexGrow: 1, lineHeight: 24 },
  more: { marginTop: 8, textDecorationLine: 'underline' },
  title: {
    fontFamily: ThemeResources.fonts.BeVietnamProMedium,
    color: ThemeResources.colors.black0,
    textAlign: 'center',
  },
});
