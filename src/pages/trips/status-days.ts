import { chinaDay, now } from '@/platform/china-time';
import { DAY } from '@/utils/constants/durations';

/** Returns the days for which the flight status is available, "yyyy-MM-dd". */
export const getDateList = () => [-2, -1, 0, 1, 2].map(days => chinaDay(now() + days * DAY));
