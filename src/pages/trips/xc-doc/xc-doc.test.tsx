import { expectScreen, press, pressNth, pressUntil, type, wait } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { holdBack, REFUSAL, refuseRequests, rewrite, watch, watchTickets } from '@test/watch';
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { NavigationService } from '@/platform/navigation';

/** Presses a button on the card of a ticket. */
async function pressFor(ticketNo = '', name: string) {
  let card = await screen.findByText(ticketNo);
  while (card.parent && !within(card).queryAllByRole('button', { name }).length) card = card.parent;
  fireEvent.press(within(card).getByRole('button', { name }));
}

test('a document requires that the terms were read, and an identity document', async () => {
  await renderApp({ loggedIn: true });
  for (const ticketNo of ['638-1234567890', '638-1234567891']) {
    await open('XCDoc', { ticketNo });
    await screen.findByDisplayValue(ticketNo);
  }
  await press('查询');
  expect(await screen.findByRole('button', { name: '我已知晓并同意(4)' })).toBeDisabled();
  await press('我已知晓并同意');
  await screen.findByText('身份证号不能为空');
  await press('确定');
  await expectScreen('XCDoc');

  await type('请输入证件号', 'E81204476');
  await press(/^证件类型：/);
  await press('护照');
  await press('查询');
  await press('我已知晓并同意');
  await expectScreen('WriteMsgDetail', {
    ticketNo: '638-1234567891',
    personId: 'E81204476',
    personType: 'P',
  });
});

test('the second passenger’s receipt is made out to a company, once the back end accepts it', async () => {
  const { accounts } = await renderApp({
    loggedIn: true,
    prepare({ accounts: [lin] }) {
      const order = lin?.ticketOrders.find(({ orderNo }) => orderNo === 'KV7009');
      for (const { tickets } of order?.passengers ?? [])
        for (const ticket of tickets) ticket.ticketStatus = 'USED';
    },
  });
  const [lin] = accounts;
  const order = lin?.ticketOrders.find(({ orderNo }) => orderNo === 'KV7009');
  const [{ ticketNo, salePrice } = {}] = order?.passengers[1]?.tickets ?? [];
  await open('XCDoc');
  await press('待开具');
  await pressFor(ticketNo, '去开具');
  await press('企业');
  await type('请输入名称', '云南远山设计有限公司');
  await type('请输入邮箱', 'office@example.com');
  const accept = refuseRequests('electronicItinerary/submit');
  await press('开具行程单');
  await screen.findByText('税号不能为空');
  await type('请输入税号', '91530100MA6QX4T82N');
  await pressUntil('开具行程单', () => screen.getByText(REFUSAL));
  expect(screen.queryByText('开具成功')).toBeNull();
  await press('确定');
  accept();

  const sent = watchTickets('electronicItinerary/submit');
  await pressUntil('开具行程单', () => screen.getByText('开具成功'));
  const request = {
    ticketNo,
    totalPrice: salePrice?.price,
    passengerName: 'BALASUBRAMANIAN/VENKATESHWARAN',
    passengerIdno: 'T4418207',
    idType: 'P',
    buyerInfo: { buyerType: 0, buyerName: '云南远山设计有限公司', buyerId: '91530100MA6QX4T82N' },
    distribute: { email: 'office@example.com' },
  };
  expect(sent).toEqual([request]);
  expect(lin?.documents[0]).toMatchObject({ ticketNo, passengerIdno: 'T4418207', buyerType: 0 });
});

test('a ticket whose receipt is being issued leads to that receipt, and fills in the form', async () => {
  const { accounts } = await renderApp({ loggedIn: true });
  const { ticketNo, invoiceNo } = accounts[0]?.documents.find(({ status }) => status === '2') ?? {};
  await open('XCDoc');
  await press('待开具');
  await pressFor(ticketNo, '去开具');
  await expectScreen('RedFlushRe', { invoiceNo });
  await act(async () => NavigationService.pop());
  await press('开具行程单');
  await screen.findByDisplayValue(ticketNo ?? '');
});

test('the second receipt is sent to another address, voided, and reissued to an institution', async () => {
  const { accounts } = await renderApp({ loggedIn: true });
  const documents = accounts[0]?.documents ?? [];
  const states = documents.map(({ status }) => status);
  const receipt = documents.filter(({ status }) => status === '0')[1];
  const totalPrice = '1680.00';
  Object.assign(receipt ?? {}, { totalPrice });
  const { ticketNo, invoiceNo } = receipt ?? {};
  await open('XCDoc');
  await press('已开具');
  await pressFor(ticketNo, '再次发送');
  await type('请输入邮箱', 'lin@example.com');
  const sent = watchTickets('/electronicItinerary/');
  await press('再次发送');
  await screen.findByText('发送成功');
  await press('确定');
  await expectScreen('XCDoc');
  await screen.findByText('lin@example.com');

  await pressFor(ticketNo, '红冲/重开');
  Object.assign(receipt ?? {}, { voids: 3 });
  await press('确认');
  await screen.findByText('该客票的行程单已作废三次，不能再次作废');
  await press('确定');
  await expectScreen('RedFlushRe');
  expect(documents.map(({ status }) => status)).toEqual(states);
  Object.assign(receipt ?? {}, { voids: 2 });
  await pressUntil('确认', () => screen.getByText('发票已作废'));
  await press('确定');
  await expectScreen('XCDoc');
  expect(documents.map(({ status }) => status)).toEqual(
    documents.map((document, index) => (document === receipt ? '1' : states[index])),
  );

  await pressFor(ticketNo, '红冲/重开');
  await screen.findByText('该发票已经作废');
  await press('重开');
  await press('机关或事业单位');
  await type('请输入名称', '昆明市图书馆');
  await type('请输入邮箱', 'library@example.com');
  await press('开具行程单');
  await screen.findByText('开具成功');
  const number = { ticketNo, invoiceNo };
  expect(sent).toEqual([
    { ...number, distribute: { email: 'lin@example.com' } },
    number,
    number,
    {
      ...number,
      totalPrice,
      newDistribute: { email: 'library@example.com' },
      newBuyerInfo: { buyerType: 1, buyerName: '昆明市图书馆' },
    },
  ]);
});

test('an unknown ticket leads back to the documents', async () => {
  await renderApp({ loggedIn: true });
  await open('XCDoc');
  await open('WriteMsgDetail', { ticketNo: '638-0000000000', personId: '1', personType: 'NI' });
  await press('确定');
  await expectScreen('XCDoc');
});

test('an error about a ticket closes no page that was opened meanwhile', async () => {
  await renderApp({ loggedIn: true });
  const answer = holdBack('get.tickets.by.ticketno');
  await open('WriteMsgDetail', { ticketNo: '638-1', personId: '1', personType: 'NI' });
  await open('About');
  await answer();
  await press('确定');
  await expectScreen('About');
});

test('a ticket without a document opens the form, and its tax isn’t shown as its price', async () => {
  await renderApp({ loggedIn: true });
  rewrite('check.invoice.info.open', (name, value) => (name === 'resultData' ? { invoiceNo: null } : value));
  rewrite('get.tickets.by.ticketno', { fare: undefined });
  await open('XCDoc');
  await press('待开具');
  await pressNth('去开具', 0);
  await expectScreen('WriteMsgDetail');
  await screen.findByText('航班号');
  expect(screen.queryByText('合计金额')).toBeNull();
});

test('a document for an institution without a tax number has no empty label', async () => {
  await renderApp({ loggedIn: true });
  rewrite('invoice', { buyerId: undefined });
  await open('XCDoc');
  await press('已开具');
  await screen.findAllByText('企业名称');
  expect(screen.queryByText('税号')).toBeNull();
});

test('a company’s receipt is reissued to the passenger, and shows the new address', async () => {
  const { accounts } = await renderApp({ loggedIn: true });
  const receipt = accounts[0]?.documents.find(({ status, buyerType }) => status === '0' && buyerType === 0);
  await open('RedFlushRe', { invoiceNo: receipt?.invoiceNo });
  await press('重开');
  await type('请输入邮箱', 'lin@example.com');
  await press('开具行程单');
  await press('确定');
  await screen.findByText('lin@example.com');
  const { passengerName, passengerIdno } = receipt ?? {};
  expect(receipt).toMatchObject({ buyerType: 2, buyerName: passengerName, buyerId: passengerIdno });
});

test('a receipt is sent again to the address exactly as typed', async () => {
  await renderApp({ loggedIn: true });
  await open('WriteEmail', { ticketNo: '638-1', invoiceNo: '1' });
  const sent = watchTickets('redistribute');
  await press('再次发送');
  await screen.findByText('邮箱不能为空');
  await press('确定');
  await type('请输入邮箱', ' ');
  await wait(500); // Right after a press, the next one would be ignored as a double tap.
  await press('再次发送');
  await waitFor(() => expect(sent).toMatchObject([{ distribute: { email: ' ' } }]));
  // There is no such document.
  await screen.findByText('行程单不存在');
  await press('确定');
  await expectScreen('Home');
});

test('an empty answer leads to the documents instead of a success message', async () => {
  await renderApp({ loggedIn: true });
  const ticketInfoVO = { ticketNo: '638-1', passengerIdNo: 'E1', fare: 500, tax: 50 };
  const ticket = { resultCode: 200, resultData: { ticketInfoVO } };
  watch('get.tickets.by.ticketno', { change: () => new Response(JSON.stringify(ticket)) });
  await open('WriteMsgDetail', { ticketNo: '638-1', personId: 'E1', personType: 'P' });
  await press('企业');
  await type('请输入名称', '云南远山设计有限公司');
  await press('个人');
  await type('请输入邮箱', 'lin@example.com');
  const sent = watchTickets('electronicItinerary/submit', { change: () => new Response('') });
  await press('开具行程单');
  await press('查看行程单');
  await expectScreen('XCDoc');
  const request = {
    ticketNo: '638-1',
    // Without the tax.
    totalPrice: 500,
    passengerIdno: 'E1',
    idType: 'P',
    buyerInfo: { buyerType: 2 },
    distribute: { email: 'lin@example.com' },
  };
  expect(sent).toEqual([request]);
});

test('a document that is reissued for a person has the passenger’s name', async () => {
  const { accounts } = await renderApp({ loggedIn: true });
  const document = accounts[0]?.documents.find(({ status }) => status === '0');
  await open('RedFlushRe', { invoiceNo: document?.invoiceNo });
  await press('重开');
  await press('企业');
  await type('请输入名称', '云南远山设计有限公司');
  await press('个人');
  await type('请输入邮箱', 'lin@example.com');
  await press('开具行程单');
  await screen.findByText('开具成功');
  expect(document).toMatchObject({ buyerType: 2, buyerName: document?.passengerName });
});
