import { useRef, useState } from 'react';
import { ignoreRequestError } from '@/services/ignore-request-error';
import { postApiItemContentUpCancel, postApiItemContentUpCreate } from '@/services/item';
import type { Article } from '@/services/types/content';
import { CONTENT_OP_TYPE, CONTENT_TARGET_TYPE } from '@/utils/constants/content';

const LIKE = CONTENT_OP_TYPE.thumbUp;
/** Who taps back and forth sends only what they decided for. */
const DECIDED_AFTER = 1000;

const target = (ownerId: number) => ({
  targetOwner: { id: ownerId },
  targetType: CONTENT_TARGET_TYPE.ugcArticle,
  opType: LIKE,
});

export const likeArticle = (articleId: number, ownerId: number) =>
  postApiItemContentUpCreate({ targetId: Number(articleId), ...target(Number(ownerId)) });
export const unlikeArticle = (articleId: number, ownerId: number) =>
  postApiItemContentUpCancel({ targetId: [Number(articleId)], ...target(Number(ownerId)) });

/** Whether the user likes a post, shown at once and then sent. */
export function useLike({ id, createdBy, operated }: Partial<Article>) {
  const given = !!operated?.includes(LIKE);
  const [state, setState] = useState({ operated, isLiked: given });
  if (state.operated !== operated) setState({ operated, isLiked: given });
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  async function send(isLiked: boolean) {
    if (!id) return;
    const takeBack = () => setState(old => ({ ...old, isLiked: !isLiked }));
    try {
      if (!(await (isLiked ? likeArticle : unlikeArticle)(id, createdBy?.id ?? 0))) takeBack();
    } catch (error) {
      takeBack();
      ignoreRequestError(error);
    }
  }
  function toggle() {
    const isLiked = !state.isLiked;
    setState({ operated, isLiked });
    clearTimeout(timer.current);
    timer.current = setTimeout(send, DECIDED_AFTER, isLiked);
  }
  return { isLiked: state.isLiked, toggle };
}
