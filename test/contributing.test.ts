import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

const root = join(__dirname, '..');
const guide = readFileSync(join(root, 'CONTRIBUTING.md'), 'utf8');

/** The code examples with their source files. */
const examples = [...guide.matchAll(/^```tsx?\n([\s\S]*?)^```/gm)].flatMap(([, block = '']) =>
  [...block.matchAll(/^\/\/ ((?:src|backend)\/[\w./-]+).*\n([\s\S]*?)(?=^\/\/ |$(?![\s\S]))/gm)].map(
    ([, file = '', code = '']) => [file, code] as const,
  ),
);

test.each(examples)('the example from %s matches the file', (file, code) => {
  const lines = readFileSync(join(root, file), 'utf8')
    .split('\n')
    .map(line => line.trim());
  let position = 0;
  for (const line of code.split('\n').map(each => each.trim())) {
    if (!line || line === '…') continue;
    expect(lines.slice(position)).toContain(line);
    position = lines.indexOf(line, position) + 1;
  }
});

test('every file and name in CONTRIBUTING.md exists', () => {
  const sources = readdirSync(join(root, 'src'), { recursive: true, encoding: 'utf8' })
    .filter(file => /\.tsx?$/.test(file))
    .map(file => readFileSync(join(root, 'src', file), 'utf8'))
    .join('\n');
  const [, tables = ''] = /^# One way for each need$(.*?)^# /ms.exec(guide) ?? [];
  const parts = [...tables.matchAll(/`(\w+)`/g)].map(([, name = '']) => name);
  const files = [...guide.matchAll(/`((?:src|backend|test|e2e)\/[\w./-]+)`/g)].map(([, file = '']) => file);
  const missing = parts.filter(name => !new RegExp(`\\b${name}\\b`).test(sources));
  expect([...missing, ...files.filter(file => !existsSync(join(root, file)))]).toEqual([]);
});
