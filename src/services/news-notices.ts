import { getApiItemContentArticlePage } from './item';
import type { Id } from './types/query';

interface NewsQuery {
  /** The category that holds the airline's news. */
  id: Id;
  pageNo: number;
  pageSize: number;
  title?: string;
}

/** The airline's news, the latest first. */
export const getNewsNoticeList = ({ id, title, ...page }: NewsQuery) =>
  getApiItemContentArticlePage({
    categoryId: id,
    status: 'PUBLISHED',
    ...page,
    ...(title ? { title } : {}),
  });
