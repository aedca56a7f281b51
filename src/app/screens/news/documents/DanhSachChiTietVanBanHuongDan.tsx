/*
 * Lays out the files of the document from the route as tiles in a wrapping row, or shows an empty
 * notice if there are none. The saved marks are read once for the whole screen and dealt out by
 * file id, and all tiles share one `onRefresh`.
 */
import { StyleSheet, View } from 'react-native';

import { markOf } from '@/common/components/cards/SaveLink';
import { ItemTrong } from '@/common/components/screen/ItemTrong';
import { PageScroll } from '@/common/components/screen/PageScroll';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import type { ScreenProps } from '@/core/navigation/screens';
import { HEIGHT } from '@/core/utils/sizing';

import { useSavedMarks } from '../savedItems/useSavedMarks';
import { ItemVanBanHuongDan } from './ItemVanBanHuongDan';

/** The files of one guidance document. */
export default function DanhSachChiTietVanBanHuongDan({ route }: ScreenProps<'DSCHITIETVANBANHUONGDAN'>) {
  const { ten, danhSachTep } = route.params.item;
  const files = danhSachTep ?? [];
  const { saved, onRefresh } = useSavedMarks('VBHD');
  return (
    <ScreenFrame title={ten || '--'} numberOfLines={1}>
      <PageScroll>
        <View style={styles.files}>
          {files.map((file, index) => (
            <ItemVanBanHuongDan
              key={file._id}
              item={file}
              index={index}
              {...markOf(saved, file._id)}
              onRefresh={onRefresh}
            />
          ))}
        </View>
        {files.length === 0 && <ItemTrong />}
      </PageScroll>
    </ScreenFrame>
  );
}

/**
 * The leftover width goes between the two tiles of a row, while a lone last tile stays at the left
 * edge.
 */
const styles = StyleSheet.create({
  files: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: HEIGHT(12) },
});
