/*
 * Lets the student declare evidence of one kind for one scoring round. The fields come from the
 * kind, with a field for the level in front where the kind has a scale. On submit the files are
 * uploaded first, their addresses are put into the values, and the declaration goes out through
 * sendOnce. The level is picked by its place in the list and turned into points only when sending.
 */
import { useMemo } from 'react';

import { useFormState } from '@/common/components/fields/formState';
import { Loaded } from '@/common/components/load/Loaded';
import { usePerson } from '@/common/components/load/usePerson';
import { sendOnce } from '@/common/components/save/sendOnce';
import { useSaveForm } from '@/common/components/save/useSaveForm';
import { FormScroll } from '@/common/components/screen/FormScroll';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { ETrangThaiTiepNhanMinhChung } from '@/core/constants/conductScores';
import { EKieuDuLieu } from '@/core/constants/formFields';
import { translate } from '@/core/i18n/translate';
import { QuyTrinhDong } from '@/forms/quyTrinhDong/QuyTrinhDong';
import { useFormCatalogues } from '@/forms/quyTrinhDong/useFormCatalogues';
import { declared, filesOf, withAddresses } from '@/forms/quyTrinhDong/values';
import { getDanhSachLichSuKhaiBao, guiKhaiBaoMinhChung } from '@/network/calls/conductScores';
import { MESSAGE_CODE } from '@/network/http/messages';
import type { PageQuery } from '@/network/http/types';
import type { EvidenceConfig } from '@/network/records/conductScores';
import type { FormFieldConfig } from '@/network/records/forms';

export type NewEvidenceParams = {
  item: EvidenceConfig;
  /** The scoring round. */
  dot: string;
  /** Called once the declaration was sent. */
  refreshing?: () => void;
  /**
   * Can't be true here, which tells these parameters from those for reading a declaration, where
   * disable is true.
   */
  disable?: false;
};

/**
 * Kept outside the component so that the form gets the same object on each render.
 */
const noValues = {};

/** The form that a kind of evidence is declared on. */
export function EvidenceForm({ item: kind, dot, refreshing }: NewEvidenceParams) {
  const { account, ...person } = usePerson({ byId: true });
  const form = useFormState();
  const fields = kind.danhSachCauHinhMinhChung ?? [];
  // The points field is only in the shown list. fields leaves it out, so its value isn't taken for
  // one of the kind's own answers and goes into diemQuyDoi instead.
  const shown = useMemo(() => [...pointsOf(kind), ...(kind.danhSachCauHinhMinhChung ?? [])], [kind]);
  const catalogues = useFormCatalogues(fields, { after: person });

  const { save, isSaving } = useSaveForm({
    files: (values: Record<string, unknown>) => filesOf(fields, values),
    // Points fixed by the kind come first, even if they are 0, and the picked level counts only
    // when there are none. The state sent is the one for waiting to be handled.
    send: (values, uploaded) =>
      sendOnce(
        {
          cauHinhMinhChungId: kind._id,
          diemQuyDoi: kind.diemQuyDoi ?? pointsAt(kind, values.diemQuyDoi),
          dotChamDiemId: dot,
          thongTinKhaiBao: declared(fields, withAddresses(values, uploaded)),
          ssoId: account?.ssoId ?? '',
          hoTen: account?.ten || account?.hoTen || '',
          // Who has no profile yet has signed in with their code.
          maSinhVien: account?.ma ?? account?.username?.toUpperCase() ?? '',
          lopHanhChinh: account?.lopHanhChinhList?.[0]?.ten ?? '',
          trangThai: ETrangThaiTiepNhanMinhChung.CHO_XU_LY,
        },
        {
          send: guiKhaiBaoMinhChung,
          // Asks for earlier declarations of the same kind and round, page by page, so that
          // sendOnce has only those to compare with that could be this one.
          history: (query: PageQuery) =>
            getDanhSachLichSuKhaiBao({ ...query, condition: { cauHinhMinhChungId: kind._id, dotChamDiemId: dot } }),
          content: ['diemQuyDoi', 'thongTinKhaiBao'],
          message: MESSAGE_CODE.KHAI_BAO,
        },
      ),
    refresh: refreshing,
  });
  // Loaded waits for the catalogues alone, and isEmpty is false so that a kind that needs none
  // still gets its form.
  return (
    <ScreenFrame title="Thêm mới minh chứng">
      <Loaded of={catalogues} isEmpty={() => false}>
        {() => (
          <FormScroll>
            <QuyTrinhDong
              invisible
              control={form}
              formKhaiBao={shown}
              defaultValue={noValues}
              titleButton={translate('tavlo:Declare')}
              isSending={isSaving}
              onPress={form.submit(save)}
            />
          </FormScroll>
        )}
      </Loaded>
    </ScreenFrame>
  );
}

/** The field in which the points are picked, for kinds that have a scale of them. */
function pointsOf({ isDanhMucDiemQuyDoi, tenDanhMucQuyDoi, danhMucDiemQuyDoi }: EvidenceConfig): FormFieldConfig[] {
  // A kind without a scale gets no extra field, so nothing is picked and its points can only come
  // from the kind itself.
  if (!isDanhMucDiemQuyDoi) return [];
  return [
    {
      ma: 'diemQuyDoi',
      ten: tenDanhMucQuyDoi,
      kieuDuLieu: EKieuDuLieu.DANHMUC,
      batBuoc: true,
      // A level is told by its place in the list, since two may bring the same points.
      data: (danhMucDiemQuyDoi ?? []).map(({ tieuDe = '' }, place) => ({ label: tieuDe, value: place })),
    },
  ];
}

/**
 * The counterpart of pointsOf: turns a place back into points. With two levels of 5 points each,
 * place 1 finds the second and gives 5. With nothing picked the result is undefined, while a level
 * that has no points of its own gives 0.
 */
function pointsAt({ danhMucDiemQuyDoi }: EvidenceConfig, place: unknown) {
  const level = danhMucDiemQuyDoi?.[place as number];
  return level && (level.diemQuyDoi ?? 0);
}
