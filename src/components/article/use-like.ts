import { useReducer, useRef } from 'react';
import { useWithLogin } from '@/app/shell/use-with-login';
import { useFrontCheck } from '@/platform/navigation';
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
import { refetchScreen } from '@/utils/hooks/use-refetch';

const LIKE = CONTENT_OP_TYPE.thumbUp;

const target = (ownerId: number) => ({
  targetOwner: { id: ownerId },
  targetType: CONTENT_TARGET_TYPE.ugcArticle,
  opType: LIKE,
});

export const likeArticle = (articleId: number, ownerId: number) =>
  postApiItemContentUpCreate({ targetId: articleId, ...target(ownerId) });
export const unlikeArticle = (articleId: number, ownerId: number) =>
  postApiItemContentUpCancel({ targetId: [articleId], ...target(ownerId) });

async function fetchIsLiked(id: number) {
  const { article } = await quietly(() => getApiItemContentArticleQuery({ id }));
  return !!article?.operated?.includes(LIKE);
}

/** Likes since a post was loaded. Outside the component, because its state is lost when the card scrolls away. */
const decisions = new WeakMap<Partial<Article>, boolean>();

interface LikeOptions {
  /** Id sent as the post's owner, by default the author's. */
  ownerId?: number;
  /** Debounce of the request, in milliseconds. */
  debounce?: number;
  /** Called when the request has succeeded. */
  onSent?: () => void;
}

/** Returns whether the user likes a post, and the number of likes. Updates them optimistically. */
export function useLike(
  article: Partial<Article>,
  { ownerId = article.createdBy?.id ?? 0, debounce = 1000, onSent }: LikeOptions = {},
) {
  const withLogin = useWithLogin();
  const isInFront = useFrontCheck();
  const { id, operated, likeCount = 0 } = article;
  const wasLiked = !!operated?.includes(LIKE);
  const isLiked = decisions.get(article) ?? wasLiked;
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  function decide(next: boolean) {
    decisions.set(article, next);
    redraw();
  }

  async function send(next: boolean) {
    if (!id) return;
    try {
      if (await (next ? likeArticle : unlikeArticle)(id, ownerId)) {
        // A refetch keeps equal records. Without this, it would keep the like after the user has removed it elsewhere.
        article.operated = next ? [LIKE] : [];
        article.likeCount = likeCount + Number(next) - Number(wasLiked);
        onSent?.();
      } else decide(!next);
      // The screen that the user has opened since then may show the post as it was before.
      if (!isInFront()) refetchScreen();
    } catch (error) {
      // If the response was lost, the request may still have succeeded.
      decide(mayHaveSucceeded(error) ? await fetchIsLiked(id).catch(() => !next) : !next);
      ignoreRequestError(error);
    }
  }
  const toggle = withLogin(() => {
    decide(!isLiked);
    clearTimeout(timer.current);
    timer.current = setTimeout(send, debounce, !isLiked);
  });
  return { isLiked, likeCount: likeCount + Number(isLiked) - Number(wasLiked), toggle };
}
