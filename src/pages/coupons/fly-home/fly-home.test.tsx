/*
 * Tests which tiles the settings lead to, and where a press on each of them goes. The first test
 * calls `tilesOf` directly; the others render the app and change the settings through `prepare`,
 * before the screen reads them.
 */
import { expectScreen, press } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { screen } from '@testing-library/react-native';
import { tilesOf } from './tiles';

/**
 * The built-in tiles without the business contact, in their order on the screen.
 */
const own = ['randomFlight', 'stochasticFlight', 'couponExchange', 'jd', 'zxyh', 'productDiff'];

// A missing setting and broken JSON both give the built-in tiles with the contact, an empty value
// gives them without it. In the last case the indexes 2, 1, 2 become `zxyh`, `jd`, `spring`: the
// sort is stable, so `jd` stays ahead of `spring`.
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
  // Waiting for a built-in tile first makes the next check meaningful; before the screen has
  // rendered, the contact would be absent anyway.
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
    ['哪一款适合您？', 'Activity', { path: '/fly/products' }],
    ['在线客服', 'WebPage', { title: '在线客服' }],
  ];
  for (const [tile, ...target] of targets) {
    // Each press leaves the screen, so it is opened anew for the next tile.
    await open('FlyHome');
    await press(tile);
    await expectScreen(...target);
  }
  await open('FlyHome');
  // The figure on the screen has to agree with the backend's own count.
  await screen.findByText('1287');
  expect(visits.todayPeople).toBe(1287);
});

test('opens what the settings say', async () => {
  const source = 'https://cdn.korvana.test/tile.png';
  // The tiles with a `source` are pictures without text, so the test finds them by `name`, which
  // becomes their label. The last one has no picture and shows its contact details.
  const tiles = [
    { index: 1, value: 'randomFlight', name: '六城', url: 'random-items/5002/30816', source },
    { index: 2, value: 'couponExchange', name: '抖音券码', url: 'CouponExchangeDouyin', source },
    { index: 3, value: 'spring', name: '春游', url: '/pages/spring', source },
    { index: 4, value: 'business', contacts: '王敏', phone: '0871-6700 1234' },
  ];
  await renderApp({
    loggedIn: true,
    prepare: ({ appConfig }) => Object.assign(appConfig, { flyHomeConfig: JSON.stringify(tiles) }),
  });
  const targets: [tile: string, screen: string, params?: object][] = [
    ['六城', 'RandomItemDetail', { shopId: '5002', shopItemId: '30816' }],
    ['抖音券码', 'CouponExchangeDouyin'],
    ['春游', 'WebPage', { url: '/pages/spring' }],
  ];
  for (const [tile, ...target] of targets) {
    await open('FlyHome');
    await press(tile);
    await expectScreen(...target);
  }
  await open('FlyHome');
  await screen.findByText('联系人：王敏');
  await screen.findByText('联系方式：0871-6700 1234');
});
