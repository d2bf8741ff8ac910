import { type Backend, pageOf } from '../../answers';
import { CATEGORIES } from '../../seed/mall/categories';
import { BACK_CATEGORIES } from '../../seed/mall/items';

/** Categories that merchants can apply for. */
const MERCHANT_CATEGORIES = [
  ...BACK_CATEGORIES,
  ...CATEGORIES.flatMap(({ child = [] }) => child).map(({ id, name, english }) => ({
    id,
    name,
    english,
    level: 2,
  })),
];

export function categoryRoutes({ answer }: Backend) {
  answer('GET /api/item/category/front-category/tree-list', ({ payload }) => {
    const ids = [payload.ids ?? []].flat().map(Number);
    return CATEGORIES.filter(({ id }) => ids.includes(id));
  });
  answer('GET /api/item/category/page', ({ payload }) =>
    pageOf(
      MERCHANT_CATEGORIES.filter(({ name, english }) =>
        `${name} ${english.name}`.toLowerCase().includes((payload.name ?? '').trim().toLowerCase()),
      ),
      payload,
    ),
  );
}
