/*
 * Checks the age bands and the duplicate-document rule of the passenger routes over HTTP. The
 * first test puts a passenger straight into the first account of the world that startBackend
 * returns, and the second works with that account's own passengers, so both need that world and a
 * login before they send requests.
 */
import { HOST, logIn, startBackend } from '@test/backend';
import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import { subYears } from 'date-fns/subYears';
import type { MemberPassenger } from '@/services/types/traveller';

test.each([
  [2, 'INF', 'CHD'],
  [12, 'CHD', 'ADT'],
])('passengers who turn %i on the day of the flight pay for that age', async (age, younger, older) => {
  const world = startBackend();
  await logIn();
  // The birthday falls exactly on the departure date, so the day before is the last day of the
  // younger band.
  const departure = addDays(new Date(), 9);
  const birthday = format(subYears(departure, age), 'yyyy-MM-dd');
  const [lin] = world.accounts;
  if (lin) lin.passengers = [{ id: 1, birthday }];
  const typeOn = async (...days: Date[]) => {
    const body = JSON.stringify({ handleDate: days.map(day => format(day, 'yyyy-MM-dd')) });
    const answer = await fetch(`${HOST}/api/member/web/passenger/list`, { method: 'POST', body });
    const { data }: { data: MemberPassenger[] } = await answer.json();
    return data[0]?.passengerType;
  };
  const dayBefore = addDays(departure, -1);
  expect([await typeOn(dayBefore), await typeOn(departure)]).toEqual([younger, older]);
  // On the way back, a former infant needs a seat, and a child keeps the fare.
  expect(await typeOn(dayBefore, departure)).toBe('CHD');
});

test('two saved passengers can’t have the same document', async () => {
  const [lin] = startBackend().accounts;
  await logIn();
  const [own, other] = lin?.passengers ?? [];
  const send = async (action: string, passenger: MemberPassenger) => {
    const body = JSON.stringify(passenger);
    const answer = await fetch(`${HOST}/api/member/web/passenger/${action}`, { method: 'POST', body });
    return (await answer.json()).success;
  };
  // JSON.stringify leaves out an undefined id, so this arrives as a new passenger with a known
  // document.
  expect(await send('add', { ...own, id: undefined })).toBe(false);
  expect(await send('modify', { ...own, id: other?.id })).toBe(false);
  // A passenger's own document doesn't count against it, so other fields can change.
  expect(await send('modify', { ...other, mobile: '13900001009' })).toBe(true);
});
