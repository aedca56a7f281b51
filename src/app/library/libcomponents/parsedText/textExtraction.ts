import type { ReactNode } from 'react';

import type { TextProps } from '../text/Text';

export const PATTERNS = {
  url: /(https?:\/\/|www\.)[-a-zA-Z0-9@:%._+~#=]{1,256}\.(xn--)?[a-z0-9-]{2,20}\b([-a-zA-Z0-9@:%_+[\],.~#?&/=]*[-a-zA-Z0-9@:%_+\]~#?&/=])*/i,
  phone: /[+]?[(]?[0-9]{3}[)]?[-\s.]?[0-9]{3}[-\s.]?[0-9]{4,7}/,
  email: /\S+@\S+\.\S+/,
};

/** Gets what matched, with the pattern's groups, and where it stood in the text after the match before it. */
type MatchHandler = (match: RegExpExecArray, index: number) => void;

export type ParseEntry = Omit<TextProps, 'onPress' | 'onLongPress' | 'children'> & {
  /** A ready-made pattern; goes before `pattern`. */
  type?: keyof typeof PATTERNS;
  pattern?: RegExp;
  onPress?: MatchHandler;
  onLongPress?: MatchHandler;
  /** What to show in place of the match. */
  renderText?: (match: RegExpExecArray) => ReactNode;
};

export type TextPart = Omit<TextProps, 'children'> & { children: ReactNode };

/** Splits a text into what the entries match and what is left between. An earlier entry takes its matches first. */
export function textExtraction(text = '', entries: readonly ParseEntry[]): TextPart[] {
  const split = (parts: (string | TextPart)[], entry: ParseEntry) =>
    parts.flatMap((part) => (typeof part === 'string' ? splitOne(part, entry) : [part]));
  return entries
    .reduce(split, [text])
    .map((part) => (typeof part === 'string' ? { children: part } : part))
    .filter(({ children }) => children != null && children !== '');
}

function splitOne(text: string, entry: ParseEntry): (string | TextPart)[] {
  const pattern = (entry.type && PATTERNS[entry.type]) ?? entry.pattern;
  // One that matches nothing at all would go on matching for ever.
  if (!pattern || ''.search(pattern) === 0) return [text];

  const parts: (string | TextPart)[] = [];
  let rest = text;
  for (;;) {
    pattern.lastIndex = 0;
    const match = pattern.exec(rest);
    if (!match?.[0]) return [...parts, rest];
    parts.push(rest.slice(0, match.index), partOf(match, entry));
    rest = rest.slice(match.index + match[0].length);
  }
}

function partOf(match: RegExpExecArray, entry: ParseEntry): TextPart {
  const { type: _type, pattern: _pattern, renderText, onPress, onLongPress, ...rest } = entry;
  return {
    ...rest,
    onPress: onPress && (() => onPress(match, match.index)),
    onLongPress: onLongPress && (() => onLongPress(match, match.index)),
    children: renderText ? renderText(match) : match[0],
  };
}
