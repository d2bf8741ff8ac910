import { crc32, deflateSync } from 'node:zlib';

/** A colour as RGBA and as a 32-bit pixel value, with its number of pixels. */
type Colour = { word: number; rgba: number[]; count: number };

const PALETTE_SIZE = 256;

const valueAt = (values: number[], index: number) => values[index] ?? 0;

function listColours(words: Uint32Array): Colour[] {
  const counts = new Map<number, number>();
  for (const word of words) counts.set(word, (counts.get(word) ?? 0) + 1);
  return Array.from(counts, ([word, count]) => ({
    word,
    rgba: [word & 255, (word >> 8) & 255, (word >> 16) & 255, word >>> 24],
    count,
  }));
}

/** Groups colours into one palette entry: computes their mean and the channel in which they differ most. */
function group(colours: Colour[]) {
  const sum = (value: (colour: Colour) => number) =>
    colours.reduce((total, colour) => total + value(colour) * colour.count, 0);
  const mean = [0, 1, 2, 3].map(channel => sum(({ rgba }) => valueAt(rgba, channel)) / sum(() => 1));
  const errors = mean.map((middle, channel) => sum(({ rgba }) => (valueAt(rgba, channel) - middle) ** 2));
  const error = Math.max(...errors);
  return { colours, mean, error, channel: errors.indexOf(error) };
}

/** Splits the group with the largest error until the palette is full or each colour has its own entry. */
function choosePalette(colours: Colour[]) {
  const groups = [group(colours)];
  while (groups.length < Math.min(PALETTE_SIZE, colours.length)) {
    groups.sort((a, b) => a.error - b.error);
    const { colours: mixed = [], mean = [], channel = 0 } = groups.pop() ?? {};
    const isLow = ({ rgba }: Colour) => valueAt(rgba, channel) <= valueAt(mean, channel);
    groups.push(group(mixed.filter(isLow)), group(mixed.filter(colour => !isLow(colour))));
  }
  return groups;
}

function chunk(type: string, body: Uint8Array) {
  const content = Buffer.concat([Buffer.from(type), body]);
  const length = Buffer.alloc(4);
  length.writeUInt32BE(body.length);
  const checksum = Buffer.alloc(4);
  checksum.writeUInt32BE(crc32(content));
  return Buffer.concat([length, content, checksum]);
}

/** Encodes RGBA pixels as a PNG with up to 256 colours. */
export function encodePng(pixels: Uint8Array, width: number, height: number) {
  const words = new Uint32Array(pixels.buffer, pixels.byteOffset, width * height);
  const palette = choosePalette(listColours(words));
  const places = new Map(palette.flatMap(({ colours }, place) => colours.map(({ word }) => [word, place])));

  const header = Buffer.alloc(13);
  header.writeUInt32BE(width, 0);
  header.writeUInt32BE(height, 4);
  header.set([8, 3], 8); // 8 bits per pixel, indexed colour

  const rows = Buffer.alloc((width + 1) * height); // each row starts with its filter type: 0 (none)
  words.forEach((word, at) => {
    rows[at + Math.floor(at / width) + 1] = places.get(word) ?? 0;
  });

  return Buffer.concat([
    Buffer.from('\x89PNG\r\n\x1a\n', 'latin1'),
    chunk('IHDR', header),
    chunk('PLTE', Buffer.from(palette.flatMap(({ mean }) => mean.slice(0, 3).map(Math.round)))),
    chunk('tRNS', Buffer.from(palette.map(({ mean }) => Math.round(valueAt(mean, 3))))),
    chunk('IDAT', deflateSync(rows, { level: 9 })),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}
