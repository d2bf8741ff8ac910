const CASHIER = /(https?:\/\/[^/]+\/bc-cashier)\/bccashier\/main\/(\w+)\/(\w+)/;

/** The page on which a phone pays, for the address of Yeepay's cashier. Any other address stays as it is. */
export function convertYeepayUrl(address: unknown): string {
  if (typeof address !== 'string') return '';
  const [, site, customer, request] = CASHIER.exec(address) ?? [];
  return site ? `${site}/bcnewwap/request?customerNo=${customer}&customerRequestNo=${request}` : address;
}
