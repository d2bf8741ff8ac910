/*
 * Runs a discount campaign in which a verified member picks one route and activates it after
 * flying it. `account.region` holds the progress: absent at first, then a route with isActive
 * false after joining, then true after activation. Joining checks the verification and the list of
 * routes, but not the flights; activation checks those. Flights are counted from the member's
 * trips of the last year, with airports mapped to their cities.
 */
import type { RegionRoute } from '@/services/types/regional';
import type { Backend } from '../../answers';
import { bilingual } from '../../bilingual';
import { Refusal } from '../../refusal';
import { findPlace, PLACES } from '../../seed/flights/airports';
import type { BookedTrip } from '../../seed/flights/trips';
import type { Account } from '../../world';

const CAMPAIGN = { campaignId: 4201, playInstanceId: 5201 };

/** Routes with a regional discount. */
const ROUTES = [
  ['KMG', 'BJS'],
  ['KMG', 'LJG'],
  ['KMG', 'JHG'],
  ['KMG', 'SYX'],
];

/**
 * A fixed 365 days in milliseconds, the unit of departsAt and Date.now().
 */
const YEAR = 365 * 24 * 3600_000;

/**
 * Takes the first place with this city code. An unknown code gives undefined, which the callers
 * treat as a route they can't show.
 */
const cityOf = (code?: string) => PLACES.find(({ cityCode }) => cityCode === code);
/**
 * Trips store airports while routes store cities, so a trip is mapped before it is compared. This
 * lets a flight from PEK match a route from BJS.
 */
const cityCodeOf = (airport: string) => findPlace(airport)?.cityCode;

/** Returns the member's flights on a route in the last year. */
const flown = ({ trips }: Account, from?: string, to?: string) =>
  [...trips.upcoming, ...trips.past].filter(
    ({ status, departsAt, org, dst }) =>
      status === 'F' &&
      departsAt > Date.now() - YEAR &&
      cityCodeOf(org.airportCode) === from &&
      cityCodeOf(dst.airportCode) === to,
  );

/**
 * The places are split off because their city names are needed in both languages. The ticket
 * number also serves as the row's id.
 */
const toRegionTrip = ({ org, dst, ...trip }: BookedTrip) =>
  bilingual(
    {
      id: trip.ticketNo,
      departDate: trip.departDate,
      departTime: trip.departTime,
      arrivalTime: trip.arrivalTime,
      airlineCode: 'QZ',
      flightNo: trip.flightNo,
      ticketNo: trip.ticketNo,
      orgCityName: org.cityName,
      dstCityName: dst.cityName,
    },
    { orgCityName: org.english.cityName, dstCityName: dst.english.cityName },
  );

/** Regional discount: members who flew a route can join for it and activate a discount. */
export function regionalRoutes({ answer, answerUser }: Backend) {
  answer('POST /api/marketing/web/play/campaignDetail', () =>
    bilingual(
      {
        playDesc:
          '1. 近一年乘坐过 Korvana 实际承运航班的认证会员，可选择一条航线参与。\n2. 激活后，您可以 5 折或 2.5 折购买该航线的往返机票，每年两次。\n3. 优惠机票仅限会员本人使用，不得转让。',
      },
      {
        playDesc:
          '1. Verified members who flew with Korvana in the past year can choose one route.\n2. Once it’s activated, you can buy round trips on it at 50% or 75% off, twice a year.\n3. The tickets are for you alone and can’t be transferred.',
      },
    ),
  );
  // Answers visitors too. Without an account, a joined route or known cities the answer is an
  // empty object, so the absence of a status means that the member hasn't joined.
  answer('POST /api/marketing/web/play/regionSignIn/queryRegionRecord', ({ account }) => {
    const { region } = account ?? {};
    const [from, to] = [cityOf(region?.from), cityOf(region?.to)];
    if (!region || !from || !to) return {};
    return bilingual(
      {
        status: region.isActive ? 'ACTIVE' : 'JOINED',
        marketingCampaignId: CAMPAIGN.campaignId,
        playInstanceId: CAMPAIGN.playInstanceId,
        flightDep: region.from,
        flightArr: region.to,
        flightDepCity: region.from,
        flightArrCity: region.to,
        flightDepCityName: from.cityName,
        flightArrCityName: to.cityName,
      },
      { flightDepCityName: from.english.cityName, flightArrCityName: to.english.cityName },
    );
  });
  // flatMap drops a route if one of its cities is unknown, because an empty array adds no entry,
  // while an object is added as it is.
  answerUser('POST /api/marketing/web/play/regionSignIn/queryFlights', () => ({
    canChooseFlight: true,
    flightInfos: ROUTES.flatMap(([orgCityCode, dstCityCode]) => {
      const [from, to] = [cityOf(orgCityCode), cityOf(dstCityCode)];
      if (!from || !to) return [];
      return bilingual(
        {
          orgCityCode: from.cityCode,
          orgCityName: from.cityName,
          dstCityCode: to.cityCode,
          dstCityName: to.cityName,
        },
        { orgCityName: from.english.cityName, dstCityName: to.english.cityName },
      );
    }),
  }));
  // Joins the flights of both directions, since either counts for the route. flown also searches
  // the upcoming trips, where the status check leaves out those that aren't 'F'.
  const both = (account: Account, { flightDep, flightArr }: RegionRoute) => [
    ...flown(account, flightDep, flightArr),
    ...flown(account, flightArr, flightDep),
  ];
  // The two directions are counted separately. For a choice of KMG to BJS, two flights there and
  // one back give a depArrCount of 2 and an arrDepCount of 1.
  answerUser('POST /api/marketing/web/play/regionSignIn/queryTripInfosByFlight', ({ account, payload }) => ({
    arrDepCount: flown(account, payload.flightArr, payload.flightDep).length,
    depArrCount: flown(account, payload.flightDep, payload.flightArr).length,
  }));
  // Sorting works in place, but on the array that `both` has just built, so the account's own
  // lists keep their order. It has to come before the mapping, because toRegionTrip leaves out
  // departsAt.
  answerUser('POST /api/marketing/web/play/regionSignIn/queryTrip', ({ account, payload }) =>
    both(account, payload)
      .sort((one, other) => other.departsAt - one.departsAt)
      .map(toRegionTrip),
  );
  answerUser(
    'POST /api/marketing/web/play/join',
    ({ account, payload: { flightDep = '', flightArr = '' } }) => {
      // A member joins once: a stored region blocks another, whether or not it has been activated.
      if (account.region)
        throw new Refusal('play.joined', '您已参与该活动，不能重复参与', 'You’ve already joined');
      if (account.member.verifyStatus !== 'SUCCESS')
        throw new Refusal('play.certified', '请先完成会员认证', 'Please verify your identity first');
      // The direction matters here: KMG to BJS is accepted, BJS to KMG is not. The empty defaults
      // match no route, so a request without places is refused as well.
      if (!ROUTES.some(([from, to]) => from === flightDep && to === flightArr))
        throw new Refusal('play.route', '该航线不在活动范围内', 'This route isn’t part of the offer');
      // The route is stored as inactive, even if the member has already flown it; activation is a
      // request of its own.
      account.region = { from: flightDep, to: flightArr, isActive: false };
      return true;
    },
  );
  answerUser('POST /api/marketing/web/play/regionSignIn/activeRegionSignInTask', ({ account, payload }) => {
    const { region } = account;
    // Compared just for members who have joined. Others pass on to the next check, which refuses
    // them with 'play.trips'.
    if (region && (payload.flightDep !== region.from || payload.flightArr !== region.to))
      throw new Refusal('play.route', '您参与的是其他航线', 'You have joined with another route');
    // The flights are looked up for the stored route, and one flight in either direction is
    // enough.
    if (!region || !both(account, { flightDep: region.from, flightArr: region.to }).length)
      throw new Refusal('play.trips', '您暂无该航线的出行记录', 'You haven’t flown this route yet');
    region.isActive = true;
    return true;
  });
}
