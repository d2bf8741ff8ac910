import { dayIn } from '../china-time';
import { type Departure, seededRandom } from './network';

type Trouble = 'late' | 'returned' | 'diverted' | 'cancelled';

/** Daily disruptions by the end of the flight number: QZ5119 is late, QZ5151 is cancelled. */
const TROUBLES: [ending: string, trouble: Trouble][] = [
  ['9', 'late'],
  ['27', 'returned'],
  ['35', 'diverted'],
  ['51', 'cancelled'],
];

/** Only known from the day of the flight. */
export const disruptionOf = ({
  flightNo,
  departDate,
}: Pick<Departure, 'flightNo' | 'departDate'>): Trouble | undefined =>
  departDate <= dayIn(0) ? TROUBLES.find(([ending]) => flightNo.endsWith(ending))?.[1] : undefined;

/** Returns check-in counter, gate and carousel of a flight. They are known from the day before. */
export function groundServices(key = '') {
  const [, date = ''] = key.split('.');
  if (date > dayIn(1)) return {};
  const pick = (what: string, first: number, count: number) =>
    first + Math.floor(seededRandom(what + key) * count);
  const counter = pick('counter', 10, 30);
  return {
    ckiCounter: `F${counter}、F${counter + 1}`,
    boardingGate: String(pick('gate', 101, 60)),
    carousel: String(pick('carousel', 1, 20)),
  };
}
