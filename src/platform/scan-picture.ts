import { type BarcodeType, scanFromURLAsync } from 'expo-camera';

export type { BarcodeType };

/** What a code says. */
export interface CodeRead {
  type: string;
  data: string;
}

export interface PictureToScan {
  /** The picture's address. */
  path: string;
  type: BarcodeType[];
}

/** Reads the codes in a picture. */
export const scan = ({ path, type }: PictureToScan): Promise<CodeRead[]> => scanFromURLAsync(path, type);
