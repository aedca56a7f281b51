// Makes the app's picture files from their vector sources: npx tsx scripts/draw-pictures.ts
//
// A source's own width and height are the size of the picture in pixels. Sources borrow the mark, the faces and other
// shared drawings from the folder "parts" by `<use href="../parts/file.svg#id">`, so a browser shows them as they are.
import { mkdirSync, readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

import sharp from 'sharp';

const assets = join(__dirname, '../src/app/assets');
const vectors = join(assets, 'vector');

const FRAME_TIME = 50;
const jpegs = ['config/backgr', 'config/noInternet'];

/** The transforms of the moving things, by id, when the part `t` (0 to 1) of a round has gone by. */
type Pose = (t: number) => Record<string, string>;

const wave = (t: number, rounds = 1) => Math.sin(2 * Math.PI * rounds * t);

const ringing: Pose = (t) => {
  const swing = wave(t, 3) * Math.max(0, 1 - 1.4 * t);
  return { bell: `rotate(${18 * swing} 12 3)`, clapper: `translate(${-2 * swing} 0)` };
};

const flickering: Pose = (t) => ({
  'flame-1': `scale(1 ${1 + 0.15 * wave(t, 2)})`,
  'flame-2': `scale(1 ${1 + 0.15 * wave(t + 0.3, 1)})`,
  'flame-3': `scale(1 ${1 + 0.15 * wave(t + 0.6, 2)})`,
});

const still: Pose = () => ({});

// A still one has two frames all the same: a single picture can't be joined.
const animations: Record<string, { frames: number; pose: Pose }> = {
  'config/bell': { frames: 32, pose: ringing },
  'config/bellAniRed': { frames: 32, pose: ringing },
  'config/bellNoNewRed': { frames: 2, pose: still },
  'config/bellNoNewWhite': { frames: 2, pose: still },
  'config/birthdayCake': {
    frames: 30,
    pose: (t) => ({ ...flickering(t), confetti: `translate(${4 * wave(t)} ${125 * t})` }),
  },
  'config/CAKE': { frames: 20, pose: flickering },
  'config/loadingv2': { frames: 20, pose: (t) => ({ arc: `rotate(${360 * t} 25 25)` }) },
  'config/TagNew': { frames: 20, pose: (t) => ({ twinkle: `scale(${1 + 0.15 * wave(t)})` }) },
  'config/updateApp': {
    frames: 30,
    pose: (t) => ({ arrows: `rotate(${180 * t} 50 50)`, download: `translate(0 ${2.5 * wave(t)})` }),
  },
};

const read = (file: string) => readFileSync(join(vectors, file), 'utf8');
const drawingOf = (svg: string) => svg.slice(svg.indexOf('>') + 1, svg.lastIndexOf('</svg>'));

const parts = readdirSync(join(vectors, 'parts')).map((file) => drawingOf(read(`parts/${file}`)));

/** The renderer opens no second file, so the shared parts go into the drawing itself. */
function compose(name: string) {
  const svg = read(`${name}.svg`).replaceAll(/href="\.\.\/parts\/[^#]+#/g, 'href="#');
  return svg.replace('>', `><defs>${parts.join('')}</defs>`);
}

const pose = (svg: string, transforms: Record<string, string>) =>
  Object.entries(transforms).reduce(
    (drawn, [id, value]) => drawn.replace(`id="${id}"`, `$& transform="${value}"`),
    svg,
  );

function targetOf(name: string) {
  if (name.startsWith('native/')) return name;
  return name.startsWith('icon/') ? name.replace('icon/', 'icon/source/') : `image/source/${name}`;
}

async function draw(name: string) {
  const svg = compose(name);
  const target = join(assets, targetOf(name));
  mkdirSync(dirname(target), { recursive: true });

  const animation = animations[name];
  if (animation) {
    const { frames, pose: poseAt } = animation;
    const drawn = Array.from({ length: frames }, (_, frame) => Buffer.from(pose(svg, poseAt(frame / frames))));
    const delay = drawn.map(() => FRAME_TIME);
    return sharp(drawn, { join: { animated: true } })
      .gif({ delay, loop: 0, colours: 64, dither: 0 })
      .toFile(`${target}.gif`);
  }
  const picture = sharp(Buffer.from(svg));
  if (jpegs.includes(name)) return picture.jpeg({ quality: 85, mozjpeg: true }).toFile(`${target}.jpeg`);
  return picture.png({ palette: true, colours: 128, dither: 0, effort: 10 }).toFile(`${target}.png`);
}

async function main() {
  const names = readdirSync(vectors, { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith('.svg') && !file.startsWith('parts'))
    .map((file) => file.replace('.svg', '').replaceAll('\\', '/'));
  for (const name of names) {
    const { size, width, height } = await draw(name);
    console.log(`${name}: ${width} × ${height}, ${Math.ceil(size / 1024)} kB`);
  }
}

void main();
