import { momentOf } from '@/platform/china-time';
import type { AnclProductStatus } from '@/services/types/flight/orders';
import { ANCL_TYPE } from '@/utils/constants/ancillaries';

const TIME_TO_PAY = 30 * 60_000;

/** By when extras have to be paid that were ordered at `createTime`. */
export function payBeforeOf(createTime?: string) {
  return momentOf(createTime) + TIME_TO_PAY;
}

/** Where a part was given back the order says so, else its first extra speaks for all. */
export const statusOfAll = (states: (AnclProductStatus | undefined)[]) =>
  states.includes('TICKETED') && states.includes('REFUND') ? 'PARTCHANGED' : states[0];

/** How many whole hours have to be left until the flight for an extra to be given back. */
export const HOURS_BEFORE: Record<string, number | undefined> = { [ANCL_TYPE.CS]: 13, [ANCL_TYPE.XL]: 4 };

const UPGRADES: unknown[] = [ANCL_TYPE.JHSC, ANCL_TYPE.DJKSC];
export const isUpgrade = (productType?: string) => UPGRADES.includes(productType);
