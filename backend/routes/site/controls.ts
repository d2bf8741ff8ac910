import type { Context } from 'hono';
import type { Backend } from '../../answers';
import { identityNumber } from '../../seed/flights/travellers';
import { POINT_PASSWORD } from '../../seed/member';
import { logIn, logOut } from '../../sessions';
import { ownerOf } from '../../world';

const ok = (c: Context, data: unknown) => c.json({ success: true, data });

/** Controls for tests and the panel next to the phone: response delays and failures, logins. */
export function controlRoutes({ app, world }: Backend) {
  app.post('/stand-in/mood', async c => ok(c, Object.assign(world.mood, await c.req.json())));
  /** Logs in the account with this mobile number, by default the first one. */
  app.post('/stand-in/login', async c => {
    const { mobile } = JSON.parse((await c.req.text()) || '{}');
    const account = mobile ? ownerOf(world, mobile) : world.accounts[0];
    if (account) logIn(c, world, account);
    return ok(c, account?.user);
  });
  app.post('/stand-in/logout', c => {
    logOut(c, world);
    return ok(c, true);
  });
  /**
   * Values that a tester needs for forms: the last SMS code, the points password and an unused identity card number.
   */
  app.get('/stand-in/notes', c => {
    const sms = world.sms.findLast(({ validUntil }) => validUntil > Date.now());
    const certified = world.accounts.filter(({ member }) => member.memberVerifyDO).length;
    const idNumber = identityNumber(new Date(1990, 0, 1), 100 + certified);
    return ok(c, { smsCode: sms?.code, pointPassword: POINT_PASSWORD, idNumber });
  });
}
