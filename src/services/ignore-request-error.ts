import { RequestError } from './request-error';

/**
 * For the end of a chain whose failed request leaves nothing to do, because the request client has told the
 * user: `saveAddress(draft).then(close).catch(ignoreRequestError)`. Every other error goes on.
 */
export function ignoreRequestError(error: unknown) {
  if (!(error instanceof RequestError)) throw error;
}
