import { createBackend } from '@backend/app';
import { createWorld, type World } from '@backend/world';

export const HOST = 'https://app.korvana.test';

/**
 * Answers the app's requests from a fresh stand-in back end in this process, with a cookie jar as the phone
 * has one. Gives back its world, to prepare it and to look at what the app did.
 */
export function startBackend(): World {
  const world = createWorld();
  const backend = createBackend(world);
  const jar = new Map<string, string>();
  global.fetch = async (input, init) => {
    const request = new Request(input, init);
    if (jar.size)
      request.headers.set('cookie', [...jar].map(([name, value]) => `${name}=${value}`).join('; '));
    const answer = await backend.fetch(request);
    for (const cookie of answer.headers.getSetCookie()) {
      const [, name = '', value = ''] = /^([^=]+)=([^;]*)/.exec(cookie) ?? [];
      jar.set(name, value);
    }
    return answer;
  };
  return world;
}

/** What the back end answers, or the code of its refusal. The ticketing back end is asked otherwise. */
export async function ask(path: string, body: object = {}) {
  const answer = await fetch(`${HOST}${path}`, { method: 'POST', body: JSON.stringify(body) });
  const { success, code, data } = await answer.json();
  return success ? data : code;
}

/** Logs the world's first account in, or another one, as a login before the app's start did. */
export const logIn = (mobile?: string) => ask('/stand-in/login', { mobile });
