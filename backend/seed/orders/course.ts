/*
 * Works out the status and tracking of an order from its timestamps whenever they are needed, so
 * orders move on without being updated. `readyAt` gives the starting point, `trackParcels` derives
 * from it when each parcel left and was signed for, and `stepOf`, `receivedAt` and `traceOf` build
 * on that. `statusOf` checks payment, group and cancellation before it looks at parcels, and the
 * order of these checks decides which status wins.
 */
import { format } from 'date-fns/format';
import type { LogisticsTraceEntry, OrderStatus } from '@/services/types/trade/orders';
import { DAY, MINUTE } from '@/utils/constants/durations';
import { bilingual } from '../../bilingual';
import { toPinyin } from '../account/pinyin';
import { type BuyingGroup, groupStatusOf, succeededAt } from '../mall/groups';
import { SHOPS } from '../mall/shops';
import { cancelStateOf, sentQuantity } from './cases';
import { type Exchange, exchangeStatusOf } from './flight-products';
import { type MallOrder, openBill, type Parcel, presaleOf } from './records';

/** Days until a delivered parcel is confirmed automatically. */
const DAYS_TO_CONFIRM = 10;
/** Days until an order to pick up is completed. `createSlots` offers times on three days. */
const DAYS_TO_PICK_UP = 3;

/** Status of a paid order before it is sent, by minutes. */
const STEPS = {
  parcel: { 0: 'UN_DELIVERY' },
  foreign: { 0: 'WAIT_CUSTOMS_CLEARANCE', 1: 'CUSTOMS_CLEARANCE' },
  sameDay: {
    0: 'PENDING_RECEIVE_ORDER',
    1: 'PICKING',
    3: 'PENDING_CARRIER_PICK',
    5: 'CARRIER_DELIVERING',
    25: 'UN_RECEIVED',
  },
  pickUp: { 0: 'PENDING_PICK', 2: 'PENDING_SELF_DELIVER', [DAYS_TO_PICK_UP * 1440]: 'COMPLETE' },
} satisfies Record<string, Record<number, OrderStatus>>;

/**
 * The last two texts are the short status in both languages. Steps without them leave it
 * undefined. `describe` fills in `{city}`.
 */
type Step = readonly [minutes: number, chinese: string, english: string, status?: string, inEnglish?: string];

/** Tracking entries by minutes since the departure. */
const COURIER_STEPS: Step[] = [
  [0, '商家已发货，快件已由揽收员取走', 'The courier has picked up your parcel', '已揽收', 'Picked up'],
  [3, '快件到达【昆明转运中心】', 'Arrived at the Kunming sorting centre', '运输中', 'On its way'],
  [8, '快件离开【昆明转运中心】，发往【{city}】', 'Left Kunming for {city}'],
  [14, '快件到达【{city}配送站】', 'Arrived at the depot in {city}'],
  [
    20,
    '快件正在派送，请保持电话畅通',
    'Out for delivery. Please keep your phone at hand.',
    '派送中',
    'Out for delivery',
  ],
  [30, '快件已送达，请当面验收', 'Delivered. Please check your parcel.', '已送达', 'Delivered'],
];
const RIDER_STEPS: Step[] = [
  [0, '骑手已取货，正在赶来', 'The rider has your order', '配送中', 'On the way'],
  [12, '骑手距您不到 1 公里', 'The rider is less than a kilometre away'],
  [20, '骑手已送达', 'Your order has arrived', '已送达', 'Delivered'],
];
/**
 * Its minutes aren't used, because `traceOf` adds it at the time of signing.
 */
const SIGNED: Step = [
  0,
  '已签收，感谢您的惠顾',
  'Signed for. Thank you for shopping with us.',
  '已签收',
  'Signed for',
];

const isSameDay = ({ shop }: MallOrder) => SHOPS[shop].shopType === 'O2O';

/** Returns when the order was ready to process. Undefined until it is paid and its group is full. */
function readyAt({ contract }: MallOrder, groups: BuyingGroup[]) {
  // With a deposit, the last bill is the balance, so paying the deposit alone doesn't start the
  // order.
  const paidAt = openBill(contract) ? undefined : contract.bills.at(-1)?.paidAt;
  const group = groups.find(({ id }) => id === contract.groupId);
  if (!paidAt || !group) return paidAt;
  const succeeded = succeededAt(group);
  // Processing starts at the later of payment and group success. If the group isn't full yet, this
  // passes on the undefined time.
  return succeeded && Math.max(paidAt, succeeded);
}

/** Returns when a parcel is sent: a few minutes after the order is ready, one day later for pre-sales. */
function leavesAt(order: MallOrder, parcel: Parcel, ready: number) {
  // Parcels leave two minutes apart: the second one by courier leaves after 1 × 2 + 2 = 4 minutes.
  // The 5 minutes for same-day orders match CARRIER_DELIVERING in `STEPS`, and the rider's 20
  // minutes then lead to UN_RECEIVED at 25, so change these together.
  const wait = order.parcels.indexOf(parcel) * 2 + (isSameDay(order) ? 5 : 2);
  return ready + wait * MINUTE + (presaleOf(order) ? DAY : 0);
}

/** Returns when a parcel was confirmed: by the buyer, by returning an item, or automatically. */
function signedAt({ postponed, cases }: MallOrder, parcel: Parcel, left: number, now: number) {
  // A buyer who sends an item back must have received it, so the departure of the return also
  // confirms the parcel.
  const sentBack = cases
    .filter(({ lines }) => lines.some(({ line }) => parcel.lines.includes(line)))
    .map(each => each.parcel?.leavesAt);
  const end = left + (DAYS_TO_CONFIRM + postponed) * DAY;
  // Takes the first time in this order that has been reached, not the earliest one. A confirmation
  // by the buyer therefore wins over the others, and times in the future are skipped.
  return [parcel.signedAt, ...sentBack, end].find(at => at && at <= now);
}

/** Returns the packed parcels with their progress. */
export function trackParcels(order: MallOrder, groups: BuyingGroup[], now = Date.now()) {
  const ready = order.contract.isPickedUp || order.cancelledAt ? undefined : readyAt(order, groups);
  // In the first minute the order has no packages yet.
  if (!ready || now < ready + MINUTE) return [];
  // Leaves out a parcel if all of its lines were cancelled before shipping.
  const isNeeded = ({ lines }: Parcel) => lines.some(line => sentQuantity(order, line) > 0);
  return order.parcels.filter(isNeeded).map(parcel => {
    const left = leavesAt(order, parcel, ready);
    // `left` is missing until the parcel is on its way, which `stepOf` and `traceOf` use as their
    // test.
    return now < left ? { parcel } : { parcel, left, signed: signedAt(order, parcel, left, now) };
  });
}

/** Returns when the whole order was received. */
export function receivedAt(order: MallOrder, groups: BuyingGroup[], now = Date.now()) {
  if (order.contract.isPickedUp) {
    // Without a starting time, `now` puts the result three days ahead, so the check below returns
    // undefined.
    const pickedUpAt = (readyAt(order, groups) ?? now) + DAYS_TO_PICK_UP * DAY;
    return pickedUpAt <= now ? pickedUpAt : undefined;
  }
  const signed = trackParcels(order, groups, now).map(parcel => parcel.signed);
  // `every` is true for an empty list, so the length is checked first. The order counts as
  // received when its last parcel is signed for.
  return signed.length && signed.every(at => at) ? Math.max(...signed.map(at => at ?? 0)) : undefined;
}

/** Returns the status of a paid order. */
function stepOf(order: MallOrder, exchanges: Exchange[], ready: number, groups: BuyingGroup[], now: number) {
  if (order.flight) return exchangeStatusOf(order.flight, exchanges);
  if (!order.parcels.length) {
    const codes = order.lines.flatMap(line => line.codes ?? []);
    // A code without an expiry date gets `now + 1` and so never expires. One code that can still
    // be used is enough for PENDING_USE, and an order without codes is complete.
    return codes.some(({ isUsed, expirationTime = now + 1 }) => !isUsed && now < expirationTime)
      ? 'PENDING_USE'
      : 'COMPLETE';
  }
  const parcels = trackParcels(order, groups, now);
  const left = parcels.filter(each => each.left).length;
  const signed = parcels.filter(each => each.signed).length;
  if (signed && signed === parcels.length) return 'COMPLETE';
  if (signed) return 'PARTIAL_RECEIVED';
  // Same-day orders skip this and take their status from the minutes in `STEPS` until they are
  // signed for.
  if (left && !isSameDay(order)) return left < parcels.length ? 'PARTIAL_DELIVERY' : 'UN_RECEIVED';
  const isForeign = SHOPS[order.shop].tradeType === 'CROSS-BORDER';
  const kind = order.contract.isPickedUp
    ? 'pickUp'
    : isSameDay(order)
      ? 'sameDay'
      : isForeign
        ? 'foreign'
        : 'parcel';
  const steps = Object.entries<OrderStatus>(STEPS[kind]);
  // Number-like keys are listed in ascending order, so the last match is the latest step reached.
  // Four minutes after the start, a same-day order has passed 0, 1 and 3 and is at
  // PENDING_CARRIER_PICK.
  return steps.findLast(([minutes]) => now >= ready + Number(minutes) * MINUTE)?.[1] ?? 'UN_DELIVERY';
}

/** Returns the current status of an order. */
export function statusOf(order: MallOrder, exchanges: Exchange[], groups: BuyingGroup[], now = Date.now()) {
  const { contract, cancelledAt } = order;
  if (contract.closedAt) return 'CLOSED';
  const open = openBill(contract);
  const group = groups.find(({ id }) => id === contract.groupId);
  if (open && contract.bills.length === 1) return 'PENDING_PAY';
  // Two bills mean a pre-sale, and the position of the open one tells the deposit from the
  // balance.
  if (open) return open === contract.bills[0] ? 'PENDING_DEPOSIT' : 'PENDING_BALANCE';
  if (group && groupStatusOf(group, now) === 'EXPIRED') return 'GROUP_EXPIRED';
  // Expired flight products are refunded, but keep this status.
  if (cancelledAt) return order.flight && cancelledAt >= order.flight.until ? 'EXPIRED' : 'CANCEL_ALL';
  // A case that covers the whole order takes precedence over its parcels. Partial cases give
  // undefined here, and the order continues as usual.
  const given = cancelStateOf(order, now);
  if (given) return given === 'done' ? 'CANCEL_ALL' : 'REVERSING';
  const ready = readyAt(order, groups);
  // Everything is paid at this point, so a missing time means that the group isn't full yet.
  return ready ? stepOf(order, exchanges, ready, groups, now) : 'GROUPING';
}

const latin = (city: string) => {
  const { full } = toPinyin(city);
  return full.charAt(0).toUpperCase() + full.slice(1);
};

function describe(
  [, chinese, english, status, inEnglish]: Step,
  at: number,
  city = '昆明',
): LogisticsTraceEntry {
  const ftime = format(at, 'yyyy-MM-dd HH:mm:ss');
  return bilingual(
    { context: chinese.replace('{city}', city), ftime, signForStatus: status },
    { context: english.replace('{city}', latin(city)), signForStatus: inEnglish },
  );
}

type Tracked = ReturnType<typeof trackParcels>[number];

/** Returns the carrier and tracking of a parcel, latest entry first. */
export function traceOf(order: MallOrder, { parcel, left, signed }: Tracked) {
  if (!left) return {};
  // Entries after the signing are dropped. A parcel signed for ten minutes after it left shows the
  // steps at 0, 3 and 8 minutes, then the signature.
  const end = signed ?? Date.now();
  const steps = (isSameDay(order) ? RIDER_STEPS : COURIER_STEPS)
    .map(step => ({ step, at: left + step[0] * MINUTE }))
    .filter(({ at }) => at <= end);
  if (signed) steps.push({ step: SIGNED, at: signed });
  // Takes the second level of the district list and removes the final 市, since the texts add their
  // own words after the name. Without an address, `describe` uses its default city.
  const city = order.contract.address?.districtList?.[1]?.name.replace(/市$/, '');
  // The steps are in ascending order with the signature at the end, so reversing them is enough
  // and no sorting is needed.
  const logisticsList = steps.map(({ step, at }) => describe(step, at, city)).reverse();
  return isSameDay(order)
    ? { serviceProvider: bilingual({ name: '同城骑手' }, { name: 'City courier' }), logisticsList }
    : {
        serviceCode: `SF${1_340_000_000_000 + parcel.id * 7919}`,
        serviceProvider: bilingual({ name: '顺丰速运' }, { name: 'SF Express' }),
        logisticsList,
      };
}
