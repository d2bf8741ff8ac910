import type { Backend } from '../../answers';
import { Refusal } from '../../refusal';
import { groupStatusOf, toGroupRecord } from '../../seed/mall/groups';
import { promotionIdOf } from '../../seed/mall/promotions';

/** Buyers who get a lower price together. Who has the link sees a group without a login. */
export function groupRoutes({ answer, world }: Backend) {
  function findGroup(id: number | string) {
    const group = world.groups.find(each => each.id === Number(id));
    if (!group) throw new Refusal('group.missing', '该团不存在', 'We couldn’t find this group');
    return group;
  }

  /** Nobody joins a group twice. */
  answer('POST /api/trade/market/group/processing-group/search', ({ payload, account }) =>
    world.groups
      .filter(
        group =>
          groupStatusOf(group) === 'PROCESS' &&
          group.members.length > 0 &&
          !group.members.some(({ id }) => id === account?.user.id) &&
          promotionIdOf(group.itemId) === Number(payload.promotionId) &&
          group.skuId === Number(payload.shopSkuId),
      )
      .map(toGroupRecord),
  );
  answer('POST /api/trade/market/group/group-detail/search', ({ payload }) =>
    toGroupRecord(findGroup(payload.id)),
  );
  answer('POST /api/trade/market/group/group/is-succeed', ({ payload }) => ({
    value: groupStatusOf(findGroup(payload.id)) === 'SUCCESS',
  }));
}
