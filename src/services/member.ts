// biome-ignore-all format: a table reads best with a line for each address
import { post } from './endpoint';
import type { MemberProfile } from './types/account';
import type {
  Benefit,
  BenefitQuery,
  Experience,
  ExperienceQuery,
  ExpiringPointQuery,
  Level,
  LevelDifference,
  LevelDifferenceQuery,
  LevelQuery,
  MemberIdentities,
  PointRecord,
  PointRecordQuery,
} from './types/member';
import type { Id, Paging } from './types/query';

export const postApiMemberBenefitRelationPagingBenefitRelation = post.body('/api/member/benefit/relation/pagingBenefitRelation');
export const postApiMemberWebLevelAvailableExperienceFind = post.body<ExperienceQuery, Experience>('/api/member/web/level/available/experience/find');
export const postApiMemberWebLevelBenefitQuery = post.body<BenefitQuery, Benefit[]>('/api/member/web/level/benefit/query');
export const postApiMemberWebLevelDifferenceQuery = post.body<LevelDifferenceQuery, LevelDifference>('/api/member/web/level/difference/query');
export const postApiMemberWebLevelPaging = post.body<LevelQuery, Paging<Level>>('/api/member/web/level/paging');
export const postApiMemberWebPointExpiringPointQuery = post.body<ExpiringPointQuery, number>('/api/member/web/point/expiring/point/query');
export const postApiMemberWebPointTransDetailPaging = post.body<PointRecordQuery, Paging<PointRecord>>('/api/member/web/point/trans/detail/paging');
export const postApiMemberWebPointTransPaging = post.body('/api/member/web/point/trans/paging');
export const postApiMemberWebProfileCancel = post.none('/api/member/web/profile/cancel');
export const postApiMemberWebProfileFindByCode = post.body('/api/member/web/profile/findByCode');
export const postApiMemberWebProfileFindByMobile = post.body('/api/member/web/profile/findByMobile');
export const postApiMemberWebProfileGet = post.none<MemberProfile>('/api/member/web/profile/get');
export const postApiMemberWebProfileGetAllBenefitCode = post.none<MemberIdentities>('/api/member/web/profile/queryMemberIdentity', { payload: {}, quiet: true });
export const postApiMemberWebProfilePaging = post.body('/api/member/web/profile/paging');
export const postApiMemberWebProfilePaidFindById = post.body('/api/member/web/profile/paid/findById');
export const postApiMemberWebProfilePaidQuery = post.body<{ paidServiceStatusDict: 'ENABLED'; retailFormatId: Id }, { id?: number }>('/api/member/web/profile/paid/query');
export const postApiMemberWebProfileUpdate = post.body('/api/member/web/profile/update');
