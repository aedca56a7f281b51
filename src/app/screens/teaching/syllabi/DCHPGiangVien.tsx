/*
 * Shows who teaches by a given syllabus, as a list of cards with name, phone number and address.
 * The rows come from one request filtered by the syllabus id, and a text takes the place of the
 * cards when there are none.
 */
import { StyleSheet, View } from 'react-native';

import { Card } from '@/common/components/cards/Card';
import { PagedList } from '@/common/components/list/PagedList';
import { useLoad } from '@/common/components/load/useLoad';
import { translate } from '@/core/i18n/translate';
import { ThemeResources } from '@/core/theme/resources';
import { rowsOf } from '@/network/calls/answers';
import { getDeCuongGV } from '@/network/calls/syllabi';
import type { SyllabusLecturer } from '@/network/records/syllabi';
import { Text } from '@/platform/kit/Text';
import { Picture } from '@/platform/Picture';

/** Who teaches the course. */
export function DCHPGiangVien({ deCuongId }: { deCuongId: string }) {
  // Asks for no page or limit, so the list holds what a single answer brings. Another deCuongId
  // loads it anew.
  const list = useLoad(() => rowsOf(getDeCuongGV({ condition: { deCuongId } })), [deCuongId]);
  return (
    <PagedList
      list={list}
      emptyText={translate('tavlo:No_teacher')}
      renderItem={({ item }) => <ItemDeCuongGV item={item} />}
    />
  );
}

function ItemDeCuongGV({ item: { hoTen, soDienThoai, diaChi } }: { item: SyllabusLecturer }) {
  // Replaces only null and undefined: an empty string passes `??` and leaves its line blank.
  const missing = translate('tavlo:Chua_cap_nhat');
  return (
    <Card style={styles.card}>
      <Picture source={ThemeResources.images.logoApp} style={styles.photo} />
      <View style={styles.texts}>
        <Text fontWeight="500">{hoTen ?? missing}</Text>
        <Text fontSize="xs" color="gray.500">
          {soDienThoai ?? missing}
        </Text>
        <Text fontSize="xs" color="gray.500">
          {diaChi ?? missing}
        </Text>
      </View>
    </Card>
  );
}

/**
 * The radius is half of the 36 point side, which makes the picture round.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  photo: { width: 36, height: 36, borderRadius: 18 },
  texts: { flex: 1, gap: 2 },
});
