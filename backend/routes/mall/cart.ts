/*
 * Keeps each account's cart as a list of entries and answers changes to it. Handlers look up the
 * variant, check that the quantity is available, change the entries, and mostly return the whole
 * cart as toCart renders it, so prices and campaign results are worked out anew instead of being
 * stored. Entries hold only the SKU, quantity, selection and campaign choices. Gifts are entries
 * too, marked with givenBy, the id of their campaign. Refusals are thrown before the entry
 * concerned is changed.
 */
import type { CartParams, NewCartLine } from '@/services/types/trade/cart';
import type { Backend } from '../../answers';
import { Refusal } from '../../refusal';
import { findCampaign } from '../../seed/mall/campaigns';
import { type CartEntry, maxQuantity, obstacleTo, toCart, toPartialCart } from '../../seed/mall/cart';
import { ordinaryCents } from '../../seed/mall/pricing';
import { leftOf } from '../../seed/mall/stock';
import { describeSku, findItem, type Variant, variantsOf } from '../../seed/mall/variants';
import { boughtOf } from '../../seed/orders/records';
import { type Account, nextId, type World } from '../../world';
import { variantOf } from './items';

/**
 * The keys are the obstacles that obstacleTo can report, and each also ends the refusal's code,
 * such as cart.SOLD_OUT. The texts are in Chinese, then English.
 */
const REFUSALS = {
  OFF_SHELF: ['商品已下架', 'This item is no longer on sale'],
  SOLD_OUT: ['商品已售罄', 'This item is sold out'],
  OUT_OF_RANGE: ['该商品无法配送到当前地区', 'We can’t deliver this item to your area'],
  CAMPAIGN_NOT_SATISFIED: ['商品活动中，请在商品页直接购买', 'Please buy this item on its own page'],
} as const;

/**
 * Turns "7102" into 7102 but keeps null and undefined apart: undefined means no choice was sent,
 * while null is a choice of no campaign.
 */
const idOf = (id?: number | string | null) => (id === undefined || id === null ? id : Number(id));

/** Throws if the user can't buy so many. */
function checkQuantity({ sold }: World, { mallOrders }: Account, variant: Variant, quantity: number) {
  // The quantity is the total wanted on the line, not the pieces being added. Earlier orders of
  // the same item go into the maximum too.
  const most = maxQuantity(sold, variant, boughtOf(mallOrders, variant.item.id));
  if (quantity <= most) return;
  const { most: limit } = variant.item;
  // Names the buyer's limit only if that is what holds the number down. With a maximum of 2 and 10
  // left, the limit is the reason; with a maximum of 3 and 3 left, it is the stock.
  throw limit && most < leftOf(sold, variant)
    ? new Refusal('cart.limit', `该商品每人限购 ${limit} 件`, `Each buyer can have ${limit} of these`)
    : new Refusal('cart.stock', `库存不足，仅剩 ${most} 件`, `Only ${most} left`);
}

/** The cart. Each change returns the whole cart. */
export function cartRoutes({ answer, answerUser, world }: Backend) {
  const show = (account: Account, question: CartParams) => toCart(world, account, question);

  // Visitors have no cart.
  answer('POST /api/trade/cart/render', ({ account, payload }) =>
    account ? show(account, payload) : { group: { totalLineCnt: 0, children: [] }, total: {} },
  );
  // Counts entries, not pieces: one line with a quantity of 5 counts as 1.
  answer('POST /api/trade/cart/count', ({ account }) => account?.cart.length ?? 0);
  answerUser('POST /api/trade/cart/partial-render', ({ account, payload }) => {
    const { selectShopCampaign, selectPlatformCampaign } = payload;
    return toPartialCart(world, account, payload, selectShopCampaign ?? selectPlatformCampaign);
  });

  // Runs all its checks before it touches the cart, so a refused line leaves the existing entry as
  // it was.
  function add(account: Account, { shopSkuId, skuQty, ...choice }: NewCartLine) {
    const variant = variantOf(world, shopSkuId);
    const why = obstacleTo(variant, { sold: world.sold, buyer: account.member });
    if (why) {
      const [chinese, english] = REFUSALS[why];
      throw new Refusal(`cart.${why}`, chinese, english);
    }
    if (variant.item.pointPrc) {
      throw new Refusal(
        'cart.points',
        '积分商品请在商品页直接兑换',
        'Please redeem your points on the item’s page',
      );
    }
    // A gift of the same SKU stays an entry of its own, so bought pieces are never added to it.
    const existing = account.cart.find(each => each.skuId === variant.id && !each.givenBy);
    // With 6 in the cart and 7 more requested, 13 is checked.
    const quantity = (existing?.quantity ?? 0) + skuQty;
    checkQuantity(world, account, variant, quantity);
    const entry: CartEntry = existing ?? { id: nextId(world), skuId: variant.id, quantity, isSelected: true };
    // For an existing entry, this sets the new total and selects it again if the user had
    // deselected it.
    Object.assign(entry, { quantity, isSelected: true });
    choose(entry, choice);
    // The latest item is at the top.
    account.cart = [entry, ...account.cart.filter(each => each !== entry)];
  }

  // Lines are added in order. A refusal stops the loop, and the lines before it stay in the cart.
  answerUser('POST /api/trade/cart/batch-add', ({ account, payload }) => {
    for (const line of payload) add(account, line);
    return true;
  });

  // Ids can arrive as text, while entries have numbers.
  const entryOf = (account: Account, id: number | string) =>
    account.cart.find(entry => entry.id === Number(id));

  // Unknown entries and quantities of zero or less are skipped, so the returned cart shows what
  // really applies. Removing a line is left to batch-delete.
  answerUser('POST /api/trade/cart/update-quantity', ({ account, payload }) => {
    for (const { id, skuQty = 1 } of payload.cartLines) {
      const entry = entryOf(account, id);
      if (!entry || skuQty <= 0) continue;
      checkQuantity(world, account, variantOf(world, entry.skuId), skuQty);
      entry.quantity = skuQty;
    }
    return show(account, payload);
  });
  answerUser('POST /api/trade/cart/update-selected-status', ({ account, payload }) => {
    for (const { id, isSelected = false } of payload.cartLines) {
      const entry = entryOf(account, id);
      if (entry) entry.isSelected = isSelected;
    }
    return show(account, payload);
  });
  answerUser('POST /api/trade/cart/update-sku', ({ account, payload }) => {
    const { id, shopSkuId } = payload.cartLine;
    const entry = entryOf(account, id);
    if (entry) {
      const variant = variantOf(world, shopSkuId);
      // If the new variant already has a line, the two become one: 2 and 3 pieces are checked and
      // kept as 5. The entry itself is excluded, or choosing the same variant again would double
      // its quantity.
      const twin = account.cart.find(each => each.skuId === variant.id && each !== entry);
      const quantity = entry.quantity + (twin?.quantity ?? 0);
      checkQuantity(world, account, variant, quantity);
      Object.assign(entry, { skuId: variant.id, quantity });
      account.cart = account.cart.filter(each => each !== twin);
    }
    return show(account, payload);
  });

  // Changes only the campaigns that were sent, so choosing one for the shop keeps the platform's.
  function choose(entry: CartEntry, choice: Partial<NewCartLine>) {
    const { selectShopCampaign, selectPlatformCampaign } = choice;
    if (selectShopCampaign !== undefined) entry.shopCampaign = idOf(selectShopCampaign);
    if (selectPlatformCampaign !== undefined) entry.platformCampaign = idOf(selectPlatformCampaign);
  }
  answerUser('POST /api/trade/cart/update-campaign', ({ account, payload }) => {
    for (const { id, noUseShopCampaign, noUsePlatformCampaign, ...choice } of payload.cartLines) {
      const entry = entryOf(account, id);
      if (!entry) continue;
      choose(entry, choice);
      // Runs after choose, so declining a campaign wins over a choice in the same request. The
      // null records the refusal, unlike undefined, which means that nothing was chosen.
      if (noUseShopCampaign) entry.shopCampaign = null;
      if (noUsePlatformCampaign) entry.platformCampaign = null;
    }
    return show(account, payload);
  });

  answerUser('POST /api/trade/cart/campaign/batch-add', ({ account, payload }) => {
    const { campaignCartLineList } = payload;
    // The first line decides the campaign for the whole request, and the goods of the other lines
    // must belong to it as well.
    const [{ selectShopCampaign, selectPlatformCampaign } = {}] = campaignCartLineList;
    const campaign = findCampaign(selectShopCampaign ?? selectPlatformCampaign);
    if (!campaign) throw new Refusal('cart.campaign', '活动已结束', 'This offer has ended');
    // Every gift is checked before the cart changes, so one refusal keeps the earlier choice.
    const chosen = campaignCartLineList.map(({ shopSkuId, skuQty }): CartEntry => {
      const variant = variantOf(world, shopSkuId);
      // Goods are listed by item, so each variant of a listed item is accepted.
      if (!campaign.goods?.some(({ itemId }) => itemId === variant.item.id)) {
        throw new Refusal('cart.campaign', '商品不在活动范围内', 'This item isn’t part of the offer');
      }
      checkQuantity(world, account, variant, skuQty);
      return {
        id: nextId(world),
        skuId: variant.id,
        quantity: skuQty,
        isSelected: true,
        givenBy: campaign.id,
      };
    });
    // Replaces this campaign's gifts and keeps those of others. Whether the cart earns them isn't
    // checked here; it shows when the cart is rendered.
    account.cart = [...account.cart.filter(({ givenBy }) => givenBy !== campaign.id), ...chosen];
    return show(account, {});
  });

  /** Gifts and discounted add-ons of a campaign. */
  answer('POST /api/item/shopSku/effect-scope', ({ payload }) => ({
    shopSkuRenderExtList: findCampaign(payload.id)?.goods?.flatMap(({ itemId, price }) => {
      // An item that can't be found adds no variants, and the others are still listed.
      const item = findItem(world.items, itemId);
      return (item ? variantsOf(item) : []).map(variant => ({
        ...describeSku(variant),
        skuId: variant.id,
        salePrc: ordinaryCents(variant) / 100,
        businessDiscountPrc: price,
        restQuantity: leftOf(world.sold, variant),
        limitQty: 5,
        joinLimit: 5,
      }));
    }),
  }));

  function remove(account: Account, ids: (number | string)[]) {
    // Converts the ids to numbers, because includes doesn't match "5" with 5.
    const gone = ids.map(Number);
    account.cart = account.cart.filter(({ id }) => !gone.includes(id));
  }
  answerUser('POST /api/trade/cart/batch-delete', ({ account, payload }) => {
    remove(account, payload.cartLineIds);
    return show(account, payload);
  });
  answerUser('POST /api/trade/cart/move-to-favorite', ({ account, payload }) => {
    for (const id of payload.cartLineIds) {
      const entry = entryOf(account, id);
      // Favourites are kept per item, not per variant. Two variants of one item therefore give a
      // single favourite, since the second finds the one just added.
      const targetId = entry && variantOf(world, entry.skuId).item.id;
      const isKept = account.operations.some(
        each => each.targetId === targetId && each.opType === 'FAVORITES',
      );
      if (!targetId || isKept) continue;
      const operation = { targetId, targetType: 'ITEM', opType: 'FAVORITES', updatedAt: Date.now() };
      account.operations.unshift({ ...operation, id: nextId(world) });
    }
    // Comes last, because the loop needs the entries to find their items. Lines that were already
    // favourites leave the cart too.
    remove(account, payload.cartLineIds);
    return show(account, payload);
  });
}
