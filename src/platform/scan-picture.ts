import { type BarcodeType, scanFromURLAsync } from 'expo-camera';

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
export const scan = ({ path, type }: PictureToScan): Promise<CodeRead[]> => scanFromURLAsync(path, type);
