import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import englishTable from './en-US';

const english: Record<string, string> = englishTable;

/** An id with the Chinese words behind it, in an element, a record or a call. */
const CALL = /(['"])(\S+?)\1,?\s+(?=(?:defaultMessage[=:]\s*\{?\s*)?(['"])(.*?)(?<!\\)\3)/g;

/** The Chinese words of each text, from all of its calls. */
function findWords() {
  const source = join(__dirname, '../..');
  const files = readdirSync(source, { recursive: true, encoding: 'utf8' }).filter(
    file => /\.tsx?$/.test(file) && !/\.test\.|^i18n.messages/.test(file),
  );
  const words = new Map<string, Set<string>>();
  for (const file of files) {
    for (const [, , id = '', , chinese = ''] of readFileSync(join(source, file), 'utf8').matchAll(CALL))
      if (id in english) words.set(id, (words.get(id) ?? new Set()).add(chinese));
  }
  return words;
}

const words = findWords();

test('no English line has lost its last call', () => {
  expect(Object.keys(english).filter(id => !words.has(id))).toEqual([]);
});

test('a text has the same Chinese words at all of its calls', () => {
  expect([...words].filter(([, different]) => different.size > 1)).toEqual([]);
});

const placeholders = (text: string) => text.match(/{\w+(?=[|}])/g) ?? [];

/** Callers give these for English alone. */
const OF_ENGLISH = ['{day', '{monthName', '{number', '{percent'];

test('an English text names no value that the callers leave out, as they follow the Chinese text', () => {
  const surplus = Object.entries(english).filter(([id, text]) =>
    placeholders(text).some(
      name => ![...(words.get(id) ?? [])].join().includes(name) && !OF_ENGLISH.includes(name),
    ),
  );
  expect(surplus).toEqual([]);
});

test('amounts are in yuan, in English too', () => {
  expect(Object.entries(english).filter(([, text]) => text.includes('$'))).toEqual([]);
});
