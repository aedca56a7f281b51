/*
 * Checks the generated font against the app's table of glyph codes by reading the font's bytes
 * directly. The helpers follow offsets from the table directory to the character map and on to the
 * outline positions. Both generated files must exist before the test runs.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import { glyphCodes } from '../../src/app/icons/glyphs';
import type { describe as describeFont } from './describe';

const generated = join(__dirname, '../../generated');
const font = readFileSync(join(generated, 'icons.ttf'));

const long = (at: number) => font.readUInt32BE(at);
const short = (at: number) => font.readUInt16BE(at);
const list = <Item>(count: number, item: (index: number) => Item) => Array.from({ length: count }, (_, i) => item(i));

/** The codes of all characters that the font draws with an outline. */
function drawnCodes() {
  // The directory begins at byte 12 with 16 bytes a table: the tag comes first, the table's offset
  // 8 bytes later.
  const starts = new Map(
    list(short(4), (i) => [font.toString('latin1', 12 + 16 * i, 16 + 16 * i), long(20 + 16 * i)] as const),
  );
  const [cmap = 0, head = 0, loca = 0] = ['cmap', 'head', 'loca'].map((name) => starts.get(name));
  const outlineAt = short(head + 50)
    ? (glyph: number) => long(loca + 4 * glyph)
    : (glyph: number) => short(loca + 2 * glyph);

  // The table that lists runs of characters: first code, last code, first glyph.
  const runs = list(short(cmap + 2), (i) => cmap + long(cmap + 8 + 8 * i)).find((start) => short(start) === 12) ?? 0;
  // A run of codes 65 to 67 whose first glyph is 3 gives 65→3, 66→4 and 67→5. A glyph without an
  // outline starts where the next one does, so it is filtered out.
  return list(long(runs + 12), (i) => runs + 16 + 12 * i)
    .flatMap((run) => list(long(run + 4) - long(run) + 1, (i) => ({ code: long(run) + i, glyph: long(run + 8) + i })))
    .filter(({ glyph }) => outlineAt(glyph + 1) > outlineAt(glyph))
    .map(({ code }) => code);
}

test('the font draws the glyphs of its description under the codes that the app uses', () => {
  const { icons }: ReturnType<typeof describeFont> = JSON.parse(readFileSync(join(generated, 'icons.json'), 'utf8'));
  expect(icons.map(({ properties }) => [properties.name, properties.code])).toEqual([...glyphCodes]);
  // Order counts here: runs are sorted by code, so glyphCodes has to list its codes in ascending
  // order.
  expect(drawnCodes()).toEqual([...glyphCodes.values()]);
});
