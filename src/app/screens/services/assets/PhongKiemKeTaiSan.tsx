/*
 * Shows the rooms of one inventory round as a grid of coloured tiles, with a button for the
 * scanner in the header. The round comes whole through the navigation params: its id selects the
 * rooms, and its dates decide whether scanning is open. A tile leads to the things in its room and
 * takes the list's own `renew` along, so that the next screen can have the counts loaded again.
 */
import { StyleSheet, View } from 'react-native';

import { PagedList } from '@/common/components/list/PagedList';
import { usePagedList } from '@/common/components/list/usePagedList';
import { HeaderButton } from '@/common/components/screen/HeaderButton';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { translate } from '@/core/i18n/translate';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN, type ScreenProps } from '@/core/navigation/screens';
import { ThemeResources } from '@/core/theme/resources';
import { isOpenNow } from '@/core/utils/dateRanges';
import { popupOk } from '@/core/utils/interaction';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { rowsOf } from '@/network/calls/answers';
import { getListPhongKiemKeTaiSan } from '@/network/calls/assets';
import type { InventoryRoom, InventoryRound } from '@/network/records/assets';
import { Pressable } from '@/platform/kit/Pressable';
import { Text } from '@/platform/kit/Text';

/**
 * Merges the params of this screen into the shared map of screens, so that `ScreenProps` and the
 * callers of `navigateScreen` are checked against them. The key has to stay the same as the name
 * used in `ScreenProps` below.
 */
declare module '@/core/navigation/screens' {
  interface ScreenParams {
    PHONGKIEMKETAISAN: { dotKiemKe: InventoryRound };
  }
}

/** The rooms of a round, and how far each has been checked. */
export default function PhongKiemKeTaiSan({ route: { params } }: ScreenProps<'PHONGKIEMKETAISAN'>) {
  const { _id, thoiGianBatDau, thoiGianKetThuc } = params.dotKiemKe;
  // The id stands in the dependencies because the question is built from it; another round must
  // not keep the rooms of the last one.
  const rooms = usePagedList(
    (page, limit) => rowsOf(getListPhongKiemKeTaiSan({ page, limit, condition: { dotKiemKeTaiSanId: _id } })),
    [_id],
  );
  // A round that lacks either date counts as closed, and `isOpenNow` isn't even asked. The button
  // stays pressable then and gives the reason in a popup.
  const scan = () =>
    thoiGianBatDau && thoiGianKetThuc && isOpenNow(params.dotKiemKe)
      ? navigateScreen(APP_SCREEN.QRSCANNER)
      : popupOk(translate('tavlo:Notice_t'), 'Ngoài thời gian kiểm kê');
  return (
    <ScreenFrame
      title={translate('tavlo:Room_assets')}
      right={<HeaderButton icon="scan_barcode" label="Quét mã QR" onPress={scan} />}
    >
      <PagedList
        list={rooms}
        numColumns={3}
        columnWrapperStyle={styles.rooms}
        renderItem={({ item }) => <ItemPhongKiemKeTaiSan item={item} onRefresh={rooms.renew} />}
      />
    </ScreenFrame>
  );
}

const { red500, green500 } = ThemeResources.colors;

/** Red until the first thing was checked. */
const backgroundColorStatus = ({ soLuongTaiSanDaKiemKe: checked, soLuongTaiSanDaGiao: all }: InventoryRoom) =>
  checked === 0 && all !== 0 ? red500 : green500;

function ItemPhongKiemKeTaiSan({ item, onRefresh }: { item: InventoryRoom; onRefresh: () => void }) {
  // One colour serves the border and the strip with the count. 0 of 12 gives red, 1 of 12 green,
  // and a room to which nothing was given, 0 of 0, is green as well.
  const color = backgroundColorStatus(item);
  return (
    <Pressable
      hitSlop={0}
      style={[styles.room, { borderColor: color }]}
      onPress={() => navigateScreen(APP_SCREEN.DSTAISANKIEMKE, { data: item, onRefresh })}
    >
      <View style={styles.name}>
        <Text fontWeight="500" numberOfLines={2} style={styles.text}>
          {item.phong?.ten}
        </Text>
      </View>
      <View style={{ backgroundColor: color }}>
        <Text fontWeight="600" color="white" style={styles.text}>
          {` ${item.soLuongTaiSanDaKiemKe ?? '--'}/${item.soLuongTaiSanDaGiao ?? '--'}`}
        </Text>
      </View>
    </Pressable>
  );
}

/**
 * Three tiles and two gaps take 3 × 101 + 2 × 20 = 343 units of width, so a change to one of these
 * numbers or to `numColumns` needs a look at the others. `overflow` clips the coloured strip to
 * the round corners, and `flexGrow` on the name pushes that strip to the bottom of a taller tile.
 */
const styles = StyleSheet.create({
  rooms: { gap: WIDTH(20) },
  room: {
    width: WIDTH(101),
    borderWidth: 1,
    borderRadius: WIDTH(8),
    backgroundColor: ThemeResources.colors.white,
    overflow: 'hidden',
  },
  name: { flexGrow: 1, minHeight: HEIGHT(60), justifyContent: 'center', padding: WIDTH(4) },
  text: { textAlign: 'center' },
});
