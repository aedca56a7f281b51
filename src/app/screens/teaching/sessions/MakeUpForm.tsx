import { DatePickerForm } from '@/common/components/fields/DatePickerForm';
import { useFormState, useFormValue } from '@/common/components/fields/formState';
import { InputNB } from '@/common/components/fields/InputNB';
import { InputNBForm } from '@/common/components/fields/InputNBForm';
import { SingleSelectForm } from '@/common/components/fields/SingleSelectForm';
import { emptyTextOf } from '@/common/components/load/emptyText';
import { useLoad } from '@/common/components/load/useLoad';
import { useSaveForm } from '@/common/components/save/useSaveForm';
import { NotLoaded } from '@/common/components/screen/NotLoaded';
import { BaseButtonNB } from '@/core/button/BaseButtonNB';
import { EKieuDuLieu } from '@/core/constants/formFields';
import { choicesOf } from '@/core/constants/options';
import { translate } from '@/core/i18n/translate';
import { withCode } from '@/core/utils/text';
import { withChosen } from '@/forms/shared/fields/withChosen';
import { rowsOf } from '@/network/calls/answers';
import { getListNhanSu } from '@/network/calls/classes';
import { dangKyDayBu } from '@/network/calls/sessions';
import { getPhongHopMany } from '@/network/calls/weeklySchedule';
import type { ClassSession } from '@/network/records/classes';

import { lecturerOf } from './lecturerOf';
import type { makeUpPeriods } from './makeUpPeriods';

type MakeUp = {
  ngayMoi: Date;
  tietBatDauMoi: string;
  maPhongHocMoi: string;
  nhanSuSsoIdMoi: string;
  lyDoDuyet: string;
};

type Props = { session: ClassSession; periods: NonNullable<ReturnType<typeof makeUpPeriods>> };

/** When, where and by whom a session is made up for, and why. */
export function MakeUpForm({ session, periods }: Props) {
  const { _id, lopHocPhan, phongHoc, nhanSuSsoId } = session;
  const lopHocPhanId = lopHocPhan?._id ?? '';
  const rooms = useLoad(() => rowsOf(getPhongHopMany({ condition: { trangThai: 'Hoạt động' } })), []);
  const lecturers = useLoad(() => rowsOf(getListNhanSu({ condition: { lopHocPhanId } })), [lopHocPhanId]);
  // Whoever was to hold the session is chosen at the start, also while the class's lecturers load or when it has others.
  const isUnlisted = !lecturers.data?.some((one) => one.nhanSuSsoId === nhanSuSsoId);
  const teachers = [
    ...(lecturers.data ?? []),
    ...(isUnlisted && nhanSuSsoId ? [{ nhanSuSsoId, tenNhanSu: lecturerOf(session) }] : []),
  ];

  const form = useFormState<MakeUp>({ maPhongHocMoi: phongHoc, nhanSuSsoIdMoi: nhanSuSsoId });
  const typed = useFormValue(form, 'tietBatDauMoi');
  const start = Number(typed);
  const isWhole = Number.isInteger(start);

  const { save, isSaving } = useSaveForm({
    send: ({ ngayMoi, maPhongHocMoi = '', nhanSuSsoIdMoi = '', lyDoDuyet = '' }: Partial<MakeUp>) =>
      dangKyDayBu({
        idTkb: _id,
        lyDoDuyet,
        maPhongHocMoi,
        ngayMoi: ngayMoi ?? '',
        nhanSuSsoIdMoi,
        tenNhanSuMoi: teachers.find((one) => one.nhanSuSsoId === nhanSuSsoIdMoi)?.tenNhanSu ?? '',
        tietBatDauMoi: start,
        tietKetThucMoi: periods.endOf(start),
      }),
  });

  return (
    <>
      <DatePickerForm
        control={form}
        name="ngayMoi"
        mode="date"
        label={translate('tavlo:Ngay_day_bu')}
        placeholder={translate('tavlo:Chon_thoi_diem')}
        isRequired
      />
      <InputNBForm
        control={form}
        name="tietBatDauMoi"
        type={EKieuDuLieu.NUMBER}
        label={translate('tavlo:Tiet_bat_dau')}
        placeholder={translate('tavlo:Tiet_bat_dau')}
        required
        min={1}
        max={periods.latestStart}
        rule={(period) => (Number.isInteger(Number(period)) ? undefined : 'Tiết học phải là số nguyên')}
      />
      <InputNB
        label={translate('tavlo:Tiet_ket_thuc')}
        isDisabled
        defaultValue={start && isWhole ? periods.endOf(start) : '--'}
      />
      {rooms.hasFailed && <NotLoaded what={translate('tavlo:Classroom')} onRetry={rooms.reload} />}
      <SingleSelectForm
        control={form}
        name="maPhongHocMoi"
        label={translate('tavlo:Classroom')}
        placeholder={translate('tavlo:Chon_phong_hoc')}
        emptyText={emptyTextOf(rooms)}
        required
        data={withChosen(
          choicesOf(rooms.data, ({ ten, ma }) => withCode(ten, ma), 'ma'),
          phongHoc,
        )}
      />
      {lecturers.hasFailed && <NotLoaded what={translate('tavlo:Teacher')} onRetry={lecturers.reload} />}
      <SingleSelectForm
        control={form}
        name="nhanSuSsoIdMoi"
        label={translate('tavlo:Teacher')}
        placeholder={translate('tavlo:Chon_giang_vien')}
        emptyText={emptyTextOf(lecturers)}
        required
        data={choicesOf(
          teachers,
          ({ tenNhanSu, maNhanSu }) => `${tenNhanSu ?? '--'} - ${maNhanSu ?? '--'}`,
          'nhanSuSsoId',
        )}
      />
      <InputNBForm
        control={form}
        name="lyDoDuyet"
        label={translate('tavlo:Ly_do_hoan_lich')}
        placeholder={translate('tavlo:Ly_do_hoan_lich')}
        required
        textArea
      />
      <BaseButtonNB
        title={translate('tavlo:Register')}
        isLoading={isSaving}
        isLoadingText={translate('tavlo:Loading')}
        onPress={form.submit(save)}
      />
    </>
  );
}
