interface SplitUrl {
  /** "http", "https" or ''. */
  protocol: string;
  hostname: string;
  /** "/" if the address has no path. */
  pathname: string;
  /** With its "?", or ''. */
  search: string;
  querystring: string;
  /** With its "#", or ''. */
  hash: string;
  /** Path and search. */
  url: string;
}

const ADDRESS = /^(?:(?:(https?):)?\/\/([\w\-_.]+)(?::\d+)?)?(\/[^?#]*)?(\?[^#]*?)?(#.*)?$/;

/** Splits a URL or a path of the app. All parts are empty for other texts, such as a path without a leading "/". */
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

/** Parses a search string that starts with "?". A parameter that occurs several times has an array of values. */
export function getQueryData(search = ''): Partial<Record<string, string | string[]>> {
  const data = new Map<string, string | string[]>();
  for (const pair of search.slice(1).split('&').filter(Boolean)) {
    const [name = '', ...value] = pair.split('=');
    const key = decodeField(name);
    const text = decodeField(value.join('='));
    const earlier = data.get(key);
    data.set(key, earlier === undefined ? text : [earlier, text].flat());
  }
  return Object.fromEntries(data);
}

/** Removes all empty, zero, false and missing fields from the record itself. */
export function compressQuery<Query extends object>(query: Query): Partial<Query> {
  const fields: Partial<Query> = query;
  for (const name of Object.keys(fields) as (keyof Query)[]) if (!fields[name]) delete fields[name];
  return fields;
}

/** Decodes percent escapes in a text, or in all texts of a list or a record. Returns an empty object for null. */
export function decodeObject(value: unknown): unknown {
  if (typeof value === 'string') return decode(value);
  if (Array.isArray(value)) return value.map(decodeObject);
  if (typeof value !== 'object') return value;
  return Object.fromEntries(Object.entries(value ?? {}).map(([name, field]) => [name, decodeObject(field)]));
}
