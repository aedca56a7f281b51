import { openOutside } from '@/core/utils/showLink';
import { hasAddress, partsOf, type TextPart } from '@/platform/html/addresses';
import { Link, Text, type TextProps } from '@/platform/kit/Text';

type Props = Omit<TextProps, 'children'> & { children?: string | number | null };

/** What somebody wrote, without HTML: it can be copied, and the addresses in it open outside the app. */
export function WrittenText({ children, ...props }: Props) {
  const text = String(children ?? '');
  return (
    <Text selectable {...props}>
      {hasAddress(text) ? partsOf(text).map((part, index) => <Part key={index} {...part} />) : text}
    </Text>
  );
}

const Part = ({ text, href }: TextPart) => (href ? <Link onPress={() => void openOutside(href)}>{text}</Link> : text);
