import { translate } from '@/i18n/intl';

const NUMERALS = '一二三四五六';

/** "第一段" for the first flight of a connection. */
export const legName = (index: number) =>
  translate('flights.extras.legName', '第{numeral}段', { numeral: NUMERALS[index] ?? '', number: index + 1 });
