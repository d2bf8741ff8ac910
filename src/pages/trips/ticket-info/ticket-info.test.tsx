import { expectScreen, press, returnToApp, type, wait } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { rewrite, watch, watchTickets } from '@test/watch';
import { act, screen } from '@testing-library/react-native';
import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import { parseISO } from 'date-fns/parseISO';
import { takeReturnRoute } from '@/app/shell/login-intercept';
import { NavigationService } from '@/platform/navigation';

const checked = (link: string) => ({ passongerCheck: JSON.stringify({ idCardSuffix: '180248', link }) });
const extrasTo = (airportCode: string, productType: string) => ({
  served: { order: { goJourneys: [{ dstAirport: { airportCode } }] }, offers: { 0: { productType } } },
});

test('extras are bought for the ticket’s flight, or for the chosen one of a connection', async () => {
  await renderApp({ loggedIn: true });
  await open('TicketInfo', checked('bW7Qx2'));
  await press('我已了解');
  await screen.findByText('QZ5802');
  await press('餐食');
  await expectScreen('OrderMeal', extrasTo('PKX', 'CS'));
  await wait(500); // The buttons ignore presses that follow each other too fast.

  await open('TicketInfo', checked('cN4Kt8'));
  await screen.findByText('航段 2');
  expect(screen.queryByRole('button', { name: '购买返程客票' })).toBeNull();
  expect(screen.queryByRole('button', { name: /会员认证/ })).toBeNull();
  for (const [tile, shop, productType] of [
    ['行李', 'OrderCheckedBaggage', 'XL'],
    ['餐食', 'OrderMeal', 'CS'],
    ['登机口升舱', 'GateUpgrade', 'DJKSC'],
    ['机会升舱', 'ChanceUpgrade', 'JHSC'],
  ] as const) {
    await press(tile);
    await press('昆明长水-广州白云');
    await expectScreen(shop, extrasTo('CAN', productType));
    await act(async () => NavigationService.pop());
    await wait(500);
  }
});

test('a new link opens its own ticket, not that of the last link', async () => {
  await renderApp({ stored: { ticket_link: 'bW7Qx2' } });
  await open({ path: '/ticket-info?link=cN4Kt8' });
  await type('请填写订票预留的证件号码号后6位', '180248');
  await press('下一步');
  await expectScreen('TicketInfo', checked('cN4Kt8'));
});

test('an open ticket shows its new gate on return', async () => {
  await renderApp();
  await open('TicketInfo', checked('bW7Qx2'));
  await press('我已了解');
  await screen.findByText('QZ5802');
  rewrite('flight/ticket', (name, value) => (name === 'gateNumber' ? '999' : value));
  await returnToApp();
  await screen.findByText('999');
});

test('the return flight is searched on the day after the ticket’s, from its destination', async () => {
  const { accounts } = await renderApp();
  const order = accounts[0]?.ticketOrders.find(({ orderNo }) => orderNo === 'KV7003');
  const { orgAirport, dstAirport, departTime = '' } = order?.goJourneys[0] ?? {};
  await open('TicketInfo', checked('sY9Lp3'));
  await press('我已了解');
  await screen.findByText('航段 1');
  const searched = watchTickets('search/list');
  await press('购买返程客票');
  await expectScreen('FlightList', { tripType: 'OW' });
  const search = {
    tripType: 'OW',
    org: dstAirport?.airportCode,
    dst: orgAirport?.airportCode,
    depDate: format(addDays(parseISO(departTime), 1), 'yyyy-MM-dd'),
    adult: 1,
    child: 0,
    infant: 0,
  };
  expect(searched).toMatchObject([search]);
  await act(async () => NavigationService.pop());
  await expectScreen('TicketInfo');
});

test('the identity check from a ticket gets the passenger’s name, and returns to the ticket', async () => {
  const { accounts } = await renderApp({
    loggedIn: true,
    prepare: ({ accounts: [lin] }) => Object.assign(lin?.member ?? {}, { verifyStatus: 'INIT' }),
  });
  const order = accounts[0]?.ticketOrders.find(({ orderNo }) => orderNo === 'KV7019');
  const document = order?.passengers[0]?.passengerInfo.documentInfo?.docId ?? '';
  const passongerCheck = JSON.stringify({ idCardSuffix: document.slice(-6), link: 'fH2Rm5' });
  await open('TicketInfo', { passongerCheck });
  await press('我已了解');
  await screen.findByText('林建国');
  await press(/^会员认证/);
  await expectScreen('CreateCertification', { person: { userName: '林建国' } });
  expect(await takeReturnRoute('certification_from')).toEqual({
    routeName: 'TicketInfo',
    params: { passongerCheck },
  });
});

test.each(['no record', '{"link":""}', 'null'])('sends no request for the query %s', async query => {
  await renderApp();
  const asked = watch('/api/ticket/');
  await open('TicketInfo', { passongerCheck: query });
  await screen.findByText('机票数据同步中，请稍后再来。');
  expect(screen.getByRole('button', { name: '购买返程客票' })).toBeDisabled();
  expect(asked).toEqual([]);
});
