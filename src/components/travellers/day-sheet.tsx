import { format } from 'date-fns/format';
import { parseISO } from 'date-fns/parseISO';
import type { ReactElement } from 'react';
import { DatePicker } from '@/kit/date-picker/date-picker';
import { chinaDate } from '@/platform/china-time';
import { FORMAT } from '@/utils/constants/formats';

interface DaySheetProps {
  title?: string;
  /** "yyyy-MM-dd", with or without a time. */
  value?: string;
  minDate?: Date;
  maxDate?: Date;
  onChange: (day: string) => void;
  /** Row that opens the sheet when pressed. */
  children: ReactElement;
}

/** Form row with a sheet to select a date. */
export const DaySheet = ({ value, onChange, children, ...picker }: DaySheetProps) => (
  <DatePicker
    {...picker}
    mode="date"
    isLocaleText={false}
    value={value ? parseISO(value.slice(0, 10)) : chinaDate()}
    onConfirm={date => onChange(format(date, FORMAT.dDate))}
  >
    {children}
  </DatePicker>
);
