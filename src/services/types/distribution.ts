import type { DistributionApplicant } from './account';
import type { ItemSummary } from './item';
import type { ById, Id, PageQuery, Paging } from './query';
import type { OrderStatus } from './trade/orders';

type Switch = 'ENABLED' | 'DISABLED';

export interface DistributionConfig {
  /** Whether the programme accepts new distributors. */
  recruitStatus?: Switch;
  rewardMode?: 'SHARE_LINK' | 'CUSTOMER_BIND' | 'SELF_PURCHASE';
  /** Minimum and maximum amount of one withdrawal. */
  withdrawThreshold?: number;
  withdrawLimit?: number;
}

/** Requirements for new distributors. */
export interface DistributionRecruitment {
  recruitStatus?: Switch;
  hasRecruitThreshold?: boolean;
  recruitUrl?: string;
  recruitTitle?: string;
  orderAmtThreshold?: number;
  orderQtyThreshold?: number;
  /** The applicant must have bought one of these. */
  shopItemsThreshold?: {
    itemId?: number;
    itemName?: string;
    shopId?: number;
    shopSkus?: { shopItemId?: number }[];
  }[];
  /** Articles that the applicant must accept. */
  agreementsThreshold?: { id?: number; title?: string }[];
  userInfoTypeThreshold?: ('REAL_NAME' | 'GENDER' | 'ID_NUMBER')[];
  distributeIndexUrl?: string;
}

export interface DistributorApplication extends DistributionApplicant {
  /** True after a rejection. */
  isRepeat: boolean;
  /** Id of the distributor who invited the applicant. */
  parentId?: Id;
}

export interface DistributorLevel {
  name?: string;
  icon?: string;
  upCondition?: string;
  help?: string;
}

export interface DistributorShop {
  id?: number;
  name?: string;
  logo?: string;
  desc?: string;
  distributorId?: number;
  /** "CLOSED" and "DISABLED" shops are closed. */
  status?: Switch | 'CLOSED';
}

export interface DistributorShopDraft extends ById {
  logo?: string;
  name?: string;
  desc?: string;
}

export interface DistributorItem extends ItemSummary {
  /** The item is in the distributor's own shop. */
  inDistributionVirtualShop?: boolean;
  distributionReward?: number;
  distributionRewardType?: string;
}

export interface ShopItemQuery extends PageQuery {
  /** Null for the user's own shop. */
  distributeShopId?: number | null;
  sortType?: 'PRICE_DESC' | 'PRICE_ASC';
  excludeCurrentShop?: boolean;
}

export interface ShopItemPage {
  shop?: DistributorShop;
  shopItemPaging?: Paging<DistributorItem>;
}

export interface RankQuery {
  pageNo: number;
  dateType: 'YESTERDAY' | 'LAST_WEEK' | 'LAST_MONTH';
}

interface Ranked {
  /** Starts at 1. */
  rank: number;
  avatar?: string;
  distributorName?: string;
  /** Some rankings send `name` and `phone` instead of the other fields. */
  name?: string;
  phone?: string;
}

export interface ProfitRank extends Ranked {
  distributorId: number;
  distributorPhone?: string;
  /** In yuan. */
  totalProfit?: number;
}

export interface CustomerRank extends Ranked {
  id: number;
  mobile?: string;
  totalCustomer?: number;
}

/** The user's own rank. Without `rank` the user isn't ranked yet. */
export interface PersonalRank {
  rank?: number;
  avatar?: string;
  distributorName?: string;
  distributorPhone?: string;
  totalCustomer?: number;
  totalProfit?: number;
}

export interface RankPage<Row extends Ranked> {
  rankVOPaging?: Paging<Row>;
  personalRank?: PersonalRank;
}

export interface CustomerQuery extends PageQuery {
  /** 0 for all, 1 for direct, 2 for indirect customers. */
  distributeLevel: 0 | 1 | 2;
}

export interface Customer {
  id: number;
  nickname?: string;
  username?: string;
  orderQuantity?: number;
  orderRecentTime?: number;
  createdAt?: number;
}

export interface Recruit {
  id: number;
  name?: string;
  mobile?: string;
  avatar?: string;
  createdAt?: number;
  profitOrderQuantity?: number;
}

export type SettleStatus = 'TO_SETTLE' | 'SETTLE';

export interface ProfitQuery extends PageQuery {
  /** Null for all. */
  status?: SettleStatus | null;
  dateType?: 'TODAY' | 'YESTERDAY' | 'RECENT_7_DAYS' | null;
}

/** Commission for an order. */
export interface Profit {
  id: number;
  orderId?: number;
  tradeOrderCode?: string;
  /** Amount that the buyer paid. */
  tradeAmt?: number;
  /** In money, even if it is paid out in another form. */
  reward?: number;
  settleStatus?: SettleStatus;
  createdAt?: number;
  /** Time of the settlement. */
  updatedAt?: number;
}

export interface ProfitPage {
  paging?: Paging<Profit>;
  /** Total of all selected rewards, in money. */
  summary?: number;
}

export interface DistributionOrderQuery extends PageQuery {
  settleStatus?: SettleStatus | null;
  keyword?: string;
}

export interface DistributionOrder {
  id: number;
  tradeOrderCode?: string;
  tradeQty?: number;
  tradeAmt?: number;
  reward?: number;
  rewardType?: 'CASH' | 'COUPON' | 'POINTS';
  distributeLevel?: 1 | 2;
  tradeOrderLine?: {
    displayStatus?: OrderStatus;
    user?: { mobile?: string };
    shopSku?: {
      image?: string;
      salePrc?: number;
      attributes?: { attrVal?: string }[];
      shopItem?: { itemName?: string };
    };
  };
}

/** Account that receives a withdrawal. */
export interface ReceiverInfo {
  receiverType?: 'ALIPAY' | 'BANK_CARD';
  account?: string;
  holderName?: string;
  bankName?: string;
  bankBranchName?: string;
}

export interface WithdrawAddress {
  id: number;
  receiverType?: ReceiverInfo['receiverType'];
  receiverInfo?: ReceiverInfo;
}

export interface WithdrawApplication {
  /** As typed, with up to two decimals. */
  withdrawAmt: string;
  /** Id of the account. */
  withdrawAddress: Id;
}

export type WithdrawStatus = 'TO_AUDIT' | 'SUCCESS' | 'DISAPPROVE';

export interface WithdrawQuery extends PageQuery {
  status?: WithdrawStatus | null;
}

export interface Withdrawal {
  id: number;
  withdrawAmt?: number;
  createdAt?: number;
  status?: WithdrawStatus;
}

export interface WithdrawalDetail {
  id: number;
  createdAt?: number;
  applyAt?: number;
  withdrawAt?: number;
  withdrawAmt?: number;
  status?: WithdrawStatus;
  /** Reason for a rejection. */
  remark?: string;
  receiverType?: ReceiverInfo['receiverType'];
  receiverInfo?: ReceiverInfo;
}

/** Invitation totals of a member. */
export interface InviterStatistics {
  inviteCount?: number;
  invitePointReward?: number;
}

export interface InvitationPrize {
  prizeType?: 'COUPON' | 'POINT';
  /** Number of points. */
  prizeContent?: number | string;
}

export interface InvitationRecord {
  participatorName?: string;
  /** Timestamp. */
  inviteDate?: number;
  prizeList?: InvitationPrize[];
}
