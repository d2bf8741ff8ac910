import { customPinyin, pinyin } from 'pinyin-pro';

// These places are read otherwise than their characters, some under another letter.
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

interface Romanised {
  full: string;
  short: string;
}

/** Looking a name up takes longer than all else that is done with it. */
const known = new Map<string, Romanised>();

/** "昆明" is "kunming", in short "km". Pickers group and search by them. */
export function romanised(name: string): Romanised {
  const before = known.get(name);
  if (before) return before;
  const syllables = pinyin(name, { toneType: 'none', type: 'array', v: true });
  const found = { full: syllables.join(''), short: syllables.map(syllable => syllable.charAt(0)).join('') };
  known.set(name, found);
  return found;
}
