import type { TextStyle } from 'react-native';

import { partsOf } from './addresses';
import { lift } from './raised';
import { type HtmlAttributes, type HtmlElement, type HtmlNode, isEmoji, isInline } from './safeHtml';
import { type Around, linkStyleOf, spaceAround, textStyleOf, within } from './tagStyles';

/** A stretch of text in one look, a link, or a small picture. */
export type Run = { text: string; style: TextStyle; href?: string; picture?: HtmlAttributes };

/** A paragraph, or an element that has to be drawn in its own way. */
export type Block = { above: number; below: number; around: Around } & ({ runs: Run[] } | { element: HtmlElement });

/** What stands below one another. Elements that only hold others leave nothing but their look and their distance. */
export function blocksOf(nodes: HtmlNode[], around: Around, isOwn: (element: HtmlElement) => boolean): Block[] {
  const blocks: Block[] = [];
  let line: HtmlNode[] = [];
  const endLine = () => {
    const runs = withoutLastBreak(runsOf(line, around));
    if (runs.length) blocks.push({ runs, around, above: 0, below: 0 });
    line = [];
  };
  for (const node of nodes) {
    if (isInline(node)) {
      line.push(node);
      continue;
    }
    endLine();
    const element = node as HtmlElement;
    const inner = within(element, around);
    const space = spaceAround(element, around);
    const parts: Block[] = isOwn(element)
      ? [{ element, around: inner, above: 0, below: 0 }]
      : blocksOf(element.children, inner, isOwn);
    const [first, last] = [parts[0], parts.at(-1)];
    if (first && last) {
      first.above = Math.max(first.above, space.above);
      last.below = Math.max(last.below, space.below);
    }
    for (const part of parts) blocks.push(part);
  }
  endLine();
  return blocks;
}

/** What a screen reader says of them at one stop. Nothing where one of them can be pressed or is more than a text. */
export function wordsOf(blocks: Block[]): string | undefined {
  const texts = blocks.map((block) =>
    'runs' in block && block.runs.every(({ href }) => !href)
      ? block.runs.map(({ text, picture }) => picture?.alt ?? text).join('')
      : undefined,
  );
  return texts.includes(undefined) ? undefined : texts.join('\n').trim();
}

function runsOf(nodes: HtmlNode[], around: Around, href?: string, before = ''): Run[] {
  const runs: Run[] = [];
  const add = (run: Run) => {
    const last = runs.at(-1);
    if (last && !last.picture && !run.picture && last.href === run.href && isSame(last.style, run.style)) {
      last.text += run.text;
    } else {
      runs.push(run);
    }
  };
  for (const node of nodes) {
    if (typeof node === 'string') {
      for (const part of href ? [{ text: node, href }] : partsOf(node)) {
        const style = part.href && !href ? linkStyleOf(around) : textStyleOf(around);
        const text = around.raised && lift(part.text, around.raised, runs.at(-1)?.text ?? before);
        const isSmaller = around.raised && !text;
        add({
          ...part,
          text: text || part.text,
          style: isSmaller ? { ...style, fontSize: style.fontSize! * 0.75 } : style,
        });
      }
    } else if (node.tag === 'br') {
      add({ text: '\n', href, style: textStyleOf(around) });
    } else if (node.tag === 'img') {
      const { alt = '', ...picture } = node.attributes;
      const style = textStyleOf(around);
      add(
        isEmoji(alt) || !picture.src
          ? { text: alt, href, style }
          : { text: '', href, style, picture: { alt, ...picture } },
      );
    } else {
      const textBefore = runs.at(-1)?.text ?? before;
      runsOf(node.children, within(node, around), node.attributes.href ?? href, textBefore).forEach(add);
    }
  }
  return runs;
}

const isSame = (one: TextStyle, other: TextStyle) => one === other || JSON.stringify(one) === JSON.stringify(other);

/** A break at the end of a line only ends it; one that stands alone is an empty line. Space alone is nothing. */
function withoutLastBreak(runs: Run[]): Run[] {
  const last = runs.at(-1);
  if (!last || runs.every(({ text, picture }) => !picture && /^[ \t]*$/.test(text))) return [];
  last.text = last.text.replace(/\n$/, '');
  return runs.some(({ text, picture }) => picture || text) ? runs : [{ ...last, text: '\u00a0' }];
}
