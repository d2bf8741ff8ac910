/** Left rotations per round, in bits. Each row repeats every four steps. */
const ROTATIONS = [
  [7, 12, 17, 22],
  [5, 9, 14, 20],
  [4, 11, 16, 23],
  [6, 10, 15, 21],
];
const SINES = Array.from({ length: 64 }, (_, step) => Math.floor(Math.abs(Math.sin(step + 1)) * 2 ** 32));

/** Pads the UTF-8 text to blocks of 64 bytes, with its end mark and length. */
function toBlocks(text: string) {
  const bytes = new TextEncoder().encode(text);
  const view = new DataView(new ArrayBuffer(((bytes.length + 8) >> 6) * 64 + 64));
  [...bytes, 0x80].forEach((byte, at) => void view.setUint8(at, byte));
  view.setUint32(view.byteLength - 8, bytes.length * 8, true);
  return view;
}

/** Returns the MD5 hash in lower-case hex, the format in which the back end expects passwords. Browsers have no MD5. */
export function md5(text: string): string {
  const view = toBlocks(text);
  let [a, b, c, d] = [0x67452301, 0xefcdab89, 0x98badcfe, 0x10325476];
  for (let block = 0; block < view.byteLength; block += 64) {
    const before = [a, b, c, d] as const;
    for (let step = 0; step < 64; step++) {
      const round = step >> 4;
      const mixed = [(b & c) | (~b & d), (d & b) | (~d & c), b ^ c ^ d, c ^ (b | ~d)][round] ?? 0;
      const word = ([step, 5 * step + 1, 3 * step + 5, 7 * step][round] ?? 0) % 16;
      const sum = (a + mixed + (SINES[step] ?? 0) + view.getUint32(block + word * 4, true)) | 0;
      const rotation = ROTATIONS[round]?.[step % 4] ?? 0;
      [a, b, c, d] = [d, (b + ((sum << rotation) | (sum >>> (32 - rotation)))) | 0, b, c];
    }
    [a, b, c, d] = [a + before[0], b + before[1], c + before[2], d + before[3]];
  }
  const digest = new DataView(new ArrayBuffer(16));
  [a, b, c, d].forEach((sum, at) => void digest.setUint32(at * 4, sum, true));
  return Array.from({ length: 16 }, (_, at) => digest.getUint8(at).toString(16).padStart(2, '0')).join('');
}
