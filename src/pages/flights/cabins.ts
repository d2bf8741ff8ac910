/*
 * Lists the cabin classes that can be chosen, each pairing the code with a translatable name that
 * falls back to Chinese.
 */
import type { MessageDescriptor } from '@/i18n/intl';
import type { CabinClass } from '@/services/types/flight/search';

export const CABINS: { value: CabinClass; name: MessageDescriptor }[] = [
  { value: 'Y', name: { id: 'flights.cabin.economy', defaultMessage: '经济舱' } },
  { value: 'W', name: { id: 'flights.cabin.premiumEconomy', defaultMessage: '超级经济舱' } },
  { value: 'C', name: { id: 'flights.cabin.business', defaultMessage: '公务舱' } },
];
