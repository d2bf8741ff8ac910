import { translate } from '@/i18n/intl';
import { plainYuan } from '@/i18n/price';
import type { ExtraType } from '@/services/types/codes';
import type { AnclProduct, ChosenExtra } from '@/services/types/flight/ancillaries';
import { sumYuan } from '@/utils/numbers';

export const sumExtras = (extras: ChosenExtra[]) =>
  sumYuan(...extras.map(({ salePrice = 0, count = 0 }) => salePrice * count));

/** Formats the total price, such as "¥9.5". */
export const amountText = (extras: ChosenExtra[]) => plainYuan(sumExtras(extras));

/** Lists the products, such as "米线 x2、牛腩饭 x1". */
export const listExtras = (extras: ChosenExtra[]) =>
  extras
    .map(({ productName = '', count, isWeight }) => `${productName} x${count}${isWeight ? 'KG' : ''}`.trim())
    .join(translate('flights.extras.separator', '、'));

/** Returns the extras of one type on one flight. */
export const ofFlight = (extras: ChosenExtra[] = [], type: ExtraType, flightNo?: string) =>
  extras.filter(extra => extra.productType === type && extra.flightNo === flightNo);

/** Returns the extras with a new count of one product on one flight. A count of 0 removes the product. */
export function setCount(
  extras: ChosenExtra[] = [],
  { productName, productCode, productType, salePrice, flyDate }: AnclProduct,
  line: Pick<ChosenExtra, 'flightNo' | 'isWeight' | 'seatNo'> & { count: number },
): ChosenExtra[] {
  const isSame = (extra: ChosenExtra) =>
    extra.flightNo === line.flightNo && extra.productCode === productCode;
  if (line.count === 0) return extras.filter(extra => !isSame(extra));
  if (extras.some(isSame))
    return extras.map(extra => (isSame(extra) ? { ...extra, count: line.count } : extra));
  return [...extras, { productName, productCode, productType, salePrice, flyDate, ...line }];
}
