import { CERTIFICATION_RETURN_KEY } from '@/app/shell/certification-intercept';
import { RETURN_ROUTE_KEY } from '@/app/shell/login-intercept';
import { appStorage } from '@/platform/storage';
import { COOKIES_KEY } from '@/utils/cookies';

/** The login, and the ways back from it and from the certification. */
const OWN_KEYS = [COOKIES_KEY, RETURN_ROUTE_KEY, CERTIFICATION_RETURN_KEY];

function checked(key: string) {
  if (OWN_KEYS.includes(key)) throw new Error(`The app keeps ${key} to itself`);
  return key;
}

/** What pages keep in the app's storage, as JSON under keys of their own choice. */
export async function storeData(key: string, value: unknown) {
  await appStorage.set(checked(key), JSON.stringify(value ?? null));
  return true;
}

/** Null when nothing is stored. */
export const getData = async (key: string): Promise<unknown> =>
  JSON.parse((await appStorage.get(checked(key))) ?? 'null');
