import { type Method, type RequestOptions, request } from './request';

type Call<Payload, Answer> = undefined extends Payload
  ? (payload?: Payload) => Promise<Answer>
  : (payload: Payload) => Promise<Answer>;

/**
 * The request functions of the back end's services are tables, a line for each address:
 *
 *     export const postApiTradeCartRender = post.body<CartQuery, Cart>('/api/trade/cart/render');
 *
 * A function carries the name of its method and path, takes the payload and hands over the answer.
 */
function endpoints(method: Method) {
  const placed =
    (payloadIn: RequestOptions['payloadIn']) =>
    <Payload, Answer = unknown>(path: string) =>
      ((payload: unknown) => request(path, { method, payloadIn, payload })) as Call<Payload, Answer>;

  return {
    /** The payload travels as the JSON body. */
    body: placed('body'),
    /** The payload travels as query fields. */
    query: placed('query'),
    /** The address takes no payload. */
    none:
      <Answer = unknown>(path: string) =>
      () =>
        request<Answer>(path, { method }),
    /** One field of the payload ends the path. */
    path:
      <Payload extends object, Answer = unknown>(path: string, field: keyof Payload) =>
      (payload: Payload) =>
        request<Answer>(path + pathSegment(payload[field]), { method, payload }),
  };
}

/** A value from outside never changes an address. */
export function pathSegment(value: unknown): string {
  const text = String(value ?? '');
  if (!text || text === '.' || text === '..')
    throw new Error('An address needs a value that names something');
  return encodeURIComponent(text);
}

export const get = endpoints('GET');
export const post = endpoints('POST');
export const put = endpoints('PUT');
export const del = endpoints('DELETE');
