import { expectScreen, press, wait } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { watch } from '@test/watch';
import { screen } from '@testing-library/react-native';

const checked = (link: string) => ({ passongerCheck: JSON.stringify({ idCardSuffix: '180248', link }) });
const mealsTo = (airportCode: string) => ({
  served: { order: { goJourneys: [{ dstAirport: { airportCode } }] }, offers: { 0: { productType: 'CS' } } },
});

test('extras are bought for the ticket’s flight, or for the chosen one of a connection', async () => {
  await renderApp({ loggedIn: true });
  await open('TicketInfo', checked('bW7Qx2'));
  await press('我已了解');
  await screen.findByText('QZ5802');
  await press('餐食');
  await expectScreen('OrderMeal', mealsTo('PKX'));
  await wait(500); // The buttons ignore presses that follow each other too fast.

  await open('TicketInfo', checked('cN4Kt8'));
  await screen.findByText('航段 2');
  expect(screen.queryByRole('button', { name: '购买返程客票' })).toBeNull();
  expect(screen.queryByRole('button', { name: /会员认证/ })).toBeNull();
  await press('餐食');
  await press('昆明长水-广州白云');
  await expectScreen('OrderMeal', mealsTo('CAN'));
});

test.each(['no record', '{"link":""}', 'null'])('sends no request for the query %s', async query => {
  await renderApp();
  const asked = watch('/api/ticket/');
  await open('TicketInfo', { passongerCheck: query });
  await screen.findByText('机票数据同步中，请稍后再来。');
  expect(screen.getByRole('button', { name: '购买返程客票' })).toBeDisabled();
  expect(asked).toEqual([]);
});
