/*
 * Holds `isRepeatable` to a list of addresses whose effect is known. Near twins stand side by
 * side, such as first and secondary payment, so that a wider pattern can't quietly admit an
 * address that creates or pays.
 */
import { isRepeatable } from './repeatable';

// Words have to match whole, apart from endings such as `seglist`: `account` isn't `count`, and
// `checkin` isn't `check`. A `list` in the host or the query doesn't count either, as `wordsOf`
// cuts both off.
test.each([
  ['/api/trade/order/create', false],
  ['/api/trade/order/pay/first-pay', false],
  ['/api/trade/order/pay/secondary-pay', true],
  ['/api/tkt/xbe/order/pay', false],
  ['/api/tkt/cki/checkin', false],
  ['/api/basic/invoice/save', false],
  ['/api/distribute/points-account/trans', false],
  ['/api/brontal/flow/bbc_trade_CreatePickupOrderFlow', false],
  ['https://list.korvana.test/api/trade/order/create?type=list', false],
  ['/zjdf/zjdf-server/zjdf/wec/p/xljxd/import', false],
  ['/api/marketing/web/play/recruitSignUp', false],
  ['/api/marketing/web/play/shareLink', true],
  ['/api/ticket/flight/ticket', true],
  ['/api/trade/order/pay-result/query', true],
  ['/api/trade/order/render', true],
  ['/api/member/web/plusMember/myPlusRecord', true],
  ['/api/distribute/recruit/inviter/invitation-record', true],
  ['/api/tkt/xbe/pay/payWayList', true],
  ['/api/tkt/cki/seglist', true],
  ['/api/tkt/cki/ebp', true],
  ['/api/trade/cart/update-quantity', true],
  ['/api/trade/cart/batch-add', false],
  ['/api/tkt/xbe/user/queryPoint', true],
  ['/api/innovation/exchange/calculate-result', true],
  ['/api/innovation/exchange/calculate-result-instant', false],
  ['/api/innovation/wish/wishItem', true],
  ['/api/innovation/wish/makeWish', false],
  ['/api/brontal/flow/bbc_trade_QueryReverseTradeOrderFlow', true],
])('a second POST to %s does no harm: %s', (address, repeatable) => {
  // The method is fixed, since any other method is repeatable whatever the address.
  expect(isRepeatable('POST', address)).toBe(repeatable);
});
