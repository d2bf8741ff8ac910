import { PixelRatio } from 'react-native';

interface ImageOptions {
  src?: string | null;
  /** The resizing service, "oss" or "cloudflare". Any other value leaves the address unchanged. */
  provider?: string;
  /** Builds the address instead of a service. */
  customConverter?: (options: ImageOptions) => string;
  convertCdnPath?: (src: string) => string;
  /** Display size, in points. */
  width?: number | string;
  height?: number | string;
  /** Overrides the device's pixel ratio. */
  ratio?: number | string;
  mode?: string;
  color?: string;
  large?: number;
  small?: number;
  limit?: number;
  p?: number;
  /** Image format, such as "webp". */
  type?: string;
  dpr?: number;
  quality?: number;
  /** Base URL of a "cloudflare" address. */
  cdn?: string;
}

/** The services' names for the options, in the order of the address. */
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

/** Adds "https:" to an address that starts with "//". */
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

/** Returns the address of the image resized to its display size. */
export function cdnPath(given: ImageOptions): string {
  const options = { ...defaults, ...given };
  const { src, provider = 'oss', customConverter, convertCdnPath } = options;
  if (customConverter) return customConverter({ ...options, provider });
  if (!src) return '';
  if (src.startsWith('data:image') || !['oss', 'cloudflare'].includes(provider)) return src;
  const address = convertCdnPath ? convertCdnPath(src) : src;
  return provider === 'oss' ? ossAddress(address, options) : cloudflareAddress(address, options);
}

/** Sets default options for all later calls. */
cdnPath.initCdnOptions = (options: ImageOptions) => {
  defaults = { ...defaults, ...options };
};
