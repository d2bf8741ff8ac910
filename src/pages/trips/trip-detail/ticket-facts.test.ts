import type { TripTicket } from '@/services/types/flight/trips';
import { toTicketFacts } from './ticket-facts';

const ticket: TripTicket = {
  ticketNo: '638-2400000001',
  flights: [
    { flightNo: 'QZ5696', boardingGate: '21' },
    { flightNo: 'QZ5741', boardingGate: '105' },
  ],
};

test.each([
  ['the second flight of a ticket', ticket, '5741', '105'],
  ['a flight with another number in the ticket', ticket, '9999', '21'],
  ['a ticket that was not found', {}, '5741', undefined],
])('finds the gate of %s', (_, found, flightNo, gate) => {
  expect(toTicketFacts(found, flightNo).boardingGate).toBe(gate);
});
