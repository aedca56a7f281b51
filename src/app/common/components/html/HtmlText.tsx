import type { StyleProp, TextStyle } from 'react-native';

import { ThemeResources } from '@/core/theme/resources';
import { showLink } from '@/core/utils/showLink';
import { WIDTH } from '@/core/utils/sizing';
import { HtmlView } from '@/platform/HtmlView';

type Props = { html: string; width?: number; style?: StyleProp<TextStyle> };

/** All HTML that lecturers, the web site or records hold is drawn by this: it runs nothing and opens links as files do. */
export function HtmlText({ html, width = WIDTH(343), style }: Props) {
  return <HtmlView html={html} contentWidth={width} baseStyle={[text, style]} onLinkPress={openLink} />;
}

const openLink = (address: string) => showLink(address);

const text: TextStyle = {
  fontFamily: ThemeResources.fonts.BeVietnamProRegular,
  fontSize: 14,
  lineHeight: 24,
  color: ThemeResources.colors.grayText,
};
