/*
 * Registers the `DETAILNOTI` route and shows the notice it was given. Nothing is loaded here:
 * title, time, HTML and sender come from the `item` param, so the caller has to pass the whole
 * record and not just an id.
 */
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { translate } from '@/core/i18n/translate';
import type { ScreenProps } from '@/core/navigation/screens';
import type { ClassNotice } from '@/network/records/classNotices';

import { ArticlePage } from '../articles/ArticlePage';

declare module '@/core/navigation/screens' {
  interface ScreenParams {
    DETAILNOTI: { item: ClassNotice };
  }
}

/** A notice of the older class service. */
export default function DetailNoti({ route: { params } }: ScreenProps<'DETAILNOTI'>) {
  const { title, createdAt, htmlContent, senderName } = params.item;
  return (
    <ScreenFrame title={translate('tavlo:Detail_t')}>
      <ArticlePage title={title} time={createdAt} content={htmlContent} nguoiGui={senderName} />
    </ScreenFrame>
  );
}
