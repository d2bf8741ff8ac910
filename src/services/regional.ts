// biome-ignore-all format: a table reads best with a line for each address
import { post } from './endpoint';
import type { RegionCampaignRecord, RegionFlightInfo, RegionQuery, RegionRoute, RegionTask, RegionTrip, RegionTripCounts } from './types/regional';

// Campaign for flights of a region.
export const fetchActivityInfo = post('/api/marketing/web/play/regionSignIn/queryRegionRecord', 'readOnly').body<RegionQuery, RegionCampaignRecord>();
/**
 * `campaignId` is optional in the type, so the compiler doesn't notice a call without it.
 */
export const fetchActivityDetail = post('/api/marketing/web/play/campaignDetail', 'readOnly').body<{ campaignId?: string }, { playDesc?: string }>();
export const fetchFlights = post('/api/marketing/web/play/regionSignIn/queryFlights', 'readOnly').body<{ playInstanceId?: string; executeType?: string }, { canChooseFlight?: boolean; flightInfos?: RegionFlightInfo[] }>();
/**
 * Unmarked, because joining changes something: neither `play` nor `join` is an asking word.
 */
export const fetchJoin = post('/api/marketing/web/play/join').body<RegionTask>();
/**
 * Takes the same route as `fetchTrip` but answers with counts, not with the trips themselves.
 */
export const fetchTripbyFlight = post('/api/marketing/web/play/regionSignIn/queryTripInfosByFlight', 'readOnly').body<RegionRoute, RegionTripCounts>();
export const fetchTrip = post('/api/marketing/web/play/regionSignIn/queryTrip', 'readOnly').body<RegionRoute, RegionTrip[]>();
/**
 * Starts the task. `active`, `region`, `sign`, `in` and `task` ask for nothing, so `mayChange` is
 * true.
 */
export const fetchActive = post('/api/marketing/web/play/regionSignIn/activeRegionSignInTask').body<RegionTask>();
