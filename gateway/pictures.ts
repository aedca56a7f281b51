/**
 * Pictures for news, people and events: /pictures/<kind>/<any text>.png. The text picks the colours, so that
 * every record has a picture of its own and keeps it.
 */
export const picture = (origin: string, kind: keyof typeof scenes, name: string) =>
  `${origin}/pictures/${kind}/${encodeURIComponent(name)}.png`;

/** Who somebody is shows in the hair alone; a long one also falls behind the head. */
const bust = (hue: number, longHair = '') => `
  <rect width="400" height="400" fill="hsl(${hue} 55% 85%)"/>
  <path d="${longHair}" fill="hsl(20 30% 18%)"/>
  <path d="M60 400 Q70 290 200 290 T340 400z" fill="hsl(${hue} 50% 40%)"/>
  <rect x="172" y="230" width="56" height="76" rx="26" fill="hsl(25 52% 74%)"/>
  <circle cx="200" cy="175" r="78" fill="hsl(25 60% 80%)"/>
  <path d="M118 180 Q110 80 200 80 T282 180 Q260 130 200 132 T118 180z" fill="hsl(20 30% 18%)"/>`;

/**
 * `size` is the width and height of the drawing's coordinate system, which `draw` has to fill. The
 * hue it receives is a whole number from 0 to 359.
 */
type Scene = { size: [number, number]; draw: (hue: number) => string };

/**
 * The keys are the kinds that a path may name. `satisfies` checks each scene yet keeps the exact
 * keys, so `picture` accepts no other kind.
 */
const scenes = {
  campus: {
    size: [960, 540],
    // The hue also moves the sun, from x 200 to 559, so it stays within the width of 960. Sums
    // such as hue + 40 may pass 360, as hsl angles wrap around.
    draw: (hue) => `
      <rect width="960" height="540" fill="hsl(${hue} 60% 82%)"/>
      <circle cx="${200 + hue}" cy="150" r="64" fill="hsl(${hue + 40} 90% 94%)"/>
      <path d="M0 400 Q240 300 480 390 T960 360 V540 H0z" fill="hsl(${hue + 20} 40% 62%)"/>
      <path d="M300 250 L480 170 L660 250z" fill="hsl(${hue} 45% 35%)"/>
      <rect x="320" y="250" width="320" height="180" fill="hsl(${hue} 30% 96%)"/>
      ${[350, 420, 490, 560].map((x) => `<rect x="${x}" y="270" width="40" height="140" rx="20" fill="hsl(${hue} 45% 55%)"/>`).join('')}
      <path d="M0 460 Q480 400 960 470 V540 H0z" fill="hsl(${hue + 20} 40% 42%)"/>`,
  },
  library: {
    size: [960, 540],
    // Heights and colours come from remainders, not from chance, so a shelf looks the same at each
    // drawing. A book is 90 to 129 high and stands on the board at y + 130: the first one on the
    // top shelf has 90 + 60 % 40 = 110 and so starts at y 80.
    draw: (hue) => `
      <rect width="960" height="540" fill="hsl(${hue} 35% 88%)"/>
      ${[60, 220, 380]
        .map(
          (y) =>
            `${Array.from({ length: 26 }, (_, i) => {
              const height = 90 + ((i * 37 + y) % 40);
              return `<rect x="${40 + i * 34}" y="${y + 130 - height}" width="28" height="${height}" rx="3" fill="hsl(${hue + ((i * 47 + y) % 90)} 45% ${38 + ((i * 13) % 30)}%)"/>`;
            }).join('')}<rect x="20" y="${y + 130}" width="920" height="14" fill="hsl(25 35% 38%)"/>`,
        )
        .join('')}`,
  },
  lab: {
    size: [960, 540],
    // The index varies the three screens: each next curve starts 20 higher and has its colour
    // turned by another 60 degrees.
    draw: (hue) => `
      <rect width="960" height="540" fill="hsl(${hue} 40% 90%)"/>
      <rect y="400" width="960" height="140" fill="hsl(${hue} 25% 42%)"/>
      ${[110, 380, 650]
        .map(
          (x, i) => `<rect x="${x}" y="180" width="210" height="140" rx="10" fill="hsl(${hue} 30% 20%)"/>
      <path d="M${x + 20} ${290 - i * 20} l40 -40 l40 ${20 + i * 12} l40 -60 l50 30" fill="none" stroke="hsl(${hue + 60 * i} 80% 65%)" stroke-width="7"/>
      <path d="M${x + 90} 320 h30 v50 h40 v16 h-110 v-16 h40z" fill="hsl(${hue} 20% 30%)"/>`,
        )
        .join('')}`,
  },
  match: {
    size: [960, 540],
    // Only the stand and the ball's place follow the hue; the grass stays green. Four lighter
    // stripes of 137 leave the darker ground showing between them, seven stripes in all across the
    // field.
    draw: (hue) => `
      <rect width="960" height="540" fill="hsl(200 60% 86%)"/>
      <rect y="130" width="960" height="70" fill="hsl(${hue} 40% 55%)"/>
      <rect y="200" width="960" height="340" fill="hsl(125 38% 45%)"/>
      ${[0, 2, 4, 6].map((i) => `<rect x="${i * 137}" y="200" width="137" height="340" fill="hsl(125 38% 49%)"/>`).join('')}
      <g fill="none" stroke="white" stroke-width="6"><path d="M480 200 V540"/><circle cx="480" cy="370" r="80"/><path d="M0 270 H150 V470 H0 M960 270 H810 V470 H960"/></g>
      <circle cx="${300 + hue}" cy="330" r="15" fill="white"/>`,
  },
  stage: {
    size: [960, 540],
    // Seventeen heads, 60 apart, reach from edge to edge, and the remainder by 3 sets them at
    // heights 470, 484 and 498.
    draw: (hue) => `
      <rect width="960" height="540" fill="hsl(${hue} 45% 22%)"/>
      <path d="M200 0 L60 400 H420z M760 0 L540 400 H900z" fill="hsl(${hue + 30} 90% 75%)" opacity=".35"/>
      <rect x="140" y="360" width="680" height="50" fill="hsl(${hue} 40% 40%)"/>
      <rect x="300" y="120" width="360" height="170" rx="8" fill="hsl(${hue} 60% 85%)"/>
      ${Array.from({ length: 17 }, (_, i) => `<circle cx="${i * 60}" cy="${470 + (i % 3) * 14}" r="30" fill="hsl(${hue} 30% 12%)"/>`).join('')}`,
  },
  man: { size: [400, 400], draw: (hue) => bust(hue) },
  woman: {
    size: [400, 400],
    draw: (hue) => bust(hue, 'M112 190 Q104 70 200 70 T288 190 V300 Q262 322 240 290 H160 Q138 322 112 300z'),
  },
  // Looks like the QR code of a transfer, but no bank reads it.
  payment: {
    size: [290, 290],
    // Works on a grid of 29 by 29 cells, each 10 units wide, which fills the 290 units of the
    // size.
    draw: (hue) => {
      const square = (x: number, y: number, size: number, colour = 'black') =>
        `<rect x="${x * 10}" y="${y * 10}" width="${size * 10}" height="${size * 10}" fill="${colour}"/>`;
      // Each square covers the middle of the one before, so the order makes the rings. The white
      // one of 9 cells also clears a border around the black one of 7.
      const corner = (x: number, y: number) =>
        square(x, y, 9, 'white') + square(x + 1, y + 1, 7) + square(x + 2, y + 2, 5, 'white') + square(x + 3, y + 3, 3);
      // The product wraps to a signed 32-bit number, and its sign decides whether a cell is black,
      // so one hue gives one pattern. The cells run from 2 to 26 both ways: index 26 is column 1,
      // row 1 and lands at 3, 3.
      const dots = Array.from({ length: 25 * 25 }, (_, index) =>
        Math.imul(index ** 2 + hue, 0x9e3779b1) > 0 ? square(2 + (index % 25), 2 + Math.floor(index / 25), 1) : '',
      );
      // The corners come last because they must paint over the dots beneath them.
      return square(0, 0, 29, 'white') + dots.join('') + corner(1, 1) + corner(19, 1) + corner(1, 19);
    },
  },
} satisfies Record<string, Scene>;

/**
 * Gives undefined for a kind that has no scene, before any drawing is done.
 */
export async function drawPicture(path: string): Promise<File | undefined> {
  // The path starts with a slash, so the first two pieces are an empty one and "pictures". The
  // name keeps its extension, which therefore counts towards the hue.
  const [, , kind, name = ''] = path.split('/');
  const scene = (scenes as Record<string, Scene>)[kind ?? ''];
  if (!scene) return undefined;
  // Folds the UTF-8 bytes into a hue, taking the remainder at each step to keep the sum small. A
  // name of just "A" (65) gives (7 * 31 + 65) % 360 = 282; no name at all gives 7.
  const hue = Buffer.from(name).reduce((sum, byte) => (sum * 31 + byte) % 360, 7);
  const [width, height] = scene.size;
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">${scene.draw(hue)}</svg>`;
  // Loaded on demand, so the image library costs nothing until the first picture is drawn.
  const { default: sharp } = await import('sharp');
  const png = await sharp(Buffer.from(svg)).png().toBuffer();
  return new File([new Uint8Array(png)], 'picture.png', { type: 'image/png' });
}
