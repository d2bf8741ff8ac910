/*
 * Opens order screens in the rendered app as a logged-in user and compares what they show with
 * seeded orders. Each test starts with renderApp, opens a screen by name, then waits for texts or
 * presses buttons. orderOf finds an order in the world that renderApp returns. Some tests alter
 * that order, which has to happen before the screen that should show the change is opened.
 * Expected dates and codes are read from the world, while prices are written out.
 */
import { SHOPS } from '@backend/seed/mall/shops';
import { orderOf } from '@test/ordered';
import { expectScreen, press } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { DAY, MINUTE } from '@/utils/constants/durations';
import { formatDate } from '@/utils/dates';

/** Waits until the screen shows all texts. A label and its value, and the parts of a price, count as one text. */
const expectTexts = (...texts: string[]) =>
  waitFor(() => {
    // The tree is serialized anew at each try, because a copy taken once would miss data that
    // arrives later. All texts have to be there in the same try.
    const shown = JSON.stringify(screen.toJSON()).replaceAll(' | ', '');
    for (const text of texts) expect(shown).toContain(text);
  });

/**
 * queryByRole gives null for a missing button where getByRole would throw, so absence can be
 * checked too. It doesn't wait, so call it after expectTexts.
 */
const hasButton = (name: string) => !!screen.queryByRole('button', { name });

// Each case has a name, an order id and the texts to find. In the first one, 188.90 - 10.00 for
// the points gives the 178.90 paid; the 85.23 refunded is listed but not taken off that amount.
it.each([
  [
    'a present that a company pays for',
    71_503,
    [
      '阿依古丽·买买提江 *******1187新疆维吾尔自治区乌鲁木齐市天山区解放北路街道中山路 86 号',
      '备注请用礼盒包装',
      '商品总价¥188.90',
      '积分抵扣-¥10.00退补金额-¥85.23实付款: ¥178.90',
      '发票类型专用发票抬头类型企业抬头昆明云栖国际文化旅游传播股份有限公司五华分公司',
      '纳税人识别号91530102MA6K3X5T8Q开户行名称滇池银行股份有限公司昆明翠湖支行',
      '注册电话0871-63120086开户行账户5301021000886620注册地址昆明市五华区人民中路 36 号',
    ],
  ],
  ['a private purchase', 70_403, ['发票类型普通发票抬头类型个人/非企业单位抬头林晓航']],
  ['goods from abroad', 70_503, ['由 昆明综合保税区 发货', '税费¥38.04']],
  ['a pre-sale that is paid at once', 70_703, ['实付 ¥138.00x2', '发货时间: 当前商品预计15天内发货']],
  ['goods for points', 71_403, ['实付 3900积分x1', '实付款: ¥49.00 +5900积分']],
  ['goods sold by weight, some of which were missing', 71_303, ['2kg实发1.86kg', '退补金额-¥2.77']],
  ['an unpaid order', 70_303, ['待付款00时0', '后将自动关闭订单', '运费¥8.00总金额: ¥97.00']],
  ['a service', 71_003, ['Korvana 旗舰店昆明市官渡区长水机场航空大道 1 号', '可用次数剩余 2 次']],
])('shows the delivery, price and invoice of %s', async (_, orderId, texts) => {
  await renderApp({ loggedIn: true });
  await open('OrderDetail', { orderId });
  await expectTexts(...texts);
});

it('shows what is due for a pre-sale and until when, and both payments afterwards', async () => {
  const world = await renderApp({ loggedIn: true });
  const { code, contract, lines } = orderOf(world, 70_603);
  const [deposit, balance] = contract.bills;
  // Built from the balance's bill, so the expected deadline moves along with the seeded dates.
  const until = `订单需在${formatDate(balance?.until)}前支付尾款`;
  await open('SearchOrders', { tab: 'shop', keyword: code });
  await expectTexts('应付款: ¥499.00', until);
  await open('OrderDetail', { orderId: 70_603 });
  await expectTexts(until, `(订金)支付时间${formatDate(deposit?.paidAt)}`, '共1件，实付款: ¥100.00');
  expect(hasButton('支付尾款')).toBe(true);
  await press('返回');

  // Moves the start of the balance payment a day ahead, in the bill as well as in the promotion of
  // the order line. The button for paying the balance, present a moment ago, then has to be gone.
  const from = Date.now() + DAY;
  Object.assign(balance ?? {}, { from });
  Object.assign(lines[0]?.unit.promotion ?? {}, { balanceFrom: from });
  await open('OrderDetail', { orderId: 70_603 });
  await expectTexts(`该订单从${formatDate(from)}起, 可支付尾款`);
  expect(hasButton('支付尾款')).toBe(false);

  // Here both payments are made, on different platforms, so swapped records would be noticed. The
  // total of 59900 新豆 equals ¥100.00 + ¥499.00 = ¥599.00 at 100 to the yuan.
  const [first, second] = orderOf(world, 72_203).contract.bills;
  await open('OrderDetail', { orderId: 72_203 });
  await expectTexts(
    `(订金)支付时间${formatDate(first?.paidAt)}支付方式在线支付支付平台支付宝`,
    `(尾款)支付时间${formatDate(second?.paidAt)}支付方式在线支付支付平台微信支付`,
    '商品订金¥100.00商品尾款¥499.00',
    '共1件，实付款: 59900 新豆',
  );

  // The deposit can be paid from the search results. The cashier opens with the contract's id
  // 70_200, not with the order's id 70_203.
  await open('SearchOrders', { tab: 'shop', keyword: orderOf(world, 70_203).code });
  await expectTexts('应付款: ¥100.00');
  await press('支付订金');
  await expectScreen('Cashier', { contractId: 70_200 });
  await screen.findByRole('button', { name: '确定支付¥100.00' });
});

// The second column is the minutes since payment. At 0 the order can be cancelled but has no code
// to show yet; at 35 it is the other way round.
it.each([
  ['while it is prepared', 0, false],
  ['once it is ready', 35, true],
])('shows where and when to pick an order up %s', async (_, minutes, isReady) => {
  const world = await renderApp({ loggedIn: true });
  const { contract, slot, shop } = orderOf(world, 71_203);
  Object.assign(contract.bills[0] ?? {}, { paidAt: Date.now() - minutes * MINUTE });
  await open('OrderDetail', { orderId: 71_203 });
  await expectTexts('斗南花市昆明长水国际机场到达层 3 号门', `自提时间${slot}预留电话13900001001`);
  expect([hasButton('展示核销码'), hasButton('取消订单')]).toEqual([isReady, !isReady]);
  // The spy stands in for the platform's call, so the test can read the link without a dialler
  // opening.
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  await press('拨打店铺电话');
  expect(openURL).toHaveBeenCalledWith(`tel:${SHOPS[shop].mobile}`);
});

// The pattern for the item is anchored only at its start, so the rest of the button's name doesn't
// matter. The group opens with the id of the order line, 70_804, not with that of the order,
// 70_803.
it('opens the second item and the group of an order', async () => {
  await renderApp({ loggedIn: true });
  await open('OrderDetail', { orderId: 70_403 });
  await press(/^慢回弹记忆棉U型颈枕/);
  await expectScreen('ItemDetail', { shopItemId: 30_006 });
  await open('OrderDetail', { orderId: 70_803 });
  await press('拼团中');
  await expectScreen('GroupDetail', { orderLineId: 70_804, groupId: 60_011 });
});
