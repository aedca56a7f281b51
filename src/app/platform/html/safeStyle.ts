import { processColor, type TextStyle } from 'react-native';

/** The rules of a style attribute by name. */
export type Css = Record<string, string>;

export function readCss(text = ''): Css {
  const css: Css = {};
  for (const rule of text.toLowerCase().split(';')) {
    // No colon gives -1 and an empty name 0; both are skipped. Of rules with the same name the
    // last wins.
    const colon = rule.indexOf(':');
    const value = rule.slice(colon + 1).replace('!important', '');
    if (colon > 0) css[rule.slice(0, colon).trim()] = value.trim();
  }
  return css;
}

/**
 * Built before isColor and oneOf below have a value, so only functions that run later may name
 * those two.
 */
const checks: Record<string, (value: string) => TextStyle | undefined> = {
  color: (value) => (isColor(value) ? { color: value } : undefined),
  'background-color': groundOf,
  background: groundOf,
  'text-align': (value) => oneOf(value, ['left', 'center', 'right', 'justify'], (textAlign) => ({ textAlign })),
  'text-transform': (value) => oneOf(value, ['uppercase', 'none'], (textTransform) => ({ textTransform })),
  'font-weight': (value) => {
    if (/^(bold|bolder|[6-9]00)$/.test(value)) return { fontWeight: 'bold' };
    return /^(normal|lighter|[1-5]00)$/.test(value) ? { fontWeight: 'normal' } : undefined;
  },
  'font-style': (value) => oneOf(value, ['italic', 'normal'], (fontStyle) => ({ fontStyle })),
  'font-size': (value) => {
    const fontSize = pixelsOf(value);
    return fontSize ? { fontSize } : undefined;
  },
  'text-decoration': (value) => {
    const line = value.split(' ')[0]!;
    return oneOf(line, ['underline', 'line-through', 'none'], (textDecorationLine) => ({ textDecorationLine }));
  },
  'margin-left': indentOf,
  'padding-left': indentOf,
};

/** Office programs write the same style at each cell. */
const checked = new WeakMap<Css, TextStyle>();

/** Harmless looks only. Sizes are the author's own pixels. */
export function checkStyle(css: Css): TextStyle {
  // Found by the object, not its content. Callers share the result, so neither it nor css may be
  // changed afterwards.
  const known = checked.get(css);
  if (known) return known;
  const style: TextStyle = {};
  checked.set(css, style);
  for (const [name, value] of Object.entries(css)) {
    // A rule named "constructor" would otherwise find what objects inherit.
    if (Object.hasOwn(checks, name)) Object.assign(style, checks[name]?.(value));
  }
  return style;
}

const units: Record<string, number> = { px: 1, pt: 4 / 3, in: 96, cm: 38, em: 16, rem: 16, '%': 0.16 };

/**
 * "12pt" gives 12 * 4 / 3 = 16. A bare number or a minus sign gives undefined.
 */
export function pixelsOf(value = '') {
  const [, number, unit = ''] = /^([\d.]+)(px|pt|in|cm|r?em|%)$/.exec(value) ?? [];
  return number ? Number(number) * units[unit]! : undefined;
}

/** One of the colours in "#369 url(…) no-repeat" or of a gradient. */
function groundOf(value: string): TextStyle | undefined {
  // Addresses go first, or a word in one could pass for a colour. "linear-gradient(red, blue)"
  // gives red, the first match.
  const words = value.replace(/url\([^)]*\)?/g, '').match(/#[\da-f]+|(rgb|hsl)a?\([^)]*\)|[a-z]+/g);
  const backgroundColor = words?.find(isColor);
  return backgroundColor ? { backgroundColor } : undefined;
}

function indentOf(value: string): TextStyle | undefined {
  // 36pt makes 48 and indents; 10px stays below 16 and doesn't.
  const indent = value.endsWith('%') ? undefined : pixelsOf(value);
  return indent && indent >= 16 ? { paddingLeft: indent } : undefined;
}

const isColor = (value: string) => typeof processColor(value) === 'number';

const oneOf = <Value extends string>(value: string, allowed: Value[], style: (value: Value) => TextStyle) =>
  allowed.includes(value as Value) ? style(value as Value) : undefined;
