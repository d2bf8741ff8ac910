import type { Id, QueryParams, QueryValue } from './query';

/** Requirement of a level: one condition, or two combined in `head` and `tail`. */
export interface LevelCondition {
  /** `code` is "MAX_AMOUNT", "TRADE_TIMES", "SUM_AMOUNT" or "SUM_EXPERIENCE". */
  left?: { name?: string; code?: string };
  right?: { value?: number };
  /** The member's value minus the required one. Negative if the condition isn't met. */
  difference?: number | null;
  head?: LevelCondition;
  tail?: LevelCondition;
}

export interface Level {
  id: number;
  levelName?: string;
  levelDesc?: string;
  /** Rank of the level. */
  weight?: number;
  levelTemplate?: { id?: number };
  upCondition?: LevelCondition;
}

export interface LevelQuery {
  levelTemplateId: QueryValue<Id>;
  levelStatusDict?: QueryValue<string>;
  queryParams: QueryParams;
}

/** Owner of a level. These endpoints expect the type in mixed case. */
interface LevelOwner {
  ownerType: 'Member';
  ownerId: Id;
  levelTemplateId: Id;
}

export interface ExperienceQuery extends LevelOwner {
  retailFormatId?: Id;
}

export interface Experience {
  currentExp?: number;
  nextLevel?: { upCondition?: LevelCondition };
}

export interface LevelDifferenceQuery extends LevelOwner {
  /** The displayed level. */
  levelId: Id;
}

export interface LevelDifference {
  nextLevel?: { levelName?: string };
  nextLevelDifference?: LevelCondition;
}

export interface BenefitQuery {
  retailFormatId?: Id;
  /** Level id for "LEVEL", member id for "PAID_SERVICE". */
  ownerId: Id;
  ownerTypeDict: 'LEVEL' | 'PAID_SERVICE';
}

export interface Benefit {
  benefitName?: string;
  benefitDisplayName?: string;
  benefitIcon?: string;
  benefitDesc?: string;
}

export interface ExpiringPointQuery {
  ownerType: 'MEMBER';
  pointTypeId: Id;
  retailFormatId?: Id;
  /** Number of days from now. */
  offsetDay: number;
}

export interface PointRecordQuery {
  /** Points earned ("UP") or spent ("DOWN"). */
  operateTypeDict: QueryValue<'UP' | 'DOWN'>;
  ownerType: QueryValue<'MEMBER'>;
  ownerId: QueryValue<Id>;
  pointTypeId: QueryValue<Id>;
  retailFormatId: Id;
  queryParams: QueryParams;
}

export interface PointRecord {
  id?: number;
  transDetailReason?: string;
  totalAmt?: number;
  tradeDate?: number;
  expireDate?: number;
  transDetailStatusDict?: string;
}

/** Requests the SMS code for changing the points password. */
export interface PointPasswordSms {
  noticeToken: '';
  noticeType: 'SMS';
  /** Mobile number. */
  receiver: string;
  /** Country calling code. */
  mobilePrefix?: string;
}

/** Passwords are MD5 hashes. */
export interface PointPasswordChange {
  receiver: string;
  /** SMS code. */
  verifyCode: string;
  newPassword: string;
  confirm: string;
}

export interface PointPasswordCheck {
  memberId?: number;
  /** MD5 hash of the password. */
  secret: string;
  channelCode: 'APP';
}

export interface MemberIdentities {
  res?: { benefitOpenInfoList?: { benefitCode?: string }[] }[];
}

export interface PointAccount {
  pointTypeId?: number;
  totalAmt?: number;
  /** Available points. */
  availableAmt?: number;
  /** Points reserved for unpaid orders. */
  frozenAmt?: number;
  willExpiredAmt?: number;
}

export interface PointTransaction {
  /** A key of `POINT_DETAIL_MAP`. */
  transReason?: string;
  displayOperateType?: string;
  transStatus?: string;
  /** Without a sign. */
  changeAmt?: number | string;
  distributedAt?: string;
  expireDate?: string;
  willExpired?: boolean;
}

/** Claims missing points for a flight. */
export interface PointClaimRequest {
  userMobile: string;
  smsCode: string;
  ticketNumber: string;
}

export interface PointClaimSms {
  noticeToken: '';
  noticeType: 'SMS';
  userMobile: string;
  /** Country calling code. */
  mobilePrefix?: string;
}

export interface PointClaim {
  ticketNumber: string;
  bizType?: 'CONSUME_POINT' | 'FLIGHT_POINT';
  status?: 'INIT' | 'PROCESSING' | 'CANCEL' | 'SUCCESS' | 'FAILED';
  dptrAirportName?: string;
  arrAirportName?: string;
  /** Date of the flight, as timestamp. */
  ticketDate?: number;
  segmentNo?: string;
  bookingCabin?: string;
  expectedDistributeAmt?: number;
  /** Timestamp. */
  createdAt?: number;
  /** Reason for a failure. */
  reason?: string;
}
