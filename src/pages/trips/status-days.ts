import { chinaDay, now } from '@/platform/china-time';
import { DAY } from '@/utils/constants/durations';

/** The days of which the status of a flight is known, "yyyy-MM-dd". */
export const getDateList = () => [-2, -1, 0, 1, 2].map(days => chinaDay(now() + days * DAY));
