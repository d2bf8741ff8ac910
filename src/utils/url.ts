interface SplitUrl {
  /** "http", "https" or the empty text. */
  protocol: string;
  hostname: string;
  /** "/" when the address has no path. */
  pathname: string;
  /** With its "?", or the empty text. */
  search: string;
  querystring: string;
  /** With its "#", or the empty text. */
  hash: string;
  /** Path and search. */
  url: string;
}

const ADDRESS = /^(?:(?:(https?):)?\/\/([\w\-_.]+)(?::\d+)?)?(\/[^?#]*)?(\?[^#]*?)?(#.*)?$/;

/** Splits a web address or an in-app path. A text of another form, such as a path without "/", has no parts. */
export function formatUrl(address = ''): SplitUrl {
  const [, protocol = '', hostname = '', pathname = '/', search = '', hash = ''] =
    ADDRESS.exec(address) ?? [];
  return { protocol, hostname, pathname, search, querystring: search.slice(1), hash, url: pathname + search };
}

function decode(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

const decodeField = (text: string) => decode(text.replaceAll('+', ' '));

/** The parameters of a search text, its "?" included. A name that occurs several times has a list of values. */
export function getQueryData(search = ''): Partial<Record<string, string | string[]>> {
  const data = new Map<string, string | string[]>();
  for (const pair of search.slice(1).split('&').filter(Boolean)) {
    const [name = '', ...value] = pair.split('=');
    const key = decodeField(name);
    const text = decodeField(value.join('='));
    const known = data.get(key);
    data.set(key, known === undefined ? text : [known, text].flat());
  }
  return Object.fromEntries(data);
}

/** Removes the fields that are empty, zero, false or absent from the record itself. */
export function compressQuery<Query extends object>(query: Query): Partial<Query> {
  const fields: Partial<Query> = query;
  for (const name of Object.keys(fields) as (keyof Query)[]) if (!fields[name]) delete fields[name];
  return fields;
}

/** Decodes the percent escapes of a text, or of all texts in a list or a record. Nothing is an empty record. */
export function decodeObject(value: unknown): unknown {
  if (typeof value === 'string') return decode(value);
  if (Array.isArray(value)) return value.map(decodeObject);
  if (typeof value !== 'object') return value;
  return Object.fromEntries(Object.entries(value ?? {}).map(([name, field]) => [name, decodeObject(field)]));
}
