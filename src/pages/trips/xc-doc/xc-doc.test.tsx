import { expectScreen, press, type } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { holdBack, rewrite, watch } from '@test/watch';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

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
  rewrite('get.tickets.by.ticketno', (name, value) => (name === 'fare' ? undefined : value));
  await open('XCDoc');
  await press('待开具');
  fireEvent.press((await screen.findAllByRole('button', { name: '去开具' }))[0] as never);
  await expectScreen('WriteMsgDetail');
  await screen.findByText('航班号');
  expect(screen.queryByText('合计金额')).toBeNull();
});

test('a document for an institution without a tax number has no empty label', async () => {
  await renderApp({ loggedIn: true });
  rewrite('invoice', (name, value) => (name === 'buyerId' ? undefined : value));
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
  const sent = watch<{ reqData: unknown }>('redistribute');
  await type('请输入邮箱', ' ');
  await press('再次发送');
  await waitFor(() => expect(sent).toMatchObject([{ reqData: { distribute: { email: ' ' } } }]));
  // There is no such document.
  await screen.findByText('行程单不存在');
});

test('an empty answer leads to the documents instead of a success message', async () => {
  await renderApp({ loggedIn: true });
  const ticket = { resultCode: 200, resultData: { ticketInfoVO: { ticketNo: '638-1', fare: 500, tax: 50 } } };
  watch('get.tickets.by.ticketno', { change: () => new Response(JSON.stringify(ticket)) });
  await open('WriteMsgDetail', { ticketNo: '638-1', personId: 'E1', personType: 'P' });
  await type('请输入邮箱', 'lin@example.com');
  const sent = watch('electronicItinerary/submit', { change: () => new Response('') });
  await press('开具行程单');
  await press('查看行程单');
  await expectScreen('XCDoc');
  // Without the tax.
  expect(sent).toMatchObject([{ reqData: { totalPrice: 500, idType: 'P' } }]);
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
