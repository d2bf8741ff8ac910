/**
 * The one error of a failed back-end call. `code` and `errorCode` are the back end's own words, or one of
 * the codes below; `message` can be shown to the user.
 */
export class RequestError extends Error {
  constructor(
    readonly code: string,
    readonly errorCode: string,
    message: string,
    /**
     * The back end itself said no, so that nothing was done: "busy" when it may say yes later, "final" when the
     * same question gets the same answer. Absent when nobody said what became of the request.
     */
    readonly refusal?: 'final' | 'busy',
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

/**
 * Nobody knows whether it was done: no answer came, or one that isn't the back end's own, such as a gateway's.
 * What was booked, applied or paid for must not be offered again before the back end has said how things stand.
 */
export const isInDoubt = (error: unknown) =>
  error instanceof RequestError && !error.refusal && !isUnauthorized(error);

/** Why there is no answer, in the back end's own words. Nothing when it never answered, or nobody can read it. */
export const reasonOf = (error: Error | undefined) =>
  error instanceof RequestError && !isInDoubt(error) ? error.message : undefined;

/** Whether the same question can get another answer. */
export const canRetry = (error: RequestError | undefined) => error?.refusal !== 'final';
