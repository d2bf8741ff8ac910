/**
 * Replaces repeated objects in a response by references, as the purchase service does: [{ '@id': '@id:1', name:
 * 'Dali' }, '@id:1'].
 */
export function withReferences<Answer>(answer: Answer): Answer {
  const places = new Map<object, number>();
  const count = (value: unknown) => {
    if (typeof value !== 'object' || !value) return;
    const uses = places.get(value) ?? 0;
    // Arrays are never replaced.
    if (!Array.isArray(value)) places.set(value, uses + 1);
    if (!uses) for (const [field, each] of Object.entries(value)) if (field !== 'english') count(each);
  };
  count(answer);

  const names = new Map<object, string>();
  const write = (value: unknown): unknown => {
    if (typeof value !== 'object' || !value) return value;
    if (Array.isArray(value)) return value.map(write);
    const name = names.get(value);
    if (name) return name;
    const isShared = (places.get(value) ?? 0) > 1;
    if (isShared) names.set(value, `@id:${names.size + 1}`);
    // The fields in `english` replace others before the references are resolved.
    const copy = Object.fromEntries(
      Object.entries(value).map(([field, each]) => [field, field === 'english' ? each : write(each)]),
    );
    return isShared ? { '@id': names.get(value), ...copy } : copy;
  };
  return write(answer) as Answer;
}
