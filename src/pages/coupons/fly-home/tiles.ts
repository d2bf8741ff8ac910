import type { ImageRequireSource } from 'react-native';
import { parseBackendJson } from '@/services/parse-backend-json';
import type { AppConfig } from '@/services/types/app';

/** A tile in the app's settings. */
export interface FlyHomeTile {
  index: number;
  /** Kind of the tile. It decides what a press opens, and the picture if `source` is missing. */
  value: string;
  name?: string;
  /** Address of a picture that contains all texts. */
  source?: string;
  /** What a press opens. The format depends on `value`. */
  url?: string;
  contacts?: string;
  phone?: string;
  isWide?: boolean;
}

/** Pictures of the built-in tiles. "drawn" means a component instead of a picture. */
export const DEFAULT_CONFIG_IMAGE: Record<string, ImageRequireSource | 'drawn'> = {
  randomFlight: require('@/images/fly-home/random-flight.png'),
  stochasticFlight: require('@/images/fly-home/stochastic-flight.png'),
  couponExchange: require('@/images/fly-home/coupon-exchange.png'),
  jd: require('@/images/fly-home/store.png'),
  zxyh: require('@/images/fly-home/credit-card.png'),
  productDiff: 'drawn',
};

/** Tiles if `flyHomeConfig` is missing or can't be parsed. */
const BUILT_IN: FlyHomeTile[] = [
  { index: 1, value: 'randomFlight', url: 'random-items/5001/30815' },
  { index: 2, value: 'stochasticFlight', url: 'random-items/5001/30801' },
  { index: 3, value: 'couponExchange', url: 'CouponExchange' },
  { index: 4, value: 'jd', url: '/pages/store' },
  { index: 5, value: 'zxyh', url: '/pages/creditcard' },
  { index: 6, value: 'productDiff', url: '/fly/products' },
  { index: 7, value: 'business', contacts: 'Korvana', phone: '0871-6700 8888' },
];

/** Tiles if `flyHomeConfig` is empty. They have no business contact. */
const DEFAULT_CONFIG_OPTIONS = BUILT_IN.filter(({ value }) => value !== 'business').map(tile => ({
  ...tile,
  isWide: tile.value === 'randomFlight' || tile.value === 'couponExchange',
}));

/** Returns the tiles of the app's settings, sorted. */
export function tilesOf({ flyHomeConfig }: AppConfig): FlyHomeTile[] {
  if (flyHomeConfig === undefined) return BUILT_IN;
  try {
    const tiles: unknown = parseBackendJson(flyHomeConfig || 'null');
    if (!tiles) return DEFAULT_CONFIG_OPTIONS;
    if (Array.isArray(tiles)) return [...tiles].sort((one, other) => one.index - other.index);
  } catch {}
  return BUILT_IN;
}
