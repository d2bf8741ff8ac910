// biome-ignore-all format: a table reads best with a line for each address
import { post } from './endpoint';
import type { SignUp, SignUpCampaign, SignUpField, SignUpPages, SignUpPlay, SignUpRecord, SignUpValidation } from './types/sign-up';

// Campaigns in which members recruit friends.
export const fetchCampaignInfo = post('/api/marketing/web/play/detail', 'readOnly').body<{ id: string }, SignUpCampaign | undefined>();
export const fetchFormInfo = post('/api/marketing/web/play/form/detail', 'readOnly').body<{ playInstanceId: string; formGroup: 'SIGN_UP' }, { signUpFormInfo?: SignUpField[] }>();
export const getShareCode = post('/api/marketing/web/play/shareLink', 'readOnly').body<SignUpPlay, { result?: string }>({ quiet: true });
export const validateCampaign = post('/api/marketing/web/play/validate', 'readOnly').body<SignUpValidation>({ quiet: 'caller' });
export const joinCampaign = post('/api/marketing/web/play/recruitSignUp').body<SignUp>();

// List of people who signed up. The member who invited them approves or rejects them.
export const fetchSignupList = post('/api/marketing/web/interactive/recruitSignUp/record/paging', 'readOnly').body<SignUpPages, { data?: SignUpRecord[]; total?: number }>();
export const fetchInviteList = post('/api/marketing/web/interactive/recruitSignUp/record/bind/paging', 'readOnly').body<SignUpPages, { data?: SignUpRecord[]; total?: number }>();
export const fetchInviteCount = post('/api/marketing/web/interactive/recruitSignUp/record/bind/count', 'readOnly').body<{ playInstanceId: string }, { value?: number }>();
export const verifyPass = post('/api/marketing/web/interactive/recruitSignUp/verify/pass').body<{ value: number }>();
export const verifyReject = post('/api/marketing/web/interactive/recruitSignUp/verify/reject').body<{ value: number }>();
