// biome-ignore-all format: a table reads best with a line for each address
import { post } from './endpoint';
import { request } from './request';

const SEARCH = ['condition', 'frontendContext', 'queryValues', 'result', 'search'];

export const postApiBrontalContainerTreeLoad = post.split({ query: ['dataActionKey', 'modelKey', 'parentField', 'parentId'], body: SEARCH })('/api/brontal/container/tree/load');
export const postApiBrontalContainerTreeLoadIds = post.split({ query: ['dataActionKey', 'ids', 'modelKey', 'parentField'], body: SEARCH })('/api/brontal/container/tree/load/ids');
export const postApiBrontalContainerTreeReverseBuild = post.split({ query: ['dataActionKey', 'modelKey', 'parentField', 'recordParentId'], body: SEARCH })('/api/brontal/container/tree/reverse-build');
export const postApiBrontalContainerTreeReverseBuildPath = post.split({ query: ['dataActionKey', 'id', 'limit', 'modelKey', 'parentField'], body: SEARCH })('/api/brontal/container/tree/reverse-build-path');
export const postApiBrontalContainerTreeSearch = post.split({ query: ['dataActionKey', 'leafOnly', 'modelKey', 'parentField', 'searchText'], body: SEARCH })('/api/brontal/container/tree/search');

/** Calls a function or a flow of the low-code back end. */
export const BrontalCall = <Answer = unknown>(path: `/api/brontal/${'func' | 'flow'}/${string}`, argument: object) =>
  request<Answer>(path, { method: 'POST', data: [argument] });
