/*
 * Shows the form of a research type and saves it as a new declaration, or as an edit when the
 * params bring a stored work. Both the form's button and the one in the list of similar works
 * submit the same `save`. It checks the members' shares and the title, uploads the files, sends
 * the declaration and finally asks for the points and hours to be counted. The `similar` state
 * links the two buttons: while it holds works, the list is shown and the checks count as passed.
 * It therefore has to be emptied when the list is closed or the work is saved.
 */
import { useState } from 'react';

import { useFormState } from '@/common/components/fields/formState';
import { Loaded } from '@/common/components/load/Loaded';
import { sendOnce } from '@/common/components/save/sendOnce';
import { useSaveForm } from '@/common/components/save/useSaveForm';
import { FormScroll } from '@/common/components/screen/FormScroll';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { MixPanelEvent, trackEvent } from '@/core/analytics/analytics';
import { BaseButtonNB } from '@/core/button/BaseButtonNB';
import { translate } from '@/core/i18n/translate';
import type { ScreenProps } from '@/core/navigation/screens';
import { showToastError } from '@/core/utils/interaction';
import { searchedFor } from '@/core/utils/text';
import { QuyTrinhDong } from '@/forms/quyTrinhDong/QuyTrinhDong';
import { useFormCatalogues } from '@/forms/quyTrinhDong/useFormCatalogues';
import { filesOf, withAddresses } from '@/forms/quyTrinhDong/values';
import { rowsOf } from '@/network/calls/answers';
import { khaiBaoNCKHV2, kiemTraTenQLKH, updateKhaiBao } from '@/network/calls/research';
import { MESSAGE_CODE } from '@/network/http/messages';
import type { PageQuery } from '@/network/http/types';
import type { NewResearchDeclaration, ResearchDeclaration } from '@/network/records/research';

import type { ResearchFormParams } from '../params';
import {
  declarationOf,
  editOf,
  evidenceOf,
  hasReadableShares,
  requestQuyDoiGio,
  type ResearchValues,
  startValues,
  totalPoints,
  worksLike,
} from './declaration';
import { ModalDeTaiTrung } from './ModalDeTaiTrung';

/**
 * Registers the screen's params by its route name; `ScreenProps<'VIEWRENDERNCKH'>` below takes
 * their type from here.
 */
declare module '@/core/navigation/screens' {
  interface ScreenParams {
    VIEWRENDERNCKH: ResearchFormParams;
  }
}

const MOST_POINTS = 5;

// Each save asks for the hours and points anew, so one more makes up for a request that was never sent.
const NOT_COUNTED =
  'Đã lưu, nhưng chưa gửi được yêu cầu tính điểm và giờ. Hãy bấm Chỉnh sửa trong danh sách và lưu lại.';

/** Tells the new work's id, by which its hours and points are asked for, also when the answer was lost. */
const declareOnce = (work: NewResearchDeclaration) =>
  sendOnce(work, {
    send: khaiBaoNCKHV2,
    // `worksLike` takes just the type and the year from the work, so within that list it is the
    // declared answers, named in `content`, that tell one work from another.
    history: (query: PageQuery) => worksLike(work, query),
    content: ['thongTinKhaiBao'],
    message: MESSAGE_CODE.KHAI_BAO,
  });

/** Declares a piece of research on the form of its type. */
export default function ViewRenderNCKH({ route: { params } }: ScreenProps<'VIEWRENDERNCKH'>) {
  // `data` is there for an edit and missing for a new work; `dotId` is the academic year that is
  // declared for, which may differ from the stored work's own.
  const { dataLoaiHinh: type, data, dotId, onRefresh } = params;
  const { cauHinhLoaiHinh: fields, searchKey1 } = type;
  const form = useFormState<ResearchValues>(data && startValues(type, data, dotId));
  const catalogues = useFormCatalogues(fields);
  const [similar, setSimilar] = useState<ResearchDeclaration[]>([]);

  const buttonText = translate(data ? 'tavlo:Save' : 'tavlo:Add');
  const { save, isSaving } = useSaveForm({
    check: async (values: ResearchValues) => {
      // Somebody who goes on from the list of similar works has passed these checks before.
      if (similar.length) return true;
      // This has to come before the total: an unreadable share is NaN, and NaN > 5 is false, so
      // the limit alone would let it through.
      if (!hasReadableShares(type, values.danhSachThanhVien)) {
        showToastError(translate('tavlo:Not_a_number'));
        return false;
      }
      // The limit itself is allowed: 0.2 + 4.4 + 0.4 passes, 2 + 3.5 doesn't. Types that don't
      // count points have no limit.
      if (type.tinhDiem && totalPoints(values.danhSachThanhVien) > MOST_POINTS) {
        showToastError(translate('tavlo:Total_point_no_greater_5'));
        return false;
      }
      const title = searchKey1 && (values[searchKey1] as string | undefined);
      // Without a title field, a title or any rows from the search there is nothing to compare,
      // and the save goes on.
      const found = (title && (await rowsOf(kiemTraTenQLKH({ textQuery: searchedFor(title) })))) || [];
      // A stored work is found by its own title too.
      const others = found.filter(({ _id }) => _id !== data?._id);
      // Filling the list opens the dialog while this save ends with false. Its button submits
      // again, and then the first line of the check lets the save through.
      setSimilar(others);
      return !others.length;
    },
    // Evidence goes through `evidenceOf` first, so files that the changed number of members no
    // longer calls for aren't uploaded.
    files: (values) => ({ ...filesOf(fields ?? [], values), danhSachMinhChung: evidenceOf(type, values, data) }),
    edits: data && editOf(type, dotId, data),
    send: async (values, uploaded, merged) => {
      // The stored work is spread first to keep fields that the form doesn't have, such as
      // `trangThaiSanPham`. For a new work `data` is undefined and adds nothing.
      const work = merged({ ...data!, ...declarationOf(type, dotId, withAddresses(values, uploaded)) });
      const answer = await (data ? updateKhaiBao(data._id, work) : declareOnce(work));
      if (!answer?.status) {
        // A new work that has arrived is found then, and doesn't stand there twice.
        if (answer?.isUnanswered) showToastError(`Chưa nhận được trả lời. Hãy bấm ${buttonText} lần nữa.`);
        return answer;
      }
      trackEvent(MixPanelEvent.KHAI_BAO_QLKH);
      const id = data?._id ?? answer.data.data?._id;
      // Takes the merged `work` and not the form's values, so the hours counted are those that
      // were saved, including changes made elsewhere.
      const isCounted = !!id && (await requestQuyDoiGio(id, type, work));
      // The answer is still returned as a success, since the work itself is stored; only the
      // counting has to be repeated.
      if (!isCounted) showToastError(NOT_COUNTED);
      return answer;
    },
    refresh: onRefresh,
    onSaved: () => setSimilar([]),
  });

  const busyText = translate(data ? 'tavlo:Saving' : 'tavlo:Sending');
  return (
    <ScreenFrame title={type.ten || translate('tavlo:Scientific_and_technological_results')}>
      <Loaded of={catalogues} isEmpty={() => false}>
        {() => (
          <FormScroll>
            <QuyTrinhDong
              control={form}
              formKhaiBao={fields}
              loaiHinh={type}
              truongThongTinTinh={type.danhSachCauHinhTruongThongTinTinh}
            >
              <BaseButtonNB
                title={buttonText}
                isLoading={isSaving}
                isLoadingText={busyText}
                onPress={form.submit(save)}
              />
            </QuyTrinhDong>
          </FormScroll>
        )}
      </Loaded>
      <ModalDeTaiTrung
        modalVisible={similar.length > 0}
        turnOffModel={() => setSimilar([])}
        listData={similar}
        loading={isSaving}
        textLoading={busyText}
        onPress={form.submit(save)}
      />
    </ScreenFrame>
  );
}
