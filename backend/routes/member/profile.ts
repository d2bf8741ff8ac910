import type { Backend } from '../../answers';
import { reviewVeteran } from '../../seed/member/certification';
import { benefitsOf, levelFor } from '../../seed/member/levels';
import { settleClaims } from '../../seed/member/points';

export function profileRoutes({ answer }: Backend) {
  answer('POST /api/member/web/profile/get', ({ account }) => {
    if (!account) return {};
    reviewVeteran(account);
    settleClaims(account);
    const level = levelFor(account.experience);
    return { ...account.member, levelList: [{ ...level, levelStatusDict: 'ENABLED' }] };
  });
  answer('POST /api/member/web/profile/queryMemberIdentity', ({ account }) => ({
    res: account ? [{ benefitOpenInfoList: benefitsOf(levelFor(account.experience)) }] : [],
  }));
  answer('POST /api/member/web/profile/paid/query', () => ({ id: 117001 }));
}
