import type { Backend } from '../../answers';
import { runningCards, veteranCard } from '../../seed/member/cards';
import { reviewVeteran } from '../../seed/member/certification';
import { levelFor } from '../../seed/member/levels';
import { settleClaims } from '../../seed/member/points';
import { rightsOf } from '../../seed/member/rights';

export function profileRoutes({ answer }: Backend) {
  answer('POST /api/member/web/profile/get', ({ account }) => {
    if (!account) return {};
    reviewVeteran(account);
    settleClaims(account);
    const level = levelFor(account.experience);
    const { memberSoldierIdentityDO } = account.member;
    const { soldierIdentityConfig } = veteranCard(account) ?? {};
    return {
      ...account.member,
      memberSoldierIdentityDO: { ...memberSoldierIdentityDO, soldierIdentityConfig },
      plusMemberRecordList: runningCards(account.member),
      levelList: [{ ...level, levelStatusDict: 'ENABLED' }],
    };
  });
  answer('POST /api/member/web/profile/queryMemberIdentity', ({ account }) => ({
    res: account ? rightsOf(account).map(benefitOpenInfoList => ({ benefitOpenInfoList })) : [],
  }));
  answer('POST /api/member/web/profile/paid/query', () => ({ id: 117001 }));
}
