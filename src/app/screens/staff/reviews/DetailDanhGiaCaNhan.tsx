/*
 * Loads, shows, saves and sends one evaluation sheet, for the person or for the unit, depending on
 * whether a member was passed. The load brings the stored answers and then the questions of the
 * matching form, and fills the form state with them. Before a save, the stored sheet and its state
 * are asked for again, so that a sheet already sent or begun on another form is caught. The
 * answers then go out in one request that serves drafts and final sheets alike.
 */
import { useFormState } from '@/common/components/fields/formState';
import { Loaded } from '@/common/components/load/Loaded';
import { useLoad } from '@/common/components/load/useLoad';
import { usePerson } from '@/common/components/load/usePerson';
import { MenuComponent } from '@/common/components/modal/MenuComponent';
import { ALREADY_SENT } from '@/common/components/save/edits';
import { storedIn } from '@/common/components/save/storedIn';
import { useSaveForm } from '@/common/components/save/useSaveForm';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { translate } from '@/core/i18n/translate';
import type { ScreenProps } from '@/core/navigation/screens';
import type { PersonnelRecord } from '@/core/store/types';
import { popupCancel } from '@/core/utils/interaction';
import { recordIfAny, recordOf, rowsOf } from '@/network/calls/answers';
import {
  getBieuMauDGNS,
  getDetailBieuMau,
  getDotDanhGiaNS,
  getNhanSuKS,
  onDGNhanSu,
} from '@/network/calls/staffReviews';
import { unlessRefused } from '@/network/http/refusals';
import type { ReviewState, StaffEvaluationRound, StaffEvaluationSummaryRow } from '@/network/records/staffReviews';
import type { SurveyForm } from '@/network/records/surveys';

import { EvaluationSheet } from './EvaluationSheet';
import { answersOf, isBegun, isTurnOf, type SheetValues, startValues } from './evaluation';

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
  // A member comes before the account, so that a head does not open their own sheet. It is empty
  // until the person is known, which is why the load waits for own.
  const ssoId = (nhanSu ?? account)?.ssoId ?? '';
  const side = nhanSu ? 'donVi' : 'caNhan';
  const form = useFormState<SheetValues>();
  // The state as the list knew it when this screen opened. It may be out of date by the time of a
  // save, so askForState fetches it anew.
  const state = nhanSu ? nhanSu.trangThai : round.trangThaiLam;

  const load = useLoad(
    async () => {
      const sheet = await askForSheet(ssoId, round, !!nhanSu, isBegun(state));
      if (!sheet) return undefined;
      // Scores belong to the questions of the form that they were given on.
      const formId = bieuMau?._id ?? sheet.begunOn ?? round.idBieuMau;
      // The form just chosen wins over the one that the answers were stored on, and the round's
      // own form comes last. With no form at all the sheet has no questions, and both actions stay
      // disabled.
      const questions = formId ? await recordOf(getBieuMauDGNS(formId)) : {};
      if (!questions) return undefined;
      // Happens only after both answers have come, so a load that stops early leaves the form as
      // it was.
      form.fill(sheet.values);
      // For a member, the personnel data of the sheet takes precedence over fields of the same
      // name in the list row.
      return { questions, formId, sheet, colleague: nhanSu && { ...nhanSu, ...sheet.thongTinNhanSu } };
    },
    [ssoId, round, bieuMau?._id, nhanSu, state, form],
    { after: own },
  );

  const opened = load.data?.sheet;
  // Until the sheet has loaded there is no opened version to compare with, and edits is undefined.
  const { save, isSaving } = useSaveForm({
    edits: opened && {
      opened,
      stored: async () => {
        // Asked side by side, as neither needs the other. Each has a value known from the opening
        // of the screen as its second argument.
        const [sheet, now] = await Promise.all([
          unlessRefused(() => askForSheet(ssoId, round, !!nhanSu), opened),
          unlessRefused(() => askForState(round, nhanSu), { state }),
        ]);
        // The sheet is usable only with its state, so a missing half gives a falsy result. The
        // state is spread last because whyClosed reads it from here.
        return now && sheet && { ...sheet, ...now };
      },
      // A sheet without a form id has no stored answers for this person yet.
      isNew: ({ begunOn }) => !begunOn,
      bodyOf: ({ values }) => values,
      whyClosed: ({ state, begunOn }) => {
        if (!isTurnOf(side, state)) return ALREADY_SENT;
        // Scores on this form would take the place of those.
        const isOnOther = begunOn && ![load.data?.formId, opened.begunOn].includes(begunOn);
        // Say the sheet was opened with answers on form A and the person chose B: if A or B is
        // stored now, this is false; if C is, the text is returned.
        return isOnOther && 'Phiếu đã được lưu trên biểu mẫu khác. Hãy mở lại phiếu.';
      },
    },
    // A draft gives false here, so the form is handed over only when the sheet is sent for good.
    handsIn: (isSent: boolean) => isSent && form,
    send: async (isSent, _, merged) => {
      const { questions = {}, formId: idKhaoSat } = load.data ?? {};
      if (!idKhaoSat) return undefined;
      // The answers are built from the merged values and not directly from the form, so that they
      // match what the check before the save has settled.
      const values = merged(form.values());
      // guiNgay tells the two actions apart: true sends the sheet, false stores a draft.
      const common = { guiNgay: isSent, idDot: round._id, idKhaoSat, ssoId };
      // The unit's body carries its opinion and conclusion as well. The person's has neither, and
      // nguoiTraLoi names the side that answers.
      return onDGNhanSu(
        nhanSu
          ? {
              ...common,
              danhSachTraLoi: answersOf(questions, values, side),
              nguoiTraLoi: 'Lãnh đạo phòng ban',
              yKienDonVi: values.yKienDonVi ?? '',
              ketQuaKetLuan: values.ketQuaKetLuan ?? '',
            }
          : { ...common, danhSachTraLoi: answersOf(questions, values, side), nguoiTraLoi: 'Cá nhân' },
        isSent,
      );
    },
    refresh: onRefresh,
  });

  // The final save starts only from the confirmation. A draft can still be changed, so it goes
  // without one.
  const askToSend = () =>
    popupCancel(
      translate('tavlo:Notice_t'),
      'Phiếu đánh giá đã gửi thì không sửa được nữa. Bạn có chắc chắn muốn gửi?',
      () => void save(true),
    );
  // Covers the time before the load, a load that brought nothing, and a save that is still
  // running.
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
            side={side}
            isDisabled={isDisabled}
          />
        )}
      </Loaded>
    </ScreenFrame>
  );
}

/**
 * begunOn is the form that the stored answers were given on, and is missing if there are none.
 */
type Sheet = {
  begunOn?: string;
  values: SheetValues;
  thongTinNhanSu?: PersonnelRecord;
  /** Asked for only before a save. */
  state?: ReviewState;
};

/** What is stored of a sheet by now; the unit's texts are for the unit only. */
async function askForSheet(
  ssoId: string,
  { _id }: StaffEvaluationRound,
  isUnit: boolean,
  isKnown?: boolean,
): Promise<Sheet | undefined> {
  const sheet = await recordIfAny(getDetailBieuMau(ssoId, _id), isKnown);
  // Undefined ends the load here, while null goes on as a sheet that nobody has begun: no answers,
  // no form id and the starting values.
  if (sheet === undefined) return undefined;
  const { data = [], yKienDonVi, ketQuaKetLuan, thongTinNhanSu } = sheet ?? {};
  // The record can hold answers under several ids. Those of other people must not count as this
  // person's, neither for the values nor for begunOn.
  const given = data.filter((one) => one.ssoId === ssoId);
  const values: SheetValues = { ...startValues(given), ...(isUnit && { yKienDonVi, ketQuaKetLuan }) };
  // The first answer speaks for the whole sheet as to the form; with no answers the id is
  // undefined and the sheet counts as new.
  return { begunOn: given[0]?.idKhaoSat, values, thongTinNhanSu };
}

/** How far the evaluation has got by now, which only the lists tell. */
async function askForState({ _id }: StaffEvaluationRound, member?: StaffEvaluationSummaryRow) {
  // A member's state stands in the list of the round's members. If the member is no longer in it,
  // the state is undefined, whereas a list that did not come gives no object at all.
  if (member) {
    const members = await rowsOf(getNhanSuKS(_id));
    return members && { state: members.find(({ ssoId }) => ssoId === member.ssoId)?.trangThai };
  }
  // The person's own state stands on the round itself, so the round is looked up by its id in the
  // paged list.
  const round = await storedIn((page, limit) => rowsOf(getDotDanhGiaNS({ page, limit })), _id);
  return round && { state: round.trangThaiLam };
}
