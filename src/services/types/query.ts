import type { QueryOperator, QueryValueType } from '../codes';

/** Ids of the back end are numbers. Ids from a link are texts. */
export type Id = number | string;

export interface ById {
  id: Id;
}

export interface PageQuery {
  /** Starts at 1. */
  pageNo?: number;
  pageSize?: number;
}

export interface Paging<Row> {
  data?: Row[];
  /** Number of rows in all pages. */
  total?: number;
}

export interface QueryValue<Value> {
  value?: Value;
  values?: Value[];
  operator?: keyof typeof QueryOperator;
  type?: keyof typeof QueryValueType;
}

export interface SelectedField {
  name: string;
  fields?: SelectedField[];
}

/** Page, order and fields of a list. The filters are separate. */
export interface QueryParams {
  /** `no` starts at 1. */
  page?: { no: number; size: number };
  order?: { field?: string; fields?: string[]; asc?: boolean };
  select?: { fields: SelectedField[] };
}

/** Uploaded pictures. */
export interface PictureFiles {
  files?: { url: string }[];
}
