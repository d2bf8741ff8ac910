import { Hono } from 'hono';
import type { OperationCancel, UserOperation } from '@/services/types/item';
import { accountOf, loginOnly, ok, okPage } from '../../answers';
import { nextId, type World } from '../../world';

/** What users did with items and posts: viewed, saved, liked. */
export function operationRoutes(world: World) {
  const routes = new Hono();
  const user = loginOnly(world);

  routes.get('/page-UP-item', user, c => {
    const { opType, pageNo, pageSize } = c.req.query();
    const rows = c.get('account').operations.flatMap(operation => {
      const item = world.items.find(({ id }) => id === operation.targetId);
      if (operation.targetType !== 'ITEM' || operation.opType !== opType || !item) return [];
      const { id, updatedAt } = operation;
      return { ...item, id, shopItemId: item.id, updatedAt };
    });
    return okPage(c, rows, pageNo, pageSize);
  });
  routes.get('/list-is-op', c => {
    const { operations = [] } = accountOf(c, world) ?? {};
    const types = c.req.queries('targetType') ?? [];
    return ok(
      c,
      (c.req.queries('targetId') ?? []).map(Number).map(targetId => ({
        targetId,
        operated: operations
          .filter(each => each.targetId === targetId && types.includes(each.targetType))
          .map(({ opType }) => opType),
      })),
    );
  });

  routes.post('/create', user, async c => {
    const operation = await c.req.json<UserOperation>();
    const account = c.get('account');
    const targetId = Number(operation.targetId);
    const isSame = (each: UserOperation) =>
      each.targetId === targetId &&
      each.targetType === operation.targetType &&
      each.opType === operation.opType;
    // Who looks at an item again finds it once in the history, at the top.
    account.operations = [
      { ...operation, targetId, id: nextId(world), updatedAt: Date.now() },
      ...account.operations.filter(each => !isSame(each)),
    ];
    return ok(c, true);
  });
  routes.on('POST', ['/cancel', '/batch-cancel'], user, async c => {
    const { id = [], targetId = [], targetType, opType } = await c.req.json<OperationCancel>();
    const [ids, targets] = [[id].flat().map(Number), targetId.map(Number)];
    const account = c.get('account');
    account.operations = account.operations.filter(
      each =>
        each.targetType !== targetType ||
        each.opType !== opType ||
        !(ids.includes(each.id) || targets.includes(each.targetId)),
    );
    return ok(c, true);
  });
  return routes;
}
