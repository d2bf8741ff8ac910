import { flightNotice } from '@/services/flight/flight';
import { readAnswer } from '@/services/read-answer';
import type { PromoRule } from '@/services/types/flight/search';
import { keepAnswer } from '@/utils/hooks/use-kept';

/** What explains the fares that somebody can't book. */
export const promoRules = keepAnswer(async (): Promise<PromoRule[] | undefined> => {
  const { resultData } = await flightNotice({
    depDate: '2024-11-20',
    airport: false,
    saleStatus: 'SJ',
    noticeName: '不可预订反馈',
  });
  return resultData?.length ? readAnswer(resultData[0]?.content || '[]') || [] : undefined;
});
