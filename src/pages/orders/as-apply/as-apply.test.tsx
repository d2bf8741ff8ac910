/*
 * Tests the after-sales pages through the rendered app, by pressing and typing as a user would. A
 * test logs in, opens a route, and then checks the screen, the applications sent to
 * `/buyer/apply`, or the `cases` of the order in the test backend. `orderOf` gives access to the
 * live order, so a test can change what was paid, or see a new case appear, while the app is
 * running. Watchers and rewritten answers have to be set up before the request that they are meant
 * for.
 */
import { advanceMinutes } from '@test/backend';
import { orderOf } from '@test/ordered';
import { expectScreen, press, pressNth, pressUntil, returnToApp, type, wait } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { holdBack, REFUSAL, refuseRequests, rewrite, watch } from '@test/watch';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { NavigationService } from '@/platform/navigation';
import type { ReverseApplication } from '@/services/types/trade/after-sales';

/**
 * The returned array fills up as applications are sent, so tests keep it and look at it later. An
 * application that is turned down for lack of stock is in it as well, while one stopped by
 * `refuseRequests` is not.
 */
const watchApplications = () => watch<{ reverseTradeOrder: ReverseApplication }>('/buyer/apply');

/**
 * The first test compares these with the labels of the checkboxes as whole strings, so they have
 * to match the names in the test data exactly.
 */
const APPLES = '昭通冰糖心苹果 散装称重';
const MANGO = '现切芒果盒 500g 到店自提';
const TASTING = '时令水果试吃杯 80g';
const COFFEE = '云岭小粒咖啡 挂耳礼盒 10g×10包';
const HOT_POT = '牛油火锅底料 500g 中辣';

// Each row holds an order, a type, and the expected labels in the order of the screen. Order 71303
// comes twice to show that the tasting box is offered for a return but not for a refund.
it.each([
  // A gift can't be refunded alone.
  [71_303, 'SALE_REFUND', [APPLES, MANGO]],
  [71_303, 'SALE_RETURN', [APPLES, MANGO, TASTING]],
  // One item was out of stock.
  [71_503, 'SALE_EXCHANGE', [COFFEE, HOT_POT]],
  // The others were returned before.
  [72_603, 'SALE_RETURN', ['慢回弹记忆棉U型颈枕 可收纳']],
])('offers only the items of order %i that allow %s', async (tradeOrderId, asType, names) => {
  await renderApp({ loggedIn: true });
  await open('SelectASItem', { tradeOrderId, asType });
  // Nothing is ticked yet, so the page asks for a choice and stays open. The checkboxes can then
  // be read.
  await press('提交');
  await screen.findByText('请选择售后商品后再提交');
  await expectScreen('SelectASItem');
  expect(screen.getAllByRole('checkbox').map(({ props }) => props.accessibilityLabel)).toEqual(names);
});

it('says that nothing can be cancelled once everything was sent', async () => {
  await renderApp({ loggedIn: true });
  await open('SelectASItem', { tradeOrderId: 70_403, asType: 'SALE_CANCEL_BEFORE_SHIP' });
  await screen.findByText('暂无法选择售后商品。');
  await press('查看订单');
  await expectScreen('Orders');
});

it('shows the new amount after a refusal, and sends it with everything that was filled in', async () => {
  const world = await renderApp({ loggedIn: true });
  // This is the backend's own line, not a copy. Changing what was paid for it below changes the
  // amount of the next preview.
  const pillows = orderOf(world, 70_403).lines[1];
  const applied = watchApplications();
  await open('AsApply', { tradeOrderId: 70_403, tradeOrderLineId: 70_405, asType: 'SALE_RETURN' });
  await screen.findByText('¥ 142.2');
  // The reason is asked for first, and the description only after a reason was chosen.
  await press('提交');
  await screen.findByText('请选择售后原因');
  await press(/^售后原因/);
  // Confirming without picking takes the reason that is already selected, which is the
  // `COMMODITY_QUALITY_PROBLEM` expected below.
  await press('确定');
  // Two spaces don't count as a description.
  await type('请描述您遇到的问题', '  ');
  await pressUntil('提交', () => screen.getByText('问题描述不能为空'));
  await type('请描述您遇到的问题', '其中一个拉链坏了');
  expect(applied).toEqual([]);

  // Refuses applications until `answer` is called. The payment changes in the meantime, so the
  // refusal has to bring a new preview with it.
  const answer = refuseRequests('/buyer/apply');
  // `cash` is in hundredths: 12000 appears as ¥ 120 and is sent as 120.
  if (pillows) pillows.paid = { ...pillows.paid, cash: 12_000 };
  await pressUntil('提交', () => screen.getByText(REFUSAL));
  await screen.findByText('¥ 120');
  await expectScreen('AsApply');
  answer();
  // Just one application is recorded, since the refused ones never reached the watcher.
  await pressUntil('提交', () => expect(applied).toHaveLength(1));
  expect(applied[0]?.reverseTradeOrder).toMatchObject({
    applyRefundAmt: 120,
    reverseReason: 'COMMODITY_QUALITY_PROBLEM',
    baseDataInfo: { remarkList: [{ remark: '其中一个拉链坏了' }] },
  });
  await expectScreen('AfterSales');
});

/** Fills in the return of the only item that is left. */
async function fillIn() {
  await press(/^售后类型/);
  await press('退货退款');
  // Waits for the preview, because the row with the reason is rendered together with its answer.
  await screen.findByText('当前最多可申请1件');
  await press(/^售后原因/);
  await press('确定');
  await type('请描述您遇到的问题', '太软了');
}

it('returns the only item that is left, and then offers no more', async () => {
  const world = await renderApp({ loggedIn: true });
  const { cases } = orderOf(world, 72_603);
  await open('OrderDetail', { orderId: 72_603 });
  // The last button is for the whole order.
  await pressNth('申请售后', 0);
  await expectScreen('AsApply', { tradeOrderId: 72_603, tradeOrderLineId: 72_606 });
  await fillIn();
  // Taken before the press, as `cases` is live and grows with the new application.
  const { length } = cases;
  // Only the answer is held back. The backend handles the request, so the case exists while the
  // app still waits.
  const answer = holdBack('/buyer/apply');
  await press('提交');
  await waitFor(() => expect(cases).toHaveLength(length + 1));
  // The order is requested again while the application is still unanswered.
  const clock = advanceMinutes(11);
  // After eleven minutes the order is loaded again, now with nothing left to apply for. The form
  // must survive this, because its application is still being sent.
  await returnToApp();
  // The next check is for a missing text and would pass at once. The pause gives the new order
  // time to arrive first.
  await wait(300);
  expect(screen.queryByText('暂无法进行申请售后。')).toBeNull();
  clock.mockRestore();
  await answer();
  await expectScreen('AfterSales');
  expect(cases[0]).toMatchObject({ type: 'SALE_RETURN', remark: '太软了', lines: [{ quantity: 1 }] });
  // The new application is the first of the list.
  await pressNth('查看详情', 0);
  await expectScreen('ASDetail', { asid: cases[0]?.id });
  await screen.findByText('太软了');
  // Back leads from the details to the list and then to the order. The sent form is no longer in
  // between.
  for (const name of ['AfterSales', 'OrderDetail']) {
    await press('返回');
    await expectScreen(name);
  }
  await waitFor(() => expect(screen.queryByRole('button', { name: '申请售后' })).toBeNull());
});

it('leads to the orders when the only item was already returned on another phone', async () => {
  const world = await renderApp({ loggedIn: true });
  const { cases } = orderOf(world, 72_603);
  const { length } = cases;
  await open('AsApply', { tradeOrderId: 72_603, tradeOrderLineId: 72_606 });
  await fillIn();
  // Kept so that the replacement below can still send real requests.
  const send = global.fetch;
  global.fetch = async (...request) => {
    // Sends the application twice and hands the app the second answer. The first request uses up
    // the last item, so the second is turned down, as if another phone had been faster.
    if (String(request[0]).includes('/buyer/apply')) await send(...request);
    return send(...request);
  };
  await press('提交');
  await screen.findByText('暂无法进行申请售后。');
  // Two requests were sent, but they made one case.
  expect(cases).toHaveLength(length + 1);
  await press('查看订单');
  await expectScreen('Orders');
});

it('leads to the list from a form that a notification has covered after it was sent', async () => {
  const world = await renderApp({ loggedIn: true });
  const { cases } = orderOf(world, 72_603);
  const { length } = cases;
  await open('AsApply', { tradeOrderId: 72_603, tradeOrderLineId: 72_606 });
  await fillIn();
  await press('提交');
  // The case exists now, so the application was accepted before the message page covers the form.
  await waitFor(() => expect(cases).toHaveLength(length + 1));
  await open('MessageCenter');
  // Leaves time for anything the form does late while it is covered. Back must then lead to the
  // list and not to the form.
  await wait(3000);
  await press('返回');
  await expectScreen('AfterSales');
});

it('starts anew when the user chooses another type', async () => {
  await renderApp({ loggedIn: true });
  const applied = watchApplications();
  // Without `asType` in the route, the page lets the user choose the type.
  await open('AsApply', { tradeOrderId: 70_403, tradeOrderLineId: 70_405 });
  await press(/^售后类型/);
  await press('换货');
  // Lowers the quantity from 2 to 1. The expected `reverseQty` of 2 shows that this was forgotten
  // with the change of type.
  await press('减少');
  await press(/^换货商品/);
  await press('海军蓝');
  // The row on the form has the same words, so -1 picks the last match, the button of the sheet.
  await pressNth('换货商品', -1);
  await press(/^售后类型/);
  await press('退货退款');
  await screen.findByText('¥ 142.2');
  await press(/^售后原因/);
  await press('确定');
  await type('请描述您遇到的问题', '不想要了');
  await pressUntil('提交', () => expect(applied).toHaveLength(1));
  // The navy blue replacement would be 3000603. The id 3000601 shows that it wasn't carried over
  // into the return.
  expect(applied[0]?.reverseTradeOrder.reverseTradeOrderLineList).toMatchObject([
    { reverseQty: 2, derivativeShopSku: { id: 3_000_601 } },
  ]);
});

it('returns a part of the weight of the second item', async () => {
  await renderApp({ loggedIn: true });
  const applied = watchApplications();
  // The ids are in reverse order on purpose of the check below: the lines are sent in the order of
  // the route.
  await open('AsApply', { tradeOrderId: 71_303, tradeOrderLineId: '71305,71304', asType: 'SALE_RETURN' });
  await screen.findByText('当前最多可申请1.86kg');
  // Index 1 is the button of the second item. One step takes off a whole kilogram: 1.86 becomes
  // 0.86.
  await pressNth('减少', 1);
  await screen.findByText('0.86');
  await press(/^售后原因/);
  await press('确定');
  await type('请描述您遇到的问题', '有磕碰');
  await pressUntil('提交', () => expect(applied).toHaveLength(1));
  const lines = applied[0]?.reverseTradeOrder.reverseTradeOrderLineList;
  expect(lines?.map(each => [each.tradeOrderLineId, each.reverseQty])).toEqual([
    [71_305, 1],
    [71_304, 0.86],
    // The rest doesn't qualify for the gift.
    [71_306, 1],
  ]);
});

// The sign decides on the wording. A fee of 15 is taken off the refund, while -29.1 is given back
// and shown with a plus.
it.each([
  [15, '扣除已享优惠', '-¥ 15'],
  [-29.1, '退还已扣优惠', '+¥ 29.1'],
])('explains a deduction of %d', async (fee, label, amount) => {
  await renderApp({ loggedIn: true });
  const deduction: Record<string, unknown> = { applyChargeFeeAmt: fee, availableRefundAmt: 100 };
  // Only the order inside the preview is changed. The other fields of the answer pass through as
  // they are.
  rewrite('buyer/render', (name, value) =>
    name === 'reverseTradeOrder'
      ? { ...(value as object), ...deduction, changeSource: '已使用的返券' }
      : value,
  );
  await open('AsApply', { tradeOrderId: 70_403, tradeOrderLineId: 70_405, asType: 'SALE_RETURN' });
  await screen.findByText(amount);
  screen.getByText(label);
  // The label is also the name of the info button, which opens the explanation.
  fireEvent.press(screen.getByRole('button', { name: label }));
  await screen.findByText(/已使用的返券/);
  await press('知道了');
  await waitFor(() => expect(screen.queryByText(/已使用的返券/)).toBeNull());
});

it('keeps the other replacement if one is sold out', async () => {
  const world = await renderApp({ loggedIn: true });
  const applied = watchApplications();
  await open('AsApply', { tradeOrderId: 70_403, tradeOrderLineId: '70404,70405', asType: 'SALE_EXCHANGE' });
  // Opens the sheet of the item at `index`, picks a colour if one is given, and confirms. The
  // button is pressed until the sheet is gone.
  async function exchange(index: number, colour?: string) {
    await pressNth(/^换货商品/, index);
    await screen.findByText('颜色');
    if (colour) await press(colour);
    await pressUntil('换货商品', () => expect(screen.queryByText('选择规格')).toBeNull(), -1);
  }
  await exchange(0, '松石绿');
  await exchange(1, '云雾灰');
  await press(/^售后原因/);
  await press('确定');
  await type('请描述您遇到的问题', '颜色不喜欢');
  // Sells out the variant that was just chosen for the second item, after the sheet had offered
  // it.
  world.sold[3_000_602] = 10_000;
  await press('提交');
  await screen.findByText('所选规格库存不足，请重新选择换货商品');
  await exchange(1, '海军蓝');
  // Confirming the other one again changes nothing.
  await exchange(0);
  // The first of the two applications is the one that was turned down for lack of stock.
  await pressUntil('提交', () => expect(applied).toHaveLength(2));
  const lines = applied[1]?.reverseTradeOrder.reverseTradeOrderLineList;
  // 3000502 is the untouched first choice, and 3000603 replaces the sold-out 3000602.
  expect(lines?.map(({ derivativeShopSku }) => derivativeShopSku?.id)).toEqual([3_000_502, 3_000_603]);
  await expectScreen('AfterSales');
});

it('refunds the second item of a foreign order, which can’t be sent back', async () => {
  const world = await renderApp({ loggedIn: true });
  await open('OrderDetail', { orderId: 70_503 });
  // The last button leads to the selection of items, so the item is ticked there.
  await pressNth('申请售后', -1);
  await screen.findByRole('radio', { name: '仅退款' });
  // With a single radio button, a refund is the one type on offer.
  expect(screen.getAllByRole('radio')).toHaveLength(1);
  await press('仅退款');
  await expectScreen('SelectASItem', { tradeOrderId: 70_503, asType: 'SALE_REFUND' });
  await press('丹麦黄油曲奇 454g');
  await press('提交');
  await screen.findByText('当前最多可申请2件');
  await type('请描述您遇到的问题', '盒子碎了');
  await press('减少');
  const { cases } = orderOf(world, 70_503);
  await pressUntil('提交', () => expect(cases).toHaveLength(1));
  await expectScreen('AfterSales');
  // The user was never asked for a reason, yet the case has `REFUND_ONLY`. The quantity is 1 after
  // one step down from 2.
  expect(cases).toMatchObject([
    { type: 'SALE_REFUND', reason: 'REFUND_ONLY', lines: [{ line: { id: 70_505 }, quantity: 1 }] },
  ]);
});

// The two rows sit on either side of the limit: 0 is sent, -1 is not.
it.each([
  ['returns an item that was paid with points only', 0, 'AfterSales'],
  ['doesn’t apply for less than nothing', -1, 'AsApply'],
])('%s', async (_, amount, next) => {
  await renderApp({ loggedIn: true });
  const applied = watchApplications();
  rewrite('buyer/render', (name, value) => (name === 'availableRefundAmt' ? amount : value));
  await open('AsApply', { tradeOrderId: 71_403, tradeOrderLineId: 71_404, asType: 'SALE_RETURN' });
  // The points appear together with the preview, so the form is ready from here on.
  await screen.findByText('3900');
  await press(/^售后原因/);
  await press('确定');
  await type('请描述您遇到的问题', '断了');
  await press('提交');
  if (amount < 0) await screen.findByText('请输入大于等于0的退款金额');
  await expectScreen(next);
  expect(applied).toHaveLength(amount < 0 ? 0 : 1);
});

it('doesn’t take a user who has left the form to the list', async () => {
  await renderApp({ loggedIn: true });
  const applied = watchApplications();
  // Opened first so that there is a page beneath the form to go back to.
  await open('RandomOrderDetail', { orderId: 74_083 });
  await open('AsApply', { tradeOrderId: 74_083, tradeOrderLineId: 74_084, asType: 'SALE_REFUND' });
  // No reason or description is filled in before this press.
  await pressUntil('提交', () => expect(applied).toHaveLength(1));
  // The phone's own Back works during the request, too.
  await act(async () => NavigationService.pop());
  await expectScreen('RandomOrderDetail');
  // The page is checked again after a pause, because a late move to the list would go unnoticed
  // right after Back.
  await wait(3500);
  await expectScreen('RandomOrderDetail');
});
