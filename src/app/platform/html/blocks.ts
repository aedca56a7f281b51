import { type HtmlElement, type HtmlNode, isInline } from './safeHtml';

export type Line = HtmlNode[];

/** Every run of inline nodes becomes one line of text; what can't stand in a line stands alone. */
export function splitBlocks(nodes: HtmlNode[]): (HtmlElement | Line)[] {
  const blocks: (HtmlElement | Line)[] = [];
  let line: Line = [];
  const endLine = () => {
    if (line.some((node) => typeof node !== 'string' || node.trim())) blocks.push(withoutLastBreak(line));
    line = [];
  };
  for (const node of nodes) {
    if (isInline(node)) {
      line.push(node);
    } else {
      endLine();
      blocks.push(node as HtmlElement);
    }
  }
  endLine();
  return blocks;
}

/** A break at the end of a line only ends it; one that stands alone is an empty line. */
function withoutLastBreak(line: Line): Line {
  const last = line.at(-1);
  if (typeof last === 'string' || last?.tag !== 'br') return line;
  return line.length > 1 ? line.slice(0, -1) : ['\u00a0'];
}
