import { text } from '@/app/shell/route-params';
import type { TicketInfoQuery } from '@/services/types/ticket-link';
import { readJson } from '@/utils/read-json';

/** Between the check and the ticket the query travels as JSON. Anybody can write it into a link. */
export function readTicketQuery(json?: string): TicketInfoQuery | undefined {
  const query = readJson<Record<keyof TicketInfoQuery, unknown>>(json);
  const link = text(query.link);
  return link ? { link, idCardSuffix: text(query.idCardSuffix) ?? '' } : undefined;
}
