import { text } from '@/app/shell/route-params';
import type { TicketInfoQuery } from '@/services/types/ticket-link';
import { readJson } from '@/utils/read-json';

/**
 * The query is passed as JSON from the check to the ticket. It may also come from a link, so it is validated.
 */
export function readTicketQuery(json?: string): TicketInfoQuery | undefined {
  const query = readJson<Record<keyof TicketInfoQuery, unknown>>(json);
  const link = text(query.link);
  return link ? { link, idCardSuffix: text(query.idCardSuffix) ?? '' } : undefined;
}
