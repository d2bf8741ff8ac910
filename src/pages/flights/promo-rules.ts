/*
 * Loads a notice from the back end and reads its text as a JSON list of rules, through a cached
 * request.
 */
import { flightNotice } from '@/services/flight/flight';
import { parseBackendJson } from '@/services/parse-backend-json';
import type { PromoRule } from '@/services/types/flight/search';
import { createCachedRequest } from '@/utils/hooks/use-cached-request';

/** Explanations for fares that the user can't book. */
export const promoRules = createCachedRequest(async (): Promise<PromoRule[] | undefined> => {
  const { resultData } = await flightNotice({
    depDate: '2024-11-20',
    airport: false,
    saleStatus: 'SJ',
    noticeName: '不可预订反馈',
  });
  // No notice gives undefined, while a notice with empty content gives an empty list. Only the
  // first notice is read.
  return resultData?.length ? parseBackendJson(resultData[0]?.content || '[]') || [] : undefined;
});
