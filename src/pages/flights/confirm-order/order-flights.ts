import type { ShownFare } from '@/components/flight/flight-info/brand-info';
import type { ShownFlight } from '@/components/flight/journey';
import type { FlightOrder, OrderJourney } from '@/services/types/flight/orders';
import type { TicketFeeLists } from '@/services/types/flight/search';
import type { DuePassenger, DueTicket } from './order-payment';

/** The flights that an order shows: of the way out only those that its extras are for. */
export function getShownLegs({ goJourneys = [], backJourneys = [] }: FlightOrder, flightIds: string[] = []) {
  return {
    goLegs: flightIds.length
      ? goJourneys.filter(({ flightId }) => flightIds.includes(String(flightId)))
      : goJourneys,
    backLegs: backJourneys,
  };
}

/** The legs of one direction as one journey. */
export function toJourney([first, ...moreFlights]: OrderJourney[]): ShownFlight | undefined {
  return (
    first && {
      ...first,
      moreFlights,
      totalFlightTime: [first, ...moreFlights].reduce((sum, { flightTime = 0 }) => sum + flightTime, 0),
    }
  );
}

const RULES_OF = {
  ADT: ['refundRuleText', 'adtRefundOrChangeTicketFeeList'],
  CHD: ['chdRefundRuleText', 'chdRefundOrChangeTicketFeeList'],
  INF: ['infRefundRuleText', 'infRefundOrChangeTicketFeeList'],
  GMJC: ['gmjcRefundRuleText', 'gmjcRefundOrChangeTicketFeeList'],
} as const;

/** The ticket that a passenger has for a leg. */
export const ticketFor = ({ tickets }: DuePassenger, leg: OrderJourney): DueTicket | undefined =>
  tickets.find(({ flightNo }) => flightNo === leg.flightNo);

/** The first passenger's fare for a leg, with the rules for each kind of passenger. */
export function toFare(
  leg: OrderJourney,
  passengers: DuePassenger[],
  isInter: boolean,
): ShownFare | undefined {
  const ticket = passengers[0] && ticketFor(passengers[0], leg);
  if (!ticket) return undefined;
  const fees: TicketFeeLists = {};
  const fare: ShownFare = { ...ticket, refundRuleText: undefined, refundOrChangeTicketRule: fees, isInter };
  for (const passenger of passengers) {
    const { type = 'ADT' } = passenger.passengerInfo;
    const own = ticketFor(passenger, leg);
    if (!own || type === 'CBBG') continue;
    const [text, list] = RULES_OF[type];
    fare[text] = own.refundRuleText;
    fees[list] = own.refundOrChangeTicketRule;
  }
  return fare;
}
