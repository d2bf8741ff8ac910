import type { QueryOperator, QueryValueType } from '../codes';

/** The back end's ids are numbers. One that came through a link is a text. */
export type Id = number | string;

export interface ById {
  id: Id;
}

export interface PageQuery {
  /** From 1. */
  pageNo?: number;
  pageSize?: number;
}

export interface Paging<Row> {
  data?: Row[];
  /** The rows of all pages. */
  total?: number;
}

/** A filter of a list. */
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

/** Page, order and fields of a list, beside its filters. */
export interface QueryParams {
  /** `no` counts from 1. */
  page?: { no: number; size: number };
  order?: { field?: string; fields?: string[]; asc?: boolean };
  select?: { fields: SelectedField[] };
}

/** Pictures that were uploaded before. */
export interface PictureFiles {
  files?: { url: string }[];
}
