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

/** What was stored although no answer came. The list says nothing of a post's pictures. */
async function findStored({ title, content }: ArticleDraft, since: number) {
  const { data = [] } = await getApiItemContentArticlePagePersonalArticle({
    status: Object.values(ARTICLE_STATUS).join(),
  });
  return data.find(post => post.title === title && post.content === content && (post.createdAt ?? 0) > since);
}

/** Stores a new post, or changes the one with this id. After a lost answer another try changes what was stored. */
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
