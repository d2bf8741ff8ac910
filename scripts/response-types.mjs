// Generates `src/services/response-types.json` from the response types in `src/services`. The app uses it to convert
// responses. With --check, it only checks whether the file is up to date.
import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { API, ObjectFlags, SymbolFlags, TypeFlags } from 'typescript/sync';
import { root } from './lib.mjs';

const file = join(root, 'src/services/response-types.json');

const SCALARS = [
  [TypeFlags.StringLiteral, 'code'],
  [TypeFlags.StringLike, 'string'],
  [TypeFlags.NumberLike, 'number'],
  [TypeFlags.BooleanLike, 'boolean'],
];

const api = new API({ cwd: root });
const { checker } = api.createSnapshot({ openProjects: [join(root, 'tsconfig.json')] }).getProjects()[0];

/** Records by name, because they can contain each other. */
const records = {};
const names = new Map();

const isForm = form => !!form && (typeof form === 'string' || Object.keys(form).length > 0);

const fieldsOf = type => {
  const declared = checker
    .getPropertiesOfType(type)
    .map(field => [field.name, formOf(checker.getTypeOfSymbol(field))]);
  const any = checker.getIndexInfosOfType(type).map(({ valueType }) => ['*', formOf(valueType)]);
  const fields = [...declared, ...any, ['!', promisedIn(type)]];
  return Object.fromEntries(fields.filter(([, form]) => isForm(form)));
};

/** Returns the records and lists that are never missing, each with its empty value. */
const promisedIn = type => {
  const fields = checker.getPropertiesOfType(type).map(field => [field.name, checker.getTypeOfSymbol(field)]);
  return Object.fromEntries(
    fields
      .filter(([, { flags }]) => flags & (TypeFlags.Object | TypeFlags.Intersection))
      .map(([name, field]) => [name, checker.isArrayLikeType(field) ? [] : {}]),
  );
};

/**
 * Returns one form for all members of a union, or undefined. Different records are merged to one with all their fields.
 * A list among them counts as a record with any field names. A record instead of a plain value isn't converted.
 */
function common(forms) {
  const [first, ...others] = [...new Map(forms.map(form => [JSON.stringify(form), form])).values()];
  if (!others.length) return first;
  const members = [first, ...others];
  if (members.every(Array.isArray)) {
    const form = common(members.flat());
    return isForm(form) ? [form] : undefined;
  }
  const tables = members.map(form => {
    if (Array.isArray(form)) return { '*': form[0] };
    return typeof form === 'string' ? records[form] : form;
  });
  const values = members.filter((_, index) => !tables[index]);
  if (values.length) return values.length === 1 ? values[0] : undefined;
  // A field that is never missing in one record may be missing in another.
  const fields = new Set(tables.flatMap(Object.keys).filter(name => name !== '!'));
  return Object.fromEntries(
    [...fields]
      .map(name => [name, common(tables.filter(table => name in table).map(table => table[name]))])
      .filter(([, form]) => isForm(form)),
  );
}

/** Returns "number", the name of a record, `[form]` for a list and so on. Undefined if any value is allowed. */
function formOf(type) {
  const [, scalar] = SCALARS.find(([flags]) => type.flags & flags) ?? [];
  if (scalar) return scalar;
  if (type.flags & TypeFlags.Union) {
    const members = type.getTypes().filter(({ flags }) => !(flags & (TypeFlags.Undefined | TypeFlags.Null)));
    return common(members.map(formOf));
  }
  if (!(type.flags & (TypeFlags.Object | TypeFlags.Intersection))) return undefined;
  if (checker.isArrayLikeType(type)) {
    const form = common(checker.getTypeArguments(type).map(formOf));
    return isForm(form) ? [form] : undefined;
  }
  return names.get(type.id) ?? recordOf(type);
}

function recordOf(type) {
  const { name = '' } = type.getAliasSymbol() ?? type.getSymbol() ?? {};
  const isGeneric =
    type.getAliasTypeArguments()?.length ||
    (type.objectFlags & ObjectFlags.Reference && checker.getTypeArguments(type).length);
  if (!/^[A-Z]/.test(name) || isGeneric) return fieldsOf(type);
  const namesakes = Object.keys(records).filter(each => each.replace(/\d+$/, '') === name).length;
  const unique = namesakes ? `${name}${namesakes + 1}` : name;
  names.set(type.id, unique);
  records[unique] = {};
  records[unique] = fieldsOf(type);
  return unique;
}

const at = { document: join(root, 'backend/addresses.ts'), position: 0 };
const endpoints = checker.getDeclaredTypeOfSymbol(
  checker.resolveName('Endpoints', SymbolFlags.TypeAlias, at),
);
const answers = {};
for (const endpoint of checker.getPropertiesOfType(endpoints)) {
  const answer = checker
    .getPropertiesOfType(checker.getTypeOfSymbol(endpoint))
    .find(({ name }) => name === 'answer');
  const form = formOf(checker.getTypeOfSymbol(answer));
  if (isForm(form)) answers[endpoint.name] = form;
}
api.close();

/** Writes one line per entry. */
const linesOf = table =>
  Object.entries(table).map(([name, form]) => `  ${JSON.stringify(name)}: ${JSON.stringify(form)}`);
const text = `{
"records": {
${linesOf(records).join(',\n')}
},
"responses": {
${linesOf(answers).join(',\n')}
}
}
`;
const isUpToDate = readFileSync(file, 'utf8') === text;
if (process.argv.includes('--check')) {
  if (!isUpToDate) console.log('The response types have changed: npm run response-types');
  process.exit(isUpToDate ? 0 : 1);
}
if (!isUpToDate) writeFileSync(file, text);
