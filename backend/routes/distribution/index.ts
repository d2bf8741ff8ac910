import { type Backend, pageOf } from '../../answers';
import { CONFIG } from '../../seed/distribution';
import { rewardOf } from '../../seed/distribution/rewards';
import { bilingual } from '../../seed/flights/bilingual';
import { cardOf } from '../../seed/mall/cards';
import { aggregate, findItems } from '../../seed/mall/facets';
import { distributorRoutes } from './distributors';

export function distributionRoutes(backend: Backend) {
  const { answer, answerUser, world } = backend;
  distributorRoutes(backend);
  answer('GET /api/distribute/config/detail', () => CONFIG);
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

  answerUser('POST /api/distribute/item/search', ({ payload, account }) => {
    const found = findItems(world, payload);
    const { data, total } = pageOf(found, payload);
    const rows = data.map(item => {
      const { reward, rewardType } = rewardOf(item);
      return {
        ...cardOf(world, item),
        distributionReward: reward,
        distributionRewardType: rewardType,
        inDistributionVirtualShop: account.recommended.includes(item.id),
      };
    });
    return { data: rows, total, ...(payload.fetchAggregation && aggregate(found)) };
  });
  answerUser('POST /api/distribute/shopItem/add/:itemId', ({ payload, account }) => {
    account.recommended = [...new Set([Number(payload.itemId), ...account.recommended])];
    return true;
  });
  answerUser('POST /api/distribute/shopItem/remove/:itemId', ({ payload, account }) => {
    account.recommended = account.recommended.filter(id => id !== Number(payload.itemId));
    return true;
  });
  answerUser('POST /api/distribute/shopItem/commission/:shopSkuId', () =>
    bilingual(
      { advertisement: '{name}推荐：{itemName}' },
      { advertisement: '{name} recommends: {itemName}' },
    ),
  );
}
