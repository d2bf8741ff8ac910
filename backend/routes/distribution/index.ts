/*
 * Registers the affiliate endpoints by handing one backend to five route groups, then adds the
 * programme's configuration and the inviter's figures itself. Those figures are worked out from
 * the account's invitations at request time, so no separate total has to be kept in step.
 */
import { type Backend, pageOf } from '../../answers';
import { CONFIG } from '../../seed/distribution';
import { distributorRoutes } from './distributors';
import { economyRoutes } from './economy';
import { merchantRoutes } from './merchants';
import { shopRoutes } from './shops';
import { withdrawalRoutes } from './withdrawals';

export function distributionRoutes(backend: Backend) {
  const { answer, answerUser } = backend;
  distributorRoutes(backend);
  shopRoutes(backend);
  economyRoutes(backend);
  withdrawalRoutes(backend);
  merchantRoutes(backend);
  answer('GET /api/distribute/config/detail', () => CONFIG);
  // A prize counts if its type is POINT, and an invitation without a prizeList adds nothing. Two
  // POINT prizes of 50 and 30 plus a prize of another type give 80.
  answerUser('GET /api/distribute/recruit/inviter/statistics', ({ account }) => ({
    inviteCount: account.invitations.length,
    invitePointReward: account.invitations
      .flatMap(({ prizeList = [] }) => prizeList)
      .reduce(
        (sum, { prizeType, prizeContent }) => sum + (prizeType === 'POINT' ? Number(prizeContent) : 0),
        0,
      ),
  }));
  answerUser('POST /api/distribute/recruit/inviter/invitation-record', ({ account, payload }) =>
    pageOf(account.invitations, payload),
  );
}
