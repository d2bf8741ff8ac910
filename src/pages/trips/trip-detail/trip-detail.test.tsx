import { expectScreen, press } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { watch } from '@test/watch';
import { fireEvent, screen } from '@testing-library/react-native';

test('a gate that failed to load is not shown as unassigned', async () => {
  const { mood } = await renderApp({
    loggedIn: true,
    prepare: ({ mood }) => Object.assign(mood, { failing: 'trip/list' }),
  });
  const ticketNo = '638-2957022500';
  await open('TripDetail', { flightInfo: { ticketNo, flightNo: '5742', couponStatus: 'R' } });
  await screen.findByText('已退票');
  await screen.findByText('系统繁忙，请稍后重试');
  expect(screen.queryByText('登机口')).toBeNull();
  mood.failing = '';
  await press('系统繁忙，请稍后重试');
  await screen.findByText('登机口');
});

test('the page of a trip finds its ticket, and sells its meals', async () => {
  await renderApp({ loggedIn: true });
  const asked = watch<{ reqData: { ticketNo: string } }>('xbe/trip/list');
  await open('Trip');
  fireEvent.press((await screen.findAllByText('QZ5802'))[0] as never);
  await screen.findByText(/^票号：638-/);
  expect(asked[0]?.reqData.ticketNo).toMatch(/^638\d{10}$/);
  await press('机上餐食');
  await expectScreen('OrderMeal', { served: { offers: { 0: { productType: 'CS' } } } });
});
