import { choosePhotos, photoOf } from '@test/album';
import { advanceMinutes } from '@test/backend';
import { expectScreen, press, pressNth, pressUntil, returnToApp, type } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { holdBack, rewrite, watch, watchTickets } from '@test/watch';
import { act, screen, waitFor } from '@testing-library/react-native';
import { NavigationService } from '@/platform/navigation';
import type { AnclProductStatus } from '@/services/types/flight/orders';

const ORDER = { orderNo: 'KV7022', itemId: '702201' };
/** An order of two passengers. */
const PAIR = { orderNo: 'KV7017', itemId: '701701' };
/** Sent with each application for this order. */
const APPLICATION = {
  orderNo: 'KV7017',
  refundAnclProducts: [],
  // The back end refuses any other amount than its own.
  refundTotalMoney: expect.any(Number),
  contacts: { name: '林晓航', mobile: '13900001001' },
};

it('offers only paid extras, and sends an English user’s involuntary reason in Chinese', async () => {
  const world = await renderApp({
    loggedIn: true,
    stored: { language: 'en-US' },
    prepare({ accounts }) {
      const order = accounts[0]?.ticketOrders.find(({ orderNo }) => orderNo === ORDER.orderNo);
      for (const name of ['BOOKED', 'CANCELLED', 'REFUND', 'TICKETED', 'TICKETED 2', 'TICKETED 3']) {
        const status = name.split(' ')[0] as AnclProductStatus;
        const extra = { productCode: 'XLJS01', productName: name, subOrderId: name, itemId: ORDER.itemId };
        order?.orderAnclProducts.push({ ...extra, productType: 'XLJS', status, salePrice: 58, count: 1 });
      }
    },
  });
  await open('RequestRefund', ORDER);
  await screen.findByText('Extras to refund');
  for (const status of ['BOOKED', 'CANCELLED', 'REFUND']) expect(screen.queryByText(status)).toBeNull();

  // The last press deselects the third one.
  for (const extra of ['TICKETED 3', 'TICKETED', 'TICKETED 2', 'TICKETED 3']) await press(extra);
  await press('林晓航');
  await press('Choose a reason');
  await press('Flight cancelled or delayed');
  await press('Confirm');
  await press(/I have read/);
  await press('Continue');
  const refundServiceList = [{ subOrderId: 'TICKETED' }, { subOrderId: 'TICKETED 2' }];
  await expectScreen('ConfirmRefundInfo', { choices: { refundServiceList } });
  await screen.findByText(/You’ll get back/);
  const sent = watchTickets('refund/submit');
  await pressUntil('Request refund', () => screen.getByText('Request a refund?'));
  await pressNth('Request refund', -1);
  await screen.findByText('We’ve received your request');
  const refundAnclProducts = refundServiceList.map(extra => ({ ...extra, quantity: 1 }));
  expect(sent).toMatchObject([{ refundAnclProducts, passive: true }]);
  const [refund] =
    world.accounts[0]?.ticketOrders.find(({ orderNo }) => orderNo === ORDER.orderNo)?.own.refunds ?? [];
  expect(refund).toMatchObject({ applyReason: '航班取消/延误', applyRemark: '航班取消/延误' });
});

/** Fills in the request. `chooseOther` may choose another reason first. */
async function fillIn(chooseOther?: () => Promise<unknown>) {
  await press('林晓航');
  await press('请选择退票原因');
  await chooseOther?.();
  await press('自愿退票');
  await press('确定');
  await type('请输入退票备注', '会议取消');
  await press(/我已阅读/);
  await press('下一步');
}

it('refunds a ticket whose flight has no departure time yet', async () => {
  await renderApp({ loggedIn: true });
  rewrite('order/queryItemDetail', { departTime: undefined });
  await open('OrderFlightDetail', ORDER);
  await press('退票');
  // The price of the ticket.
  await screen.findByText(/^¥\d+$/);
  await fillIn();
  await expectScreen('ConfirmRefundInfo');
});

it('can be requested after the back end has refused everything for a moment', async () => {
  await renderApp({ loggedIn: true });
  await open('RequestRefund', ORDER);
  await fillIn();
  await screen.findByText(/^预计退还合计/);
  await pressUntil('提交确认申请', () => screen.getByText('确定退票？'));
  const send = global.fetch;
  const refuse = jest
    .spyOn(global, 'fetch')
    .mockImplementation(async () => Response.json({ success: false, message: '请求过于频繁' }));
  await press('确定');
  await waitFor(() => expect(refuse.mock.lastCall?.[0]).toMatch('refund/query'));
  await waitFor(() => expect(screen.queryByText('确定退票？')).toBeNull());
  refuse.mockImplementation(send);
  await pressUntil('提交确认申请', () => screen.getByText('确定退票？'));
  await press('确定');
  await screen.findByText('我已了解');
});

it('is no longer offered for a ticket that was refunded on another phone', async () => {
  const { accounts } = await renderApp({ loggedIn: true });
  await open('RequestRefund', ORDER);
  const order = accounts[0]?.ticketOrders.find(({ orderNo }) => orderNo === ORDER.orderNo);
  for (const ticket of order?.passengers[0]?.tickets ?? []) ticket.ticketStatus = 'REFUNDED';
  await fillIn();
  await screen.findByText(/^所选客票或服务已不可退/);
  await act(async () => NavigationService.pop());
  await screen.findByText('该订单暂无可退客票');
});

it('is requested only for the amount that the user has seen', async () => {
  await renderApp({ loggedIn: true });
  await open('RequestRefund', ORDER);
  await fillIn();
  await screen.findByText(/^预计退还合计/);
  await pressUntil('提交确认申请', () => screen.getByText('确定退票？'));
  rewrite('refund/query', { refundCash: 7 });
  const clock = advanceMinutes(11);
  await returnToApp();
  await screen.findByText('¥7');
  clock.mockRestore();
  const sent = watch('refund/submit');
  await press('确定');
  await screen.findByText('未提交成功，请重新提交');
  expect(sent).toEqual([]);
});

it('leads to the orders, and not back to the form, when the answer is lost', async () => {
  await renderApp({ loggedIn: true });
  await open('OrderFlightDetail', ORDER);
  await press('退票');
  await fillIn();
  await screen.findByText(/^预计退还合计/);
  await pressUntil('提交确认申请', () => screen.getByText('确定退票？'));
  watch('refund/submit', { lost: true });
  await press('确定');
  await press('查看订单');
  await expectScreen('Orders', { tab: 'flight' });
  await act(async () => NavigationService.pop());
  await expectScreen('OrderFlightDetail', ORDER);
  await screen.findAllByText('退票中');
});

it('lowers the fee of the ticket that the coupon was chosen for', async () => {
  const { accounts } = await renderApp({ loggedIn: true });
  const order = accounts[0]?.ticketOrders.find(({ orderNo }) => orderNo === 'KV7017');
  await open('OrderFlightDetail', PAIR);
  await press('退票');
  await press('周屿');
  // The picture isn't sent, because it belongs to the other reason.
  await fillIn(async () => {
    await press('因病（或身故）退票');
    await choosePhotos(photoOf('1.jpg'));
    await screen.findByLabelText('图片 1');
  });
  await screen.findByText(/^预计退还合计/);
  await pressUntil('提交确认申请', () => screen.getByText(/^您有可用退票优惠券未使用/));
  await press('取消');
  await waitFor(() => expect(screen.queryByText('确定退票？')).toBeNull());
  await press(/^优惠券/);
  // Both tickets offer the same coupons.
  await pressNth(/退票/, -1, 'checkbox');
  await pressNth('确定', -1);
  const sent = watchTickets('refund/submit');
  await pressUntil('提交确认申请', () => screen.getByText('确定退票？'));
  expect(screen.queryByText(/^您有可用退票优惠券未使用/)).toBeNull();
  await press('确定');
  await press('我已了解');
  await expectScreen('OrderFlightDetail', PAIR);
  const [first, second] = order?.passengers.map(({ tickets }) => tickets[0]?.ticketId) ?? [];
  expect(sent).toEqual([
    {
      ...APPLICATION,
      passive: false,
      ticketRefundInfos: [
        { ticketId: second, anclProducts: [] },
        { ticketId: first, anclProducts: [] },
      ],
      refundCouponInfo: {
        ticketId: second,
        flightCouponInfos: [{ id: 61008, couponCash: 30, couponPoint: 0 }],
      },
      refundReason: '自愿退票',
      refundAnnexs: [],
      refundRemark: '会议取消',
    },
  ]);
});

it('refunds only the second passenger, who proves an illness with two pictures', async () => {
  const { accounts } = await renderApp({ loggedIn: true });
  const order = accounts[0]?.ticketOrders.find(({ orderNo }) => orderNo === 'KV7017');
  await open('OrderFlightDetail', PAIR);
  await press('退票');
  await press('周屿');
  await press('请选择退票原因');
  await press('自愿退票');
  await press('确定');
  await waitFor(() => expect(screen.queryByText('选择退票原因')).toBeNull());
  // Replaces the first reason and its remark.
  await press('自愿退票');
  await press('因病（或身故）退票');
  await pressUntil('确定', () => screen.getByText('请上传病退凭证'));
  const answer = holdBack('upload');
  await choosePhotos(photoOf('1.jpg'));
  await waitFor(() => expect(screen.getByRole('button', { name: '确定' })).toBeDisabled());
  await answer();
  await choosePhotos(photoOf('2.jpg'));
  await screen.findByLabelText('图片 2');
  // Keeps the pictures.
  await press('因病（或身故）退票');
  await press('其他原因');
  await press('因病（或身故）退票');
  await press('确定');
  await waitFor(() => expect(screen.queryByText('选择退票原因')).toBeNull());
  await press(/我已阅读/);
  await press('下一步');
  await screen.findByText(/^预计退还合计/);
  const sent = watchTickets('refund/submit');
  await pressUntil('提交确认申请', () => screen.getByText('确定退票？'));
  await press('确定');
  await press('我已了解');
  await expectScreen('OrderFlightDetail', PAIR);
  expect(sent).toEqual([
    {
      ...APPLICATION,
      passive: true,
      ticketRefundInfos: [{ ticketId: order?.passengers[1]?.tickets[0]?.ticketId, anclProducts: [] }],
      refundCouponInfo: null,
      refundReason: '因病（或身故）退票',
      refundAnnexs: [expect.any(String), expect.any(String)],
      refundRemark: '因病（或身故）退票',
    },
  ]);
  // Only the other passenger can still be refunded.
  await screen.findByText('退票中');
  await pressUntil('退票', () => screen.getByRole('checkbox', { name: '林晓航' }));
  expect(screen.queryByRole('checkbox', { name: '周屿' })).toBeNull();
});

it('tells two passengers with the same name apart by their documents', async () => {
  const { accounts } = await renderApp({ loggedIn: true });
  const order = accounts[0]?.ticketOrders.find(({ orderNo }) => orderNo === 'KV7017');
  const [first, second] = order?.passengers.map(({ passengerInfo }) => passengerInfo) ?? [];
  Object.assign(second ?? {}, { surname: first?.surname, givenName: first?.givenName });
  await open('RequestRefund', PAIR);
  for (const traveller of [first, second]) {
    await screen.findByText(`证件号：${traveller?.documentInfo?.docId}`);
  }
  await pressNth('林晓航', 1, 'checkbox');
  for (const name of ['请选择退票原因', '自愿退票', '确定', /我已阅读/, '下一步']) await press(name);
  await screen.findByText(`乘机人：林晓航 ${second?.documentInfo?.docId}`);
});

it('refunds an adult only with the infant, and only after the rules were read', async () => {
  const { accounts } = await renderApp({ loggedIn: true });
  const order = accounts[0]?.ticketOrders.find(({ orderNo }) => orderNo === 'KV7014');
  const [adult, , infant] = order?.passengers.map(({ passengerInfo }) => passengerInfo) ?? [];
  await open('RequestRefund', { orderNo: 'KV7014', itemId: '701401' });
  for (const name of ['林晓航', '请选择退票原因', '自愿退票', '确定']) await press(name);
  await waitFor(() => expect(screen.queryByText('选择退票原因')).toBeNull());
  expect(screen.getByRole('button', { name: '下一步' })).toBeDisabled();
  await press(/我已阅读/);
  await press('下一步');
  await screen.findByText('抱歉，请将同程的婴儿一起退订，或者联系客服办理');
  await expectScreen('RequestRefund');
  await press('确定');
  await press(`${infant?.fullname}`);
  await pressUntil('下一步', () => screen.getByText('提交确认申请'));
  const refundList = [adult, infant].map(passengerInfo => ({
    passengerInfo: { passengerId: passengerInfo?.passengerId },
  }));
  await expectScreen('ConfirmRefundInfo', { choices: { refundList } });
});

it.each([
  ['the only passenger', 7019, 0],
  ['one of two passengers', 7017, 1],
])('says what to do before a refund after %s has checked in', async (_, number, place) => {
  const { accounts } = await renderApp({ loggedIn: true });
  const order = accounts[0]?.ticketOrders.find(({ orderNo }) => orderNo === `KV${number}`);
  Object.assign(order?.passengers[place]?.tickets[0] ?? {}, { ticketStatus: 'CHECKED IN' });
  await open('RequestRefund', { orderNo: `KV${number}`, itemId: `${number}01` });
  await screen.findByText('已值机的客票请先取消值机，再办理退票');
});

it.each(['RequestRefund', 'RequestReschedule'] as const)(
  'selects several passengers without ids in %s, and deselects one',
  async name => {
    await renderApp({ loggedIn: true });
    rewrite('order/queryItemDetail', { passengerId: undefined });
    await open(name, { orderNo: 'KV7014', itemId: '701401' });
    await press('周屿');
    expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(1);
    await press('林晓航');
    expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(2);
    await press('周屿');
    expect(screen.getByRole('checkbox', { checked: true })).toHaveAccessibleName(/林晓航/);
  },
);
