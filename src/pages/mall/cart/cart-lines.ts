import type {
  Cart,
  CartCampaignGroup,
  CartCounts,
  CartLine,
  CartLineGroup,
  CartShopGroup,
  InvalidCartGroup,
  ValidCartGroup,
} from '@/services/types/trade/cart';
import { CART_LINE_TAG } from '@/utils/constants/cart';
import { getPrecision } from '@/utils/numbers';

type CartGroup = ValidCartGroup | InvalidCartGroup | CartShopGroup | CartCampaignGroup | CartLineGroup;

/** Changes of a line that the back end hasn't confirmed yet. */
export interface PendingChange {
  id: CartLine['id'];
  skuQty?: number;
  isSelected?: boolean;
}
/** Pending changes by line id. */
export type PendingChanges = Readonly<Record<number, PendingChange>>;

/** Lines inside a campaign may lack a `type`. */
export const isLine = (group: CartGroup): group is CartLineGroup =>
  group.type === 'LINE' || 'cartLine' in group;

export function linesIn(group?: CartGroup): CartLine[] {
  if (!group) return [];
  if (isLine(group)) return group.cartLine ? [group.cartLine] : [];
  return (group.children ?? []).flatMap(linesIn);
}

export const validGroupOf = (cart?: Cart) => cart?.group?.children?.find(group => group.type === 'VALID');
export const invalidGroupOf = (cart?: Cart) => cart?.group?.children?.find(group => group.type === 'INVALID');

/** Returns the state of a group's checkbox. Unavailable lines don't count. */
export function getCheckboxProps({ totalLineCnt = 0, disableLineCnt = 0, selectedLineCnt = 0 }: CartCounts) {
  const enabled = totalLineCnt - disableLineCnt;
  return { checked: enabled > 0 && enabled === selectedLineCnt, disabled: enabled <= 0 };
}

const countSelected = (group: CartGroup) => linesIn(group).filter(({ isSelected }) => isSelected).length;

function applyPending<Group extends CartGroup>(group: Group, pending: PendingChanges): Group {
  if (isLine(group)) {
    const { cartLine } = group;
    const change = cartLine && pending[cartLine.id];
    if (!change) return group;
    const isSelected = cartLine.isEnabled !== false && (change.isSelected ?? cartLine.isSelected);
    return { ...group, cartLine: { ...cartLine, ...change, isSelected } };
  }
  const next = { ...group, children: group.children?.map(child => applyPending(child, pending)) };
  if (!('selectedLineCnt' in group)) return next;
  const { selectedLineCnt = 0 } = group as CartCounts;
  return { ...next, selectedLineCnt: selectedLineCnt + countSelected(next) - countSelected(group) };
}

/** Applies pending changes to the cart. Its totals stay those of the last response. */
export const withPending = ({ group, ...cart }: Cart, pending: PendingChanges): Cart => ({
  ...cart,
  group: { ...group, children: group?.children?.map(child => applyPending(child, pending)) },
});

/** Gifts and add-on items. Their campaign decides on selection and quantity. */
export const isGiftOrAddOn = ({ sourceType }: CartLine) =>
  sourceType === CART_LINE_TAG.gift || sourceType === CART_LINE_TAG.exchange;

/** Returns the maximum quantity, rounded down to whole steps. */
export function maxQuantityOf({ maxLimitQty, sku }: CartLine) {
  if (typeof maxLimitQty !== 'number') return Number.POSITIVE_INFINITY;
  const step = sku?.adjustStep || 1;
  return getPrecision(Math.floor(getPrecision(maxLimitQty / step)) * step);
}

/** Rounds a quantity up to whole steps, within the line's limits. */
export function toQuantity(line: CartLine, wanted: number) {
  const { minLimitQty, sku } = line;
  const maximum = maxQuantityOf(line);
  const step = sku?.adjustStep || 1;
  if (!wanted) return undefined;
  if (wanted < 0 || wanted < (minLimitQty ?? 0)) return minLimitQty || 1;
  // A sold-out line keeps its quantity.
  if (wanted > maximum) return maximum || undefined;
  return getPrecision(Math.ceil(getPrecision(wanted / step)) * step);
}

/** Returns lines below their minimum quantity. Each is raised only once, because the back end may refuse it. */
export function linesBelowMinimum(old: Cart | undefined, cart: Cart) {
  const before = linesIn(validGroupOf(old));
  return linesIn(validGroupOf(cart)).filter(line => {
    const { id, skuQty, minLimitQty } = line;
    const last = before.find(each => each.id === id);
    const isKnown = last?.skuQty === skuQty && last?.minLimitQty === minLimitQty;
    return !isKnown && !!skuQty && !!minLimitQty && skuQty < minLimitQty && !isGiftOrAddOn(line);
  });
}
