// biome-ignore-all format: a table reads best with a line for each address
import { post } from './endpoint';
import type { BankCardRecruitmentRequest, RecruitmentReply, RecruitmentRequest } from './types/recruitment';

export const postApiRecruitmentSendSms = post('/api/member/web/recruit/verify-send-sms-code', 'repeatable').body<{ mobile: string }>();
export const postApiRecruitment = post('/api/member/web/recruit/register-and-verify').body<RecruitmentRequest, RecruitmentReply>();
export const postApiRecruitmentByPay = post('/api/member/web/recruit/verifyUnionPay').body<BankCardRecruitmentRequest, RecruitmentReply>();
