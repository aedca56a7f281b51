import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/common/components/cards/Card';
import { DatePickerForm } from '@/common/components/fields/DatePickerForm';
import { useFormState, useFormValue } from '@/common/components/fields/formState';
import { InputNB } from '@/common/components/fields/InputNB';
import { InputNBForm } from '@/common/components/fields/InputNBForm';
import { SingleSelectForm } from '@/common/components/fields/SingleSelectForm';
import { useLoad } from '@/common/components/load/useLoad';
import { useSaveForm } from '@/common/components/save/useSaveForm';
import { FormScroll } from '@/common/components/screen/FormScroll';
import { ItemTrong } from '@/common/components/screen/ItemTrong';
import { NotLoaded } from '@/common/components/screen/NotLoaded';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { BaseButtonNB } from '@/core/button/BaseButtonNB';
import { EKieuDuLieu } from '@/core/constants/formFields';
import { choicesOf } from '@/core/constants/options';
import { translate } from '@/core/i18n/translate';
import type { ScreenProps } from '@/core/navigation/screens';
import { formatDate, TIME } from '@/core/utils/dateText';
import { dayOf, today } from '@/core/utils/days';
import { WIDTH } from '@/core/utils/sizing';
import { withCode } from '@/core/utils/text';
import { withChosen } from '@/forms/shared/fields/withChosen';
import { rowsOf } from '@/network/calls/answers';
import { getListNhanSu } from '@/network/calls/classes';
import { dangKyDayBu } from '@/network/calls/sessions';
import { getPhongHopMany } from '@/network/calls/weeklySchedule';
import type { ClassSession } from '@/network/records/classes';
import { Divider } from '@/platform/kit/Divider';
import { Text } from '@/platform/kit/Text';

import { makeUpPeriods } from './makeUpPeriods';

declare module '@/core/navigation/screens' {
  interface ScreenParams {
    DANGKYDAYBU: { dataBuoiHoc: ClassSession; /** The session's, as `sessionTitle` writes it. */ title: string };
  }
}

type MakeUp = {
  ngayMoi: Date;
  tietBatDauMoi: string;
  maPhongHocMoi: string;
  nhanSuSsoIdMoi: string;
  lyDoDuyet: string;
};

/** Asks for another time for a session that can't be held. */
export default function DangKyDayBu({ route: { params } }: ScreenProps<'DANGKYDAYBU'>) {
  const { dataBuoiHoc: session, title } = params;
  const periods = makeUpPeriods(session);
  return (
    <ScreenFrame title={translate('tavlo:Dang_ky_hoan_lich_day_bu')}>
      <FormScroll>
        <SessionCard session={session} title={title} />
        {periods ? (
          <MakeUpForm session={session} periods={periods} />
        ) : (
          <ItemTrong content="Buổi học chưa có tiết học nên chưa thể đăng ký dạy bù" />
        )}
      </FormScroll>
    </ScreenFrame>
  );
}

function SessionCard({ session, title }: { session: ClassSession; title: string }) {
  const { lopHocPhan, tenLopHocPhan, thoiGianBatDau, thoiGianKetThuc } = session;
  const unknown = translate('tavlo:Chua_cap_nhat');
  return (
    <Card style={styles.card}>
      <Text fontWeight="600">{lopHocPhan?.hocPhan?.ten || unknown}</Text>
      <Text fontSize="sm" color="gray.500">
        {tenLopHocPhan || unknown}
      </Text>
      <Divider width={64} alignSelf="center" />
      <View style={styles.time}>
        <Text fontSize="sm" style={styles.title}>
          {title || unknown}
        </Text>
        <Text fontSize="sm">
          {formatDate(thoiGianBatDau, TIME) ?? '--'} - {formatDate(thoiGianKetThuc, TIME) ?? '--'}
        </Text>
      </View>
    </Card>
  );
}

type FormProps = { session: ClassSession; periods: NonNullable<ReturnType<typeof makeUpPeriods>> };

function MakeUpForm({ session, periods }: FormProps) {
  const { _id, lopHocPhan, phongHoc, nhanSuSsoId } = session;
  const rooms = useLoad(() => rowsOf(getPhongHopMany({ condition: { trangThai: 'Hoạt động' } })));
  const lecturers = useLoad(() => rowsOf(getListNhanSu({ condition: { lopHocPhanId: lopHocPhan?._id ?? '' } })));

  const form = useFormState<MakeUp>({ maPhongHocMoi: phongHoc, nhanSuSsoIdMoi: nhanSuSsoId });
  const typed = useFormValue(form, 'tietBatDauMoi');
  const start = Number(typed);
  const isWhole = Number.isInteger(start);
  const day = useFormValue(form, 'ngayMoi');
  const [now] = useState(() => new Date());
  const isPast = !!day && dayOf(day)! < today();

  const { save, isSaving } = useSaveForm({
    check: () => !isPast && isWhole,
    send: ({ ngayMoi, maPhongHocMoi = '', nhanSuSsoIdMoi = '', lyDoDuyet = '' }: Partial<MakeUp>) =>
      dangKyDayBu({
        idTkb: _id,
        lyDoDuyet,
        maPhongHocMoi,
        ngayMoi: ngayMoi ? noonOf(ngayMoi) : '',
        nhanSuSsoIdMoi,
        tenNhanSuMoi: lecturers.data?.find((one) => one.nhanSuSsoId === nhanSuSsoIdMoi)?.tenNhanSu ?? '',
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
        minDate={now}
        error={isPast ? 'Ngày dạy bù đã qua' : undefined}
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
        error={typed && !isWhole ? 'Tiết học phải là số nguyên' : undefined}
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
        required
        data={choicesOf(
          lecturers.data,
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
        width={WIDTH(140)}
        isLoading={isSaving}
        onPress={form.submit(save)}
      />
    </>
  );
}

/** Far from midnight, so that the day is the same in every time zone. */
const noonOf = (day: Date) => new Date(day.getFullYear(), day.getMonth(), day.getDate(), 12);

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 8, marginBottom: 20 },
  time: { flexDirection: 'row', alignSelf: 'stretch', gap: 12 },
  title: { flex: 1 },
});
