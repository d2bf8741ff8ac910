type Point = readonly [x: number, y: number];

/** A path command with absolute points. All curves are cubic, so a path can be transformed by its points. */
type Step = { type: 'M' | 'L' | 'C' | 'Z'; points: Point[] };
export type Path = Step[];

export const movePath = (path: Path, move: (point: Point) => Point): Path =>
  path.map(({ type, points }) => ({ type, points: points.map(move) }));

/** Formats a path with relative integers. They are relative to the rounded previous point, so errors don't add up. */
export function formatPath(path: Path): string {
  let at: Point = [0, 0];
  let start: Point = [0, 0];
  return path
    .map(({ type, points }) => {
      if (type === 'Z') {
        at = start;
        return 'z';
      }
      const rounded = points.map(([x, y]): Point => [Math.round(x), Math.round(y)]);
      const from = at;
      at = rounded.at(-1) ?? at;
      if (type === 'M') {
        start = at;
        return `M${at.join(' ')}`;
      }
      const [dx, dy] = [at[0] - from[0], at[1] - from[1]];
      if (type === 'L' && dx === 0) return dy === 0 ? '' : `v${dy}`;
      if (type === 'L' && dy === 0) return `h${dx}`;
      const numbers = rounded.flatMap(([x, y]) => [x - from[0], y - from[1]]);
      return type.toLowerCase() + numbers.join(' ').replaceAll(' -', '-');
    })
    .join('');
}

export function parsePath(d: string): Path {
  const path: Path = [];
  let [x, y] = [0, 0];
  let start: Point = [0, 0];
  // The previous curve's control point, which S and T mirror.
  let control: { type: 'C' | 'Q'; at: Point } | undefined;

  const add = (type: Step['type'], ...points: Point[]) => {
    path.push({ type, points });
    [x, y] = points.at(-1) ?? start;
    control = type === 'C' && points[1] ? { type, at: points[1] } : undefined;
  };
  const mirrored = (type: 'C' | 'Q'): Point =>
    control?.type === type ? [2 * x - control.at[0], 2 * y - control.at[1]] : [x, y];
  const addQuadratic = (at: Point, end: Point) => {
    const toward = ([px, py]: Point): Point => [px + ((at[0] - px) * 2) / 3, py + ((at[1] - py) * 2) / 3];
    add('C', toward([x, y]), toward(end), end);
    control = { type: 'Q', at };
  };

  for (const { letter, args } of readCommands(d)) {
    const type = letter.toUpperCase();
    const [ox, oy] = letter === type ? [0, 0] : [x, y];
    const point = (index: number): Point => [(args[index] ?? 0) + ox, (args[index + 1] ?? 0) + oy];

    if (type === 'M') {
      start = point(0);
      add('M', start);
    } else if (type === 'L') add('L', point(0));
    else if (type === 'H') add('L', [point(0)[0], y]);
    else if (type === 'V') add('L', [x, (args[0] ?? 0) + oy]);
    else if (type === 'C') add('C', point(0), point(2), point(4));
    else if (type === 'S') add('C', mirrored('C'), point(0), point(2));
    else if (type === 'Q') addQuadratic(point(0), point(2));
    else if (type === 'T') addQuadratic(mirrored('Q'), point(0));
    else if (type === 'A') for (const curve of arcToCurves([x, y], args, point(5))) add('C', ...curve);
    else add('Z');
  }
  return path;
}

const argumentCounts: Record<string, number> = { M: 2, L: 2, H: 1, V: 1, C: 6, S: 4, Q: 4, T: 2, A: 7, Z: 0 };
const number = String.raw`([-+]?(?:\d+\.?\d*|\.\d+))`;
// An arc's flags may have no separator: "a1 1 0 012 2".
const arcArguments = [number, number, number, '([01])', '([01])', number, number].join('[\\s,]*');

function* readCommands(d: string): Generator<{ letter: string; args: number[] }> {
  for (const [, letter = '', text = ''] of d.matchAll(/([a-z])([^a-z]*)/gi)) {
    const type = letter.toUpperCase();
    const count = argumentCounts[type];
    if (count === undefined) throw new Error(`Unknown path command ${letter}`);
    if (count === 0) yield { letter, args: [] };
    const matches = text.matchAll(new RegExp(type === 'A' ? arcArguments : number, 'g'));
    const args = [...matches].flatMap(match => match.slice(1).map(Number));
    for (let at = 0; at < args.length; at += count) {
      // After a move, additional points are lines.
      const repeated = at > 0 && type === 'M' ? (letter === 'm' ? 'l' : 'L') : letter;
      yield { letter: repeated, args: args.slice(at, at + count) };
    }
  }
}

/** Converts an elliptical arc to cubic curves of up to 90 degrees each. */
function arcToCurves(from: Point, args: number[], to: Point): [Point, Point, Point][] {
  const [rxGiven = 0, ryGiven = 0, rotation = 0, large = 0, sweep = 0] = args;
  const angle = (rotation * Math.PI) / 180;
  const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
  const [dx, dy] = [(from[0] - to[0]) / 2, (from[1] - to[1]) / 2];
  const [x, y] = [cos * dx + sin * dy, cos * dy - sin * dx];
  // Radii that are too short to reach the end point are enlarged.
  const growth = Math.max(1, Math.hypot(x / rxGiven, y / ryGiven));
  const [rx, ry] = [rxGiven * growth, ryGiven * growth];

  const reached = Math.hypot(x / rx, y / ry);
  const offset = Math.sqrt(Math.max(0, 1 / reached ** 2 - 1)) * (large === sweep ? -1 : 1);
  const [cx, cy] = [(offset * rx * y) / ry, (-offset * ry * x) / rx];
  const first = Math.atan2((y - cy) / ry, (x - cx) / rx);
  let turn = Math.atan2((-y - cy) / ry, (-x - cx) / rx) - first;
  if (sweep && turn < 0) turn += 2 * Math.PI;
  if (!sweep && turn > 0) turn -= 2 * Math.PI;

  const onPage = (ux: number, uy: number): Point => {
    const [px, py] = [ux * rx + cx, uy * ry + cy];
    return [cos * px - sin * py + (from[0] + to[0]) / 2, sin * px + cos * py + (from[1] + to[1]) / 2];
  };
  const count = Math.ceil(Math.abs(turn) / (Math.PI / 2) - 1e-6);
  const step = turn / count;
  const handle = (4 / 3) * Math.tan(step / 4);
  return Array.from({ length: count }, (_, index) => {
    const [a, b] = [first + index * step, first + (index + 1) * step];
    return [
      onPage(Math.cos(a) - handle * Math.sin(a), Math.sin(a) + handle * Math.cos(a)),
      onPage(Math.cos(b) + handle * Math.sin(b), Math.sin(b) - handle * Math.cos(b)),
      index === count - 1 ? to : onPage(Math.cos(b), Math.sin(b)),
    ];
  });
}
