import type { HtmlElement, HtmlNode } from './safeHtml';

const bullets: Record<string, string> = { disc: '•', circle: '◦', square: '▪', none: '' };
const romans = { m: 1000, cm: 900, d: 500, cd: 400, c: 100, xc: 90, l: 50, xl: 40, x: 10, ix: 9, v: 5, iv: 4, i: 1 };

/** The items of a list with what stands before each: its number as the list writes it, or a bullet. */
export function itemsOf({ attributes, children }: HtmlElement, usual: string) {
  let number = (attributes.start ?? 1) - 1;
  return children.flatMap((node): { item?: HtmlElement; mark: string; nodes: HtmlNode[] }[] => {
    // What stands between the items, such as a list within the list, belongs to the one above.
    if (typeof node === 'string' || node.tag !== 'li') {
      return typeof node === 'string' && !node.trim() ? [] : [{ mark: '', nodes: [node] }];
    }
    number = node.attributes.value ?? number + 1;
    const type = node.attributes.type ?? attributes.type ?? usual;
    return [{ item: node, mark: markOf(type, number), nodes: node.children }];
  });
}

function markOf(type: string, number: number) {
  if (type in bullets) return bullets[type]!;
  const small =
    type === '1' || number < 1 ? String(number) : type.toLowerCase() === 'a' ? lettersOf(number) : romanOf(number);
  return `${/[AI]/.test(type) ? small.toUpperCase() : small}.`;
}

const lettersOf = (number: number): string =>
  number ? lettersOf(Math.floor((number - 1) / 26)) + String.fromCharCode(97 + ((number - 1) % 26)) : '';

function romanOf(number: number) {
  let [text, left] = ['', number];
  for (const [sign, worth] of Object.entries(romans)) {
    text += sign.repeat(Math.floor(left / worth));
    left %= worth;
  }
  return text;
}
