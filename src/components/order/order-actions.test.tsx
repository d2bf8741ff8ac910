import { render, screen } from '@testing-library/react-native';
import { Portal } from '@/kit/portal/portal';
import type { DeliveryMethod } from '@/services/types/codes';
import type { OrderStatus, TradeOrder, TradeOrderLine } from '@/services/types/trade/orders';
import { markOrderLines } from './mark-order-lines';
import { OrderActions } from './order-actions';
import { ExchangeFacts } from './order-notes';
import { orderStateOf } from './order-states';

test.each<[labels: string, place: 'manage' | 'detail', operations: string, order: Partial<TradeOrder>]>([
  ['取消订单 支付', 'manage', 'buyerCancelBeforePay pay', {}],
  ['合并取消 合并支付', 'detail', 'buyerCancelBeforePay pay', { isInGroup: true }],
  ['', 'manage', 'pay someday', { displayStatus: 'CLOSED' }],
  ['申请售后 评价', 'manage', 'checkReverseList viewAfterSales buyerApplyReverse comment', {}],
  ['售后跟踪 查看售后记录 评价', 'detail', 'checkReverseList viewAfterSales comment', {}],
  ['', 'detail', 'buyerApplyReverse', { itemBusinessType: 'JOINT_MEMBER' }],
  ['', 'detail', 'comment toUse', { bizCode: 'virtual_shopping_card' }],
  [
    '确认收货',
    'manage',
    'buyerPostponeConfirmDeadline checkExpressTrack confirm',
    { fulfillmentType: 'SITE_PICK_UP' },
  ],
])('offers "%s" in "%s" for %s of %j', (labels, source, operations, order) => {
  const operationList = operations.split(' ').map(operation => ({ operation }));
  render(<OrderActions order={{ id: 1, operationList, ...order }} source={source} refreshData={() => {}} />, {
    wrapper: Portal.Host,
  });
  const shown = screen.queryAllByTestId('button-text').map(({ props }) => props.children);
  expect(shown.join(' ')).toBe(labels);
});

test.each<[string, DeliveryMethod | undefined, string | undefined, string | undefined]>([
  ['UN_RECEIVED', 'SITE_SHIPPING', '待收货', 'waiting'],
  ['UN_RECEIVED', 'SITE_PICK_UP', '待自提', 'waiting'],
  ['COMPLETE', 'SITE_PICK_UP', '已完成', 'done'],
  ['TICKET_REFUNDED', undefined, '已退票', 'undone'],
  ['CLOSED', undefined, '已关闭', 'over'],
  ['506', undefined, '退款中', 'waiting'],
  ['NEW_CODE', undefined, '未知状态', 'waiting'],
  ['', 'SITE_PICK_UP', undefined, undefined],
])('an order in "%s" by "%s" is "%s"', (displayStatus, fulfillmentType, name, tone) => {
  const state = orderStateOf({ displayStatus: displayStatus as OrderStatus, fulfillmentType });
  expect([state?.name(), state?.tone]).toEqual([name, tone]);
});

test('a pass without a maximum doesn’t show 0 exchanges left', () => {
  render(<ExchangeFacts order={{ id: 1, itemBusinessType: 'FLY_FREELY', pushTimes: 1 }} />);
  screen.getByText('已兑换次数：');
  expect(screen.queryByText('兑换期剩余兑换次数：')).toBeNull();
});

test.each([
  ['2', { maxPushTimes: 5, pushTimes: 2, changeTimes: 1 }],
  ['0', { maxPushTimes: 1, pushTimes: 1, changeTimes: 1 }],
  ['无限次', { maxPushTimes: -1, pushTimes: 2 }],
  ['2(已过期)', { maxPushTimes: 3, pushTimes: 1, displayStatus: 'EXPIRED' }],
] as const)('a lucky bag has "%s" exchanges left with %j', (left, times) => {
  render(<ExchangeFacts isSmall order={{ id: 1, itemBusinessType: 'LUCKY_BAG', ...times }} />);
  // The first number is the maximum.
  expect(screen.getAllByText(/^(\d|无限次)/)[1]).toHaveTextContent(left);
});

test.each<[NonNullable<TradeOrderLine['businessType']>[], string]>([
  [['GIFT', 'NORMAL', 'EXCHANGE', 'EXCHANGE'], '[] - [ ]'],
  [['NORMAL', 'GIFT', 'GIFT', 'GIFT'], '- [  ]'],
  [['NORMAL', 'LUCKY_BAG'], '- -'],
])('adjacent extras share a frame: %s', (types, frames) => {
  const lines = types.map((businessType, id): TradeOrderLine => ({ id, businessType }));
  const marks = markOrderLines(lines).map(({ isFirst, isLast }) =>
    isFirst === undefined ? '-' : `${isFirst ? '[' : ''}${isLast ? ']' : ''}`,
  );
  expect(marks.join(' ')).toBe(frames);
});
