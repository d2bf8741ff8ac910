/** What the back end's codes mean. A code that the table lacks gives undefined. */
export type CodeTable<Row = string> = Readonly<Record<string, Row>>;

/** Codes under their own names: `codes('WAIT', 'IN')` is `{ WAIT: 'WAIT', IN: 'IN' }`. */
export function codes<Code extends string>(...names: Code[]) {
  return Object.fromEntries(names.map(name => [name, name])) as { readonly [Name in Code]: Name };
}
