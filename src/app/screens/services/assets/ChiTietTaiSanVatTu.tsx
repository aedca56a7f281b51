/*
 * Shows one asset in three tabs: general information, transfers and use. The record comes either
 * from the opener or from a request by `id`, and both go through the same load, so `Loaded` hands
 * the tabs one item without their knowing where it came from.
 */
import { Loaded } from '@/common/components/load/Loaded';
import { useLoad } from '@/common/components/load/useLoad';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { TabbarLong } from '@/common/components/tabs/TabbarLong';
import { translate } from '@/core/i18n/translate';
import type { ScreenProps } from '@/core/navigation/screens';
import { recordOf } from '@/network/calls/answers';
import { getChiTietTaiSanVatTu } from '@/network/calls/assets';
import type { AssetRecord } from '@/network/records/assets';

import { LichSuDieuChuyenTaiSan, LichSuSuDungTaiSan } from './histories';
import { ThongTinChung } from './ThongTinChung';

/**
 * Adds this screen's parameters to the shared map, from which `ScreenProps` takes their type.
 */
declare module '@/core/navigation/screens' {
  interface ScreenParams {
    CHITIETTAISANVATTU: {
      data?: AssetRecord;
      /** What the asset's QR code holds; the record is then loaded. */
      id?: string;
    };
  }
}

/** One asset: what it is and was worth, where it was and who used it. */
export default function ChiTietTaiSanVatTu({ route: { params } }: ScreenProps<'CHITIETTAISANVATTU'>) {
  const { data, id } = params;
  // `id` wins when both are given. A record that was passed in is used without a request, and with
  // neither of them the tabs get an empty record, so they must cope with missing fields.
  const asset = useLoad(async () => (id ? recordOf(getChiTietTaiSanVatTu(id)) : (data ?? {})), [data, id]);
  return (
    <ScreenFrame title={translate('tavlo:Assets_and_supplies')}>
      <Loaded of={asset}>
        {(item) => (
          <TabbarLong
            tabs={[
              { title: translate('tavlo:General_information'), page: <ThongTinChung item={item} /> },
              { title: 'Lịch sử điều chuyển tài sản', page: <LichSuDieuChuyenTaiSan item={item} /> },
              { title: 'Lịch sử sử dụng tài sản', page: <LichSuSuDungTaiSan item={item} /> },
            ]}
          />
        )}
      </Loaded>
    </ScreenFrame>
  );
}
