import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import './';
import '../flight-search';
import { expectScreen, press } from '@test/person';
import { open, renderApp } from '@test/render-app';
import type { FlightJourney } from '@/services/types/flight/search';

/** Lists draw only their first flights until somebody scrolls. */
function answerOnly(name: string) {
  const answer = global.fetch;
  const isWanted = ({ flightInfoKey }: FlightJourney) => flightInfoKey.includes(name);
  global.fetch = async (input, init) => {
    const response = await answer(input, init);
    if (!String(input).includes('search/list')) return response;
    const body = await response.json();
    body.resultData.goJourney = body.resultData.goJourney.filter(isWanted).slice(0, 1);
    return new Response(JSON.stringify(body), response);
  };
}

const member = { ticketType: 'memberActive' };
const standard = { ticketType: 'NORMAL' };

test.each([
  ['cheapest in premium economy', 'QZ5129', member, 'FlightDetail', { ...member, cabinClass: 'W' }],
  ['flown by the parent carrier', 'QZ5111', member, 'FlightDetail', standard],
  ['connecting', '~', member, 'FlightDetail', { ...member, isTransfer: true }],
  ['connecting', '~', standard, 'FlightDetail', standard],
  ['sold by seat', 'QZ5107', standard, 'PriceSeat', standard],
  ['sold by seat with the prices in a list', 'QZ5109', standard, 'FlightDetail', standard],
  [
    'sold by seat with fares for PLUS members',
    'QZ5131',
    standard,
    'FlightDetail',
    { ...standard, vip: true },
  ],
])('a flight %s (%s) opens from the list of %j', async (_, flight, search, name, params) => {
  await renderApp({
    loggedIn: true,
    prepare: ({ accounts: [lin] }) => Object.assign(lin?.member ?? {}, { plusMemberRecordList: [{}] }),
  });
  answerOnly(flight);
  await open('FlightSearch', search);
  await press(/^去程/);
  await press(new RegExp(`^${format(addDays(new Date(), 1), 'yyyy年MM月d日')}( |$)`));
  await press('查询航班');
  await press(/¥\d+起/);
  await expectScreen(name, params);
});
