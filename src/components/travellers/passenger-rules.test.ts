import type { MemberPassenger } from '@/services/types/traveller';
import { allowedPassengers, type PassengerRules } from './passenger-rules';

const people: MemberPassenger[] = [
  { id: 'self', passengerType: 'ADT', certificateType: '01', isBeneficiary: 'ONESELF' },
  { id: 'adult', passengerType: 'ADT', certificateType: '03' },
  { id: 'child', passengerType: 'CHD', certificateType: '01' },
  { id: 'baby', passengerType: 'INF', certificateType: '22' },
];

test.each<[PassengerRules, string]>([
  [{}, 'self adult child baby'],
  [{ isInter: true, isOnlySelf: true }, 'adult'],
  [{ isOnlySelf: true, isPlus: true }, 'self'],
  [{ joinPrice: true }, 'self adult child'],
  [{ joinPrice: true, isPlus: true }, 'self child'],
  [{ isPlus: true }, 'self child baby'],
  [{ isTodayCertification: true }, 'self child baby'],
  [{ isHotel: true, isStandby: true }, 'self adult child'],
  [{ isStandby: true }, 'self adult'],
  [{ isFlyfreelyProduct: true }, 'self child'],
  [{ isFlyfreelyProduct: true, isInternational: true }, 'adult'],
])('%j allows the passengers %s', (rules, offered) => {
  expect(
    allowedPassengers(people, rules)
      .map(({ id }) => id)
      .join(' '),
  ).toBe(offered);
});
