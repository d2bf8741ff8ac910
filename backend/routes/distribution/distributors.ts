import type { Backend } from '../../answers';
import { Refusal } from '../../refusal';
import { LEVELS } from '../../seed/distribution/distributors';
import { earningsOf } from './earnings';

/** Applications and levels of distributors. */
export function distributorRoutes({ answer, answerUser, world }: Backend) {
  answer('GET /api/distribute/config/detail-all', () => world.recruitment);
  answer('GET /api/distribute/distributor/detail', ({ account }) => {
    if (!account?.distributor.id) return account?.distributor ?? {};
    const orders = new Set(
      earningsOf(world, account)
        .filter(({ level, settledAt }) => level === 1 && settledAt)
        .map(({ sale }) => sale.orderId),
    );
    const level = LEVELS.findLast(({ from }) => orders.size >= from);
    return { ...account.distributor, levelId: level?.id };
  });

  answerUser('POST /api/distribute/apply/create', ({ account, payload }) => {
    const { status } = account.distributor;
    if (status === 'AUDITING') {
      throw new Refusal(
        'distribute.apply.auditing',
        '您的申请正在审核中，请勿重复提交',
        'We’re already reviewing your application',
      );
    }
    if (account.distributor.id) {
      throw new Refusal('distribute.apply.distributor', '您已是分销员', 'You’re already an affiliate');
    }
    const { parentId, isRepeat: _, ...applicant } = payload;
    account.distributor = { status: 'AUDITING', applyRecord: { distributor: applicant } };
    account.appliedAt = Date.now();
    // A second application keeps the inviter of the first one.
    if (parentId) account.inviterId = Number(parentId);
    return true;
  });
  answerUser(
    'GET /api/distribute/apply/query-latest-record',
    ({ account }) => account.distributor.applyRecord ?? {},
  );

  answerUser('GET /api/distribute/level/detail/:id', ({ payload }) => {
    const level = LEVELS.find(({ id }) => id === Number(payload.id));
    if (!level) throw new Refusal('distribute.level.missing', '等级不存在', 'We couldn’t find this level');
    return level;
  });
}
