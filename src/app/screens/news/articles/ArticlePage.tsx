import type { ReactNode } from 'react';

import { RenderHTMLCustome } from '@/common/components/html/RenderHTMLCustome';
import { PageScroll } from '@/common/components/screen/PageScroll';

type Props = Parameters<typeof RenderHTMLCustome>[0] & { /** Below the article. */ children?: ReactNode };

/** An article to read, from its head to its end. */
export const ArticlePage = ({ children, ...article }: Props) => (
  <PageScroll bounces={false} contentContainerStyle={{ paddingHorizontal: 0, paddingTop: 0 }}>
    <RenderHTMLCustome {...article} />
    {children}
  </PageScroll>
);
