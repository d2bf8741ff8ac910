import { randomInt } from 'node:crypto';
import { Refusal } from './refusal';
import type { AccountWorld, CaptchaSolution } from './seed/account';

/** Prints a line, such as an SMS code. */
export type Announce = (line: string) => void;

/** Returns unpredictable digits. */
export const randomDigits = (count: number) => String(randomInt(10 ** count)).padStart(count, '0');

/** Number of wrong attempts after which the user is locked out, and for how many hours. */
export const LOCK = { errorNum: 5, lockHour: 2 };

export const isRecent = (time: number) => time > Date.now() - LOCK.lockHour * 3600_000;

/** Checks a password or code. `wrong` holds the times of wrong attempts. */
export function checkSecret(secret: string | undefined, guess: string | undefined, wrong: number[]): boolean {
  if (wrong.filter(isRecent).length >= LOCK.errorNum) {
    throw new Refusal(
      'user.guesses.locked',
      `错误次数过多，请${LOCK.lockHour}小时后再试`,
      `Too many wrong attempts. Please try again in ${LOCK.lockHour} hours.`,
    );
  }
  const isRight = !!secret && guess === secret;
  if (isRight) wrong.length = 0;
  else wrong.push(Date.now());
  return isRight;
}

/** `mobile` is in the format of `numberOf`. */
export function sendSms(world: AccountWorld, announce: Announce, mobile: string) {
  const code = randomDigits(6);
  world.sms.push({ mobile, code, validUntil: Date.now() + 5 * 60_000 });
  announce(`SMS to ${mobile}: your Korvana code is ${code}`);
}

/** Accepts only the latest code of the number, and only once. */
export function redeemSmsCode(world: AccountWorld, mobile: string, code?: string) {
  const latest = world.sms.findLast(message => message.mobile === mobile);
  const wrong = world.wrongCodes.get(mobile) ?? [];
  world.wrongCodes.set(mobile, wrong);
  if (!latest || latest.validUntil < Date.now() || !checkSecret(latest.code, code, wrong)) {
    throw new Refusal(
      'user.sms.code.invalid',
      '短信验证码错误或已失效，请重新获取',
      'This code is wrong or has expired. Please get a new one.',
    );
  }
  latest.validUntil = 0;
}

export function addCaptcha(world: AccountWorld, solution: CaptchaSolution): string {
  const token = crypto.randomUUID();
  world.captchas.set(token, solution);
  return token;
}

/**
 * Rejects a wrong solution. A correct one can be used again, because changing the phone number shows one picture for
 * both numbers.
 */
export function checkCaptcha(
  world: AccountWorld,
  { token = '', captcha = '' }: { token?: string; captcha?: string },
) {
  const solution = world.captchas.get(token);
  if (!solution || !('text' in solution) || solution.text !== captcha.toUpperCase()) {
    throw new Refusal(
      'user.captcha.invalid',
      '图形验证码错误',
      'The picture code is wrong. Please try again.',
    );
  }
}

/** Maximum distance between piece and gap, in points. */
const TOLERANCE = 5;

export function isPieceInPlace(world: AccountWorld, token: string, locationX: number): boolean {
  const solution = world.captchas.get(token);
  world.captchas.delete(token);
  return !!solution && 'locationX' in solution && Math.abs(solution.locationX - locationX) <= TOLERANCE;
}

/** Returns a token that can be used once. */
export function createProofToken(world: AccountWorld, of: string): string {
  const token = crypto.randomUUID();
  world.proofs.set(token, of);
  return token;
}

export function redeemProofToken(world: AccountWorld, token: string): string | undefined {
  const proven = world.proofs.get(token);
  world.proofs.delete(token);
  return proven;
}
