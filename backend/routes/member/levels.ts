import { type Backend, pageOf } from '../../answers';
import { benefitsOf, LEVELS, levelFor, PAID_BENEFITS } from '../../seed/member/levels';

const nextLevel = (experience: number) =>
  LEVELS.find(({ upCondition }) => (upCondition?.right?.value ?? 0) > experience);

export function levelRoutes({ answer }: Backend) {
  answer('POST /api/member/web/level/paging', ({ payload }) =>
    pageOf(payload.queryParams?.order?.asc === false ? LEVELS.toReversed() : LEVELS, payload),
  );
  answer('POST /api/member/web/level/available/experience/find', ({ account }) => {
    const { experience: currentExp = 0 } = account ?? {};
    const next = nextLevel(currentExp);
    return { currentExp, nextLevel: next && { upCondition: { tail: next.upCondition } } };
  });
  answer('POST /api/member/web/level/difference/query', ({ account, payload }) => {
    const { experience = 0 } = account ?? {};
    const next = LEVELS.find(({ id }) => id === Number(payload.levelId)) ?? nextLevel(experience);
    if (!next) return {};
    const { levelName, upCondition } = next;
    const difference = experience - (upCondition?.right?.value ?? 0);
    return { nextLevel: { levelName }, nextLevelDifference: { ...upCondition, difference } };
  });
  answer('POST /api/member/web/level/benefit/query', ({ account, payload: { ownerTypeDict, ownerId } }) => {
    if (ownerTypeDict === 'PAID_SERVICE') return PAID_BENEFITS;
    const level = LEVELS.find(({ id }) => id === Number(ownerId));
    const isOwn = !!account && level === levelFor(account.experience);
    // For their own level, members also see the benefits of their paid membership.
    return [...new Set([...benefitsOf(level), ...(isOwn && account.member.isPaid ? PAID_BENEFITS : [])])];
  });
}
