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

test('counts the visitors, and opens the products and partners', async () => {
  const { visits } = await renderApp({ loggedIn: true });
  const targets: [tile: string, screen: string, params?: object][] = [
    ['开盒见六城，喜欢哪里去哪里', 'RandomItemDetail', { shopId: '5001', shopItemId: '30815' }],
    ['航线你来选，日期抽出来', 'RandomItemDetail', { shopId: '5001', shopItemId: '30801' }],
    ['别处买的券码，在这里变成优惠券', 'CouponExchange'],
    ['航空周边与云南好物', 'WebPage', { url: '/pages/store' }],
    ['刷卡攒积分，积分换机票', 'WebPage', { url: '/pages/creditcard' }],
  ];
  for (const [tile, ...target] of targets) {
    await open('FlyHome');
    await press(tile);
    await expectScreen(...target);
  }
  await open('FlyHome');
  await screen.findByText(String(visits.todayPeople));
});
