/*
 * Shows a web site post that the route already carries, so nothing is loaded here.
 */
import { useEffect } from 'react';

import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { MixPanelEvent, trackEvent } from '@/core/analytics/analytics';
import { translate } from '@/core/i18n/translate';
import type { ScreenProps } from '@/core/navigation/screens';

import { ArticlePage } from './ArticlePage';

/** A post of the public web site. */
export default function ChiTietTinTucV2({ route: { params } }: ScreenProps<'CHITIETTINTUCV2'>) {
  // The fields below are read with optional chaining, so a post without a title or content still
  // opens the page.
  const post = params.content;
  // The empty list of dependencies tracks one view for each opening, however often the page is
  // drawn.
  useEffect(() => trackEvent(MixPanelEvent.XEM_TIN_TUC), []);
  return (
    <ScreenFrame title={translate('tavlo:Detail_t')}>
      <ArticlePage title={post?.title?.rendered} time={post?.date} content={post?.content?.rendered} />
    </ScreenFrame>
  );
}
