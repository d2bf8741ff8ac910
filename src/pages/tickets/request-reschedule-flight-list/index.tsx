/*
 * Shows the flights of one day that a booked flight can be changed to, and lets the user switch
 * days, sort the list and pick a flight. The change in progress comes from useChange, and a
 * placeholder takes the screen's place when there is none. The shown day is local state and part
 * of the list request, while the sort order is applied here to the answer. A new day and a picked
 * flight pass through the same helper, which either shows a reason against them or goes ahead. A
 * picked flight joins the change, together with the list's shopping key, and travels on to the
 * detail screen.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { getDaysAround } from '@/components/flight/flight-dates';
import { DateStrip } from '@/components/flight/flight-list/date-strip';
import { FlightListItem } from '@/components/flight/flight-list/flight-list-item';
import { SortBar } from '@/components/flight/flight-list/sort-bar';
import { type Sort, sortJourneys } from '@/components/flight/flight-list/sort-journeys';
import { stripStyles } from '@/components/flight/strip-styles';
import { useIntl } from '@/i18n/intl';
import { LongList } from '@/kit/list/long-list';
import { NavigationService } from '@/platform/navigation';
import { getRescheduleFlightList } from '@/services/flight/changes';
import type { FlightJourney } from '@/services/types/flight/search';
import { errorModal } from '@/utils/dialogs';
import { useOneTap } from '@/utils/hooks/use-one-tap';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle } from '@/utils/theme';
import { type FlightChange, toFlight, toSearch, useChange } from '../flight-change';
import { NoChange } from '../no-change';
import { getAllowedDays, whyNotLand, whyNotMove } from '../reschedule-days';

const TRACK_TITLE = 'Flight Status List';

export { params } from '../flight-change';

/** Lists the flights to change to, by day. */
export default function RequestRescheduleFlightList() {
  const { formatMessage } = useIntl();
  const change = useChange();
  // Flights is a component of its own so that its state and its request exist only once there is a
  // change to read them from.
  return change ? (
    <Flights {...change} />
  ) : (
    <PageContainer
      title={formatMessage({ id: 'tickets.change.title', defaultMessage: '申请改期' })}
      trackTitle={TRACK_TITLE}
    >
      <NoChange />
    </PageContainer>
  );
}

function Flights({ change, oldFlight, part }: NonNullable<ReturnType<typeof useChange>>) {
  const { formatMessage } = useIntl();
  const { order, passengers, prices } = change;
  const [depDate, setDepDate] = useState(change.day);
  const [sort, setSort] = useState<Sort>({ type: 'date', active: 'up' });
  const allowedDays = getAllowedDays(order);
  // The search repeats the old flight on the shown day. flightId stands after the spread, so its
  // text form wins over a flightId from toFlight.
  const flights = useRecord(getRescheduleFlightList, {
    reqData: {
      ...toSearch(order, passengers),
      flights: [{ ...toFlight(oldFlight, depDate), flightId: String(oldFlight.flightId) }],
    },
  });
  // Comes from the same answer as the listed flights, so a picked flight is passed on with the key
  // of its own list.
  const { shoppingKey = '' } = flights.answer ?? {};

  /** Shows why something isn't possible, or does it. */
  function explainOrRun(reason: string | undefined, go: () => void) {
    if (reason) errorModal(formatMessage({ id: 'common.modal.tipTitle', defaultMessage: '提示' }), reason);
    else go();
  }
  // The check runs before the state is set, so a refused day leaves the strip and the list as they
  // were.
  const showDay = (day: string) => explainOrRun(whyNotMove(passengers, order, day), () => setDepDate(day));

  // Checks again because the strip compared days alone. If the next flight leaves at 18:30 on
  // 2026-07-20, that day passes in the strip, but a flight that lands there at 18:35 is refused
  // here.
  const open = useOneTap((flight: FlightJourney) => {
    const landing = `${flight.arrivalDate}T${flight.arrivalTime}`;
    const next: FlightChange = { ...change, flight, shoppingKey };
    explainOrRun(whyNotLand(passengers, order, landing), () =>
      NavigationService.navigate('RequestRescheduleFlightDetail', { change: next, ...part }),
    );
  }, 500);

  return (
    <PageContainer
      title={[oldFlight.orgAirport.cityName, oldFlight.dstAirport.cityName].filter(Boolean).join(' - ')}
      trackTitle={TRACK_TITLE}
      forceInset={{ bottom: 'never' }}
      headerStyle={styles.title}
    >
      <View style={[stripStyles.shadow, styles.header]}>
        <DateStrip
          depDate={depDate}
          days={allowedDays.length ? allowedDays : getDaysAround(depDate)}
          priceCalendars={prices}
          hidePrice
          allowDates={allowedDays}
          handleSetDatePrice={showDay}
        />
      </View>
      <SortBar sort={sort} onChange={setSort} />
      <RecordView record={flights}>
        {({ data }) => (
          <LongList
            // Remounts for another day or sort order, to start at the top.
            key={[shoppingKey, sort.type, sort.active].join()}
            data={sortJourneys(data, sort)}
            keyExtractor={({ flightInfoKey }) => flightInfoKey}
            renderItem={({ item }) => (
              <FlightListItem flightInfo={item} shoppingKey={shoppingKey} onSelectFlight={open} isForChange />
            )}
            showsVerticalScrollIndicator={false}
            contentContainerStyle={styles.list}
          />
        )}
      </RecordView>
    </PageContainer>
  );
}

/**
 * The zIndex keeps the header's shadow above the sort bar, which comes later and would otherwise
 * be painted over it.
 */
const styles = createStyle({
  title: { backgroundColor: '$white' },
  header: { zIndex: 1 },
  list: { paddingHorizontal: 12, paddingBottom: 32 },
});
