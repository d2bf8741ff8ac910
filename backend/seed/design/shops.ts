/*
 * Builds two pages for each shop, an index and a category page, from the mall's items. When the
 * module loads, hidden, deleted and frozen items are dropped once, and the rest are split by shop
 * and grouped into shelves. Only the wording waits until `pieces` is called with `say`.
 */
import { CATEGORIES, isInCategory } from '../mall/categories';
import { createItems, type MallItem } from '../mall/items';
import { type MallShop, SHOPS, type ShopName } from '../mall/shops';
import { icon, leads, picture } from './blocks';
import { banner, block, type DesignedPage, type Say } from './design';

const MOST_TABS = 10;
const MOST_ITEMS = 12;

const join = (items: MallItem[]) =>
  items
    .slice(0, MOST_ITEMS)
    .map(({ id }) => id)
    .join();

/** Groups a shop's items by category. Uses the lowest level if its number fits. */
function shelvesOf(items: MallItem[]) {
  // The order, lowest level first, has to match the names on the left. Categories without children
  // add nothing to `narrow`.
  const [narrow = [], wide = []] = [CATEGORIES.flatMap(({ child = [] }) => child), CATEGORIES].map(shelves =>
    shelves.flatMap(shelf => {
      const goods = items.filter(({ frontCategoryId }) => isInCategory(frontCategoryId, shelf.id));
      // Returning an empty array makes `flatMap` drop the shelf, so no tab is ever empty.
      return goods.length ? { shelf, goods } : [];
    }),
  );
  // Ten narrow shelves still fit; eleven switch to the top level, whose own number isn't limited.
  return narrow.length > MOST_TABS ? wide : narrow;
}

const festival = (say: Say, id: number) => [
  picture(banner(say, 'mall-festival'), `/shops/${id}/search`, say('全部商品', 'All items')),
];

/** Links for shops with same-day delivery: delivery area and location. */
const nearby = (say: Say, id: number) => [
  ...(id === SHOPS.flowers.id
    ? [picture(banner(say, 'flowers'), '/items/5003/30404', say('昆明玫瑰花束', 'Kunming roses'))]
    : []),
  leads(3, [
    { title: say('送到哪里', 'Deliver to'), href: '/poi/picker', src: icon('delivery') },
    { title: say('到店自提', 'Find us'), href: `/shops/${id}/map`, src: icon('map') },
    { title: say('店铺信息', 'About us'), href: `/shops/${id}/info`, src: icon('shop') },
  ]),
];

/** Creates the pages of a shop. */
function pagesOf({ id, name, english, shopType }: MallShop, items: MallItem[]): DesignedPage[] {
  const shelves = shelvesOf(items);
  return [
    {
      path: `/shops/${id}/index`,
      title: [name, english.name],
      styles: { paddingTop: '12px', paddingBottom: '12px' },
      pieces: say => [
        ...(shopType === 'O2O' ? nearby(say, id) : festival(say, id)),
        block('design/goods', {
          type: 'ITEMS',
          itemList: items.slice(0, MOST_ITEMS),
          itemListType: 'twoInLine',
          borderType: '1',
          contentShow: ['showName', 'showLowPrice'],
        }),
      ],
    },
    {
      path: `/shops/${id}/categories`,
      title: [name, english.name],
      // Labels and id lists are tied by position: `idsStr0` holds the items of the first entry in
      // `categoryList`. Both must therefore come from the same unsorted `shelves`.
      pieces: say => [
        block('design/product-category', {
          categoryList: shelves.map(({ shelf }) => ({ name: say(shelf.name ?? '', shelf.english.name) })),
          categoryCurrentColor: '#0F2063',
          categoryDefaultColor: '#666',
          itemInLine: '2',
          ...Object.fromEntries(shelves.map(({ goods }, index) => [`idsStr${index}`, join(goods)])),
        }),
      ],
    },
  ];
}

/**
 * A missing flag counts as not set, so such items stay visible.
 */
const goods = createItems().filter(
  ({ isHidden, isItemDelete, isFrozen }) => !isHidden && !isItemDelete && !isFrozen,
);

export const shopPages = (Object.keys(SHOPS) as ShopName[]).flatMap(name =>
  pagesOf(
    SHOPS[name],
    goods.filter(({ shop }) => shop === name),
  ),
);
