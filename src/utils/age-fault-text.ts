/*
 * Turns the fault that `ageCheck` finds for a departure date and the passengers' birthdays into a
 * translated sentence, or undefined if there is none. A passenger without a birthday is passed on
 * as an empty string.
 */
import { translate } from '@/i18n/intl';
import type { MemberPassenger } from '@/services/types/traveller';
import { AGE_FAULT, type AgeFault, ageCheck } from './passenger-ages';

/**
 * The record type needs a row for each fault, so a new fault without a text fails to compile.
 */
const TEXTS: Record<AgeFault, () => string | undefined> = {
  [AGE_FAULT.none]: () => undefined,
  [AGE_FAULT.newborn]: () => translate('flights.book.newborn', '不支持携带新生婴儿（出生小于14天）'),
  [AGE_FAULT.unaccompanied]: () =>
    translate(
      'flights.book.unaccompanied',
      '不支持儿童单独订票，如需加订请您联系Korvana在线客服、拨打客服电话：400-855-0137进行咨询。',
    ),
  [AGE_FAULT.infants]: () => translate('flights.book.infants', '每个婴儿须有年满18岁的成人携带'),
  [AGE_FAULT.children]: () =>
    translate('flights.book.children', '一个成人携带的婴儿和儿童(2岁到12岁)总数不能超过2个'),
};

/** Why these people can't fly together on that day, in words. */
export const findAgeFault = (departDate: string, passengers: MemberPassenger[]) =>
  TEXTS[
    ageCheck(
      departDate,
      passengers.map(({ birthday = '' }) => birthday),
    )
  ]();
