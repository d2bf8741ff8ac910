import type { Context } from 'hono';
import type { CommentDraft } from '@/services/types/content';
import { type Backend, pageOf } from '../../answers';
import { checkPictures } from '../../check-picture';
import { Refusal } from '../../refusal';
import { type StoredComment, toThread } from '../../seed/content/comments';
import { isPublished, type Post } from '../../seed/content/posts';
import { type Account, nextId } from '../../world';
import { countLikes, isPost, notify } from './community';

const gone = () => new Refusal('comment.missing', '该内容已被删除', 'This has been removed');

interface CommentCall {
  account: Account;
  payload: CommentDraft;
  c: Context;
}

/** Comments on posts and reviews of items, with their counts. */
export function commentRoutes({ answer, answerUser, world }: Backend) {
  /** Returns the reviews of variants, whose ids are separated by commas. */
  const reviewsOf = (skuIds: string) => {
    const ids = new Set(skuIds.split(',').map(Number));
    return world.comments
      .filter(({ topId, assistTargetId = 0 }) => topId === -1 && ids.has(assistTargetId))
      .map(comment => toThread(comment, world.comments));
  };
  const commentsOn = (postId: unknown) =>
    world.comments.filter(
      ({ targetId, targetType }) => targetType === 'UGC_ARTICLE' && targetId === Number(postId),
    );

  answer('GET /api/item/content/comment/page-comment-with-children', ({ payload }) => {
    if (!isPost(payload.targetType)) {
      const found = reviewsOf(payload.assistTargetId ?? '').filter(
        ({ images, reviewComments, isFeature }) =>
          (!payload.hasImage || !!images?.files?.length) &&
          (!payload.hasReview || !!reviewComments?.length) &&
          (!payload.isFeature || isFeature),
      );
      return pageOf(found, payload);
    }
    const comments = commentsOn(payload.targetId);
    const { topId = -1, replySize } = payload;
    const asked = comments.filter(comment => comment.topId === Number(topId));
    // Comments are sorted from new to old, replies from old to new.
    const { data, total } = pageOf(topId === -1 ? asked : asked.reverse(), payload);
    return {
      data: data.map(comment => {
        const { replyComments, ...said } = toThread(comment, comments);
        return { ...said, replyComments: replyComments?.slice(0, replySize ? Number(replySize) : undefined) };
      }),
      total,
    };
  });

  answer('GET /api/item/content/up/query-statistics', ({ payload }) =>
    [payload.targetId].flat().map(id => {
      const targetId = Number(id);
      if ([payload.targetType].flat().some(isPost)) {
        const said = commentsOn(id).filter(({ statusDict }) => statusDict === 'PUBLISHED');
        const post = world.posts.find(({ id }) => id === targetId);
        return {
          targetId,
          likeCount: post && countLikes(world, post),
          commentCount: said.filter(({ topId }) => topId === -1).length,
          replyCommentCount: said.filter(({ topId }) => topId !== -1).length,
        };
      }
      const comments = reviewsOf(id);
      return {
        targetId,
        commentCount: comments.length,
        featureCount: comments.filter(({ isFeature }) => isFeature).length,
        hasImagesCount: comments.filter(({ images }) => images?.files?.length).length,
        hasReviewCount: comments.filter(({ reviewComments }) => reviewComments?.length).length,
      };
    }),
  );

  function findPost(draft: CommentDraft) {
    const post = isPost(draft.targetType) && world.posts.find(({ id }) => id === Number(draft.targetId));
    if (!post || !isPublished(post)) throw gone();
    return post;
  }
  function addComment({ account, payload, c }: CommentCall, post: Post, to?: StoredComment) {
    const { content, images } = payload;
    const files = checkPictures(images, c).files.slice(0, 1);
    if (!content.trim() && !files.length) {
      throw new Refusal('comment.empty', '请输入评论内容', 'Please write something');
    }
    const { id: userId, nickname, username, avatar } = account.user;
    const topId = to && to.topId !== -1 ? to.topId : (to?.id ?? -1);
    const id = nextId(world);
    world.comments.unshift({
      id,
      targetId: post.id,
      targetType: 'UGC_ARTICLE',
      topId,
      parentId: to?.id ?? -1,
      content,
      images: { files },
      statusDict: 'PUBLISHED',
      createdAt: Date.now(),
      commentator: { id: userId, nickname, username, avatar },
      commentRecipient: to?.commentator,
    });
    const words = content || '[图片]';
    const text = [words, content || '[Picture]'] as const;
    if (to) notify(world, to.commentator?.id, account, 'reply', post, text);
    if (to?.commentator?.id !== post.createdBy.id)
      notify(world, post.createdBy.id, account, 'comment', post, text);
    return id;
  }
  answerUser('POST /api/item/content/comment/create', call => addComment(call, findPost(call.payload)));
  answerUser('POST /api/item/content/comment/reply', call => {
    const post = findPost(call.payload);
    const to = commentsOn(post.id).find(({ id }) => id === Number(call.payload.parentId));
    if (!to) throw gone();
    return addComment(call, post, to);
  });
  /** Keeps the comment in its thread, but without content. */
  answerUser('POST /api/item/content/comment/delete', ({ account, payload }) => {
    const comment = world.comments.find(
      ({ id, commentator, targetType }) =>
        id === Number(payload.id) && commentator?.id === account.user.id && isPost(targetType),
    );
    if (!comment) throw gone();
    Object.assign(comment, { statusDict: 'DELETED', content: '', images: undefined, english: undefined });
    return true;
  });
}
