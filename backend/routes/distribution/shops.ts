/*
 * Lets distributors recommend mall items and run a shop on top of the mall's item search. The
 * state sits on the account: `ownShop`, and `recommended`, a list of item ids. List requests find
 * items, cut out a page with pageOf and turn the rows of that page into cards. Changing the shop
 * or adding an item needs an enabled shop, while removing an item doesn't.
 */
import type { DistributorShop } from '@/services/types/distribution';
import type { ItemOrder } from '@/services/types/item';
import { type Backend, pageOf } from '../../answers';
import { bilingual } from '../../bilingual';
import { checkPicture } from '../../check-picture';
import { Refusal } from '../../refusal';
import { TYPES } from '../../seed/distribution/distributors';
import { rewardOf } from '../../seed/distribution/rewards';
import { cardOf } from '../../seed/mall/cards';
import { aggregate, findItems } from '../../seed/mall/facets';
import type { MallItem } from '../../seed/mall/items';
import type { Account } from '../../world';

/** Items that distributors recommend, and their shops. */
export function shopRoutes({ answer, answerUser, world }: Backend) {
  // The account is the viewer, not the owner of the shop shown. It decides whether the senior
  // reward applies and whether the item is marked as recommended; without an account the mark is
  // false.
  function cardFor(item: MallItem, account?: Account) {
    const { reward, rewardType } = rewardOf(
      item,
      account?.distributor.distributorType?.id === TYPES.senior.id,
    );
    return {
      ...cardOf(world, item),
      distributionReward: reward,
      distributionRewardType: rewardType,
      inDistributionVirtualShop: !!account?.recommended.includes(item.id),
    };
  }

  function pageFor(
    items: MallItem[],
    query: Parameters<typeof pageOf>[1],
    { account, shop }: { account?: Account; shop?: DistributorShop },
  ) {
    // The page is cut before the cards are built, so rewards are worked out just for the rows that
    // are returned.
    const { data, total } = pageOf(items, query);
    return { shop, shopItemPaging: { data: data.map(item => cardFor(item, account)), total } };
  }

  /** Returns the owner of a shop, by default the user. */
  const findOwner = (account?: Account, shopId?: string) =>
    shopId ? world.accounts.find(({ ownShop }) => ownShop?.id === Number(shopId)) : account;

  // Returns the shop as well as checking it, so callers can read its fields without a null check.
  // A missing shop and one that isn't enabled are refused alike.
  function openShopOf({ ownShop }: Account) {
    if (ownShop?.status === 'ENABLED') return ownShop;
    throw new Refusal('distribute.shop.closed', '您没有营业中的店铺', 'You don’t have an open shop');
  }

  // Visitors and users without a shop get an empty object instead of null.
  answer('GET /api/distribute/shop/detail', ({ account }) => account?.ownShop ?? {});
  answer(
    'GET /api/distribute/shop/detail/:id',
    ({ payload }) => findOwner(undefined, payload.id)?.ownShop ?? {},
  );
  answerUser('PUT /api/distribute/shop/update', ({ account, payload, c }) => {
    const { id, distributorId, status } = openShopOf(account);
    // The id from the request is converted with Number because stored ids are numbers and the
    // comparison is strict.
    if (id !== Number(payload.id)) {
      throw new Refusal('distribute.shop.foreign', '只能修改自己的店铺', 'You can only change your own shop');
    }
    const { name, logo, desc } = payload;
    // The shop is rebuilt from named fields: id, distributorId and status come from the stored
    // shop, so a request can't change them. An empty logo skips checkPicture and is stored as it
    // is.
    account.ownShop = { id, distributorId, status, name, logo: logo && checkPicture(logo, c), desc };
    return true;
  });

  /** Only the owner sees the items of a closed shop. */
  answer('GET /api/distribute/shopItem/page', ({ payload, account }) => {
    const owner = findOwner(account, payload.distributeShopId);
    // If the shop isn't found and nobody is logged in, both sides are undefined and this is true.
    // The missing owner then still leads to an empty list through the fallback below.
    const isShown = owner?.ownShop?.status === 'ENABLED' || owner === account;
    const ids = isShown ? owner?.recommended : [];
    // An empty list of ids is passed on purpose instead of leaving ids out: page-exclude leaves
    // them out to look through the mall's items, which would be wrong for an empty shop.
    const found = findItems(world, { ids: ids ?? [], sortType: payload.sortType as ItemOrder });
    return pageFor(found, payload, { account, shop: owner?.ownShop });
  });
  answerUser('GET /api/distribute/shopItem/page-exclude', ({ payload, account }) => {
    // The reward is asked for without the senior flag, so the ordinary reward decides whether an
    // item is offered, even if the card then shows a senior one.
    const left = findItems(world, {}).filter(
      item => rewardOf(item).reward && !account.recommended.includes(item.id),
    );
    return pageFor(left, payload, { account, shop: account.ownShop });
  });
  answerUser('POST /api/distribute/shopItem/add/:itemId', ({ payload, account }) => {
    openShopOf(account);
    // The new id goes first and the Set keeps the first copy of a repeated id, so adding 7 to [3,
    // 7, 5] gives [7, 3, 5].
    account.recommended = [...new Set([Number(payload.itemId), ...account.recommended])];
    return true;
  });
  answerUser('POST /api/distribute/shopItem/remove/:itemId', ({ payload, account }) => {
    account.recommended = account.recommended.filter(id => id !== Number(payload.itemId));
    return true;
  });

  answerUser('POST /api/distribute/item/search', ({ payload, account }) => {
    const found = findItems(world, payload);
    const { data, total } = pageOf(found, payload);
    const rows = data.map(item => cardFor(item, account));
    // The aggregation covers the whole result, not just the page. If it isn't requested, spreading
    // the falsy value adds no field.
    return { data: rows, total, ...(payload.fetchAggregation && aggregate(found)) };
  });
  answerUser('POST /api/distribute/shopItem/commission/:shopSkuId', () =>
    bilingual(
      { advertisement: '{name}推荐：{itemName}' },
      { advertisement: '{name} recommends: {itemName}' },
    ),
  );
}
