/*
 * Plays a customer's path through returns, refunds, exchanges and cancellations in the rendered
 * app, against a simulated back end. Each test starts a logged-in app, and many prepare a
 * situation by changing the objects of `world` or by refusing, rewriting or holding back
 * responses. They then act through visible texts and compare the screen, the requests that `watch`
 * collects, or the cases stored in `world`. The objects taken from `world` are live, so a change
 * to them shows up in the next response. Requests must be watched or altered before the press that
 * sends them.
 */
import type { OrderedLine, ReverseCase } from '@backend/seed/orders/records';
import type { World } from '@backend/world';
import { choosePhotos, photoOf } from '@test/album';
import { ask } from '@test/backend';
import { orderOf } from '@test/ordered';
import { expectScreen, press, pressNth, pressTwice, pressUntil, type, wait } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { holdBack, REFUSAL, refuseRequests, rewrite, watch } from '@test/watch';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import { DeviceEventEmitter } from 'react-native';
import { NavigationService } from '@/platform/navigation';
import type { ReverseApplication } from '@/services/types/trade/after-sales';
import { HOUR, MINUTE } from '@/utils/constants/durations';

// The simulated phone doesn't know the type of a file.
jest.mock('@/platform/compress-picture', () => ({ compressPicture: async (picture: object) => picture }));

/** Order with a delivered suitcase and two pillows. */
const ORDER = 70_403;
/**
 * Matches only the start of the name, so that whatever follows it in a label doesn't matter.
 */
const SUITCASE = /^20英寸前开盖登机箱/;
const PILLOWS = '慢回弹记忆棉U型颈枕 可收纳';
/**
 * Route parameters for the pillows alone. The line ID is text here, the form in which several IDs
 * are joined by commas, such as '70404,70405'.
 */
const pillows = { tradeOrderId: ORDER, tradeOrderLineId: '70405', asType: 'SALE_RETURN' } as const;

/**
 * Sums up the cases that the back end has stored for the order, not what the app has sent. The
 * result is undefined if the account or the order is missing, so a comparison with a list also
 * proves that the order was found.
 */
const appliedFor = (world: World) =>
  world.accounts[0]?.mallOrders
    .find(({ id }) => id === ORDER)
    ?.cases.map(({ lines, reason, refusal }) => [lines[0]?.quantity, reason, refusal?.at]);

/** Selects the second reason and describes the problem. */
async function fillIn() {
  // The first reason depends on the type of application, hence the two texts. Waiting until the
  // picker stands on one of them ensures that a single increment reaches the second:
  // COMMODITY_DAMAGED for a return, OTHER for a cancellation.
  await press(/^售后原因/);
  const first = { text: /^(商品质量问题|未发货退款)$/ };
  const reasons = await screen.findByRole('adjustable', { value: first });
  fireEvent(reasons, 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });
  await press('确定');
  // `application` expects this same text as its default remark, so the two must change together.
  await type('请描述您遇到的问题', '其中一个拉链坏了');
}

/**
 * Adds the two values that `application` nests in `baseDataInfo`. The other fields are spread into
 * the request as they are, and an omitted amount isn't expected at all.
 */
interface Application extends Partial<ReverseApplication> {
  remark?: string;
  files?: object[];
}

/** Returns the request of an application for these order lines, each with its quantity and variant. */
const application = (
  tradeOrderId: number,
  lines: [id: number, quantity: number, skuId: number][],
  { remark = '其中一个拉链坏了', files = [], ...rest }: Application,
) => ({
  reverseTradeOrder: {
    id: tradeOrderId,
    tradeOrderId,
    baseDataInfo: { remarkList: [{ remark, entityType: 'BUYER', attachmentList: { files } }] },
    reverseTradeOrderLineList: lines.map(([tradeOrderLineId, reverseQty, id]) =>
      expect.objectContaining({
        tradeOrderLineId,
        reverseQty,
        derivativeShopSku: expect.objectContaining({ id }),
        ...(rest.applyRefundAmt && { applyRefundAmt: rest.applyRefundAmt }),
      }),
    ),
    ...rest,
  },
});

it('applies only once, for one of two pieces and its price', async () => {
  const world = await renderApp({ loggedIn: true });
  const applied = watch('/buyer/apply');
  await open('AsApply', pillows);
  await screen.findByText('当前最多可申请2件');
  await screen.findByText('¥ 142.2');
  await fillIn();

  // The price of two pieces must not be used if that of one couldn't be loaded.
  world.mood.failing = 'buyer/render';
  await press('减少');
  await screen.findByText('系统繁忙，请稍后重试');
  world.mood.failing = '';
  // This press may only lead to the price of one piece, 142.2 / 2 = 71.1. An application sent now
  // would carry an amount that the user has never seen for this quantity.
  await press('提交');
  await screen.findByText('¥ 71.1');
  expect(applied).toEqual([]);

  await pressUntil('提交', () => expect(applied).toHaveLength(1));
  // Screen readers can reach the button behind the loading overlay.
  fireEvent.press(screen.getByRole('button', { name: '提交' }));
  await expectScreen('AfterSales');
  // Checked again after the screen has changed, because a duplicate from the press behind the
  // overlay would have been recorded by then. The case in the next check has no refusal, hence the
  // undefined.
  expect(applied).toHaveLength(1);
  expect(appliedFor(world)).toEqual([[1, 'COMMODITY_DAMAGED', undefined]]);
});

it('returns some pieces of two items with two pictures, from the order’s page', async () => {
  const world = await renderApp({ loggedIn: true });
  const { lines, cases } = orderOf(world, ORDER);
  // Orders two suitcases and three pillows, so that one of each can be taken away below. The paid
  // amount grows with the quantity to keep the price of a piece: 142.2 for two pillows becomes
  // 213.3 for three.
  for (const [index, quantity] of [2, 3].entries()) {
    const { paid, quantity: before } = lines[index] as OrderedLine;
    const cash = (paid.cash / before) * quantity;
    Object.assign(lines[index] ?? {}, { quantity, paid: { ...paid, cash } });
  }
  const applied = watch('/buyer/apply');
  await open('OrderDetail', { orderId: ORDER });
  // The first two are for a single item.
  await pressNth('申请售后', 2);
  await press('退货退款');
  for (const name of [SUITCASE, PILLOWS, '提交']) await press(name);
  // Both items share one application, so the form gets their IDs joined by a comma.
  await expectScreen('AsApply', { tradeOrderLineId: '70404,70405', asType: 'SALE_RETURN' });
  // Leaves one of two suitcases and two of three pillows. The pillows make up 142.2 of the 621.2,
  // and the suitcase the remaining 479.
  await pressNth('减少', 0);
  await pressNth('减少', 1);
  await screen.findByText('¥ 621.2');
  await fillIn();
  // Without the delay, the upload could finish before the test sees that the form can't be
  // submitted in the meantime.
  const finishUpload = holdBack('upload-public');
  await choosePhotos(photoOf('1.jpg'), photoOf('2.png'));
  await waitFor(() => expect(screen.getByRole('button', { name: '提交' })).toBeDisabled());
  await finishUpload();
  await screen.findByText('请上传图片2/6');
  await pressUntil('提交', () => expect(applied).toHaveLength(1));
  await expectScreen('AfterSales');
  // The host and the name of an uploaded file vary, so only the start without a protocol, the
  // folder and the extension are compared. The order of the pictures has to be kept.
  const files = ['jpg', 'png'].map(type => ({ url: expect.stringMatching(`^//.*/uploads/.*${type}$`) }));
  expect(applied).toEqual([
    application(
      ORDER,
      [
        [70_404, 1, 3_000_505],
        [70_405, 2, 3_000_601],
      ],
      {
        reverseTradeOrderType: 'SALE_RETURN',
        reverseReason: 'COMMODITY_DAMAGED',
        applyRefundAmt: 621.2,
        files,
      },
    ),
  ]);
  // `cases` was read before the application, but is the array to which the back end adds. One
  // entry for two items shows that they weren't split into two cases.
  expect(cases).toHaveLength(1);
  await press('返回');
  await expectScreen('OrderDetail', { orderId: ORDER });
});

it('cancels the second item of an order while the first is on its way', async () => {
  const world = await renderApp({ loggedIn: true });
  const { contract } = orderOf(world, ORDER);
  // Two minutes after the payment, the first item has already been sent, while the second can
  // still be cancelled. The time is relative to now, as the state of the order follows from its
  // age.
  Object.assign(contract.bills[0] ?? {}, { paidAt: Date.now() - 2 * MINUTE });
  const applied = watch('/buyer/apply');
  await open('OrderDetail', { orderId: ORDER });
  await pressNth('申请售后', 1);
  // A single item skips the selection of items, and its IDs arrive as numbers rather than as
  // joined text.
  await expectScreen('AsApply', { tradeOrderId: ORDER, tradeOrderLineId: 70_405 });
  await screen.findByText('发货前取消');
  await fillIn();
  await pressUntil('提交', () => expect(applied).toHaveLength(1));
  expect(applied).toEqual([
    application(ORDER, [[70_405, 2, 3_000_601]], {
      reverseTradeOrderType: 'SALE_CANCEL_BEFORE_SHIP',
      reverseReason: 'OTHER',
      applyRefundAmt: 142.2,
    }),
  ]);
});

it('refunds a flight product minus the fee, without a description', async () => {
  await renderApp({ loggedIn: true });
  const applied = watch('/buyer/apply');
  await open('RandomOrderDetail', { orderId: 74_083 });
  // The type is checked with the back end before the form opens. A refusal must therefore leave
  // the user on the order's page with the message.
  const answer = refuseRequests('/buyer/render');
  await press('申请售后');
  await press('仅退款');
  await screen.findByText(REFUSAL);
  await expectScreen('RandomOrderDetail');
  answer();
  await pressUntil('申请售后', () => screen.getByText('仅退款'));
  await press('仅退款');
  // The fee is a tenth of the price: 438 - 43.8 = 394.2. Only the remainder is sent as the amount.
  for (const amount of ['¥ 438', '-¥ 43.8', '¥ 394.2']) await screen.findByText(amount);
  // `fillIn` isn't called, because the reason is fixed for this product. The request therefore has
  // an empty remark.
  await pressUntil('提交', () => expect(applied).toHaveLength(1));
  expect(applied).toEqual([
    application(74_083, [[74_084, 1, 3_080_203]], {
      reverseTradeOrderType: 'SALE_REFUND',
      reverseReason: 'REFUND_WITHIN_EXCHANGE_PERIOD',
      applyRefundAmt: 394.2,
      remark: '',
    }),
  ]);
});

it('opens no application after the user has closed the choice of its type', async () => {
  await renderApp({ loggedIn: true });
  await open('RandomOrderDetail', { orderId: 74_083 });
  // Keeps the answer back until the first sheet is closed and a second one is open, so that it
  // arrives when nobody waits for it any more.
  const answer = holdBack('/buyer/render');
  await press('申请售后');
  await press('仅退款');
  // Stands for the back button of an Android phone, which closes the sheet. `act` lets React
  // finish the update before the next press.
  await act(async () => void DeviceEventEmitter.emit('hardwareBackPress'));
  // The sheet that is open when the answer arrives stays open.
  await pressUntil('申请售后', () => screen.getByText('仅退款'));
  await answer();
  // That nothing happens can't be awaited, so a late answer gets 300 ms to open the form by
  // mistake.
  await wait(300);
  await expectScreen('RandomOrderDetail');
  screen.getByText('仅退款');
});

// The faults are functions so that each is installed within its own test, and only once the form
// has been loaded and filled in. An answer without a reason needs a text from the app itself.
it.each([
  ['a reason', () => void refuseRequests('/buyer/apply'), REFUSAL],
  ['no reason', () => void rewrite('/buyer/apply', { operationFlag: false }), '申请售后失败'],
])('says that an application was refused with %s, and stays on the form', async (_, refuse, message) => {
  await renderApp({ loggedIn: true });
  await open('AsApply', pillows);
  await fillIn();
  refuse();
  await press('提交');
  await screen.findByText(message);
  // The button must work again after the refusal, or the user would have to leave the form and
  // lose the input.
  await waitFor(() => expect(screen.getByRole('button', { name: '提交' })).toBeEnabled());
  await expectScreen('AsApply');
});

it('applies for the quantity that the back end allows, and leaves out an unknown amount', async () => {
  await renderApp({ loggedIn: true });
  const answers: Record<string, unknown> = { reverseQty: 1, availableRefundAmt: undefined };
  // `in` also finds the key whose value is undefined. With `??`, the amount would keep its
  // original value and the test would prove nothing.
  rewrite('buyer/render', (name, value) => (name in answers ? answers[name] : value));
  const applied = watch<{ reverseTradeOrder: ReverseApplication }>('/buyer/apply');
  await open('AsApply', pillows);
  // The stepper shows the chosen 2 at once, then returns to 1 when the preview answers with a
  // `reverseQty` of 1. Finding the texts in this order proves both steps.
  await press('增加');
  await screen.findByText('2');
  await screen.findByText('1');
  await fillIn();
  await pressUntil('提交', () => expect(applied).toHaveLength(1));
  const [{ reverseTradeOrder: sent } = {}] = applied;
  // An unknown amount has to be missing from the request, since a 0 would state a refund of
  // nothing.
  expect([sent?.applyRefundAmt, sent?.reverseTradeOrderLineList[0]?.reverseQty]).toEqual([undefined, 1]);
});

it('asks for the courier’s hours at the user’s address, and books the chosen time and a new address', async () => {
  const world = await renderApp({ loggedIn: true });
  const booked = watch('CreatePickupOrderFlow');
  const asked = watch('PickupTimeFlow');
  // The pickup form needs the code of the case besides its ID, so it is looked up in the stored
  // data.
  const { code } =
    world.accounts[0]?.mallOrders.flatMap(order => order.cases).find(({ id }) => id === 73_020) ?? {};
  await open('SFDoorToDoor', { reverseOrderId: '73020', reverseTradeOrderCode: code });
  await press(/^上门时间/);
  const address = '云南省昆明市五华区翠湖东路 18 号 3 单元 402 室';
  const place = { address, province: '云南省', city: '昆明市', county: '五华区' };
  // The hours are requested once, for the address that is preselected, before the user picks
  // another one.
  expect(asked).toEqual([[{ ...place, version: '1.1' }]]);
  // Tomorrow's hours can't have passed yet, whatever the time at which the test runs.
  const tomorrow = format(addDays(new Date(), 1), 'yyyy-MM-dd');
  await press(tomorrow);
  await press('09:00-10:00');
  // The page below the sheet has a button with the same text, so the last one is pressed.
  await pressNth('提交', -1);
  await screen.findByText(`${tomorrow} 09:00-10:00`);
  await press(/^林建国/);
  await press('新建地址');
  await press('请选择所在地区');
  for (const name of ['安徽省', '合肥市', '包河区', '和平街道']) await press(name);
  await type('详细地址', '徽州大道 1 号');
  await press('保存');
  await expectScreen('SelectAddress');
  await press('返回');
  await press(/徽州大道/);
  // Waits until the sheets are gone. With two buttons of this name, the next press would be
  // ambiguous.
  await waitFor(() => expect(screen.getAllByRole('button', { name: '提交' })).toHaveLength(1));
  const answer = refuseRequests('CreatePickupOrderFlow');
  await press('提交');
  await screen.findByText('操作失败请重试！');
  await expectScreen('SFDoorToDoor');
  // A refused booking must not look like a success, so the absence of this text counts as much as
  // the error.
  expect(screen.queryByText('下单成功')).toBeNull();
  answer();
  await pressUntil('提交', () => screen.getByText('下单成功'));
  const cases = world.accounts[0]?.mallOrders.flatMap(order => order.cases);
  // Only the start of the chosen hour is booked: '09:00-10:00' becomes '09:00'.
  expect(cases?.find(({ id }) => id === 73_020)?.parcel).toMatchObject({
    bookTime: `${tomorrow} 09:00`,
    address: { detail: '徽州大道 1 号' },
  });
  // The new address gets its ID from the back end, so the expected request is built from the
  // stored address.
  const added = world.accounts[0]?.addresses.find(({ detail }) => detail === '徽州大道 1 号');
  expect(booked).toEqual([
    [
      {
        reverseTradeOrder: { id: 73_020 },
        reverseTradeOrderCode: code,
        bookTime: `${tomorrow} 09:00`,
        returnMode: 'SF_PICK_UP',
        sendAddress: { id: added?.id, districtList: added?.districtList },
      },
    ],
  ]);
  await expectScreen('ASDetail', { asid: 73_020 });
  await press(/^取件状态/);
  await expectScreen('ASPickupDetail', { reverseOrderId: 73_020 });
  await screen.findByText('安徽省合肥市包河区徽州大道 1 号');
  screen.getByText(`${tomorrow} 09:00`);
  await press('返回');
  await expectScreen('ASDetail');
  // With a courier booked, the goods must not be sent a second time.
  expect(screen.queryByRole('button', { name: '我要寄件' })).toBeNull();
  // Going back leads past the booking form, which could otherwise be submitted again.
  await press('返回');
  await expectScreen('Home');
});

it('starts with an empty form for another order', async () => {
  await renderApp({ loggedIn: true });
  await open('AsApply', pillows);
  await fillIn();
  // Opens the same route with other parameters. Text kept from the previous order would end up in
  // the wrong application.
  await open('AsApply', { tradeOrderId: 72_403, tradeOrderLineId: 72_405, asType: 'SALE_EXCHANGE' });
  await screen.findByPlaceholderText('请描述您遇到的问题');
  await waitFor(() => expect(screen.queryByDisplayValue('其中一个拉链坏了')).toBeNull());

  // The form for a courier's number has to start afresh in the same way, as the number belongs to
  // a single return.
  await open('ReturnDelivery', { roid: '1' });
  await type('请输入', 'SF1234567890');
  await open('ReturnDelivery', { roid: '2' });
  await waitFor(() => expect(screen.queryByDisplayValue('SF1234567890')).toBeNull());
});

it('keeps the filled-in form if the application never arrived', async () => {
  const world = await renderApp({ loggedIn: true });
  const order = world.accounts[0]?.mallOrders.find(({ id }) => id === 70_303);
  // An order that was paid just now hasn't been sent yet and can still be cancelled.
  Object.assign(order?.contract.bills[0] ?? {}, { paidAt: Date.now() });
  // The response lists a gift first, which can't be cancelled alone.
  if (order?.lines[0]) order.lines.push({ ...order.lines[0], id: 70_399, source: 'GIFT' });
  // The added gift is the last line of the order, so reversing the lines of the preview puts it
  // first. The form must still apply for the adapter.
  rewrite('buyer/render', (name, value) =>
    name === 'reverseTradeOrderLineList' ? (value as object[]).reverse() : value,
  );
  await open('AsApply', {
    tradeOrderId: 70_303,
    tradeOrderLineId: 70_304,
    asType: 'SALE_CANCEL_BEFORE_SHIP',
  });
  await fillIn();
  // Every request fails from here on. The real function is kept so that the connection can be
  // restored before the app checks whether the application has arrived.
  const send = global.fetch;
  const offline = jest.spyOn(global, 'fetch').mockRejectedValue(new TypeError('offline'));
  await press('提交');
  const look = await screen.findByRole('button', { name: '查看售后单' });
  // The check itself gets through and finds no case, so the app may ask the user to submit again.
  // If it failed too, the app couldn't know.
  offline.mockImplementation(send);
  fireEvent.press(look);
  await screen.findByText('未提交成功，请重新提交');
  expect(order?.cases).toEqual([]);
  await screen.findByDisplayValue('其中一个拉链坏了');
  // Submitting the kept form again creates the first and only case.
  await pressUntil('提交', () => expect(order?.cases).toHaveLength(1));
  await expectScreen('AfterSales');
});

// In both situations the back end has stored the application, but the app gets no usable answer. A
// second attempt would duplicate it.
it.each([
  ['its response is lost', { lost: true }],
  ['its response is empty', { change: () => new Response('') }],
])('opens the list after an application if %s', async (_, fault) => {
  const world = await renderApp({ loggedIn: true });
  // Two more pieces haven't been sent yet.
  rewrite('order/detail', { canCancelQty: 2 });
  const applied = watch('/buyer/apply', fault);
  await open('AsApply', pillows);
  // Applies for one of two pieces, so a piece remains that could be returned. The app must not
  // conclude from this that its application is missing.
  await press('减少');
  await screen.findByText('¥ 71.1');
  await fillIn();
  // The second press comes while the first is being handled and must not send another request, as
  // the count below shows.
  await pressTwice('提交');
  await press('查看售后单');
  await expectScreen('AfterSales');
  expect(applied).toHaveLength(1);
  expect(appliedFor(world)).toHaveLength(1);
});

it('doesn’t offer a second application while the back end processes the first', async () => {
  const world = await renderApp({ loggedIn: true });
  await open('AsApply', pillows);
  await fillIn();
  const send = global.fetch;
  // Reports a failure at once but delivers the application a second later. The app's check can
  // therefore run before the case exists, and must not take its absence as final too early.
  global.fetch = async (input, init) => {
    if (!String(input).includes('/buyer/apply')) return send(input, init);
    setTimeout(() => send(input, init), 1000);
    throw new TypeError('offline');
  };
  await press('提交');
  await press('查看售后单');
  await expectScreen('AfterSales');
  // The case must have arrived by the time the list opens, and it must be the only one.
  expect(appliedFor(world)).toHaveLength(1);
});

it('offers to check again if that fails, and shows the error once', async () => {
  await renderApp({ loggedIn: true });
  await open('AsApply', pillows);
  await fillIn();
  const send = global.fetch;
  // Counts the previews from here on. Those that loaded the form came earlier and went through the
  // original function.
  const looks: unknown[] = [];
  global.fetch = async (input, init) => {
    // `push` returns the new length, so the first preview passes (1 > 1 is false) and the second
    // fails (2 > 1). The condition before it keeps other requests out of the count.
    const isLook = String(input).includes('/buyer/render') && looks.push(input) > 1;
    if (isLook || String(input).includes('/buyer/apply')) throw new TypeError('offline');
    return send(input, init);
  };
  await press('提交');
  await press('查看售后单');
  await waitFor(() => expect(looks).toHaveLength(2));
  // The button is offered again, as it is still unknown whether the application has arrived.
  await screen.findByRole('button', { name: '查看售后单' });
  // `getByText` throws if several elements match, which proves that the error is shown once.
  screen.getByText(/^网络连接失败/);
});

it('keeps the description and its pictures when another type of application is chosen', async () => {
  await renderApp({ loggedIn: true });
  // Without a type in the route, the user chooses it on the form and can change it later.
  await open('AsApply', { ...pillows, asType: undefined });
  await press(/^售后类型/);
  await press('退货退款');
  await fillIn();
  await choosePhotos(photoOf('1.jpg'), photoOf('2.png'));
  await screen.findByText('请上传图片2/6');
  await press(/^售后类型/);
  await press('换货');
  // Only an exchange has this row, so its appearance shows that the form has switched before the
  // kept values are checked.
  await screen.findByText('换货商品');
  screen.getByDisplayValue('其中一个拉链坏了');
  screen.getByText('请上传图片2/6');
  // Each type has its own reasons. The closing sheet of the pictures has the same text.
  await screen.findByText('请选择');
});

it('applies for a refund if the item was sent before it could be cancelled', async () => {
  const world = await renderApp({ loggedIn: true });
  const order = world.accounts[0]?.mallOrders.find(({ id }) => id === 70_503);
  const bill = order?.contract.bills[0] ?? {};
  // Remembers the original time before the next line overwrites it. Setting it back later makes
  // the item count as sent while the form is still open.
  const { paidAt } = { ...order?.contract.bills[0] };
  Object.assign(bill, { paidAt: Date.now() });
  await open('AsApply', { tradeOrderId: 70_503, tradeOrderLineId: 70_504 });
  await screen.findByText('发货前取消');
  await fillIn();
  Object.assign(bill, { paidAt });
  await press('提交');
  // The form has changed to a refund by itself. The first press only leads there, and another one
  // applies, so the user sees the new type before it is sent.
  await screen.findByText('仅支持原路退还');
  await pressUntil('提交', () => expect(order?.cases).toMatchObject([{ type: 'SALE_REFUND' }]));
  await expectScreen('AfterSales');
});

it('refunds the delivery fee for a cancellation, but not for a return', async () => {
  const world = await renderApp({ loggedIn: true });
  const order = world.accounts[0]?.mallOrders.find(({ id }) => id === 70_303);
  const bill = order?.contract.bills[0] ?? {};
  Object.assign(bill, { paidAt: Date.now() });
  const adapter = { tradeOrderId: 70_303, tradeOrderLineId: 70_304 };
  await open('AsApply', { ...adapter, asType: 'SALE_CANCEL_BEFORE_SHIP' });
  // The cancellation returns 97 and the return below 89, so the delivery fee is 8.
  await screen.findByText('¥ 97');
  // An hour after the payment, the item counts as sent, and a return is possible instead of a
  // cancellation.
  Object.assign(bill, { paidAt: Date.now() - HOUR });
  await open('Orders');
  await open('AsApply', { ...adapter, asType: 'SALE_RETURN' });
  await screen.findByText('¥ 89');
});

it('offers only the remaining items after a return on another phone', async () => {
  await renderApp({ loggedIn: true });
  await open('SelectASItem', pillows);
  await press(PILLOWS);
  await press('提交');
  await expectScreen('AsApply');
  // An application from another phone.
  const reverseTradeOrderLineList = [{ tradeOrderLineId: 70_405 }];
  // Goes straight to the back end, so the running app gets no sign that its list of items is out
  // of date.
  await ask('/api/trade/reverse/buyer/apply', {
    reverseTradeOrder: {
      tradeOrderId: ORDER,
      reverseTradeOrderType: 'SALE_RETURN',
      reverseTradeOrderLineList,
    },
  });
  // Returning to the selection has to load the items again, or the pillows could be applied for
  // twice.
  await act(async () => NavigationService.pop());
  await waitFor(() => expect(screen.queryByRole('checkbox', { name: PILLOWS })).toBeNull());
});

it('offers a refund for items that were not sent yet, too', async () => {
  await renderApp({ loggedIn: true });
  // Nothing can be returned yet, but two pieces can be cancelled. A selection that looks at
  // `canReverseQty` alone would offer no items.
  const unsent: Record<string, unknown> = {
    availableReverseTypes: ['SALE_REFUND'],
    canReverseQty: 0,
    canCancelQty: 2,
  };
  // `??` keeps the 0 of `canReverseQty`, which `||` would replace with the original quantity.
  rewrite('order/detail', (name, value) => unsent[name] ?? value);
  await open('SelectASItem', { tradeOrderId: ORDER, asType: 'SALE_REFUND' });
  // The suitcase is deselected again.
  for (const name of [SUITCASE, PILLOWS, SUITCASE, '提交']) await press(name);
  await expectScreen('AsApply', { tradeOrderLineId: '70405' });
});

it('withdraws the second of several applications', async () => {
  const world = await renderApp({ loggedIn: true });
  const withdrawn = watch('/buyer/revoke');
  await open('AfterSales');
  const answer = refuseRequests('/buyer/revoke');
  await pressNth('撤销申请', 1);
  await press('确定');
  await screen.findByText(REFUSAL);
  answer();
  // The dialog has to be closed first, so that the next presses open a new one rather than meet
  // the old one.
  await waitFor(() => expect(screen.queryByText('确定取消申请？')).toBeNull());
  await pressNth('撤销申请', 1);
  // The ID proves that the second entry was withdrawn, not the first of the list.
  await pressUntil('确定', () => expect(withdrawn).toEqual([{ id: 73_022 }]));
  await waitFor(() => expect(screen.getAllByRole('button', { name: '撤销申请' })).toHaveLength(2));
  await pressNth('查看详情', 1);
  await expectScreen('ASDetail', { asid: 73_022 });
  await screen.findByText('您的售后已取消');
  const cases = world.accounts[0]?.mallOrders.flatMap(order => order.cases);
  // A case that was never withdrawn counts as time 0 and drops out, as do those withdrawn more
  // than an hour ago. Only the one from this test remains.
  expect(cases?.filter(({ withdrawnAt = 0 }) => withdrawnAt > Date.now() - HOUR).map(({ id }) => id)).toEqual(
    [73_022],
  );
});

it('tracks the second return, and shows its refund as soon as the seller has checked the goods', async () => {
  const world = await renderApp({ loggedIn: true });
  const cases = world.accounts[0]?.mallOrders.flatMap(order => order.cases);
  // Finds the return by its product, so that the test doesn't depend on its ID.
  const returned = cases?.find(({ lines }) => lines[0]?.line.skuId === 3_010_901);
  const number = returned?.parcel?.number ?? '';
  // The parcel can be reached from the list and from the details. Both ways must lead to the same
  // case and number.
  const expectTracking = async () => {
    await expectScreen('OrderLogistics', { sid: expect.stringContaining(`${returned?.id}`) });
    await screen.findByText(number);
  };
  await open('AfterSales');
  await pressNth('查看物流', 1);
  await expectTracking();
  await press('返回');
  await press(/^旅行收纳袋六件套/);
  await expectScreen('ASDetail', { asid: returned?.id });
  await press(number);
  await expectTracking();
  // Lets the simulated return reach its end while the user looks at the parcel. The page has to
  // load again on the way back to show it.
  Object.assign(returned ?? {}, { pace: HOUR });
  await press('返回');
  await screen.findByText('售后完成');
  await press('返回');
  await expectScreen('AfterSales');
  // A completed return no longer offers tracking in the list, which leaves one of the buttons.
  await waitFor(() => expect(screen.getAllByRole('button', { name: '查看物流' })).toHaveLength(1));
  // This route gets only the ID of the case and has to find the parcel by itself.
  await open('ASLogisticDetail', { reverseTradeOrder: returned?.id });
  await screen.findByText(number);
});

it.each([
  ['at once', 73_006, '食品无质量问题不支持退换，感谢您的理解'],
  ['after an inspection', 73_004, '耳机外壳有明显磕碰，不符合退货条件，商品将寄回给您'],
])('shows why a return was refused %s', async (_, asid, reason) => {
  await renderApp({ loggedIn: true });
  await open('ASDetail', { asid });
  await press('查看原因');
  await screen.findByText(reason);
});

it('shows a return with an empty status and a picture without an address', async () => {
  const world = await renderApp({ loggedIn: true });
  const cases = world.accounts[0]?.mallOrders.flatMap(order => order.cases);
  rewrite('buy/detail', (name, value) => {
    if (name === 'reverseTradeOrderStatus') return '';
    // Puts an entry without an address before the real pictures, so the page meets it first and
    // must still show a picture.
    return name === 'files' ? [{}].concat(value as object[]) : value;
  });
  await open('ASDetail', { asid: cases?.find(({ pictures }) => pictures.length)?.id });
  await screen.findByLabelText('图片 1');
});

it('opens the page of a returned flight product, even if only the order contains its type', async () => {
  await renderApp({ loggedIn: true });
  // The details no longer say what kind of product it is, so the app has to take this from the
  // order.
  rewrite('buy/detail', { businessType: undefined });
  await open('ASDetail', { asid: 73_022 });
  await press(/^周末往返盲盒/);
  await expectScreen('RandomItemDetail');
  // Keeps the parameters of the first visit. The list must open the same product with the same
  // parameters.
  const { params } = NavigationService.getCurrentNav() ?? {};
  await open('AfterSales');
  await press(/^退款单：.*73022$/);
  await expectScreen('RandomItemDetail', params);
});

it('exchanges two items, and is complete once the new ones have arrived', async () => {
  const world = await renderApp({ loggedIn: true });
  const order = orderOf(world, ORDER);
  // With a single suitcase, there would be nothing to take away from the quantity.
  Object.assign(order.lines[0] ?? {}, { quantity: 2 });
  await open('SelectASItem', { tradeOrderId: ORDER, asType: 'SALE_EXCHANGE' });
  for (const name of [SUITCASE, PILLOWS, '提交']) await press(name);
  // One of two pieces each, before the first change is answered.
  for (const less of await screen.findAllByRole('button', { name: '减少' })) fireEvent.press(less);
  // The first row belongs to the suitcase and the second to the pillows, and each gets its own
  // colour. Mixing up the two would swap the `wantedId` values checked below.
  for (const [index, colour] of ['松石绿', '云雾灰'].entries()) {
    await pressNth(/^换货商品/, index);
    await press(colour);
    await pressNth('换货商品', -1);
  }
  await fillIn();
  const applied = watch('/buyer/apply');
  await press('提交');
  await expectScreen('AfterSales');
  // An exchange pays nothing back, so no amount is expected. The variants are the chosen ones, not
  // those that were bought.
  expect(applied).toEqual([
    application(
      ORDER,
      [
        [70_404, 1, 3_000_502],
        [70_405, 1, 3_000_602],
      ],
      { reverseTradeOrderType: 'SALE_EXCHANGE', reverseReason: 'COMMODITY_DAMAGED' },
    ),
  ]);
  const exchange = order.cases[0] as ReverseCase;
  expect(exchange.lines.map(({ wantedId, quantity }) => [wantedId, quantity])).toEqual([
    [3_000_502, 1],
    [3_000_602, 1],
  ]);

  // Moves the application an hour into the past, by which time the seller has accepted it and the
  // address for the goods is shown.
  exchange.appliedAt -= HOUR;
  // One of the couriers has no name.
  rewrite('carrier/list', (_, value) => (value === '顺丰速运' ? undefined : value));
  const sent = watch('/buyer/return');
  await open('ASDetail', { asid: exchange.id });
  await screen.findByText('昆明市官渡区长水机场航空大道 1 号');
  await press('我要寄件');
  await press('自行寄回');
  await press(/^物流公司/);
  // Types '快递' into the field whose placeholder is '顺丰'. The search runs over the courier without
  // a name, too, and must not fail on it.
  await type('顺丰', '快递');
  await press('申通快递');
  await type('请输入', 'STO0012');
  const answer = refuseRequests('/buyer/return');
  await press('提交');
  await screen.findByText(REFUSAL);
  await expectScreen('ReturnDelivery');
  answer();
  await pressUntil('提交', () => expect(sent).toHaveLength(1));
  await expectScreen('AfterSales');
  const id = String(exchange.id);
  const serviceProvider = { id: 6, code: 'STO', name: '申通快递' };
  const packageInfo = { reverseOrderId: id, serviceCode: 'STO0012', serviceProvider };
  // The ID is text because it comes from the route, and the whole courier is sent, not only its
  // code.
  expect(sent).toEqual([{ id, packageInfo, returnMode: 'SELF_DELIVERY' }]);

  // Lets the returned goods have left an hour ago, after which the seller sends the replacement.
  Object.assign(exchange.parcel ?? {}, { leavesAt: Date.now() - HOUR });
  await open('ASDetail', { asid: exchange.id });
  await press(/^商家物流信息/);
  const { replacement } = exchange;
  await expectScreen('OrderLogistics', { sid: expect.stringContaining(`${replacement?.id}`) });
  await press('返回');
  await screen.findByRole('button', { name: '确认收货' });
  // The suitcase has its own parcel, which was confirmed already.
  Object.assign(replacement?.parcels[0] ?? {}, { signedAt: Date.now() });
  // One parcel is still unconfirmed, so the button has to remain although the other one has been
  // signed for.
  await press('确认收货');
  await expectScreen('OrderConfirm', { orderId: replacement?.id });
  await press('确认收货');
  await press('确定');
  await expectScreen('OrderConfirmed');
  await open('ASDetail', { asid: exchange.id });
  await screen.findByText('售后完成');
  // An exchange must end without any money being paid back.
  expect(world.refunds).toEqual([]);
});
