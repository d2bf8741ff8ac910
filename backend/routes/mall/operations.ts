import { type Backend, pageOf } from '../../answers';
import { cardOf } from '../../seed/mall/cards';
import { nextId } from '../../world';

/** What users did with items and posts: viewed, saved, liked. */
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
    // Posts are articles that users wrote.
    const types = [payload.targetType]
      .flat()
      .flatMap(type => (type === 'ARTICLE' ? [type, 'UGC_ARTICLE'] : type));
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

  answerUser('POST /api/item/content/up/create', ({ account, payload: operation }) => {
    const targetId = Number(operation.targetId);
    const others = account.operations.filter(
      each =>
        each.targetId !== targetId ||
        each.targetType !== operation.targetType ||
        each.opType !== operation.opType,
    );
    // Who looks at an item again finds it once in the history, at the top.
    account.operations = [{ ...operation, targetId, id: nextId(world), updatedAt: Date.now() }, ...others];
    return true;
  });
  answerUser(
    ['POST /api/item/content/up/cancel', 'POST /api/item/content/up/batch-cancel'],
    ({ account, payload: { id = [], targetId = [], targetType, opType } }) => {
      const [ids, targets] = [[id].flat().map(Number), targetId.map(Number)];
      account.operations = account.operations.filter(
        each =>
          each.targetType !== targetType ||
          each.opType !== opType ||
          !(ids.includes(each.id) || targets.includes(each.targetId)),
      );
      return true;
    },
  );
}
