import { type BarcodeType, scanFromURLAsync } from 'expo-camera';
import { File } from 'expo-file-system';

export type { BarcodeType };

/** A scanned code. */
export interface CodeRead {
  type: string;
  data: string;
}

export interface PictureToScan {
  /** URL of the picture. */
  path: string;
  type: BarcodeType[];
}

/** Scans a picture for codes. */
export const scan = ({ path, type }: PictureToScan): Promise<CodeRead[]> =>
  // Needs Google Play, which most phones in China lack.
  scanFromURLAsync(path, type).catch(() => scanInJavaScript(path));

/**
 * The picture is first scaled down to the smaller number of pixels, where most codes can be read. A million pixels block a
 * slow phone for several seconds.
 */
const MAX_PIXELS = [300_000, 1_000_000];

/** Scans a picture for a QR code. Other codes aren't supported. */
async function scanInJavaScript(path: string): Promise<CodeRead[]> {
  const { ImageManipulator } = await import('expo-image-manipulator');
  const { decode } = await import('jpeg-js');
  const { decodeQR } = await import('qr/decode.js');
  const original = await ImageManipulator.manipulate(path).renderAsync();
  for (const pixels of MAX_PIXELS) {
    const scale = Math.min(1, Math.sqrt(pixels / (original.width * original.height)));
    const context = ImageManipulator.manipulate(original).resize({
      width: Math.round(original.width * scale),
    });
    const { uri } = await (await context.renderAsync()).saveAsync({ compress: 0.9 });
    const picture = decode(await new File(uri).bytes(), { useTArray: true, formatAsRGBA: false });
    try {
      return [{ type: 'qr', data: decodeQR(picture, { timeLimit: 3000 }) }];
    } catch {
      // No code found at this size.
      if (scale === 1) break;
    }
  }
  return [];
}
