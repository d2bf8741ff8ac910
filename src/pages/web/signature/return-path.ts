import { text } from '@/app/shell/route-params';

/** Where the signature goes: a screen of the app, whoever asks for it. "//" would begin another site. */
export function returnPath(value: unknown) {
  const path = text(value);
  return path && /^\/(?![/\\])/.test(path) ? path : undefined;
}
