/** In blocks of the drawn city, from the north-west corner of the world. */
export interface Point {
  x: number;
  y: number;
}

/** SVG paths relative to the area's corner, in drawing order. */
interface StreetMap {
  river: string;
  parks: string;
  buildings: string;
  /** By rank, from lanes to main roads. */
  streets: string[];
}

interface Area {
  from: Point;
  to: Point;
  /** Size of a block in pixels. */
  scale: number;
  /** Positions of named parks. Unnamed ones are generated. */
  parks: Point[];
}

/** Layouts of a block's buildings: left, top, right and bottom as fractions of its size. */
const LOTS = [
  [
    [0.16, 0.18, 0.44, 0.8],
    [0.56, 0.18, 0.84, 0.42],
    [0.56, 0.54, 0.84, 0.8],
  ],
  [
    [0.16, 0.18, 0.84, 0.36],
    [0.16, 0.5, 0.4, 0.82],
    [0.52, 0.5, 0.84, 0.82],
  ],
  [
    [0.18, 0.2, 0.38, 0.5],
    [0.48, 0.2, 0.84, 0.5],
    [0.3, 0.62, 0.84, 0.82],
  ],
] as const;

/** Minimum distance between two streets, in pixels. */
const MIN_STREET_DISTANCE = 50;
const RIVER = { every: 64, at: 21 };

/** Returns a pseudo-random number from 0 to 1 that is constant per block. */
function random(x: number, y: number, salt: number) {
  const value = Math.sin(x * 127.1 + y * 311.7 + salt * 74.7) * 43758.5453;
  return value - Math.floor(value);
}

/** Distorts the grid of streets to look natural. Moves points by up to two blocks. */
const bend = ({ x, y }: Point): Point => ({
  x: x + 1.6 * Math.sin(y * 0.13 + 1) + 0.22 * Math.sin(x * 0.9 + y * 1.3),
  y: y + 1.2 * Math.sin(x * 0.11) + 0.22 * Math.sin(x * 1.1 - y * 0.8 + 2),
});

const isGeneratedPark = (x: number, y: number) =>
  Math.sin(x * 0.37 + 0.4) * Math.sin(y * 0.41 + 1) + Math.sin(x * 0.13 - y * 0.17) > 1.4;

/** Returns a street's rank from 0 (lane) to 3 (main road): how often its number can be halved. */
const rankOf = (street: number) => [2, 4, 8].filter(part => street % part === 0).length;

/**
 * Generates a city for builds without a map provider: one grid of streets over the whole world, with parks and a river.
 */
export function drawStreets({ from, to, scale, parks }: Area): StreetMap {
  // When zoomed out, only every second, fourth, … street is drawn.
  const step = 2 ** Math.max(0, Math.ceil(Math.log2(MIN_STREET_DISTANCE / scale)));
  const at = (x: number, y: number) => {
    const point = bend({ x, y });
    return `${((point.x - from.x) * scale).toFixed(1)} ${((point.y - from.y) * scale).toFixed(1)}`;
  };
  const shape = (left: number, top: number, right: number, bottom: number) =>
    `M${at(left, top)}L${at(right, top)}L${at(right, bottom)}L${at(left, bottom)}Z`;
  const isPark = (x: number, y: number) => {
    const middle = bend({ x: x + step / 2, y: y + step / 2 });
    const size = 0.9 + step / 2;
    return (
      isGeneratedPark(x, y) || parks.some(park => Math.hypot(park.x - middle.x, park.y - middle.y) < size)
    );
  };
  const streetsBetween = (start: number, end: number) => {
    const first = Math.floor((start - 2) / step);
    const last = Math.ceil((end + 2) / step);
    return Array.from({ length: last - first + 1 }, (_, index) => (first + index) * step);
  };
  const rows = streetsBetween(from.y, to.y);

  const map: StreetMap = { river: '', parks: '', buildings: '', streets: ['', '', '', ''] };
  for (const x of streetsBetween(from.x, to.x)) {
    const bank = x % RIVER.every;
    const hasRiver = bank <= RIVER.at && RIVER.at < bank + step;
    if (hasRiver) map.river += `M${rows.map(y => at(x - bank + RIVER.at + 0.5, y)).join('L')}`;
    for (const y of rows) {
      if (isPark(x, y)) map.parks += shape(x, y, x + step, y + step);
      else if (step === 1 && !hasRiver) {
        const lots = LOTS[Math.floor(random(x, y, 1) * LOTS.length)] ?? [];
        for (const [left, top, right, bottom] of lots)
          map.buildings += shape(x + left, y + top, x + right, y + bottom);
      }
      const segments = [
        { rank: rankOf(x / step), end: at(x, y + step) },
        { rank: rankOf(y / step), end: at(x + step, y) },
      ];
      for (const [index, { rank, end }] of segments.entries()) {
        // Leaves out some lanes, for variety.
        if (rank === 0 && random(x, y, 2 + index) < 0.25) continue;
        map.streets[rank] += `M${at(x, y)}L${end}`;
      }
    }
  }
  return map;
}
