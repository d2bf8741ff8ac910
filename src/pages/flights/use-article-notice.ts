import { getApiItemContentArticleQuery } from '@/services/item';
import type { Id } from '@/services/types/query';
import { useRecord } from '@/utils/hooks/use-record';

/** Returns the text of an article named in the app settings, for the notice at the top of a form. */
export function useArticleNotice(articleId: unknown) {
  const article = useRecord(getApiItemContentArticleQuery, articleId ? { id: articleId as Id } : undefined, {
    showsCached: true,
    hasToast: true,
  });
  return article.answer?.article?.content;
}
