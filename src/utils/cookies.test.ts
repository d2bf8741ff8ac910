import { appStorage } from '@/platform/storage';
import { clearCookies, formatCookie, getCookies, setCookiesNative } from './cookies';

const stored = () => appStorage.get('native_cookies');

it('parses several cookies from one header, also with commas in dates', () => {
  jest.useFakeTimers({ now: 1_000 });
  expect(
    formatCookie(
      'tokenId=a=b==; Path=/; Max-Age=3600, sid=1; Expires=Wed, 21 Oct 2026 07:28:00 GMT, odd=2; Max-Age=x',
    ),
  ).toEqual({
    tokenId: { value: 'tokenId=a=b==', expire: 3_601_000 },
    sid: { value: 'sid=1', expire: Date.UTC(2026, 9, 21, 7, 28) },
    odd: { value: 'odd=2', expire: null },
  });
  jest.useRealTimers();
});

it('encrypts login cookies, finds them by their exact name and deletes them', async () => {
  setCookiesNative('korvana_identify=x-tokenId-y, tokenId=xyz=1==; Max-Age=60');
  expect((await getCookies('tokenId')).value).toBe('xyz=1==');
  expect(await stored()).not.toContain('xyz');
  expect(await getCookies('token')).toEqual({});

  // Responses without a login token change nothing.
  setCookiesNative('other=1');
  expect((await getCookies('tokenId')).value).toBe('xyz=1==');
  setCookiesNative('tokenId=later');
  expect((await getCookies('tokenId')).value).toBe('later');
  expect(await getCookies('other')).toEqual({});

  setCookiesNative('tokenId=just');
  await clearCookies();
  setCookiesNative('tokenId=; Max-Age=0; Path=/');
  expect(await getCookies('tokenId')).toEqual({});
  expect(await stored()).toBeNull();
});

it('reads unencrypted cookies of an earlier version', async () => {
  await appStorage.set('native_cookies', JSON.stringify({ tokenId: { value: 'tokenId=old' } }));
  expect((await getCookies('tokenId')).value).toBe('old');
  await appStorage.set('native_cookies', 'no json');
  expect(await getCookies('tokenId')).toEqual({});
});
