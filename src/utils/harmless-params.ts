import { getQueryData } from './url';

/**
 * Route parameters that may appear in the browser's address bar and in tracking. All others may contain personal data,
 * such as names, document numbers, phone numbers and passwords.
 */
const HARMLESS = new Set([
  'activityId',
  'activityType',
  'addressId',
  'addressType',
  'anclOrderId',
  'arrCityCode',
  'arrCityName',
  'arrCode',
  'articleId',
  'asType',
  'asid',
  'businessType',
  'campaignId',
  'categoryId',
  'classifyOneCode',
  'classifyThreeCode',
  'classifyTwoCode',
  'commentId',
  'contractId',
  'dId',
  'depCityCode',
  'depCityName',
  'depCode',
  'distributorId',
  'dstCode',
  'executeType',
  'firstRegisterEvent',
  'firstVerifyEvent',
  'flightNo',
  'frontCategoryId',
  'groupId',
  'id',
  'index',
  'inviteCode',
  'itemId',
  'keyword',
  'levelId',
  'mchOrderNo',
  'memberId',
  'memberType',
  'orderCode',
  'orderId',
  'orderLineId',
  'orderNo',
  'orgCode',
  'ownerId',
  'path',
  'payOrderId',
  'payOrderNo',
  'playInstanceId',
  'promotionId',
  'refundId',
  'registerChannelCode',
  'reverseOrderId',
  'reverseTradeOrder',
  'reverseTradeOrderCode',
  'roid',
  'searchType',
  'selectKey',
  'shopId',
  'shopItemId',
  'shopType',
  'sid',
  'skuId',
  'snapshotId',
  'sortType',
  'status',
  'tab',
  'time',
  'title',
  'tradeContractId',
  'tradeId',
  'tradeOrderId',
  'tradeOrderLineId',
  'type',
]);

export function pickHarmless(params: object = {}): Record<string, string | number | boolean> {
  return Object.fromEntries(
    Object.entries(params)
      .filter(([name, value]) => HARMLESS.has(name) && ['string', 'number', 'boolean'].includes(typeof value))
      .map(([name, value]) => [name, name === 'path' ? harmlessPart(String(value)) : value]),
  );
}

/** Removes the fragment and all unlisted query parameters from an address. */
function harmlessPart(address: string) {
  const [page = '', search = ''] = address.replace(/#.*/s, '').split('?');
  const fields = Object.entries(pickHarmless(getQueryData(`?${search}`))).map(
    ([name, value]) => `${name}=${encodeURIComponent(value)}`,
  );
  return fields.length ? `${page}?${fields.join('&')}` : page;
}
