import type { Id, QueryParams, QueryValue } from './query';

/** What a level asks for: one condition, or two that are joined. */
export interface LevelCondition {
  /** `code` is "MAX_AMOUNT", "TRADE_TIMES", "SUM_AMOUNT" or "SUM_EXPERIENCE". */
  left?: { name?: string; code?: string };
  right?: { value?: number };
  /** What the member has minus what the level needs: below zero while something is missing. */
  difference?: number | null;
  head?: LevelCondition;
  tail?: LevelCondition;
}

export interface Level {
  id: number;
  levelName?: string;
  levelDesc?: string;
  /** Its place in the order of the levels. */
  weight?: number;
  levelTemplate?: { id?: number };
  upCondition?: LevelCondition;
}

export interface LevelQuery {
  levelTemplateId: QueryValue<Id>;
  levelStatusDict?: QueryValue<string>;
  queryParams: QueryParams;
}

/** The level addresses write the owner's type in mixed case. */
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
  /** The level shown. */
  levelId: Id;
}

export interface LevelDifference {
  nextLevel?: { levelName?: string };
  nextLevelDifference?: LevelCondition;
}

export interface BenefitQuery {
  retailFormatId?: Id;
  /** A level for "LEVEL", the member for "PAID_SERVICE". */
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
  /** Days ahead. */
  offsetDay: number;
}

export interface PointRecordQuery {
  /** Points earned or spent. */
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

/** Asks for the SMS code that a new points password needs. */
export interface PointPasswordSms {
  noticeToken: '';
  noticeType: 'SMS';
  /** Mobile number. */
  receiver: string;
  /** Dialling code. */
  mobilePrefix?: string;
}

/** Passwords travel as digests. */
export interface PointPasswordChange {
  receiver: string;
  /** From the SMS. */
  verifyCode: string;
  newPassword: string;
  confirm: string;
}

export interface PointPasswordCheck {
  memberId?: number;
  /** The digest. */
  secret: string;
  channelCode: 'APP';
}

export interface MemberIdentities {
  res?: { benefitOpenInfoList?: { benefitCode?: string }[] }[];
}

export interface PointAccount {
  pointTypeId?: number;
  totalAmt?: number;
  /** What can be spent now. */
  availableAmt?: number;
  /** Held by orders that aren't paid yet. */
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

/** Points for a flight that brought none. */
export interface PointClaimRequest {
  userMobile: string;
  smsCode: string;
  ticketNumber: string;
}

export interface PointClaimSms {
  noticeToken: '';
  noticeType: 'SMS';
  userMobile: string;
  /** Dialling code. */
  mobilePrefix?: string;
}

export interface PointClaim {
  ticketNumber: string;
  bizType?: 'CONSUME_POINT' | 'FLIGHT_POINT';
  status?: 'INIT' | 'PROCESSING' | 'CANCEL' | 'SUCCESS' | 'FAILED';
  dptrAirportName?: string;
  arrAirportName?: string;
  /** Of the flight, in milliseconds. */
  ticketDate?: number;
  segmentNo?: string;
  bookingCabin?: string;
  expectedDistributeAmt?: number;
  /** In milliseconds. */
  createdAt?: number;
  /** Why it failed. */
  reason?: string;
}
