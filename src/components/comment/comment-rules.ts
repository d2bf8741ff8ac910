import type { OrderComment } from '@/services/types/content';

/** A nickname with its middle hidden. */
export function omittedString(name = ''): string {
  const { length } = name;
  if (length > 5) {
    const start = Math.floor((length - 4) / 2);
    return `${name.slice(0, start)}****${name.slice(start + 4)}`;
  }
  return name && `${name[0]}****${length > 1 ? name.at(-1) : ''}`;
}

/** What follows a comment: the answers to it, then each thing that its buyer added with the answers to that. */
export function formatSubCommentList({
  id,
  reviewComments,
  replyComments,
}: Pick<OrderComment, 'id' | 'reviewComments' | 'replyComments'>): OrderComment[] {
  const answersTo = (parentId: number) => (replyComments ?? []).filter(reply => reply.parentId === parentId);
  return [...answersTo(id), ...(reviewComments ?? []).flatMap(review => [review, ...answersTo(review.id)])];
}
