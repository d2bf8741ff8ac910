// biome-ignore-all format: a table reads best with a line for each address
import { post } from './endpoint';
import type { RegionCampaignRecord, RegionFlightInfo, RegionQuestion, RegionRoute, RegionTask, RegionTrip, RegionTripCounts } from './types/regional';

// Campaign for flights of a region.
export const fetchActivityInfo = post('/api/marketing/web/play/regionSignIn/queryRegionRecord', 'asks').body<RegionQuestion, RegionCampaignRecord>();
export const fetchActivityDetail = post('/api/marketing/web/play/campaignDetail', 'asks').body<{ campaignId?: string }, { playDesc?: string }>();
export const fetchFlights = post('/api/marketing/web/play/regionSignIn/queryFlights', 'asks').body<{ playInstanceId?: string; executeType?: string }, { canChooseFlight?: boolean; flightInfos?: RegionFlightInfo[] }>();
export const fetchJoin = post('/api/marketing/web/play/join').body<RegionTask>();
export const fetchTripbyFlight = post('/api/marketing/web/play/regionSignIn/queryTripInfosByFlight', 'asks').body<RegionRoute, RegionTripCounts>();
export const fetchTrip = post('/api/marketing/web/play/regionSignIn/queryTrip', 'asks').body<RegionRoute, RegionTrip[]>();
export const fetchActive = post('/api/marketing/web/play/regionSignIn/activeRegionSignInTask').body<RegionTask>();
