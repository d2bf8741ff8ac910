import type { Backend } from '../../answers';
import { Refusal } from '../../refusal';
import { type BuyingGroup, groupStatusOf, toGroupRecord } from '../../seed/mall/groups';
import { promotionIdOf } from '../../seed/mall/promotions';

/** Group purchases. Visitors can see a group through its link. */
export function groupRoutes({ answer, world }: Backend) {
  function findGroup(id: number | string) {
    const group = world.groups.find(each => each.id === Number(id));
    if (!group) throw new Refusal('group.missing', '该团不存在', 'We couldn’t find this group');
    return group;
  }

  /** Whether the group is open and the user isn't in it. */
  const canJoin = (group: BuyingGroup, userId?: number) =>
    groupStatusOf(group) === 'PROCESS' && !group.members.some(({ id }) => id === userId);

  answer('POST /api/trade/market/group/processing-group/search', ({ payload, account }) =>
    world.groups
      .filter(
        group =>
          canJoin(group, account?.user.id) &&
          group.members.length > 0 &&
          promotionIdOf(group.itemId) === Number(payload.promotionId) &&
          group.skuId === Number(payload.shopSkuId),
      )
      .map(toGroupRecord),
  );
  answer('POST /api/trade/market/group/group-detail/search', ({ payload }) =>
    toGroupRecord(findGroup(payload.id)),
  );
  // Any group that the user can't join is reported as full, so that the app offers a new one.
  answer('POST /api/trade/market/group/group/is-succeed', ({ payload, account }) => ({
    value: !world.groups.some(group => group.id === Number(payload.id) && canJoin(group, account?.user.id)),
  }));
}
