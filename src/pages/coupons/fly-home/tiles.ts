import type { ImageRequireSource } from 'react-native';
import { parseBackendJson } from '@/services/parse-backend-json';
import type { AppConfig } from '@/services/types/app';

/** A tile as the app's settings list it. */
export interface FlyHomeTile {
  index: number;
  /** What it leads to, and its picture where the settings name none. */
  value: string;
  name?: string;
  /** The address of its picture, with all words in it. */
  source?: string;
  /** Where a press leads. What it is depends on `value`. */
  url?: string;
  contacts?: string;
  phone?: string;
}

/** The pictures of the app's own tiles. The comparison of the products is drawn. */
export const DEFAULT_CONFIG_IMAGE: Record<string, ImageRequireSource | 'drawn'> = {
  randomFlight: require('@/images/fly-home/random-flight.png'),
  stochasticFlight: require('@/images/fly-home/stochastic-flight.png'),
  couponExchange: require('@/images/fly-home/coupon-exchange.png'),
  jd: require('@/images/fly-home/store.png'),
  zxyh: require('@/images/fly-home/credit-card.png'),
  productDiff: 'drawn',
};

/** The tiles of an app whose settings say nothing of them. */
const BUILT_IN: FlyHomeTile[] = [
  { index: 1, value: 'randomFlight', url: 'random-items/5001/30815' },
  { index: 2, value: 'stochasticFlight', url: 'random-items/5001/30801' },
  { index: 3, value: 'couponExchange', url: 'CouponExchange' },
  { index: 4, value: 'jd', url: '/pages/store' },
  { index: 5, value: 'zxyh', url: '/pages/creditcard' },
  { index: 6, value: 'productDiff', url: '/fly/products' },
  { index: 7, value: 'business', contacts: 'Korvana', phone: '0871-6700 8888' },
];

/** Those of settings that are empty. Nobody is named there for other business. */
const DEFAULT_CONFIG_OPTIONS = BUILT_IN.filter(({ value }) => value !== 'business');

/** The tiles in their order. Settings that can't be read count as none. */
export function tilesOf({ flyHomeConfig }: AppConfig): FlyHomeTile[] {
  if (flyHomeConfig === undefined) return BUILT_IN;
  try {
    const tiles: unknown = parseBackendJson(flyHomeConfig || 'null');
    if (!tiles) return DEFAULT_CONFIG_OPTIONS;
    if (Array.isArray(tiles)) return [...tiles].sort((one, other) => one.index - other.index);
  } catch {}
  return BUILT_IN;
}
