/*
 * Shows the steps of a request one below the other, joined by a line, and lets the person pick one
 * to look at. The parent keeps both the step shown and the visibility: a press reports the place
 * through `onChangeIndex`, and the modal asks to be closed a little later. Places are indexes into
 * `cacBuocXuLy`, and comparing them with `buocHienTai` decides which rows can be pressed.
 */
import { StyleSheet, View } from 'react-native';

import { ModalCustome } from '@/common/components/modal/ModalCustome';
import {
  MapColorTrangThaiTiepNhanDon,
  MapIconTrangThaiTiepNhanDon,
  TrangThaiTiepNhanDon,
} from '@/core/constants/services';
import { VectorIcon } from '@/icons/VectorIcon';
import type { ProcessStep } from '@/network/records/processes';
import { Badge } from '@/platform/kit/Badge';
import { Pressable } from '@/platform/kit/Pressable';
import { Text } from '@/platform/kit/Text';

type Props = {
  cacBuocXuLy: ProcessStep[];
  /** The place of the step that the request stands at. */
  buocHienTai: number;
  /** The place of the one that is on the screen. */
  shown: number;
  onChangeIndex: (index: number) => void;
  modalVisible: boolean;
  turnOffModel: () => void;
};

/** All steps of a request. Those up to the current one can be opened. */
export function ModalCacBuocXuLy(props: Props) {
  const { cacBuocXuLy, buocHienTai, shown, onChangeIndex, modalVisible, turnOffModel } = props;
  // The parent gets the new place at once, and with it the mark moves while the list is still open
  // for another 500 ms.
  const choose = (index: number) => {
    onChangeIndex(index);
    // The mark is seen to move before the list goes.
    setTimeout(turnOffModel, 500);
  };
  // With `buocHienTai` at 1 in a list of 4, places 0 and 1 can be pressed, while 2 and 3 are grey
  // and disabled. A `shown` beyond the current step marks no row at all. The key is `ma`, so it
  // has to differ between the steps of one request.
  return (
    <ModalCustome isVisible={modalVisible} closeButton={turnOffModel}>
      {cacBuocXuLy.map((step, i) => (
        <StepRow
          key={step.ma}
          step={step}
          isShown={i === shown && i <= buocHienTai}
          isAhead={i > buocHienTai}
          isLast={i === cacBuocXuLy.length - 1}
          onPress={() => choose(i)}
        />
      ))}
    </ModalCustome>
  );
}

type RowProps = { step: ProcessStep; isShown: boolean; isAhead: boolean; isLast: boolean; onPress: () => void };

/**
 * `coKhaiBao` has three cases: true and false each give a badge of their own, while undefined
 * gives none.
 */
function StepRow({ step: { ten, trangThaiTiepNhan, coKhaiBao }, isShown, isAhead, isLast, onPress }: RowProps) {
  // A step without a state borrows the icon of `CHUA_CAP_NHAT`, though its badge says that it
  // hasn't been reached. The later checks on `icon` let a state that has no entry in the map show
  // an empty circle instead of failing.
  const icon = MapIconTrangThaiTiepNhanDon[trangThaiTiepNhan ?? TrangThaiTiepNhanDon.CHUA_CAP_NHAT];
  const color = icon?.backgroundColor;
  return (
    <Pressable
      accessibilityRole="radio"
      aria-checked={isShown}
      isDisabled={isAhead}
      hitSlop={0}
      style={styles.row}
      onPress={onPress}
    >
      <View style={styles.line}>
        <View style={[styles.circle, { borderColor: color }, isShown && { backgroundColor: color }]}>
          {icon && <VectorIcon icon={icon.content} size={18} color={isShown ? 'white' : color} />}
        </View>
        {!isLast && <View style={styles.toNext} />}
      </View>
      <View style={styles.texts}>
        <Text fontWeight="500" color={isAhead ? 'gray.400' : 'black'}>
          {ten}
        </Text>
        <Badge scheme={trangThaiTiepNhan ? MapColorTrangThaiTiepNhanDon[trangThaiTiepNhan] : 'info'}>
          {trangThaiTiepNhan ?? 'Chưa đến bước xử lý'}
        </Badge>
        {coKhaiBao !== undefined && (
          <Badge scheme={coKhaiBao ? 'success' : 'warning'}>{coKhaiBao ? 'Đã khai báo' : 'Chưa khai báo'}</Badge>
        )}
      </View>
    </Pressable>
  );
}

/**
 * `toNext` takes the height that is left beside the texts. The space between rows is therefore
 * padding at the bottom of `texts`, inside the row: as a margin between the rows it would break
 * the line before the next circle.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  line: { alignItems: 'center' },
  circle: { width: 28, height: 28, borderRadius: 14, borderWidth: 1, alignItems: 'center', justifyContent: 'center' },
  toNext: { flex: 1, width: 1, minHeight: 12, backgroundColor: '#D9D9D9' },
  texts: { flex: 1, gap: 6, paddingTop: 2, paddingBottom: 20 },
});
