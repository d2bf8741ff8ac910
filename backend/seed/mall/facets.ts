/*
 * Searches the mall and builds the filters beside the results. findItems first drops deleted and
 * hidden items and those that fail isFound, which compares fields of the item, and then asks
 * cardOf for the current price and stock of the rest before inOrder sorts them. aggregate works on
 * a given list and collects its attributes, brands, categories, shop types and trades. Both sides
 * use brandOf and tradeOf, so a key that aggregate offers is the one that isFound compares later.
 */
import type { ItemAggregations, ItemOrder, ItemSearch, SearchOption } from '@/services/types/item';
import { bilingual } from '../../bilingual';
import { worthOf } from '../distribution/rewards';
import { seededRandom } from '../flights/network';
import { cardOf } from './cards';
import { findCategory, isInCategory } from './categories';
import type { MallItem } from './items';
import { campaignsFor } from './pricing';
import { SHOPS } from './shops';
import type { Sold } from './stock';
import { attributeGroupsOf, tradeOf } from './variants';

/** Brands by the first digits of the category. */
// biome-ignore format: a table reads best with a line for each brand
const BRANDS: [shelf: string, key: string, name: string, english: string][] = [
  ['613', '8102', '随行数码', 'Tagalong'],
  ['61', '8101', '云途', 'Cloudway'],
  ['62', '8103', 'Korvana', 'Korvana'],
  ['633', '8105', '高原果园', 'Highland Orchards'],
  ['63', '8104', '云岭风物', 'Yunling'],
  ['64', '8106', '新华匠人', 'Makers of Xinhua'],
  ['65', '8107', '栖居', 'Nestle In'],
  ['66', '8108', '小小飞行家', 'Little Aviators'],
  ['671', '8109', '澄光', 'Clearlight'],
  ['67', '8110', '环球严选', 'Global Pick'],
  ['68', '8103', 'Korvana', 'Korvana'],
];

/**
 * The first matching row wins, so 613 has to stand before 61: category 6131 gives 8102, while 6111
 * falls through to 8101. A category without a row gets an empty key and name.
 */
const brandOf = ({ frontCategoryId }: MallItem): SearchOption => {
  const brand = BRANDS.find(([shelf]) => String(frontCategoryId).startsWith(shelf));
  const [, key = '', name = '', english = ''] = brand ?? [];
  return bilingual({ key, name }, { name: english });
};

/** Whether the item contains all words, in either language. */
function matches({ itemName, advertise, english }: MallItem, keyword: string) {
  // The spaces keep a word from matching across two fields, and join turns a missing slogan into
  // nothing.
  const text = [itemName, advertise, english.itemName, english.advertise].join(' ').toLowerCase();
  // An empty keyword splits into one empty word, which any text includes, so it excludes nothing.
  return keyword
    .toLowerCase()
    .split(/\s+/)
    .every(word => text.includes(word));
}

/**
 * Whether the item has at least one value of each group: ["Colour:Red", "Colour:Navy", "Size:M"]. Accepts both
 * languages.
 */
function hasAttributes(item: MallItem, wanted: string[]) {
  const own = attributeGroupsOf(item).flatMap(({ attributes }) =>
    attributes.flatMap(attribute => {
      const { english } = attribute as { english?: { attrKey: string; attrVal: string } };
      return [attribute, english].map(pair => `${pair?.attrKey}:${pair?.attrVal}`);
    }),
  );
  const groups = [...new Set(wanted.map(pair => pair.split(':')[0]))];
  // Values of a group are alternatives, but groups add up: with the example above, an item in navy
  // needs size M as well.
  return groups.every(group => wanted.some(pair => pair.startsWith(`${group}:`) && own.includes(pair)));
}

/**
 * Compares as text because ids in a query may be strings, so 5 equals "5". A missing filter lets
 * the item pass.
 */
const matchesFilter = (value: unknown, wanted?: unknown) => !wanted || String(value) === String(wanted);

/** Whether the item matches all filters except price and stock. */
function isFound(item: MallItem, query: ItemSearch) {
  const {
    frontCategoryId,
    backCategoryIds,
    brandIds = [],
    attributes = [],
    campaignId,
    keyword = '',
  } = query;
  return (
    (!frontCategoryId || isInCategory(item.frontCategoryId, Number(frontCategoryId))) &&
    (!backCategoryIds || backCategoryIds.map(Number).includes(item.backCategoryId)) &&
    (!brandIds.length || brandIds.map(String).includes(brandOf(item).key)) &&
    (!attributes.length || hasAttributes(item, attributes)) &&
    (!campaignId || campaignsFor(item).some(({ id }) => id === Number(campaignId))) &&
    matchesFilter(SHOPS[item.shop].id, query.shopId) &&
    matchesFilter(SHOPS[item.shop].shopType, query.shopType) &&
    matchesFilter(tradeOf(item), query.commerceType) &&
    matches(item, keyword)
  );
}

/** Number of sales, which is constant. */
const salesOf = ({ id }: Pick<MallItem, 'id'>) => Math.round(seededRandom(`sales ${id}`) ** 3 * 9000);

/** Sort keys, ascending. */
const ORDERS: Record<string, (item: MallItem, sold: Sold) => number> = {
  NEW_ITEM: ({ id }) => id,
  SALE_QUANTITY: salesOf,
  PRICE: (item, sold) => cardOf({ sold }, item).lowPrc ?? 0,
  DISTRIBUTION: worthOf,
};

function inOrder(items: MallItem[], sold: Sold, sortType?: ItemOrder) {
  // "PRICE_DESC" gives PRICE and DESC. A missing or unknown sort type finds no rank below, and the
  // items keep their order.
  const [, name = '', direction] = /^(\w+)_(ASC|DESC)$/.exec(sortType ?? '') ?? [];
  const rank = ORDERS[name];
  if (!rank) return items;
  // Ranks are computed once per item, not in each comparison, and negated for descending order.
  const ranked = items.map(item => ({ item, rank: rank(item, sold) * (direction === 'ASC' ? 1 : -1) }));
  return ranked.sort((one, other) => one.rank - other.rank).map(({ item }) => item);
}

/**
 * A repeated key keeps its first position: categories under 62 and 68 share brand 8103, which is
 * listed once.
 */
const once = <Option extends { key: string }>(options: Option[]) => [
  ...new Map(options.map(option => [option.key, option])).values(),
];

/** Returns the filters for these items. */
export function aggregate(items: MallItem[]): ItemAggregations {
  const groups = new Map<string, NonNullable<ItemAggregations['attributes']>[number]>();
  for (const { attrKey, attributes, ...rest } of items.flatMap(attributeGroupsOf)) {
    const { english } = rest as { english?: { attrKey: string } };
    const group =
      groups.get(attrKey) ?? bilingual({ group: attrKey, nameAndCounts: [] }, { group: english?.attrKey });
    groups.set(attrKey, group);
    for (const attribute of attributes) {
      // Counts how often a value occurs: the first item in navy adds it with 1, the second raises
      // it to 2.
      const existing = group.nameAndCounts.find(({ name }) => name === attribute.attrVal);
      if (existing) existing.count = (existing.count ?? 0) + 1;
      else {
        const value = attribute as { english?: { attrVal: string } };
        group.nameAndCounts.push(
          bilingual({ name: attribute.attrVal, count: 1 }, { name: value.english?.attrVal }),
        );
      }
    }
  }
  return {
    attributes: [...groups.values()],
    brands: once(items.map(brandOf)),
    frontCategories: once(
      items.flatMap(({ frontCategoryId }) => {
        const category = findCategory(frontCategoryId);
        // The empty array makes flatMap skip items whose category is unknown.
        if (!category) return [];
        const { id, name = '', english } = category;
        return bilingual({ key: String(id), name }, english);
      }),
    ),
    shopTypes: once(items.map(({ shop }) => ({ key: SHOPS[shop].shopType }))),
    commerceTypes: once(items.map(item => ({ key: tradeOf(item) }))),
  };
}

/** Returns the matching items in the requested order. */
export function findItems({ items, sold }: { items: MallItem[]; sold: Sold }, query: ItemSearch): MallItem[] {
  const { ids, lowPrc, highPrc, inStock, sortType } = query;
  const found = items.filter(item => !item.isItemDelete && !item.isHidden && isFound(item, query));
  // Requested ids keep their order.
  const named = ids?.flatMap(id => found.find(item => item.id === Number(id)) ?? []);
  // Both price limits are inclusive, and a limit of 0 counts as none.
  const isWanted = (item: MallItem) => {
    const { lowPrc: price = 0, inStock: left } = cardOf({ sold }, item);
    return (!lowPrc || price >= lowPrc) && (!highPrc || price <= highPrc) && (!inStock || !!left);
  };
  // Without ids, all found items go on. Sorting comes last, so a sort type overrides the order of
  // the ids.
  return inOrder((named ?? found).filter(isWanted), sold, sortType);
}
