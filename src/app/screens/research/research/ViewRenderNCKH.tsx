import { useState } from 'react';

import { useFormState } from '@/common/components/fields/formState';
import { Loaded } from '@/common/components/load/Loaded';
import { useSaveForm } from '@/common/components/save/useSaveForm';
import { FormScroll } from '@/common/components/screen/FormScroll';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { MixPanelEvent, trackEvent } from '@/core/analytics/analytics';
import { BaseButtonNB } from '@/core/button/BaseButtonNB';
import { translate } from '@/core/i18n/translate';
import type { ScreenProps } from '@/core/navigation/screens';
import { showToastError } from '@/core/utils/interaction';
import { QuyTrinhDong } from '@/forms/quyTrinhDong/QuyTrinhDong';
import { useFormCatalogues } from '@/forms/quyTrinhDong/useFormCatalogues';
import { filesOf, withAddresses } from '@/forms/quyTrinhDong/values';
import { rowsOf } from '@/network/calls/answers';
import { khaiBaoNCKHV2, kiemTraTenQLKH, updateKhaiBao } from '@/network/calls/research';
import type { ResearchDeclaration } from '@/network/records/research';

import type { ResearchFormParams } from '../params';
import {
  declarationOf,
  hasReadableShares,
  requestQuyDoiGio,
  type ResearchValues,
  startValues,
  totalPoints,
} from './declaration';
import { ModalDeTaiTrung } from './ModalDeTaiTrung';

declare module '@/core/navigation/screens' {
  interface ScreenParams {
    VIEWRENDERNCKH: ResearchFormParams;
  }
}

const MOST_POINTS = 5;

/** Declares a piece of research on the form of its type. */
export default function ViewRenderNCKH({ route: { params } }: ScreenProps<'VIEWRENDERNCKH'>) {
  const { dataLoaiHinh: type, data, dotId, onRefresh } = params;
  const { cauHinhLoaiHinh: fields, searchKey1 } = type;
  const form = useFormState<ResearchValues>(data && startValues(type, data, dotId));
  const catalogues = useFormCatalogues();
  const [similar, setSimilar] = useState<ResearchDeclaration[]>([]);

  const { save, isSaving } = useSaveForm({
    check: async (values: ResearchValues) => {
      // Somebody who goes on from the list of similar works has passed these checks before.
      if (similar.length) return true;
      if (!hasReadableShares(type, values.danhSachThanhVien)) {
        showToastError(translate('tavlo:Not_a_number'));
        return false;
      }
      if (type.tinhDiem && totalPoints(values.danhSachThanhVien) > MOST_POINTS) {
        showToastError(translate('tavlo:Total_point_no_greater_5'));
        return false;
      }
      const title = searchKey1 && (values[searchKey1] as string | undefined);
      const found = (title && (await rowsOf(kiemTraTenQLKH({ textQuery: title })))) || [];
      // A stored work is found by its own title too.
      const others = found.filter(({ _id }) => _id !== data?._id);
      setSimilar(others);
      return !others.length;
    },
    files: (values) => ({ ...filesOf(fields ?? [], values), danhSachMinhChung: values.danhSachMinhChung ?? [] }),
    send: async (values, uploaded) => {
      const work = declarationOf(type, dotId, withAddresses(values, uploaded));
      const answer = await (data ? updateKhaiBao(data._id, { ...data, ...work }) : khaiBaoNCKHV2(work));
      if (!answer?.status) return answer;
      trackEvent(MixPanelEvent.KHAI_BAO_QLKH);
      const id = data?._id ?? answer.data.data?._id;
      const isCounted = !!id && (await requestQuyDoiGio(id, type, work));
      if (!isCounted) showToastError('Khai báo đã được lưu, nhưng chưa gửi được yêu cầu tính điểm và giờ');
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
                title={translate(data ? 'tavlo:Save' : 'tavlo:Add')}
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
