import { useMemo } from 'react';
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
import { translate } from '@/core/i18n/translate';
import type { ScreenProps } from '@/core/navigation/screens';
import { showToastError, showToastSuccess } from '@/core/utils/interaction';
import { HEIGHT } from '@/core/utils/sizing';
import { matchesSearch } from '@/core/utils/text';
import { donViGuiDanhGia, postGhiChuDonVi, postGhiChuNhanSu } from '@/network/calls/staffReviews';
import type { ChangeResult } from '@/network/http/types';
import type { StaffEvaluationSummaryRow } from '@/network/records/staffReviews';
import { Input } from '@/platform/kit/Input';
import { Text } from '@/platform/kit/Text';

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

/** What was typed in this visit: members' notes by their `ssoId`, and the unit's. */
type Notes = Record<string, string>;
const UNIT = 'ghiChu';

const figures: Column<StaffEvaluationSummaryRow>[] = [
  { title: translate('tavlo:Fullname'), width: 120, cell: ({ hoTen }) => hoTen },
  {
    title: translate('tavlo:Self_assessment_score'),
    width: 120,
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
  const form = useFormState<Notes>();
  const search = useListSearch(translate('tavlo:Search'));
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

  const saveNotes = async () => {
    const typed = form.values();
    const members = await postGhiChuNhanSu(
      dsNhanSu.map(({ ssoId, ghiChu }) => ({ ssoId, idDot, ghiChu: typed[ssoId] ?? ghiChu ?? '' })),
    );
    // The note that is stored isn't shown here, so only a new one may take its place.
    const ghiChu = typed[UNIT];
    if (!members?.status || !ghiChu?.trim()) return members;
    return partial(await postGhiChuDonVi({ ghiChu, idDot, ssoId }));
  };
  const { save, isSaving } = useSaveForm({
    send: async (isSent: boolean) => {
      const hasTyped = Object.values(form.values()).some((note) => note !== undefined);
      if (isSent && !hasTyped) return donViGuiDanhGia(idDot);
      const saved = await saveNotes();
      if (!saved?.status) showToastError(saved?.serverText ?? translate('tavlo:Save_failed'));
      else if (isSent) return partial(await donViGuiDanhGia(idDot));
      else showToastSuccess(translate('tavlo:Save_success'));
      return saved;
    },
    refresh: onRefresh,
  });
  return (
    <ScreenFrame
      title={translate('tavlo:Results_summary')}
      search={search}
      right={
        <MenuComponent
          listFunction={[
            { title: translate('tavlo:Send_now'), onPress: () => void save(true) },
            { title: translate('tavlo:Save_to_send_later'), onPress: () => void save(false) },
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
  const { ssoId, hoTen = '', ghiChu } = member;
  const { value = ghiChu, onChange } = useField<string>(form, ssoId);
  return (
    <View style={{ width: '90%', gap: 4 }}>
      {/* The column of names is out of sight when this one is in view. */}
      <Text fontSize="xs" color="gray.500" numberOfLines={1}>
        {hoTen}
      </Text>
      <Input
        accessibilityLabel={`${translate('tavlo:Note')}: ${hoTen}`}
        placeholder={translate('tavlo:Note')}
        value={value ?? ''}
        onChangeText={onChange}
      />
    </View>
  );
}
