/*
 * Lets the user choose the dates for a route and starts the flight search. The parent supplies the
 * cities, a key for the route and the record with the seat dates. The form itself keeps only the
 * chosen dates, tagged with their route, and which calendar is open. A tap on a date opens its
 * calendar or explains why it can't, the calendar stores the day, and the button passes the dates
 * on.
 */
import { type ReactNode, useState } from 'react';
import { Text, View } from 'react-native';
import { RetryLine } from '@/app/shell/load-failed';
import { PopupDate, returnTexts } from '@/components/flight/popup-date';
import { Icon } from '@/components/icon/icon';
import { ScrollView } from '@/components/layout/scroll-view';
import { Section } from '@/components/page/section';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { Loading } from '@/kit/loading/loading';
import { PressArea } from '@/kit/press-area';
import { Toast } from '@/kit/toast/toast';
import { shortWeekdayText } from '@/utils/date-texts';
import { useOneTap } from '@/utils/hooks/use-one-tap';
import type { useRecord } from '@/utils/hooks/use-record';
import { createStyle, themes } from '@/utils/theme';

/** Dates with free seats, as "yyyy-MM-dd". */
interface SeatDays {
  /**
   * An empty list means no free seats, and a tap then shows a message instead of a calendar. The
   * first day is where the calendar starts while none is chosen.
   */
  goDays: string[];
  backDays: string[];
}

interface TripFormProps {
  /** City names, or fields to choose the cities. */
  from: ReactNode;
  to: ReactNode;
  /**
   * Hides the return date and allows a search without one.
   */
  isOneWay?: boolean;
  /** Shows above the cities whether it is a one-way or a round trip. */
  showsTripType?: boolean;
  /** Key of the route once both cities are known. Another route resets the chosen dates. */
  route?: string;
  /**
   * Its loading, error and answer decide what a tap on a date does. After a failure, that tap
   * loads the dates again.
   */
  days: ReturnType<typeof useRecord<unknown, SeatDays>>;
  /** Passengers, shown below the dates. */
  passengers?: string;
  /**
   * Runs only once an outbound day is chosen. A one-way trip offers no field for backDay.
   */
  onSearch: (goDay: string, backDay?: string) => void;
  /** Tips, shown below the card. */
  children?: ReactNode;
}

/** Form for the route and dates of an exchange. */
export function TripForm({
  from,
  to,
  isOneWay = false,
  showsTripType,
  route,
  days,
  passengers,
  onSearch,
  children,
}: TripFormProps) {
  const { formatMessage } = useIntl();
  const [chosen, setChosen] = useState<{ route?: string; goDay?: string; backDay?: string }>({});
  // A new route doesn't clear the stored dates; they are ignored while their route differs. After
  // switching from route A to B and back, the dates for A show again unless others were chosen for
  // B. While no route is known, the stored dates stay visible.
  const { goDay, backDay } = !route || chosen.route === route ? chosen : {};
  // One state for both calendars, so they can't be open at the same time. Undefined closes them.
  const [calendar, setCalendar] = useState<'go' | 'back'>();
  // Both lists are empty until the record has an answer.
  const { goDays = [], backDays = [] } = days.answer ?? {};
  // Dates as "yyyy-MM-dd" sort like text, so a plain comparison works. With goDay 2027-01-09 and
  // return days on the 8th, 9th and 10th, the 9th and 10th remain: a return on the same day is
  // allowed. Without an outbound date, all return days are offered.
  const offered = goDay ? backDays.filter(day => day >= goDay) : backDays;
  // The button is disabled without goDay; the check here also narrows it to a string for onSearch.
  const search = useOneTap(() => goDay && onSearch(goDay, backDay));
  const chooseGoDay = formatMessage({ id: 'exchange.trip.goDay', defaultMessage: '选择去程日期' });
  const chooseBackDay = formatMessage({ id: 'exchange.trip.backDay', defaultMessage: '选择返程日期' });

  // The order of the checks matters. The lists are also empty while no route is known or after a
  // failed load, so those cases must be handled before the messages about seats, which would
  // otherwise report a full route.
  function open(direction: 'go' | 'back') {
    // Screen readers can reach the buttons behind the loading overlay.
    if (days.loading) return;
    if (!route) {
      Toast.info(formatMessage({ id: 'exchange.trip.citiesFirst', defaultMessage: '请先选择去返程的城市' }));
    } else if (days.error) days.refresh();
    else if (direction === 'go' && !goDays.length) {
      Toast.info(
        formatMessage({ id: 'exchange.trip.noSeats', defaultMessage: '太火爆了，该航线当前暂无座位' }),
      );
    } else if (direction === 'back' && !offered.length) {
      // Also shown when there are return days, but each of them lies before the chosen outbound
      // date.
      Toast.info(
        formatMessage({ id: 'exchange.trip.noSeatsBack', defaultMessage: '太火爆了，返程航线当前暂无座位' }),
      );
    } else setCalendar(direction);
  }

  // Choosing an outbound day stores no backDay, so the return day has to be chosen again, since it
  // might now lie too early. Choosing a return day keeps goDay. In the second calendar, title
  // comes after the spread of returnTexts so that it wins over a title in there.
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Section>
        {showsTripType ? (
          <Text style={styles.kind}>
            {isOneWay
              ? formatMessage({ id: 'exchange.trip.oneWay', defaultMessage: '单程' })
              : formatMessage({ id: 'exchange.trip.return', defaultMessage: '往返' })}
          </Text>
        ) : null}
        <View style={styles.line}>
          {from}
          <Icon type="icon-feiji_airplane" size={22} color={themes.$primaryColorRed} />
          {to}
        </View>
        <View style={styles.line}>
          <Day day={goDay} placeholder={chooseGoDay} onPress={() => open('go')} />
          {isOneWay ? null : (
            <Day isAtEnd day={backDay} placeholder={chooseBackDay} onPress={() => open('back')} />
          )}
        </View>
        {days.error ? <RetryLine error={days.error} onRetry={days.refresh} /> : null}
        {passengers ? <Text style={styles.passengers}>{passengers}</Text> : null}
        <Button
          type="primary"
          size="large"
          capsule
          disabled={!route || !goDay || !(isOneWay || backDay)}
          onPress={search}
          style={styles.search}
        >
          {formatMessage({ id: 'exchange.trip.search', defaultMessage: '查询航班' })}
        </Button>
      </Section>
      {children ? <Tips>{children}</Tips> : null}
      <PopupDate
        visible={calendar === 'go'}
        title={chooseGoDay}
        isMultiSelect={false}
        hidePrice
        value={goDay ?? goDays[0]}
        allowDates={goDays}
        handleOnDayRange={day => setChosen({ route, goDay: day })}
        onClose={() => setCalendar(undefined)}
      />
      <PopupDate
        visible={calendar === 'back'}
        isMultiSelect={false}
        hidePrice
        value={backDay ?? offered[0]}
        allowDates={offered}
        handleOnDayRange={day => setChosen({ route, goDay, backDay: day })}
        onClose={() => setCalendar(undefined)}
        {...returnTexts()}
        title={chooseBackDay}
      />
      <Loading toast visible={days.loading} />
    </ScrollView>
  );
}

/** Grey tips below the card of an exchange. */
export const Tips = ({ children }: { children: ReactNode }) => (
  <View style={styles.tips}>
    <FormattedMessage id="flights.detail.kindReminder" defaultMessage="温馨提示" style={styles.tipsTitle} />
    {children}
  </View>
);

/**
 * The placeholder shows while no day is set. isAtEnd aligns the text to the right edge, for the
 * second date of a row.
 */
interface DayProps {
  day?: string;
  placeholder: string;
  isAtEnd?: boolean;
  onPress: () => void;
}

/**
 * The whole field is the tap area, not just its text.
 */
const Day = ({ day, placeholder, isAtEnd, onPress }: DayProps) => (
  <PressArea onPress={onPress} style={styles.half}>
    <Text style={[styles.day, isAtEnd && styles.toTheRight]}>
      {day ? shortWeekdayText(day) : placeholder}
    </Text>
  </PressArea>
);

/** Shows a city that can't be changed. */
export const FixedCity = ({ name, isAtEnd }: { name?: string; isAtEnd?: boolean }) => (
  <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.city, isAtEnd && styles.toTheRight]}>
    {name}
  </Text>
);

/**
 * `half` repeats the minimum height of `line`, so that a date can be tapped over the full height
 * of its row. Both dates have flex 1 and share the width equally; a one-way trip leaves it all to
 * the first.
 */
const styles = createStyle({
  page: { gap: 16, padding: 12, paddingBottom: 32 },
  kind: {
    text: 'heading',
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderColor: '$lightGrayBg',
    color: '$primaryColor',
    textAlign: 'center',
  },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    borderBottomWidth: 1,
    borderColor: '$lightGrayBg',
  },
  half: { flex: 1, justifyContent: 'center', minHeight: 52 },
  city: { text: 'figure', flex: 1 },
  day: { text: 'large', fontWeight: '500' },
  toTheRight: { textAlign: 'right' },
  passengers: { text: 'body' },
  search: { marginTop: 4 },
  tips: { gap: 8, paddingHorizontal: 4 },
  tipsTitle: { text: 'title', color: '$colorTextNote' },
});
