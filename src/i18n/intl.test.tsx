import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { LocaleCombineProvider } from '@/app/shell/languages';
import { appStorage } from '@/platform/storage';
import { themes } from '@/utils/theme';
import { FormattedMessage, type IntlShape, type MessageId, useIntl } from './intl';
import { getCurrentLocale, getLangPackage, type LanguageCode, saveLocale } from './language';

let intl: IntlShape;
function Probe() {
  intl = useIntl();
  return (
    <>
      <FormattedMessage
        id="common.days"
        defaultMessage="{day}天"
        values={{ day: <Text>三</Text> }}
        hasColon
      />
      <FormattedMessage id={'no.such.id' as MessageId} defaultMessage="剩 {n} 件" values={{ n: 12345 }} />
    </>
  );
}

async function speak(language: LanguageCode) {
  const languagePackage = await getLangPackage(language);
  render(
    <LocaleCombineProvider {...languagePackage} theme={themes} defaultLocale="zh-CN">
      <Probe />
    </LocaleCombineProvider>,
  );
}

test.each([
  ['zh-CN', '三天: ', '首页', '1,234积分'],
  ['en-US', '三 day(s): ', 'Home', '1,234 points'],
] as const)('texts and prices in %s', async (language, days, home, points) => {
  await speak(language);
  expect(screen.getByText(days)).toBeTruthy();
  expect(screen.getByText('剩 12345 件')).toBeTruthy();
  expect(intl.formatMessage({ id: 'member.basic.homePage', defaultMessage: '首页' })).toBe(home);
  expect(intl.formatPriceNumber({ price: 1234.5 })).toBe('¥1,234.50');
  expect(intl.formatPriceNumber({ price: 1234, decimal: 0 }, true)).toBe(points);
  expect(intl.formatPriceNumber({ price: 5, isPrefix: false })).toBe('5.00');
  expect(intl.getCurrency()).toBe('¥');
});

test('uses singular and plural forms', async () => {
  await speak('en-US');
  const people = (count: number) =>
    intl.formatMessage({ id: 'flights.book.people', defaultMessage: '共{count}人' }, { count });
  expect([0, 1, 2].map(people)).toEqual(['0 passengers', '1 passenger', '2 passengers']);
});

test('uses the chosen language, else the device’s, else Chinese', async () => {
  expect(await getCurrentLocale()).toBe('zh-CN');
  await saveLocale('en-US');
  expect(await getCurrentLocale()).toBe('en-US');
  expect(await getCurrentLocale('zh-CN')).toBe('zh-CN');
  await saveLocale('zh-TW');
  expect(await getCurrentLocale('en-us')).toBe('zh-CN');
  await saveLocale('');
  expect(await appStorage.get('language')).toBeNull();
});
