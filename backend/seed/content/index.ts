/*
 * Gathers the seed content behind one object: shared posts and comments, and the letters of single
 * accounts. The world comes in two steps, because comments on posts are created from the posts
 * that `world` returns.
 */
import { createItems } from '../mall/items';
import { createReviews } from '../mall/reviews';
import type { StoredComment } from './comments';
import { createLetters, createWelcome, type Letter } from './letters';
import { createPostComments } from './post-comments';
import { createPosts, type Post } from './posts';

export interface ContentWorld {
  /** Newest first, also in the comments. */
  posts: Post[];
  comments: StoredComment[];
}

export interface ContentAccount {
  letters: Letter[];
}

export const content = {
  world: (): Omit<ContentWorld, 'comments'> => ({ posts: createPosts() }),
  // Reviews depend on the mall's items instead, which are created anew for this call.
  comments: ({ posts }: Pick<ContentWorld, 'posts'>): StoredComment[] => [
    ...createReviews(createItems()),
    ...createPostComments(posts),
  ],
  newUser: (): ContentAccount => ({ letters: createWelcome() }),
  lin: (): ContentAccount => ({ letters: createLetters() }),
};
