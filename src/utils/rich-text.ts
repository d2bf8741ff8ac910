import { Dimensions } from 'react-native';
import { HTML_TAG_REG } from './constants/patterns';
import { cdnPath } from './image-address';

/**
 * Matches a comment or a whole start tag. Quoted attributes and stray "<" before a tag are part of the match, so that
 * replacing tags never turns harmless text into markup.
 */
const MARKUP =
  /<!--[\s\S]*?-->|<+([a-z][^\s/>]*)(?=[\s/>])([^=>]*(?:=(?:\s*"[^"]*"|\s*'[^']*'|(?!\s*["']))[^=>]*)*)>/gi;
/**
 * Matches the last address, if possible one without embedded data. Lazy images have the real address in "data-src", and a
 * placeholder in "src".
 */
const SOURCE = /^(?:.*src=["'](?!data:)|.*src=["'])([^"']+)/is;

const CELL =
  'font-size:14px;text-align:center;padding-top:14px;padding-bottom:14px;border: 1px solid #cccccc';
const TABLE = 'border="1" cellpadding="0" cellspacing="0" width="100%" style="border: 1px solid #cccccc';
const SPAN = /\s(colspan|rowspan)\s*=\s*["']?(\d+)/gi;
const COLOR = /[\s;"'](?:color|background|background-color)\s*:[^;"']*/gi;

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

/** Returns the colours of a table or a cell as styles. Without its background, white text would be invisible. */
function getColors(attributes: string) {
  const styles = attributes.replace(/\sbgcolor\s*=\s*["']?(#?\w+)/i, ';background:$1;').match(COLOR) ?? [];
  return styles.map(style => `;${style.slice(1)}`).join('');
}

/** Returns the number of cells in each table row, after 0 for the text before the first one. */
function countCells(html: string) {
  const counts = [0];
  for (const [, name = ''] of html.matchAll(MARKUP)) {
    if (/^tr$/i.test(name)) counts.push(0);
    else if (/^t[hd]$/i.test(name)) counts.push((counts.pop() ?? 0) + 1);
  }
  return counts;
}

/** Same as `formatHtmlString`, with borders around table cells. A header that is alone in its row has two columns. */
export function formatContet(html?: string | null): string {
  const text = formatHtmlString(html);
  const cellCounts = countCells(text);
  let row = 0;
  return text.replace(MARKUP, (tag: string, name = '', attributes = '') => {
    const kind = name.toLowerCase();
    if (kind === 'tr') row++;
    if (kind === 'table') return `<table ${TABLE}${getColors(attributes)}"/>`;
    if (kind !== 'th' && kind !== 'td') return tag;
    const spans = Array.from(` ${attributes}`.matchAll(SPAN), ([, span, count]) => ` ${span}="${count}"`);
    if (kind === 'th' && !spans.length && cellCounts[row] === 1) spans.push(' colspan="2"');
    return `<${kind} style="${CELL}${getColors(attributes)}"${spans.join('')}/>`;
  });
}

/** Entities that desktop editors write. */
const ENTITIES: Record<string, string | undefined> = {
  nbsp: ' ',
  ensp: ' ',
  emsp: ' ',
  lt: '<',
  gt: '>',
  amp: '&',
  quot: '"',
  apos: "'",
  lsquo: '‘',
  rsquo: '’',
  ldquo: '“',
  rdquo: '”',
  ndash: '–',
  mdash: '—',
  hellip: '…',
  middot: '·',
  bull: '•',
  times: '×',
  deg: '°',
  yen: '¥',
  rarr: '→',
  le: '≤',
  ge: '≥',
};

/** Matches comments and styles, which Word adds to copied texts. */
const HIDDEN_TEXT = /<!--[\s\S]*?-->|<style\b[\s\S]*?<\/style>/gi;

/** Returns the text of HTML, for texts that are shown without a web view. */
export const toPlainText = (html?: string | null) =>
  (html ?? '')
    .replace(HIDDEN_TEXT, '')
    .replace(HTML_TAG_REG, '')
    .replace(/&(?:#(\d{1,6}|x[\da-f]{1,5})|(\w+));/gi, (entity, code, name) =>
      code ? String.fromCodePoint(Number(`0${code}`)) : (ENTITIES[name] ?? entity),
    );

/** Whether HTML shows anything. An emptied editor still sends an empty paragraph. */
export const hasContent = (html?: string | null) =>
  /<(?:img|video|svg)\b|background/i.test(html ?? '') || toPlainText(html).trim() !== '';
