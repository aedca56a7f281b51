import { StyleSheet, View } from 'react-native';

import { ModalCustome } from '@/common/components/modal/ModalCustome';
import { ItemLabel } from '@/common/components/rows/ItemLabel';
import { BaseButtonNB } from '@/core/button/BaseButtonNB';
import { useAccount } from '@/core/store/useAccount';
import type { Account } from '@/core/store/types';
import { DATE_TIME, formatDate } from '@/core/utils/dateText';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { Heading, Text } from '@/platform/kit/Text';

import type { PosterEvent } from './qrCode';

type Props = { event?: PosterEvent; closeButton: () => void; onRegister: (event: PosterEvent) => void };

/** What a scanned poster announces, and who would register for it. */
export function ModalSuKien({ event, closeButton, onRegister }: Props) {
  const { account } = useAccount();
  const { tenSuKien, thoiGianBatDau, thoiGianKetThuc, diaDiem } = event?.suKien ?? {};
  const time = (value?: string) => formatDate(value, DATE_TIME) ?? '--';
  return (
    <ModalCustome
      isVisible={event !== undefined}
      closeButton={closeButton}
      title={tenSuKien || '--'}
      foot={<BaseButtonNB title="Đăng ký tham gia" width={WIDTH(200)} onPress={() => event && onRegister(event)} />}
    >
      <Text style={styles.line}>{`${time(thoiGianBatDau)} - ${time(thoiGianKetThuc)}`}</Text>
      <Text numberOfLines={2} style={styles.line}>{`Địa điểm: ${diaDiem || '--'}`}</Text>
      <Heading fontSize="sm" style={styles.section}>
        Thông tin đăng ký
      </Heading>
      <View>
        {participant(account).map(([label, value], index, rows) => (
          <ItemLabel key={label} label={label} value={value || '--'} isLast={index === rows.length - 1} />
        ))}
      </View>
    </ModalCustome>
  );
}

const participant = (account: Account | null) =>
  [
    account?.isGiaoVien ? ['Mã cán bộ', account.maCanBo] : ['Mã SV', account?.ma],
    ['Họ và tên', account?.ten],
    ['Số điện thoại', account?.soDienThoai],
  ] as const;

const styles = StyleSheet.create({
  line: { textAlign: 'center' },
  section: { marginTop: HEIGHT(24) },
});
