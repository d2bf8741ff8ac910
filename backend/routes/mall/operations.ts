import { type Backend, pageOf } from '../../answers';
import { cardOf } from '../../seed/mall/cards';
import { sum } from '../../seed/money';
import { nextId } from '../../world';
import { countLikes, isPost, kindOf, notify } from '../content/community';

/** Views, favourites and likes of items and posts. */
export function operationRoutes({ answer, answerUser, world }: Backend) {
  answerUser('GET /api/item/content/up/page-UP-item', ({ account, payload }) => {
    const rows = account.operations.flatMap(({ id, targetId, targetType, opType, updatedAt }) => {
      const item = world.items.find(each => each.id === targetId);
      if (targetType !== 'ITEM' || opType !== payload.opType || !item) return [];
      return { ...cardOf(world, item), id, shopItemId: item.id, isItemDelete: item.isItemDelete, updatedAt };
    });
    return pageOf(rows, payload);
  });
  answer('GET /api/item/content/up/list-is-op', ({ account, payload }) => {
    const types = [payload.targetType].flat().map(kindOf);
    return [payload.targetId]
      .flat()
      .map(Number)
      .map(targetId => ({
        targetId,
        operated:
          account?.operations
            .filter(each => each.targetId === targetId && types.includes(each.targetType))
            .map(({ opType }) => opType) ?? [],
      }));
  });

  answerUser('POST /api/item/content/up/create', ({ account, payload }) => {
    const { opType } = payload;
    const [targetId, targetType] = [Number(payload.targetId), kindOf(payload.targetType)];
    const others = account.operations.filter(
      each => each.targetId !== targetId || each.targetType !== targetType || each.opType !== opType,
    );
    const post = isPost(targetType) && world.posts.find(({ id }) => id === targetId);
    const isFirst = others.length === account.operations.length;
    if (post && isFirst && opType === 'LIKE') notify(world, post.createdBy.id, account, 'like', post);
    // Viewing an item again moves it to the top of the history.
    const operation = { ...payload, targetId, targetType, id: nextId(world), updatedAt: Date.now() };
    account.operations = [operation, ...others];
    return true;
  });
  answerUser(
    ['POST /api/item/content/up/cancel', 'POST /api/item/content/up/batch-cancel'],
    ({ account, payload: { id = [], targetId = [], targetType, opType } }) => {
      const [ids, targets] = [[id].flat().map(Number), targetId.map(Number)];
      account.operations = account.operations.filter(
        each =>
          each.targetType !== kindOf(targetType) ||
          each.opType !== opType ||
          !(ids.includes(each.id) || targets.includes(each.targetId)),
      );
      return true;
    },
  );
  answerUser('GET /api/item/content/up/personal-statistics', ({ account }) => {
    const posts = world.posts.filter(({ createdBy }) => createdBy.id === account.user.id);
    return { articleLikedCount: sum(posts.map(post => countLikes(world, post))) };
  });
}
