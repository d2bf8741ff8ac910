import type { Locale } from 'expo-localization';
import { getCurrentLocale } from './language';

const localization = jest.requireMock<typeof import('expo-localization')>('expo-localization');

test.each([
  ['en-US', 'en-US'],
  ['en-US-u-fw-mon-mu-celsius', 'en-US'],
  ['zh-Hans-CN', 'zh-CN'],
  ['de-DE', 'zh-CN'],
])('on a phone in %s the app is in %s', async (languageTag, language) => {
  jest.spyOn(localization, 'getLocales').mockReturnValue([{ languageTag } as Locale]);
  expect(await getCurrentLocale()).toBe(language);
});
