import { useWindowDimensions } from 'react-native';
import { cdnPath } from './image-address';

/** Width of the window in the designs. */
const DESIGN_WIDTH = 375;

/** Returns the window's width relative to the designs. It changes when the user folds the phone. */
export const useScale = () => useWindowDimensions().width / DESIGN_WIDTH;

/** Returns a size of the design, scaled to the window, in whole points. */
export const useScaledSize = (size: number) => Math.floor(size * useScale());

/** Returns the column width of a grid whose margins and gutters take `gap` points in total. */
export const useColumnWidth = (columns: number, gap: number) => (useWindowDimensions().width - gap) / columns;

/** Parses a text such as "12px". NaN without the unit. */
export const pxtoNum = (size: string) => Number.parseFloat(size.slice(0, Math.max(0, size.indexOf('px'))));

interface DesignPicture extends Omit<Parameters<typeof cdnPath>[0], 'width' | 'height'> {
  width?: number | null;
  height?: number | null;
  /** `w` and `h` override `width` and `height`. */
  w?: number | null;
  h?: number | null;
}

/** Returns the image source in its display size, or the not-found image if there is no address. */
export function cdnPathForDesign({
  w,
  h,
  width,
  height,
  ...options
}: DesignPicture): { uri: string } | number {
  const uri = cdnPath({ ...options, width: w ?? width ?? undefined, height: h ?? height ?? undefined });
  return uri ? { uri } : require('@/images/not-found.png');
}
