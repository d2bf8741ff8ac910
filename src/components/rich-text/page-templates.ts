/**
 * Merchants write some of these texts, so scripts, frames and forms are blocked. The policy can't block a redirect by a
 * <meta> tag: `page` removes these.
 */
const POLICY = "script-src 'none'; object-src 'none'; frame-src 'none'; form-action 'none'";

/** Replaces units like "vh" and "dvh" with "vw". Otherwise a view that is as high as its content would grow without end. */
const withoutViewHeights = (html: string) =>
  html.replace(/([:\s(,][\d.]+)(?:[dls]?vh|vmin|vmax)\b/gi, '$1vw');

/**
 * Replaces single "&nbsp;" between words, which many editors write for each blank. Lines would break within the words.
 * After a number it stays, as in "23&nbsp;kg".
 */
const withBlanks = (html: string) => html.replace(/(?<=[a-z])&nbsp;\b/gi, ' ');

const page = (body: string, rules: string) => `<!doctype html>
<html>
<head>
<meta charset="utf-8">
<meta http-equiv="Content-Security-Policy" content="${POLICY}">
<meta name="viewport" content="width=device-width, initial-scale=1, minimum-scale=1, maximum-scale=1, user-scalable=no">
<style>
/* With a height of 100%, a view that is as high as its content would stay empty. */
html, body { min-width: 0 !important; height: auto !important; margin: 0; padding: 0; }
body { display: flow-root; color: #333; font: 14px/1.7 sans-serif; overflow-wrap: break-word; }
/* Texts from desktop editors have fixed widths. */
* { max-width: 100% !important; box-sizing: border-box; }
pre { white-space: pre-wrap; }
body td, body th { white-space: normal; }
[style*="nowrap"] { white-space: normal !important; }
video { height: auto; }
/* The policy blocks these. They would leave a gap or show an error. Other objects show their alternative content. */
iframe, embed, object:empty { display: none; }
body > :first-child { margin-top: 0; }
body > :last-child { margin-bottom: 0; }
a { color: #0f2063; }
${rules}
</style>
</head>
<body>${withBlanks(withoutViewHeights(body)).replace(/<meta\b/gi, '<x-meta')}</body>
</html>`;

const IMAGE = 'img { display: block; width: 100% !important; height: auto !important; }';
const SMALL_PRINT = `body { font-size: 12px; }\n${IMAGE}`;
/**
 * Without a minimum width, a long text would squeeze the words beside it into columns of single letters. It is smaller if
 * cells span rows, because such a table can have more columns than each of its rows has cells.
 */
const getTableRules = (html: string) => `table { border-collapse: collapse; border: 1px solid #ccc; }
th, td { min-width: ${/rowspan/i.test(html) ? 'min(4em, 12vw)' : '4em'}; padding: 8px 0; border: 1px solid #ccc; text-align: center; word-break: break-word; }
/* Rows of more than four cells would be too wide with it. */
tr > :nth-last-child(n + 5), tr > :nth-last-child(n + 5) ~ * { min-width: 0; }`;

export const plainPage = (html: string) => page(html, IMAGE);
export const smallPrintPage = (html: string) => page(html, SMALL_PRINT);
export const smallPrintTablePage = (html: string) => page(html, `${SMALL_PRINT}\n${getTableRules(html)}`);

/** HTML page for content with tables. */
export const formatHtml = (html: string) =>
  page(html, `img { width: 100%; height: auto; }\n${getTableRules(html)}`);
