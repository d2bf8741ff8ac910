/*
 * Fetches one page of a category's published articles; an empty `title` is left out, just like a
 * missing one.
 */
import { getApiItemContentArticlePage } from './item';
import type { Id } from './types/query';

interface NewsQuery {
  /** Category of the airline's news. */
  id: Id;
  pageNo: number;
  pageSize: number;
  title?: string;
}

export const getNewsNoticeList = ({ id, title, ...page }: NewsQuery) =>
  getApiItemContentArticlePage({
    categoryId: id,
    status: 'PUBLISHED',
    ...page,
    ...(title ? { title } : {}),
  });
