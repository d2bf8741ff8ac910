import { translate } from '@/i18n/intl';
import { readForm } from './read-form';
import { type Method, type PostKind, type RequestOptions, request } from './request';
import { requestFailure } from './request-error';

type Fields = Record<string, unknown>;

type Call<Payload, Answer> = undefined extends Payload
  ? (payload?: Payload) => Promise<Answer>
  : (payload: Payload) => Promise<Answer>;

/**
 * What the compiler knows of a request function beside its call. There is no such value: by its type the answers
 * of the stand-in back end are checked. Outside of a JSON body every field travels as a text.
 */
export interface Asks<Address extends string, Travels extends 'json' | 'text', Payload, Answer> {
  readonly asks?: { address: Address; travels: Travels; payload: Payload; answer: Answer };
}

/**
 * The request functions of the back end's services are tables, a line for each address:
 *
 *     export const deleteApiBasicAddressDeleteById = del('/api/basic/address/delete/:id').path<ById>();
 *
 * A function carries the name of its method and path, takes the payload and hands over the answer. A part of
 * the path that begins with ":" is the payload's field of that name. A POST that doesn't create or pay says so:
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
      /** The payload travels as the JSON body. */
      body: placed<'json'>('body'),
      /** The payload travels as query fields. */
      query: placed<'text'>('query'),
      /** The payload travels as request headers. */
      header: placed<'text'>('header'),
      /** The payload travels as a multipart form. */
      formData: placed<'text'>('formData'),
      /** Only the path asks for something. */
      path: placed<'text'>(),
      /** Names the fields for each place. A field may travel in two. */
      split: (places: RequestOptions['payloadIn'] & object) => placed<'json'>(places)(),
      /** The address takes no payload. */
      none: <Answer = unknown>(options?: RequestOptions) =>
        (() => ask(options)) as (() => Promise<Answer>) & Asking<'json', object, Answer>,
    };
  };

const fillPath = (path: string, payload: Fields = {}) =>
  path.replace(/:(\w+)/g, (_, field: string) => pathSegment(payload[field]));

/** A value from outside never changes an address. */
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
