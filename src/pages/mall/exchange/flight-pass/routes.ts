import type { PassExchangeInfo } from '@/services/types/exchange';
import { isCity } from '../exchange';

export const departuresOf = ({ tripInfoList = [] }: PassExchangeInfo) =>
  tripInfoList.flatMap(({ departCity }) => (isCity(departCity) ? departCity : []));

/** A departure city may have several routes. The pass covers all of them. */
export const arrivalsFrom = ({ tripInfoList = [] }: PassExchangeInfo, code?: string) =>
  tripInfoList
    .filter(({ departCity }) => isCity(departCity) && departCity.cityCode3 === code)
    .flatMap(({ arriveCityList = [] }) => arriveCityList.filter(isCity));
