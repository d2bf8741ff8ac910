import { onLogout } from '../logout';

/** The answers kept of each request function. People who have read a hundred articles don't return to the first. */
const MOST = 20;

let answers = new WeakMap<object, Map<string, unknown>>();
onLogout(() => {
  answers = new WeakMap();
});

/**
 * What the request function answered last to this user. It has to be the same function each time, not one made while
 * drawing.
 */
export const getLastAnswer = <Answer>(request: (question: never) => Promise<Answer>, question = '') =>
  answers.get(request)?.get(question) as NonNullable<Answer> | undefined;

export function keepLastAnswer(request: object, question: string | undefined, answer: unknown) {
  if (question === undefined) return;
  const kept = answers.get(request) ?? new Map<string, unknown>();
  kept.delete(question);
  kept.set(question, answer);
  const [oldest = ''] = kept.keys();
  if (kept.size > MOST) kept.delete(oldest);
  answers.set(request, kept);
}
