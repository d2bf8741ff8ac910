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

/** Larger pictures are scaled down to this number of pixels, for speed. */
const MAX_PIXELS = 1_000_000;

/** Scans a picture for a QR code. Other codes aren't supported. */
async function scanInJavaScript(path: string): Promise<CodeRead[]> {
  const { ImageManipulator } = await import('expo-image-manipulator');
  const { decode } = await import('jpeg-js');
  const { decodeQR } = await import('qr/decode.js');
  const original = await ImageManipulator.manipulate(path).renderAsync();
  const scale = Math.min(1, Math.sqrt(MAX_PIXELS / (original.width * original.height)));
  const context = ImageManipulator.manipulate(original).resize({ width: Math.round(original.width * scale) });
  const { uri } = await (await context.renderAsync()).saveAsync({ compress: 0.9 });
  const picture = decode(await new File(uri).bytes(), { useTArray: true });
  try {
    return [{ type: 'qr', data: decodeQR(picture, { timeLimit: 3000 }) }];
  } catch {
    // No code in the picture.
    return [];
  }
}
