/*
 * Shows one declaration on a scrolling page of its own, with the layout left to DetailRender,
 * which takes the route's parameters as its props.
 */
import { PageScroll } from '@/common/components/screen/PageScroll';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { translate } from '@/core/i18n/translate';
import type { ScreenProps } from '@/core/navigation/screens';
import type { ResearchType } from '@/network/records/forms';
import type { ResearchDeclaration } from '@/network/records/research';

import { DetailRender } from './DetailRender';

declare module '@/core/navigation/screens' {
  interface ScreenParams {
    /**
     * The whole records come with the navigation, so this screen requests nothing itself and shows
     * the declaration as the card had it.
     */
    DETAILTSANPHAM: { data: ResearchDeclaration; dataLoaiHinh: ResearchType };
  }
}

/** A declaration to be read, laid out as its type has it. */
export default function DetailSanPham({ route: { params } }: ScreenProps<'DETAILTSANPHAM'>) {
  return (
    <ScreenFrame title={translate('tavlo:Product_details')}>
      <PageScroll contentContainerStyle={{ gap: 0 }}>
        <DetailRender {...params} />
      </PageScroll>
    </ScreenFrame>
  );
}
