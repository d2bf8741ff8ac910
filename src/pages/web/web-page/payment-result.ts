import { mobileSites, originOf } from '@/app/env/web-sites';

const FIELDS = [
  'tradeId',
  'status',
  'payOrderNo',
  'itemId',
  'anclOrderId',
  'payOrderId',
  'mchOrderNo',
  'state',
];

/**
 * The airline's mobile site has a page for the result of a ticket payment, which the app replaces with its own screen.
 * Returns the parameters of that screen, or undefined for any other page.
 */
export function paymentResultOf(address: string): Record<string, string> | undefined {
  const origin = originOf(address);
  if (!origin || !mobileSites.includes(origin)) return undefined;
  // The page may be in the path or in a hash route, but not in a parameter.
  const [, page = '', parameters = ''] = /^([^?]*)\??([^#]*)/.exec(address) ?? [];
  if (!page.includes('tkt-checkout')) return undefined;
  const query = parameters.split('&').map(pair => pair.split('='));
  return Object.fromEntries(
    query.filter(([name = '']) => FIELDS.includes(name)).map(([name, ...value]) => [name, value.join('=')]),
  );
}
