import {
  postApiMemberWebPointPassCheckPaymentSecret,
  postApiMemberWebPointPasswordChange,
  postApiMemberWebPointPasswordChangeSmsCodeSend,
} from './member';
import type { CurrentUser } from './types/account';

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
