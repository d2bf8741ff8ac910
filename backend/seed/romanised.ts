import { pinyin } from 'pinyin-pro';

/** "昆明" is "kunming", in short "km". Pickers group and search by them. */
export function romanised(name: string) {
  const syllables = pinyin(name, { toneType: 'none', type: 'array', v: true });
  return { full: syllables.join(''), short: syllables.map(syllable => syllable.charAt(0)).join('') };
}
