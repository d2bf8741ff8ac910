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

/** What a buyer has changed of a line and the back end hasn't answered yet. */
export interface PendingChange {
  /** Of the line, as the back end has it. */
  id: CartLine['id'];
  skuQty?: number;
  isSelected?: boolean;
}
/** By the ids of the lines. */
export type PendingChanges = Readonly<Record<number, PendingChange>>;

/** Lines that a campaign holds may come without a `type`. */
export const isLine = (group: CartGroup): group is CartLineGroup =>
  group.type === 'LINE' || 'cartLine' in group;

export function linesIn(group?: CartGroup): CartLine[] {
  if (!group) return [];
  if (isLine(group)) return group.cartLine ? [group.cartLine] : [];
  return (group.children ?? []).flatMap(linesIn);
}

export const validGroupOf = (cart?: Cart) => cart?.group?.children?.find(group => group.type === 'VALID');
export const invalidGroupOf = (cart?: Cart) => cart?.group?.children?.find(group => group.type === 'INVALID');

/** The state of a box that stands for all lines of a group. Those that can't be bought don't count. */
export function getCheckboxProps({ totalLineCnt = 0, disableLineCnt = 0, selectedLineCnt = 0 }: CartCounts) {
  const enabled = totalLineCnt - disableLineCnt;
  return { checked: enabled > 0 && enabled === selectedLineCnt, disabled: enabled <= 0 };
}

const countSelected = (group: CartGroup) => linesIn(group).filter(({ isSelected }) => isSelected).length;

function layOver<Group extends CartGroup>(group: Group, pending: PendingChanges): Group {
  if (isLine(group)) {
    const { cartLine } = group;
    const change = cartLine && pending[cartLine.id];
    if (!change) return group;
    const isSelected = cartLine.isEnabled !== false && (change.isSelected ?? cartLine.isSelected);
    return { ...group, cartLine: { ...cartLine, ...change, isSelected } };
  }
  const next = { ...group, children: group.children?.map(child => layOver(child, pending)) };
  if (!('selectedLineCnt' in group)) return next;
  const { selectedLineCnt = 0 } = group as CartCounts;
  return { ...next, selectedLineCnt: selectedLineCnt + countSelected(next) - countSelected(group) };
}

/** The cart as the buyer wants it. Its sums are still those of the last answer. */
export const withPending = ({ group, ...cart }: Cart, pending: PendingChanges): Cart => ({
  ...cart,
  group: { ...group, children: group?.children?.map(child => layOver(child, pending)) },
});

/** Gifts, and what is sold together with something else. Their campaign decides on them. */
export const isGivenBy = ({ sourceType }: CartLine) =>
  sourceType === CART_LINE_TAG.gift || sourceType === CART_LINE_TAG.exchange;

/** The most that can be bought, in whole steps. */
export function mostOf({ maxLimitQty, sku }: CartLine) {
  if (typeof maxLimitQty !== 'number') return Number.POSITIVE_INFINITY;
  const step = sku?.adjustStep || 1;
  return getPrecision(Math.floor(getPrecision(maxLimitQty / step)) * step);
}

/** The quantity that a line can have for the wanted one: whole steps within its limits. */
export function toQuantity(line: CartLine, wanted: number) {
  const { minLimitQty, sku } = line;
  const most = mostOf(line);
  const step = sku?.adjustStep || 1;
  if (!wanted) return undefined;
  if (wanted < 0 || wanted < (minLimitQty ?? 0)) return minLimitQty || 1;
  // A line that is sold out keeps what it has.
  if (wanted > most) return most || undefined;
  return getPrecision(Math.ceil(getPrecision(wanted / step)) * step);
}

/** The lines with less than their minimum. Each number is raised only once: the back end may refuse it. */
export function linesToRaise(old: Cart | undefined, cart: Cart) {
  const before = linesIn(validGroupOf(old));
  return linesIn(validGroupOf(cart)).filter(line => {
    const { id, skuQty, minLimitQty } = line;
    const last = before.find(each => each.id === id);
    const isKnown = last?.skuQty === skuQty && last?.minLimitQty === minLimitQty;
    return !isKnown && !!skuQty && !!minLimitQty && skuQty < minLimitQty && !isGivenBy(line);
  });
}
