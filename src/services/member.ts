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
  PointAccount,
  PointClaim,
  PointClaimRequest,
  PointClaimSms,
  PointPasswordChange,
  PointPasswordCheck,
  PointPasswordSms,
  PointRecord,
  PointRecordQuery,
  PointTransaction,
} from './types/member';
import type { Id, PageQuery, Paging } from './types/query';

// Number of visitors of the special flight products.
export const postApiCampaignAccess = post('/api/member/campaign/access', 'readOnly').body<object, { todayPeople?: number; totalPeople?: number }>();

/**
 * `wordsOf` splits at capitals, so `pagingBenefitRelation` gives `paging`, `benefit` and
 * `relation`, and the first marks a question.
 */
export const postApiMemberBenefitRelationPagingBenefitRelation = post('/api/member/benefit/relation/pagingBenefitRelation', 'readOnly').body();
export const postApiMemberWebLevelAvailableExperienceFind = post('/api/member/web/level/available/experience/find', 'readOnly').body<ExperienceQuery, Experience>();
export const postApiMemberWebLevelBenefitQuery = post('/api/member/web/level/benefit/query', 'readOnly').body<BenefitQuery, Benefit[]>();
export const postApiMemberWebLevelDifferenceQuery = post('/api/member/web/level/difference/query', 'readOnly').body<LevelDifferenceQuery, LevelDifference>();
/**
 * Answers with one page. `getLevelList` asks for page 1 with 20 entries, so further levels would
 * need another request.
 */
export const postApiMemberWebLevelPaging = post('/api/member/web/level/paging', 'readOnly').body<LevelQuery, Paging<Level>>();
export const postApiMemberWebPointAccountQuery = post('/api/member/web/point/account/query', 'readOnly').body<{ pointTypeId: number }, PointAccount>();
/**
 * The answer is a bare number, not a record. Where the form of an address is "number", `readForm`
 * turns an object into undefined, so a body without a payload isn't taken for a count.
 */
export const postApiMemberWebPointExpiringPointQuery = post('/api/member/web/point/expiring/point/query', 'readOnly').body<ExpiringPointQuery, number>();
/**
 * The outcome is in `res`, which may be missing. That the promise resolves doesn't yet say that
 * the password is right.
 */
export const postApiMemberWebPointPassCheckPaymentSecret = post('/api/member/web/point/pass/checkPaymentSecret', 'readOnly').body<PointPasswordCheck, { res?: boolean }>();
/**
 * No word of this address asks for something, so `isRepeatable` is false and `mayChange` is true.
 */
export const postApiMemberWebPointPasswordChange = post('/api/member/web/point/password/change').body<PointPasswordChange, boolean>();
/**
 * Marked as repeatable but not as read-only, since it sends a message. The address alone wouldn't
 * tell: `isRepeatable` finds no asking word in it and returns false.
 */
export const postApiMemberWebPointPasswordChangeSmsCodeSend = post('/api/member/web/point/password-change-sms-code/send', 'repeatable').body<PointPasswordSms, { res?: boolean }>();
/**
 * Files a claim, so it has no mark: `retro` and `apply` ask for nothing, and a second POST counts
 * as harmful.
 */
export const postApiMemberWebPointRetroApply = post('/api/member/web/point/retro/apply').body<PointClaimRequest, boolean>();
export const postApiMemberWebPointRetroList = post('/api/member/web/point/retro/list', 'readOnly').body<PageQuery, Paging<PointClaim>>();
export const postApiMemberWebPointRetroSendSmsCode = post('/api/member/web/point/retro/send-sms-code', 'repeatable').body<PointClaimSms, { res?: boolean }>();
export const postApiMemberWebPointTransDetailPaging = post('/api/member/web/point/trans/detail/paging', 'readOnly').body<PointRecordQuery, Paging<PointRecord>>();
export const postApiMemberWebPointTransPaging = post('/api/member/web/point/trans/paging', 'readOnly').body<PageQuery & { pointTypeId: number }, Paging<PointTransaction>>();
export const postApiMemberWebProfileCancel = post('/api/member/web/profile/cancel').none();
export const postApiMemberWebProfileFindByCode = post('/api/member/web/profile/findByCode', 'readOnly').body();
export const postApiMemberWebProfileFindByMobile = post('/api/member/web/profile/findByMobile', 'readOnly').body();
export const postApiMemberWebProfileGet = post('/api/member/web/profile/get', 'readOnly').none<MemberProfile>();
/**
 * Despite its name it queries the member's identities. With `quiet` a failure shows no toast, but
 * the promise still rejects, so the caller has to handle that.
 */
export const postApiMemberWebProfileGetAllBenefitCode = post('/api/member/web/profile/queryMemberIdentity', 'readOnly').none<MemberIdentities>({ payload: {}, quiet: true });
export const postApiMemberWebProfilePaging = post('/api/member/web/profile/paging', 'readOnly').body();
export const postApiMemberWebProfilePaidFindById = post('/api/member/web/profile/paid/findById', 'readOnly').body();
/**
 * The type admits no status but 'ENABLED'. `id` is optional, so check it before using it for
 * another request.
 */
export const postApiMemberWebProfilePaidQuery = post('/api/member/web/profile/paid/query', 'readOnly').body<{ paidServiceStatusDict: 'ENABLED'; retailFormatId: Id }, { id?: number }>();
/**
 * `update` isn't among the asking words, so this POST counts both as not repeatable and as a
 * change to what screens show.
 */
export const postApiMemberWebProfileUpdate = post('/api/member/web/profile/update').body();
