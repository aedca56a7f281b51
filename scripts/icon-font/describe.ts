import { EM } from './drawPictogram';

export type Glyph = { name: string; code: number; paths: string[] };

/** The font as icon editors read and write it: a "selection" of drawings with their names and code points. */
export const describe = (glyphs: Glyph[]) => ({
  IcoMoonType: 'selection',
  icons: glyphs.map(describeGlyph),
  height: EM,
  metadata: { name: 'icons' },
  preferences: {
    showGlyphs: true,
    showQuickUse: true,
    showQuickUse2: true,
    showSVGs: true,
    fontPref: {
      prefix: 'icon-',
      metadata: { fontFamily: 'icons', majorVersion: 1, minorVersion: 0 },
      metrics: { emSize: EM, baseline: 6.25, whitespace: 50 },
      embed: false,
    },
    imagePref: {
      prefix: 'icon-',
      png: true,
      useClassSelector: true,
      color: 0,
      bgColor: 0xffffff,
      classSelector: '.icon',
    },
    historySize: 50,
    showCodes: true,
    gridSize: 16,
  },
});

function describeGlyph({ name, code, paths }: Glyph, index: number, { length }: Glyph[]) {
  const plain = paths.map(() => ({}));
  return {
    icon: {
      paths,
      attrs: plain,
      isMulticolor: false,
      isMulticolor2: false,
      grid: 0,
      tags: [name],
      colorPermutations: { '25525525514145501': plain },
    },
    attrs: plain,
    // Editors sort by the order; the numbers between the third glyph and the fourth are not in use.
    properties: { order: index + (index < 3 ? 1038 : 1053), id: length - 1 - index, name, prevSize: 32, code },
    setIdx: 1,
    setId: 1,
    iconIdx: index,
  };
}
