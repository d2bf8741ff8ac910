import { servingOrigin } from '@/platform/environment-registry';
import type { EnvRecord } from './environments';

/** Returns the full URL of a web page, or undefined if it isn't http(s). Paths are relative to `base`. */
export function webAddress(address = '', base?: string): string | undefined {
  if (!address) return undefined;
  // Without `URL.canParse`, which many phones' web views lack. The app opens its signature page in one.
  try {
    const { protocol, href } = new URL(address, base);
    return /^https?:$/.test(protocol) ? href : undefined;
  } catch {
    return undefined;
  }
}

/** Returns the origin of a web address. */
export function originOf(address?: string): string | undefined {
  const whole = webAddress(address);
  return whole && new URL(whole).origin;
}

/**
 * Returns the host to show for a web page. Long names are cut at the start, since only the end identifies the owner:
 * anybody can own "korvana.example.com".
 */
export function siteName(address?: string): string | undefined {
  const whole = webAddress(address);
  const host = whole && new URL(whole).host;
  return host && host.length > 24 ? `…${host.slice(-23)}` : host;
}

const origins = (setting = '') => setting.split(',').map(originOf);

/** The airline's mobile web sites. Ticket payments may end there. */
export const mobileSites = origins(
  process.env.EXPO_PUBLIC_MOBILE_SITES || process.env.EXPO_PUBLIC_PROD_URL || servingOrigin(),
);
/** The airline's English web site. It can call the app to return to it. */
export const ENGLISH_SITE = process.env.EXPO_PUBLIC_ENGLISH_SITE || '/pages/en';
const partnerSites = origins(process.env.EXPO_PUBLIC_TRUSTED_SITES);

/** Returns the origins whose pages may call the app: the airline's own and `EXPO_PUBLIC_TRUSTED_SITES`. */
export const trustedSites = ({ url, olchatUrlApp }: Partial<EnvRecord>) =>
  [url, olchatUrlApp, ENGLISH_SITE]
    .map(originOf)
    .concat(mobileSites, partnerSites)
    .filter(site => site !== undefined);

/** Checks whether a link opens an untrusted web site, also through one of its query parameters. */
export function leadsElsewhere(link: string, env: Partial<EnvRecord>): boolean {
  const address = webAddress(link, env.url);
  if (!address) return false;
  const { origin, searchParams } = new URL(address);
  return (
    !trustedSites(env).includes(origin) ||
    [...searchParams.values()].some(value => leadsElsewhere(value, env))
  );
}
