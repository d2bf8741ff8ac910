import { deviceWidth } from './constants/screen';
import { cdnPath } from './image-address';

/**
 * A comment, or a whole start tag: what stands in a quoted attribute is never taken for a tag, so that no
 * harmless text becomes markup. Stray "<" before a tag belong to it, for the same reason.
 */
const MARKUP =
  /<!--[\s\S]*?-->|<+([a-z][^\s/>]*)(?=[\s/>])([^=>]*(?:=(?:\s*"[^"]*"|\s*'[^']*'|(?!\s*["']))[^=>]*)*)>/gi;
/** Of several addresses the last: lazy images keep theirs in "data-src". */
const SOURCE = /^.*src=["']([^"']+)/is;

const CELL =
  'font-size:14px;text-align:center;padding-top:14px;padding-bottom:14px;border: 1px solid #cccccc';
const TABLE_TAGS = new Map([
  [
    'table',
    '<table border="1" cellpadding="0" cellspacing="0" width="100%" style="border: 1px solid #cccccc"/>',
  ],
  ['th', `<th style="${CELL}" colspan="2"/>`],
  ['td', `<td style="${CELL}"/>`],
]);

function image(tag: string, attributes: string, width: number): string {
  const address = SOURCE.exec(attributes)?.[1];
  if (!address) return tag;
  const src = cdnPath({ src: address.startsWith('//') ? `https:${address}` : address, width });
  return `<img style="max-width: 100%;" src="${src}">`;
}

/** Fits the pictures of an article to the page and asks for copies of that size; drops its "<br>". */
export function formatHtmlString(html?: string | null, { imgWidth }: { imgWidth?: number } = {}): string {
  const width = (imgWidth || deviceWidth) - 24;
  return (html ?? '').replace(MARKUP, (tag: string, name = '', attributes = '') => {
    if (tag === '<br>') return '';
    return name.toLowerCase() === 'img' ? image(tag, attributes, width) : tag;
  });
}

/** An article as `formatHtmlString` gives it, with lines around the cells of its tables. */
export function formatContet(html?: string | null): string {
  return formatHtmlString(html).replace(
    MARKUP,
    (tag: string, name = '') => TABLE_TAGS.get(name.toLowerCase()) ?? tag,
  );
}
