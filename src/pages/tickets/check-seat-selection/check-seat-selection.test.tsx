/*
 * Follows check-in and seat selection through the rendered app: the search for a ticket, the seat
 * map, the submission, the boarding pass and the cancellation. The tests change the back end's
 * records directly to play other people or another phone, rewrite or lose single answers, and read
 * the requests that were sent. Tickets for the seat page come from fetchSegList, so a record has
 * to be changed before that call if the page should start with it. Later changes are picked up by
 * returning to the app.
 */
import type { BookedTicket, TicketOrder } from '@backend/seed/tickets/records';
import { changeSeat, takeSeat } from '@backend/seed/tickets/seats';
import { advanceMinutes } from '@test/backend';
import { expectScreen, press, pressNth, pressUntil, returnToApp, type, wait } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { answerNext, holdBack, loseRequests, rewrite, watch, watchTickets } from '@test/watch';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import { DeviceEventEmitter } from 'react-native';
import { NavigationService } from '@/platform/navigation';
import { storageOf } from '@/platform/storage';
import { fetchSegList } from '@/services/flight/flight';
import type { CheckInTicket } from '@/services/types/flight/check-in';
import { userStorage } from '@/utils/user-storage';

/**
 * Five searches that differ in the last digit of the document number, from 0 to 4. The position in
 * the list is therefore easy to recognise in the tests.
 */
const earlier = Array.from({ length: 5 }, (_, index) => ({
  ceNumber: `1101011990010100${index}`,
  name: '周屿',
  flightNo: '5801',
}));

test('a ticket found by a number with spaces replaces the oldest search, and must be looked up again on return', async () => {
  const { accounts } = await renderApp({ stored: { CHECK_SEAT_LIST: JSON.stringify(earlier) } });
  const trip = accounts[0]?.trips.upcoming.find(({ status }) => status === 'O');
  const { ticketNo = '', travellerName = '', flightNo = '' } = trip ?? {};
  // Puts a space after the third digit: 6381234567890 is typed as "638 1234567890". The result is
  // expected with a hyphen in the same place.
  const typed = `${ticketNo.slice(0, 3)} ${ticketNo.slice(3)}`;
  await open('CheckSeatSelection');
  await screen.findByText(/^11010119900101000/);
  await type('乘机人证件号/电子客票号', typed);
  await type('乘机人姓名', travellerName);
  await type('请输入航班号，如5579', flightNo);
  const other = { ticketNo: '638-1234567890', canCki: true };
  const closed = { ticketNo: '638-1234567891', canCki: false, msg: '航班已停止办理值机' };
  // Two foreign tickets go in front of the real one. The closed one brings a message, and the
  // other one brings a button of its own.
  rewrite('seglist', (name, value) => (name === 'tickets' ? [closed, other, ...(value as object[])] : value));
  await press('获取行程');
  await screen.findByText(`客票号：${typed.replace(' ', '-')}`);
  screen.getByText('航班已停止办理值机');
  const latest = { ceNumber: typed, name: travellerName, flightNo };
  // The new search comes first and the list stays at five, so the last of the earlier ones drops
  // out. Saving isn't awaited by the press, hence the waiting here.
  await waitFor(async () =>
    expect(await userStorage().getRecord('CHECK_SEAT_LIST')).toEqual([latest, ...earlier.slice(0, 4)]),
  );
  // Reads the stored text without userStorage, which must not reveal the name in plain form.
  expect(await storageOf<string>().get('CHECK_SEAT_LIST')).not.toContain(travellerName);
  // Index 0 belongs to the added ticket that can be checked in, so index 1 is the ticket that was
  // searched for.
  await pressNth('值机选座', 1);
  await expectScreen('SeatSelection', {
    ticket: { ticketNo: typed.replace(' ', '-'), guestName: travellerName },
  });
  // Going back must show the search form again and not the old results.
  await act(async () => NavigationService.pop());
  await screen.findByRole('button', { name: '获取行程' });
});

test('an earlier search is deleted or repeated', async () => {
  await renderApp({ stored: { CHECK_SEAT_LIST: JSON.stringify(earlier) } });
  await open('CheckSeatSelection');
  await press('编辑最近搜索');
  await press('删除 11010119900101001 周屿 5801');
  await press('完成');
  // The deleted entry is the one at index 1, whose number ends in 001.
  const left = earlier.filter((_, index) => index !== 1);
  await waitFor(async () => expect(await userStorage().getRecord('CHECK_SEAT_LIST')).toEqual(left));
  const sent = watchTickets('seglist');
  // This press only fills in the form. The request goes out with the next one.
  await press('11010119900101002 周屿 5801');
  await press('获取行程');
  await waitFor(() => expect(sent).toHaveLength(1));
  // A document number is sent with the type NI, while the lookups by ticket number in these tests
  // use TN.
  expect(sent[0]).toEqual({
    name: '周屿',
    idType: 'NI',
    idNo: '11010119900101002',
    flightNo: '5801',
  });
  await screen.findByText('此证件号/票号暂未查询到3日内航班');
});

test('all earlier searches are deleted after a question', async () => {
  await renderApp({ stored: { CHECK_SEAT_LIST: JSON.stringify(earlier) } });
  await open('CheckSeatSelection');
  await press('编辑最近搜索');
  await press('全部删除');
  await press('确定');
  // An empty list is stored, so the record still exists after the deletion.
  await waitFor(async () => expect(await userStorage().getRecord('CHECK_SEAT_LIST')).toEqual([]));
  expect(screen.queryByText(/^11010119900101/)).toBeNull();
});

test('a seat chosen on one flight is not kept for another', async () => {
  const { accounts } = await renderApp({ loggedIn: true });
  const tickets: CheckInTicket[] = [];
  // Collects the tickets of all upcoming trips, because the test needs two flights of the same
  // person.
  for (const { ticketNo = '', travellerName: name = '', flightNo } of accounts[0]?.trips.upcoming ?? []) {
    const { data } = await fetchSegList({ name, idType: 'TN', idNo: ticketNo, flightNo });
    tickets.push(...(data?.tickets ?? []));
  }
  // Both tickets must be open for check-in and have no seat yet. Otherwise a seat could be on the
  // screen before one is chosen.
  const [out = {}, back = {}] = tickets.filter(({ canCki, seatNo }) => canCki && !seatNo);
  await open('SeatSelection', { ticket: out });
  // Matches a bare seat number such as 33A, and not a sentence that contains one.
  const seat = /^\d+[A-K]$/;
  const [free] = await screen.findAllByRole('checkbox', { name: seat });
  fireEvent.press(free as never);
  await screen.findByText(seat);
  await open('Orders');
  await open('SeatSelection', { ticket: back });
  await screen.findAllByRole('checkbox', { name: seat });
  // Seats on the map are found as checkboxes by their names, while a seat number as text appears
  // only for the chosen one. So no match means that nothing is chosen.
  expect(screen.queryByText(seat)).toBeNull();
});

test('a seat map whose cabins have no rows says that there are no seats', async () => {
  const { accounts } = await renderApp({ loggedIn: true });
  const trip = accounts[0]?.trips.upcoming.find(({ status }) => status === 'O');
  const { data } = await fetchSegList({ name: '林晓航', idType: 'TN', idNo: trip?.ticketNo ?? '' });
  // The answer does contain a cabin, but without rows, which is a different case from an empty
  // list of cabins.
  rewrite('cki/seatmap', { cabinModels: [{ rowInfo: [] }] });
  await open('SeatSelection', { ticket: { ...data?.tickets?.[0], guestName: '林晓航' } });
  await screen.findByText('该航班暂无可选座位');
});

/** Chooses the second free seat for a ticket, which may already have one. */
async function chooseSeat(number = 'KV7004', oldSeat?: string) {
  const { accounts, sales } = await renderApp({ loggedIn: true });
  const order = accounts[0]?.ticketOrders.find(({ orderNo }) => orderNo === number) as TicketOrder;
  const ticket = order.passengers[0]?.tickets[0] as BookedTicket;
  // Sets the seat that the ticket starts with, or none if oldSeat is left out. This has to happen
  // before the ticket is fetched for the page.
  changeSeat(sales, order, ticket, oldSeat);
  const { data } = await fetchSegList({ name: '林晓航', idType: 'TN', idNo: ticket.ticketNo ?? '' });
  await open('SeatSelection', { ticket: { ...data?.tickets?.[0], guestName: '林晓航' } });
  const [, free] = await screen.findAllByRole('checkbox', { name: /^\d+[A-K]$/ });
  fireEvent.press(free as never);
  // Reads the chosen seat back from the screen, so the tests compare with what the user sees and
  // don't depend on the layout of the map.
  const { children: seat } = (await screen.findByText(/^\d+[A-K]$/)).props;
  // Handed out as a function, so that each test decides at which moment somebody else takes the
  // seat.
  return { ticket, seat, take: () => takeSeat(sales, order, ticket, seat) };
}

test('a seat that somebody else has taken is no longer chosen', async () => {
  const { seat, take } = await chooseSeat();
  take();
  await press('提交值机');
  await screen.findByText('该座位已被选走，请重新选座');
  await waitFor(() => expect(screen.queryByText(seat)).toBeNull());
  // Watching starts after the refused submission, so the list stays empty only if the second press
  // sends nothing.
  const sent = watchTickets('cki/checkin');
  await pressUntil('提交值机', () => screen.getByText('请选择座位后再提交'));
  expect(sent).toEqual([]);
});

test('the chosen seat is sent, even if it is taken during the question about the automatic check-in', async () => {
  const { seat, take } = await chooseSeat('KV7018');
  const sent = watchTickets('cki/checkin');
  await press('提交选座');
  await screen.findByText('是否开启自助值机');
  // The seat goes while the question is still open, which is after the press that submitted it.
  take();
  // Moves the clock on by 11 minutes, so that the return loads the seats again and the screen
  // drops the choice.
  const clock = advanceMinutes(11);
  await returnToApp();
  await waitFor(() => expect(screen.queryByText(seat)).toBeNull());
  clock.mockRestore();
  await press('开启');
  await screen.findByText('该座位已被选走，请重新选座');
  // The request still names the seat from before the question, although the screen no longer shows
  // one. The back end is the one to refuse it.
  expect(sent).toMatchObject([{ seatInfoList: [{ seatNo: seat }] }]);
});

test('a check-in on another phone shows when the user returns to the app, and so does its cancellation', async () => {
  const { ticket } = await chooseSeat();
  // Changes the record behind the app's back, as a check-in on another device would.
  Object.assign(ticket, { seatNo: '33A', ticketStatus: 'CHECKED IN' });
  await returnToApp();
  await screen.findByRole('button', { name: '电子登机牌' });
  screen.getByText('上次已选座位 33A');
  // The boarding pass is still needed after the security check, and while the flight is delayed.
  for (const [seatNo, ticketStatus] of Object.entries({ '33C': 'SECURITY', '33D': 'DELAYED' })) {
    Object.assign(ticket, { seatNo, ticketStatus });
    await returnToApp();
    await screen.findByText(`上次已选座位 ${seatNo}`);
    screen.getByRole('button', { name: '电子登机牌' });
  }
  // It also stays when it can't be loaded at first, and the back end no longer offers seats.
  const clock = advanceMinutes(11);
  const maps = watch('seatmap');
  const reconnect = loseRequests('cki/ebp');
  await press('电子登机牌');
  await waitFor(() => expect(maps).toHaveLength(1));
  // Leaves time for the answer to reach the screen. Without the pause, a button that disappears a
  // moment later would go unnoticed.
  await wait(50);
  screen.getByRole('button', { name: '电子登机牌' });
  reconnect();
  clock.mockRestore();
  // The cancellation on the other phone: the seat is gone and the ticket is open again.
  Object.assign(ticket, { seatNo: undefined, ticketStatus: 'OPEN FOR USE' });
  await returnToApp();
  await screen.findByRole('button', { name: '提交值机' });
  expect(screen.queryByText(/^上次已选座位/)).toBeNull();
  // A ticket that was given back has no boarding pass either.
  Object.assign(ticket, { seatNo: '33A', ticketStatus: 'CHECKED IN' });
  await returnToApp();
  await screen.findByRole('button', { name: '电子登机牌' });
  // Unlike after the cancellation, the ticket isn't open for use again, so this covers a status of
  // its own.
  Object.assign(ticket, { seatNo: undefined, ticketStatus: 'REFUNDED' });
  await returnToApp();
  await waitFor(() => expect(screen.queryByRole('button', { name: '电子登机牌' })).toBeNull());
});

test('a check-in without an answer leads to a search for the same ticket', async () => {
  const { ticket, seat } = await chooseSeat();
  // Only the answer gets lost. The back end still carries out the check-in, which is why the
  // search below finds the seat.
  watch('cki/checkin', { lost: true });
  await press('提交值机');
  await press('重新查询');
  // The form takes the flight number without the airline's two letters, so QZ5801 becomes 5801.
  const lookup = { ceNumber: ticket.ticketNo, name: '林晓航', flightNo: ticket.flightNo.slice(2) };
  await expectScreen('CheckSeatSelection', { lookup });
  await press('获取行程');
  await screen.findByText(seat);
  await press('值机详情');
  await expectScreen('SeatSelection', { ticket: { ticketNo: ticket.ticketNo, seatNo: seat } });
});

test('a check-in without a seat is reported as failed', async () => {
  await chooseSeat();
  // The request itself succeeds, but its list of results is empty, and that must not pass for a
  // check-in.
  rewrite('cki/checkin', { checkInResItems: [] });
  await press('提交值机');
  await screen.findByText('选座或值机失败，请稍后再试');
  await expectScreen('SeatSelection');
});

test('a press of the back button doesn’t hide that a seat was changed', async () => {
  const { ticket, seat } = await chooseSeat('KV7004', '33A');
  // Keeps the answer back until answer() is called, so the back button can be pressed in between.
  const answer = holdBack('cki/checkin');
  await press('确认改座');
  // Emits the event that React Native's BackHandler listens to on Android.
  await act(async () => void DeviceEventEmitter.emit('hardwareBackPress'));
  await answer();
  await screen.findByText('值机成功');
  // The colon and the end of the text pin the match to the new seat, so the old 33A can't satisfy
  // it.
  await screen.findByText(new RegExp(`：${seat}$`));
  // The success must be true in the back end's record as well, not just on the screen.
  expect(ticket.seatNo).toBe(seat);
});

// Both answers complete the reservation. They differ only in the autoCki flag of the request.
test.each([
  ['取消', false],
  ['开启', true],
])('a passenger who reserves a seat decides about the automatic check-in: %s', async (answer, autoCki) => {
  const { ticket, seat } = await chooseSeat('KV7018');
  const sent = watchTickets('cki/checkin');
  await press('提交选座');
  await press(answer);
  await screen.findByText('订座成功');
  // The ticket number is sent without its hyphen, and the date without separators. The seeded
  // flight leaves five days from today, so the expected date is computed and not fixed.
  const asked = {
    etNo: ticket.ticketNo?.replace('-', ''),
    flightNo: 'QZ5801',
    org: 'PKX',
    dst: 'KMG',
    flyDate: format(addDays(new Date(), 5), 'yyyyMMdd'),
    seatNo: seat,
    passagerName: '林晓航',
    phone: '13900001001',
    cardAirLine: 'QZ',
    cardID: '',
    tourIndex: '1',
    isAsr: true,
    autoCki,
  };
  // Comparing the whole list also proves that the question didn't cause a second request.
  expect(sent).toEqual([{ seatInfoList: [asked] }]);
  // Back doesn't lead to the seats.
  await act(async () => NavigationService.pop());
  expect(NavigationService.getCurrentNav()?.name).not.toBe('SeatSelection');
});

test('shortly before departure, only the boarding pass is left, and opens again without a network', async () => {
  const { accounts, mood } = await renderApp({ loggedIn: true });
  const order = accounts[0]?.ticketOrders.find(({ orderNo }) => orderNo === 'KV7019');
  const idNo = order?.passengers[0]?.tickets[0]?.ticketNo ?? '';
  const { data } = await fetchSegList({ name: '林建国', idType: 'TN', idNo });
  // Turns the two fields disCheckIn and disCancelCheck to true and leaves the rest of the answer
  // as it is.
  rewrite('seatmap', (name, value) => /^dis(CheckIn|CancelCheck)$/.test(name) || value);
  await open('SeatSelection', { ticket: { ...data?.tickets?.[0], guestName: '林建国' } });
  // Both buttons stay visible but disabled, so they are looked up by role and not expected to be
  // missing.
  for (const name of ['确认改座', '取消值机'])
    expect(await screen.findByRole('button', { name })).toBeDisabled();
  await press('电子登机牌');
  await screen.findByText('座位号');
  // The flight is delayed until after midnight.
  rewrite('seglist', { flyDate: format(addDays(new Date(), 2), 'yyyy-MM-dd'), departTime: '00:20' });
  await returnToApp();
  // The new time stands on the page behind the open boarding pass, so the search has to include
  // hidden elements.
  await screen.findByText('00:20起飞', { includeHiddenElements: true });
  // The pass must stay open although the date and the time of its flight have changed.
  screen.getByText('座位号');
  await press('关闭');
  await waitFor(() => expect(screen.queryByText('座位号')).toBeNull());
  // Makes the requests fail from here on, so the pass can only come from what the app kept after
  // the first opening.
  mood.failing = '.';
  await pressUntil('电子登机牌', () => screen.getByText('座位号'));
});

test('the boarding pass shows the gate, until the check-in is cancelled', async () => {
  const { accounts } = await renderApp({ loggedIn: true });
  const order = accounts[0]?.ticketOrders.find(({ orderNo }) => orderNo === 'KV7019');
  const [ticket] = order?.passengers[0]?.tickets ?? [];
  const { ticketNo = '' } = ticket ?? {};
  const { data } = await fetchSegList({ name: '林建国', idType: 'TN', idNo: ticketNo });
  const ticketWithName = { ...data?.tickets?.[0], guestName: '林建国' };
  await open('SeatSelection', { ticket: ticketWithName });
  // Without this the test couldn't tell a loaded gate from a missing one. B12 is the value to look
  // for.
  rewrite('cki/ebp', { boardingGateNumber: 'B12' });
  // One list for both kinds of request, because they are expected to describe the flight in the
  // same way.
  const sent = watchTickets(/cki\/(ebp|cancel)/);
  await press('取消值机');
  // An answer without a result code means that nothing was cancelled.
  answerNext('cki/cancel', { success: true });
  await press('确认');
  // Opening the pass now shows that the cancellation without a result code left the check-in in
  // place.
  await press('电子登机牌');
  await screen.findByText('B12');
  // The gate changes while the phone is locked.
  rewrite('cki/ebp', (name, value) => (name === 'boardingGateNumber' ? 'C7' : value));
  rewrite('seglist', (name, value) => (name === 'departTime' ? '13:05' : value));
  await returnToApp();
  await screen.findByText('C7');
  await screen.findByText('13:05起飞', { includeHiddenElements: true });
  // The answer reports success but has no data. It must not wipe out the gate that is already
  // shown.
  const empty = watch('cki/ebp', { change: () => Response.json({ resultCode: 200, resultData: {} }) });
  await returnToApp();
  // Waits for the empty answer to be requested, since C7 would be on the screen before that in any
  // case.
  await waitFor(() => expect(empty).toHaveLength(1));
  screen.getByText('C7');
  await press('关闭');
  // Until the cancellation accepts another press.
  await wait(500);
  await press('取消值机');
  await press('确认');
  await screen.findByText('取消值机成功');
  // The cancellation leads back to the search, filled in for the same ticket. The flight number
  // again lacks its letters.
  const lookup = { ceNumber: ticketNo, name: '林建国', flightNo: '5918' };
  await expectScreen('CheckSeatSelection', { lookup });
  const flight = { flightNo: 'QZ5918', deptAptCode: 'KMG', arvAptCode: 'LJG' };
  const asked = {
    ...flight,
    flightDate: format(addDays(new Date(), 1), 'yyyyMMdd'),
    etCode: ticketNo.replace('-', ''),
  };
  // All recorded requests carry the same fields, with tomorrow's date and the ticket number
  // without a hyphen.
  expect(sent).toEqual([asked, asked, asked, asked]);
  // The seat is free again in the back end too, and the ticket can be used for another check-in.
  expect(ticket).toMatchObject({ ticketStatus: 'OPEN FOR USE', seatNo: undefined });
});
