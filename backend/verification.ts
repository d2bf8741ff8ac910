import { randomInt } from 'node:crypto';
import type { CaptchaSolution, World } from './world';

/** Where a person reads the codes: there is no phone that they could be sent to. */
export type Announce = (line: string) => void;

export function sendSms(world: World, announce: Announce, mobile: string) {
  const code = String(randomInt(1_000_000)).padStart(6, '0');
  world.sms.push({ mobile, code, validUntil: Date.now() + 5 * 60_000 });
  announce(`短信 ${mobile}：【Korvana】您的验证码是 ${code}，5 分钟内有效，请勿告知他人。`);
}

/** Whether this is the newest code of the number. It is good for one use. */
export function redeemSmsCode(world: World, mobile: string, code: string): boolean {
  const latest = world.sms.findLast(message => message.mobile === mobile);
  if (!latest || latest.code !== code || latest.validUntil < Date.now()) return false;
  latest.validUntil = 0;
  return true;
}

export function addCaptcha(world: World, solution: CaptchaSolution): string {
  const token = crypto.randomUUID();
  world.captchas.set(token, solution);
  return token;
}

/** The phone change shows one picture for both of its numbers, so a right answer stays right. */
export function isCaptchaRight(world: World, token: string, text: string): boolean {
  const solution = world.captchas.get(token);
  return !!solution && 'text' in solution && solution.text === text.toUpperCase();
}

/** How many points beside the gap the piece may lie. */
const TOLERANCE = 5;

export function isPieceInPlace(world: World, token: string, locationX: number): boolean {
  const solution = world.captchas.get(token);
  world.captchas.delete(token);
  return !!solution && 'locationX' in solution && Math.abs(solution.locationX - locationX) <= TOLERANCE;
}

/** Gives a token that proves the thing once. */
export function giveProof(world: World, of: string): string {
  const token = crypto.randomUUID();
  world.proofs.set(token, of);
  return token;
}

export function takeProof(world: World, token: string): string | undefined {
  const proven = world.proofs.get(token);
  world.proofs.delete(token);
  return proven;
}
