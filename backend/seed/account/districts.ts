// Provinces, cities and counties by their official codes.
import { areaList } from '@vant/area-data';
import type { District } from '@/services/types/basic';
import { toPinyin } from './pinyin';

/** Invented street names, except for those that the app contains. */
const STREET_NAMES = [
  '城关街道',
  '人民路街道',
  '和平街道',
  '新华街道',
  '文化路街道',
  '建设街道',
  '解放路街道',
  '东关街道',
  '中山街道',
  '滨河街道',
  '光明街道',
];
const KNOWN_STREETS: Record<number, string[]> = {
  110105: ['建外街道', '朝外街道', '三里屯街道', '团结湖街道', '望京街道'],
  530102: ['华山街道', '护国街道', '大观街道', '龙翔街道', '莲华街道'],
};

function streetNames(county: number) {
  const first = county % STREET_NAMES.length;
  return KNOWN_STREETS[county] ?? [...STREET_NAMES.slice(first), ...STREET_NAMES].slice(0, 5);
}

const LEVELS = [areaList.province_list, areaList.city_list, areaList.county_list];

/** Ids start like their parent's: 110105 is in 110100, which is in 110000. A street's id has five more digits. */
function placeOf(id: number): { level: number; parent?: number } {
  if (id > 999_999) return { level: 4, parent: Math.floor(id / 100_000) };
  if (id % 100) return { level: 3, parent: id - (id % 100) };
  return id % 10_000 ? { level: 2, parent: id - (id % 10_000) } : { level: 1 };
}

/** The type at the end of a name. The alias omits it: "yunnan", not "yunnansheng". */
const KIND = /(?<=..)(省|市|(壮族|回族|维吾尔)?自治区|特别行政区|街道|区|县)$/;

const district = (level: number, id: number, name: string): District => ({
  id,
  // A street's code is its id without the last two digits.
  code: String(id).slice(0, 9),
  level,
  name,
  alias: toPinyin(name.replace(KIND, '')).full,
});

/** Returns the children of a district, by default the provinces. */
export function listDistricts(parent?: number): District[] {
  const level = parent ? placeOf(parent).level + 1 : 1;
  if (parent && level === 4) {
    return streetNames(parent).map((name, index) => district(4, parent * 100_000 + (index + 1) * 100, name));
  }
  return Object.entries(LEVELS[level - 1] ?? {})
    .map(([id, name]) => [Number(id), name] as const)
    .filter(([id]) => placeOf(id).parent === parent)
    .map(([id, name]) => district(level, id, name));
}

/** Returns the district and its parents, starting with the province. Empty for unknown ids. */
export function findWithParents(id: number): District[] {
  const { parent } = placeOf(id);
  const found = listDistricts(parent).find(each => each.id === id);
  return found ? [...(parent ? findWithParents(parent) : []), found] : [];
}
