import { postApiCouponWebCouponQueryMemberCouponInfo } from './coupon';
import {
  postApiMemberWebLevelAvailableExperienceFind,
  postApiMemberWebLevelBenefitQuery,
  postApiMemberWebLevelDifferenceQuery,
  postApiMemberWebLevelPaging,
} from './member';
import type { Id } from './types/query';

/** Number of the user's coupons per status. */
export const getCouponStats = postApiCouponWebCouponQueryMemberCouponInfo;

/** Benefits of a member level. */
export const getRightsListByLevel = ({ retailFormatId = 1, ownerId }: { retailFormatId?: Id; ownerId: Id }) =>
  postApiMemberWebLevelBenefitQuery({ retailFormatId, ownerId, ownerTypeDict: 'LEVEL' });

interface Growth {
  /** Member id. */
  ownerId: Id;
  levelTemplateId: Id;
  retailFormatId?: Id;
}

export const getMemberGrowthValue = ({ ownerId, levelTemplateId, retailFormatId }: Growth) =>
  postApiMemberWebLevelAvailableExperienceFind({
    ownerType: 'Member',
    ownerId,
    retailFormatId,
    levelTemplateId,
  });

interface Climb {
  /** Member id. */
  ownerId: Id;
  levelTemplateId?: Id;
  /** Current level. */
  currentId?: Id;
}

/** Returns what is missing for the next level. */
export const getLevelUpTaskList = ({ ownerId, levelTemplateId = 126001, currentId = 116001 }: Climb) =>
  postApiMemberWebLevelDifferenceQuery({
    ownerType: 'Member',
    ownerId,
    levelId: currentId,
    levelTemplateId,
  });

/** Levels of a template, the oldest first. */
export const getLevelList = ({ levelTemplateId }: { levelTemplateId: Id }) =>
  postApiMemberWebLevelPaging({
    levelTemplateId: { value: levelTemplateId },
    levelStatusDict: { value: 'ENABLED' },
    queryParams: {
      order: { field: 'createdAt', fields: ['createdAt', 'id'], asc: true },
      page: { no: 1, size: 20 },
    },
  });
