import { Text, type TextProps } from '../text/Text';
import { type ParseEntry, textExtraction } from './textExtraction';

export type ParsedTextProps = TextProps & { parse?: readonly ParseEntry[] };

/** A text in which addresses, numbers and whatever else is looked for can have a style and a press of their own. */
export function ParsedText({ parse, children, ...props }: ParsedTextProps) {
  return (
    <Text {...props}>
      {parse && typeof children === 'string'
        ? textExtraction(children, parse).map((part, i) => <Text key={`parsedText-${i}`} {...part} />)
        : children}
    </Text>
  );
}
