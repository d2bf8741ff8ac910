/*
 * Covers the masking of names around its length limits, and the order and filtering of replies.
 */
import type { OrderComment } from '@/services/types/content';
import { formatSubCommentList, omittedString } from './comment-rules';

// From six characters on, four are replaced: seven leave floor((7 - 4) / 2) = 1 in front and two
// behind. Shorter names keep the first and last.
test.each([
  ['', ''],
  ['李', '李****'],
  ['Nora', 'N****a'],
  ['abcdef', 'a****f'],
  ['abcdefg', 'a****fg'],
  ['abcdefghij', 'abc****hij'],
  ['😀小猫🐱', '😀****🐱'],
])('masks the name %j as %j', (name, shown) => {
  expect(omittedString(name)).toBe(shown);
});

test('sorts replies below their comment, and leaves out those to a deleted comment', () => {
  const to = (id: number, parentId: number) => ({ id, parentId }) as OrderComment;
  const following = formatSubCommentList({
    id: 1,
    reviewComments: [to(2, 1), to(5, 1)],
    replyComments: [to(12, 2), to(11, 1), to(15, 5), to(19, 9)],
  });
  // Reply 19 is missing because its parent 9 isn't among the comments.
  expect(following.map(({ id }) => id)).toEqual([11, 2, 12, 5, 15]);
});
