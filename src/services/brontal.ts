// biome-ignore-all format: a table reads best with a line for each address

import { convertResponse } from './convert-response';
import { type EndpointTypes, post } from './endpoint';
import { type PostKind, request } from './request';

const SEARCH = ['condition', 'frontendContext', 'queryValues', 'result', 'search'];

export const postApiBrontalContainerTreeLoad = post('/api/brontal/container/tree/load', 'readOnly').split({ query: ['dataActionKey', 'modelKey', 'parentField', 'parentId'], body: SEARCH });
export const postApiBrontalContainerTreeLoadIds = post('/api/brontal/container/tree/load/ids', 'readOnly').split({ query: ['dataActionKey', 'ids', 'modelKey', 'parentField'], body: SEARCH });
export const postApiBrontalContainerTreeReverseBuild = post('/api/brontal/container/tree/reverse-build').split({ query: ['dataActionKey', 'modelKey', 'parentField', 'recordParentId'], body: SEARCH });
export const postApiBrontalContainerTreeReverseBuildPath = post('/api/brontal/container/tree/reverse-build-path').split({ query: ['dataActionKey', 'id', 'limit', 'modelKey', 'parentField'], body: SEARCH });
export const postApiBrontalContainerTreeSearch = post('/api/brontal/container/tree/search', 'readOnly').split({ query: ['dataActionKey', 'leafOnly', 'modelKey', 'parentField', 'searchText'], body: SEARCH });

/** Calls a function or a flow of the low-code back end. */
export const BrontalCall = <Answer = unknown>(path: `/api/brontal/${'func' | 'flow'}/${string}`, argument: object, kind?: PostKind) =>
  request<Answer>(path, { method: 'POST', kind, data: [argument] });

/** Defines a request function for a low-code function or flow: `lowCode('/api/brontal/flow/…')<Query, Response>()`. */
export const lowCode =
  <Path extends `/api/brontal/${'func' | 'flow'}/${string}`>(path: Path, kind?: PostKind) =>
  <Argument extends object, Answer = unknown>() =>
    (async (argument: Argument) => convertResponse(`POST ${path}`, await BrontalCall<Answer>(path, argument, kind))) as ((argument: Argument) => Promise<Answer>) &
      EndpointTypes<`POST ${Path}`, 'json', [Argument], Answer>;
