import type { CodeRead, PictureToScan } from './scan-picture';

/** Larger pictures are scaled down to this size in pixels, for speed. */
const MAX_SIDE = 1600;

/** Scans a picture with a JavaScript decoder, which only supports QR codes. */
export async function scan({ path }: PictureToScan): Promise<CodeRead[]> {
  const { decodeQR } = await import('qr/decode.js');
  const picture = await createImageBitmap(await (await fetch(path)).blob());
  const scale = Math.min(1, MAX_SIDE / Math.max(picture.width, picture.height));
  const width = Math.round(picture.width * scale);
  const height = Math.round(picture.height * scale);
  const context = new OffscreenCanvas(width, height).getContext('2d');
  if (!context) return [];
  // Fills transparent areas with white.
  context.fillStyle = '#fff';
  context.fillRect(0, 0, width, height);
  context.drawImage(picture, 0, 0, width, height);
  try {
    const data = decodeQR(context.getImageData(0, 0, width, height), { timeLimit: 1000 });
    return [{ type: 'qr', data }];
  } catch {
    // No code in the picture.
    return [];
  }
}
