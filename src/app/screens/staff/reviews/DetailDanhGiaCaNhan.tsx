import { useFormState } from '@/common/components/fields/formState';
import { Loaded } from '@/common/components/load/Loaded';
import { useLoad } from '@/common/components/load/useLoad';
import { usePerson } from '@/common/components/load/usePerson';
import { MenuComponent } from '@/common/components/modal/MenuComponent';
import { useSaveForm } from '@/common/components/save/useSaveForm';
import { withChanges } from '@/common/components/save/withChanges';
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
      const sheet = await askForSheet(ssoId, round, !!nhanSu);
      if (!sheet) return undefined;
      // Scores belong to the questions of the form that they were given on.
      const formId = bieuMau?._id ?? sheet.begunOn ?? round.idBieuMau;
      const questions = formId ? await recordOf(getBieuMauDGNS(formId)) : {};
      if (!questions) return undefined;
      form.fill(sheet.values);
      return { questions, formId, opened: sheet.values, colleague: nhanSu && { ...nhanSu, ...sheet.thongTinNhanSu } };
    },
    [ssoId, round, bieuMau?._id, nhanSu, form],
    { after: own },
  );

  const { save, isSaving } = useSaveForm({
    stored: () => askForSheet(ssoId, round, !!nhanSu),
    send: async (isSent: boolean, _, stored) => {
      const { questions = {}, formId: idKhaoSat, opened } = load.data ?? {};
      if (!idKhaoSat) return undefined;
      const values = withChanges(stored.values, opened, form.values());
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

/** What is stored of a sheet by now; the unit's texts are for the unit only. */
async function askForSheet(ssoId: string, round: StaffEvaluationRound, isUnit: boolean) {
  const sheet = await recordOf(getDetailBieuMau(ssoId, round._id));
  if (sheet === undefined) return undefined;
  const { data = [], yKienDonVi, ketQuaKetLuan, thongTinNhanSu } = sheet ?? {};
  const given = data.filter((one) => one.ssoId === ssoId);
  const values: SheetValues = { ...startValues(given), ...(isUnit && { yKienDonVi, ketQuaKetLuan }) };
  return { begunOn: given[0]?.idKhaoSat, values, thongTinNhanSu };
}
