import { isNative } from '@/platform/flags';
import { uuidV4 } from '@/platform/random';
import { convertResponse } from '../convert-response';
import type { EndpointTypes } from '../endpoint';
import { type PostKind, type RequestOptions, request } from '../request';
import type { FlightReply } from '../types/flight/reply';
import type { PageQuery } from '../types/query';

/** Sales channel of the app, as the flight back end names it. */
export const channelCode = isNative ? 'DARIV' : 'VUZ5';

export interface FlightRequestEnvelope<Query = unknown> {
  traceId: string;
  /** Version of the API, not of the app. */
  version: '10.10.10';
  source: string;
  reqData: Query;
  pageQuery?: PageQuery;
}

interface Options extends Pick<RequestOptions, 'quiet' | 'keepsNull'> {
  pageQuery?: PageQuery;
  source?: string;
}

type Fields = Record<string, unknown>;

/**
 * Defines a request function of the flight back end, which wraps each request in an envelope:
 *
 *     export const getPoint = flight('/api/tkt/xbe/user/queryPoint', 'readOnly').reply<OrderNumber, PointOffer>();
 */
export function flight<Path extends string>(path: Path, kind?: PostKind) {
  type Typed<Query, Data> = EndpointTypes<`POST ${Path}`, 'json', Query, Data>;
  const send = async <Query, Data>(
    reqData: Query,
    { source = channelCode, pageQuery, ...options }: Options,
  ): Promise<FlightReply<Data>> => {
    const data: FlightRequestEnvelope<Query> = {
      traceId: uuidV4(),
      version: '10.10.10',
      source,
      reqData,
      pageQuery,
    };
    const reply = await request<FlightReply<Data> | undefined>(path, {
      method: 'POST',
      kind,
      data,
      ...options,
    });
    // Keeps a missing list undefined: then the response may contain a reason, unlike for an empty list.
    const resultData =
      reply?.resultData === undefined ? undefined : convertResponse(`POST ${path}`, reply.resultData);
    return { ...reply, resultCode: Number(reply?.resultCode), resultData };
  };
  return {
    /** Resolves with the whole response. */
    reply<Query = Fields, Data = unknown>(options: Options = {}) {
      const call = (query: Query) => send<Query, Data>(query, options);
      return call as typeof call & Typed<Query, Data>;
    },

    /** Resolves with the payload only. */
    data<Query = Fields, Data = unknown>(options: Options = {}) {
      const call = async (query: Query) => (await send<Query, Data>(query, options)).resultData;
      return call as typeof call & Typed<Query, Data>;
    },

    /** For a paginated list: takes the page next to `reqData` and resolves with the rows. */
    rows<Query = Fields, Row = unknown>() {
      const call = async ({ pageNo, pageSize, reqData }: PageQuery & { reqData?: Query } = {}) => {
        const reply = await send<Query | undefined, Row[]>(reqData, { pageQuery: { pageNo, pageSize } });
        return { data: reply.resultData || [], total: reply.pageInfo?.totalCount ?? 0 };
      };
      return call as typeof call & Typed<Query, Row[]>;
    },

    /** Same, but the response has the rows in a field: `rowsIn('items')<Query, Row>()`. */
    rowsIn<Name extends string>(name: Name) {
      return <Query = Fields, Row = unknown>() => {
        type Rows = Record<Name, Row[]>;
        const call = async ({ pageNo, pageSize, reqData }: PageQuery & { reqData?: Query } = {}) => {
          const reply = await send<Query | undefined, Rows>(reqData, {
            pageQuery: { pageNo, pageSize },
          });
          return { data: reply.resultData?.[name] || [], total: reply.pageInfo?.totalCount ?? 0 };
        };
        return call as typeof call & Typed<Query, Rows>;
      };
    },
  };
}
