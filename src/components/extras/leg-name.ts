import { translate } from '@/i18n/intl';

const NUMERALS = '一二三四五六';
const numberOf = (index: number) => ({ numeral: NUMERALS[index] ?? '', number: index + 1 });

/** Returns the name of a leg, such as "第一段". */
export const legName = (index: number) =>
  translate('flights.extras.legName', '第{numeral}段', numberOf(index));

interface Leg {
  orgAirport?: { cityName?: string };
  dstAirport?: { cityName?: string };
}

/** Returns the name and cities of a leg. */
export const legHeading = ({ orgAirport, dstAirport }: Leg, index: number, isSpaced = false) => {
  const cities = { from: orgAirport?.cityName, to: dstAirport?.cityName };
  return isSpaced
    ? translate('flights.extras.spacedHeading', '第{numeral} 段 （{from} -{to}）', {
        ...numberOf(index),
        ...cities,
      })
    : translate('flights.extras.legHeading', '{leg} （{from}-{to}）', { leg: legName(index), ...cities });
};
