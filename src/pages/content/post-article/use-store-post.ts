import { useRef } from 'react';
import { justBefore } from '@/platform/china-time';
import {
  getApiItemContentArticlePagePersonalArticle,
  postApiItemContentArticleCreateUGC,
  postApiItemContentArticleUpdateUGC,
} from '@/services/item';
import { mayHaveSucceeded } from '@/services/request-error';
import type { Article, ArticleDraft } from '@/services/types/content';
import { ARTICLE_STATUS } from '@/utils/constants/content';

/** Finds a post that was stored although the response was lost. The list doesn't contain pictures to compare. */
async function findStored({ title, content }: ArticleDraft, since: number) {
  const { data = [] } = await getApiItemContentArticlePagePersonalArticle({
    status: Object.values(ARTICLE_STATUS).join(),
  });
  return data.find(post => post.title === title && post.content === content && (post.createdAt ?? 0) > since);
}

/** Creates a post, or updates the one with this id. If a response was lost, a retry updates the post that was created. */
export function useStorePost(id?: Article['id']) {
  const storedId = useRef(id);
  const unanswered = useRef<Parameters<typeof findStored>>(undefined);
  return async (draft: ArticleDraft) => {
    if (unanswered.current) storedId.current ??= (await findStored(...unanswered.current))?.id;
    if (storedId.current) return postApiItemContentArticleUpdateUGC({ ...draft, id: storedId.current });
    const since = justBefore();
    return postApiItemContentArticleCreateUGC(draft).catch(error => {
      if (mayHaveSucceeded(error)) unanswered.current = [draft, since];
      throw error;
    });
  };
}
