import { type Backend, pageOf } from '../../answers';
import { CATEGORIES } from '../../seed/mall/categories';
import { BACK_CATEGORIES } from '../../seed/mall/items';

/** How the mall and its stock are sorted. */
export function categoryRoutes({ answer }: Backend) {
  answer('GET /api/item/category/front-category/tree-list', ({ payload }) => {
    const ids = [payload.ids ?? []].flat().map(Number);
    return CATEGORIES.filter(({ id }) => ids.includes(id));
  });
  answer('GET /api/item/category/page', ({ payload }) =>
    pageOf(
      BACK_CATEGORIES.filter(({ name }) => name.includes(payload.name ?? '')),
      payload,
    ),
  );
}
