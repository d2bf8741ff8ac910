/**
 * Returns undefined for an empty response of a commerce service. The request client returns the whole body if there is
 * no payload, which looks like a record.
 *
 *     const rule = emptyToUndefined(await getPassengerRule(skuId));
 */
export function emptyToUndefined<Answer>(answer: Answer): NonNullable<Answer> | undefined {
  if (typeof answer !== 'object' || answer === null) return answer ?? undefined;
  const body: { success?: unknown; code?: unknown; resultCode?: unknown } = answer;
  // The request client always returns whole bodies of the flight back end.
  const isWholeBody = (typeof body.success === 'boolean' || body.code === 0) && body.resultCode === undefined;
  return isWholeBody ? undefined : answer;
}
