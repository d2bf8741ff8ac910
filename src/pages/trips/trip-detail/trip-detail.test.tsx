import { press } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { screen } from '@testing-library/react-native';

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
