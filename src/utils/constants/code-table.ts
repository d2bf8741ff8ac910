/** Maps codes of the back end to their meaning. An unknown code gives undefined. */
export type CodeTable<Row = string> = Readonly<Record<string, Row>>;

/** Returns an object whose keys equal their values: `codes('WAIT', 'IN')` is `{ WAIT: 'WAIT', IN: 'IN' }`. */
export function codes<Code extends string>(...names: Code[]) {
  return Object.fromEntries(names.map(name => [name, name])) as { readonly [Name in Code]: Name };
}
