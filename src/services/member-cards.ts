// biome-ignore-all format: a table reads best with a line for each address
import { post } from './endpoint';
import type { CardPackageInfo, JointMemberRecord, PlusMemberCard, PlusMemberRecord, SoldierIdentityRecord } from './types/member-cards';
import type { ById } from './types/query';

export const getPlusCardList = post('/api/member/web/plusMember/list').body<{ channelId: number }, PlusMemberCard[]>();
export const getMyPlusRecord = post('/api/member/web/plusMember/myPlusRecord').none<Partial<PlusMemberRecord>[] | undefined>();
export const getPlusCardDetail = post('/api/member/web/plusMember/detail').body<ById, PlusMemberCard | undefined>();
export const getMemberCardPackageInfo = post('/api/member/web/profile/getMemberCardPackageInfo').none<CardPackageInfo>();
export const getJointMemberRecordDetail = post('/api/member/web/jointMember/recordDetail').body<ById, Partial<JointMemberRecord> | undefined>();
export const getPlusMemberRecordDetail = post('/api/member/web/plusMember/recordDetail').body<ById, Partial<PlusMemberRecord> | undefined>();
export const getSoldierIdentityRecordDetail = post('/api/member/web/soldierIdentity/recordDetail').none<SoldierIdentityRecord | undefined>();
