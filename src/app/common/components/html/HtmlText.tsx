import { useMemo } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

import { ThemeResources } from '@/core/theme/resources';
import { showImage } from '@/core/utils/interaction';
import { openOutside } from '@/core/utils/showLink';
import { WIDTH } from '@/core/utils/sizing';
import { HtmlView } from '@/platform/HtmlView';

type Props = {
  html: string;
  width?: number;
  /** For what is read at length: larger and darker letters. */
  isArticle?: boolean;
  style?: StyleProp<TextStyle>;
};

/** Draws all HTML that lecturers, the web site or records hold: it runs nothing and opens links outside the app. */
export function HtmlText({ html, width = WIDTH(343), isArticle = false, style }: Props) {
  const baseStyle = useMemo(() => [text, isArticle && article, style], [isArticle, style]);
  return (
    <HtmlView
      html={html}
      contentWidth={width}
      baseStyle={baseStyle}
      tagStyles={isArticle ? articleTags : undefined}
      onLinkPress={openLink}
      onPicturePress={openPicture}
    />
  );
}

const openLink = (address: string) => void openOutside(address);
const openPicture = (address: string) => showImage([{ source: { uri: address }, title: '' }]);

const text: TextStyle = {
  fontFamily: ThemeResources.fonts.BeVietnamProRegular,
  fontSize: 14,
  lineHeight: 24,
  color: ThemeResources.colors.grayText,
};

const article: TextStyle = { fontSize: 16, lineHeight: 26, color: ThemeResources.colors.textBlack };

const cell: TextStyle = { fontSize: 14, lineHeight: 20 };

/** Headings are smaller than the title, and tables hold more when their letters are. */
const articleTags: Record<string, TextStyle> = {
  h1: { fontSize: 20, lineHeight: 28 },
  h2: { fontSize: 19, lineHeight: 27 },
  h3: { fontSize: 17, lineHeight: 26 },
  td: cell,
  th: cell,
};
