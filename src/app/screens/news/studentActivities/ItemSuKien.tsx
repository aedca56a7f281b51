/*
 * Draws a card for one activity, with its kind, name, start and a link to save it. Pressing the
 * card sets `isOpen`, which puts the detail dialog beside it; the dialog's close button sets it
 * back. The saved mark comes from the caller and is handed on to `SaveLink` unchanged.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/common/components/cards/Card';
import { type SavedMark, SaveLink } from '@/common/components/cards/SaveLink';
import { ThemeResources } from '@/core/theme/resources';
import type { StudentActivity } from '@/network/records/events';
import { Text } from '@/platform/kit/Text';

import { ModalDetailSuKien, timeText } from './ModalDetailSuKien';

type Props = SavedMark & { data: StudentActivity };

/** A student-affairs activity; a press shows all about it. */
export function ItemSuKien({ data, ...mark }: Props) {
  // An activity without `hoatDongCtsv` still gets a card, with `--` in place of the texts.
  const { phanLoaiCap2, ten, thoiGianBatDau } = data.hoatDongCtsv ?? {};
  // The dialog is mounted only while this is true, so a long list doesn't load the semesters once
  // per card.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Card barColor={ThemeResources.colors.colorMain} style={styles.card} onPress={() => setIsOpen(true)}>
        <View style={styles.head}>
          <Text fontSize="xs" color="gray.500" style={styles.kind}>
            {phanLoaiCap2 || '--'}
          </Text>
          <SaveLink {...mark} kind="SU_KIEN" sourceId={data._id} content={data} />
        </View>
        <Text fontWeight="500" numberOfLines={3}>
          {ten || '--'}
        </Text>
        <Text fontSize="xs" color="gray.500">
          Thời gian: {timeText(thoiGianBatDau)}
        </Text>
      </Card>
      {isOpen && <ModalDetailSuKien item={data} isVisible closeButton={() => setIsOpen(false)} />}
    </>
  );
}

const styles = StyleSheet.create({
  card: { gap: 6 },
  head: { flexDirection: 'row', gap: 8 },
  kind: { flex: 1 },
});
