import type { OrderComment } from '@/services/types/content';

/** Masks the middle of a nickname. */
export function omittedString(name = ''): string {
  const { length } = name;
  if (length > 5) {
    const start = Math.floor((length - 4) / 2);
    return `${name.slice(0, start)}****${name.slice(start + 4)}`;
  }
  return name && `${name[0]}****${length > 1 ? name.at(-1) : ''}`;
}

/** Returns the replies to a comment, then each follow-up comment of its buyer with the replies to that. */
export function formatSubCommentList({
  id,
  reviewComments,
  replyComments,
}: Pick<OrderComment, 'id' | 'reviewComments' | 'replyComments'>): OrderComment[] {
  const answersTo = (parentId: number) => (replyComments ?? []).filter(reply => reply.parentId === parentId);
  return [...answersTo(id), ...(reviewComments ?? []).flatMap(review => [review, ...answersTo(review.id)])];
}
