import { createLetters, createWelcome, type Letter } from './letters';

export interface ContentAccount {
  letters: Letter[];
}

export const content = {
  newcomer: (): ContentAccount => ({ letters: createWelcome() }),
  lin: (): ContentAccount => ({ letters: createLetters() }),
};
