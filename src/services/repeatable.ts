import type { Method } from './request';

/** Words of an address that only asks for something. */
const ASKS =
  /^(calculate|calendar|cashier|check|count|detail|dict|dynamic|exist|find|get|icon|info|list|load|match|page|paging|quer(y|ies)|render|result|scope|search|select|snapshot|static|status|suggest|validate)$|(list|map)$/;

/** Opens a box, whatever it calls itself. */
const OPENS = /\/calculate-result-instant(\?|$)/;

/** Addresses that only ask, though none of their words says so, or that name the outcome. */
const QUESTIONS =
  /^[^?]*\/(campaign\/access|cart\/update-[a-z-]+|cki\/ebp|exchange\/product-article|flight\/ticket|group\/is-succeed|inviter\/invitation-record|pay\/secondary-pay|play\/shareLink|plus\/un-used|plusMember\/myPlusRecord|shopItem\/commission\/\w+|soldierIdentity\/config|wish\/history|wish\/wishItem|xljxd\/verify)(\?|$)/;

export const wordsOf = (address: string) =>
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
  method !== 'POST' ||
  (!OPENS.test(address) && (QUESTIONS.test(address) || wordsOf(address).some(word => ASKS.test(word))));
