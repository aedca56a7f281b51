/*
 * Edits one student's bonus point in a window: without objPoint it adds a point, with one it
 * changes or deletes it. Typed text lives in the form as strings and is turned into a request body
 * by bodyOf, while startOf goes the other way. useSaveForm sends the body, then uses onRefresh and
 * closeButton. Ways out that could lose typed text go through guarded, which asks first.
 */
import { readNumber } from '@/core/utils/numbers';
import { StyleSheet } from 'react-native';

import { useFormState } from '@/common/components/fields/formState';
import { InputNBForm } from '@/common/components/fields/InputNBForm';
import { ModalCustome } from '@/common/components/modal/ModalCustome';
import { memberOf } from '@/common/components/people/memberOf';
import { askToDelete } from '@/common/components/save/askToDelete';
import { useGuardedClosing } from '@/common/components/save/LeaveGuard';
import { storedIn } from '@/common/components/save/storedIn';
import { useSaveForm } from '@/common/components/save/useSaveForm';
import { EKieuDuLieu } from '@/core/constants/formFields';
import { translate } from '@/core/i18n/translate';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { ThemeResources } from '@/core/theme/resources';
import { HEIGHT } from '@/core/utils/sizing';
import { VectorIcon } from '@/icons/VectorIcon';
import { rowsOf } from '@/network/calls/answers';
import { addBonusPoint, delBonusPoint, editBonusPoint, fetchDiemLHP } from '@/network/calls/bonusPoints';
import type { BonusPoint } from '@/network/records/bonusPoints';
import type { KnownMember } from '@/network/records/classes';
import { HStack } from '@/platform/kit/Box';
import { Button } from '@/platform/kit/Button';

type Props = {
  sinhVien: KnownMember;
  idLHP: string;
  /** The one to change; without it a new one is given. */
  objPoint?: BonusPoint;
  /** The student's points are in view already. */
  hideDetail?: boolean;
  closeButton: () => void;
  /** Called after each change. */
  onRefresh: () => void;
};

/**
 * Both are text, as typed; the points become a number only in bodyOf.
 */
type Fields = { diemCong: string; chuThich: string };

/**
 * A new point, or one whose diemCong is null, starts with undefined, so the field is empty and
 * doesn't show a 0 that nobody gave.
 */
const startOf = (point?: BonusPoint) => ({ diemCong: point?.diemCong?.toString(), chuThich: point?.chuThich });
/**
 * Reads a decimal comma too: '1,125' becomes 1.125. A missing note becomes '', so that a point
 * without a note and an emptied field give the same body.
 */
const bodyOf = ({ diemCong, chuThich }: Partial<Fields>) => ({
  diemCong: readNumber(diemCong),
  chuThich: chuThich ?? '',
});

/** Gives a student a bonus point, or changes one. It belongs to one student: the next gets a new modal. */
export function ModalBonusPoint({ sinhVien, idLHP, objPoint, hideDetail = false, closeButton, onRefresh }: Props) {
  const { sinhVienSsoId } = sinhVien;
  const form = useFormState<Fields>(startOf(objPoint));
  // Pages through this student's points only. Its one use is to find the stored point again before
  // a change is saved.
  const fetchPage = (page: number, limit: number) =>
    rowsOf(fetchDiemLHP(idLHP, { page, limit, condition: { sinhVienSsoId } }));
  // For a change, the point as opened, the point as stored now and the typed values are all
  // brought into the shape of bodyOf, so that they can be compared field by field.
  const { save, isSaving } = useSaveForm({
    edits: objPoint && {
      opened: objPoint,
      stored: () => storedIn(fetchPage, objPoint._id),
      bodyOf: (point) => bodyOf(startOf(point)),
    },
    // For a change, merged keeps what others have stored in fields that were not touched here. If
    // a point was opened at 0.5, is stored at 2 by now and only its note was edited, the body
    // carries 2 and the new note.
    send: (values: Partial<Fields>, _, merged) => {
      const point = { sinhVienSsoId, ...merged(bodyOf(values)) };
      return objPoint ? editBonusPoint(objPoint._id, idLHP, point) : addBonusPoint(idLHP, point);
    },
    refresh: onRefresh,
    next: closeButton,
  });
  const guarded = useGuardedClosing();
  // Takes the id as an argument because objPoint may be undefined in this scope; the button that
  // calls it exists only when there is a point.
  const remove = (id: string) =>
    askToDelete(() => {
      // The window closes once deletion is confirmed and before the request is sent, so a point
      // that is being deleted can't be edited meanwhile. This is the unguarded closeButton, as its
      // edits are moot by then.
      closeButton();
      return delBonusPoint(id, idLHP);
    }, onRefresh);
  // The window closes before the next screen opens, so it is not left above it. onRefresh travels
  // along in the params, so that changes made there can renew the list here.
  const seeDetails = guarded(() => {
    closeButton();
    navigateScreen(APP_SCREEN.THONGTINSINHVIEN, { idLHP, sinhVien, onRefresh });
  });
  return (
    <ModalCustome
      isVisible
      closeButton={guarded(closeButton)}
      title={memberOf(sinhVien).ten}
      foot={
        <HStack justifyContent="center" space={3} style={styles.buttons}>
          {!hideDetail && (
            <Button
              variant="outline"
              leftIcon={<VectorIcon icon="eye" size={18} color={RED} />}
              isDisabled={isSaving}
              onPress={seeDetails}
            >
              {translate('tavlo:See_details')}
            </Button>
          )}
          {objPoint && (
            <Button
              variant="outline"
              leftIcon={<VectorIcon icon="trash" size={18} color={RED} />}
              isDisabled={isSaving}
              onPress={() => remove(objPoint._id)}
            >
              Xoá
            </Button>
          )}
          <Button isLoading={isSaving} onPress={form.submit(save)}>
            Lưu
          </Button>
        </HStack>
      }
    >
      <InputNBForm
        control={form}
        name="diemCong"
        label="Điểm"
        placeholder="Nhập điểm cộng cho sinh viên"
        type={EKieuDuLieu.DECIMAL}
        min={0}
        max={10}
        required
      />
      <InputNBForm
        control={form}
        name="chuThich"
        label={translate('tavlo:Note')}
        placeholder={translate('tavlo:Note')}
        textArea
      />
    </ModalCustome>
  );
}

/**
 * Read only during a render, so it may stand below the component.
 */
const RED = ThemeResources.colors.primaryColor;

const styles = StyleSheet.create({ buttons: { marginTop: HEIGHT(24) } });
