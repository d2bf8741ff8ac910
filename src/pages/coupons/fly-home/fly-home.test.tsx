import { expectScreen, press } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { screen } from '@testing-library/react-native';
import { tilesOf } from './tiles';

const own = ['randomFlight', 'stochasticFlight', 'couponExchange', 'jd', 'zxyh', 'productDiff'];

test.each([
  ['without tiles', undefined, [...own, 'business']],
  ['with an empty value', '', own],
  ['with invalid JSON', '[{', [...own, 'business']],
  [
    'with their own tiles',
    JSON.stringify([
      { index: 2, value: 'jd' },
      { index: 1, value: 'zxyh' },
      { index: 2, value: 'spring' },
    ]),
    ['zxyh', 'jd', 'spring'],
  ],
])('settings %s', (_, flyHomeConfig, tiles) => {
  expect(tilesOf({ flyHomeConfig }).map(({ value }) => value)).toEqual(tiles);
});

test('shows no business contact if the settings are empty', async () => {
  await renderApp({ prepare: ({ appConfig }) => Object.assign(appConfig, { flyHomeConfig: null }) });
  await open('FlyHome');
  await screen.findByText('航空周边与云南好物');
  expect(screen.queryByText(/^联系人/)).toBeNull();
});

test('counts the visitors, and opens the partners’ shop', async () => {
  const { visits } = await renderApp();
  await open('FlyHome');
  await screen.findByText(String(visits.todayPeople));
  await press('航空周边与云南好物');
  await expectScreen('WebPage', { url: '/pages/store' });
});
