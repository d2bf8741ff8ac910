import { useReducer, useRef } from 'react';
import { useWithLogin } from '@/app/shell/use-with-login';
import { ignoreRequestError } from '@/services/ignore-request-error';
import {
  getApiItemContentArticleQuery,
  postApiItemContentUpCancel,
  postApiItemContentUpCreate,
} from '@/services/item';
import { quietly } from '@/services/quietly';
import { mayHaveSucceeded } from '@/services/request-error';
import type { Article } from '@/services/types/content';
import { CONTENT_OP_TYPE, CONTENT_TARGET_TYPE } from '@/utils/constants/content';

const LIKE = CONTENT_OP_TYPE.thumbUp;
/** Taps within this time change only what is sent in the end. */
const DECIDED_AFTER = 1000;

const target = (ownerId: number) => ({
  targetOwner: { id: ownerId },
  targetType: CONTENT_TARGET_TYPE.ugcArticle,
  opType: LIKE,
});

export const likeArticle = (articleId: number, ownerId: number) =>
  postApiItemContentUpCreate({ targetId: articleId, ...target(ownerId) });
export const unlikeArticle = (articleId: number, ownerId: number) =>
  postApiItemContentUpCancel({ targetId: [articleId], ...target(ownerId) });

async function isLikedThere(id: number) {
  const { article } = await quietly(() => getApiItemContentArticleQuery({ id }));
  return !!article?.operated?.includes(LIKE);
}

/** What people decided since a post was loaded. Its card forgets it when it scrolls away. */
const decisions = new WeakMap<Partial<Article>, boolean>();

/**
 * Whether the user likes a post, and how many people do. A change shows at once and is then sent; `onSent` is called
 * when the back end has it.
 */
export function useLike(article: Partial<Article>, onSent?: () => void) {
  const withLogin = useWithLogin();
  const { id, createdBy, operated, likeCount = 0 } = article;
  const wasLiked = !!operated?.includes(LIKE);
  const isLiked = decisions.get(article) ?? wasLiked;
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  function decide(next: boolean) {
    decisions.set(article, next);
    redraw();
  }

  async function send(isLiked: boolean) {
    if (!id) return;
    try {
      if (await (isLiked ? likeArticle : unlikeArticle)(id, createdBy?.id ?? 0)) onSent?.();
      else decide(!isLiked);
    } catch (error) {
      // Without an answer the like may have been counted all the same.
      decide(mayHaveSucceeded(error) ? await isLikedThere(id).catch(() => !isLiked) : !isLiked);
      ignoreRequestError(error);
    }
  }
  const toggle = withLogin(() => {
    decide(!isLiked);
    clearTimeout(timer.current);
    timer.current = setTimeout(send, DECIDED_AFTER, !isLiked);
  });
  return { isLiked, likeCount: likeCount + Number(isLiked) - Number(wasLiked), toggle };
}
