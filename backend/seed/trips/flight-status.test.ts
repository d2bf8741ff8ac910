/*
 * Checks both status sources against the same departure at a fixed moment, for ordinary, returned,
 * diverted and cancelled flights.
 */
import { MINUTE } from '@/utils/constants/durations';
import { dayIn } from '../china-time';
import { departOn, findFlight } from '../flights/network';
import { toExternalStatus, toStatus } from './flight-status';

// Minutes count from the scheduled departure. QZ5119 is still waiting after 15 minutes, although
// its planned time has passed.
test.each([
  ['QZ5103', -5, '未起飞', '计划'],
  ['QZ5103', 30, '已起飞', '起飞'],
  ['QZ5103', 600, '已到达', '到达'],
  ['QZ5119', 15, '未起飞', '计划'],
  ['QZ5127', 60, '返航', '返航'],
  ['QZ5135', 60, '备降', '备降'],
  ['QZ5151', 60, '取消', '取消'],
])('the status of %s is right %i minutes after its departure time: %s', (flightNo, minutes, word, theirs) => {
  const flight = findFlight(flightNo);
  if (!flight) throw new Error(`no flight ${flightNo}`);
  const departure = departOn(flight, dayIn(-1));
  const now = departure.leavesAt + minutes * MINUTE;
  expect(toStatus(departure, now).status).toBe(word);
  expect(toExternalStatus(departure, now).status).toBe(theirs);
});
