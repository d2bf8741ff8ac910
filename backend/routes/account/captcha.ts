import { Hono } from 'hono';
import { ok } from '../../answers';
import { drawLetters } from '../../captcha/letters';
import { drawPuzzle } from '../../captcha/puzzle';
import { addCaptcha, giveProof, isPieceInPlace } from '../../verification';
import type { World } from '../../world';

/** What keeps robots from ordering SMS codes: letters to type and a puzzle piece to slide. */
export function captchaRoutes(world: World) {
  const routes = new Hono();
  routes.get('/get-captcha', c => {
    const { text, imageUrl } = drawLetters();
    return ok(c, { imageUrl, token: addCaptcha(world, { text }) });
  });
  routes.post('/get-sliding-captcha', c => {
    const { locationX, ...puzzle } = drawPuzzle();
    return ok(c, { ...puzzle, token: addCaptcha(world, { locationX }) });
  });
  routes.post('/check-sliding-captcha', async c => {
    const { token, locationX } = await c.req.json();
    return ok(c, isPieceInPlace(world, token, locationX) ? { token: giveProof(world, 'puzzle') } : {});
  });
  return routes;
}
