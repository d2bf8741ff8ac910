import { PixelRatio } from 'react-native';

interface ImageOptions {
  src?: string | null;
  /** The service that resizes the picture, "oss" or "cloudflare". Any other name leaves the address as it is. */
  provider?: string;
  /** Makes the address in place of a service. */
  customConverter?: (options: ImageOptions) => string;
  convertCdnPath?: (src: string) => string;
  /** The size at which the picture shows. */
  width?: number | string;
  height?: number | string;
  /** In place of the device's pixel ratio. */
  ratio?: number | string;
  mode?: string;
  color?: string;
  large?: number;
  small?: number;
  limit?: number;
  p?: number;
  /** The picture format to deliver. */
  type?: string;
  dpr?: number;
  quality?: number;
  /** Stands before the path of a "cloudflare" address. */
  cdn?: string;
}

/** The services' own names for the options, in the order in which they are written. */
const OSS_RESIZE_PROPERTY = {
  width: 'w',
  height: 'h',
  mode: 'm',
  color: 'color',
  large: 'l',
  small: 's',
  limit: 'limit',
  p: 'p',
} as const;
const CLOUD_FLARE_PROPERTY = {
  dpr: 'dpr',
  width: 'w',
  height: 'h',
  mode: 'fit',
  quality: 'q',
  type: 'format',
} as const;

const OSS_PREFIX = 'x-oss-process=image/';
const CLOUD_FLARE_PREFIX = '/cdn-cgi/image/';
const MAX_PIXELS = 4096;

/** Completes an address that begins with "//". */
export const formatImgOssPath = (src: string) => (src.startsWith('http') ? src : `https:${src}`);

function inPixels(size: number | string | undefined, ratio: number | string | undefined) {
  const pixels = Math.round(Number(size) * (Number(ratio) || PixelRatio.get()));
  return pixels > 0 ? Math.min(pixels, MAX_PIXELS) : undefined;
}

function settings(options: ImageOptions, names: Partial<Record<keyof ImageOptions, string>>, joiner: string) {
  const values = {
    ...options,
    width: inPixels(options.width, options.ratio),
    height: inPixels(options.height, options.ratio),
  };
  return (Object.keys(names) as (keyof ImageOptions)[])
    .filter(option => (values[option] ?? '') !== '')
    .map(option => `${names[option]}${joiner}${values[option]}`)
    .join(',');
}

function ossAddress(src: string, options: ImageOptions): string {
  if (src.includes(OSS_PREFIX)) return src;
  const resize = settings(options, OSS_RESIZE_PROPERTY, '_');
  const steps = [resize && `resize,${resize}`, options.type && `format,${options.type}`].filter(Boolean);
  if (!steps.length) return src;
  const joint = src.endsWith('?') ? '' : src.includes('?') ? '&' : '?';
  return `${src}${joint}${OSS_PREFIX}${steps.join('/')}`;
}

function cloudflareAddress(src: string, options: ImageOptions): string {
  if (src.includes(CLOUD_FLARE_PREFIX)) return src;
  const path = settings({ ...options, dpr: options.dpr ?? 1 }, CLOUD_FLARE_PROPERTY, '=');
  return `${options.cdn ?? ''}${CLOUD_FLARE_PREFIX}${path}/${formatImgOssPath(src)}`;
}

let defaults: ImageOptions = {};

/** The address of a copy of the picture in the size at which it shows. */
export function cdnPath(given: ImageOptions): string {
  const options = { ...defaults, ...given };
  const { src, provider = 'oss', customConverter, convertCdnPath } = options;
  if (customConverter) return customConverter({ ...options, provider });
  if (!src) return '';
  if (src.startsWith('data:image') || !['oss', 'cloudflare'].includes(provider)) return src;
  const address = convertCdnPath ? convertCdnPath(src) : src;
  return provider === 'oss' ? ossAddress(address, options) : cloudflareAddress(address, options);
}

/** Options for all later addresses that don't name their own. */
cdnPath.initCdnOptions = (options: ImageOptions) => {
  defaults = { ...defaults, ...options };
};
