import { text } from '@/app/shell/route-params';

/** Reads the path of a screen. Rejects "//", because it starts the address of another site. */
export function returnPath(value: unknown) {
  const path = text(value);
  return path && /^\/(?![/\\])/.test(path) ? path : undefined;
}
