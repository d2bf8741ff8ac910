import { deviceWidth } from './constants/screen';
import { cdnPath } from './image-address';

/** Designs are drawn for a window of this width. */
const DESIGN_WIDTH = 375;

/** How much larger the device is than the design. */
export const scale = deviceWidth / DESIGN_WIDTH;

/** A design's size on this device, in whole points. */
export const scaleSize = (size: number) => Math.floor(size * scale);

/** The width of a grid's column when margins and gutters take `gap` points of the window. */
export const scaleColSize = (columns: number, gap: number) => (deviceWidth - gap) / columns;

/** The number of a text such as "12px"; none without the unit. */
export const pxtoNum = (size: string) => Number.parseFloat(size.slice(0, Math.max(0, size.indexOf('px'))));

interface DesignPicture extends Omit<Parameters<typeof cdnPath>[0], 'width' | 'height'> {
  width?: number | null;
  height?: number | null;
  /** Go before `width` and `height`. */
  w?: number | null;
  h?: number | null;
}

/** A picture of a design in the size at which it shows, or the not-found picture when it has no address. */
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
