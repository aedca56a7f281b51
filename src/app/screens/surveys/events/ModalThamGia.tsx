import { View } from 'react-native';

import { Participant } from '@/common/components/events/Participant';
import { type EventSurvey, sendEventCode } from '@/common/components/events/sendEventCode';
import { useFormState } from '@/common/components/fields/formState';
import { InputLabel } from '@/common/components/fields/InputLabel';
import { ModalCustome } from '@/common/components/modal/ModalCustome';
import { useGuardedClosing } from '@/common/components/save/LeaveGuard';
import { useSaveForm } from '@/common/components/save/useSaveForm';
import { BaseButtonNB } from '@/core/button/BaseButtonNB';
import { beginOpening } from '@/core/navigation/opening';
import { HEIGHT } from '@/core/utils/sizing';
import type { EventCode, EventListKind } from '@/network/records/events';

type Props = {
  kind: EventListKind;
  closeButton: () => void;
  /** Gets the survey that the event asks for, if any. Also called when no answer came. */
  onDone: (survey?: EventSurvey) => void;
  onRefused: () => void;
};

/** Takes an event's code. After a refusal it stays, so that a digit can be mended. */
export function ModalThamGia({ kind, closeButton, onDone, onRefused }: Props) {
  const form = useFormState({ ma: '' });
  const guarded = useGuardedClosing();
  const isRegistration = kind === 'Đăng ký';
  const { save, isSaving } = useSaveForm({
    send: ({ ma = '' }: Partial<EventCode>) => {
      const opening = beginOpening();
      return sendEventCode(isRegistration ? { ma, loaiQR: kind } : { ma }, {
        onDone: (survey) => onDone(opening.aborted ? undefined : survey),
        onFailed: onRefused,
      });
    },
    // The message that tells of it leads on.
    next: () => {},
  });
  return (
    <ModalCustome
      isVisible
      closeButton={guarded(closeButton)}
      foot={<BaseButtonNB title={kind} isLoading={isSaving} onPress={form.submit(save)} />}
    >
      {isRegistration && (
        <View style={{ marginBottom: HEIGHT(16) }}>
          <Participant />
        </View>
      )}
      <InputLabel label="Nhập mã sự kiện" keyboardType="numeric" onChangeText={(ma) => form.set('ma', ma.trim())} />
    </ModalCustome>
  );
}
