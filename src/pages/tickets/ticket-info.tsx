/*
 * Shows one passenger's flights as up to two cards, outbound above return. Each card merges its
 * journeys into one flight, looks up the passenger's ticket for each journey, and turns these
 * tickets into fares. Times and legs are drawn from the merged flight while fares come from the
 * tickets, so the lists have to stay in the order of the journeys. When limited to refundable
 * flights, a card without a usable ticket disappears, and a used first leg is folded behind a
 * heading that keeps its own open state.
 */
import { Fragment, type ReactNode, useState } from 'react';
import { Text, View } from 'react-native';
import { FlightTimes } from '@/components/flight/flight-info/flight-times';
import { TransferLegItem } from '@/components/flight/flight-info/transfer-leg-item';
import { flightNameOf, legsOf, type ShownFlight } from '@/components/flight/journey';
import { Icon } from '@/components/icon/icon';
import { DashedLine } from '@/components/layout/dashed-line';
import { FlightOrderTag } from '@/components/ticket-order/flight-order-tag';
import { isUsable, ticketFor, toJourney } from '@/components/ticket-order/order-trip';
import { FormattedMessage } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import type { OrderJourney, OrderTicket } from '@/services/types/flight/orders';
import type { Direction } from '@/services/types/flight/search';
import { dayWeekdayText } from '@/utils/date-texts';
import { createStyle, themes } from '@/utils/theme';

interface TicketInfoProps {
  goJourneys: OrderJourney[];
  /**
   * Leave this empty for a one-way trip: a single entry makes both cards carry the round-trip tag.
   */
  backJourneys: OrderJourney[];
  /** One passenger's tickets. */
  tickets?: OrderTicket[];
  /** Shows only refundable flights, and collapses a leg that was already flown. */
  isRefundable?: boolean;
}

/** One passenger's flights by direction, with their legs and fares. */
export function TicketInfo({ goJourneys, backJourneys, ...shown }: TicketInfoProps) {
  // Taken from the journeys and not from the visible cards, so the remaining card still says round
  // trip when the other one is hidden for having no usable ticket.
  const isRoundTrip = backJourneys.length > 0;
  return (
    <View style={styles.directions}>
      <DirectionCard {...shown} journeys={goJourneys} voyageType="go" isRoundTrip={isRoundTrip} />
      <DirectionCard {...shown} journeys={backJourneys} voyageType="back" isRoundTrip={isRoundTrip} />
    </View>
  );
}

/**
 * The undefined values stand after the spread to override the flight's own durations. Before the
 * spread they would be overwritten again.
 */
const withoutDuration = (flight: ShownFlight) => ({
  ...flight,
  flightTime: undefined,
  totalFlightTime: undefined,
});
/** Hides the operating airline, so that the flight shows the same number as its ticket. */
const toLeg = (leg: ShownFlight) => ({
  ...withoutDuration(leg),
  airlineName: undefined,
  realAirlineName: undefined,
  realFlightNo: undefined,
});

/** Uses the price of this ticket, whatever the passenger type. */
const toPaidFare = ({ cabinCode, brandInfo, salePrice: { price } = {} }: OrderTicket) => ({
  cabinCode,
  brandInfo,
  salePrices: price === undefined ? [] : [{ psgType: 'ADT' as const, price }],
});

interface DirectionCardProps extends Pick<TicketInfoProps, 'tickets' | 'isRefundable'> {
  journeys: OrderJourney[];
  /**
   * Selects the outbound or return label and is handed on to each leg.
   */
  voyageType: Direction;
  isRoundTrip: boolean;
}

function DirectionCard({ journeys, voyageType, isRoundTrip, tickets, isRefundable }: DirectionCardProps) {
  // Can be missing, in which case the card renders nothing. The check below has to come before the
  // first use of its fields.
  const info = toJourney(journeys);
  // Keeps one entry per journey, undefined where no ticket matches, so a position here means the
  // same journey as in the list above.
  const ownTickets = journeys.map(journey => ticketFor({ tickets }, journey));
  // One usable ticket is enough to keep the whole card. With a used first ticket and a usable
  // second one, both legs still appear, the first one folded.
  if (!info || (isRefundable && !ownTickets.some(ticket => ticket && isUsable(ticket)))) return null;
  // Gaps stay in place instead of being filtered out, because a shorter list would shift the fares
  // to the wrong legs. Both brand lists below receive this same array, since a card covers a
  // single direction.
  const fares = ownTickets.map(ticket => ticket && toPaidFare(ticket));
  return (
    <View style={styles.direction}>
      <View style={styles.head}>
        <FlightOrderTag>
          {isRoundTrip ? (
            <FormattedMessage id="flights.search.roundTrip" defaultMessage="往返" />
          ) : (
            <FormattedMessage id="flights.search.oneWay" defaultMessage="单程" />
          )}
        </FlightOrderTag>
        <Text style={styles.title}>
          {dayWeekdayText(info.departDate || info.departTime)}{' '}
          {voyageType === 'go' ? (
            <FormattedMessage id="tickets.refund.outbound" defaultMessage="(去程)" />
          ) : (
            <FormattedMessage id="tickets.refund.return" defaultMessage="(返程)" />
          )}
        </Text>
      </View>
      <FlightTimes info={withoutDuration(info)} cities="joined" />
      <Text style={styles.flight}>
        {flightNameOf(info)}
        {info.planeType ? (
          <FormattedMessage
            id="tickets.refund.plane"
            defaultMessage=" / 机型{plane}"
            values={{ plane: info.planeType }}
          />
        ) : null}
      </Text>
      <View style={styles.legs}>
        {legsOf(info).map((leg, index) => {
          // Limited to the first leg and to the refundable view; elsewhere a used leg is drawn
          // like the others. The prefix test also accepts longer statuses that begin with USED. A
          // missing ticket or status counts as not flown.
          const isFlown = isRefundable && index === 0 && ownTickets[0]?.ticketStatus?.startsWith('USED');
          const item = (
            <TransferLegItem
              {...toLeg(leg)}
              withoutBand
              index={index}
              brands={{ goBrand: fares, backBrand: fares }}
              voyageType={voyageType}
              style={[styles.leg, isFlown && styles.flown]}
            />
          );
          // The key joins number and departure time, so two legs under the same flight number
          // still get different keys.
          return (
            <Fragment key={`${leg.flightNo} ${leg.departTime}`}>
              {index > 0 ? <DashedLine ground={themes.$panelBackground} /> : null}
              {isFlown ? <FlownLeg>{item}</FlownLeg> : item}
            </Fragment>
          );
        })}
      </View>
    </View>
  );
}

/** Explains why a leg can't be refunded, and expands it. */
function FlownLeg({ children }: { children: ReactNode }) {
  // Starts folded. While folded, the leg is not mounted at all, rather than just hidden.
  const [isUnfolded, setIsUnfolded] = useState(false);
  return (
    <>
      <PressArea
        aria-expanded={isUnfolded}
        onPress={() => setIsUnfolded(!isUnfolded)}
        style={styles.flownHead}
      >
        <View style={styles.words}>
          <FormattedMessage
            id="tickets.refund.flown"
            defaultMessage="您有一段行程已使用"
            style={styles.flownTitle}
          />
          <FormattedMessage
            id="tickets.refund.flownNote"
            defaultMessage="该航段已被核销无法退票"
            style={styles.note}
          />
        </View>
        {isUnfolded ? (
          <FormattedMessage id="tickets.refund.fold" defaultMessage="收起" style={styles.note} />
        ) : (
          <FormattedMessage id="tickets.refund.unfold" defaultMessage="展开" style={styles.note} />
        )}
        <Icon type={isUnfolded ? 'icon-up' : 'icon-down'} size={12} color={themes.$lightGray} />
      </PressArea>
      {isUnfolded ? children : null}
    </>
  );
}

const styles = createStyle({
  directions: { gap: 8 },
  direction: { gap: 10, padding: 12, borderRadius: '$radius_common', backgroundColor: '$panelBackground' },
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', gap: 8 },
  title: { text: 'title' },
  flight: { text: 'hint', textAlign: 'center' },
  legs: { borderRadius: 12, backgroundColor: '$white', overflow: 'hidden' },
  leg: { marginTop: 0 },
  flownHead: { flexDirection: 'row', alignItems: 'center', gap: 4, padding: 12 },
  words: { flex: 1 },
  flownTitle: { text: 'body' },
  note: { text: 'hint' },
  flown: { opacity: 0.5 },
});
