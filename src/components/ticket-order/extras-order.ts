import { momentOf } from '@/platform/china-time';
import type { AnclProductStatus } from '@/services/types/flight/orders';
import { ANCL_TYPE, ORDER_ANCL_PRODUCT_MAP } from '@/utils/constants/ancillaries';

const TIME_TO_PAY = 30 * 60_000;

/** Returns the payment deadline of an order of extras. */
export function payBeforeOf(createTime?: string) {
  return momentOf(createTime) + TIME_TO_PAY;
}

/** Returns the status of an order of extras: that of its first extra, unless only some were refunded. */
export const statusOfExtras = (states: (AnclProductStatus | undefined)[]) =>
  states.includes('TICKETED') && states.includes('REFUND') ? 'PARTCHANGED' : states[0];

/** Minimum number of hours before departure to refund an extra, by type. */
export const REFUND_HOURS: Record<string, number | undefined> = { [ANCL_TYPE.CS]: 13, [ANCL_TYPE.XL]: 4 };

const UPGRADES: unknown[] = [ANCL_TYPE.JHSC, ANCL_TYPE.DJKSC];
export const isUpgrade = (productType?: string) => UPGRADES.includes(productType);

type Named = Partial<Record<'productType' | 'productName', string>>;

/** Returns the name of an extra, with its kind if it is an upgrade. */
export const nameOfExtra = ({ productType = '', productName }: Named) =>
  isUpgrade(productType)
    ? [ORDER_ANCL_PRODUCT_MAP[productType]?.(), productName].filter(Boolean).join('-')
    : productName;
