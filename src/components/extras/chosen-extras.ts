import { translate } from '@/i18n/intl';
import { plainYuan } from '@/i18n/price';
import type { ExtraType } from '@/services/types/codes';
import type { AnclProduct, ChosenExtra } from '@/services/types/flight/ancillaries';
import { sumYuan } from '@/utils/numbers';

/** To the cent. */
export const sumExtras = (extras: ChosenExtra[]) =>
  sumYuan(...extras.map(({ salePrice = 0, count = 0 }) => salePrice * count));

/** "¥96", "¥9.5". */
export const amountText = (extras: ChosenExtra[]) => plainYuan(sumExtras(extras));

/** "米线 x2、牛腩饭 x1". */
export const listExtras = (extras: ChosenExtra[]) =>
  extras
    .map(({ productName = '', count, isWeight }) => `${productName} x${count}${isWeight ? 'KG' : ''}`.trim())
    .join(translate('flights.extras.separator', '、'));

/** What somebody has of one kind on one flight. */
export const ofFlight = (extras: ChosenExtra[] = [], type: ExtraType, flightNo?: string) =>
  extras.filter(extra => extra.productType === type && extra.flightNo === flightNo);

/** Changes how many of a product somebody takes on a flight. What isn't taken has no line. */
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
