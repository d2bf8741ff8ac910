import type { Backend } from '../../answers';
import { drawLetters } from '../../captcha/letters';
import { drawPuzzle } from '../../captcha/puzzle';
import { addCaptcha, createProofToken, isPieceInPlace } from '../../verification';

/** Captchas before SMS codes: letters to type and a puzzle piece to slide. */
export function captchaRoutes({ answer, world }: Backend) {
  answer('GET /api/user/web/get-captcha', () => {
    const { text, imageUrl } = drawLetters();
    return { imageUrl, token: addCaptcha(world, { text }) };
  });
  answer('POST /api/user/web/get-sliding-captcha', () => {
    const { locationX, ...puzzle } = drawPuzzle();
    return { ...puzzle, token: addCaptcha(world, { locationX }) };
  });
  answer('POST /api/user/web/check-sliding-captcha', ({ payload: { token, locationX } }) =>
    isPieceInPlace(world, token, locationX) ? { token: createProofToken(world, 'puzzle') } : {},
  );
}
