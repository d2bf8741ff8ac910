// biome-ignore-all format: a table reads best with a line for each address
import { get, post, put } from './endpoint';
import type { DistributorInfo } from './types/account';
import type {
  Customer,
  CustomerQuery,
  DistributionConfig,
  DistributionOrder,
  DistributionOrderQuery,
  DistributionRecruitment,
  DistributorApplication,
  DistributorLevel,
  DistributorShop,
  DistributorShopDraft,
  ProfitPage,
  ProfitQuery,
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
import type { ItemSearch, ItemSummary } from './types/item';
import type { ById, Id, PageQuery, Paging } from './types/query';

export const getApiDistributeApplyQueryLatestRecord = get.none('/api/distribute/apply/query-latest-record');
export const getApiDistributeAssetsAccountDetail = get.none<{ availableAmt?: number }>('/api/distribute/assets-account/detail');
export const getApiDistributeConfigDetail = get.none<DistributionConfig>('/api/distribute/config/detail');
export const getApiDistributeConfigDetailAll = get.none<DistributionRecruitment>('/api/distribute/config/detail-all');
export const getApiDistributeCustomerPage = get.query<CustomerQuery, Paging<Customer>>('/api/distribute/customer/page');
export const getApiDistributeDistributorDetail = get.none<DistributorInfo>('/api/distribute/distributor/detail');
export const getApiDistributeDistributorSubordinates = get.query<PageQuery, Paging<Recruit>>('/api/distribute/distributor/subordinates');
export const getApiDistributeIncomeDetail = get.none('/api/distribute/income/detail');
export const getApiDistributeLevelDetailById = get.path<{ id?: Id }, DistributorLevel>('/api/distribute/level/detail/:id');
export const getApiDistributeOrderPage = get.query<DistributionOrderQuery, Paging<DistributionOrder>>('/api/distribute/order/page');
export const getApiDistributePointsAccountDetail = get.none('/api/distribute/points-account/detail');
export const getApiDistributeProfitPageWithSummary = get.query<ProfitQuery, ProfitPage>('/api/distribute/profit/page-with-summary');
export const getApiDistributeRankCustomer = get.query<RankQuery, RankPage>('/api/distribute/rank/customer');
export const getApiDistributeRankProfit = get.query<RankQuery, RankPage>('/api/distribute/rank/profit');
export const getApiDistributeShopDetail = get.none<DistributorShop>('/api/distribute/shop/detail');
export const getApiDistributeShopDetailById = get.path<ById, DistributorShop>('/api/distribute/shop/detail/:id');
export const getApiDistributeShopItemPage = get.query<ShopItemQuery, ShopItemPage>('/api/distribute/shopItem/page');
export const getApiDistributeShopItemPageExclude = get.query<ShopItemQuery, ShopItemPage>('/api/distribute/shopItem/page-exclude');
export const getApiDistributeTestCalculatePoints = get.none('/api/distribute/test/calculatePoints');
export const getApiDistributeTestGrant = get.none('/api/distribute/test/grant');
export const getApiDistributeTestPointRule = get.none('/api/distribute/test/pointRule');
export const getApiDistributeWithdrawAddressDetailById = get.path<ById>('/api/distribute/withdraw-address/detail/:id');
export const getApiDistributeWithdrawAddressList = get.none<WithdrawAddress[]>('/api/distribute/withdraw-address/list');
export const getApiDistributeWithdrawDetailById = get.path<ById, WithdrawalDetail>('/api/distribute/withdraw/detail/:id');
export const getApiDistributeWithdrawPage = get.query<WithdrawQuery, Paging<Withdrawal>>('/api/distribute/withdraw/page');
export const postApiDistributeApplyCreate = post.body<DistributorApplication>('/api/distribute/apply/create');
export const postApiDistributeItemPage = post.query('/api/distribute/item/page');
export const postApiDistributeItemSearch = post.body<ItemSearch, Paging<ItemSummary>>('/api/distribute/item/search');
export const postApiDistributeMockOrderPay = post.body('/api/distribute/mock/order/pay');
export const postApiDistributeMockOrderReverse = post.body('/api/distribute/mock/order/reverse');
export const postApiDistributePointsAccountTrans = post.body('/api/distribute/points-account/trans');
export const postApiDistributeShopItemAddByItemId = post.path<{ itemId: Id }>('/api/distribute/shopItem/add/:itemId');
export const postApiDistributeShopItemCommissionByShopSkuId = post.path<{ shopSkuId: Id }, { advertisement?: string }>('/api/distribute/shopItem/commission/:shopSkuId');
export const postApiDistributeShopItemRemoveByItemId = post.path<{ itemId: Id }>('/api/distribute/shopItem/remove/:itemId');
export const postApiDistributeWithdrawAddressCreate = post.body<{ receiverInfo: ReceiverInfo }>('/api/distribute/withdraw-address/create');
export const postApiDistributeWithdrawApply = post.body<WithdrawApplication>('/api/distribute/withdraw/apply');
export const putApiDistributeMockOrderConfirm = put.body('/api/distribute/mock/order/confirm');
export const putApiDistributeMockOrderFinish = put.body('/api/distribute/mock/order/finish');
export const putApiDistributeMockOrderReverseCancel = put.body('/api/distribute/mock/order/reverse-cancel');
export const putApiDistributeMockOrderReverseFinish = put.body('/api/distribute/mock/order/reverse-finish');
export const putApiDistributeShopUpdate = put.body<DistributorShopDraft>('/api/distribute/shop/update');
export const putApiDistributeWithdrawAddressDeleteAll = put.none('/api/distribute/withdraw-address/delete/all');
export const putApiDistributeWithdrawAddressDeleteById = put.path<ById>('/api/distribute/withdraw-address/delete/:id');
export const putApiDistributeWithdrawAddressUpdate = put.body<ById & { status: 'ENABLED'; receiverInfo: ReceiverInfo }>('/api/distribute/withdraw-address/update');
