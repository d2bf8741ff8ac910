import type { IncomingMessage, ServerResponse } from 'node:http';
import { getRequestListener } from '@hono/node-server';
import { createBackend, isBackendAddress } from './app';

/** The back end in front of the development server: what it doesn't answer goes on to that. */
export function createBackendMiddleware() {
  const answer = getRequestListener(createBackend(undefined, console.log).fetch);
  return (request: IncomingMessage, response: ServerResponse, next: () => void) => {
    if (isBackendAddress(request.url ?? '')) answer(request, response);
    else next();
  };
}
