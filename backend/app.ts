import { Hono } from 'hono';
import { accountRoutes } from './routes/account';
import { appRoutes } from './routes/app';
import { controlRoutes } from './routes/controls';
import { itemRoutes } from './routes/item';
import { isPolicyAddress, pageRoutes } from './routes/pages';
import { pictureRoutes } from './routes/pictures';
import { createWorld, type World } from './world';

/** The addresses that the back end answers. All others are screens of the app. */
export const isBackendAddress = (address: string) =>
  /^\/(api|stand-in|_themes|pictures|pages|olchat)\//.test(address) || isPolicyAddress(address);

const wait = (milliseconds: number) => new Promise(resolve => setTimeout(resolve, milliseconds));

/** The stand-in back end: a fetch handler over one world in memory. */
export function createBackend(world: World = createWorld()) {
  const app = new Hono();
  app.use('/api/*', async (c, next) => {
    const { delay, failing } = world.mood;
    if (delay) await wait(delay);
    if (failing && new RegExp(failing).test(c.req.path)) {
      return c.json({ success: false, code: 'system.error', message: '系统繁忙，请稍后重试' }, 500);
    }
    return next();
  });
  app.route('/api', accountRoutes(world));
  app.route('/api', appRoutes(world));
  app.route('/api/item', itemRoutes(world));
  app.route('/stand-in', controlRoutes(world));
  app.route('/', pictureRoutes());
  app.route('/', pageRoutes());
  return app;
}
