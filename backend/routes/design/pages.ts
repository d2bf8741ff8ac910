import type { Backend } from '../../answers';
import { speaksEnglish } from '../../refusal';
import { type Say, toAnswer } from '../../seed/design/design';
import { DESIGNED_PAGES, SHOP_PAGES } from '../../seed/design/pages';

/** Lists the designed pages and returns their content. */
export function pageRoutes({ answer, world }: Backend) {
  answer('GET /api/design/page/list', () =>
    DESIGNED_PAGES.map(({ path }, index) => ({ path, isIndex: index === 0 })),
  );
  answer('GET /api/design/page/design-data', ({ payload, c }) => {
    const [path] = payload.path.split('?');
    const page = [...DESIGNED_PAGES, ...SHOP_PAGES].find(each => each.path === path);
    const say: Say = (chinese, english) => (speaksEnglish(c) ? english : chinese);
    return page ? toAnswer(page, say, new URL(c.req.url).origin, world) : {};
  });
}
