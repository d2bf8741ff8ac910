/** Validation rule. Empty values only break `required`. */
export interface Rule {
  required?: boolean;
  pattern?: RegExp;
  /** Compared with a number, or with the length of a string or array. */
  min?: number;
  max?: number;
  len?: number;
  validator?: (value: unknown) => boolean;
  /** Error message. */
  message?: string;
}

export type RuleKind = Exclude<keyof Rule, 'message'>;

/** Default messages. Placeholders such as "{label}" and "{max}" are replaced. "unnamed" stands for a missing label. */
export type RuleMessages = Record<RuleKind | 'unnamed', string>;

export const isEmpty = (value: unknown) =>
  value === undefined || value === null || value === '' || (Array.isArray(value) && value.length === 0);

const sizeOf = (value: unknown) =>
  typeof value === 'string' || Array.isArray(value) ? value.length : Number(value);

const broken: Record<Exclude<RuleKind, 'required'>, (value: unknown, rule: Rule) => boolean> = {
  pattern: (value, { pattern }) => String(value).search(pattern as RegExp) < 0,
  min: (value, { min = 0 }) => sizeOf(value) < min,
  max: (value, { max = 0 }) => sizeOf(value) > max,
  len: (value, { len }) => sizeOf(value) !== len,
  validator: (value, { validator }) => !validator?.(value),
};

function findBrokenRule(value: unknown, rule: Rule): RuleKind | undefined {
  if (isEmpty(value)) return rule.required ? 'required' : undefined;
  return (Object.keys(broken) as (keyof typeof broken)[]).find(
    kind => rule[kind] !== undefined && broken[kind](value, rule),
  );
}

/** Returns the messages of the broken rules. */
export function check(
  value: unknown,
  rules: Rule[],
  label: string | undefined,
  messages: RuleMessages,
): string[] {
  return rules.flatMap(rule => {
    const kind = findBrokenRule(value, rule);
    if (!kind) return [];
    const filled = { ...rule, label: label || messages.unnamed } as Record<string, unknown>;
    return rule.message ?? messages[kind].replace(/\{(\w+)\}/g, (_, name: string) => String(filled[name]));
  });
}
