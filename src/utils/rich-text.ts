import { Dimensions } from 'react-native';
import { cdnPath } from './image-address';

/**
 * Matches a comment or a whole start tag. Quoted attributes and stray "<" before a tag are part of the match, so that
 * replacing tags never turns harmless text into markup.
 */
const MARKUP =
  /<!--[\s\S]*?-->|<+([a-z][^\s/>]*)(?=[\s/>])([^=>]*(?:=(?:\s*"[^"]*"|\s*'[^']*'|(?!\s*["']))[^=>]*)*)>/gi;
/** Matches the last address. Lazy images have the real one in "data-src", after a placeholder in "src". */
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

/** Resizes the images of an article to the page width and removes "<br>". */
export function formatHtmlString(html?: string | null, { imgWidth }: { imgWidth?: number } = {}): string {
  const width = (imgWidth || Dimensions.get('window').width) - 24;
  return (html ?? '').replace(MARKUP, (tag: string, name = '', attributes = '') => {
    if (tag === '<br>') return '';
    return name.toLowerCase() === 'img' ? image(tag, attributes, width) : tag;
  });
}

/** Same as `formatHtmlString`, with borders around table cells. */
export function formatContet(html?: string | null): string {
  return formatHtmlString(html).replace(
    MARKUP,
    (tag: string, name = '') => TABLE_TAGS.get(name.toLowerCase()) ?? tag,
  );
}
