import { translate } from '@/i18n/intl';
import { convertResponse } from './convert-response';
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
export interface EndpointTypes<Address extends string, Encoding extends 'json' | 'text', Payload, Answer> {
  readonly types?: { address: Address; encoding: Encoding; payload: Payload; answer: Answer };
}

/**
 * Defines a request function. The tables have a line for each endpoint of the back end:
 *
 *     export const deleteApiBasicAddressDeleteById = del('/api/basic/address/delete/:id').path<ById>();
 *
 * The function is named after its method and path, takes the payload and resolves with the response. A part of the path
 * that starts with ":" is replaced by that field of the payload. Mark a POST that neither creates nor pays:
 * `post('/api/trade/cart/render', 'readOnly')`, or 'repeatable' if it changes data but can safely be sent twice.
 */
const endpoints =
  <Verb extends Method>(method: Verb) =>
  <Path extends string>(path: Path, kind?: Verb extends 'POST' ? PostKind : never) => {
    type Typed<Encoding extends 'json' | 'text', Payload, Answer> = EndpointTypes<
      `${Verb} ${Path}`,
      Encoding,
      Payload,
      Answer
    >;
    const send = async (options?: RequestOptions, payload?: Fields) =>
      convertResponse(
        `${method} ${path}`,
        await request(fillPath(path, payload), { method, kind, ...options }),
      );
    const placed =
      <Encoding extends 'json' | 'text'>(payloadIn?: RequestOptions['payloadIn']) =>
      <Payload = Fields, Answer = unknown>(options?: RequestOptions) =>
        ((payload?: Fields) => send({ payloadIn, payload, ...options }, payload)) as Call<Payload, Answer> &
          Typed<Encoding, Payload, Answer>;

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
        (() => send(options)) as (() => Promise<Answer>) & Typed<'json', object, Answer>,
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
