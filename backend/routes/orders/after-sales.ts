import { addHours } from 'date-fns/addHours';
import { parse } from 'date-fns/parse';
import type { ShopSku } from '@/services/types/item-detail';
import type {
  ApplyType,
  PickupQuery,
  ReverseApplication,
  ReverseRender,
} from '@/services/types/trade/after-sales';
import { type Backend, pageOf } from '../../answers';
import { Refusal } from '../../refusal';
import { leftOf } from '../../seed/mall/stock';
import { findVariant, variantsOf } from '../../seed/mall/variants';
import { CARRIERS, COURIER } from '../../seed/orders/carriers';
import { courseOf } from '../../seed/orders/case-course';
import {
  FLIGHT_FEE,
  skuOf,
  toPickupOrder,
  toPreview,
  toReverseDetail,
  toReverseOrder,
} from '../../seed/orders/case-views';
import { returnableQuantity } from '../../seed/orders/cases';
import type { ReverseCase } from '../../seed/orders/records';
import { type Claim, calculateReturn } from '../../seed/orders/refunds';
import { kindOf, reverseTypesOf, toTradeOrder } from '../../seed/orders/views';
import { addUp, moneyOf } from '../../seed/paid-amounts';
import { type Account, nextId, type World } from '../../world';
import { casesOf, findCase, openCase, settleCase } from './cases';
import { findOrder } from './own-orders';

const refuseType = () =>
  new Refusal('reverse.type', '当前订单不支持该售后类型', 'This isn’t possible for this order right now');

/** Validates a return request and calculates its refund. Changes nothing. */
function calculateClaims(
  world: World,
  account: Account,
  asked: ReverseRender['reverseTradeOrder'] | ReverseApplication,
) {
  const { items } = world;
  const order = findOrder(account, asked.tradeOrderId);
  const type = asked.reverseTradeOrderType as ApplyType;
  const { displayStatus = '' } = toTradeOrder(order, world);
  const claims = asked.reverseTradeOrderLineList.map((wish): Claim => {
    const line = order.lines.find(({ id }) => id === Number(wish.tradeOrderLineId));
    const isGift = line?.source === 'GIFT' && asked.reverseTradeOrderLineList.length > 1;
    if (!line || (!isGift && !reverseTypesOf(order, line, displayStatus, world).includes(type))) {
      throw refuseType();
    }
    const most = returnableQuantity(order, line);
    // Flight products are only returned as a whole, for all passengers.
    const quantity = order.flight ? most : Number(wish.reverseQty ?? most);
    const isWhole = !!findVariant(items, line.skuId)?.item.kilos || Number.isInteger(quantity);
    if (!(quantity > 0) || quantity > most || !isWhole) {
      throw new Refusal(
        'reverse.quantity',
        `最多可申请 ${most} 件，请调整数量`,
        `You can ask for ${most} at most. Please change the quantity`,
      );
    }
    const wanted = 'derivativeShopSku' in wish ? Number(wish.derivativeShopSku?.id) : undefined;
    return { line, quantity, wantedId: type === 'SALE_EXCHANGE' ? wanted : undefined };
  });
  // A line may only occur once, because each claim is calculated separately.
  if (new Set(claims.map(({ line }) => line)).size < claims.length) throw refuseType();
  const worth = { type, order, ...calculateReturn(order, type, claims) };
  const isFlight = kindOf(worth.lines[0]?.line, items) === 'NEW_RANDOM_PRODUCT';
  const paid = addUp(worth.lines.map(each => each.paid));
  return { ...worth, fee: isFlight ? Math.round(moneyOf(paid) * FLIGHT_FEE) : 0 };
}

/** Returns variants of the same price. */
const exchangeFor = (world: World, skuId: number) => {
  const bought = findVariant(world.items, skuId);
  return bought ? variantsOf(bought.item).filter(({ more }) => more === bought.more) : [];
};

/** Categories of food, which can't be returned without a reason. */
const FOOD = /^63/;

function reviewRequest(
  { type, lines, reason }: Pick<ReverseCase, 'type' | 'lines' | 'reason'>,
  { items }: World,
) {
  const isFood = lines.some(({ line }) =>
    FOOD.test(String(findVariant(items, line.skuId)?.item.frontCategoryId)),
  );
  return isFood && reason === 'OTHER' && type !== 'SALE_CANCEL_BEFORE_SHIP'
    ? ({
        at: 'AUDIT',
        chinese: '食品无质量问题不支持退换，感谢您的理解',
        english: 'Food can only be returned if something is wrong with it',
      } as const)
    : undefined;
}

export function afterSalesRoutes({ answerUser, world }: Backend) {
  answerUser('POST /api/trade/reverse/buyer/render', ({ account, payload: { reverseTradeOrder } }) =>
    toPreview(calculateClaims(world, account, reverseTradeOrder), world),
  );

  answerUser('POST /api/trade/reverse/buy/select-item', ({ account, payload }) => {
    const order = findOrder(account, payload.orderId);
    const line = order.lines.find(({ id }) => id === Number(payload.orderLineId));
    if (!line) throw refuseType();
    return {
      shopSkuList: exchangeFor(world, line.skuId).map(
        (variant): ShopSku => ({
          ...skuOf(order, line, variant),
          skuStatusDict: leftOf(world.sold, variant) ? 'ENABLED' : 'DISABLED',
        }),
      ),
    };
  });

  answerUser('POST /api/trade/reverse/buyer/apply', ({ account, payload: { reverseTradeOrder } }) => {
    const worth = calculateClaims(world, account, reverseTradeOrder);
    for (const { line, wantedId = line.skuId, quantity } of worth.lines) {
      const wanted = exchangeFor(world, line.skuId).find(({ id }) => id === wantedId);
      if (worth.type === 'SALE_EXCHANGE' && (!wanted || leftOf(world.sold, wanted) < quantity)) {
        throw new Refusal(
          'reverse.stock',
          '所选规格库存不足，请重新选择换货商品',
          'There isn’t enough of this option left. Please choose another one.',
        );
      }
    }
    const { reverseReason: reason, baseDataInfo } = reverseTradeOrder;
    const [{ remark = '', attachmentList = {} } = {}] = baseDataInfo?.remarkList ?? [];
    openCase(world, {
      ...worth,
      reason,
      remark,
      lines: worth.lines.map(each =>
        worth.type === 'SALE_EXCHANGE' ? { ...each, wantedId: each.wantedId ?? each.line.skuId } : each,
      ),
      pictures: (attachmentList.files ?? []).map(({ url }) => url),
      refusal: reviewRequest({ ...worth, reason }, world),
    });
    return { operationFlag: true };
  });

  answerUser('POST /api/trade/reverse/buy/page', ({ account, payload }) => {
    const { reverseTradeOrderCode = '', tradeOrderCode } = payload;
    const code = reverseTradeOrderCode.trim();
    // Users may also search by the number of the order.
    const cases = casesOf(account).filter(
      each =>
        (each.code.includes(code) || each.order.code === code) &&
        (!tradeOrderCode || each.order.code === tradeOrderCode),
    );
    const { data, total } = pageOf(cases, payload);
    return { reverseTradeOrderPaging: { total, data: data.map(each => toReverseOrder(each, world)) } };
  });
  answerUser('POST /api/trade/reverse/buy/detail/:id', ({ account, payload }) =>
    toReverseDetail(findCase(account, payload.id), world),
  );

  /** Returns the case if it currently allows the operation. */
  function findFor(operation: string, account: Account, id?: number | string) {
    const found = findCase(account, id);
    if (!courseOf(found).operations.includes(operation)) {
      throw new Refusal(
        'reverse.state',
        '售后单状态已变化，请刷新后查看',
        'This request has changed. Please check it again.',
      );
    }
    return found;
  }

  answerUser('POST /api/trade/reverse/buyer/revoke', ({ account, payload }) => {
    const found = findFor('cancelAfterSales', account, payload.id);
    found.withdrawnAt = Date.now();
    settleCase(world, account, found);
    return true;
  });

  answerUser('POST /api/fulfillment/carrier/list', () => CARRIERS);
  answerUser('POST /api/trade/reverse/buyer/return', ({ account, payload }) => {
    const { serviceCode, serviceProvider } = payload.packageInfo;
    const carrier = CARRIERS.find(({ code }) => code === serviceProvider.code);
    if (!carrier || !/^[\dA-Za-z]+$/.test(serviceCode)) {
      throw new Refusal('reverse.parcel', '请输入正确的快递单号', 'Please enter a valid tracking number');
    }
    const now = Date.now();
    findFor('returnItems', account, payload.id).parcel = {
      id: nextId(world),
      mode: 'SELF_DELIVERY',
      bookedAt: now,
      leavesAt: now,
      carrier,
      number: serviceCode,
    };
    return true;
  });

  const findAsked = (account: Account, { reverseTradeOrder, reverseTradeOrderCode }: PickupQuery) => {
    const found = findCase(account, reverseTradeOrder.id);
    if (reverseTradeOrderCode && found.code !== reverseTradeOrderCode) return findCase(account);
    return found;
  };
  answerUser(
    'POST /api/brontal/flow/bbc_trade_QueryReverseTradeOrderFlow',
    ({ account, payload: [question] }) => toPickupOrder(findAsked(account, question)),
  );
  answerUser('POST /api/brontal/flow/bbc_trade_QueryAndCheckPickupTimeFlow', () => ({
    msgData: { startTm: '08:00', endTm: '18:00' },
  }));
  answerUser('POST /api/brontal/flow/bbc_trade_CreatePickupOrderFlow', ({ account, payload: [booking] }) => {
    const found = findFor('returnItems', account, findAsked(account, booking).id);
    const leavesAt = addHours(parse(booking.bookTime, 'yyyy-MM-dd HH:mm', new Date()), 1).getTime();
    if (!(leavesAt > Date.now())) {
      throw new Refusal('pickup.time', '请选择有效的上门时间', 'Please choose another time');
    }
    const chosen = account.addresses.find(({ id }) => id === Number(booking.sendAddress.id));
    const id = nextId(world);
    found.parcel = {
      id,
      mode: 'SF_PICK_UP',
      bookedAt: Date.now(),
      leavesAt,
      carrier: COURIER,
      number: `SF${1_340_000_000_000 + id * 7919}`,
      bookTime: booking.bookTime,
      address: chosen ?? found.order.contract.address,
    };
    return true;
  });
}
