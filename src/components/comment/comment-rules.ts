import type { OrderComment } from '@/services/types/content';

/** Masks the middle of a nickname. */
export function omittedString(name = ''): string {
  // Spread into characters, because an emoji takes two places in a string.
  const characters = [...name];
  const { length } = characters;
  if (length > 5) {
    const start = Math.floor((length - 4) / 2);
    return [...characters.slice(0, start), '****', ...characters.slice(start + 4)].join('');
  }
  return name && `${characters[0]}****${length > 1 ? characters.at(-1) : ''}`;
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
