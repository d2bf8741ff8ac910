import type { OrderPassenger } from '@/services/types/flight/orders';
import { whyNotRefund } from './remaining-party';

const DEPARTURE = '2026-06-01';

type Type = OrderPassenger['passengerInfo']['type'];
const person = (
  fullname: string,
  birthDate: string,
  type: Type = 'ADT',
  adtName?: string,
): OrderPassenger => ({
  passengerInfo: { passengerId: fullname, fullname, birthDate, type, adtName },
});
const mother = person('林晓航', '1988-02-01');
const father = person('周屿', '1986-02-01');
const infant = person('周小满', '2025-09-01', 'INF', '林晓航');
const twin = person('周小雪', '2025-09-01', 'INF', '林晓航');
const child = person('周一航', '2018-01-01', 'CHD');
const sister = person('周一帆', '2016-01-01', 'CHD');
const youth = person('周启', '2012-01-01');
const baggage = person('占座行李', '1988-02-01', 'CBBG');

test.each<[string, OrderPassenger[], OrderPassenger[], RegExp | undefined]>([
  ['the father, but not the mother with her infant', [father], [mother, father, infant], undefined],
  ['a mother without her infant', [mother], [mother, father, infant], /同程的婴儿/],
  ['a mother with her infant', [mother, infant], [mother, father, infant], undefined],
  ['the only adult beside a child', [mother], [mother, child], /不能小于1/],
  ['an adult beside a youth', [mother], [mother, youth], undefined],
  ['one of two adults with two infants', [father], [mother, father, infant, twin], /每个婴儿/],
  [
    'one of two adults with three children',
    [father],
    [mother, father, infant, child, sister],
    /总数不能超过2个/,
  ],
  ['only the seat for baggage', [baggage], [mother, father, baggage], /整单退票/],
  ['everybody, with the seat for baggage', [mother, father, baggage], [mother, father, baggage], undefined],
])('refunds %s, or says why not', (_, leaving, all, reason) => {
  const answer = whyNotRefund(leaving, all, DEPARTURE);
  if (reason) expect(answer).toMatch(reason);
  else expect(answer).toBeUndefined();
});
