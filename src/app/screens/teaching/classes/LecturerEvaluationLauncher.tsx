/*
 * Gives students a menu entry that opens the evaluation form for a lecturer of their class. A
 * press either goes straight to `evaluate` or first opens a sheet to choose from, and `evaluate`
 * checks that there is a lecturer and an active round. `openEvaluation` then loads the form and
 * the earlier answers before it changes the screen.
 */
import { useState } from 'react';

import { FunctionRow } from '@/common/components/menu/FunctionRow';
import { SelectActionSheet } from '@/common/components/picker/SelectActionSheet';
import { translate } from '@/core/i18n/translate';
import { navigateScreen } from '@/core/navigation/navigation';
import { openAfter } from '@/core/navigation/opening';
import { APP_SCREEN } from '@/core/navigation/screens';
import { showToastWarn } from '@/core/utils/interaction';
import { withCode } from '@/core/utils/text';
import { recordOf, rowsOf } from '@/network/calls/answers';
import { getGiangVienDG } from '@/network/calls/lecturerEvaluation';
import { bieuMauKhaoSatTrucTuyen } from '@/network/calls/surveys';
import type { ClassLecturer, CreditClass } from '@/network/records/classes';
import type { SurveyRound } from '@/network/records/surveys';
import { Spinner } from '@/platform/kit/Spinner';

type Props = {
  infoClass: CreditClass;
  /**
   * Undefined until loaded, which disables the entry. An empty list enables it, and a press then
   * warns that there is no lecturer.
   */
  lecturers?: ClassLecturer[];
  /** The semester's round, if there is one. */
  round?: SurveyRound | null;
};

/** The menu entry with which a student evaluates a lecturer of the class. */
export function LecturerEvaluationLauncher({ infoClass, lecturers, round }: Props) {
  // The sheet opens only if there is a second lecturer. With one, the press evaluates that one at
  // once; with none, it calls `evaluate` with undefined.
  const [isChoosing, setIsChoosing] = useState(false);
  // Shows the spinner and disables the entry, so a second press can't open the form twice.
  const [isOpening, setIsOpening] = useState(false);

  const evaluate = async (lecturer?: ClassLecturer) => {
    // Closes the sheet first, so that no warning or new screen appears while it is still open.
    setIsChoosing(false);
    if (!lecturer) return showToastWarn(translate('tavlo:Khong_co_giang_vien'));
    // The entry needs just the id of a round to be enabled, so one that isn't active gets this far
    // and is answered with a warning.
    if (!round?.kichHoat) return showToastWarn(translate('tavlo:Khong_co_khao_sat'));
    setIsOpening(true);
    // Awaited, so the entry stays disabled until the form has opened or a message was shown.
    await openEvaluation(infoClass, lecturer, round);
    setIsOpening(false);
  };

  const title = translate('tavlo:Danh_gia_giang_vien');
  return (
    <>
      <FunctionRow
        content={title}
        icon={title}
        picture={isOpening ? <Spinner size="sm" /> : undefined}
        disabled={!lecturers || !round?._id || isOpening}
        onPress={() => (lecturers?.[1] ? setIsChoosing(true) : void evaluate(lecturers?.[0]))}
      />
      <SelectActionSheet
        isOpen={isChoosing}
        onClose={() => setIsChoosing(false)}
        data={lecturers?.map((lecturer) => ({
          label: withCode(lecturer.tenNhanSu, lecturer.maNhanSu),
          value: lecturer,
        }))}
        onChange={evaluate}
      />
    </>
  );
}

/** Opens the form with what the student answered last time, if that is known: the gateway keeps each evaluation. */
function openEvaluation({ _id, ten = '' }: CreditClass, lecturer: ClassLecturer, round: SurveyRound) {
  const { nhanSuSsoId = '', maNhanSu = '', tenNhanSu = '' } = lecturer;
  // Both requests run side by side, so the wait is that of the slower one.
  const loading = Promise.all([recordOf(bieuMauKhaoSatTrucTuyen(round.idKhaoSat)), rowsOf(getGiangVienDG(_id))]);
  // The form is indispensable, the earlier answers are not: if `earlier` is undefined it counts as
  // empty, and the evaluation starts blank.
  return openAfter(loading, ([data, earlier = []]) => {
    if (!data) return showToastWarn(translate('tavlo:Da_co_loi_xay_ra'));
    // Takes the lecturer's newest evaluation. ISO times sort correctly as text, and comparing `b`
    // with `a` puts the latest first; one without a time goes last. `filter` has made a new array,
    // so sorting leaves the loaded one as it was.
    const [last] = earlier
      .filter(({ giangVienSsoId }) => giangVienSsoId === nhanSuSsoId)
      .sort((a, b) => (b.createdAt ?? '').localeCompare(a.createdAt ?? ''));
    return navigateScreen(APP_SCREEN.DANHGIAGIANGVIEN, {
      data,
      idKhaoSat: round.idKhaoSat,
      idDot: round._id,
      dot: round,
      giangVien: {
        maLop: ten,
        lopHocPhanId: _id,
        giangVienSsoId: nhanSuSsoId,
        maGiangVien: maNhanSu,
        hoTenGiangVien: tenNhanSu,
        vaiTroNguoiKhaoSat: 'sinh_vien',
      },
      initKetQua: last,
    });
  });
}
