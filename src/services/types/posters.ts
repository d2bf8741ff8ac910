import type { Id, QueryParams, QueryValue } from './query';

export interface PosterKind {
  id: number;
  posterTypeName?: string;
}

/** A poster with a text for members to share. */
export interface Poster {
  id: number;
  posterUrl?: string;
  shareContent?: string;
}

export interface PosterQuery {
  posterStatus: QueryValue<'ENABLED'>;
  shareContent?: QueryValue<string>;
  weComPosterType?: { id: QueryValue<Id> };
  queryParams: QueryParams;
}
