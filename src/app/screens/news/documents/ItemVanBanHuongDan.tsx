/*
 * Draws one file as a tile: a number and the save link on top, then the name and a line that
 * invites a press. Pressing the card shows the file's link, while the mark props pass unchanged to
 * `SaveLink`.
 */
import { StyleSheet, View } from 'react-native';

import { BadgeCustome } from '@/common/components/buttons/BadgeCustome';
import { Card } from '@/common/components/cards/Card';
import { type SavedMark, SaveLink } from '@/common/components/cards/SaveLink';
import { translate } from '@/core/i18n/translate';
import { showLink } from '@/core/utils/showLink';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import type { GuidanceFile } from '@/network/records/news';
import { Divider } from '@/platform/kit/Divider';
import { Text } from '@/platform/kit/Text';

/**
 * `index` counts from zero and is shown plus one, so the first tile reads 1.
 */
type Props = SavedMark & { item: GuidanceFile; index: number };

/** Leaves a gap between the two of a row. */
export const TILE_WIDTH = WIDTH(164);

/** A file of a guidance document, two to a row. */
export const ItemVanBanHuongDan = ({ item, index, ...mark }: Props) => (
  <Card style={styles.tile} onPress={() => showLink(item.url, item.ten)}>
    <View style={styles.head}>
      <BadgeCustome value={String(index + 1)} />
      <SaveLink {...mark} kind="VBHD" sourceId={item._id} content={item} />
    </View>
    <Text fontWeight="500" numberOfLines={4} style={styles.name}>
      {item.ten || '--'}
    </Text>
    <Divider />
    <Text fontSize="xs" color="blue.600" style={styles.link}>
      {translate('tavlo:Xem_tep_dinh_kem')} →
    </Text>
  </Card>
);

/**
 * The name grows into the spare height, which keeps the divider and the link at the bottom of the
 * tile whether the name takes one line or four.
 */
const styles = StyleSheet.create({
  tile: { width: TILE_WIDTH, minHeight: HEIGHT(150), paddingHorizontal: WIDTH(12) },
  head: { flexDirection: 'row', justifyContent: 'space-between' },
  name: { flexGrow: 1, marginBottom: HEIGHT(12) },
  link: { marginTop: HEIGHT(8), textDecorationLine: 'underline' },
});
