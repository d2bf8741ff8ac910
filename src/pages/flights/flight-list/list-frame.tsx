import { type ReactNode, useEffect, useMemo } from 'react';
import { View } from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { useFlightBooking } from '@/components/flight/flight-context';
import { earliestDay, getSearchFlightDate } from '@/components/flight/flight-dates';
import { DateStrip } from '@/components/flight/flight-list/date-strip';
import { stripStyles } from '@/components/flight/strip-styles';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import { Toast } from '@/kit/toast/toast';
import { chinaDay } from '@/platform/china-time';
import { useFrontCheck, useReturn } from '@/platform/navigation';
import { usePersistFn } from '@/platform/use-persist-fn';
import { createAgeCheck } from '@/services/changes';
import type { FlightQueryParams } from '@/services/types/flight/search';
import { dayText } from '@/utils/date-texts';
import { useOneTap } from '@/utils/hooks/use-one-tap';
import { useAppReturn } from '@/utils/hooks/use-refetch';
import { useToday } from '@/utils/hooks/use-today';
import { createStyle } from '@/utils/theme';
import { NoFlight } from '../no-flight';
import { usePriceCalendar } from '../use-price-calendar';
import { useListParams } from './use-list-params';

/**
 * Returns a function that searches for another day or cabin. The current flights stay until the new ones have
 * loaded.
 */
export function useNewSearch() {
  const { fetchFlight } = useFlightBooking();
  const { formatMessage } = useIntl();
  return useOneTap(async (changes: Partial<FlightQueryParams>) => {
    if (await fetchFlight(changes)) return;
    Toast.info(
      formatMessage({ id: 'flights.list.noAnswer', defaultMessage: '暂未查询到航班信息，请稍后重试' }),
    );
  }, 0);
}

/**
 * Repeats the search for outbound flights when the user returns to an old list, because flights depart and prices change.
 * Once its day has passed, the list shows today's flights.
 */
function useCurrentFlights() {
  const { flightStore } = useFlightBooking();
  const { voyageType } = useListParams();
  const search = useNewSearch();
  const isInFront = useFrontCheck();
  const today = useToday();
  const { flightList, queryParams: { depDate, backDate } = {} } = flightStore;
  // biome-ignore lint/correctness/useExhaustiveDependencies: new for each answer
  const isOld = useMemo(createAgeCheck, [flightList]);

  const renew = usePersistFn(() => {
    // The return flights belong to the outbound flight that was chosen from this search.
    if (!depDate || voyageType === 'back' || !isInFront()) return;
    const isPast = depDate < earliestDay();
    if (!isPast && !isOld()) return;
    const day = isPast ? chinaDay() : depDate;
    search({ depDate: day, backDate: backDate && backDate < day ? day : backDate });
  });
  useReturn(renew);
  useAppReturn(renew);
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs at midnight
  useEffect(renew, [today]);
}

interface ListFrameProps {
  onDay: (depDate: string) => void;
  /** Shown below the days. */
  header?: ReactNode;
  children: ReactNode;
}

/** The frame of both flight lists: title, date selection and loading state. */
export function ListFrame({ onDay, header, children }: ListFrameProps) {
  const { formatMessage } = useIntl();
  const { flightStore, loading } = useFlightBooking();
  const { tripType, voyageType, ticketType, promoCode } = useListParams();
  const { orgCity = '', dstCity = '', depDate, backDate } = flightStore.queryParams ?? {};
  const isReturn = voyageType === 'back';
  useCurrentFlights();
  const prices = usePriceCalendar(tripType === 'OW' ? flightStore.queryParams : undefined);

  if (!depDate) return <NoFlight trackTitle="航班列表" search={{ ticketType, promoCode }} />;

  const title = {
    OW: `${orgCity} - ${dstCity}`,
    RT: isReturn
      ? formatMessage(
          { id: 'flights.list.chooseReturn', defaultMessage: '选返程：{from} - {to}' },
          { from: dstCity, to: orgCity },
        )
      : formatMessage(
          { id: 'flights.list.chooseOutbound', defaultMessage: '选去程：{from} - {to}' },
          { from: orgCity, to: dstCity },
        ),
  }[tripType];

  return (
    <PageContainer title={title} trackTitle="航班列表" headerStyle={styles.title} style={styles.page}>
      <View style={[stripStyles.shadow, styles.header]}>
        {tripType === 'OW' ? (
          <DateStrip
            depDate={depDate}
            days={getSearchFlightDate(depDate)}
            priceCalendars={prices}
            handleSetDatePrice={onDay}
          />
        ) : (
          <FormattedMessage
            {...(isReturn
              ? { id: 'flights.list.returnDate', defaultMessage: '返程日期：{date}' }
              : { id: 'flights.list.outboundDate', defaultMessage: '去程日期：{date}' })}
            values={{ date: dayText((isReturn ? backDate : depDate) ?? '') }}
            style={styles.rtDate}
          />
        )}
        {header}
      </View>
      {children}
      <Loading toast visible={loading} />
    </PageContainer>
  );
}

const styles = createStyle({
  page: { backgroundColor: '$colorBackground' },
  title: { backgroundColor: '$white' },
  header: { zIndex: 1 },
  rtDate: { text: 'body', lineHeight: 40, textAlign: 'center' },
});
