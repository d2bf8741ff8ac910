import { now } from '@/platform/china-time';
import { isNative } from '@/platform/flags';
import { appStorage } from '@/platform/storage';

/** `value` is the whole "name=value" pair, `expire` a timestamp. */
export interface CookieEntry {
  value: string;
  expire?: number | null;
}
type CookieMap = Record<string, CookieEntry>;

/** Loads the cipher on demand, to keep it out of the startup bundle. */
const loadCipher = () => import('@/platform/encrypted-text');

const COOKIES_KEY = 'native_cookies';
export const LOGIN_TOKEN_COOKIE = 'tokenId';

/** Matches the comma between two cookies, but not the one in an Expires date. */
const BETWEEN_COOKIES = /(?<!expires=[a-z]{3}),/i;

const cutAtFirstEquals = (text: string): [string, string] => {
  const at = text.indexOf('=');
  return at < 0 ? [text.trim(), ''] : [text.slice(0, at).trim(), text.slice(at + 1).trim()];
};

const asTime = (time: number) => (Number.isFinite(time) ? time : null);

/** Parses a Set-Cookie header, or a list of cookies, into a map by name. */
export function formatCookie(header: unknown): CookieMap {
  const cookies =
    typeof header === 'string' ? header.split(BETWEEN_COOKIES) : Array.isArray(header) ? header : [];
  const map: CookieMap = {};
  for (const cookie of cookies) {
    const [pair = '', ...attributes] = String(cookie).split(';');
    const entry: CookieEntry = { value: pair.trim() };
    for (const attribute of attributes) {
      const [name, value] = cutAtFirstEquals(attribute);
      if (name.toLowerCase() === 'max-age') entry.expire = asTime(now() + Number(value) * 1000);
      if (name.toLowerCase() === 'expires') entry.expire = asTime(Date.parse(value));
    }
    map[cutAtFirstEquals(pair)[0]] = entry;
  }
  return map;
}

/** Pending write. Reads wait for it, because the first screen after a login needs the token at once. */
let storing = Promise.resolve();

/** Stores the cookies of a response if they contain a login token. */
export function setCookiesNative(header: unknown) {
  if (!isNative) return;
  const map = formatCookie(header);
  const token = map[LOGIN_TOKEN_COOKIE]?.value;
  // A logout response has an empty token.
  if (!token || token === `${LOGIN_TOKEN_COOKIE}=`) return;
  storing = storing
    .then(loadCipher)
    .then(({ encryptText }) => encryptText(JSON.stringify(map)))
    .then(text => appStorage.set(COOKIES_KEY, text))
    .catch(() => console.warn('The login cookies could not be kept'));
}

async function readCookies(): Promise<CookieMap> {
  await storing;
  try {
    const text = await appStorage.get(COOKIES_KEY);
    if (!text) return {};
    const { decryptText } = await loadCipher();
    return JSON.parse(await decryptText(text)) ?? {};
  } catch {
    return {};
  }
}

/** Returns the stored cookie with exactly this name, or an empty object. */
export async function getCookies(name: string): Promise<Partial<CookieEntry>> {
  const map = await readCookies();
  const entry = Object.hasOwn(map, name) ? map[name] : undefined;
  return entry ? { value: cutAtFirstEquals(entry.value)[1], expire: entry.expire } : {};
}

/**
 * Returns the cookie's value for the query of a URL, or '' without the cookie. Most back ends percent-encode their
 * cookies, so existing escapes stay.
 */
export async function getCookieForUrl(name: string): Promise<string> {
  const { value = '' } = await getCookies(name);
  return encodeURIComponent(value).replace(/%25(?=[\da-f]{2})/gi, '%');
}

/** Deletes the stored login token. */
export async function clearCookies() {
  await storing;
  await appStorage.remove(COOKIES_KEY);
}
