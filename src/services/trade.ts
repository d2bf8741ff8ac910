// biome-ignore-all format: a table reads best with a line for each address
import { post } from './endpoint';
import type { InvoiceTitle } from './types/basic';
import type { ById, Id, PageQuery, Paging } from './types/query';
import type {
  CampaignChoice,
  CartLineChange,
  CartParams,
  Cashier,
  EarlierPayment,
  FirstPayment,
  FirstPaymentRequest,
  FulfillmentPackage,
  GroupRecord,
  NewCampaignLines,
  NewCartLine,
  OfContract,
  OfOrder,
  OrderReview,
  PaymentQuery,
  PaymentResult,
  ReturnShipment,
  ReverseOrderPage,
  ReverseOrderQuery,
  ReversePreview,
  ReverseTradeOrder,
  TradeOrder,
  TradeOrderQuery,
  TradeSnapshot,
} from './types/trade';

export const postApiRandomItemSave = post.body('/api/random/item/save');
export const postApiTradeCartBatchAdd = post.body<NewCartLine[]>('/api/trade/cart/batch-add');
export const postApiTradeCartBatchDelete = post.body<CartParams & { cartLineIds: Id[] }>('/api/trade/cart/batch-delete');
export const postApiTradeCartCacheClear = post.none('/api/trade/cart/cache/clear');
export const postApiTradeCartCampaignBatchAdd = post.body<NewCampaignLines>('/api/trade/cart/campaign/batch-add');
export const postApiTradeCartChildDelete = post.body('/api/trade/cart/child/delete');
export const postApiTradeCartCount = post.none('/api/trade/cart/count');
export const postApiTradeCartMoveToFavorite = post.body<CartParams & { cartLineIds: Id[] }>('/api/trade/cart/move-to-favorite');
export const postApiTradeCartPartialRender = post.body<CartParams & CampaignChoice>('/api/trade/cart/partial-render');
export const postApiTradeCartRender = post.body<CartParams>('/api/trade/cart/render');
export const postApiTradeCartSnapshot = post.body<OfOrder, TradeSnapshot[] | undefined>('/api/trade/order/tradeSnapshot');
export const postApiTradeCartUpdateCampaign = post.body<CartParams & { cartLines: CartLineChange[] }>('/api/trade/cart/update-campaign');
export const postApiTradeCartUpdateQuantity = post.body<CartParams & { cartLines: CartLineChange[] }>('/api/trade/cart/update-quantity');
export const postApiTradeCartUpdateSelectedStatus = post.body<CartParams & { cartLines: CartLineChange[] }>('/api/trade/cart/update-selected-status');
export const postApiTradeCartUpdateSku = post.body<CartParams & { cartLine: { id: Id; shopSkuId: Id } }>('/api/trade/cart/update-sku');
export const postApiTradeCartUserShopCreate = post.body('/api/trade/cart/user-shop/create');
export const postApiTradeCbeCallbackClear = post.body('/api/trade/cbe/callback/clear');
export const postApiTradeCbeCallbackLogistic = post.body('/api/trade/cbe/callback/logistic');
export const postApiTradeCbeCallbackOrder = post.body('/api/trade/cbe/callback/order');
export const postApiTradeCbeCallbackPay = post.body('/api/trade/cbe/callback/pay');
export const postApiTradeCbeInit = post.body('/api/trade/cbe/init');
export const postApiTradeCbeQuery = post.body('/api/trade/cbe/query');
export const postApiTradeFulfillmentArriveTimeCheck = post.body('/api/trade/fulfillment/arrive-time/check');
export const postApiTradeFulfillmentArriveTimeQuery = post.body('/api/trade/fulfillment/arrive-time/query');
export const postApiTradeFulfillmentPackageLogisticsSearch = post.body('/api/trade/fulfillment/package-logistics/search');
export const postApiTradeFulfillmentPackagesAllSearch = post.body<OfOrder | { reverseTradeOrderId: Id }, FulfillmentPackage[] | undefined>('/api/trade/fulfillment/packages/all/search');
export const postApiTradeFulfillmentPackagesPostponeSearch = post.body('/api/trade/fulfillment/packages/postpone/search');
export const postApiTradeFulfillmentPackagesSignSearch = post.body<OfOrder, FulfillmentPackage[] | undefined>('/api/trade/fulfillment/packages/sign/search');
export const postApiTradeFulfillmentPackagesToPostpone = post.body('/api/trade/fulfillment/packages/to-postpone');
export const postApiTradeFulfillmentPackagesToPostponeOrder = post.body<{ orderId: Id }, number>('/api/trade/fulfillment/packages/to-postpone/order');
export const postApiTradeFulfillmentPackagesToSign = post.body<{ packageId: Id }>('/api/trade/fulfillment/packages/to-sign');
export const postApiTradeMarketGroupGroupDetailSearch = post.body<ById & { includePerson: true }, GroupRecord>('/api/trade/market/group/group-detail/search');
export const postApiTradeMarketGroupGroupIsSucceed = post.body<ById, { value?: boolean }>('/api/trade/market/group/group/is-succeed');
export const postApiTradeMarketGroupGroupOrderSearch = post.body<{ orderLineId: Id; groupId: Id; includePerson: true }, GroupRecord>('/api/trade/market/group/group-order/search');
export const postApiTradeMarketGroupGroupPersonDetailSearch = post.body('/api/trade/market/group/group-person-detail/search');
export const postApiTradeMarketGroupProcessingGroupSearch = post.body<{ promotionId: Id; shopSkuId: Id }, GroupRecord[]>('/api/trade/market/group/processing-group/search');
export const postApiTradeOrderBuyAgain = post.query('/api/trade/order/buy-again');
export const postApiTradeOrderCancel = post.query<OfContract>('/api/trade/order/cancel');
export const postApiTradeOrderComment = post.body<{ commentCreateRequestList: OrderReview[] }>('/api/trade/order/comment');
export const postApiTradeOrderCommentLinePage = post.query<PageQuery, Paging<unknown>>('/api/trade/order/comment/line/page');
export const postApiTradeOrderCommentQuery = post.query<{ commentId: Id }, { comment?: unknown; sku?: unknown }>('/api/trade/order/comment/query');
export const postApiTradeOrderCommentQueryPage = post.query<PageQuery, Paging<unknown>>('/api/trade/order/comment/query/page');
export const postApiTradeOrderContractQueryForPay = post.query<OfContract, { tradeOrderList?: TradeOrder[]; needPayAmt?: number }>('/api/trade/order/contract/query/for-pay');
export const postApiTradeOrderCreate = post.body('/api/trade/order/create');
export const postApiTradeOrderDetail = post.body<OfOrder, TradeOrder>('/api/trade/order/detail');
export const postApiTradeOrderDetailForComment = post.body<OfOrder, TradeOrder>('/api/trade/order/detail/for-comment');
export const postApiTradeOrderInvoiceSend = post.query('/api/trade/order/invoice/send');
export const postApiTradeOrderPage = post.body<TradeOrderQuery, Paging<TradeOrder>>('/api/trade/order/page');
export const postApiTradeOrderPayCloseRecord = post.body<OfContract & { paymentRecordId?: Id }>('/api/trade/order/pay/close-record');
export const postApiTradeOrderPayContractQuery = post.query('/api/trade/order/pay/contract/query');
export const postApiTradeOrderPayFirstPay = post.body<FirstPaymentRequest, FirstPayment>('/api/trade/order/pay/first-pay');
export const postApiTradeOrderPayResultQuery = post.query<PaymentQuery, PaymentResult>('/api/trade/order/pay-result/query');
export const postApiTradeOrderPaySecondaryPay = post.body<PaymentQuery, EarlierPayment | undefined>('/api/trade/order/pay/secondary-pay');
export const postApiTradeOrderReject = post.query<OfOrder>('/api/trade/order/reject');
export const postApiTradeOrderRender = post.body('/api/trade/order/render');
export const postApiTradeOrderRenderPresale = post.body('/api/trade/order/render/presale');
export const postApiTradeOrderStatusCount = post.none('/api/trade/order/status/count');
export const postApiTradeOrderSupplementalInvoice = post.query<OfOrder & InvoiceTitle>('/api/trade/order/supplemental-invoice');
export const postApiTradeOrderTestSendEmail = post.none('/api/trade/order/test/send-email');
export const postApiTradeOrderUpdatePresale = post.body('/api/trade/order/update/presale');
export const postApiTradePayAuthority = post.body('/api/trade/pay/authority');
export const postApiTradePayBindCleanExpireCard = post.none('/api/trade/pay/bind/cleanExpireCard');
export const postApiTradePayBindCreateCard = post.body('/api/trade/pay/bind/createCard');
export const postApiTradePayBindDeleteCard = post.query('/api/trade/pay/bind/deleteCard');
export const postApiTradePayBindQueryCardList = post.query('/api/trade/pay/bind/queryCardList');
export const postApiTradePayBindSetDefaultCard = post.query('/api/trade/pay/bind/setDefaultCard');
export const postApiTradePayCashier = post.body<{ tradeId: Id; environment: string }, Cashier>('/api/trade/pay/cashier');
export const postApiTradePayResult = post.body('/api/trade/pay/result');
export const postApiTradePayToPay = post.body('/api/trade/pay/toPay');
export const postApiTradeReverseBuyDetailById = post.path<ById>('/api/trade/reverse/buy/detail/:id');
export const postApiTradeReverseBuyerApply = post.body<{ reverseTradeOrder: ReverseTradeOrder }, { operationFlag?: boolean }>('/api/trade/reverse/buyer/apply');
export const postApiTradeReverseBuyerReceive = post.body('/api/trade/reverse/buyer/receive');
export const postApiTradeReverseBuyerRender = post.body<{ reverseTradeOrder: ReverseTradeOrder }, ReversePreview>('/api/trade/reverse/buyer/render');
export const postApiTradeReverseBuyerReturn = post.body<ReturnShipment>('/api/trade/reverse/buyer/return');
export const postApiTradeReverseBuyerRevoke = post.body<ById>('/api/trade/reverse/buyer/revoke');
export const postApiTradeReverseBuyPage = post.body<ReverseOrderQuery, ReverseOrderPage>('/api/trade/reverse/buy/page');
export const postApiTradeReverseBuySelectItem = post.body<ById & { orderId: Id; orderLineId: Id }, { shopSkuList?: unknown[] }>('/api/trade/reverse/buy/select-item');
export const postApiTradeReverseTestStopReverse = post.body('/api/trade/reverse/test/stop-reverse');
