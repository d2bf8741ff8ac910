// biome-ignore-all format: a table reads best with a line for each address
import { lowCode } from './brontal';
import type { Poster, PosterKind, PosterQuery } from './types/posters';
import type { ById, Paging } from './types/query';

export const getPostersCategory = lowCode('/api/brontal/func/wecom_PagingWeComPosterTypeFunc', 'readOnly')<object, Paging<PosterKind>>();
export const getPostersDetail = lowCode('/api/brontal/func/wecom_QueryWeComPosterDetailFunc', 'readOnly')<ById, Poster | undefined>();
export const getPostersList = lowCode('/api/brontal/func/wecom_PagingWeComPosterFunc', 'readOnly')<PosterQuery, Paging<Poster>>();
