import { Hono } from 'hono';
import { refuse } from './answers';
import { accountRoutes, visitorRoutes } from './routes/account/account';
import { addressRoutes } from './routes/account/addresses';
import { areaRoutes } from './routes/account/areas';
import { captchaRoutes } from './routes/account/captcha';
import { invoiceRoutes } from './routes/account/invoices';
import { loginRoutes } from './routes/account/login';
import { articleRoutes } from './routes/content/articles';
import { letterRoutes } from './routes/content/letters';
import { itemRoutes } from './routes/mall/item';
import { memberRoutes } from './routes/member/member';
import { appRoutes } from './routes/site/app';
import { controlRoutes } from './routes/site/controls';
import { pictureRoutes } from './routes/site/pictures';
import { placeRoutes } from './routes/site/places';
import { sharePosterRoutes } from './routes/site/share-posters';
import { uploadRoutes } from './routes/site/uploads';
import { isPolicyAddress, webPageRoutes } from './routes/site/web-pages';
import type { Announce } from './verification';
import { createWorld, type World } from './world';

/** The addresses that the back end answers. All others are screens of the app. */
export const isBackendAddress = (address: string) =>
  /^\/(api|stand-in|_themes|pictures|pages|olchat)\//.test(address) || isPolicyAddress(address);

const wait = (milliseconds: number) => new Promise(resolve => setTimeout(resolve, milliseconds));

/** The stand-in back end: a fetch handler over one world in memory. It announces what would go to a phone. */
export function createBackend(world: World = createWorld(), announce: Announce = () => {}) {
  const app = new Hono();
  app.use('/api/*', async (c, next) => {
    const { delay, failing } = world.mood;
    if (delay) await wait(delay);
    if (failing && new RegExp(failing).test(c.req.path)) {
      return refuse(c, 'system.error', '系统繁忙，请稍后重试', 'We are busy. Please try again later', 500);
    }
    return next();
  });
  app.route('/api', appRoutes(world));
  app.route('/api', areaRoutes());
  app.route('/api/drovel', sharePosterRoutes(world));
  app.route('/api', visitorRoutes(world));
  app.route('/api', accountRoutes(world, announce));
  app.route('/api/user/web', captchaRoutes(world));
  app.route('/api/user/web', loginRoutes(world, announce));
  app.route('/api/member/web', memberRoutes(world));
  app.route('/api/basic', addressRoutes(world));
  app.route('/api/basic/invoice', invoiceRoutes(world));
  app.route('/api/basic/notice/station-letter', letterRoutes(world));
  app.route('/api/item', itemRoutes(world));
  app.route('/api/item/content/article', articleRoutes());
  app.route('/', uploadRoutes(world));
  app.route('/stand-in/places', placeRoutes());
  app.route('/stand-in', controlRoutes(world));
  app.route('/', pictureRoutes());
  app.route('/', webPageRoutes());
  return app;
}
