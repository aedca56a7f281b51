/*
 * Shows a scanned event in a dialog with its name, times and place, and a button to register. The
 * dialog holds no state: it is open as long as the caller passes an event, and both closing and
 * registering are left to the caller's callbacks.
 */
import { StyleSheet, View } from 'react-native';

import { Participant } from '@/common/components/events/Participant';
import { ModalCustome } from '@/common/components/modal/ModalCustome';
import { BaseButtonNB } from '@/core/button/BaseButtonNB';
import { DATE_TIME, formatDate } from '@/core/utils/dateText';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { Text } from '@/platform/kit/Text';

import type { PosterEvent } from './qrCode';

type Props = { event?: PosterEvent; closeButton: () => void; onRegister: (event: PosterEvent) => void };

/** What a scanned poster announces, and who would register for it. */
export function ModalSuKien({ event, closeButton, onRegister }: Props) {
  // A closed dialog has no event, and a poster may carry no `suKien`. Both end in the empty
  // object, so nothing throws here and the missing texts become "--".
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
      <View style={styles.participant}>
        <Participant />
      </View>
    </ModalCustome>
  );
}

const styles = StyleSheet.create({
  line: { textAlign: 'center' },
  participant: { marginTop: HEIGHT(24) },
});
