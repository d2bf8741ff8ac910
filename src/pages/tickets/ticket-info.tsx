import { Text, View } from 'react-native';
import { CabinTag, FarePrice } from '@/components/flight/flight-info/brand-info';
import { FlightTimes } from '@/components/flight/flight-info/flight-times';
import { TransferLegItem } from '@/components/flight/flight-info/transfer-leg-item';
import { flightNameOf, legsOf, type ShownFlight } from '@/components/flight/journey';
import { FlightOrderTag } from '@/components/ticket-order/flight-order-tag';
import { FormattedMessage } from '@/i18n/intl';
import type { OrderJourney, OrderTicket } from '@/services/types/flight/orders';
import type { Direction } from '@/services/types/flight/search';
import { createStyle } from '@/utils/theme';
import { dayOf } from './journey-card';

interface TicketInfoProps {
  goJourneys: OrderJourney[];
  backJourneys: OrderJourney[];
  /** One passenger's. */
  tickets?: OrderTicket[];
}

/** One passenger's flights, each direction with its legs and their fares. */
export function TicketInfo({ goJourneys, backJourneys, tickets = [] }: TicketInfoProps) {
  const isRoundTrip = backJourneys.length > 0;
  return (
    <View style={styles.ways}>
      <Way journeys={goJourneys} voyageType="go" isRoundTrip={isRoundTrip} tickets={tickets} />
      <Way journeys={backJourneys} voyageType="back" isRoundTrip={isRoundTrip} tickets={tickets} />
    </View>
  );
}

interface WayProps {
  journeys: OrderJourney[];
  voyageType: Direction;
  isRoundTrip: boolean;
  tickets: OrderTicket[];
}

function Way({ journeys: [first, ...moreFlights], voyageType, isRoundTrip, tickets }: WayProps) {
  if (!first) return null;
  const info: ShownFlight = { ...first, moreFlights };
  const legs = legsOf(info);
  const fares = legs.map(({ flightNo }) => {
    const ticket = tickets.find(each => each.flightNo === flightNo);
    return (
      ticket && {
        cabinCode: ticket.cabinCode,
        brandInfo: ticket.brandInfo,
        salePrices: [{ psgType: 'ADT' as const, price: ticket.salePrice?.price ?? 0 }],
      }
    );
  });
  return (
    <View style={styles.way}>
      <View style={styles.head}>
        <FlightOrderTag>
          {isRoundTrip ? (
            <FormattedMessage id="flights.search.roundTrip" defaultMessage="往返" />
          ) : (
            <FormattedMessage id="flights.search.oneWay" defaultMessage="单程" />
          )}
        </FlightOrderTag>
        <Text style={styles.title}>
          {dayOf(first.departTime)}{' '}
          {voyageType === 'go' ? (
            <FormattedMessage id="tickets.refund.outbound" defaultMessage="(去程)" />
          ) : (
            <FormattedMessage id="tickets.refund.return" defaultMessage="(返程)" />
          )}
        </Text>
      </View>
      <FlightTimes info={info} showsCities />
      <Text style={styles.flight}>
        {flightNameOf(info)}
        {first.planeType ? (
          <FormattedMessage
            id="tickets.refund.plane"
            defaultMessage=" / 机型{plane}"
            values={{ plane: first.planeType }}
          />
        ) : null}
      </Text>
      {moreFlights.length > 0 ? (
        <View>
          {legs.map((leg, index) => (
            <TransferLegItem
              key={`${leg.flightNo} ${leg.departTime}`}
              {...leg}
              index={index}
              brands={{ goBrand: fares, backBrand: fares }}
              voyageType={voyageType}
            />
          ))}
        </View>
      ) : (
        <View style={styles.fare}>
          <Text style={styles.brand}>{fares[0]?.brandInfo?.brandName}</Text>
          <FarePrice price={fares[0]?.salePrices[0]?.price} />
          <CabinTag code={fares[0]?.cabinCode} />
        </View>
      )}
    </View>
  );
}

const styles = createStyle({
  ways: { gap: 8 },
  way: { gap: 10, padding: 12, borderRadius: '$radius_common', backgroundColor: '#F5F6FA' },
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', gap: 8 },
  title: { color: '$colorText', fontSize: 14, fontWeight: '500', lineHeight: 20 },
  fare: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', gap: 6 },
  brand: { color: '$colorText', fontSize: 12, lineHeight: 18 },
  flight: { color: '$colorTextNote', fontSize: 12, lineHeight: 18, textAlign: 'center' },
});
