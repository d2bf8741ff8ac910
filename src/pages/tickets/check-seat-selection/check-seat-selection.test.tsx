import type { BookedTicket, TicketOrder } from '@backend/seed/tickets/records';
import { changeSeat, takeSeat } from '@backend/seed/tickets/seats';
import { expectScreen, press, type } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { holdBack, rewrite, watch } from '@test/watch';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { storageOf } from '@/platform/storage';
import { fetchSegList } from '@/services/flight/flight';
import type { CheckInTicket } from '@/services/types/flight/check-in';
import { userStorage } from '@/utils/user-storage';

const earlier = Array.from({ length: 5 }, (_, index) => ({
  ceNumber: `1101011990010100${index}`,
  name: '周屿',
  flightNo: '5801',
}));

test('a ticket is found by a number with spaces, and its search replaces the oldest one', async () => {
  const { accounts } = await renderApp({ stored: { CHECK_SEAT_LIST: JSON.stringify(earlier) } });
  const trip = accounts[0]?.trips.upcoming.find(({ status }) => status === 'O');
  const { ticketNo = '', travellerName = '', flightNo = '' } = trip ?? {};
  const typed = `${ticketNo.slice(0, 3)} ${ticketNo.slice(3)}`;
  await open('CheckSeatSelection');
  await screen.findByText(/^11010119900101000/);
  await type('乘机人证件号/电子客票号', typed);
  await type('乘机人姓名', travellerName);
  await type('请输入航班号，如5579', flightNo);
  const other = { ticketNo: '638-1234567890', canCki: true };
  rewrite('seglist', (name, value) => (name === 'tickets' ? [other, ...(value as object[])] : value));
  await press('获取行程');
  await screen.findByText(`客票号：${typed.replace(' ', '-')}`);
  const latest = { ceNumber: typed, name: travellerName, flightNo };
  await waitFor(async () =>
    expect(await userStorage().getRecord('CHECK_SEAT_LIST')).toEqual([latest, ...earlier.slice(0, 4)]),
  );
  expect(await storageOf<string>().get('CHECK_SEAT_LIST')).not.toContain(travellerName);
  fireEvent.press(screen.getAllByRole('button', { name: '值机选座' })[1] as never);
  await expectScreen('SeatSelection', {
    ticket: { ticketNo: typed.replace(' ', '-'), guestName: travellerName },
  });
});

test('a seat chosen on one flight is not kept for another', async () => {
  const { accounts } = await renderApp({ loggedIn: true });
  const tickets: CheckInTicket[] = [];
  for (const { ticketNo = '', travellerName: name = '', flightNo } of accounts[0]?.trips.upcoming ?? []) {
    const { data } = await fetchSegList({ name, idType: 'TN', idNo: ticketNo, flightNo });
    tickets.push(...(data?.tickets ?? []));
  }
  const [out = {}, back = {}] = tickets.filter(({ canCki, seatNo }) => canCki && !seatNo);
  await open('SeatSelection', { ticket: out });
  const seat = /^\d+[A-K]$/;
  const [free] = await screen.findAllByRole('checkbox', { name: seat });
  fireEvent.press(free as never);
  await screen.findByText(seat);
  await open('Orders');
  await open('SeatSelection', { ticket: back });
  await screen.findAllByRole('checkbox', { name: seat });
  expect(screen.queryByText(seat)).toBeNull();
});

/** Chooses the first free seat for a ticket, which may already have one. */
async function chooseSeat(number = 'KV7004', oldSeat?: string) {
  const { accounts, sales } = await renderApp({ loggedIn: true });
  const order = accounts[0]?.ticketOrders.find(({ orderNo }) => orderNo === number) as TicketOrder;
  const ticket = order.passengers[0]?.tickets[0] as BookedTicket;
  changeSeat(sales, order, ticket, oldSeat);
  const { data } = await fetchSegList({ name: '林晓航', idType: 'TN', idNo: ticket.ticketNo ?? '' });
  await open('SeatSelection', { ticket: data?.tickets?.[0] });
  const [free] = await screen.findAllByRole('checkbox', { name: /^\d+[A-K]$/ });
  fireEvent.press(free as never);
  const { children: seat } = (await screen.findByText(/^\d+[A-K]$/)).props;
  return { ticket, seat, take: () => takeSeat(sales, order, ticket, seat) };
}

test('a seat that somebody else has taken is no longer chosen', async () => {
  const { seat, take } = await chooseSeat();
  take();
  await press('提交值机');
  await screen.findByText('该座位已被选走，请重新选座');
  await waitFor(() => expect(screen.queryByText(seat)).toBeNull());
});

test('a press of the back button doesn’t hide that a seat was changed', async () => {
  const { ticket, seat } = await chooseSeat('KV7004', '33A');
  const answer = holdBack('cki/checkin');
  await press('确认改座');
  await act(async () => void DeviceEventEmitter.emit('hardwareBackPress'));
  await answer();
  await screen.findByText('值机成功');
  expect(ticket.seatNo).toBe(seat);
});

test('a passenger who only reserves a seat isn’t checked in automatically', async () => {
  await chooseSeat('KV7018');
  const sent = watch('cki/checkin');
  await press('提交选座');
  await press('取消');
  await screen.findByText('订座成功');
  expect(sent).toMatchObject([{ reqData: { seatInfoList: [{ autoCki: false }] } }]);
});

test('the boarding pass shows the gate', async () => {
  const { accounts } = await renderApp({ loggedIn: true });
  const order = accounts[0]?.ticketOrders.find(({ orderNo }) => orderNo === 'KV7019');
  const { ticketNo = '' } = order?.passengers[0]?.tickets[0] ?? {};
  const { data } = await fetchSegList({ name: '林建国', idType: 'TN', idNo: ticketNo });
  await open('SeatSelection', { ticket: data?.tickets?.[0] });
  rewrite('cki/ebp', (name, value) => (name === 'boardingGateNumber' ? 'B12' : value));
  await press('电子登机牌');
  await screen.findByText('B12');
});
