// biome-ignore-all format: a table reads best with a line for each address
import { lowCode } from './brontal';
import { get, post } from './endpoint';
import type { InvitationRecord, InviterStatistics } from './types/distribution';
import type { CardPackageInfo, JointMemberCard, JointMemberRecord, PlusMemberCard, PlusMemberRecord, SoldierIdentityRecord } from './types/member-cards';
import type { ById, Id, PageQuery, Paging } from './types/query';

export const getPlusCardList = post('/api/member/web/plusMember/list', 'readOnly').body<{ channelId: number }, PlusMemberCard[]>();
/**
 * None of the words in `myPlusRecord` asks for something, so `isRepeatable` knows this address
 * from `QUESTIONS`. The rule for words alone would take the POST for one that creates something.
 */
export const getMyPlusRecord = post('/api/member/web/plusMember/myPlusRecord', 'readOnly').none<Partial<PlusMemberRecord>[]>({ payload: {} });
export const getPlusCardDetail = post('/api/member/web/plusMember/detail', 'readOnly').body<ById, PlusMemberCard | undefined>();
export const getMemberCardPackageInfo = post('/api/member/web/profile/getMemberCardPackageInfo', 'readOnly').none<CardPackageInfo>();
/**
 * The answer may be missing, and so may each field of a record that does come. Callers need a
 * fallback for both.
 */
export const getJointMemberRecordDetail = post('/api/member/web/jointMember/recordDetail', 'readOnly').body<ById, Partial<JointMemberRecord> | undefined>();
export const getPlusMemberRecordDetail = post('/api/member/web/plusMember/recordDetail', 'readOnly').body<ById, Partial<PlusMemberRecord> | undefined>();
export const getSoldierIdentityRecordDetail = post('/api/member/web/soldierIdentity/recordDetail', 'readOnly').none<SoldierIdentityRecord | undefined>();
export const fetchJointMemberCardList = post('/api/member/web/jointMember/cardList', 'readOnly').none<JointMemberCard[]>({ payload: {} });
/**
 * Being a GET, it counts as repeatable and as changing nothing before any word of the address is
 * looked at.
 */
export const getInviterInfo = get('/api/distribute/recruit/inviter/statistics').none<InviterStatistics>();
/**
 * Another address that `QUESTIONS` has to list: neither `invitation` nor `record` is among the
 * words that ask. Renaming the path here without changing the pattern would make `mayChange`
 * answer true.
 */
export const getInviteRecord = post('/api/distribute/recruit/inviter/invitation-record', 'readOnly').body<PageQuery, Paging<InvitationRecord>>();

/** The item with which the mall sells the paid membership. */
export const getItemInfo = lowCode('/api/brontal/func/bbc_item_RenderItemByPaidServicePeriodCodeFunc', 'readOnly')<{ id: Id; retailFormatId: 1 }, { item?: { id: number }; shop?: { id: number } }>();
