// biome-ignore-all format: a table reads best with a line for each address
import { get, post, put } from './endpoint';
import type { DistributorInfo } from './types/account';
import type {
  Customer,
  CustomerQuery,
  CustomerRank,
  DistributionConfig,
  DistributionOrder,
  DistributionOrderQuery,
  DistributionRecruitment,
  DistributorApplication,
  DistributorItem,
  DistributorLevel,
  DistributorShop,
  DistributorShopDraft,
  ProfitPage,
  ProfitQuery,
  ProfitRank,
  RankPage,
  RankQuery,
  ReceiverInfo,
  Recruit,
  ShopItemPage,
  ShopItemQuery,
  WithdrawAddress,
  WithdrawApplication,
  Withdrawal,
  WithdrawalDetail,
  WithdrawQuery,
} from './types/distribution';
import type { ItemPage, ItemSearch } from './types/item';
import type { ById, Id, PageQuery, Paging } from './types/query';

export const getApiDistributeApplyQueryLatestRecord = get('/api/distribute/apply/query-latest-record').none();
export const getApiDistributeAssetsAccountDetail = get('/api/distribute/assets-account/detail').none<{ availableAmt?: number }>();
export const getApiDistributeConfigDetail = get('/api/distribute/config/detail').none<DistributionConfig>();
export const getApiDistributeConfigDetailAll = get('/api/distribute/config/detail-all').none<DistributionRecruitment>();
export const getApiDistributeCustomerPage = get('/api/distribute/customer/page').query<CustomerQuery, Paging<Customer>>();
export const getApiDistributeDistributorDetail = get('/api/distribute/distributor/detail').none<DistributorInfo>();
export const getApiDistributeDistributorSubordinates = get('/api/distribute/distributor/subordinates').query<PageQuery, Paging<Recruit>>();
export const getApiDistributeIncomeDetail = get('/api/distribute/income/detail').none();
export const getApiDistributeLevelDetailById = get('/api/distribute/level/detail/:id').path<{ id?: Id }, DistributorLevel>();
export const getApiDistributeOrderPage = get('/api/distribute/order/page').query<DistributionOrderQuery, Paging<DistributionOrder>>();
export const getApiDistributePointsAccountDetail = get('/api/distribute/points-account/detail').none();
export const getApiDistributeProfitPageWithSummary = get('/api/distribute/profit/page-with-summary').query<ProfitQuery, ProfitPage>();
export const getApiDistributeRankCustomer = get('/api/distribute/rank/customer').query<RankQuery, RankPage<CustomerRank>>();
export const getApiDistributeRankProfit = get('/api/distribute/rank/profit').query<RankQuery, RankPage<ProfitRank>>();
export const getApiDistributeShopDetail = get('/api/distribute/shop/detail').none<DistributorShop>();
export const getApiDistributeShopDetailById = get('/api/distribute/shop/detail/:id').path<ById, DistributorShop>();
export const getApiDistributeShopItemPage = get('/api/distribute/shopItem/page').query<ShopItemQuery, ShopItemPage>();
export const getApiDistributeShopItemPageExclude = get('/api/distribute/shopItem/page-exclude').query<ShopItemQuery, ShopItemPage>();
export const getApiDistributeTestCalculatePoints = get('/api/distribute/test/calculatePoints').none();
export const getApiDistributeTestGrant = get('/api/distribute/test/grant').none();
export const getApiDistributeTestPointRule = get('/api/distribute/test/pointRule').none();
export const getApiDistributeWithdrawAddressDetailById = get('/api/distribute/withdraw-address/detail/:id').path<ById>();
export const getApiDistributeWithdrawAddressList = get('/api/distribute/withdraw-address/list').none<WithdrawAddress[]>();
export const getApiDistributeWithdrawDetailById = get('/api/distribute/withdraw/detail/:id').path<ById, WithdrawalDetail>();
export const getApiDistributeWithdrawPage = get('/api/distribute/withdraw/page').query<WithdrawQuery, Paging<Withdrawal>>();
export const postApiDistributeApplyCreate = post('/api/distribute/apply/create').body<DistributorApplication>();
export const postApiDistributeItemPage = post('/api/distribute/item/page', 'readOnly').query();
export const postApiDistributeItemSearch = post('/api/distribute/item/search', 'readOnly').body<ItemSearch, ItemPage<DistributorItem>>();
export const postApiDistributeMockOrderPay = post('/api/distribute/mock/order/pay').body();
export const postApiDistributeMockOrderReverse = post('/api/distribute/mock/order/reverse').body();
export const postApiDistributePointsAccountTrans = post('/api/distribute/points-account/trans').body();
export const postApiDistributeShopItemAddByItemId = post('/api/distribute/shopItem/add/:itemId').path<{ itemId: Id }>();
export const postApiDistributeShopItemCommissionByShopSkuId = post('/api/distribute/shopItem/commission/:shopSkuId', 'readOnly').path<{ shopSkuId: Id }, { advertisement?: string }>();
export const postApiDistributeShopItemRemoveByItemId = post('/api/distribute/shopItem/remove/:itemId').path<{ itemId: Id }>();
export const postApiDistributeWithdrawAddressCreate = post('/api/distribute/withdraw-address/create').body<{ receiverInfo: ReceiverInfo }>();
export const postApiDistributeWithdrawApply = post('/api/distribute/withdraw/apply').body<WithdrawApplication>();
export const putApiDistributeMockOrderConfirm = put('/api/distribute/mock/order/confirm').body();
export const putApiDistributeMockOrderFinish = put('/api/distribute/mock/order/finish').body();
export const putApiDistributeMockOrderReverseCancel = put('/api/distribute/mock/order/reverse-cancel').body();
export const putApiDistributeMockOrderReverseFinish = put('/api/distribute/mock/order/reverse-finish').body();
export const putApiDistributeShopUpdate = put('/api/distribute/shop/update').body<DistributorShopDraft>();
export const putApiDistributeWithdrawAddressDeleteAll = put('/api/distribute/withdraw-address/delete/all').none();
export const putApiDistributeWithdrawAddressDeleteById = put('/api/distribute/withdraw-address/delete/:id').path<ById>();
export const putApiDistributeWithdrawAddressUpdate = put('/api/distribute/withdraw-address/update').body<ById & { status: 'ENABLED'; receiverInfo: ReceiverInfo }>();
