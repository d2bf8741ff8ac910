import type { DistributionApplicant } from './account';
import type { ItemSummary } from './item';
import type { ById, Id, PageQuery, Paging } from './query';
import type { OrderStatus } from './trade/orders';

type Switch = 'ENABLED' | 'DISABLED';

export interface DistributionConfig {
  /** Whether new distributors are taken. */
  recruitStatus?: Switch;
  rewardMode?: 'SHARE_LINK' | 'CUSTOMER_BIND' | 'SELF_PURCHASE';
  /** The least and the most money of one withdrawal. */
  withdrawThreshold?: number;
  withdrawLimit?: number;
}

/** What someone needs to become a distributor. */
export interface DistributionRecruitment {
  recruitStatus?: Switch;
  hasRecruitThreshold?: boolean;
  recruitUrl?: string;
  recruitTitle?: string;
  orderAmtThreshold?: number;
  orderQtyThreshold?: number;
  /** One of these has to be bought before. */
  shopItemsThreshold?: {
    itemId?: number;
    itemName?: string;
    shopId?: number;
    shopSkus?: { shopItemId?: number }[];
  }[];
  /** Articles to agree to. */
  agreementsThreshold?: { id?: number; title?: string }[];
  userInfoTypeThreshold?: ('REAL_NAME' | 'GENDER' | 'ID_NUMBER')[];
  distributeIndexUrl?: string;
}

export interface DistributorApplication extends DistributionApplicant {
  /** Again after a refusal. */
  isRepeat: boolean;
  /** The distributor who invited. */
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
  /** A closed shop is "CLOSED" or "DISABLED". */
  status?: Switch | 'CLOSED';
}

export interface DistributorShopDraft extends ById {
  logo?: string;
  name?: string;
  desc?: string;
}

export interface DistributorItem extends ItemSummary {
  /** In the distributor's own shop. */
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
  /** From 1. */
  rank: number;
  avatar?: string;
  distributorName?: string;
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

/** The user's own place, none while there is no `rank`. */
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

/** What an order has earned. */
export interface Profit {
  id: number;
  orderId?: number;
  tradeOrderCode?: string;
  /** What its buyer has paid. */
  tradeAmt?: number;
  /** In money, whatever it is paid in. */
  reward?: number;
  settleStatus?: SettleStatus;
  createdAt?: number;
  /** When it was settled. */
  updatedAt?: number;
}

export interface ProfitPage {
  paging?: Paging<Profit>;
  /** All rewards of the selection, in money. */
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

/** Where a withdrawal is paid to. */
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
  /** As typed, with two decimals at most. */
  withdrawAmt: string;
  /** The id of the account. */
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
  /** Why it was refused. */
  remark?: string;
  receiverType?: ReceiverInfo['receiverType'];
  receiverInfo?: ReceiverInfo;
}

/** What a member has earned by bringing friends. */
export interface InviterStatistics {
  inviteCount?: number;
  invitePointReward?: number;
}

export interface InvitationPrize {
  prizeType?: 'COUPON' | 'POINT';
  /** For points: how many. */
  prizeContent?: number | string;
}

export interface InvitationRecord {
  participatorName?: string;
  /** In milliseconds. */
  inviteDate?: number;
  prizeList?: InvitationPrize[];
}
