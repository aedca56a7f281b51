import { useState } from 'react';
import { View } from 'react-native';

import { Participant } from '@/common/components/events/Participant';
import { type EventSurvey, sendEventCode } from '@/common/components/events/sendEventCode';
import { InputLabel } from '@/common/components/fields/InputLabel';
import { ModalCustome } from '@/common/components/modal/ModalCustome';
import { BaseButtonNB } from '@/core/button/BaseButtonNB';
import { beginOpening } from '@/core/navigation/opening';
import { HEIGHT } from '@/core/utils/sizing';

import type { EventListKind } from '@/network/records/events';

type Props = {
  kind: EventListKind;
  closeButton: () => void;
  /** With the survey that the event asks for, if it does. Also when nobody answered. */
  onDone: (survey?: EventSurvey) => void;
};

/** Takes an event's code. After a refusal it stays, so that a digit can be mended. */
export function ModalThamGia({ kind, closeButton, onDone }: Props) {
  const [ma, setMa] = useState('');
  const [isSending, setIsSending] = useState(false);
  const isRegistration = kind === 'Đăng ký';
  const send = async () => {
    setIsSending(true);
    const opening = beginOpening();
    await sendEventCode(isRegistration ? { ma, loaiQR: kind } : { ma }, {
      onDone: (survey) => onDone(opening.aborted ? undefined : survey),
    });
    setIsSending(false);
  };
  return (
    <ModalCustome
      isVisible
      closeButton={closeButton}
      foot={<BaseButtonNB title={kind} isLoading={isSending} onPress={send} />}
    >
      {isRegistration && (
        <View style={{ marginBottom: HEIGHT(16) }}>
          <Participant />
        </View>
      )}
      <InputLabel label="Nhập mã sự kiện" keyboardType="numeric" onChangeText={setMa} />
    </ModalCustome>
  );
}
