import { Card } from '@/common/components/cards/Card';
import { ItemLabel } from '@/common/components/rows/ItemLabel';
import { PageScroll } from '@/common/components/screen/PageScroll';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { translate } from '@/core/i18n/translate';
import type { ScreenProps } from '@/core/navigation/screens';

import { HeaderBuoiHoc } from './HeaderBuoiHoc';
import { lecturerOf } from './lecturerOf';

/** What a student sees of a session: who teaches it and what was prepared for it. */
export default function ChiTietBuoiHoc({ route: { params } }: ScreenProps<'CHITIETBUOIHOC'>) {
  const { infoCard, title } = params;
  const { tieuDeBaiHoc, urlBaiHoc, noiDungBaiHoc } = infoCard;
  return (
    <ScreenFrame title={translate('tavlo:Detail_t')}>
      <PageScroll>
        <HeaderBuoiHoc infoCard={infoCard} title={title} />
        <Card>
          <ItemLabel label={translate('tavlo:Teacher')} value={lecturerOf(infoCard) ?? '--'} />
          <ItemLabel label={translate('tavlo:Tieu_de_bai_hoc')} value={tieuDeBaiHoc || '--'} />
          <ItemLabel
            label={translate('tavlo:Attachments')}
            value={urlBaiHoc ? translate('tavlo:See_details') : '--'}
            link={urlBaiHoc}
          />
          <ItemLabel label={translate('tavlo:Content')} value={noiDungBaiHoc} typeHTML isLast />
        </Card>
      </PageScroll>
    </ScreenFrame>
  );
}
