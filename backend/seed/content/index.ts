import { createItems } from '../mall/items';
import { createComments, type StoredComment } from './comments';
import { createLetters, createWelcome, type Letter } from './letters';

export interface ContentWorld {
  /** The newest is the first. */
  comments: StoredComment[];
}

export interface ContentAccount {
  letters: Letter[];
}

export const content = {
  world: (): ContentWorld => ({ comments: createComments(createItems()) }),
  newcomer: (): ContentAccount => ({ letters: createWelcome() }),
  lin: (): ContentAccount => ({ letters: createLetters() }),
};
