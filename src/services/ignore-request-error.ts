import { RequestError } from './request-error';

/**
 * Ignores a failed request, because the request client has already shown the error. Rethrows all other errors. For the
 * end of a chain: `saveAddress(draft).then(close).catch(ignoreRequestError)`.
 */
export function ignoreRequestError(error: unknown) {
  if (!(error instanceof RequestError)) throw error;
}
