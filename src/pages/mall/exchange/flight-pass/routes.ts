import type { ExchangeCity, PassExchangeInfo } from '@/services/types/exchange';

/** Cities without a code can't be searched for. */
const isCity = (city?: Partial<ExchangeCity>): city is ExchangeCity => !!city?.cityCode3;

export const departuresOf = ({ tripInfoList = [] }: PassExchangeInfo) =>
  tripInfoList.flatMap(({ departCity }) => (isCity(departCity) ? departCity : []));

/** Several routes may leave from one city. All of them are paid for. */
export const arrivalsFrom = ({ tripInfoList = [] }: PassExchangeInfo, code?: string) =>
  tripInfoList
    .filter(({ departCity }) => isCity(departCity) && departCity.cityCode3 === code)
    .flatMap(({ arriveCityList = [] }) => arriveCityList.filter(isCity));
