import { translate } from '@/i18n/intl';
import { readForm } from './read-form';
import { type Method, type PostKind, type RequestOptions, request } from './request';
import { requestFailure } from './request-error';

type Fields = Record<string, unknown>;

type Call<Payload, Answer> = undefined extends Payload
  ? (payload?: Payload) => Promise<Answer>
  : (payload: Payload) => Promise<Answer>;

/**
 * Types of a request function, for the compiler only: the value never exists. The stand-in back end checks its
 * responses against them. Outside a JSON body all fields are sent as text.
 */
export interface Asks<Address extends string, Travels extends 'json' | 'text', Payload, Answer> {
  readonly asks?: { address: Address; travels: Travels; payload: Payload; answer: Answer };
}

/**
 * Defines a request function. The tables have a line for each endpoint of the back end:
 *
 *     export const deleteApiBasicAddressDeleteById = del('/api/basic/address/delete/:id').path<ById>();
 *
 * The function is named after its method and path, takes the payload and resolves with the response. A part of the path
 * that starts with ":" is replaced by that field of the payload. Mark a POST that neither creates nor pays:
 * `post('/api/trade/cart/render', 'asks')`.
 */
const endpoints =
  <Verb extends Method>(method: Verb) =>
  <Path extends string>(path: Path, kind?: Verb extends 'POST' ? PostKind : never) => {
    type Asking<Travels extends 'json' | 'text', Payload, Answer> = Asks<
      `${Verb} ${Path}`,
      Travels,
      Payload,
      Answer
    >;
    const ask = async (options?: RequestOptions, payload?: Fields) =>
      readForm(`${method} ${path}`, await request(fillPath(path, payload), { method, kind, ...options }));
    const placed =
      <Travels extends 'json' | 'text'>(payloadIn?: RequestOptions['payloadIn']) =>
      <Payload = Fields, Answer = unknown>(options?: RequestOptions) =>
        ((payload?: Fields) => ask({ payloadIn, payload, ...options }, payload)) as Call<Payload, Answer> &
          Asking<Travels, Payload, Answer>;

    return {
      /** Sends the payload as a JSON body. */
      body: placed<'json'>('body'),
      /** Sends the payload as query parameters. */
      query: placed<'text'>('query'),
      /** Sends the payload as request headers. */
      header: placed<'text'>('header'),
      /** Sends the payload as a multipart form. */
      formData: placed<'text'>('formData'),
      /** Uses the payload only for the path. */
      path: placed<'text'>(),
      /** Lists the fields to send in each place. A field may be sent in two. */
      split: (places: RequestOptions['payloadIn'] & object) => placed<'json'>(places)(),
      /** Takes no payload. */
      none: <Answer = unknown>(options?: RequestOptions) =>
        (() => ask(options)) as (() => Promise<Answer>) & Asking<'json', object, Answer>,
    };
  };

const fillPath = (path: string, payload: Fields = {}) =>
  path.replace(/:(\w+)/g, (_, field: string) => pathSegment(payload[field]));

/** Escapes a path segment. Rejects values that would change the rest of the path. */
function pathSegment(value: unknown): string {
  const text = String(value ?? '');
  if (!text || text === '.' || text === '..')
    throw requestFailure(translate('app.request.failed', '操作未成功，请稍后重试'));
  return encodeURIComponent(text);
}

export const get = endpoints('GET');
export const post = endpoints('POST');
export const put = endpoints('PUT');
export const patch = endpoints('PATCH');
export const del = endpoints('DELETE');
