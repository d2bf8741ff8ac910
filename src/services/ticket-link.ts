import { post } from './endpoint';
import type { TicketInfoQuery, TicketSegmentInfo } from './types/ticket-link';

/** Says aloud why it refuses: people have typed something wrong. */
export const getTicketInfo = post('/api/ticket/flight/ticket', 'asks').body<
  TicketInfoQuery,
  TicketSegmentInfo[]
>({
  quiet: false,
});
