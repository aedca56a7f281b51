import type { Path } from 'pathkit-wasm';

type Point = [x: number, y: number];
/** A curve has two control points, a straight line none. */
type Step = { controls: Point[]; to: Point };
type Contour = { start: Point; steps: Step[] };

const MOVE = 0;
const LINE = 1;
const CLOSE = 5;

const PINHOLE = 40;

const isOdd = ({ length }: unknown[]) => length % 2 === 1;
const round = ([x, y]: Point): Point => [Math.round(x), Math.round(y)];
const between = (a: Point, b: Point, part: number): Point => [a[0] + (b[0] - a[0]) * part, a[1] + (b[1] - a[1]) * part];

/** The closed outlines of a path, wound so that every way of filling gives the same picture. */
export function contoursOf(path: Path): Contour[] {
  const contours: Contour[] = [];
  let at: Point = [0, 0];
  for (const [verb, ...numbers] of path.toCmds()) {
    if (verb === CLOSE) continue;
    const [x = 0, y = 0, endX = x, endY = y, weight = 1] = numbers;
    const to: Point = [endX, endY];
    if (verb === MOVE) contours.push({ start: to, steps: [] });
    else {
      // One bend, pulled by its weight: an arc or a parabola. Its twin with two control points lies this far along.
      const reach = (4 * weight) / (3 * (1 + weight));
      const controls = verb === LINE ? [] : [between(at, [x, y], reach), between(to, [x, y], reach)];
      contours.at(-1)?.steps.push({ controls, to });
    }
    at = to;
  }
  return windAlike(contours.filter((contour) => !isPinhole(contour)));
}

/** Where a line is bent into a dot, it leaves a hole too small to see. */
function isPinhole({ start, steps }: Contour) {
  const points = [start, ...steps.map(({ to }) => to)];
  return [0, 1].every((axis) => {
    const places = points.map((point) => point[axis] ?? 0);
    return Math.max(...places) - Math.min(...places) < PINHOLE;
  });
}

/** Turns contours round until all have the filled side on the same hand. */
function windAlike(contours: Contour[]): Contour[] {
  const polygons = contours.map(polygonOf);
  const isFilled = (point: Point) => isOdd(polygons.filter((polygon) => contains(polygon, point)));

  return contours.map((contour, i) => {
    const sides = sidesOf(polygons[i] ?? []);
    const [a, b] = sides.reduce((longest, side) => (length(side) > length(longest) ? side : longest));
    const [x, y] = between(a, b, 0.5);
    const toTheRight: Point = [x - (b[1] - a[1]) / length([a, b]), y + (b[0] - a[0]) / length([a, b])];
    return isFilled(toTheRight) ? contour : reversed(contour);
  });
}

const length = ([a, b]: [Point, Point]) => Math.hypot(b[0] - a[0], b[1] - a[1]);

function reversed({ start, steps }: Contour): Contour {
  const points = [start, ...steps.map(({ to }) => to)];
  const back = steps.map(({ controls }, i) => ({ controls: controls.toReversed(), to: points[i] ?? start }));
  return { start: points.at(-1) ?? start, steps: back.toReversed() };
}

function polygonOf({ start, steps }: Contour): Point[] {
  let at = start;
  return steps.flatMap(({ controls: [a, b], to }) => {
    const from = at;
    at = to;
    return a && b ? [0.25, 0.5, 0.75, 1].map((part) => curvePoint([from, a, b, to], part)) : [to];
  });
}

function curvePoint(points: Point[], part: number): Point {
  const [first = [0, 0], ...others] = points;
  if (others.length === 0) return first;
  return curvePoint(
    others.map((point, i) => between(points[i] ?? point, point, part)),
    part,
  );
}

const sidesOf = (polygon: Point[]) => polygon.map((point, i): [Point, Point] => [polygon.at(i - 1) ?? point, point]);

/** Whether a line from the point to the right crosses the polygon's sides an odd number of times. */
const contains = (polygon: Point[], [x, y]: Point) =>
  isOdd(
    sidesOf(polygon).filter(([a, b]) => {
      const crossing = a[0] + ((y - a[1]) / (b[1] - a[1])) * (b[0] - a[0]);
      return a[1] > y !== b[1] > y && x < crossing;
    }),
  );

/** Path data in whole units: each outline starts at a fixed point and goes on in relative steps. */
export function toPathData(contours: Contour[]) {
  return contours
    .map(({ start, steps }) => {
      let at = round(start);
      const data = steps.map(({ controls, to }) => {
        const numbers = [...controls, to].map(round).flatMap(([x, y]) => [x - at[0], y - at[1]]);
        at = round(to);
        return `${controls.length ? 'c' : 'l'}${numbers.join(' ')}`;
      });
      return `M${round(start).join(' ')}${data.join('')}z`;
    })
    .join('');
}
