import { servingOrigin } from '@/platform/environment-registry';
import type { EnvRecord } from './environments';

/** The whole address of a web page. A path belongs to the site `base`; what is no web address gives nothing. */
export function webAddress(address = '', base?: string): string | undefined {
  if (!address || !URL.canParse(address, base)) return undefined;
  const { protocol, href } = new URL(address, base);
  return /^https?:$/.test(protocol) ? href : undefined;
}

/** Of a web address, its scheme, host and port. */
export function originOf(address?: string): string | undefined {
  const whole = webAddress(address);
  return whole && new URL(whole).origin;
}

/**
 * How people are told on whose page they are. The end of a long name counts: anybody may put "korvana" in front
 * of his own.
 */
export function siteName(address?: string): string | undefined {
  const whole = webAddress(address);
  const host = whole && new URL(whole).host;
  return host && host.length > 24 ? `…${host.slice(-23)}` : host;
}

const origins = (setting = '') => setting.split(',').map(originOf);

/** The airline's web site for phones, where the payment of a ticket may end. */
export const mobileSites = origins(
  process.env.EXPO_PUBLIC_MOBILE_SITES || process.env.EXPO_PUBLIC_PROD_URL || servingOrigin(),
);
/** The airline's English web site. It calls the app to lead back. */
export const ENGLISH_SITE = process.env.EXPO_PUBLIC_ENGLISH_SITE || '/pages/en';
const partnerSites = origins(process.env.EXPO_PUBLIC_TRUSTED_SITES);

/** The web sites whose pages may call the app: the airline's own, and those that the build names. */
export const trustedSites = ({ url, olchatUrlApp }: Partial<EnvRecord>) =>
  [url, olchatUrlApp, ENGLISH_SITE]
    .map(originOf)
    .concat(mobileSites, partnerSites)
    .filter(site => site !== undefined);

/** Whether a link leads to another web site, or to a screen that it tells to open one. */
export function leadsElsewhere(link: string, env: Partial<EnvRecord>): boolean {
  const address = webAddress(link, env.url);
  if (!address) return false;
  const { origin, searchParams } = new URL(address);
  return (
    !trustedSites(env).includes(origin) ||
    [...searchParams.values()].some(value => leadsElsewhere(value, env))
  );
}
