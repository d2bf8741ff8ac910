import { translate } from '@/i18n/intl';
import { type Method, type RequestOptions, request } from './request';
import { requestFailure } from './request-error';

type Fields = Record<string, unknown>;

type Call<Payload, Answer> = undefined extends Payload
  ? (payload?: Payload) => Promise<Answer>
  : (payload: Payload) => Promise<Answer>;

/**
 * The request functions of the back end's services are tables, a line for each address:
 *
 *     export const deleteApiBasicAddressDeleteById = del.path<ById>('/api/basic/address/delete/:id');
 *
 * A function carries the name of its method and path, takes the payload and hands over the answer. A part of
 * the path that begins with ":" is the payload's field of that name.
 */
function endpoints(method: Method) {
  const placed =
    (payloadIn?: RequestOptions['payloadIn']) =>
    <Payload = Fields, Answer = unknown>(path: string, options?: RequestOptions) =>
      (async (payload?: Fields) =>
        request(fillPath(path, payload), { method, payloadIn, payload, ...options })) as Call<
        Payload,
        Answer
      >;

  return {
    /** The payload travels as the JSON body. */
    body: placed('body'),
    /** The payload travels as query fields. */
    query: placed('query'),
    /** The payload travels as request headers. */
    header: placed('header'),
    /** The payload travels as a multipart form. */
    formData: placed('formData'),
    /** Only the path asks for something. */
    path: placed(),
    /** Names the fields for each place. A field may travel in two. */
    split: placed,
    /** The address takes no payload. */
    none:
      <Answer = unknown>(path: string, options?: RequestOptions) =>
      () =>
        request<Answer>(path, { method, ...options }),
  };
}

const fillPath = (path: string, payload: Fields = {}) =>
  path.replace(/:(\w+)/g, (_, field: string) => pathSegment(payload[field]));

/** A value from outside never changes an address. */
function pathSegment(value: unknown): string {
  const text = String(value ?? '');
  if (!text || text === '.' || text === '..')
    throw requestFailure(translate('app.request.failed', '请求异常，请稍后重试'));
  return encodeURIComponent(text);
}

export const get = endpoints('GET');
export const post = endpoints('POST');
export const put = endpoints('PUT');
export const patch = endpoints('PATCH');
export const del = endpoints('DELETE');
