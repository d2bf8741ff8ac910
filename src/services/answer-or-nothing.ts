/**
 * The answer of a commerce service, or nothing when it found none: for an empty payload the request client
 * hands over the whole body, which looks like an answer.
 *
 *     const rule = answerOrNothing(await getPassengerRule(skuId));
 */
export function answerOrNothing<Answer>(answer: Answer): NonNullable<Answer> | undefined {
  if (typeof answer !== 'object' || answer === null) return answer ?? undefined;
  const body: { success?: unknown; code?: unknown; resultCode?: unknown } = answer;
  // The flight back end's replies always arrive whole.
  const isWholeBody = (typeof body.success === 'boolean' || body.code === 0) && body.resultCode === undefined;
  return isWholeBody ? undefined : answer;
}
