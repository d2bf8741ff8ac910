import { Hono } from 'hono';
import { accountOf, logIn, loginOnly, ok, okPage } from '../../answers';
import { benefitsOf, LEVELS, levelFor, PAID_BENEFITS } from '../../seed/member/levels';
import type { World } from '../../world';
import { LOCK } from '../account/login';

/** The member service: profile, levels and points. */
export function memberRoutes(world: World) {
  const routes = new Hono();
  routes.get('/rule/lock', c => ok(c, LOCK));

  routes.post('/profile/get', c => {
    const account = accountOf(c, world);
    if (!account) return ok(c, {});
    const level = levelFor(account.experience);
    return ok(c, { ...account.member, levelList: [{ ...level, levelStatusDict: 'ENABLED' }] });
  });
  routes.post('/profile/queryMemberIdentity', c => {
    const account = accountOf(c, world);
    return ok(c, { res: account ? [{ benefitOpenInfoList: benefitsOf(levelFor(account.experience)) }] : [] });
  });
  routes.post('/profile/paid/query', c => ok(c, { id: 117001 }));

  routes.post('/level/paging', async c => {
    const { queryParams } = await c.req.json();
    const levels = queryParams?.order?.asc === false ? LEVELS.toReversed() : LEVELS;
    return okPage(c, levels, queryParams?.page?.no, queryParams?.page?.size);
  });
  const next = (experience: number) =>
    LEVELS.find(({ upCondition }) => (upCondition?.right?.value ?? 0) > experience);
  routes.post('/level/available/experience/find', c => {
    const { experience: currentExp = 0 } = accountOf(c, world) ?? {};
    const nextLevel = next(currentExp);
    return ok(c, { currentExp, nextLevel: nextLevel && { upCondition: { tail: nextLevel.upCondition } } });
  });
  routes.post('/level/difference/query', async c => {
    const { levelId } = await c.req.json();
    const { experience = 0 } = accountOf(c, world) ?? {};
    const nextLevel = LEVELS.find(({ id }) => id === Number(levelId)) ?? next(experience);
    if (!nextLevel) return ok(c, {});
    const { levelName, upCondition } = nextLevel;
    const difference = experience - (upCondition?.right?.value ?? 0);
    return ok(c, { nextLevel: { levelName }, nextLevelDifference: { ...upCondition, difference } });
  });
  routes.post('/level/benefit/query', async c => {
    const { ownerTypeDict, ownerId } = await c.req.json();
    if (ownerTypeDict === 'PAID_SERVICE') return ok(c, PAID_BENEFITS);
    return ok(c, benefitsOf(LEVELS.find(({ id }) => id === Number(ownerId))));
  });

  routes.post('/point/expiring/point/query', async c => {
    const { offsetDay } = await c.req.json();
    const end = Date.now() + offsetDay * 24 * 3600_000;
    const expiring = accountOf(c, world)?.pointRecords.filter(
      ({ operateTypeDict, expireDate }) => operateTypeDict === 'UP' && Number(expireDate) < end,
    );
    return ok(c, expiring?.reduce((sum, { totalAmt = 0 }) => sum + totalAmt, 0) ?? 0);
  });
  routes.post('/point/trans/detail/paging', loginOnly(world), async c => {
    const { operateTypeDict, queryParams } = await c.req.json();
    const records = c
      .get('account')
      .pointRecords.filter(record => record.operateTypeDict === operateTypeDict?.value);
    return okPage(c, records, queryParams?.page?.no, queryParams?.page?.size);
  });

  routes.get('/chat/join/customer/service/url', c => ok(c, c.req.query('url') ?? ''));
  // Opens a page of the airline's own site with the login that the token stands for.
  routes.get('/chat/h5', c => {
    const { url = '', token = '' } = c.req.query();
    const { origin } = new URL(c.req.url);
    if (!URL.canParse(url) || new URL(url).origin !== origin) return c.notFound();
    const account = world.accounts.find(({ user }) => user.id === world.sessions.get(token));
    if (account) logIn(c, world, account);
    return c.redirect(url);
  });
  return routes;
}
