import { postApiCouponWebCouponQueryMemberCouponInfo } from './coupon';
import {
  postApiMemberWebLevelAvailableExperienceFind,
  postApiMemberWebLevelBenefitQuery,
  postApiMemberWebLevelDifferenceQuery,
  postApiMemberWebLevelPaging,
} from './member';
import type { Id } from './types/query';

/** How many coupons the owner has, by what can be done with them. */
export const getCouponStats = postApiCouponWebCouponQueryMemberCouponInfo;

/** What a level offers. */
export const getRightsListByLevel = ({ retailFormatId = 1, ownerId }: { retailFormatId?: Id; ownerId: Id }) =>
  postApiMemberWebLevelBenefitQuery({ retailFormatId, ownerId, ownerTypeDict: 'LEVEL' });

interface Growth {
  /** The member. */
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
  /** The member. */
  ownerId: Id;
  levelTemplateId?: Id;
  /** The level that the member has. */
  currentId?: Id;
}

/** What the member misses for the next level. */
export const getLevelUpTaskList = ({ ownerId, levelTemplateId = 126001, currentId = 116001 }: Climb) =>
  postApiMemberWebLevelDifferenceQuery({
    ownerType: 'Member',
    ownerId,
    levelId: currentId,
    levelTemplateId,
  });

/** The levels of a template, the oldest first. */
export const getLevelList = ({ levelTemplateId }: { levelTemplateId: Id }) =>
  postApiMemberWebLevelPaging({
    levelTemplateId: { value: levelTemplateId },
    levelStatusDict: { value: 'ENABLED' },
    queryParams: {
      order: { field: 'createdAt', fields: ['createdAt', 'id'], asc: true },
      page: { no: 1, size: 20 },
    },
  });
