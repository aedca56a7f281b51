/*
 * Shows one request as a card: its name, how far it has come, its state and a link to delete it.
 * All of this is worked out from the list of steps that came with the request, so the card holds
 * no state and changes when its owner loads the list again. The card itself opens the request,
 * while the link asks first, then deletes and calls `onRefresh`.
 */
import { StyleSheet, View } from 'react-native';

import { Card } from '@/common/components/cards/Card';
import { askToDelete } from '@/common/components/save/askToDelete';
import { MapColorTrangThaiTiepNhanDon, TrangThaiTiepNhanDon } from '@/core/constants/services';
import { translate } from '@/core/i18n/translate';
import { formatDate } from '@/core/utils/dateText';
import { delDonQuyTrinh } from '@/network/calls/processes';
import type { ServiceRequest } from '@/network/records/processes';
import { Badge } from '@/platform/kit/Badge';
import { Pressable } from '@/platform/kit/Pressable';
import { Link, Text } from '@/platform/kit/Text';

const { DUYET, CHUA_CAP_NHAT } = TrangThaiTiepNhanDon;

type Props = { data: ServiceRequest; onPress: () => void; onRefresh: () => void };

/** A request and how far it has come. It can be deleted until a step is approved. */
export function ItemLichSuGuiDon({ data, onPress, onRefresh }: Props) {
  const { _id, quyTrinh, danhSachBuocXuLy, createdAt } = data;
  const steps = danhSachBuocXuLy ?? [];
  // The first step marked as current counts. Where none is marked, the state falls back to
  // `CHUA_CAP_NHAT` and the line with the place has no step name after the colon.
  const current = steps.find(({ laBuocHienTai }) => laBuocHienTai);
  const state = current?.trangThaiTiepNhan ?? CHUA_CAP_NHAT;
  // Opening a service makes a request of it, before anything was declared.
  const isSent = steps.some(({ coKhaiBao, trangThaiTiepNhan }) => coKhaiBao || trangThaiTiepNhan);
  // A name of nothing but blanks is trimmed to an empty string, so `||` replaces it with the
  // placeholder too, which `??` wouldn't do.
  const name = quyTrinh?.ten?.trim() || translate('tavlo:Chua_cap_nhat');
  // Steps that the request holds, out of those that its process has: a request with 2 steps in a
  // process of 5 shows `2/5`. It counts the list and doesn't look for the place of the current
  // step.
  const place = `${steps.length}/${quyTrinh?.danhSachBuocXuLy?.length ?? 0}`;

  // The link stands beside the inner `Pressable`, not within it, so that a press on it doesn't
  // open the request as well. One approved step anywhere in the list takes the link away, even if
  // the current step is still waiting.
  return (
    <Card>
      <Pressable hitSlop={0} style={styles.content} onPress={onPress}>
        <Text fontWeight="500" numberOfLines={3}>
          {name}
        </Text>
        <Text fontSize="xs" color="gray.500" numberOfLines={2}>
          {translate('tavlo:Buoc')} {place}: {current?.ten}
        </Text>
        <View style={styles.row}>
          {isSent ? (
            <>
              <Badge scheme={MapColorTrangThaiTiepNhanDon[state]}>{state}</Badge>
              <Text fontSize="xs" color="gray.500">
                {translate('tavlo:Ngay_khai', { time: formatDate(createdAt) ?? '--' })}
              </Text>
            </>
          ) : (
            <Badge scheme="warning">Chưa khai báo</Badge>
          )}
        </View>
      </Pressable>
      {!steps.some(({ trangThaiTiepNhan }) => trangThaiTiepNhan === DUYET) && (
        <Link
          accessibilityLabel={`${translate('tavlo:Delete')} ${name}`}
          fontSize="sm"
          color="red.600"
          style={styles.delete}
          onPress={() => askToDelete(() => delDonQuyTrinh(_id), onRefresh)}
        >
          {translate('tavlo:Delete')}
        </Link>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  content: { gap: 6 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 6 },
  // The touch area reaches beyond the text, to the edges of the card.
  delete: { alignSelf: 'flex-start', margin: -12, marginTop: -2, padding: 12 },
});
