import { onLogout } from '../logout';

/** How many questions to each request function: people who look at a hundred articles don't come back to the first. */
const MOST = 20;

let answers = new WeakMap<object, Map<string, unknown>>();
onLogout(() => {
  answers = new WeakMap();
});

/** What the request function answered last, to this user. One that is made anew at each drawing is never known. */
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
