import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import englishTable from './en-US';

const english: Record<string, string> = englishTable;

/** Matches an id and the Chinese text after it, in an element, a record or a call. */
const CALL = /(['"])(\S+?)\1,?\s+(?=(?:defaultMessage[=:]\s*\{?\s*)?(['"])(.*?)(?<!\\)\3)/g;

/** Returns the Chinese texts of all calls, by id. */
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

test('every English text is used', () => {
  expect(Object.keys(english).filter(id => !words.has(id))).toEqual([]);
});

test('an id has the same Chinese text in all calls', () => {
  expect([...words].filter(([, different]) => different.size > 1)).toEqual([]);
});

const placeholders = (text: string) => text.match(/{\w+(?=[|}])/g) ?? [];

/** Values that only the English texts use. */
const OF_ENGLISH = ['{day', '{monthName', '{number', '{percent'];

test('an English text only uses values that the Chinese text has', () => {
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
