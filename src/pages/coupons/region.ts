import { text } from '@/app/shell/route-params';
import type { RegionCampaignRecord } from '@/services/types/regional';

/** The campaign and the route that its pages are about. */
export const regionParams = {
  campaignId: text,
  playInstanceId: text,
  executeType: text,
  depCode: text,
  arrCode: text,
  depCityCode: text,
  arrCityCode: text,
  depCityName: text,
  arrCityName: text,
};

type Route = { [Name in keyof typeof regionParams]?: string };

/** The route that a member has joined the campaign with. A link may name what the back end doesn't. */
export const joinedRoute = (record: RegionCampaignRecord, link: Route = {}) => ({
  depCode: record.flightDep || link.depCode,
  arrCode: record.flightArr || link.arrCode,
  depCityCode: record.flightDepCity || link.depCityCode,
  arrCityCode: record.flightArrCity || link.arrCityCode,
  depCityName: record.flightDepCityName || link.depCityName,
  arrCityName: record.flightArrCityName || link.arrCityName,
});
