/*
 * Offers hourly time slots from 9:00 to 21:00 for today and the next two days, and formats a
 * chosen one as text.
 */
import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import { startOfDay } from 'date-fns/startOfDay';
import type { DeliverySlot } from '@/services/types/trade/checkout';
import { HOUR } from '@/utils/constants/durations';

const [OPENS, CLOSES] = [9, 21];
/** This hour is always fully booked. */
const RUSH_HOUR = 18;

/** Creates hourly slots for delivery and pick-up for three days. */
export function createSlots(now = Date.now()): DeliverySlot[] {
  return [0, 1, 2].flatMap(days => {
    const day = startOfDay(addDays(now, days)).getTime();
    // Today's slots must start more than half an hour from now: at 10:29 the first is 11:00, at
    // 10:30 it is 12:00. Later days keep all twelve.
    return Array.from({ length: CLOSES - OPENS }, (_, index) => OPENS + index)
      .filter(hour => days || new Date(now).setHours(hour, 0) > now + HOUR / 2)
      .map(hour => ({
        hashKey: `${day}.${hour}`,
        day,
        startTime: `${String(hour).padStart(2, '0')}:00`,
        endTime: `${String(hour + 1).padStart(2, '0')}:00`,
        enable: hour !== RUSH_HOUR,
      }));
  });
}

export const describeSlot = ({ day, startTime, endTime }: DeliverySlot) =>
  `${format(day, 'yyyy-MM-dd')} ${startTime}-${endTime}`;
