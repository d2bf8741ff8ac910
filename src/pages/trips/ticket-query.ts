import { text } from '@/app/shell/route-params';
import type { TicketInfoQuery } from '@/services/types/ticket-link';

/** Between the check and the ticket the query travels as JSON. Anybody can write it into a link. */
export function readTicketQuery(json?: string): TicketInfoQuery | undefined {
  try {
    const { idCardSuffix, link } = JSON.parse(json || '{}') ?? {};
    const query = { idCardSuffix: text(idCardSuffix) ?? '', link: text(link) };
    return query.link ? { ...query, link: query.link } : undefined;
  } catch {
    return undefined;
  }
}
