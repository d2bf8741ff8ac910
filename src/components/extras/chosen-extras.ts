import { translate } from '@/i18n/intl';
import type { AnclProduct, ChosenExtra } from '@/services/types/flight/ancillaries';
import { round } from '@/utils/numbers';

export const sumExtras = (extras: ChosenExtra[]) =>
  extras.reduce((sum, { salePrice, count }) => sum + Number(salePrice ?? 0) * Number(count ?? 0), 0);

/** "¥96", "¥9.5". */
export const amountText = (extras: ChosenExtra[]) => `¥${round(sumExtras(extras), 2)}`;

/** "米线 x2、牛腩饭 x1". */
export const listExtras = (extras: ChosenExtra[]) =>
  extras
    .map(({ productName, count, isWeight }) => `${productName} x${count}${isWeight ? 'KG' : ''}`)
    .join(translate('flights.extras.separator', '、'));

/** What somebody has of one kind on one flight. */
export const ofFlight = (extras: ChosenExtra[] = [], type: string, flightNo?: string) =>
  extras.filter(extra => extra.productType === type && extra.flightNo === flightNo);

/** Changes how many of a product somebody takes on a flight. What isn't taken has no line. */
export function setCount(
  extras: ChosenExtra[] = [],
  { productName, productCode, productType, salePrice }: AnclProduct,
  line: { flightNo?: string; count: number; isWeight?: boolean },
): ChosenExtra[] {
  const isSame = (extra: ChosenExtra) =>
    extra.flightNo === line.flightNo && extra.productCode === productCode;
  if (line.count === 0) return extras.filter(extra => !isSame(extra));
  if (extras.some(isSame))
    return extras.map(extra => (isSame(extra) ? { ...extra, count: line.count } : extra));
  return [...extras, { productName, productCode, productType, salePrice, ...line }];
}
