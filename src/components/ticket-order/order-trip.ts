import type { OrderJourney, OrderPassenger, OrderTicket } from '@/services/types/flight/orders';
import type { TicketFeeLists } from '@/services/types/flight/search';
import type { CodeTable } from '@/utils/constants/code-table';
import type { ShownFare } from '../flight/flight-info/brand-info';
import type { ShownFlight } from '../flight/journey';

/** Combines the legs of one direction to a journey. */
export function toJourney([first, ...moreFlights]: OrderJourney[]): ShownFlight | undefined {
  return (
    first && {
      ...first,
      moreFlights,
      totalFlightTime: [first, ...moreFlights].reduce((sum, { flightTime = 0 }) => sum + flightTime, 0),
    }
  );
}

/** Whether a ticket can be used, refunded or changed. */
export const isUsable = ({ ticketStatus }: OrderTicket) => ticketStatus === 'OPEN FOR USE';

/** Returns a passenger's ticket for a flight. After a change of date there may be two with the same flight number. */
export function ticketFor<Ticket extends OrderTicket>(
  { tickets = [] }: { tickets?: Ticket[] },
  { flightNo }: Pick<OrderJourney, 'flightNo'>,
) {
  const found = tickets.filter(ticket => ticket.flightNo === flightNo);
  return found.find(isUsable) ?? found.find(({ ticketStatus }) => ticketStatus !== 'EXCHANGED') ?? found[0];
}

type RuleText = 'refundRuleText' | 'chdRefundRuleText' | 'infRefundRuleText' | 'gmjcRefundRuleText';

/** Fields of a fare with the rules per passenger type. Other types have no rules. */
const RULES_OF: CodeTable<readonly [text: RuleText, list: keyof TicketFeeLists]> = {
  ADT: ['refundRuleText', 'adtRefundOrChangeTicketFeeList'],
  CHD: ['chdRefundRuleText', 'chdRefundOrChangeTicketFeeList'],
  INF: ['infRefundRuleText', 'infRefundOrChangeTicketFeeList'],
  GMJC: ['gmjcRefundRuleText', 'gmjcRefundOrChangeTicketFeeList'],
};

/** Replaces the rules of a ticket, which may be for types that don't fly. */
const NO_RULES: Record<RuleText, undefined> = {
  refundRuleText: undefined,
  chdRefundRuleText: undefined,
  infRefundRuleText: undefined,
  gmjcRefundRuleText: undefined,
};

/** Reconstructs the fare of a leg from its tickets: price for adults, and the rules for each passenger type. */
export function toFare(
  leg: OrderJourney,
  passengers: OrderPassenger[],
  isInter: boolean,
): ShownFare | undefined {
  const shown = passengers.find(({ passengerInfo }) => passengerInfo.type === 'ADT') ?? passengers[0];
  const ticket = shown && ticketFor(shown, leg);
  if (!ticket) return undefined;
  const fees: TicketFeeLists = {};
  const fare: ShownFare = { ...ticket, ...NO_RULES, refundOrChangeTicketRule: fees, isInter };
  for (const passenger of passengers) {
    const { type = 'ADT' } = passenger.passengerInfo;
    const own = ticketFor(passenger, leg);
    const rules = RULES_OF[type];
    if (!own || !rules) continue;
    const [text, list] = rules;
    fare[text] = own.refundRuleText;
    fees[list] = own.refundOrChangeTicketRule;
  }
  return fare;
}
