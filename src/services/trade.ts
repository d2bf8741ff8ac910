// biome-ignore-all format: a table reads best with a line for each address
import { post } from './endpoint';
import type { InvoiceTitle } from './types/basic';
import type { ShopSku } from './types/item-detail';
import type { ById, Id, PageQuery, Paging } from './types/query';
import type {
  ReturnShipment,
  ReverseApplication,
  ReverseOrderDetail,
  ReverseOrderPage,
  ReverseOrderQuery,
  ReversePreview,
  ReverseRender,
} from './types/trade/after-sales';
import type {
  CampaignChoice,
  Cart,
  CartLineChange,
  CartParams,
  NewCampaignLines,
  NewCartLine,
  PartialCart,
} from './types/trade/cart';
import type {
  BalanceRenderRequest,
  CreateRequest,
  OrderCreateResult,
  PreOrderRender,
  RenderRequest,
} from './types/trade/checkout';
import type {
  ByContractId,
  ByOrderId,
  FulfillmentPackage,
  GroupRecord,
  OrderCount,
  OrderReview,
  ReviewedLine,
  TradeOrder,
  TradeOrderQuery,
  TradeSnapshot,
} from './types/trade/orders';
import type {
  Cashier,
  EarlierPayment,
  FirstPayment,
  FirstPaymentRequest,
  PaymentQuery,
  PaymentResult,
} from './types/trade/payments';

export const postApiRandomItemSave = post('/api/random/item/save').body();
export const postApiTradeCartBatchAdd = post('/api/trade/cart/batch-add').body<NewCartLine[], boolean>();
export const postApiTradeCartBatchDelete = post('/api/trade/cart/batch-delete').body<CartParams & { cartLineIds: Id[] }, Cart>();
export const postApiTradeCartCacheClear = post('/api/trade/cart/cache/clear').none();
export const postApiTradeCartCampaignBatchAdd = post('/api/trade/cart/campaign/batch-add').body<NewCampaignLines, Cart>();
export const postApiTradeCartChildDelete = post('/api/trade/cart/child/delete').body();
export const postApiTradeCartCount = post('/api/trade/cart/count', 'readOnly').none<number>();
export const postApiTradeCartMoveToFavorite = post('/api/trade/cart/move-to-favorite').body<CartParams & { cartLineIds: Id[] }, Cart>();
export const postApiTradeCartPartialRender = post('/api/trade/cart/partial-render', 'readOnly').body<CartParams & CampaignChoice, PartialCart>();
export const postApiTradeCartRender = post('/api/trade/cart/render', 'readOnly').body<CartParams, Cart>();
export const postApiTradeCartSnapshot = post('/api/trade/order/tradeSnapshot', 'readOnly').body<ByOrderId, TradeSnapshot[]>();
export const postApiTradeCartUpdateCampaign = post('/api/trade/cart/update-campaign', 'repeatable').body<CartParams & { cartLines: CartLineChange[] }, Cart>();
export const postApiTradeCartUpdateQuantity = post('/api/trade/cart/update-quantity', 'repeatable').body<CartParams & { cartLines: CartLineChange[] }, Cart>();
export const postApiTradeCartUpdateSelectedStatus = post('/api/trade/cart/update-selected-status', 'repeatable').body<CartParams & { cartLines: CartLineChange[] }, Cart>();
export const postApiTradeCartUpdateSku = post('/api/trade/cart/update-sku', 'repeatable').body<CartParams & { cartLine: { id: Id; shopSkuId: Id } }, Cart>();
export const postApiTradeCartUserShopCreate = post('/api/trade/cart/user-shop/create').body();
export const postApiTradeCbeCallbackClear = post('/api/trade/cbe/callback/clear').body();
export const postApiTradeCbeCallbackLogistic = post('/api/trade/cbe/callback/logistic').body();
export const postApiTradeCbeCallbackOrder = post('/api/trade/cbe/callback/order').body();
export const postApiTradeCbeCallbackPay = post('/api/trade/cbe/callback/pay').body();
export const postApiTradeCbeInit = post('/api/trade/cbe/init').body();
export const postApiTradeCbeQuery = post('/api/trade/cbe/query', 'readOnly').body();
export const postApiTradeFulfillmentArriveTimeCheck = post('/api/trade/fulfillment/arrive-time/check', 'readOnly').body();
export const postApiTradeFulfillmentArriveTimeQuery = post('/api/trade/fulfillment/arrive-time/query', 'readOnly').body();
export const postApiTradeFulfillmentPackageLogisticsSearch = post('/api/trade/fulfillment/package-logistics/search', 'readOnly').body();
export const postApiTradeFulfillmentPackagesAllSearch = post('/api/trade/fulfillment/packages/all/search', 'readOnly').body<ByOrderId | { reverseTradeOrderId: Id }, FulfillmentPackage[]>();
export const postApiTradeFulfillmentPackagesPostponeSearch = post('/api/trade/fulfillment/packages/postpone/search', 'readOnly').body();
export const postApiTradeFulfillmentPackagesSignSearch = post('/api/trade/fulfillment/packages/sign/search', 'readOnly').body<ByOrderId, FulfillmentPackage[]>();
export const postApiTradeFulfillmentPackagesToPostpone = post('/api/trade/fulfillment/packages/to-postpone').body();
export const postApiTradeFulfillmentPackagesToPostponeOrder = post('/api/trade/fulfillment/packages/to-postpone/order').body<{ orderId: Id }, number>();
export const postApiTradeFulfillmentPackagesToSign = post('/api/trade/fulfillment/packages/to-sign').body<{ packageId: Id }>();
export const postApiTradeMarketGroupGroupDetailSearch = post('/api/trade/market/group/group-detail/search', 'readOnly').body<ById & { includePerson: true }, GroupRecord>();
export const postApiTradeMarketGroupGroupIsSucceed = post('/api/trade/market/group/group/is-succeed', 'readOnly').body<ById, { value?: boolean }>();
export const postApiTradeMarketGroupGroupOrderSearch = post('/api/trade/market/group/group-order/search', 'readOnly').body<{ orderLineId: Id; groupId?: Id; includePerson: true }, GroupRecord>();
export const postApiTradeMarketGroupGroupPersonDetailSearch = post('/api/trade/market/group/group-person-detail/search', 'readOnly').body();
export const postApiTradeMarketGroupProcessingGroupSearch = post('/api/trade/market/group/processing-group/search', 'readOnly').body<{ promotionId: Id; shopSkuId: Id }, GroupRecord[]>();
export const postApiTradeOrderBuyAgain = post('/api/trade/order/buy-again').query();
export const postApiTradeOrderCancel = post('/api/trade/order/cancel').query<ByContractId>();
export const postApiTradeOrderComment = post('/api/trade/order/comment').body<{ commentCreateRequestList: OrderReview[] }>();
export const postApiTradeOrderCommentLinePage = post('/api/trade/order/comment/line/page', 'readOnly').query<PageQuery, Paging<ReviewedLine>>();
export const postApiTradeOrderCommentQuery = post('/api/trade/order/comment/query', 'readOnly').query<{ commentId: Id }, ReviewedLine>();
export const postApiTradeOrderCommentQueryPage = post('/api/trade/order/comment/query/page', 'readOnly').query<PageQuery, Paging<TradeOrder>>();
export const postApiTradeOrderContractQueryForPay = post('/api/trade/order/contract/query/for-pay', 'readOnly').query<ByContractId, { tradeOrderList?: TradeOrder[]; needPayAmt?: number }>();
export const postApiTradeOrderCreate = post('/api/trade/order/create').body<CreateRequest, OrderCreateResult>();
export const postApiTradeOrderDetail = post('/api/trade/order/detail', 'readOnly').body<ByOrderId, TradeOrder>();
export const postApiTradeOrderDetailForComment = post('/api/trade/order/detail/for-comment', 'readOnly').body<ByOrderId, TradeOrder>();
export const postApiTradeOrderInvoiceSend = post('/api/trade/order/invoice/send').query();
export const postApiTradeOrderPage = post('/api/trade/order/page', 'readOnly').body<TradeOrderQuery, Paging<TradeOrder>>();
export const postApiTradeOrderPayCloseRecord = post('/api/trade/order/pay/close-record').body<ByContractId & { paymentRecordId?: Id }>();
export const postApiTradeOrderPayContractQuery = post('/api/trade/order/pay/contract/query', 'readOnly').query();
export const postApiTradeOrderPayFirstPay = post('/api/trade/order/pay/first-pay').body<FirstPaymentRequest, FirstPayment | undefined>();
export const postApiTradeOrderPayResultQuery = post('/api/trade/order/pay-result/query', 'readOnly').query<PaymentQuery, PaymentResult>();
export const postApiTradeOrderPaySecondaryPay = post('/api/trade/order/pay/secondary-pay', 'readOnly').body<PaymentQuery, EarlierPayment | undefined>();
export const postApiTradeOrderReject = post('/api/trade/order/reject').query<ByOrderId>();
export const postApiTradeOrderRender = post('/api/trade/order/render', 'readOnly').body<RenderRequest, PreOrderRender>();
export const postApiTradeOrderRenderPresale = post('/api/trade/order/render/presale', 'readOnly').body<BalanceRenderRequest, PreOrderRender>();
export const postApiTradeOrderStatusCount = post('/api/trade/order/status/count', 'readOnly').none<OrderCount[]>();
export const postApiTradeOrderSupplementalInvoice = post('/api/trade/order/supplemental-invoice').query<ByOrderId & InvoiceTitle>();
export const postApiTradeOrderTestSendEmail = post('/api/trade/order/test/send-email').none();
export const postApiTradeOrderUpdatePresale = post('/api/trade/order/update/presale').body<CreateRequest, OrderCreateResult>();
export const postApiTradePayAuthority = post('/api/trade/pay/authority').body();
export const postApiTradePayBindCleanExpireCard = post('/api/trade/pay/bind/cleanExpireCard').none();
export const postApiTradePayBindCreateCard = post('/api/trade/pay/bind/createCard').body();
export const postApiTradePayBindDeleteCard = post('/api/trade/pay/bind/deleteCard').query();
export const postApiTradePayBindQueryCardList = post('/api/trade/pay/bind/queryCardList', 'readOnly').query();
export const postApiTradePayBindSetDefaultCard = post('/api/trade/pay/bind/setDefaultCard').query();
export const postApiTradePayCashier = post('/api/trade/pay/cashier', 'readOnly').body<{ tradeId: Id; environment: string }, Cashier>();
export const postApiTradePayResult = post('/api/trade/pay/result', 'readOnly').body();
export const postApiTradePayToPay = post('/api/trade/pay/toPay').body();
export const postApiTradeReverseBuyDetailById = post('/api/trade/reverse/buy/detail/:id', 'readOnly').path<ById, ReverseOrderDetail | undefined>();
export const postApiTradeReverseBuyerApply = post('/api/trade/reverse/buyer/apply').body<{ reverseTradeOrder: ReverseApplication }, { operationFlag?: boolean }>();
export const postApiTradeReverseBuyerReceive = post('/api/trade/reverse/buyer/receive').body();
export const postApiTradeReverseBuyerRender = post('/api/trade/reverse/buyer/render', 'readOnly').body<ReverseRender, ReversePreview>();
export const postApiTradeReverseBuyerReturn = post('/api/trade/reverse/buyer/return').body<ReturnShipment>();
export const postApiTradeReverseBuyerRevoke = post('/api/trade/reverse/buyer/revoke').body<ById>();
export const postApiTradeReverseBuyPage = post('/api/trade/reverse/buy/page', 'readOnly').body<ReverseOrderQuery, ReverseOrderPage>();
export const postApiTradeReverseBuySelectItem = post('/api/trade/reverse/buy/select-item', 'readOnly').body<{ id?: Id; orderId: Id; orderLineId: Id }, { shopSkuList?: ShopSku[] }>();
export const postApiTradeReverseTestStopReverse = post('/api/trade/reverse/test/stop-reverse').body();
