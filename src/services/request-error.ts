/**
 * The one error of a failed back-end call. `code` and `errorCode` are the back end's own words, or one of
 * the codes below; `message` can be shown to the user.
 */
export class RequestError extends Error {
  constructor(
    readonly code: string,
    readonly errorCode: string,
    message: string,
  ) {
    super(message);
    this.name = 'RequestError';
  }
}

/** An answer without a code of its own. */
export const REQUEST_FAILED = 'request.failed';
/** No answer came: no network, or the address can't be reached. */
export const REQUEST_UNREACHABLE = 'request.unreachable';
/** No answer came in time. */
export const REQUEST_TIMEOUT = 'request.timeout';
/** The caller has to log in first. The login screen says so, no toast does. */
export const REQUEST_UNAUTHORIZED = 'request.unauthorized';

/** A failure for which the back end has no words of its own. */
export const requestFailure = (message: string, code = REQUEST_FAILED) =>
  new RequestError(code, code, message);

/** The back end knows no user: it answers a visitor, or one whose session has ended. */
export const isUnauthorized = (error: unknown) =>
  error instanceof RequestError && error.errorCode === REQUEST_UNAUTHORIZED;
