import type { IncomingMessage, ServerResponse } from 'node:http';
import { getRequestListener } from '@hono/node-server';
import { createBackend, isBackendAddress } from './app';

/** Runs the back end in the development server, which handles all other requests. */
export function createBackendMiddleware() {
  const answer = getRequestListener(createBackend(undefined, console.log).fetch);
  return (request: IncomingMessage, response: ServerResponse, next: () => void) => {
    if (isBackendAddress(request.url ?? '')) answer(request, response);
    else next();
  };
}
