import { customPinyin, pinyin } from 'pinyin-pro';

// Place names with an irregular pronunciation.
customPinyin({
  喀什: 'kā shí',
  尉犁: 'yù lí',
  歙县: 'shè xiàn',
  蔚县: 'yù xiàn',
  涡阳: 'guō yáng',
  单县: 'shàn xiàn',
  浚县: 'xùn xiàn',
  泌阳: 'bì yáng',
  筠连: 'jūn lián',
});

interface Pinyin {
  full: string;
  short: string;
}

/** Cached, because the conversion is slow. */
const cache = new Map<string, Pinyin>();

/** Converts "昆明" to "kunming" and "km". Pickers use it for grouping and searching. */
export function toPinyin(name: string): Pinyin {
  const cached = cache.get(name);
  if (cached) return cached;
  const syllables = pinyin(name, { toneType: 'none', type: 'array', v: true });
  const found = { full: syllables.join(''), short: syllables.map(syllable => syllable.charAt(0)).join('') };
  cache.set(name, found);
  return found;
}
