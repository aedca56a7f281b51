// Makes the icon font and its description from the line icons: npx tsx scripts/icon-font/build.ts
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import svg2ttf from 'svg2ttf';

import { glyphCodes } from '../../src/app/icons/glyphs';
import { contoursOf, toPathData } from './contours';
import { describe, type Glyph } from './describe';
import { createPictogramDrawer, EM } from './drawPictogram';
import { pictograms } from './pictograms';

const target = join(__dirname, '../../generated');
/**
 * A sixteenth of the em lies below the baseline: with an em of 1024 that is 64, so the ascent is
 * 960 and the descent -64.
 */
const BASELINE = EM / 16;

async function build() {
  const drawPictogram = await createPictogramDrawer();
  const glyphs: Glyph[] = [];
  let fontGlyphs = '';
  for (const [name, code] of glyphCodes) {
    const shapes = drawPictogram(pictograms[name]);
    // The description counts downwards like the drawing, so its paths must be taken before the
    // loop below flips the shapes in place. Shapes without contours give an empty string and are
    // dropped.
    const paths = shapes.map((shape) => toPathData(contoursOf(shape))).filter(Boolean);
    glyphs.push({ name, code, paths });
    // A font counts upwards from its baseline.
    for (const shape of shapes) shape.transform(1, 0, 0, 0, -1, EM - BASELINE, 0, 0, 1);
    // Read afresh from the flipped shapes, where y has become 960 - y: the top, 0, is now 960 and
    // the bottom, 1024, is -64. Mirroring also reverses the winding, which contoursOf sets right
    // again.
    const outline = shapes.map((shape) => toPathData(contoursOf(shape))).join('');
    fontGlyphs += `<glyph glyph-name="${name}" unicode="&#${code};" d="${outline}"/>`;
  }

  const font = svg2ttf(
    `<svg xmlns="http://www.w3.org/2000/svg"><defs><font id="icons" horiz-adv-x="${EM}">
      <font-face font-family="icons" units-per-em="${EM}" ascent="${EM - BASELINE}" descent="${-BASELINE}"/>
      <missing-glyph/>${fontGlyphs}</font></defs></svg>`,
    {
      version: '1.0',
      ts: 0,
      description: 'The icons of VUXA Tavlo',
      url: 'https://tabler.io/icons',
      // The line icons ask that their notice goes wherever they go.
      copyright: readFileSync(require.resolve('@tabler/icons/package.json').replace('package.json', 'LICENSE'), 'utf8'),
    },
  );
  mkdirSync(target, { recursive: true });
  // Nothing is written until all glyphs are drawn, so a pictogram that can't be drawn leaves the
  // earlier pair of files as it was.
  writeFileSync(join(target, 'icons.json'), JSON.stringify(describe(glyphs)));
  writeFileSync(join(target, 'icons.ttf'), font.buffer);
}

// Setting the exit code, not exiting at once, lets the message be written out and still tells the
// caller of the failure.
build().catch((error) => {
  console.error(error);
  process.exitCode = 1;
});
