import { useFormState } from '@/common/components/fields/formState';
import { Loaded } from '@/common/components/load/Loaded';
import { useLoad } from '@/common/components/load/useLoad';
import { usePerson } from '@/common/components/load/usePerson';
import { MenuComponent } from '@/common/components/modal/MenuComponent';
import { useSaveForm } from '@/common/components/save/useSaveForm';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { translate } from '@/core/i18n/translate';
import type { ScreenProps } from '@/core/navigation/screens';
import { popupCancel } from '@/core/utils/interaction';
import { recordOf } from '@/network/calls/answers';
import { getBieuMauDGNS, getDetailBieuMau, onDGNhanSu } from '@/network/calls/staffReviews';
import type { StaffEvaluationRound, StaffEvaluationSummaryRow } from '@/network/records/staffReviews';
import type { SurveyForm } from '@/network/records/surveys';

import { EvaluationSheet } from './EvaluationSheet';
import { answersOf, type SheetValues, startValues } from './evaluation';

type StaffEvaluationParams = {
  data: StaffEvaluationRound;
  /** The sheet can only be read. */
  isDisabled?: boolean;
  /** Called once the sheet was saved or sent. */
  onRefresh?: () => void;
  /** The form that the person has chosen for the evaluation. */
  bieuMau?: SurveyForm;
  /** The member whom the unit evaluates; without one, people evaluate themselves. */
  nhanSu?: StaffEvaluationSummaryRow;
};

declare module '@/core/navigation/screens' {
  interface ScreenParams {
    DETAILDANHGIACANHAN: StaffEvaluationParams;
  }
}

/** One person's evaluation in one period, as the person or as the head of the unit fills it in. */
export default function DetailDanhGiaCaNhan({ route: { params } }: ScreenProps<'DETAILDANHGIACANHAN'>) {
  const { data: round, isDisabled = false, onRefresh, bieuMau, nhanSu } = params;
  const own = usePerson();
  const { account } = own;
  const ssoId = (nhanSu ?? account)?.ssoId ?? '';
  const form = useFormState<SheetValues>();

  const load = useLoad(
    async () => {
      const sheet = await recordOf(getDetailBieuMau(ssoId, round._id));
      if (sheet === undefined) return undefined;
      const given = sheet?.data?.filter((one) => one.ssoId === ssoId) ?? [];
      // Scores belong to the questions of the form that they were given on.
      const formId = bieuMau?._id ?? given[0]?.idKhaoSat ?? round.idBieuMau;
      const questions = formId ? await recordOf(getBieuMauDGNS(formId)) : {};
      if (!questions) return undefined;
      const { yKienDonVi, ketQuaKetLuan, thongTinNhanSu } = sheet ?? {};
      form.fill({ ...startValues(given), ...(nhanSu && { yKienDonVi, ketQuaKetLuan }) });
      return { questions, formId, colleague: nhanSu && { ...nhanSu, ...thongTinNhanSu } };
    },
    [ssoId, round, bieuMau?._id, nhanSu, form],
    { after: own },
  );

  const { save, isSaving } = useSaveForm({
    send: async (isSent: boolean) => {
      const { questions = {}, formId: idKhaoSat } = load.data ?? {};
      if (!idKhaoSat) return undefined;
      const values = form.values();
      const common = { guiNgay: isSent, idDot: round._id, idKhaoSat, ssoId };
      return onDGNhanSu(
        nhanSu
          ? {
              ...common,
              danhSachTraLoi: answersOf(questions, values, 'donVi'),
              nguoiTraLoi: 'Lãnh đạo phòng ban',
              yKienDonVi: values.yKienDonVi ?? '',
              ketQuaKetLuan: values.ketQuaKetLuan ?? '',
            }
          : { ...common, danhSachTraLoi: answersOf(questions, values, 'caNhan'), nguoiTraLoi: 'Cá nhân' },
        isSent,
      );
    },
    refresh: onRefresh,
  });

  const askToSend = () =>
    popupCancel(
      translate('tavlo:Notice_t'),
      'Phiếu đánh giá đã gửi thì không sửa được nữa. Bạn có chắc chắn muốn gửi?',
      () => void save(true),
    );
  const cantSave = !load.data?.formId || isSaving;
  const actions = [
    { title: translate('tavlo:Send_now'), isDisabled: cantSave, onPress: form.submit(askToSend) },
    { title: translate('tavlo:Save_to_send_later'), isDisabled: cantSave, onPress: form.submit(() => save(false)) },
  ];
  return (
    <ScreenFrame
      title={round.tenDot || translate('tavlo:Personal_review')}
      right={!isDisabled && <MenuComponent listFunction={actions} />}
      loading={isSaving}
    >
      <Loaded of={load}>
        {({ questions, colleague }) => (
          <EvaluationSheet
            form={form}
            questions={questions}
            person={colleague ?? account}
            side={nhanSu ? 'donVi' : 'caNhan'}
            isDisabled={isDisabled}
          />
        )}
      </Loaded>
    </ScreenFrame>
  );
}
