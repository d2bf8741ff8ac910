import type { Method } from './request';

/** Words of an address that only asks for something. */
const ASKS =
  /^(calculate|calendar|cashier|check|count|detail|dynamic|exist|find|get|info|list|load|match|page|paging|quer(y|ies)|render|result|scope|search|select|snapshot|static|status|suggest|validate)$|(list|map)$/;

const wordsOf = (address: string) =>
  address
    .replace(/^https?:\/\/[^/]*|\?.*/g, '')
    .replace(/([a-z])([A-Z])/g, '$1 $2')
    .toLowerCase()
    .split(/[^a-z]+/);

/**
 * Whether a second try does no harm. A POST whose address names nothing that only asks creates or pays: sent
 * twice, it makes a second order.
 */
export const isRepeatable = (method: Method, address: string) =>
  method !== 'POST' || wordsOf(address).some(word => ASKS.test(word));
