import { Hono } from 'hono';
import { accountOf, loginOnly, ok, okPage } from '../../answers';
import { LETTER_GROUPS, type Letter } from '../../seed/content/letters';
import type { World } from '../../world';

const countUnread = (letters: Letter[] = []) => letters.filter(({ isRead }) => !isRead).length;

/** The messages of the message centre. */
export function letterRoutes(world: World) {
  const routes = new Hono();
  const user = loginOnly(world);
  routes.get('/count', c => ok(c, { unReadCount: countUnread(accountOf(c, world)?.letters) }));
  routes.get('/group', user, c =>
    ok(
      c,
      LETTER_GROUPS.map(group => {
        const letters = c.get('account').letters.filter(({ typeId }) => typeId === group.id);
        return { ...group, unReadCount: countUnread(letters), latest: letters[0] };
      }),
    ),
  );
  routes.get('/page', user, c => {
    const { typeId, businessType, no, size } = c.req.query();
    const letters = c
      .get('account')
      .letters.filter(letter =>
        businessType ? letter.businessType === businessType : letter.typeId === Number(typeId),
      );
    return okPage(c, letters, no, size);
  });
  routes.put('/read-all', user, c => {
    for (const letter of c.get('account').letters) letter.isRead = true;
    return ok(c, true);
  });
  routes.put('/read/:id', user, c => {
    const letter = c.get('account').letters.find(({ id }) => id === Number(c.req.param('id')));
    if (letter) letter.isRead = true;
    return ok(c, true);
  });
  return routes;
}
