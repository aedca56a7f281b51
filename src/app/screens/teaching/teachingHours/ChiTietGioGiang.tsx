import { Card } from '@/common/components/cards/Card';
import { ItemLabel } from '@/common/components/rows/ItemLabel';
import { TextLabelTCNS } from '@/common/components/rows/TextLabelTCNS';
import { ItemTrong } from '@/common/components/screen/ItemTrong';
import { PageScroll } from '@/common/components/screen/PageScroll';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { translate } from '@/core/i18n/translate';
import type { ScreenProps } from '@/core/navigation/screens';
import { useAccount } from '@/core/store/useAccount';
import type { HourConversionPeriod } from '@/network/records/teachingHours';

declare module '@/core/navigation/screens' {
  interface ScreenParams {
    CHITIETGIOGIANG: { data: HourConversionPeriod };
  }
}

/** How a lecturer's teaching counts. The gateway tells neither norm nor courses yet. */
export default function ChiTietGioGiang({ route: { params } }: ScreenProps<'CHITIETGIOGIANG'>) {
  const { account } = useAccount();
  const rows = {
    'Mã cán bộ': account?.maCanBo,
    'Chức danh': account?.donViViTri?.tenChucVu,
    'Đơn vị': account?.donViChinh?.ten,
    'Học vị': account?.hocVi,
    'Định mức': undefined,
    'Tổng giờ chuẩn': undefined,
  };
  return (
    <ScreenFrame title={translate('tavlo:Quy_doi_gio_giang')}>
      <PageScroll>
        <TextLabelTCNS label={params.data.tenDotQuyDoi} />
        <Card>
          {Object.entries(rows).map(([label, value]) => (
            <ItemLabel key={label} label={label} value={value || '--'} />
          ))}
          <ItemLabel
            label="Cách tính giờ"
            value="Số tiết giảng dạy * Hệ số ĐBCLGD * Tổng các hệ số có liên quan"
            textValue={{ fontStyle: 'italic' }}
            multiLine
            isLast
          />
        </Card>
        <ItemTrong />
      </PageScroll>
    </ScreenFrame>
  );
}
