// biome-ignore-all format: a table reads best with a line for each address
import { post } from './endpoint';
import type { MemberVerifyPayload, MemberVerifyResult, SoldierIdentityPayload } from './types/certification';

export const postApiMemberVerifyBySmsCode = post('/api/member/web/verify/verifyAliPay').body<MemberVerifyPayload, MemberVerifyResult>();
export const postApiMemberVerifyByBankCode = post('/api/member/web/verify/verifyUnionPay').body<MemberVerifyPayload, MemberVerifyResult>();
export const postApiMemberVerifyInvite = post('/api/distribute/verify/verifyAliPay').body<MemberVerifyPayload, MemberVerifyResult>();
export const postApiMemberVerifyByBankCodeInvite = post('/api/distribute/verify/verifyUnionPay').body<MemberVerifyPayload, MemberVerifyResult>();
export const postApiMemberVerifyResult = post('/api/member/web/verify/get', 'readOnly').none<MemberVerifyResult | undefined>();
export const postApiMemberVerifySendSms = post('/api/member/web/verify/verify-send-sms-code', 'repeatable').body<{ userMobile: string }>();

/** Identity of veterans and their families. `needVerify` tells whether members can apply for it. */
export const searchConfigure = post('/api/member/web/soldierIdentity/config', 'readOnly').none<{ needVerify?: boolean }>({ payload: {} });
export const memberVerifyCode = post('/api/member/web/soldierIdentity/identity-send-sms-code', 'repeatable').body<{ userMobile: string }>();
export const verifyAliPay = post('/api/member/web/soldierIdentity/identity-by-sms-code').body<SoldierIdentityPayload>();
