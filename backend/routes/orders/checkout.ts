/*
 * Prices purchases, shows them for confirmation and turns them into contracts. Rendering saves a
 * preview of the request with its amounts and times, and creating calculates everything anew and
 * goes on only if the result still matches. A pre-sale passes through a second pair of routes for
 * its balance, where the contract itself takes the place of the preview. Obstacles are returned as
 * buyCanBuyTO or thrown as a Refusal, and the checks run before the routes place a contract or
 * confirm a balance.
 */
import type {
  BalanceRenderRequest,
  CanBuy,
  CreateRequest,
  OrderCreateResult,
  PreOrderRender,
  RenderRequest,
} from '@/services/types/trade/checkout';
import type { Backend } from '../../answers';
import { bilingual } from '../../bilingual';
import { Refusal } from '../../refusal';
import { openGroup } from '../../seed/mall/groups';
import { isSent, priceOf } from '../../seed/mall/pricing';
import { SHOPS } from '../../seed/mall/shops';
import { findVariant, isForeign } from '../../seed/mall/variants';
import { createContract, divideOrders, spendCoupons } from '../../seed/orders/contracts';
import { checkPurchase } from '../../seed/orders/obstacles';
import { checkPassengers } from '../../seed/orders/passengers';
import { matchesPreview, type Preview, paidAmountsOf, savePreview } from '../../seed/orders/previews';
import { type OrderWish, type Purchase, pricePurchase, type Stage } from '../../seed/orders/purchase';
import { type Contract, currentBill } from '../../seed/orders/records';
import { toRender } from '../../seed/orders/render';
import { createSlots, describeSlot } from '../../seed/orders/slots';
import { checkSecret } from '../../verification';
import { type Account, nextId } from '../../world';
import { findContract, placeContract, reservePayment, settle } from './own-orders';
import { idOf, readChoices, readLines } from './read-request';

/**
 * An item id, so it is compared with variant.item.id and not with the id of a variant.
 */
const YEARLY_CARD = 30814;

/**
 * Same-day orders and other orders use separate address books. The selected address wins, then the
 * default, then the first, and an empty book gives undefined. Because of this fallback, a deleted
 * selection yields another address without notice, so creating an order compares the ids itself.
 */
function findAddress({ addresses }: Account, { selectedAddress, tradeType }: RenderRequest) {
  const type = tradeType === 'NORMAL_SALE_O2O' ? 'o2o' : 'bbc';
  const book = addresses.filter(address => address.type === type);
  return (
    book.find(({ id }) => id === idOf(selectedAddress?.id)) ??
    book.find(({ isDefault }) => isDefault) ??
    book[0]
  );
}

/** Returns the saved data of the selected passengers and contact. */
const peopleOf = (
  { passengers, contacts }: Account,
  { selectedPassengers = [], selectedContact }: RenderRequest,
) => ({
  passengers: selectedPassengers.flatMap(({ id }) => passengers.find(each => each.id === idOf(id)) ?? []),
  contact: contacts.find(({ id }) => id === idOf(selectedContact?.id)),
});

/**
 * The member's id serves as the certificate, but only after a successful verification. Without it,
 * goods from abroad are refused on creation.
 */
const certificateOf = ({ member }: Account) => (member.verifyStatus === 'SUCCESS' ? member.id : undefined);

/**
 * Builds an ordinary answer that says the purchase is impossible. It doesn't throw, so the caller
 * has to return it.
 */
const refuse = (
  reason: string,
  english: string,
  operation: CanBuy['operation'] = '0',
): OrderCreateResult => ({
  buyCanBuyTO: bilingual<CanBuy>({ canBuy: false, reason, operation }, { reason: english }),
});

/** Returns the chosen times of the same-day shops, or the earliest delivery time. Pick-ups have none until it is chosen. */
function timesOf({ parts }: Purchase, { shopExpectedDeliveryTime }: RenderRequest, isPickedUp: boolean) {
  const slots = createSlots();
  const times = parts.flatMap(({ shop }) => {
    const { id, shopType } = SHOPS[shop];
    const hashKey = shopExpectedDeliveryTime?.[id];
    // A chosen slot must be found by its key. If it no longer exists, there is no fallback to
    // another time, and the comparison with the preview can notice the loss.
    const slot = slots.find(each => (hashKey ? each.hashKey === hashKey : !isPickedUp && each.enable));
    // Other shops get no entry at all, so the result may be empty. The keys are shop ids.
    return shopType === 'O2O' && slot ? [[id, describeSlot(slot)]] : [];
  });
  return Object.fromEntries(times) as Preview['times'];
}

const refusePrice = () =>
  refuse('商品价格或优惠已变动，请重新确认订单', 'The price has changed. Please check your order again.');

/** Paying with points requires the points password. */
function checkPassword(
  account: Account,
  { usedPoints, pricePoints }: Purchase,
  { pointPassword }: CreateRequest,
) {
  // The password isn't checked when no points are involved. Points count whether they reduce the
  // amount or are part of the price itself.
  if (
    usedPoints + pricePoints > 0 &&
    !checkSecret(account.pointPassword, pointPassword, account.wrongPointPasswords)
  ) {
    throw new Refusal(
      'order.password',
      '积分支付密码错误',
      'Your points password is wrong. Please try again.',
    );
  }
}

const describe = (contract: Contract): OrderCreateResult => {
  // An order without anything to pay has a bill that is already paid here, which isFreeTrade
  // reports so that the app can skip the cashier.
  const bill = currentBill(contract);
  return {
    id: contract.id,
    payUniqueKey: bill?.payUniqueKey,
    paymentOrderId: bill?.paymentOrderId,
    isFreeTrade: !!bill?.paidAt,
    buyCanBuyTO: { canBuy: true },
    tradeOrderIdList: contract.orders.map(({ id }) => id),
  };
};

/** Confirming and placing orders. */
export function checkoutRoutes({ answerUser, world }: Backend) {
  // Collected anew for each calculation, so points, coupons or cards that were spent after the
  // preview are missing on creation. Only the user's own gift cards are included.
  const purseOf = (account: Account) => ({
    buyer: { isPaid: account.member.isPaid },
    points: account.member.pointAccount?.availableAmt ?? 0,
    coupons: account.mallCoupons,
    cards: world.giftCards.filter(({ ownerId }) => ownerId === account.user.id),
  });

  /** A partner's code pays for one yearly membership and can be used once. */
  function checkCode({ jdCardCode }: RenderRequest, [first, ...others]: OrderWish[]) {
    // No code means a normal purchase, while a code that doesn't fit is refused and not ignored.
    // Two yearly cards, or one together with another item, don't qualify.
    if (!jdCardCode) return false;
    const isOneYear = first?.variant.item.id === YEARLY_CARD && first.quantity === 1 && !others.length;
    if (isOneYear && world.partnerCodes.includes(jdCardCode)) return true;
    throw new Refusal(
      'order.code',
      '兑换码无效、已使用或不适用于所选会员卡',
      'This code isn’t valid for this card or has already been used',
    );
  }

  /** Calculates the current price and whether the purchase is possible. */
  function price(account: Account, request: RenderRequest, choices = readChoices(request)) {
    const lines = readLines(world, account, request);
    // One shop of another type is enough to make this false, and then a requested pick-up is
    // ignored.
    const isSameDay = lines.every(({ variant }) => SHOPS[variant.item.shop].shopType === 'O2O');
    const isPickedUp = isSameDay && request.fulfillmentType === 'SITE_PICK_UP';
    const purse = purseOf(account);
    // A single line with a deposit puts the whole purchase into the deposit stage. The promotion
    // depends on the buyer's membership and on whether the line joins it, so it is looked up with
    // both.
    const isDeposit = lines.some(
      ({ variant, joins }) => priceOf(variant, purse.buyer, joins).promotion?.deposit,
    );
    const stage: Stage = isDeposit ? 'DEPOSIT' : 'WHOLE';
    const isPaidByCode = checkCode(request, lines);
    const purchase = pricePurchase(lines, purse, { ...choices, isPickedUp, isPaidByCode }, stage);
    const address = findAddress(account, request);
    // Gives a verdict instead of throwing, because a preview must still show the price of
    // something that can't be bought.
    const canBuy = checkPurchase(purchase, {
      sold: world.sold,
      orders: account.mallOrders,
      points: purse.points,
      address,
      isPickedUp,
      userId: account.user.id,
      group: request.isGroupPurchasing
        ? world.groups.find(({ id }) => id === idOf(request.groupPurchasingId))
        : undefined,
    });
    return { purchase, address, isPickedUp, canBuy, purse };
  }

  // Saves what the buyer is about to see, even if the purchase isn't possible at the moment.
  answerUser('POST /api/trade/order/render', ({ account, payload }): PreOrderRender => {
    const { purse, ...priced } = price(account, payload);
    // This id becomes the contract's id if the order is placed, so the app uses one id from the
    // preview to the payment.
    const id = nextId(world);
    const amounts = paidAmountsOf(priced.purchase);
    const times = timesOf(priced.purchase, payload, priced.isPickedUp);
    account.previews = savePreview(account.previews, { id, request: payload, amounts, times });
    return toRender({
      ...priced,
      id,
      cards: purse.cards,
      mobile: account.user.mobile,
      certificateId: certificateOf(account),
      tradeSource: payload.tradeSource,
      passengers: peopleOf(account, payload).passengers,
    });
  });

  // Returns the group to join, or opens one if the request names none. Opening changes the world,
  // so this must run only after all checks have passed. Purchases outside a group, or without a
  // promotion, get undefined.
  function openGroupFor({ request }: Preview, { lines: [line] }: Purchase) {
    if (!request.isGroupPurchasing || !line?.unit.promotion) return undefined;
    const joinedId = idOf(request.groupPurchasingId);
    if (joinedId) return joinedId;
    const group = openGroup(nextId(world), line.wish.variant.id, line.unit.promotion);
    world.groups.push(group);
    return group.id;
  }

  // Checks the saved preview against the present and then places the order. The steps above the
  // password only read, so a refused buyer can correct the problem and try again with the same
  // preview.
  answerUser('POST /api/trade/order/create', ({ account, payload }) => {
    // A preview is removed when its order is placed. A repeated request finds none and is refused,
    // which prevents a second order.
    const preview = account.previews.find(({ id }) => id === idOf(payload.id));
    if (!preview) {
      throw new Refusal('order.twice', '订单已提交，请勿重复下单', 'You’ve already ordered this');
    }
    // The address may still be changed after the preview. If the payload leaves it out, the one
    // from the preview stays.
    const { selectedAddress = preview.request.selectedAddress } = payload;
    const request = { ...preview.request, selectedAddress };
    // The lines come from the saved request, but the discounts come from the payload. If they
    // differ from those shown, the amounts don't match below and the order is refused.
    const { purchase, address, isPickedUp, canBuy } = price(account, request, readChoices(payload));
    if (!canBuy.canBuy) return { buyCanBuyTO: canBuy };
    if (!matchesPreview(preview.amounts, purchase)) return refusePrice();
    const times = timesOf(purchase, request, isPickedUp);
    // Each time that was shown must still be the same. A pick-up that was rendered without a time
    // has no entry to compare and passes on to the next check.
    if (Object.entries(preview.times).some(([shopId, time]) => times[Number(shopId)] !== time)) {
      return refuse(
        '所选时间已过或已约满，请重新确认订单',
        'This time is no longer available. Please check your order again.',
      );
    }
    if (isPickedUp && !Object.keys(times).length) {
      throw new Refusal('order.time', '请选择自提时间', 'Please choose a pick-up time');
    }
    const people = peopleOf(account, request);
    const problem = checkPassengers(purchase, people.passengers);
    if (problem) return { buyCanBuyTO: problem };
    // Pick-ups need no address, and neither do purchases in which nothing is sent, such as
    // vouchers.
    if (!isPickedUp && purchase.lines.some(({ wish }) => isSent(wish.variant.item))) {
      if (!address) {
        throw new Refusal('order.address', '请填写收货地址信息', 'Please enter a delivery address');
      }
      // Catches the silent fallback of findAddress. If address 7 was chosen and deleted, the
      // lookup may return 8, and the order must not go there.
      const chosen = idOf(payload.selectedAddress?.id);
      if (chosen && chosen !== address.id) {
        return refuse(
          '所选收货地址已不存在，请重新选择',
          'This address no longer exists. Please choose another.',
          '1',
        );
      }
    }
    // One item from abroad is enough to require the verification.
    if (!certificateOf(account) && purchase.lines.some(({ wish }) => isForeign(wish.variant.item))) {
      throw new Refusal(
        'order.certificate',
        '购买跨境商品需先完成实名认证',
        'Please verify your identity before you order from abroad',
      );
    }
    // This is the last check, so the password is only tested for an order that could otherwise be
    // placed.
    checkPassword(account, purchase, payload);

    // The changes start here. Removing the preview blocks a repetition, and removing the partner's
    // code keeps it from paying for a second card. Without a code, the second filter removes
    // nothing.
    account.previews = account.previews.filter(each => each !== preview);
    world.partnerCodes = world.partnerCodes.filter(code => code !== request.jdCardCode);
    const { tradeOrderReqList = [], buyerSelectedInvoiceList = [] } = payload;
    const contract = createContract(
      purchase,
      {
        id: preview.id,
        buyerId: account.user.id,
        tradeType: request.tradeType,
        isPickedUp,
        address: isPickedUp ? undefined : address,
        pickupPhone: payload.pickupPhone ?? undefined,
        presaleMobile: payload.preSale?.mobile,
        ...people,
        groupId: openGroupFor(preview, purchase),
        notes: Object.fromEntries(tradeOrderReqList.map(({ shopId, remark }) => [shopId, remark])),
        slots: preview.times,
        invoices: Object.fromEntries(
          buyerSelectedInvoiceList.map(({ shop, invoice }) => [shop?.id, invoice]),
        ),
      },
      () => nextId(world),
    );
    // Lines that were bought directly have no cart line and drop out, so only ordered lines are
    // cleared from the cart.
    const cartLines = purchase.lines.flatMap(({ wish }) => wish.cartLineId ?? []);
    placeContract(world, account, contract, cartLines);
    return describe(contract);
  });

  /** Calculates the balance of a pre-sale. The price is fixed, but discounts are selected now. */
  function priceBalance(account: Account, payload: BalanceRenderRequest | CreateRequest) {
    const contract = findContract(account, payload.id);
    // The second bill is the balance. Contracts without a second stage have none, and then the
    // period below counts as closed.
    const balance = contract.bills[1];
    const wishes = contract.orders
      .flatMap(({ lines }) => lines)
      .flatMap(({ skuId, quantity, unit }, index): OrderWish[] => {
        // The unit agreed with the deposit is passed along, so a later change of the item's price
        // has no effect. A variant that no longer exists is left out.
        const variant = findVariant(world.items, skuId);
        return variant ? [{ key: index + 1, variant, quantity, agreed: unit }] : [];
      });
    const purse = purseOf(account);
    const purchase = pricePurchase(wishes, purse, readChoices(payload), 'BALANCE');
    const now = Date.now();
    // The period includes its first moment but not its last, so a request exactly at until is too
    // late.
    const isOpen =
      balance && !balance.paidAt && !contract.closedAt && now >= balance.from && now < balance.until;
    const inOrders = (reason: string, english: string) =>
      bilingual<CanBuy>({ canBuy: false, reason, operation: '90' }, { reason: english });
    // A closed period is reported first. A balance that was confirmed but isn't paid gets the
    // second message, because it must not be confirmed twice.
    const canBuy = !isOpen
      ? inOrders(
          '当前不在尾款支付时间内',
          'You can’t pay the balance yet or any more. Please check the dates in your order.',
        )
      : balance.isStarted
        ? inOrders(
            '尾款订单已提交，请前往订单支付',
            'You’ve confirmed the balance. Please pay it under “My orders”.',
          )
        : { canBuy: true };
    return { contract, balance, purchase, purse, canBuy };
  }

  answerUser('POST /api/trade/order/render/presale', ({ account, payload }) => {
    const { contract, balance, purchase, purse, canBuy } = priceBalance(account, payload);
    // Remembers the amounts on the bill. The update compares its own calculation with them, just
    // as an order is compared with its preview.
    if (balance) balance.shown = paidAmountsOf(purchase);
    return toRender({
      id: contract.id,
      purchase,
      canBuy,
      cards: purse.cards,
      isPickedUp: contract.isPickedUp,
      address: contract.address,
      tradeSource: payload.tradeSource,
      mobile: contract.presaleMobile ?? account.user.mobile,
      certificateId: certificateOf(account),
    });
  });

  answerUser('POST /api/trade/order/update/presale', ({ account, payload }) => {
    const { contract, balance, purchase, canBuy } = priceBalance(account, payload);
    // An open period already implies a balance. The second condition tells the type checker the
    // same.
    if (!canBuy.canBuy || !balance) return { buyCanBuyTO: canBuy };
    if (balance.shown && !matchesPreview(balance.shown, purchase)) return refusePrice();
    checkPassword(account, purchase, payload);
    // The purchase is divided anew, and the parts are matched to the existing orders and lines by
    // position. Both must therefore keep the order in which the contract was created.
    for (const [index, { amounts, paid }] of divideOrders(purchase).entries()) {
      const order = contract.orders[index];
      if (order) order.amounts = amounts;
      for (const [place, means] of paid.entries()) Object.assign(order?.lines[place] ?? {}, { paid: means });
    }
    contract.coupons = spendCoupons(purchase);
    contract.cards = purchase.cards.map(({ card, cents }) => ({ id: card.id, cents }));
    // From now on priceBalance refuses another confirmation. The bill gets the final amount, which
    // depends on the discounts chosen for the balance.
    Object.assign(balance, { cents: purchase.due, isStarted: true });
    reservePayment(world, account, contract);
    // If discounts cover the whole balance, no payment will ever be reported, so the bill is
    // settled at once.
    if (!balance.cents) settle(world, account, contract, balance, 'NONE');
    return describe(contract);
  });
}
