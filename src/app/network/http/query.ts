// A text field can cut an emoji in half, which has no encoded form.
const encode = (text: string) => encodeURIComponent(text.replace(/[\uD800-\uDFFF]/gu, '\uFFFD'));

/** A value that stays within one segment of a path. The gateway reads the times of a range with their colons. */
export const pathSegment = (value: string | number) => encode(String(value)).replaceAll('%3A', ':');

/** The gateway's own way to write a query: lists as name[0], name[1]; records as JSON; a blank as "+". */
export const queryText = (params: object) =>
  Object.entries(params)
    .filter(([, value]) => value !== null && value !== undefined)
    .flatMap(([name, value]: [string, unknown]) =>
      Array.isArray(value) ? value.map((element, index) => pair(`${name}[${index}]`, element)) : pair(name, value),
    )
    .join('&');

const pair = (name: string, value: unknown) => `${queryPart(name)}=${queryPart(textOf(value))}`;

const READABLE: Record<string, string> = { '%3A': ':', '%24': '$', '%2C': ',', '%20': '+' };
const queryPart = (text: string) => encode(text).replace(/%(3A|24|2C|20)/g, (escape) => READABLE[escape] ?? escape);

// JSON writes a date as it should stand here, but in quotes.
const textOf = (value: unknown) =>
  typeof value === 'string' ? value : JSON.stringify(value ?? null).replace(/^"|"$/g, '');
