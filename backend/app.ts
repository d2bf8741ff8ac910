/*
 * Puts together one Hono app whose routes share the same `world` object. A request under `/api` or
 * `/zjdf` first passes a middleware, which can delay it, fail it or apply elapsed time to the
 * world. It then reaches a handler that one of the route functions registered. Failures are
 * thrown, and the error handler turns them into responses.
 */
import { Hono } from 'hono';
import { type Backend, createAnswers } from './answers';
import { Refusal } from './refusal';
import { accountRoutes } from './routes/account';
import { contentRoutes } from './routes/content';
import { couponsRoutes } from './routes/coupons';
import { designRoutes } from './routes/design';
import { distributionRoutes } from './routes/distribution';
import { flightsRoutes } from './routes/flights';
import { mallRoutes } from './routes/mall';
import { memberRoutes } from './routes/member';
import { ordersRoutes } from './routes/orders';
import { applyElapsedTime } from './routes/orders/elapsed-time';
import { siteRoutes } from './routes/site';
import { ticketsRoutes } from './routes/tickets';
import { applyElapsedTime as applyElapsedTicketTime } from './routes/tickets/own-orders';
import { tripsRoutes } from './routes/trips';
import type { Announce } from './verification';
import { createWorld, type World } from './world';

// The airline uses China's time, wherever this runs.
process.env.TZ = 'Asia/Shanghai';

/** Whether the back end handles the address. All others are screens of the app. */
export const isBackendAddress = (address: string) =>
  /^\/(api|zjdf|stand-in|_themes|images|pictures|pages|olchat|h5)\//.test(address);

const wait = (milliseconds: number) => new Promise(resolve => setTimeout(resolve, milliseconds));

/** Creates the stand-in back end as a fetch handler. Its data is in `world`. `announce` prints text messages. */
export function createBackend(world: World = createWorld(), announce: Announce = () => {}) {
  const app = new Hono();
  app.onError((error, c) => {
    // A `Refusal` brings its own response. Other errors are logged, and the app only gets a plain
    // 500.
    if (error instanceof Refusal) return error.answer(c);
    console.error(error);
    return c.text('Internal Server Error', 500);
  });
  // Must stay above the routes: Hono runs matching handlers in the order of registration, and
  // those from `createAnswers` don't call `next`.
  app.on('ALL', ['/api/*', '/zjdf/*'], async (c, next) => {
    const { delay, failing } = world.mood;
    if (delay) await wait(delay);
    // Overrides the server's own header, because tests mock `Date.now`.
    c.header('Date', new Date(Date.now()).toUTCString());
    // `failing` is the source of a regular expression, tested on the path without its query:
    // "cart" fails /api/trade/cart/count.
    if (failing && new RegExp(failing).test(c.req.path)) {
      throw new Refusal(
        'system.error',
        '系统繁忙，请稍后重试',
        'We’re busy right now. Please try again later.',
        500,
      );
    }
    // Both run before the handler, so that it answers from the updated world. A request refused
    // above doesn't get this far.
    applyElapsedTicketTime(world);
    applyElapsedTime(world);
    await next();
  });

  const backend: Backend = { ...createAnswers(app, world), app, world, announce };
  accountRoutes(backend);
  contentRoutes(backend);
  couponsRoutes(backend);
  designRoutes(backend);
  distributionRoutes(backend);
  flightsRoutes(backend);
  mallRoutes(backend);
  memberRoutes(backend);
  ordersRoutes(backend);
  siteRoutes(backend);
  ticketsRoutes(backend);
  tripsRoutes(backend);
  return app;
}
