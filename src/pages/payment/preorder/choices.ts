import { isAndroid, isIOS } from '@/platform/flags';
import type { SavedAddress } from '@/services/types/basic';
import type { DeliveryMethod } from '@/services/types/codes';
import type { Id } from '@/services/types/query';
import type {
  BalanceRenderRequest,
  BenefitParam,
  CouponChoices,
  CouponEntry,
  CreateRequest,
  DeliverySlot,
  OrderLineRequest,
  PreOrderRender,
  PurchaseAddress,
  RenderedOrder,
  RenderRequest,
  ShopCouponChoice,
} from '@/services/types/trade/checkout';
import type { MemberContact, MemberPassenger } from '@/services/types/traveller';
import { TOUCH_POINT_TYPE } from '@/utils/constants/client-types';
import { ITEM_BUSINESS_TYPE_DICT } from '@/utils/constants/items';
import {
  BENEFIT_TYPE,
  type OPERATION_PROMOTION_TYPE,
  ORDER_CHANNEL_B2C,
  ORDER_DELIVERY_METHOD,
  TRADE_TYPE,
} from '@/utils/constants/trade';
import type { Purchase } from '@/utils/purchase';
import { contractOf, methodsOf } from './rendered';

/** What is bought, or the contract of a pre-sale whose balance is being paid. */
export interface Subject {
  purchase?: Purchase;
  tradeContractId?: string;
  orderSource?: string;
  /**
   * Set for purchases with named passengers. With `isWish` they can name a destination that they would like.
   */
  people?: { isWish?: boolean };
}

/** The buyer's choices, as accepted by the back end. */
export interface Choices extends CouponChoices {
  fulfillmentType?: DeliveryMethod;
  selectedAddress?: SavedAddress | PurchaseAddress;
  /** Undefined or 0 for no points. */
  usedPointNum?: number;
  /** Gift cards. */
  benefitParams?: BenefitParam[];
  /** Delivery or pickup times, by shop. */
  times?: Record<string, DeliverySlot | undefined>;
  selectedPassengers?: MemberPassenger[];
  selectedContact?: MemberContact;
  /** A partner's code that pays for the purchase. */
  jdCardCode?: string;
}

/** The benefit that was changed last. */
export type ChangedBenefit = (typeof OPERATION_PROMOTION_TYPE)[keyof typeof OPERATION_PROMOTION_TYPE];

const TRADE_TYPES = { bbc: TRADE_TYPE.b2c, o2o: TRADE_TYPE.o2o, cbe: TRADE_TYPE.cbe };

const TOUCH_POINT = isIOS ? TOUCH_POINT_TYPE.ios : isAndroid ? TOUCH_POINT_TYPE.android : TOUCH_POINT_TYPE.h5;

const basicsOf = ({ purchase, orderSource }: Subject) => ({
  orderSource: purchase?.orderSource ?? orderSource,
  tradeType: TRADE_TYPES[purchase?.tradeType ?? 'bbc'],
  tradeSource: {
    channel: { channelCode: ORDER_CHANNEL_B2C },
    touchPoint: { touchPointCode: TOUCH_POINT },
  },
});

/** The means of payment other than money. */
const benefitsOf = (choices: Choices) => ({
  chosenPlatformCoupon: choices.chosenPlatformCoupon,
  noUsePlatformCoupon: choices.noUsePlatformCoupon,
  availablePlatformCouponIdList: choices.availablePlatformCouponIdList,
  chosenShopCouponList: choices.chosenShopCouponList,
  benefitParams: choices.benefitParams,
});

/** Returns what the user has chosen, without the coupons that are only offered. */
export const toChosen = ({
  chosenPlatformCoupon,
  noUsePlatformCoupon,
  availablePlatformCouponIdList,
  chosenShopCouponList = [],
  ...choices
}: Choices) => ({
  ...choices,
  coupons: [
    ...(chosenPlatformCoupon ?? []),
    ...chosenShopCouponList.flatMap(({ chosenBenefit }) => chosenBenefit ?? []),
  ],
});

/** The order form offers no invoices. */
const NO_INVOICES = { buyerSelectedInvoiceList: [] };

export type PriceRequest = RenderRequest | BalanceRenderRequest;

/** Sets the quantity to the number of passengers. A pass counts once for all of them. */
const linesFor = (lines: OrderLineRequest[], { length: people } = [] as MemberPassenger[]) =>
  lines.map(line => {
    const count = line.businessType === ITEM_BUSINESS_TYPE_DICT.flyFreely ? 1 : people;
    return count ? { ...line, tradeQty: count, orderedQty: count } : line;
  });

/** Builds the request that prices a purchase with these choices. */
export function toPriceRequest(subject: Subject, choices: Choices, changed?: ChangedBenefit): PriceRequest {
  const { purchase, tradeContractId: id, people } = subject;
  const { usedPointNum, selectedPassengers } = choices;
  const means = {
    ...basicsOf(subject),
    ...benefitsOf(choices),
    enablePointDeduction: !!usedPointNum || (!!people && usedPointNum === undefined),
    usedPointNum: usedPointNum || null,
    ...(changed && { extraParam: { currentPromotionType: changed } }),
  };
  if (id || !purchase) return { ...means, id: id ?? '' };
  const { tradeType, orderLineList, locationList, orderSource: _, ...promotion } = purchase;
  const times = Object.entries(choices.times ?? {}).map(([shop, slot]) => [shop, slot?.hashKey]);
  return {
    ...means,
    ...NO_INVOICES,
    ...promotion,
    renderTradeOrderLineReqVO: linesFor(orderLineList, selectedPassengers),
    ...(people && {
      enableWish: people.isWish,
      selectedPassengers: selectedPassengers ?? [],
      selectedContact: choices.selectedContact ?? {},
      jdCardCode: choices.jdCardCode,
    }),
    selectedAddress: choices.selectedAddress ?? locationList ?? null,
    fulfillmentType: choices.fulfillmentType ?? ORDER_DELIVERY_METHOD.online,
    shopExpectedDeliveryTime: tradeType === 'o2o' ? Object.fromEntries(times) : null,
  };
}

export const couponIdOf = ({ coupon }: CouponEntry) => ({ couponId: coupon?.id });
export const couponIdsOf = (coupons: CouponEntry[]): Id[] =>
  coupons.flatMap(({ coupon }) => coupon?.id ?? []);

function readPlatformCoupon(coupons: CouponEntry[], asked: CouponChoices): CouponChoices {
  const used = coupons.filter(({ checked }) => checked);
  if (used.length) return { chosenPlatformCoupon: used.map(couponIdOf), noUsePlatformCoupon: false };
  if (!coupons.length || !asked.noUsePlatformCoupon) return {};
  return {
    chosenPlatformCoupon: null,
    noUsePlatformCoupon: true,
    availablePlatformCouponIdList: couponIdsOf(coupons),
  };
}

/** Whether a requested time is no longer offered. */
export const hasPassed = (asked: Choices, { times }: Choices) =>
  Object.entries(asked.times ?? {}).some(([shop, time]) => time?.hashKey !== times?.[shop]?.hashKey);

/** Returns the choices that the back end has accepted. */
export function readChoices(render: PreOrderRender, asked: Choices): Choices {
  const { visibleTO, benefitInfo } = render;
  const contract = contractOf(render);
  const { renderTradeOrderTOList: orders = [], canUsePoints, usedPointNum, selectedAddress } = contract;
  const methods = methodsOf(render);
  const fulfillmentType = methods.find(method => method === asked.fulfillmentType) ?? methods[0];
  const isDelivered = fulfillmentType === ORDER_DELIVERY_METHOD.online;

  const chosenShopCouponList = orders.flatMap(({ shop, availableShopCouponList: coupons = [] }) => {
    const own = { shop: { id: shop?.id } };
    const used = coupons.find(({ checked }) => checked);
    if (used) return { ...own, noUseShopCoupon: false, chosenBenefit: couponIdOf(used) };
    const isRefused = asked.chosenShopCouponList?.some(
      each => each.shop?.id === shop?.id && each.noUseShopCoupon,
    );
    const refusal: ShopCouponChoice = {
      ...own,
      noUseShopCoupon: true,
      chosenBenefit: null,
      availableShopCouponIdList: couponIdsOf(coupons),
    };
    return coupons.length && isRefused ? refusal : [];
  });

  const points = visibleTO?.memberPointsIsVisible && canUsePoints?.length ? usedPointNum : undefined;
  const { selectedPassengers, selectedContact, jdCardCode } = asked;
  return {
    selectedPassengers,
    selectedContact,
    jdCardCode,
    fulfillmentType,
    // An answer about a pickup may lack the address. The user may still go back to the delivery.
    selectedAddress: selectedAddress ?? (isDelivered ? undefined : asked.selectedAddress),
    ...readPlatformCoupon(contract.availablePlatformCouponList ?? [], asked),
    chosenShopCouponList,
    // Remembers that the user declined points, even while none can be used.
    usedPointNum: points ?? (asked.usedPointNum === 0 ? 0 : undefined),
    benefitParams: (benefitInfo?.availableList ?? []).flatMap(({ benefitId, activity }) =>
      activity?.checked ? toCardChoice(benefitId, activity) : [],
    ),
    times: Object.fromEntries(
      orders.map(order => [
        order.shopId,
        readTime(order, asked.times) ?? (isDelivered ? order.immediateDeliveryTime : undefined),
      ]),
    ),
  };
}

/**
 * Returns the chosen time if the shop still offers it. It may have passed while the app was in the
 * background.
 */
function readTime({ shopId = 0, shopScheduleTimeList = [] }: RenderedOrder, asked: Choices['times']) {
  const time = asked?.[shopId];
  const offered = shopScheduleTimeList[0]?.arriveTimeList;
  return !offered || offered.some(({ hashKey }) => hashKey === time?.hashKey) ? time : undefined;
}

export const toCardChoice = (benefitId: Id, { id, shopId }: { id?: Id; shopId?: Id }): BenefitParam => ({
  activityId: id,
  benefitId,
  shopId: shopId ?? '',
  benefitType: BENEFIT_TYPE.card,
});

/** The buyer's input that doesn't affect the price. */
export interface Details {
  selectedAddress?: Choices['selectedAddress'];
  /** By shop. */
  buyerNotes: Record<string, string | undefined>;
  pickupMobile?: string;
  /** Notified when the balance of a pre-sale can be paid. */
  presaleMobile?: string;
  /** The digest of the password. */
  pointPassword?: string;
}

/** Builds the request that orders the purchase, or that confirms the balance of a pre-sale. */
export function toOrder(
  subject: Subject,
  render: PreOrderRender,
  choices: Choices,
  { selectedAddress, buyerNotes, pickupMobile, presaleMobile, pointPassword }: Details,
): CreateRequest {
  const { tradeContractId } = subject;
  const { id, tradeSource, renderTradeOrderTOList: orders = [] } = contractOf(render);
  const { fulfillmentType = ORDER_DELIVERY_METHOD.online, usedPointNum = 0 } = choices;
  return {
    ...(tradeContractId ? basicsOf(subject) : { selectedAddress }),
    ...NO_INVOICES,
    ...benefitsOf(choices),
    usedPointNum,
    pointPassword,
    tradeSource,
    ...(presaleMobile && { preSale: { mobile: presaleMobile } }),
    id: tradeContractId ?? id ?? '',
    pickupPhone: fulfillmentType === ORDER_DELIVERY_METHOD.pickup ? pickupMobile : null,
    tradeOrderReqList: orders.map(({ shopId = '', sellerId, renderTradeOrderLineRspVOList: lines = [] }) => ({
      shopId,
      sellerId,
      fulfillmentType,
      remark: buyerNotes[shopId],
      tradeOrderLineReqList: lines.map(({ shopSkuId, tradeQty }) =>
        tradeContractId ? { shopSkuId } : { shopSkuId, sellerId, tradeQty },
      ),
    })),
  };
}
