/*
 * Gives the screens for points their requests, built on the endpoints in `member`. The functions
 * add what callers shouldn't have to know, such as the owner type, the point type and the nesting
 * of the page and order, while plain aliases pass their argument through unchanged. Nothing is
 * stored between calls; they share only the constant `pointTypeId`.
 */
import {
  postApiMemberWebPointAccountQuery,
  postApiMemberWebPointExpiringPointQuery,
  postApiMemberWebPointPassCheckPaymentSecret,
  postApiMemberWebPointPasswordChange,
  postApiMemberWebPointPasswordChangeSmsCodeSend,
  postApiMemberWebPointRetroApply,
  postApiMemberWebPointRetroList,
  postApiMemberWebPointRetroSendSmsCode,
  postApiMemberWebPointTransDetailPaging,
  postApiMemberWebPointTransPaging,
} from './member';
import type { CurrentUser } from './types/account';
import type { Id, PageQuery } from './types/query';

/** Sends the SMS code for changing the points password. */
export const sendSms = ({ mobile = '', prefix }: CurrentUser) =>
  postApiMemberWebPointPasswordChangeSmsCodeSend({
    noticeToken: '',
    noticeType: 'SMS',
    receiver: mobile,
    mobilePrefix: prefix,
  });

/** The password is sent as an MD5 hash. */
export const resetPassword = postApiMemberWebPointPasswordChange;
/**
 * An alias adds nothing, so the caller has to pass the password already hashed.
 */
export const checkPassword = postApiMemberWebPointPassCheckPaymentSecret;

/** Type of the app's points. */
const pointTypeId = 1;

export const getMemberPointAccount = () => postApiMemberWebPointAccountQuery({ pointTypeId });

/** Returns the number of points that expire within `day` days. */
export const getFrozenPointsInfo = ({ retailFormatId, day }: { retailFormatId?: Id; day: number }) =>
  postApiMemberWebPointExpiringPointQuery({
    ownerType: 'MEMBER',
    pointTypeId,
    retailFormatId,
    offsetDay: day,
  });
/**
 * `pointTypeId` comes after the spread, so it wins over a field of that name in `page`.
 */
export const getPointPaging = (page: PageQuery) => postApiMemberWebPointTransPaging({ ...page, pointTypeId });

interface Movements extends PageQuery {
  /** "UP" for earned points, "DOWN" for spent ones. */
  type: 'UP' | 'DOWN';
  ownerId: Id;
  retailFormatId?: Id;
  /**
   * Left out, it falls back to the app's own point type, 1.
   */
  pointTypeId?: Id;
}

/**
 * The parameter is renamed to `typeOfAccount` because `pointTypeId = pointTypeId` would refer to
 * itself and throw, not reach the constant outside. Without a page it asks for the first 10
 * entries, newest first.
 */
export const getPointMovements = ({
  type,
  ownerId,
  retailFormatId = 1,
  pointTypeId: typeOfAccount = pointTypeId,
  pageNo = 1,
  pageSize = 10,
}: Movements) =>
  postApiMemberWebPointTransDetailPaging({
    operateTypeDict: { value: type },
    ownerType: { value: 'MEMBER' },
    ownerId: { value: ownerId },
    pointTypeId: { value: typeOfAccount },
    retailFormatId,
    queryParams: {
      page: { no: pageNo, size: pageSize },
      order: { field: 'createdAt', fields: ['createdAt'], asc: false },
    },
  });

/** Sends the SMS code for claiming missing points. */
export const sendClaimSms = ({ mobile = '', prefix }: CurrentUser) =>
  postApiMemberWebPointRetroSendSmsCode({
    noticeToken: '',
    noticeType: 'SMS',
    userMobile: mobile,
    mobilePrefix: prefix,
  });
/**
 * Goes with `sendClaimSms`, which requests the code for such a claim.
 */
export const pointRetroSubmit = postApiMemberWebPointRetroApply;
export const queryPointRetroRecord = postApiMemberWebPointRetroList;
