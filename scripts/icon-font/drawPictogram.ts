import { readFileSync } from 'node:fs';

import loadPathKit, { type Path } from 'pathkit-wasm';

import { ownDrawings } from './ownDrawings';

type LineIcons = Record<string, [element: 'path', attributes: { d: string }][]>;

export const EM = 1024;
const LINE_WIDTH = EM / 16;

// Line icons are drawn on 24 units and fill 18 of them, from 3 to 21. In the font they grow to 20.
const UNIT = EM / 24;
const DRAWN_SIZE = 18;

type Place = { x: number; y: number; size: number };
const whole: Place = { x: 12, y: 12, size: 20 };
const inside: Place = { x: 12, y: 12, size: 10.5 };
const corner: Place = { x: 18.3, y: 18.3, size: 7.2 };
// What a mark stands on is cleared, a little outwards: no crumb is left in the corner.
const cleared: Place = { x: 19, y: 19, size: 1 };
const initials: Place[] = [
  { x: 8.7, y: 12, size: 7.4 },
  { x: 15.3, y: 12, size: 7.4 },
];

const SLASH = 'M21 3L3 21';
const DOT = 'M12 12h.01';

/**
 * Draws a pictogram as filled shapes, on an em that counts downwards. It is the name of a line icon, alone or with one
 * of these: "plane in square", "wallet with plus" (in the lower right corner), "camera struck". Two capitals are
 * initials.
 */
export async function createPictogramDrawer() {
  const lineIcons: LineIcons = JSON.parse(
    readFileSync(require.resolve('@tabler/icons/tabler-nodes-outline.json'), 'utf8'),
  );
  const kit = await loadPathKit({ wasmBinary: readFileSync(require.resolve('pathkit-wasm/bin/pathkit.wasm')) });

  function stroke(data: string, { x, y, size }: Place, width = LINE_WIDTH) {
    const path = kit.FromSVGString(data);
    const scale = (size / DRAWN_SIZE) * UNIT;
    path?.transform(scale, 0, x * UNIT - 12 * scale, 0, scale, y * UNIT - 12 * scale, 0, 0, 1);
    if (!path?.stroke({ width, cap: kit.StrokeCap.ROUND, join: kit.StrokeJoin.ROUND }) || !path.simplify())
      throw new Error(`No outline for ${data}`);
    return path;
  }

  const linesOf = (name: string): string[] => {
    if (name.startsWith('M')) return [name];
    const lines = ownDrawings[name]?.flatMap(linesOf) ?? lineIcons[name]?.map(([, { d }]) => d);
    if (!lines) throw new Error(`No line icon is called ${name}`);
    return lines;
  };

  const draw = (name: string, place = whole): Path[] =>
    /^[A-Z]{2}$/.test(name)
      ? initials.flatMap((letter, i) => draw(`letter-${name.charAt(i).toLowerCase()}`, letter))
      : linesOf(name).map((line) => stroke(line, place));

  function cut(paths: Path[], hole: Path) {
    for (const path of paths) if (!path.op(hole, kit.PathOp.DIFFERENCE)) throw new Error('No hole could be cut');
    return paths;
  }

  function drawPictogram(pictogram: string): Path[] {
    const [name = '', relation, other = ''] = pictogram.split(' ');
    if (relation === 'in') return [...draw(`${other}-frame`), ...draw(name, inside)];
    if (relation === 'with') return [...cut(draw(name), stroke(DOT, cleared, 10.5 * UNIT)), ...draw(other, corner)];
    if (relation === 'struck')
      return [...cut(draw(name), stroke(SLASH, whole, 3.4 * LINE_WIDTH)), stroke(SLASH, whole)];
    if (relation) throw new Error(`No way to draw "${pictogram}"`);
    return draw(name);
  }

  return drawPictogram;
}
