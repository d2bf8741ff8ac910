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

/** Sends the SMS code that a new password for paying by points needs. */
export const sendSms = ({ mobile = '', prefix }: CurrentUser) =>
  postApiMemberWebPointPasswordChangeSmsCodeSend({
    noticeToken: '',
    noticeType: 'SMS',
    receiver: mobile,
    mobilePrefix: prefix,
  });

/** Sets the password, of which only MD5 digests travel. */
export const resetPassword = postApiMemberWebPointPasswordChange;
export const checkPassword = postApiMemberWebPointPassCheckPaymentSecret;

/** The points type of this app. */
const pointTypeId = 1;

export const getMemberPointAccount = () => postApiMemberWebPointAccountQuery({ pointTypeId });

/** Points that expire within so many days. */
export const getFrozenPointsInfo = ({ retailFormatId, day }: { retailFormatId?: Id; day: number }) =>
  postApiMemberWebPointExpiringPointQuery({
    ownerType: 'MEMBER',
    pointTypeId,
    retailFormatId,
    offsetDay: day,
  });
export const getPointPaging = (page: PageQuery) => postApiMemberWebPointTransPaging({ ...page, pointTypeId });

interface Movements extends PageQuery {
  /** Earned or spent. */
  type: 'UP' | 'DOWN';
  ownerId: Id;
  retailFormatId?: Id;
  /** Of the member's account. */
  pointTypeId?: Id;
}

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

/** Sends the SMS code that a claim for missing points needs. */
export const sendClaimSms = ({ mobile = '', prefix }: CurrentUser) =>
  postApiMemberWebPointRetroSendSmsCode({
    noticeToken: '',
    noticeType: 'SMS',
    userMobile: mobile,
    mobilePrefix: prefix,
  });
export const pointRetroSubmit = postApiMemberWebPointRetroApply;
export const queryPointRetroRecord = postApiMemberWebPointRetroList;
