/**
 * The route parameters that may stand in the browser's address and in tracking. Everything else (names,
 * numbers of documents and phones, passwords, records) stays inside the app.
 */
const HARMLESS = new Set([
  'activityId',
  'addressId',
  'addressType',
  'articleId',
  'asid',
  'businessType',
  'categoryId',
  'commentId',
  'groupId',
  'id',
  'itemId',
  'orderCode',
  'orderId',
  'orderLineId',
  'orderNo',
  'path',
  'promotionId',
  'shopId',
  'shopItemId',
  'skuId',
  'status',
  'tab',
  'title',
  'tradeId',
  'tradeOrderId',
  'type',
]);

export function pickHarmless(params: object = {}): Record<string, string | number | boolean> {
  return Object.fromEntries(
    Object.entries(params).filter(
      ([name, value]) => HARMLESS.has(name) && ['string', 'number', 'boolean'].includes(typeof value),
    ),
  );
}
