const CASHIER = /(https?:\/\/[^/]+\/bc-cashier)\/bccashier\/main\/(\w+)\/(\w+)/;

/** Converts the address of Yeepay's cashier to its mobile page. Other addresses stay unchanged. */
export function convertYeepayUrl(address: unknown): string {
  if (typeof address !== 'string') return '';
  const [, site, customer, request] = CASHIER.exec(address) ?? [];
  return site ? `${site}/bcnewwap/request?customerNo=${customer}&customerRequestNo=${request}` : address;
}
