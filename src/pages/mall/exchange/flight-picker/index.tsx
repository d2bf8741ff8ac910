/*
 * Lets the user pick a day and then one of that day's flights. The `exchange` from the route
 * params carries the state from screen to screen: without `go` the page offers outbound flights,
 * with `go` it offers return flights. A tap fetches the details of the flight, logs it for a box
 * and hands the combined flight to the callback of `useContinue`. That callback answers the caller
 * if there is a `choice`. Otherwise it opens the next picker or the pre-order page with an
 * extended copy of `exchange`.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { choiceOf, useAnswer } from '@/app/shell/choice';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { useRouteParams } from '@/app/shell/route-params';
import { checkBackFlight, checkSeatEnough } from '@/components/flight/flight-dates';
import { DateStrip } from '@/components/flight/flight-list/date-strip';
import { NoFlights } from '@/components/flight/flight-list/no-flights';
import { confirmShortStay } from '@/components/flight/short-stay';
import { stripStyles } from '@/components/flight/strip-styles';
import { NoticeBox } from '@/components/page/notice-box';
import { FormattedMessage, translate, useIntl } from '@/i18n/intl';
import { LongList } from '@/kit/list/long-list';
import { Loading } from '@/kit/loading/loading';
import { Toast } from '@/kit/toast/toast';
import { NavigationService, useLeave } from '@/platform/navigation';
import { usePersistFn } from '@/platform/use-persist-fn';
import { queryBatchCabin } from '@/services/exchange';
import { getTicketSearchDetail } from '@/services/flight/flight';
import type { FlightJourney } from '@/services/types/flight/search';
import { dayText } from '@/utils/date-texts';
import { useOneTap } from '@/utils/hooks/use-one-tap';
import { useRecord } from '@/utils/hooks/use-record';
import { useSubmit } from '@/utils/hooks/use-submit';
import { createStyle } from '@/utils/theme';
import {
  type ChosenFlight,
  departureOf,
  type Exchange,
  params as exchangeParams,
  landingOf,
  PICKERS,
  withDetails,
} from '../exchange';
import { FlightRow } from '../flight-row';
import { NoExchange } from '../no-exchange';
import { daysOf, searchOf } from '../search-flights';
import { useExchangeLog } from '../use-exchange-log';

/**
 * The page is tracked under this title with or without an exchange.
 */
const TRACK_TITLE = 'Flight Picker';

/** `choice` is set when a box asks for a single flight. */
export const params = { ...exchangeParams, choice: choiceOf<ChosenFlight>() };

/** Lists the flights that a product can be exchanged for: first the outbound ones, then the return ones. */
export default function ExchangeFlightPicker() {
  const { formatMessage } = useIntl();
  const { exchange } = useRouteParams(params);
  return exchange ? (
    <Flights exchange={exchange} />
  ) : (
    <PageContainer
      title={formatMessage({ id: 'exchange.trip.title', defaultMessage: '兑换航班' })}
      trackTitle={TRACK_TITLE}
    >
      <NoExchange />
    </PageContainer>
  );
}

/**
 * Rendered only if there is an exchange, so the hooks below can read it without checks.
 */
function Flights({ exchange }: { exchange: Exchange }) {
  const { formatMessage } = useIntl();
  const { kind, info, rule, isInter, go } = exchange;
  const days = daysOf(exchange);
  // A day that is already set in the exchange wins over the first available one. If there is
  // neither, `day` stays undefined and the page shows the sold-out text instead of a search
  // result.
  const [day, setDay] = useState((go ? exchange.backDay : exchange.goDay) ?? days[0]);
  const { leg, detail } = searchOf(exchange);
  // The search covers a single day, which is both the start and the end of the leg. Choosing
  // another day changes the query.
  const flights = useRecord(queryBatchCabin, day ? [{ ...leg, startDate: day, endDate: day }] : undefined);
  // Without an answer the list is empty and there is no `shoppingKey`.
  const { shoppingKey, flightInfos = [] } = flights.answer ?? {};
  // A return flight has to depart after the outbound one lands. The comparison is strict, so a
  // flight whose departure equals the landing drops out too.
  const offered = go ? flightInfos.filter(flight => departureOf(flight) > landingOf(go)) : flightInfos;
  const finish = useContinue(exchange);
  const log = useBoxLog(exchange, day);

  // Ends in one of two ways. Without `resultData` the flight counts as sold out: a toast says so,
  // the list is refreshed and the user stays here. Otherwise the flight is logged and passed on.
  const [load, isLoading] = useSubmit(async (flight: FlightJourney) => {
    const { flightInfoKey } = flight;
    // The details are requested with both the key of the flight and the `shoppingKey` of the
    // search that listed it.
    const { resultData } = await getTicketSearchDetail({ ...detail, flightInfoKey, shoppingKey });
    if (!resultData) {
      Toast.info(
        formatMessage({ id: 'exchange.box.soldOut', defaultMessage: '太火爆啦，座位已经全部被抢光啦！' }),
      );
      return flights.refresh();
    }
    // Logged before `finish`, which may leave this page.
    log(resultData);
    // Keeps the `shoppingKey` of this flight's search, because the user may open other dates before going on.
    finish(withDetails(flight, resultData, shoppingKey));
  });
  const choose = useOneTap(async (flight: FlightJourney) => {
    // A return flight that `checkBackFlight` flags needs a confirmation. If the user declines,
    // nothing is requested and the list stays as it is.
    if (go && checkBackFlight(go, flight) && !(await confirmShortStay())) return;
    await load(flight);
  }, 500);

  // A search with `count` finds only flights with enough seats. Without a booking class, seats can't be checked.
  const hasSeats = (flight: FlightJourney) =>
    leg.count !== undefined ||
    !leg.cabins[0] ||
    checkSeatEnough(leg.cabins.join(), flight, info.passengerList?.length ?? 0);
  // Shared by three cases: no day, an empty answer, and an answer of which no flight is left in
  // `offered`.
  const soldOut = <SoldOut kind={kind} />;
  return (
    <PageContainer title={titleOf(exchange)} trackTitle={TRACK_TITLE} headerStyle={styles.title}>
      <View style={[stripStyles.shadow, styles.header]}>
        {/* The date of a box that was drawn by route can't be chosen. */}
        {day && (days.length || kind !== 'RANDOM_PRODUCT') ? (
          <Day day={day} days={days} isReturn={!!go} onChange={setDay} />
        ) : null}
      </View>
      {days.length || kind === 'RANDOM_PRODUCT' ? (
        <NoticeBox>
          <FormattedMessage
            id="exchange.flights.daysTip"
            defaultMessage="温馨提示：日期仅展示可兑换日期，请您合理安排出行日期。"
          />
        </NoticeBox>
      ) : null}
      {day ? (
        <RecordView record={flights} empty={soldOut}>
          {() =>
            offered.length ? (
              <LongList
                key={day}
                data={offered}
                keyExtractor={({ flightInfoKey }) => flightInfoKey}
                renderItem={({ item }) => (
                  <View style={styles.row}>
                    <FlightRow
                      flight={item}
                      rule={rule}
                      isInter={isInter}
                      isFull={!hasSeats(item)}
                      onSelect={() => choose(item)}
                    />
                  </View>
                )}
                showsVerticalScrollIndicator={false}
                contentContainerStyle={styles.list}
              />
            ) : (
              soldOut
            )
          }
        </RecordView>
      ) : (
        soldOut
      )}
      <Loading toast visible={isLoading} />
    </PageContainer>
  );
}

/**
 * Uses the cities of the return direction once an outbound flight is chosen. For a box the title
 * is just the names, and `filter(Boolean)` prevents a dangling dash: "A" and "B" give "A - B",
 * while "A" alone gives "A".
 */
function titleOf({ kind, info, go }: Exchange) {
  const cities = go ? info.returnInfo : info.onwardInfo;
  const values = { from: cities?.departCity.cityNameCn, to: cities?.arriveCity.cityNameCn };
  if (kind === 'RANDOM_PRODUCT') return [values.from, values.to].filter(Boolean).join(' - ');
  return go
    ? translate('exchange.flights.back', '选返程：{from} - {to}', values)
    : translate('exchange.flights.go', '选去程：{from} - {to}', values);
}

interface DayProps {
  day: string;
  /** Available dates. Empty if the date is fixed. */
  days: string[];
  /**
   * Selects the return wording of the fixed date and is passed on to the date strip.
   */
  isReturn: boolean;
  onChange: (day: string) => void;
}

/**
 * Shows a strip if there are dates to choose from, else the day as plain text, in which case
 * `onChange` is never called. The strip hides prices, so its price calendars can stay empty.
 */
const Day = ({ day, days, isReturn, onChange }: DayProps) =>
  days.length ? (
    <DateStrip
      depDate={day}
      days={days}
      priceCalendars={[]}
      hidePrice
      allowDates={days}
      isReturn={isReturn}
      handleSetDatePrice={onChange}
    />
  ) : (
    <FormattedMessage
      {...(isReturn
        ? { id: 'exchange.flights.backDay', defaultMessage: '返程日期：{day}' }
        : { id: 'exchange.flights.goDay', defaultMessage: '去程日期：{day}' })}
      values={{ day: dayText(day) }}
      style={styles.day}
    />
  );

/**
 * Suggests another route for a `RANDOM_PRODUCT`, whose date may be fixed, and another date for the
 * other kinds.
 */
const SoldOut = ({ kind }: Pick<Exchange, 'kind'>) => (
  <NoFlights>
    <FormattedMessage
      {...(kind === 'RANDOM_PRODUCT'
        ? {
            id: 'exchange.flights.noRoute',
            defaultMessage: '太火爆啦！\n您的航班已被抢光啦，请您换条航线试试吧！',
          }
        : {
            id: 'exchange.flights.none',
            defaultMessage: '太火爆啦！\n该日期的航班已被抢光啦，请您换个日期试试吧',
          })}
    />
  </NoFlights>
);

/** Returns a callback that goes on with a chosen flight: to the box, the return flights or the order. */
function useContinue(exchange: Exchange) {
  const { choice } = useRouteParams(params);
  const answer = useAnswer(choice);
  const leave = useLeave();
  const { kind, orderId, go, isOneWay } = exchange;
  return (flight: ChosenFlight) => {
    // With a `choice` the caller gets the flight itself, and no further exchange is built or
    // opened.
    if (choice) return answer(flight);
    leave(() => {
      // Extends a copy, so the exchange of this page stays unchanged. If the user returns to the
      // outbound list, `go` is still unset there and another flight can be chosen.
      const next: Exchange = go ? { ...exchange, back: flight } : { ...exchange, go: flight };
      // A round trip passes here twice. The first time `go` is unset, so the return picker is
      // pushed on top of this one; the second time the order page replaces the return picker. A
      // one-way trip goes to the order page at once.
      if (go || isOneWay) {
        NavigationService.replace('OrderRandomExchangePreOrder', { exchange: next, orderId });
      } else NavigationService.push(PICKERS[kind], { exchange: next, orderId });
    });
  };
}

/** Logs the dates that are viewed for a box. Returns a callback that logs the chosen flight. */
function useBoxLog({ kind, go }: Exchange, day?: string) {
  const log = useExchangeLog();
  // Other kinds aren't logged: `enter` and the returned callback both stop early for them.
  const isBox = kind === 'RANDOM_PRODUCT';
  // `activeDate` is null for the opening of the page and a day for each date viewed.
  const enter = usePersistFn((activeDate: string | null) => {
    if (!isBox) return;
    if (go) log('SELECT_BACK_FLIGHT', '进入选择返程程航班页面', { activeDate });
    else log('SELECT_GO_FLIGHT', '进入选择去程航班页面', { activeDate });
  });
  // Logs the opened page first, then each date.
  useEffect(() => enter(null), []);
  // React runs effects in the order of their declaration. Moving this one above the other would
  // log the first day before the opened page.
  useEffect(() => {
    if (day) enter(day);
  }, [day]);
  // Receives the fetched details of the flight, not its entry in the list.
  return (selectedData: FlightJourney) => {
    if (!isBox) return;
    if (go) log('CLICK_BACK_FLIGHT', '点击返程航班', { selectedData });
    else log('CLICK_GO_FLIGHT', '点击去程航班', { selectedData });
  };
}

const styles = createStyle({
  title: { backgroundColor: '$white' },
  header: { zIndex: 1 },
  day: { text: 'body', paddingVertical: 10, textAlign: 'center' },
  row: { paddingBottom: 12 },
  list: { paddingHorizontal: 12, paddingTop: 12, paddingBottom: 16 },
});
