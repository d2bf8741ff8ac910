import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import { FORMAT } from '@/utils/constants/formats';

export const dayFromNow = (days: number) => format(addDays(new Date(), days), FORMAT.dDate);

/** The days of which the status of a flight is known, "yyyy-MM-dd". */
export const getDateList = () => [-2, -1, 0, 1, 2].map(dayFromNow);
