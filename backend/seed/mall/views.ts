/** Colours of items, as hue, saturation and lightness from 0 to 1. */
export const COLOURS = {
  navy: { chinese: '海军蓝', english: 'Navy', hsl: [0.62, 0.6, 0.28] },
  sky: { chinese: '天空蓝', english: 'Sky blue', hsl: [0.58, 0.55, 0.6] },
  teal: { chinese: '松石绿', english: 'Teal', hsl: [0.44, 0.55, 0.4] },
  olive: { chinese: '橄榄绿', english: 'Olive', hsl: [0.23, 0.3, 0.34] },
  red: { chinese: '枫叶红', english: 'Maple red', hsl: [0.99, 0.62, 0.45] },
  pink: { chinese: '樱花粉', english: 'Cherry pink', hsl: [0.95, 0.6, 0.74] },
  orange: { chinese: '落日橙', english: 'Sunset orange', hsl: [0.07, 0.75, 0.56] },
  violet: { chinese: '薰衣草紫', english: 'Lavender', hsl: [0.73, 0.4, 0.6] },
  grey: { chinese: '云雾灰', english: 'Misty grey', hsl: [0.6, 0.06, 0.6] },
  black: { chinese: '夜航黑', english: 'Night black', hsl: [0.62, 0.08, 0.2] },
} as const satisfies Record<string, { chinese: string; english: string; hsl: Hsl }>;

export type Colour = keyof typeof COLOURS;
type Hsl = readonly [hue: number, saturation: number, lightness: number];

/** Backgrounds of buyers' photos. */
const GROUNDS = {
  wood: '#C9A27A',
  linen: '#E4DCCF',
  stone: '#B9BDC2',
};
type Ground = keyof typeof GROUNDS;

/** Returns the address of a picture in another colour, as a close-up or as a buyer's photo. */
export const viewOf = (picture: string, view: Colour | Ground | 'close') =>
  picture.replace('.svg', `--${view}.svg`);

/** Creates a view from an item's picture: "suitcase--navy.svg" from "suitcase.svg". */
export function drawView(svg: string, view: string) {
  if (view in COLOURS) return recolour(svg, COLOURS[view as Colour].hsl);
  if (view in GROUNDS) return addBackground(svg, GROUNDS[view as Ground]);
  // Any other name gives the close-up: a square of 216 units near the middle, enlarged to 400. For
  // a height of 400 it starts at 96. A picture whose size doesn't match the pattern stays as it
  // is.
  return svg.replace(
    SIZE,
    (_, height) => `viewBox="92 ${height / 2 - 104} 216 216" width="400" height="400"`,
  );
}

/** Some pictures are in portrait format. */
const SIZE = /viewBox="0 0 400 (\d+)" width="400" height="\d+"/;
const BACKGROUND = /<rect width="400" height="(\d+)"[^>]*>/;
/**
 * Takes six digits only, so short forms such as #000 are never recoloured.
 */
const HEX = /#[\dA-F]{6}\b/gi;

/**
 * The first replacement opens a group that tilts and shrinks the goods, and the second closes it,
 * so they must change together.
 */
const addBackground = (svg: string, ground: string) =>
  svg
    .replace(
      BACKGROUND,
      `<rect width="400" height="$1" fill="${ground}"/>
      <path stroke="#000" stroke-width="2" opacity=".08" d="M0 82h400M0 190h400M0 304h400"/>
      <g transform="rotate(-8 200 200) translate(24 30) scale(.88)">`,
    )
    .replace('</svg>', '</g></svg>');

/** Recolours all parts in the main hue of the picture. */
function recolour(svg: string, [hue, saturation, lightness]: Hsl) {
  const [background = ''] = BACKGROUND.exec(svg) ?? [];
  // The background is left out of the count, or a large tinted one could pass for the main hue.
  const goods = svg.replace(background, '');
  const colours = [...goods.matchAll(HEX)].map(([hex]) => toHsl(hex));
  // Greys, near-blacks and near-whites say little about the hue, so they don't count.
  const strong = colours.filter(([, s, l]) => s > 0.15 && l > 0.12 && l < 0.93);
  const near = (one: number, other: number) => {
    const apart = Math.abs(one - other);
    // Hue is a circle: 0.98 and 0.02 are 0.04 apart, not 0.96.
    return Math.min(apart, 1 - apart) < 0.07;
  };
  // Collects the similar colours for each strong one. Repeated colours count each time; in a tie,
  // the earlier one in the picture wins.
  const alike = strong.map(([h]) => strong.filter(([other]) => near(h, other)));
  const main = alike.sort((one, other) => other.length - one.length)[0] ?? [];
  const [lead] = main;
  // A picture without any strong colour stays unchanged.
  if (!lead) return svg;
  const middle = main.reduce((sum, [, , l]) => sum + l, 0) / main.length;
  return svg.replace(HEX, hex => {
    const [h, s, l] = toHsl(hex);
    // Dark and light shades of the main hue do change here, though they weren't counted above. A
    // colour that also occurs in the background stays.
    if (background.includes(hex) || s <= 0.15 || !near(h, lead[0])) return hex;
    // Keeps most of the shading. With navy (0.28) and a middle of 0.5, a part of 0.7 becomes 0.44,
    // while one of 0.2 would get 0.04 and is raised to 0.08.
    const lighter = Math.min(0.95, Math.max(0.08, lightness + (l - middle) * 0.8));
    return toHex([hue, saturation, lighter]);
  });
}

function toHsl(hex: string): Hsl {
  const [r = 0, g = 0, b = 0] = [1, 3, 5].map(at => Number.parseInt(hex.slice(at, at + 2), 16) / 255);
  const [high, low] = [Math.max(r, g, b), Math.min(r, g, b)];
  const [sum, range] = [high + low, high - low];
  // Greys have no hue, and going on would divide by zero.
  if (!range) return [0, 0, sum / 2];
  const hue = high === r ? (g - b) / range : high === g ? 2 + (b - r) / range : 4 + (r - g) / range;
  // Adding 1 before the remainder brings negative hues, between magenta and red, back into the
  // range from 0 to 1.
  return [(hue / 6 + 1) % 1, range / (sum > 1 ? 2 - sum : sum), sum / 2];
}

/**
 * Reverses toHsl. For [0, 1, 0.5], reach is 0.5 and the parts are 1, 0 and 0, which gives #ff0000.
 */
function toHex([hue, saturation, lightness]: Hsl) {
  const reach = saturation * Math.min(lightness, 1 - lightness);
  const part = (at: number) => {
    const step = (at + hue * 12) % 12;
    const value = lightness - reach * Math.max(-1, Math.min(step - 3, 9 - step, 1));
    return Math.round(value * 255)
      .toString(16)
      .padStart(2, '0');
  };
  return `#${part(0)}${part(8)}${part(4)}`;
}
