import { translate } from '@/i18n/intl';
import { markOutdated, trackOrder } from './changes';
import { parseBackendJson } from './parse-backend-json';
import { getQuietMode } from './quietly';
import {
  mayHaveSucceeded,
  REQUEST_FAILED,
  REQUEST_TIMEOUT,
  REQUEST_UNAUTHORIZED,
  REQUEST_UNREACHABLE,
  RequestError,
  requestFailure,
} from './request-error';

export type Method = 'GET' | 'POST' | 'PUT' | 'DELETE' | 'PATCH';
type Fields = Record<string, unknown>;

/**
 * Marks a POST that neither creates nor pays. "readOnly" changes no data that a screen shows, "repeatable" can safely be
 * sent twice.
 */
export type PostKind = 'readOnly' | 'repeatable';

export interface RequestOptions {
  /** "GET" by default. */
  method?: Method;
  /** A POST without a kind creates or pays: it has a longer timeout, and its error message doesn't suggest a retry. */
  kind?: PostKind;
  /** Sent as query parameters for a GET, otherwise as JSON body. */
  data?: unknown;
  /** Sent as `payloadIn` says. By default not at all for GET and DELETE, otherwise as JSON body. */
  payload?: unknown;
  payloadIn?:
    | 'body'
    | 'query'
    | 'header'
    | 'formData'
    | { body?: string[]; query?: string[]; header?: string[] };
  /** Additional query parameters. */
  params?: Fields;
  headers?: Record<string, string>;
  /** Sent unchanged, as a multipart form. */
  body?: FormData;
  /**
   * Shows no toast on failure: the "page" or the "caller" shows the error, or, with true, nobody needs to know. With
   * false, even a missing login shows a toast. For "toast" see `quietly`.
   */
  quiet?: boolean | 'page' | 'caller' | 'toast';
  /** Doesn't open the login screen if the user isn't logged in. */
  preventToLogin?: boolean;
  /** Treats every response as a success. */
  ignoreJudgeSuccess?: boolean;
  /** Resolves with the whole body instead of its payload. */
  ignoreConvertData?: boolean;
  /** Fields in which null differs from a missing field. */
  keepsNull?: string[];
  /** In milliseconds. */
  timeout?: number;
}

export interface RequestResponse {
  status: number;
  headers: { get(name: string): string | null };
  url: string;
}

export interface RequestConfig {
  beforeSend(
    address: string,
    options: RequestOptions,
  ): Promise<{ url: string; options: RequestOptions }> | { url: string; options: RequestOptions };
  onReceive(body: unknown, response: RequestResponse, options: RequestOptions): void;
  convertData(body: unknown, response: RequestResponse, options: RequestOptions): unknown;
  onError(failure: RequestError, response: RequestResponse | undefined, options: RequestOptions): void;
  isUnauthorized(response: RequestResponse, request: undefined, body: unknown): boolean;
  onUnauthorized(bodyOrFailure: unknown, request: undefined, options: RequestOptions): Promise<void>;
}

const DEFAULT_TIMEOUT = 15_000;
/** For uploads, and for requests that may have succeeded even if the response is late. */
const LONG_TIMEOUT = 60_000;

/** Requests wait for the configuration, because the first screens may send some before the environment is known. */
let install: (config: RequestConfig) => void;
const installed = new Promise<RequestConfig>(resolve => {
  install = resolve;
});

export function initRequestConfig(config: RequestConfig) {
  install(config);
}

const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Returns the message for the user in a response or an error, or the fallback. */
export function getMessage(bodyOrFailure: unknown, fallback: string): string {
  const { message, msg } = isRecord(bodyOrFailure) ? bodyOrFailure : {};
  return [message, msg].find((text): text is string => typeof text === 'string' && text !== '') ?? fallback;
}

function pick(payload: unknown, names: string[] = []): Fields {
  if (!isRecord(payload)) return {};
  return Object.fromEntries(names.filter(name => name in payload).map(name => [name, payload[name]]));
}

/** Distributes the caller's data to query, headers and body. */
function distribute(options: RequestOptions) {
  const { method = 'GET', data, payload, payloadIn, params } = options;
  const query: Fields = { ...params };
  const headers: Fields = { ...options.headers };
  let json: unknown;
  let form = options.body;

  if (data !== undefined) {
    if (method === 'GET') Object.assign(query, data);
    else json = data;
  }
  if (payload !== undefined) {
    if (typeof payloadIn === 'object') {
      Object.assign(query, pick(payload, payloadIn.query));
      Object.assign(headers, pick(payload, payloadIn.header));
      if (payloadIn.body) json = pick(payload, payloadIn.body);
    } else if (payloadIn === 'query') Object.assign(query, payload);
    else if (payloadIn === 'header') Object.assign(headers, payload);
    else if (payloadIn === 'formData') {
      form = new FormData();
      for (const [name, value] of Object.entries(payload ?? {})) form.append(name, value);
    } else if (payloadIn === 'body' || !['GET', 'DELETE'].includes(method)) json = payload;
  }
  return { method, query, headers, json, form };
}

function withQuery(url: string, query: Fields): string {
  const fields = new URLSearchParams();
  for (const [name, value] of Object.entries(query)) {
    if (value === undefined || value === null) continue;
    for (const item of Array.isArray(value) ? value : [value]) {
      fields.append(name, typeof item === 'object' ? JSON.stringify(item) : String(item));
    }
  }
  const text = fields.toString();
  return text ? `${url}${url.includes('?') ? '&' : '?'}${text}` : url;
}

async function send(
  url: string,
  options: RequestOptions,
): Promise<{ response: RequestResponse; body: unknown }> {
  const { method, query, headers, json, form } = distribute(options);
  const abort = new AbortController();
  const canRepeat = isRepeatable(options);
  const limit = options.timeout ?? (form || !canRepeat ? LONG_TIMEOUT : DEFAULT_TIMEOUT);
  const timer = setTimeout(() => abort.abort(), limit);
  try {
    const answer = await fetch(withQuery(url, query), {
      method,
      headers: Object.fromEntries([
        ...(json === undefined ? [] : [['Content-Type', 'application/json']]),
        ...Object.entries(headers).map(([name, value]) => [name, String(value)]),
      ]),
      body: form ?? (json === undefined ? undefined : JSON.stringify(json)),
      signal: abort.signal,
    });
    // On Android, the text of a response that arrives just after the timeout never resolves. One that was cut off resolves
    // with the part that has arrived.
    const text = abort.signal.aborted ? '' : await answer.text();
    if (abort.signal.aborted) throw noAnswer(true, canRepeat);
    const response = { status: answer.status, url: answer.url || url, headers: answer.headers };
    return { response, body: readBody(text, answer.ok, options) };
  } catch (error) {
    if (error instanceof RequestError) throw error;
    throw noAnswer(abort.signal.aborted, canRepeat);
  } finally {
    clearTimeout(timer);
  }
}

/** Whether sending the request twice does no harm. Uploads are repeatable. */
const isRepeatable = ({ method, kind, body, payloadIn }: RequestOptions) =>
  method !== 'POST' || !!kind || !!body || payloadIn === 'formData';

const noResult = () =>
  translate('app.request.lateResult', '暂未收到结果，可能已提交成功，请先核实，不要重复提交');

/** Error for a response that doesn't tell whether the request succeeded. */
export const unknownResultError = () => requestFailure(noResult());

/** Suggests a retry only if sending the request twice does no harm. */
function noAnswer(isLate: boolean, canRepeat: boolean) {
  if (isLate) {
    const message = canRepeat ? translate('app.request.timeout', '网络连接超时，请稍后重试') : noResult();
    return requestFailure(message, REQUEST_TIMEOUT);
  }
  const message = canRepeat
    ? translate('app.request.unreachable', '网络连接失败，请检查网络后重试')
    : translate('app.request.lostResult', '网络连接中断，请先核实是否已提交成功，再重新提交');
  return requestFailure(message, REQUEST_UNREACHABLE);
}

function readBody(text: string, succeeded: boolean, options: RequestOptions): unknown {
  // A POST that creates or pays always gets a body. Without one, the response was cut off.
  if (!text && (!succeeded || isRepeatable(options))) return undefined;
  try {
    return parseBackendJson(text, options.keepsNull);
  } catch {
    // The status of a gateway error says more than its page.
    if (!succeeded) return undefined;
    throw requestFailure(translate('app.request.unreadable', '服务暂时不可用，请稍后重试'));
  }
}

const asRequestError = (failure: unknown) =>
  failure instanceof RequestError
    ? failure
    : requestFailure(getMessage(failure, translate('app.request.failed', '操作未成功，请稍后重试')));

/** After a gateway error the request may have succeeded, so the message must not suggest a retry. */
const withoutRetryHint = (failure: RequestError, options: RequestOptions) =>
  mayHaveSucceeded(failure) && failure.code === REQUEST_FAILED && !isRepeatable(options)
    ? unknownResultError()
    : failure;

/** Sends a request to the back end. Resolves with the payload of the response, rejects with a `RequestError`. */
export function request<Answer = unknown>(address: string, options: RequestOptions = {}): Promise<Answer> {
  const answer = sendConfigured<Answer>(address, options);
  if (!isRepeatable(options)) trackOrder(answer);
  return answer;
}

/** Returns the error of a response, if it has one. Opens the login screen if the user isn't logged in. */
async function findFailure(
  config: RequestConfig,
  { response, body }: Awaited<ReturnType<typeof send>>,
  options: RequestOptions,
): Promise<RequestError | undefined> {
  let failure: RequestError | undefined;
  try {
    config.onReceive(body, response, options);
  } catch (error) {
    failure = asRequestError(error);
  }
  if (!config.isUnauthorized(response, undefined, body)) return failure;
  await config.onUnauthorized(body ?? failure, undefined, options);
  return new RequestError(
    failure?.code ?? REQUEST_UNAUTHORIZED,
    REQUEST_UNAUTHORIZED,
    getMessage(body, translate('app.login.none', '未登录')),
  );
}

async function sendConfigured<Answer>(address: string, given: RequestOptions): Promise<Answer> {
  let options: RequestOptions = { ...given, quiet: given.quiet ?? getQuietMode() };
  const config = await installed;
  let response: RequestResponse | undefined;
  try {
    const prepared = await config.beforeSend(address, options);
    options = prepared.options;
    const received = await send(prepared.url, options);
    response = received.response;
    const failure = await findFailure(config, received, options);
    if (failure) throw failure;
    return config.convertData(received.body, response, options) as Answer;
  } catch (error) {
    const failure = withoutRetryHint(asRequestError(error), options);
    config.onError(failure, response, options);
    throw failure;
  } finally {
    if ((options.method ?? 'GET') !== 'GET' && options.kind !== 'readOnly') markOutdated();
  }
}
