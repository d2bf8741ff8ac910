/*
 * Converts stored orders into what the app shows: the order itself, its parcels and snapshots of
 * its items. `toTradeOrder` settles the status first; the possible returns of each line follow
 * from it, and the operations of the order follow from those returns. This sequence matters, as
 * each step needs the result of the one before. The stored order isn't changed. Some results
 * depend on the current time, such as the payment deadline, so a converted order goes out of date.
 */
import type { SavedAddress } from '@/services/types/basic';
import type { PreSaleInfo } from '@/services/types/trade/checkout';
import type {
  FulfillmentPackage,
  Operation,
  TradeOrder,
  TradeOrderLine,
  TradeSnapshot,
} from '@/services/types/trade/orders';
import { bilingual } from '../../bilingual';
import { type BuyingGroup, groupStatusOf } from '../mall/groups';
import { toShopRecord, toStatic } from '../mall/item-page';
import type { MallItem } from '../mall/items';
import type { Promotion } from '../mall/promotions';
import { SHOPS } from '../mall/shops';
import { describeSku, findVariant } from '../mall/variants';
import { sum, toCents, toYuan } from '../money';
import { addUp } from '../paid-amounts';
import type { TicketOrder } from '../tickets/records';
import { courseOf } from './case-course';
import { priceOfMissing, returnableQuantity, sentQuantity } from './cases';
import { statusOf, traceOf, trackParcels } from './course';
import { type Exchange, exchangesOf } from './flight-products';
import { exchangeOperationsOf, flightFactsOf } from './flight-views';
import { currentBill, isPaid, type MallOrder, type OrderedLine, openBill, presaleOf } from './records';
import { isRefundedWhole, refundOf } from './refunds';

/** Data that is needed to convert orders. */
export interface OrderContext {
  items: MallItem[];
  groups: BuyingGroup[];
  /** For the tickets of flight products. */
  accounts: { ticketOrders: TicketOrder[] }[];
}

/**
 * Feeds both the table of operations and `isBeforeSending`. A status added here makes orders
 * cancellable and also turns their returns into cancellations.
 */
const BEFORE_SENDING = [
  ...['UN_DELIVERY', 'PENDING_RECEIVE_ORDER', 'PICKING', 'PENDING_PICK', 'PENDING_CARRIER_PICK'],
  ...['WAIT_CUSTOMS_CLEARANCE', 'CUSTOMS_CLEARANCE'],
];
/**
 * These statuses all get the same operations, so the buyer can confirm the receipt even if only
 * some of the parcels have been sent.
 */
const ON_ITS_WAY = ['UN_RECEIVED', 'PARTIAL_DELIVERY', 'PARTIAL_RECEIVED', 'CARRIER_DELIVERING'];

/** The most important operation is last. */
const OPERATIONS: Record<string, string[] | undefined> = {
  PENDING_PAY: ['buyerCancelBeforePay', 'pay'],
  PENDING_DEPOSIT: ['buyerCancelBeforePay', 'payDeposit'],
  GROUPING: ['inviteToJoinGroup'],
  PENDING_USE: ['buyerApplyReverse', 'toUse'],
  PENDING_SELF_DELIVER: ['checkPickUpCode'],
  COMPLETE: ['buyerApplyReverse', 'comment'],
  TO_BE_OPENED: ['buyerApplyReverse'],
  TO_BE_EXCHANGED: ['buyerApplyReverse'],
  ...Object.fromEntries(BEFORE_SENDING.map(status => [status, ['buyerApplyReverse', 'buyerCancelAfterPay']])),
  ...Object.fromEntries(
    ON_ITS_WAY.map(status => [
      status,
      ['buyerApplyReverse', 'buyerPostponeConfirmDeadline', 'checkExpressTrack', 'confirm'],
    ]),
  ),
};

const toOperations = (names: string[]): Operation[] => names.map(operation => ({ operation }));

/** Whether the order can still be cancelled. Afterwards only returns are possible. */
export const isBeforeSending = (status?: string) => BEFORE_SENDING.includes(status ?? '');

/** Flight products that can be refunded before the exchange. The others are refunded when they expire. */
const RETURNABLE_FLIGHTS = ['NEW_RANDOM_PRODUCT'];

/** Memberships start with the payment and can't be refunded. */
const MEMBERSHIPS = ['PLUS_MEMBER', 'PAYING_MEMBER'];

/** Returns the possible types of return for a line. */
export function reverseTypesOf(
  order: MallOrder,
  line: OrderedLine,
  status: string,
  { items, groups }: OrderContext,
) {
  // A status that isn't in the table offers no returns at all, and neither do replacements. The
  // operations and the types of return therefore can't contradict each other.
  const isOffered = OPERATIONS[status]?.includes('buyerApplyReverse') && !order.isReplacement;
  if (!isOffered || MEMBERSHIPS.includes(kindOf(line, items)) || returnableQuantity(order, line) <= 0)
    return [];
  const isGift = line.source === 'GIFT';
  if (order.flight) {
    // Matches `TO_BE_OPENED` and `TO_BE_EXCHANGED`. Flight products end in this branch in any
    // case, so the rules for goods below never apply to them.
    const isUnused = status.startsWith('TO_BE');
    return isUnused && RETURNABLE_FLIGHTS.includes(kindOf(line, items)) ? ['SALE_REFUND'] : [];
  }
  // Without parcels nothing can be sent back, which leaves only the refund.
  if (!order.parcels.length) return ['SALE_REFUND'];
  // A line also waits if its own parcel hasn't left while another has. In an order with two
  // parcels, one line can thus still be cancelled while the other already needs a return.
  const isWaiting =
    isBeforeSending(status) ||
    trackParcels(order, groups).some(({ parcel, left }) => !left && parcel.lines.includes(line));
  if (isWaiting) return isGift ? [] : ['SALE_CANCEL_BEFORE_SHIP'];
  // Foreign goods can't be sent back.
  if (SHOPS[order.shop].tradeType === 'CROSS-BORDER') return isGift ? [] : ['SALE_REFUND'];
  // Gifts can be returned or exchanged, but they get no refund without a return.
  return isGift ? ['SALE_RETURN', 'SALE_EXCHANGE'] : ['SALE_REFUND', 'SALE_RETURN', 'SALE_EXCHANGE'];
}

function operationsOf(
  order: MallOrder,
  status: string,
  reverseTypes: string[],
  kind: string,
  exchanges: Exchange[],
) {
  const { contract, cases, isReplacement, isReviewed } = order;
  // The second bill is the balance. Until its period begins, `names` is empty because the table
  // has no entry for `PENDING_BALANCE`; from then on `payBalance` is the only name.
  const balance = status === 'PENDING_BALANCE' ? contract.bills[1] : undefined;
  const isDue = balance && Date.now() >= balance.from;
  const names = isDue ? ['payBalance'] : (OPERATIONS[status] ?? []);
  // Holds conditions just for the operations that need one. A name that is missing here counts as
  // possible, so a new operation in the table is shown without a condition.
  const isPossible: Record<string, boolean | undefined> = {
    buyerApplyReverse: reverseTypes.length > 0,
    // Partly returned orders can't be cancelled as a whole.
    buyerCancelAfterPay: !cases.length && !isReplacement && isRefundedWhole(order),
    comment: !isReplacement && !isReviewed && !order.flight,
  };
  // The app treats later operations as more important, so the links to existing cases come first
  // and those for exchanges last.
  return toOperations([
    ...(cases.length ? ['checkReverseList', 'viewAfterSales'] : []),
    ...names.filter(name => isPossible[name] ?? true),
    ...exchangeOperationsOf(order, status, kind, exchanges),
  ]);
}

/**
 * Falls back to `NORMAL` if there is no line or its variant is unknown.
 */
export const kindOf = (line: OrderedLine | undefined, items: MallItem[]) =>
  findVariant(items, line?.skuId)?.item.businessType ?? 'NORMAL';

/**
 * Promotions other than pre-sales have no type. Among pre-sales, the deposit decides whether the
 * buyer pays in two steps or at once.
 */
const eventTypeOf = ({ playType, deposit }: Promotion): PreSaleInfo['preSaleEventType'] =>
  playType === 'PRESELL' ? (deposit ? 'DEPOSIT_PAYMENT' : 'FULL_PAYMENT') : undefined;

/**
 * `cents` is the price of the whole quantity, while the promotion's deposit is in yuan for one
 * piece. For 2 pieces with a deposit of 100 yuan each and a total of 119800 cents, the deposit is
 * 20000 cents, so the result has 200 yuan now and 998 as the balance. If there is no deposit, the
 * balance is 0.
 */
export function toPreSale(promotion: Promotion, cents: number, quantity: number): PreSaleInfo {
  const deposit = toCents(promotion.deposit) * quantity;
  return {
    preSaleEventType: eventTypeOf(promotion),
    preSaleAmount: deposit / 100,
    balanceSaleAmount: deposit ? (cents - deposit) / 100 : 0,
    balancePaymentStartTime: promotion.balanceFrom,
    balancePaymentEndTime: promotion.balanceUntil,
    deliveryTimeType: promotion.deliveryDays ? 'RELATIVE_TIME' : 'ABSOLUTE_TIME',
    relativeDay: promotion.deliveryDays,
    absoluteTime: promotion.deliveredAt,
  };
}

/** After the confirmation, the balance is what is left after coupons, points and gift cards. */
function preSaleOf({ contract, amounts, lines }: MallOrder, presale: Promotion): PreSaleInfo {
  // Takes the goods and pieces of all lines together, so the promotion is applied as if the order
  // held nothing but the pre-sale item.
  const info = toPreSale(presale, amounts.goods, sum(lines.map(({ quantity }) => quantity)));
  const balance = contract.bills[1];
  const isConfirmed = balance?.isStarted && !balance.paidAt;
  // Before the confirmation and after the payment, the balance is simply the goods minus the
  // deposit.
  return isConfirmed ? { ...info, balanceSaleAmount: toYuan(balance.cents) } : info;
}

/** Returns the status of a line's returns. */
function reverseStatusOf({ cases }: MallOrder, line: OrderedLine): TradeOrderLine['reverseStatus'] {
  // A line can be in several cases. One in process outweighs finished ones, so the line is `DONE`
  // only when none is in process.
  const states = cases
    .filter(({ lines }) => lines.some(each => each.line === line))
    .map(each => courseOf(each).state);
  return states.includes('process') ? 'PROCESSING' : states.includes('finish') ? 'DONE' : undefined;
}

/**
 * Converts one line. A missing item is shown as `CANCEL_ALL`, but its types of return are still
 * worked out from the status of the order.
 */
function toLine(order: MallOrder, line: OrderedLine, status: string, context: OrderContext): TradeOrderLine {
  const { items } = context;
  const variant = findVariant(items, line.skuId);
  const { id, quantity, unit, paid, source, isMissing, codes, deliveredQty } = line;
  const shop = SHOPS[order.shop];
  const availableReverseTypes = reverseTypesOf(order, line, status, context);
  const canCancel = availableReverseTypes.includes('SALE_CANCEL_BEFORE_SHIP');
  // The quantity goes into `canCancelQty` before the line is sent and into `canReverseQty`
  // afterwards. The other of the two is 0, so the same pieces are never offered for both.
  const open = availableReverseTypes.length ? returnableQuantity(order, line) : 0;
  /** Price per piece or kilogram. */
  const price = Math.round(unit.cents / (variant?.item.kilos ?? 1)) / 100;
  return {
    id,
    tradeOrderLineCode: `${order.code}-${order.lines.indexOf(line) + 1}`,
    status: isMissing ? 'CANCEL_ALL' : status,
    businessType: source === 'NORMAL' ? kindOf(line, items) : source,
    shopSku: variant && { ...describeSku(variant), salePrc: price, shopId: shop.id },
    tradeQty: quantity,
    deliveredQty,
    shopType: shop.shopType,
    priceInfo: {
      displayUnitAmt: price,
      needPaySkuAmt: toYuan(paid.cash),
      pointUnitAmt: unit.points,
    },
    groupType: line.isPart ? 'GROUP_CHILD' : undefined,
    campaignSubType: unit.promotion?.playType,
    preSaleEventType: unit.promotion && eventTypeOf(unit.promotion),
    availableReverseTypes,
    reverseStatus: reverseStatusOf(order, line),
    canReverseQty: canCancel ? 0 : open,
    canCancelQty: canCancel ? open : 0,
    operationList: toOperations([
      ...(open ? ['buyerApplyReverse'] : []),
      ...(codes ? ['checkCouponCode'] : []),
    ]),
    tradeOrderLineCoupon: codes,
  };
}

/**
 * Weighed items count as one piece. A line with an unknown variant counts with its full quantity.
 */
const piecesOf = (lines: OrderedLine[], items: MallItem[]) =>
  sum(lines.map(({ skuId, quantity }) => (findVariant(items, skuId)?.item.kilos ? 1 : quantity)));

/** Returns the refunded money: for cancelled orders, undelivered items and returns. */
function refundedFor({ amounts, contract, lines, cases, cancelledAt, refund }: MallOrder) {
  // For a cancelled order, missing items and cases are ignored, since the refund covers them
  // already. An unpaid one has nothing to give back, and without a recorded refund the whole
  // amount due counts.
  if (cancelledAt) return isPaid(contract) ? (refund?.cash ?? amounts.due) : 0;
  // Cases count once their refund is done, so the amount doesn't rise while a return is still
  // being handled.
  const returned = cases.filter(each => courseOf(each).status === 'REFUND_DONE').map(refundOf);
  return addUp([...lines.map(priceOfMissing), ...returned]).cash;
}

function amountsOf(order: MallOrder): Partial<TradeOrder> {
  const { amounts, contract } = order;
  const { due } = amounts;
  // Only contracts with a second bill have a deposit. If 59900 cents are due and a deposit of
  // 10000 is paid, `paidAmt` is 100 yuan while `needPayAmt` stays at 599. Once the contract counts
  // as paid, both are 599.
  const deposit = contract.bills.length > 1 && contract.bills[0]?.paidAt ? contract.bills[0].cents : 0;
  return {
    displaySkuAmt: toYuan(amounts.goods),
    taxAmt: toYuan(amounts.tax),
    shippingAmt: toYuan(amounts.fee),
    shippingDiscountAmt: toYuan(amounts.byShop),
    platformShippingDiscount: toYuan(amounts.byMembership),
    shopDiscountAmt: toYuan(amounts.shopOff),
    shopCouponDiscountAmt: toYuan(amounts.shopCouponOff),
    platformDiscountAmt: toYuan(amounts.platformOff),
    platformCouponDiscountAmt: toYuan(amounts.platformCouponOff + amounts.byCoupon),
    benefitDiscount: toYuan(amounts.cardOff),
    pointDiscountAmount: toYuan(amounts.pointOff),
    stockOutRefundAmt: toYuan(refundedFor(order)),
    needPayAmt: toYuan(due),
    paidAmt: toYuan(isPaid(contract) ? due : deposit),
    actualNeedPayPoints: amounts.points,
  };
}

function timesOf(order: MallOrder, { groups }: OrderContext): Partial<TradeOrder> {
  const { bills, orderedAt } = order.contract;
  const open = openBill(order.contract);
  // The second bill exists only for pre-sales with a deposit. A normal order therefore has no
  // `depositPaidTime`, and its `paidTime` comes from the single bill. With two bills, `paidTime`
  // stays empty until the balance is paid.
  const [first, balance] = bills;
  // The first parcel stands for the whole order in the timeline, even if others leave later.
  const [parcel] = trackParcels(order, groups);
  return {
    // Only for the first bill. The balance is due in two days, and its text shows the date.
    payDeadlineMillis: open && open === first ? Math.max(0, open.until - Date.now()) : undefined,
    paymentRecord: bills.flatMap(({ paidAt, channel, serialNo }) =>
      paidAt ? { payProductCode: channel, gatewaySerialNo: serialNo } : [],
    ),
    notFirstTime: !!balance?.isStarted && !balance.paidAt,
    timeline: {
      orderedTime: orderedAt,
      depositPaidTime: balance && first?.paidAt,
      balancePaidTime: balance?.paidAt,
      paidTime: bills.at(-1)?.paidAt,
      fulfilledTime: parcel?.left,
    },
  };
}

/** For buyers who didn't pay in time, a full group counts as failed. */
const statusFor = (group: BuyingGroup, { id }: MallOrder) =>
  group.fullAt && !group.members.some(({ orderId }) => orderId === id) ? 'EXPIRED' : groupStatusOf(group);

/**
 * Returns nothing to spread if the order belongs to no group or the group can't be found.
 */
function groupOf(order: MallOrder, { groups }: OrderContext): Partial<TradeOrder> {
  const group = groups.find(({ id }) => id === order.contract.groupId);
  return group
    ? {
        groupPurchasingStatus: statusFor(group, order),
        groupPurchasingDetailList: group.members.map(({ icon }) => ({
          groupPurchasingDetailStatus: 'WORK',
          icon,
        })),
        groupPurchasingAggregationInfo: { groupId: group.id },
      }
    : {};
}

/** Postal codes by province. */
const POSTCODES: Record<string, string | undefined> = {
  110000: '100000',
  310000: '200000',
  530000: '650000',
};

/** Joins district, street and house number. */
function addressOf({ districtList = [], poi = '', detail = '', ...address }: SavedAddress) {
  // The first district is the province. Provinces that aren't in `POSTCODES` get no postal code.
  const [province] = districtList;
  return {
    receiverName: address.receiverName,
    receiverPhone: address.receiverPhone,
    detailAddress: districtList.map(({ name }) => name).join('') + poi + detail,
    postcode: POSTCODES[province?.id ?? ''],
  };
}

function deliveryOf({ contract, shop, id, slot, parcels }: MallOrder): Partial<TradeOrder> {
  const { address, isPickedUp, pickupPhone } = contract;
  // Orders without parcels, such as codes and flight products, have no delivery to describe.
  if (!parcels.length) return {};
  // The code is computed from the id, so it is the same on every call and needn't be stored. For
  // id 71203, the product is 563856557, of which the last eight digits give 63856557. Shorter
  // results are filled up with zeros in front.
  if (isPickedUp) {
    return {
      fulfillmentType: 'SITE_PICK_UP',
      fulfillmentDate: slot,
      pickupPhone,
      pickUpCode: String((id * 7919) % 100_000_000).padStart(8, '0'),
    };
  }
  return {
    fulfillmentType: 'SITE_SHIPPING',
    fulfillmentDate: slot,
    receiveAddress: address && addressOf(address),
    ...(SHOPS[shop].tradeType === 'CROSS-BORDER' &&
      bilingual({ bondedWarehouse: '昆明综合保税区' }, { bondedWarehouse: 'Kunming Bonded Zone' })),
  };
}

/** Returns the type of an order. A purchase from abroad may also contain orders of domestic shops. */
export const tradeTypeOf = ({ shop, contract: { tradeType } }: MallOrder) =>
  tradeType === 'NORMAL_SALE_CBE' && SHOPS[shop].tradeType === 'NORMAL' ? 'NORMAL_SALE_B2C' : tradeType;

/** Converts an order with its current status. */
export function toTradeOrder(order: MallOrder, context: OrderContext): TradeOrder {
  const { id, code, contract, lines, shop, note, invoice, more } = order;
  const { items, groups } = context;
  // The first line decides the kind of the whole order, as well as its name.
  const kind = kindOf(lines[0], items);
  // Tickets may be in any account, so all are searched for exchanges made with this order's code.
  // Other orders skip the search.
  const exchanges = order.flight
    ? context.accounts.flatMap(each => exchangesOf(code, each.ticketOrders))
    : [];
  // A status given in `more` replaces the computed one here already, so that lines and operations
  // follow it too. The other fields of `more` only overwrite the finished result, which is why it
  // is spread last.
  const status = more?.displayStatus ?? statusOf(order, exchanges, groups);
  const presale = presaleOf(order);
  // Used codes are left out: with three codes and one used, two remain, and the first of them sets
  // the expiry date.
  const codes = lines.flatMap(line => line.codes ?? []).filter(({ isUsed }) => !isUsed);
  const sku = findVariant(items, lines[0]?.skuId);
  const tradeOrderLineList = lines.map(line => toLine(order, line, status, context));
  // The order offers a type of return as soon as one line does, and each type once.
  const reverseTypes = [...new Set(tradeOrderLineList.flatMap(line => line.availableReverseTypes ?? []))];
  return bilingual<TradeOrder>(
    {
      id,
      orderCode: code,
      tradeContractId: contract.id,
      tradeContractCode: contract.code,
      tradeId: currentBill(contract)?.payUniqueKey,
      isInGroup: contract.orders.length > 1 && status === 'PENDING_PAY',
      bizCode: kind === 'ELECTRONIC_GIFT_CARD' ? 'virtual_shopping_card' : undefined,
      tradeType: tradeTypeOf(order),
      itemBusinessType: kind === 'WEIGH' ? 'NORMAL' : kind,
      itemName: sku?.item.itemName,
      displayStatus: status,
      payStatus: isPaid(contract) ? 'PAID' : undefined,
      operationList: operationsOf(order, status, reverseTypes, kind, exchanges),
      availableReverseTypes: reverseTypes,
      tradeOrderLineList,
      shop: toShopRecord(SHOPS[shop]),
      ...deliveryOf(order),
      buyerNote: note,
      invoice,
      skuTotalCount: piecesOf(lines, items),
      ...amountsOf(order),
      ...timesOf(order, context),
      preSaleInfo: presale && preSaleOf(order, presale),
      ...groupOf(order, context),
      serviceRemainingTimes: codes.length,
      expirationTime: codes[0]?.expirationTime,
      ...flightFactsOf(order, sku, exchanges),
      ...more,
    },
    { itemName: sku?.item.english.itemName },
  );
}

/** Converts the parcels of an order. */
export function toPackages(order: MallOrder, context: OrderContext): FulfillmentPackage[] {
  // Converted once for all parcels. Their lines are then found by id, so a package shows the same
  // line data as the order.
  const tradeOrder = toTradeOrder(order, context);
  // Lines of which nothing is sent are left out of their package. The buyer can confirm a package
  // only between its departure and its receipt.
  return trackParcels(order, context.groups).map(tracked => {
    const { parcel, left, signed } = tracked;
    const trace = traceOf(order, tracked);
    return {
      id: parcel.id,
      shop: tradeOrder.shop,
      packageStatus: signed ? 'SIGNED' : left ? 'DELIVERED' : 'PICKED',
      operationList: toOperations(left && !signed ? ['confirm'] : []),
      packageLineList: parcel.lines
        .filter(line => sentQuantity(order, line) > 0)
        .map(line => ({
          tradeOrderLine: tradeOrder.tradeOrderLineList?.find(({ id }) => id === line.id),
          actualExecuteQty: sentQuantity(order, line),
          logisticsList: trace.logisticsList,
        })),
      ...trace,
    };
  });
}

/** Returns the item pages as they were at the time of the order. */
export const toSnapshots = (order: MallOrder, { items }: OrderContext): TradeSnapshot[] =>
  order.lines.flatMap(({ id, skuId, quantity, unit }) => {
    // Texts and pictures come from `items`, but prices from the unit stored with the line, so a
    // later change of price doesn't affect them. Lines with an unknown variant are skipped, and
    // the result may be shorter than the order.
    const variant = findVariant(items, skuId);
    if (!variant) return [];
    const { itemDetail, itemRenderTO } = toStatic(variant.item, []);
    const { image, attributes, skuName } = describeSku(variant);
    const shop = SHOPS[order.shop];
    return bilingual(
      {
        id,
        mainImage: image,
        itemName: skuName,
        attributes,
        purchaseQty: quantity,
        additionalImage: itemRenderTO?.mainImageAttachment,
        priceType: unit.points ? 'POINT' : 'CASH',
        salePrice: unit.cents / 100,
        cashPrice: unit.cents / 100,
        pointPrice: unit.points,
        shopLogo: shop.logo,
        shopName: shop.shopName,
        wapDetail: itemDetail?.wapDetail,
      },
      { itemName: variant.item.english.itemName, shopName: shop.english.name },
    );
  });
