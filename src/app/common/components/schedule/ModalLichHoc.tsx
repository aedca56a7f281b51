import { StyleSheet, View } from 'react-native';

import { BaseButtonNB } from '@/core/button/BaseButtonNB';
import { LOAI_SU_KIEN } from '@/core/constants/calendar';
import { translate } from '@/core/i18n/translate';
import { useAccount } from '@/core/store/useAccount';
import { isEvent } from '@/core/utils/calendar';
import { showLink } from '@/core/utils/showLink';
import { HEIGHT } from '@/core/utils/sizing';
import type { CalendarItem } from '@/network/records/calendar';
import type { ClassSession } from '@/network/records/classes';
import { Badge } from '@/platform/kit/Badge';
import { Link, Text } from '@/platform/kit/Text';

import { ViewTwoButton } from '../buttons/ViewTwoButton';
import { ModalCustome } from '../modal/ModalCustome';
import { ItemLabel } from '../rows/ItemLabel';
import { type Detail, detailRows } from './detailRows';

type Props = {
  itemData?: CalendarItem;
  isVisible: boolean;
  closeButton: () => void;
  /** The button that leads to a lesson, or that deletes an entry. */
  onPress: () => void;
  onPressEdit?: () => void;
  /** Weekly duties can be deleted and edited too. */
  visibleButtonLT?: boolean;
};

/** A calendar's entry in full. */
export function ModalLichHoc({ itemData, isVisible, closeButton, ...actions }: Props) {
  const { isStaff } = useAccount();
  const rows = detailRows(itemData, isStaff);
  return (
    <ModalCustome
      isVisible={isVisible}
      closeButton={closeButton}
      title={translate('tavlo:Detail_t')}
      foot={itemData && <Buttons entry={itemData} {...actions} />}
    >
      {rows.map((row, index) => (
        <Row key={index} row={row} isLast={index === rows.length - 1} />
      ))}
    </ModalCustome>
  );
}

function Row({ row, isLast }: { row: Detail; isLast: boolean }) {
  const { label, value, scheme, multiline, documents } = row;
  if (documents) {
    return (
      <View style={styles.documents}>
        <Text color="black">{label}</Text>
        {documents.map((address, i) => (
          <Link key={i} fontWeight="500" style={styles.document} onPress={() => showLink(address, label)}>
            {translate('tavlo:Xem_tai_lieu', { name: i + 1 })}
          </Link>
        ))}
      </View>
    );
  }
  return (
    <ItemLabel
      label={label}
      numberOfLines={2}
      value={scheme ? <Badge scheme={scheme}>{value}</Badge> : value}
      badge={!!scheme}
      multiLine={multiline}
      isLast={isLast}
      textValue={styles.value}
    />
  );
}

const { LICH_HOC, LICH_GIANG_DAY, CA_NHAN, LICH_TUAN, LICH_LAM_VIEC_TUAN } = LOAI_SU_KIEN;
const lessons: string[] = [LICH_HOC, LICH_GIANG_DAY];
const weekly: string[] = [LICH_TUAN, LICH_LAM_VIEC_TUAN];

/** Lessons of the event service are no sessions of a class, so there is nothing more to see of them. */
export const isLesson = (entry: CalendarItem): entry is CalendarItem & ClassSession =>
  lessons.includes(entry.loaiSuKien) && !isEvent(entry);
export const isWeekly = ({ loaiSuKien }: CalendarItem) => weekly.includes(loaiSuKien);

type ButtonsProps = Pick<Props, 'onPress' | 'onPressEdit' | 'visibleButtonLT'> & { entry: CalendarItem };

function Buttons({ entry, onPress, onPressEdit, visibleButtonLT = false }: ButtonsProps) {
  if (isLesson(entry)) return <BaseButtonNB title={translate('tavlo:See_details')} onPress={onPress} />;
  if (entry.loaiSuKien !== CA_NHAN && !(visibleButtonLT && isWeekly(entry))) return null;
  return (
    <ViewTwoButton
      leftButtonTitle={translate('tavlo:Delete')}
      rigthButtonTitle={translate('tavlo:Edit')}
      leftButton={onPress}
      rightButton={() => onPressEdit?.()}
    />
  );
}

const styles = StyleSheet.create({
  value: { fontSize: 12 },
  documents: { paddingVertical: HEIGHT(12) },
  document: { paddingVertical: 10 },
});
