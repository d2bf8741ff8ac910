import { post } from './endpoint';
import type { TicketInfoQuery, TicketSegmentInfo } from './types/ticket-link';

/** Shows a toast on failure, because the user may have made a typing error. */
export const getTicketInfo = post('/api/ticket/flight/ticket', 'readOnly').body<
  TicketInfoQuery,
  TicketSegmentInfo[]
>({
  quiet: false,
});
