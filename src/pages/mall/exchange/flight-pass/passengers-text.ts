/*
 * Counts the passengers of three types and joins the translated counts into one line, which is
 * empty for an empty or omitted list.
 */
import { translate } from '@/i18n/intl';
import type { MemberPassenger } from '@/services/types/traveller';

/** Formats the number of passengers per type, such as "成人2人 儿童1人". */
export function passengersText(passengers: MemberPassenger[] = []) {
  const count = (type: string) => passengers.filter(({ passengerType }) => passengerType === type).length;
  const [adults, children, infants] = [count('ADT'), count('CHD'), count('INF')];
  // An absent type stays here as 0, and `filter(Boolean)` drops it before the join.
  return [
    adults && translate('exchange.people.adults', '成人{count}人', { count: adults }),
    children && translate('exchange.people.children', '儿童{count}人', { count: children }),
    infants && translate('exchange.people.infants', '婴儿{count}人', { count: infants }),
  ]
    .filter(Boolean)
    .join(' ');
}
