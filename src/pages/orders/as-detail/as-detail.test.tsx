/*
 * Drives the after-sales screens as a user would, by pressing buttons and reading texts, and
 * checks both the screen and what reached the back end. Most tests start the app with `renderApp`,
 * which returns the data behind the back end. `caseOf` picks an order out of that data, so a test
 * can change it before a page opens or inspect it afterwards. `watch` collects the requests to an
 * address, and with `lost` the app doesn't learn their outcome. The table of buttons at the top
 * renders `ReverseActions` alone, without the app.
 */
import type { World } from '@backend/world';
import { expectScreen, press, pressNth, pressUntil, type } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { rewrite, watch } from '@test/watch';
import { render, screen, waitFor } from '@testing-library/react-native';
import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import { Portal } from '@/kit/portal/portal';
import { chinaDate } from '@/platform/china-time';
import type { ReverseOrder } from '@/services/types/trade/after-sales';
import { MINUTE } from '@/utils/constants/durations';
import { ReverseActions } from '../reverse-actions';

/**
 * Looks only at the first account. Returns the object in the world and not a copy, so assigning to
 * it changes what the pages load later. Throws on an unknown id, because an undefined result would
 * only fail further on, where the cause is harder to see.
 */
const caseOf = ({ accounts: [lin] }: World, id: number) => {
  const found = lin?.mallOrders.flatMap(({ cases }) => cases).find(each => each.id === id);
  if (!found) throw new Error(`There is no after-sales order ${id}`);
  return found;
};

/**
 * Passes as soon as the button is absent, which is also the case while a page is still loading.
 * Wait for some loaded content before calling this, or it proves nothing.
 */
const expectNone = (name: string) => waitFor(() => expect(screen.queryByRole('button', { name })).toBeNull());

// Each row gives the expected button texts in the order on the screen, joined by spaces. An empty
// string means that no button may appear, as for a replacement without an order id. The unknown
// operation `someday` must be ignored without hiding the button beside it.
test.each<[labels: string, place: 'manage' | 'detail', operations: string, order: ReverseOrder]>([
  ['撤销申请 我要寄件 查看详情', 'manage', 'cancelAfterSales returnItems', { tradeType: 'NORMAL_SALE_B2C' }],
  // Foreign goods can't be sent back.
  ['撤销申请', 'detail', 'cancelAfterSales returnItems', { tradeType: 'NORMAL_SALE_CBE' }],
  ['查看物流', 'detail', 'checkLogistics someday', {}],
  ['确认收货', 'detail', 'confirmReceiveReplacement', { derivativeTradeOrderId: 2 }],
  ['', 'detail', 'confirmReceiveReplacement', {}],
  ['查看原因', 'detail', 'checkPlatformRejectReason', {}],
  ['查看详情', 'manage', 'checkSellerRejectReason', {}],
])('offers "%s" in "%s" for %s of %j', (labels, source, operations, order) => {
  const all = { id: 1, operationList: operations.split(' '), ...order };
  render(<ReverseActions order={all} source={source} refreshData={() => {}} />, { wrapper: Portal.Host });
  const shown = screen.queryAllByTestId('button-text').map(({ props }) => props.children);
  expect(shown.join(' ')).toBe(labels);
});

test.each([
  [73_020, '待退回货物', '商家已同意售后申请'],
  [73_019, '退款处理中', '等待商家退款'],
  [73_018, '待商家验货', '买家已发货，待商家验货'],
  [73_007, '待买家确认收货', '商家已发货，待买家收货'],
  [73_006, '售后拒绝', '商家已拒绝售后申请'],
  [73_004, '售后拒绝', '商家验货未通过'],
  [73_003, '售后取消', '买家撤回申请，售后已关闭'],
  [73_001, '售后完成', '您的售后已完成'],
])('says how after-sales order %i is going: %s', async (asid, status, event) => {
  await renderApp({ loggedIn: true });
  await open('ASDetail', { asid });
  await screen.findByText(status);
  // The latest event can be both in the banner and in the timeline, so more than one match is
  // fine.
  expect(screen.getAllByText(event)).not.toHaveLength(0);
});

test('shows what was refunded, not what was applied for, with the points and coupons', async () => {
  const world = await renderApp({ loggedIn: true });
  // A part of the refund went to a gift card.
  caseOf(world, 73_001).refund = { cash: 30_000, cards: 3605, points: 480 };
  await open('ASDetail', { asid: 73_001 });
  await screen.findByText('处理结果');
  // Amounts are in cents: 30,000 in cash and 3,605 on cards make 33,605, or ¥336.05. `getByText`
  // fails on several matches too, so each of the three amounts must be on the screen exactly once.
  for (const value of ['¥336.05', '¥300.00', '¥36.05']) screen.getByText(value);
  await press('480 查看详情');
  await expectScreen('PointsRecordPage');
  await press('返回');
  await press('1张 查看详情');
  await expectScreen('MyCoupon');
});

test('withdraws an application on its page, and updates the list below', async () => {
  const world = await renderApp({ loggedIn: true });
  const withdrawn = watch('/buyer/revoke');
  await open('AfterSales');
  await pressNth('查看详情', 2);
  await expectScreen('ASDetail', { asid: 73_020 });
  await press('撤销申请');
  await press('确定');
  // Has to come before the checks for missing buttons, which would also pass on a page that is
  // still loading.
  await screen.findByText('您的售后已取消');
  for (const name of ['撤销申请', '我要寄件']) await expectNone(name);
  expect(withdrawn).toEqual([{ id: 73_020 }]);
  expect(caseOf(world, 73_020).withdrawnAt).toBeTruthy();
  await press('返回');
  await expectScreen('AfterSales');
  // The list was already open under the detail page, so it has to fetch again before the button of
  // the withdrawn order disappears.
  await waitFor(() => expect(screen.getAllByRole('button', { name: '撤销申请' })).toHaveLength(2));
});

test('opens the list if it is unknown whether an application was withdrawn', async () => {
  await renderApp({ loggedIn: true });
  const withdrawn = watch('/buyer/revoke', { lost: true });
  await open('ASDetail', { asid: 73_021 });
  await press('撤销申请');
  await press('确定');
  await press('查看售后单');
  await expectScreen('AfterSales');
  await waitFor(() => expect(screen.getAllByRole('button', { name: '撤销申请' })).toHaveLength(2));
  // An unknown outcome must not lead to a second request, since the first may have taken effect.
  expect(withdrawn).toHaveLength(1);
  await press('返回');
  // Going back from the list must not reach the detail page, which has been removed from the
  // stack.
  await expectScreen('Home');
});

test('sends the second of two returns back, then shows its parcel and not its form again', async () => {
  const world = await renderApp({ loggedIn: true });
  // Two orders that can both be sent back, so that the test notices if the form reports the parcel
  // for the wrong one.
  const [other, chosen] = [73_021, 73_020].map(id => caseOf(world, id));
  Object.assign(other ?? {}, { pace: MINUTE });
  // Ordered together with goods from abroad, which can't be sent back.
  Object.assign(chosen?.order.contract ?? {}, { tradeType: 'NORMAL_SALE_CBE' });
  const sent = watch('/buyer/return');
  await open('Orders', { tab: 'shop' });
  await press('售后单');
  await waitFor(() => expect(screen.getAllByRole('button', { name: '我要寄件' })).toHaveLength(2));
  // The index starts at 0, so 1 is the second button, which belongs to 73020.
  await pressNth('我要寄件', 1);
  await press('自行寄回');
  await expectScreen('ReturnDelivery', { roid: 73_020 });
  await press('提交');
  await screen.findByText('请选择快递公司');
  await press(/^物流公司/);
  await type('顺丰', 'ems');
  await press('邮政 EMS');
  await type('请输入', 'EM-1');
  await pressUntil('提交', () => screen.getByText('请输入正确的快递单号'));
  await type('请输入', 'EM0012');
  // Neither the attempt without a courier nor the one with the malformed number `EM-1` may have
  // sent anything.
  expect(sent).toEqual([]);
  await pressUntil('提交', () => expect(sent).toHaveLength(1));
  await expectScreen('AfterSales');
  await waitFor(() => expect(screen.getAllByRole('button', { name: '我要寄件' })).toHaveLength(1));
  // Only the chosen order may have received the parcel number.
  expect([other, chosen].map(each => each?.parcel?.number)).toEqual([undefined, 'EM0012']);
  await press(/^手提电子行李秤/);
  await expectScreen('ASDetail', { asid: 73_020 });
  await screen.findByText('邮政 EMS');
  await press('EM0012');
  await expectScreen('OrderLogistics', { sid: expect.stringContaining('73020') });
  // Walks back through the whole stack. `ReturnDelivery` isn't among the screens, because the form
  // must be gone once the parcel is reported.
  for (const name of ['ASDetail', 'AfterSales', 'Orders']) {
    await press('返回');
    await expectScreen(name);
  }
});

// Each `fillIn` completes a form up to its last press on the submit button, which the shared part
// of the test does.
test.each<[what: string, fillIn: () => Promise<void>, address: string]>([
  [
    'a parcel was reported',
    async () => {
      await open('ReturnDelivery', { roid: '73020' });
      for (const name of [/^物流公司/, '京东快递']) await press(name);
      await type('请输入', 'JD0012');
    },
    '/buyer/return',
  ],
  [
    'a courier was booked',
    async () => {
      await open('SFDoorToDoor', { reverseOrderId: '73020' });
      await press(/^上门时间/);
      // Tomorrow is counted from the date in China, which can differ from the date of the machine
      // that runs the test.
      await press(format(addDays(chinaDate(), 1), 'yyyy-MM-dd'));
      await press('09:00-10:00');
      await pressNth('提交', -1);
      // The picker has a submit button of its own. Until it has closed, the press that follows
      // could find two buttons with the same name.
      await waitFor(() => expect(screen.getAllByRole('button', { name: '提交' })).toHaveLength(1));
    },
    'CreatePickupOrderFlow',
  ],
])('opens the list if it is unknown whether %s, and asks only once', async (_, fillIn, address) => {
  await renderApp({ loggedIn: true });
  await open('ASDetail', { asid: 73_020 });
  await fillIn();
  // Starts only after the form is filled in, so that just the final request is lost and counted.
  const sent = watch(address, { lost: true });
  await press('提交');
  await press('查看售后单');
  await expectScreen('AfterSales');
  await screen.findAllByRole('button', { name: '查看物流' });
  await expectNone('我要寄件');
  expect(sent).toHaveLength(1);
  await press('返回');
  await expectScreen('Home');
});

test('shows the fee for a returned flight product, and the coupons that its passengers get back', async () => {
  const world = await renderApp({ loggedIn: true });
  Object.assign(caseOf(world, 73_022), { pace: MINUTE });
  // Two of the three passengers have a coupon, so the page must say `2张`.
  const passengers = [{ couponId: 1 }, {}, { couponId: 2 }];
  rewrite('buy/detail', (name, value) =>
    name === 'reverseTradeOrder' ? { ...(value as object), passengers } : value,
  );
  await open('ASDetail', { asid: 73_022 });
  await screen.findByText('处理结果');
  // The fee is 10% of ¥398, or ¥39.80, which leaves ¥358.20.
  expect(screen.getAllByText('¥358.20')).toHaveLength(2);
  screen.getByText('2张');
  await press('¥39.80');
  await screen.findByText(/产品金额 ¥398 × 10% = ¥39.8/);
  await press('知道了');
  await press('已退回优惠券可去我的优惠券查看');
  await expectScreen('MyCoupon');
});
