import { useState } from 'react';
import { Text, View } from 'react-native';
import { FormattedMessage, translate, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { ignoreSecondTap } from '@/kit/double-tap';
import { Toast } from '@/kit/toast/toast';
import { chinaDay } from '@/platform/china-time';
import { usePersistFn } from '@/platform/use-persist-fn';
import type { PriceCalendarDay } from '@/services/types/flight/search';
import { fullDateText } from '@/utils/date-texts';
import { createStyle } from '@/utils/theme';
import { Calendar } from './calendar/calendar';
import { canChoose, type DayRange, inOrder, toDay } from './calendar/days';
import { earliestDay } from './flight-dates';
import { PelsaCommonModal } from './pelsa-common-modal';

/** Strings have the format "yyyy-MM-dd". */
type DateValue = Date | string;

interface CalendarOptions {
  priceCalendars?: PriceCalendarDay[];
  hidePrice?: boolean;
  /** By default the first day that still has flights. */
  minDate?: DateValue;
  maxDate?: DateValue;
  /** If not empty, only these days are selectable. */
  allowDates?: string[];
  /** Label of the selected day if `isMultiSelect` is false, such as "出发" or "返程". */
  circleStart?: string;
}

interface RangeChoice {
  isMultiSelect?: true;
  value?: DateValue | { start: DateValue; end?: DateValue };
  handleOnDayRange?: (range: Required<DayRange>) => void;
}

interface DayChoice {
  isMultiSelect: false;
  value?: DateValue;
  handleOnDayRange?: (day: string) => void;
}

type ChoiceProps = CalendarOptions & (RangeChoice | DayChoice) & { onClose?: () => void };
type PopupDateProps = ChoiceProps & { visible?: boolean; title?: string };

/** Props for selecting only the day of the return flight. */
export const returnTexts = () => ({
  title: translate('flights.calendar.chooseReturn', '请选择返程日期'),
  circleStart: translate('flights.calendar.back', '返程'),
});

/**
 * Sheet with a price calendar to select a range of days, or with `isMultiSelect={false}` a single day. Passes days as
 * "yyyy-MM-dd" and then calls `onClose`.
 */
export function PopupDate({ visible = false, title, ...choice }: PopupDateProps) {
  const { formatMessage } = useIntl();
  const request =
    choice.isMultiSelect === false
      ? formatMessage({ id: 'flights.calendar.chooseDay', defaultMessage: '请选择去程日期' })
      : formatMessage({ id: 'flights.calendar.chooseRange', defaultMessage: '请选择去返日期' });
  return (
    <PelsaCommonModal
      visible={visible}
      title={title ?? request}
      closeable
      onClose={choice.onClose}
      isScrollView={false}
      wrapperStyle={styles.sheet}
    >
      <PelsaCalendar {...choice} />
    </PelsaCommonModal>
  );
}

function toRange(value: RangeChoice['value'] = chinaDay()): DayRange {
  if (typeof value === 'object' && 'start' in value) {
    const start = toDay(value.start);
    return value.end ? inOrder(start, toDay(value.end)) : { start };
  }
  return { start: toDay(value), end: toDay(value) };
}

function PelsaCalendar(choice: ChoiceProps) {
  const { value, priceCalendars = [], hidePrice = false, allowDates = [], onClose } = choice;
  const { minDate = earliestDay(), maxDate = '2099-12-31', circleStart } = choice;
  const isMultiSelect = choice.isMultiSelect !== false;
  const { formatMessage } = useIntl();
  const [current, setCurrent] = useState(() => toRange(value));
  const [isEndPending, setEndPending] = useState(false);
  const limits = { minDate: toDay(minDate), maxDate: toDay(maxDate), allowDates };

  function submit({ start, end = start }: DayRange) {
    if (choice.isMultiSelect === false) choice.handleOnDayRange?.(start);
    else choice.handleOnDayRange?.({ start, end });
    onClose?.();
  }

  /** The first tap starts a new range, the second one completes it. */
  const press = usePersistFn((day: string) => {
    // The day selected before may no longer be available.
    if (!canChoose(day, limits)) return;
    const isFirst = isMultiSelect && !isEndPending;
    const next = isFirst ? { start: day } : inOrder(isEndPending ? current.start : day, day);
    setEndPending(isFirst);
    setCurrent(next);
    // A double tap on the departure day must not select it for the return, too.
    if (isFirst) ignoreSecondTap();
    else submit(next);
  });

  const { start, end } = current;
  function confirm() {
    if (!end) {
      Toast.info(formatMessage({ id: 'flights.calendar.chooseRange', defaultMessage: '请选择去返日期' }));
    } else if (!canChoose(start, limits) || !canChoose(end, limits)) {
      Toast.info(
        formatMessage({ id: 'flights.calendar.notOffered', defaultMessage: '该日期不可选，请重新选择' }),
      );
    } else submit(current);
  }

  const summary =
    isMultiSelect && end
      ? formatMessage(
          { id: 'flights.date.range', defaultMessage: '{start}-{end}' },
          { start: fullDateText(start), end: fullDateText(end) },
        )
      : fullDateText(start);
  return (
    <>
      <Calendar
        isMultiSelect={isMultiSelect}
        current={current}
        limits={limits}
        hidePrice={hidePrice}
        data={priceCalendars}
        circleStart={
          circleStart ?? formatMessage({ id: 'flights.calendar.departure', defaultMessage: '出发' })
        }
        onDayPress={press}
      />
      <View style={styles.foot}>
        <View style={styles.summary}>
          <FormattedMessage id="flights.calendar.selected" defaultMessage="已选" style={styles.caption} />
          <Text style={styles.chosen}>{summary}</Text>
        </View>
        <Button type="primary" capsule onPress={confirm} style={styles.confirm}>
          {formatMessage({ id: 'flights.calendar.confirm', defaultMessage: '确认' })}
        </Button>
      </View>
    </>
  );
}

const styles = createStyle({
  sheet: { height: '85%', maxHeight: '85%' },
  foot: {
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 10,
    backgroundColor: '$white',
    boxShadow: '0px -2px 8px rgba(0, 0, 0, 0.05)',
  },
  summary: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  caption: { text: 'hint' },
  chosen: { text: 'small', flex: 1 },
  confirm: { height: 40, borderRadius: 20 },
});
