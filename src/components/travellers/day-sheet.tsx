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
  /** Opens the sheet when pressed. */
  children: ReactElement;
}

/** A row of a form that opens the days to choose from. */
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
