import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

const root = join(__dirname, '..');
const map = readFileSync(join(root, 'CONTRIBUTING.md'), 'utf8');

/** The examples, by the file from which each is taken. */
const examples = [...map.matchAll(/^```tsx?\n([\s\S]*?)^```/gm)].flatMap(([, block = '']) =>
  [...block.matchAll(/^\/\/ ((?:src|backend)\/[\w./-]+).*\n([\s\S]*?)(?=^\/\/ |$(?![\s\S]))/gm)].map(
    ([, file = '', code = '']) => [file, code] as const,
  ),
);

test.each(examples)('the example from %s is the code that runs', (file, code) => {
  const lines = readFileSync(join(root, file), 'utf8')
    .split('\n')
    .map(line => line.trim());
  let place = 0;
  for (const line of code.split('\n').map(each => each.trim())) {
    if (!line || line === '…') continue;
    expect(lines.slice(place)).toContain(line);
    place = lines.indexOf(line, place) + 1;
  }
});

test('every file and part that the map names is there', () => {
  const sources = readdirSync(join(root, 'src'), { recursive: true, encoding: 'utf8' })
    .filter(file => /\.tsx?$/.test(file))
    .map(file => readFileSync(join(root, 'src', file), 'utf8'))
    .join('\n');
  const [, tables = ''] = /^# One way for each need$(.*?)^# /ms.exec(map) ?? [];
  const parts = [...tables.matchAll(/`(\w+)`/g)].map(([, name = '']) => name);
  const files = [...map.matchAll(/`((?:src|backend|test|e2e)\/[\w./-]+)`/g)].map(([, file = '']) => file);
  const missing = parts.filter(name => !new RegExp(`\\b${name}\\b`).test(sources));
  expect([...missing, ...files.filter(file => !existsSync(join(root, file)))]).toEqual([]);
});
