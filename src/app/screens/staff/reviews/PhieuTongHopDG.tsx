/*
 * Shows a unit's results in a table where each member gets a note, with one more note for the unit
 * above it. All notes live in one form state, from which saving reads them. Saving sends the
 * members' notes, then the unit's if it is new; sending does the same first where notes were
 * touched and hands in the evaluation last. Each step waits for the success of the one before, and
 * whatever fails after the first is reported as partial.
 */
import { useMemo, useRef } from 'react';
import { View } from 'react-native';

import { type FormState, useField, useFormState } from '@/common/components/fields/formState';
import { InputNBForm } from '@/common/components/fields/InputNBForm';
import { usePerson } from '@/common/components/load/usePerson';
import { MenuComponent } from '@/common/components/modal/MenuComponent';
import { FoldedSection } from '@/common/components/rows/FoldedSection';
import { useSaveForm } from '@/common/components/save/useSaveForm';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { useListSearch } from '@/common/components/search/useListSearch';
import { type Column, Table } from '@/common/components/table/Table';
import { ETrangThaiDanhGia } from '@/core/constants/staffReviews';
import { translate } from '@/core/i18n/translate';
import type { ScreenProps } from '@/core/navigation/screens';
import { popupCancel, showToastError, showToastSuccess } from '@/core/utils/interaction';
import { HEIGHT } from '@/core/utils/sizing';
import { matchesSearch } from '@/core/utils/text';
import { rowsOf } from '@/network/calls/answers';
import { donViGuiDanhGia, getNhanSuKS, postGhiChuDonVi, postGhiChuNhanSu } from '@/network/calls/staffReviews';
import type { ChangeResult } from '@/network/http/types';
import type { StaffEvaluationSummaryRow } from '@/network/records/staffReviews';
import { Input } from '@/platform/kit/Input';
import { Text } from '@/platform/kit/Text';

/**
 * Merges this screen's parameters into the app-wide interface, so that `ScreenProps` can type
 * `params` by the screen's key.
 */
declare module '@/core/navigation/screens' {
  interface ScreenParams {
    PHIEUTONGHOPKETQUA: {
      dsNhanSu: StaffEvaluationSummaryRow[];
      idDot: string;
      /** Called once the notes were saved or the evaluation was sent. */
      onRefresh?: () => void;
    };
  }
}

/** Members' notes by their `ssoId`, and what was typed as the unit's. */
type Notes = Record<string, string | undefined>;
/**
 * The unit's note lives under this key among the members' ids, so it has to be taken out before
 * the rest goes out as members' notes.
 */
const UNIT = 'ghiChu';

const notesOf = (members: StaffEvaluationSummaryRow[]): Notes =>
  Object.fromEntries(members.map(({ ssoId, ghiChu }) => [ssoId, ghiChu]));

/** Those who may be evaluated, and whom the unit has given neither points nor a class. */
const isWaiting = ({ trangThai, tongDiemDonVi, phanLoaiDonVi }: StaffEvaluationSummaryRow) =>
  trangThai !== ETrangThaiDanhGia.CHUA_DK_DG && !tongDiemDonVi && !phanLoaiDonVi;

const figures: Column<StaffEvaluationSummaryRow>[] = [
  { title: translate('tavlo:Fullname'), width: 120, cell: ({ hoTen }) => hoTen },
  {
    title: translate('tavlo:Self_assessment_score'),
    width: 120,
    // A total of 0 leaves the cell empty, like one that was never given.
    cell: ({ tongDiemCaNhan }) => tongDiemCaNhan || undefined,
  },
  { title: 'Tự đánh giá\nPhân loại', width: 120, cell: ({ phanLoaiCaNhan }) => phanLoaiCaNhan },
  { title: translate('tavlo:Assessment_score'), width: 120, cell: ({ tongDiemDonVi }) => tongDiemDonVi || undefined },
  {
    title: translate('tavlo:Assessment_classificatione'),
    width: 120,
    cell: ({ phanLoaiDonVi }) => phanLoaiDonVi,
  },
];

/** The notes before it are stored, whatever became of this one. */
const partial = (result?: ChangeResult): ChangeResult => ({ status: false, ...result, isPartial: true });

/** The results of a unit: its head adds notes and hands them in. */
export default function PhieuTongHopDG({ route: { params } }: ScreenProps<'PHIEUTONGHOPKETQUA'>) {
  const { dsNhanSu, idDot, onRefresh } = params;
  const { ssoId } = usePerson();
  const form = useFormState<Notes>(notesOf(dsNhanSu));
  const search = useListSearch(translate('tavlo:Search'));
  // Memoized on the form state, so a render caused by the search builds no new columns as long as
  // `form` stays the same object.
  const columns = useMemo(
    () => [
      ...figures,
      {
        title: translate('tavlo:Note'),
        width: 200,
        cell: (member: StaffEvaluationSummaryRow) => <MemberNote form={form} member={member} />,
      },
    ],
    [form],
  );

  // The last unit note whose save was confirmed. As a ref it lasts from one save to the next
  // without causing a render, and it is gone once the screen closes.
  const savedNote = useRef<string>(undefined);
  /** Nobody may have answered: what was taken back since has to go out, too. */
  const hasSentNotes = useRef(false);
  // Resolves to the members' result if their save failed or no unit note has to go out, otherwise
  // to the unit's result marked as partial. An undefined member's note is sent as an empty text.
  const saveNotes = async (merged: (notes: Notes) => Notes) => {
    const { [UNIT]: ghiChu, ...typed } = form.values();
    const members = await postGhiChuNhanSu(
      Object.entries(merged(typed)).map(([member, note]) => ({ ssoId: member, idDot, ghiChu: note ?? '' })),
    );
    // The note that is stored isn't shown here, so only a new one may take its place, and once.
    if (!members?.status || !ghiChu || ghiChu === savedNote.current) return members;
    const unit = await postGhiChuDonVi({ ghiChu, idDot, ssoId });
    // Remembered only after success: a note that failed still differs from this one and goes out
    // again with the next save.
    if (unit?.status) savedNote.current = ghiChu;
    return partial(unit);
  };
  // `bodyOf` turns both the rows from the opening and the rows stored now into notes by member,
  // which makes them comparable. A note that somebody else changed from 'Tốt' to 'Rất tốt'
  // meanwhile thus goes out as 'Rất tốt', unless it was edited here.
  const { save, isSaving } = useSaveForm({
    edits: { opened: dsNhanSu, stored: () => rowsOf(getNhanSuKS(idDot)), bodyOf: notesOf },
    send: async (isSent: boolean, _, merged) => {
      // With nothing typed and no notes sent from this screen, the evaluation goes out alone.
      // Otherwise the notes are saved first, and a failure there keeps the evaluation from being
      // sent.
      if (isSent && !form.hasTyped && !hasSentNotes.current) return donViGuiDanhGia(idDot);
      hasSentNotes.current = true;
      const saved = await saveNotes(merged);
      if (!saved?.status) showToastError(saved?.serverText ?? translate('tavlo:Save_failed'));
      else if (isSent) return partial(await donViGuiDanhGia(idDot));
      else showToastSuccess(translate('tavlo:Save_success'));
      // Reached after a failed save and after a save for later; sending has returned its own
      // result above.
      return saved;
    },
    refresh: onRefresh,
  });
  const askToSend = () => {
    // Counts all members passed to the screen, not just those that the search leaves in view. At 0
    // the sentence about them drops out of the question.
    const waiting = dsNhanSu.filter(isWaiting).length;
    popupCancel(
      translate('tavlo:Notice_t'),
      `${waiting ? `Còn ${waiting} người chưa được đơn vị đánh giá. ` : ''}Kết quả đã gửi thì không sửa được nữa. Bạn có chắc chắn muốn gửi?`,
      () => void save(true),
    );
  };
  // The search narrows only the rows. Notes are saved from the form state, so those of members out
  // of view go out as well.
  return (
    <ScreenFrame
      title={translate('tavlo:Results_summary')}
      search={search}
      right={
        <MenuComponent
          listFunction={[
            { title: translate('tavlo:Send_now'), isDisabled: isSaving, onPress: askToSend },
            { title: translate('tavlo:Save_to_send_later'), isDisabled: isSaving, onPress: () => void save(false) },
          ]}
        />
      }
      loading={isSaving}
    >
      <View style={{ paddingTop: HEIGHT(16) }}>
        <FoldedSection title={translate('tavlo:Note')}>
          <InputNBForm textArea control={form} name={UNIT} placeholder={translate('tavlo:Note')} />
        </FoldedSection>
      </View>
      <Table
        fillsScreen
        columns={columns}
        rows={dsNhanSu.filter(({ hoTen }) => matchesSearch(hoTen, search.typed))}
        keyExtractor={({ ssoId }) => ssoId}
      />
    </ScreenFrame>
  );
}

function MemberNote({ form, member }: { form: FormState<Notes>; member: StaffEvaluationSummaryRow }) {
  const { ssoId, hoTen = '' } = member;
  // Bound by the member's id, the same key that `notesOf` uses; an undefined note shows as an
  // empty input.
  const { value = '', onChange } = useField<string>(form, ssoId);
  return (
    <View style={{ width: '90%', gap: 4 }}>
      {/* The column of names is out of sight when this one is in view. */}
      <Text fontSize="xs" color="gray.500" numberOfLines={1}>
        {hoTen}
      </Text>
      <Input
        accessibilityLabel={`${translate('tavlo:Note')}: ${hoTen}`}
        placeholder={translate('tavlo:Note')}
        value={value}
        onChangeText={onChange}
      />
    </View>
  );
}
