import { translate } from '@/i18n/intl';
import type { OrderPassenger } from '@/services/types/flight/orders';
import { AGE_FAULT, type AgeFault, ageCheck } from '@/utils/passenger-ages';

const AGE_TEXTS: Record<Exclude<AgeFault, 0>, () => string> = {
  [AGE_FAULT.newborn]: () => translate('tickets.party.newborn', '抱歉，不支持携带新生婴儿（出生小于14天）'),
  [AGE_FAULT.unaccompanied]: () =>
    translate('tickets.party.unaccompanied', '抱歉，退票后剩余乘机人中成人旅客数量不能小于1'),
  [AGE_FAULT.infants]: () =>
    translate('tickets.party.infants', '抱歉，退票后剩余乘机人中每个婴儿须有年满18岁的成人携带'),
  [AGE_FAULT.children]: () =>
    translate(
      'tickets.party.children',
      '抱歉，退票后剩余乘机人一个成人携带的婴儿和儿童(2岁到12岁)总数不能超过2个',
    ),
};

/**
 * Returns why these passengers can't be refunded while the others keep their tickets, or undefined if they
 * can.
 */
export function whyNotRefund(leaving: OrderPassenger[], all: OrderPassenger[], departure: string) {
  const staying = all.filter(passenger => !leaving.includes(passenger));
  if (!staying.length) return;
  if (all.some(({ passengerInfo }) => passengerInfo.type === 'CBBG')) {
    return translate('tickets.party.cabinBaggage', '抱歉，存在占座行李的订单必须整单退票');
  }
  const fault = ageCheck(
    departure,
    staying.map(({ passengerInfo }) => passengerInfo.birthDate ?? ''),
  );
  if (fault) return AGE_TEXTS[fault]();
  const holders = staying.flatMap(({ passengerInfo }) => passengerInfo.adtName || []);
  if (leaving.some(({ passengerInfo }) => holders.includes(passengerInfo.fullname ?? ''))) {
    return translate('tickets.party.holder', '抱歉，请将同程的婴儿一起退订，或者联系客服办理');
  }
}
