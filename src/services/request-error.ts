/**
 * Error of a failed request. `code` and `errorCode` come from the back end, or are one of the codes below. `message`
 * can be shown to the user.
 */
export class RequestError extends Error {
  constructor(
    readonly code: string,
    readonly errorCode: string,
    message: string,
    /**
     * Set if the back end refused, so that nothing was changed: "busy" if a retry may succeed, "final" if not. Missing
     * if the result of the request is unknown.
     */
    readonly refusal?: 'final' | 'busy',
  ) {
    super(message);
    this.name = 'RequestError';
  }
}

/** The response has no error code. */
export const REQUEST_FAILED = 'request.failed';
/** No response: no network, or the server can't be reached. */
export const REQUEST_UNREACHABLE = 'request.unreachable';
export const REQUEST_TIMEOUT = 'request.timeout';
/** The user has to log in. The login screen opens instead of a toast. */
export const REQUEST_UNAUTHORIZED = 'request.unauthorized';

/** Creates an error with the app's own message. */
export const requestFailure = (message: string, code = REQUEST_FAILED) =>
  new RequestError(code, code, message);

/** Whether the request needs a login, because the user is logged out or the session has expired. */
export const isUnauthorized = (error: unknown) =>
  error instanceof RequestError && error.errorCode === REQUEST_UNAUTHORIZED;

/**
 * Whether the request may have succeeded: there was no response, or not one of the back end, such as a gateway's. Don't
 * let the user repeat a booking, application or payment before the back end has confirmed its status.
 */
export const mayHaveSucceeded = (error: unknown) =>
  error instanceof RequestError && !error.refusal && !isUnauthorized(error);

/** Returns the back end's reason for refusing. Undefined if there was no readable response. */
export const refusalReason = (error: Error | undefined) =>
  error instanceof RequestError && !mayHaveSucceeded(error) ? error.message : undefined;

/** Whether a retry may succeed. */
export const canRetry = (error: RequestError | undefined) => error?.refusal !== 'final';
