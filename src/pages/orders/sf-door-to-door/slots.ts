import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import type { TimeSlot } from '@/components/order/slot-columns';
import { translate } from '@/i18n/intl';
import { chinaDate } from '@/platform/china-time';
import { FORMAT } from '@/utils/constants/formats';

/** Working hours of a courier, such as "08:00" to "18:00". */
export interface PickupHours {
  startTm?: string;
  endTm?: string;
}

const hourOf = (time = '') => Number(time.slice(0, 2)) || 0;
const clock = (hour: number) => `${String(hour).padStart(2, '0')}:00`;

/** Returns the pickup hours of today and the next two days. The time is the key of each slot. */
export function slotsFor({ startTm, endTm }: PickupHours, now = chinaDate()): TimeSlot[] {
  const [start, end, hour] = [hourOf(startTm), hourOf(endTm), now.getHours()];
  if (!start || !end) return [];
  return [0, 1, 2].flatMap(days => {
    if (!days && hour >= end) return [];
    const first = days ? start : Math.max(start, hour);
    const day = format(addDays(now, days), FORMAT.dDate);
    return Array.from({ length: Math.max(0, end - first + 1) }, (_, index) => first + index).map(from => ({
      key: `${day} ${clock(from)}`,
      day,
      text:
        !days && from === hour
          ? translate('trade.afterSales.onHour', '一小时之内')
          : `${clock(from)}-${clock(from + 1)}`,
    }));
  });
}

/** Formats the key of a slot, such as "2026-12-24 09:00-10:00". */
export const describeSlot = (key: string) => `${key}-${clock(Number(key.slice(11, 13)) + 1)}`;
