import { Dimensions } from 'react-native';
import { cdnPath } from './image-address';
import { formatContet, formatHtmlString, hasContent, toPlainText } from './rich-text';

const SRC = 'https://img.example.com/a.png';
const image = (width = Dimensions.get('window').width - 24) =>
  `<img style="max-width: 100%;" src="${cdnPath({ src: SRC, width })}">`;

it.each([
  ['a<br>b<br/>c<br />', 'ab<br/>c<br />'],
  [`<p><IMG alt="a>b" width='900' src='//img.example.com/a.png' /></p>`, `<p>${image()}</p>`],
  [`<img src="/wait.gif" data-src="${SRC}">`, image()],
  [`<img data-src="${SRC}" src="data:image/gif;base64,R0lGOD">`, image()],
  ['<img alt="no address">', '<img alt="no address">'],
  [undefined, ''],
])('formats %p', (html, formatted) => {
  expect(formatHtmlString(html)).toBe(formatted);
});

it('accepts another image width', () => {
  expect(formatHtmlString(`<img src="${SRC}">`, { imgWidth: 224 })).toBe(image(200));
});

it('adds borders to tables, and changes nothing the second time', () => {
  const once = formatContet(
    '<table border="9" width="10"><thead><tr><th class="x">A</th></tr></thead><tr><td>B</td></tr></table>',
  );
  expect(once).toMatch(
    /^<table border="1"[^>]* width="100%"[^>]*\/><thead><tr><th style="[^"]+" colspan="2"\/>A<\/th><\/tr><\/thead><tr><td style="[^"]+"\/>B<\/td><\/tr><\/table>$/,
  );
  expect(formatContet(once)).toBe(once);
});

it('keeps each cell of a table below its header', () => {
  const table =
    '<tr><th>Cabin</th><th>Change</th><th colspan=2>Fees</th></tr>' +
    '<tr><td rowspan="2" width="80">Y</td><td>Free</td><td>5%</td><td>10%</td></tr>';
  const spans = (html: string) =>
    html.match(/<t[hd][^>]*>/g)?.map(tag => tag.match(/\w+span="\d"/)?.[0] ?? '');
  expect(spans(formatContet(table))).toEqual(['', '', 'colspan="2"', 'rowspan="2"', '', '', '']);
});

it.each([
  ['<td style="width: 9px; background: #4472c4; border-color: red">', 'background: #4472c4'],
  ["<th bgcolor=#cc0000 style='color: white'>", 'background:#cc0000;color: white'],
  ['<table style="mso-background-source: auto; background-color: navy">', 'background-color: navy'],
])('keeps the colours of %p, as white text needs its background', (html, colours) => {
  expect(formatContet(html)).toMatch(new RegExp(`#cccccc;${colours}"`));
});

it.each([
  '<p title="<td><script>alert(1)</script>">text</p>',
  `<a title='<img src="x"><script>'>text</a>`,
  '<scr<br>ipt>alert(1)',
  '<<br>script>alert(1)',
  '<!-- <td> -->',
])('leaves the harmless text in %p unchanged', html => {
  expect(formatContet(html)).toBe(html);
});

it.each([`<p ${'a="b" '.repeat(20_000)}`, `<${'p'.repeat(100_000)}`])(
  'handles an endless tag quickly',
  html => {
    expect(formatHtmlString(html)).toBe(html);
  },
);

it.each([
  ['<p>&ldquo;Member&nbsp;day&rdquo;: 5% off</p>', '“Member day”: 5% off'],
  ['<!--[if gte mso 9]><xml>Normal</xml><![endif]--><style>p { margin: 0 }</style><p>A&rarr;B</p>', 'A→B'],
  ['Terms &amp;lt; &#39;A&#x27; &unknown; R&D;', "Terms &lt; 'A' &unknown; R&D;"],
])('reads the text of %p', (html, text) => {
  expect(toPlainText(html)).toBe(text);
});

it.each([
  ['<p>&nbsp;<br></p>', false],
  ['<p>Text</p>', true],
  ['<p><img src="a.png"></p>', true],
  [undefined, false],
])('knows whether %p has content', (html, expected) => {
  expect(hasContent(html)).toBe(expected);
});
