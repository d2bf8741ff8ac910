import { getApiItemContentArticleQuery } from '@/services/item';
import type { Id } from '@/services/types/query';
import { useRecord } from '@/utils/hooks/use-record';

/** The text of an article that the app's settings name, for the strip at the top of a form. */
export function useArticleNotice(articleId: unknown) {
  const article = useRecord(getApiItemContentArticleQuery, articleId ? { id: articleId as Id } : undefined, {
    showsCached: true,
  });
  return article.answer?.article?.content;
}
