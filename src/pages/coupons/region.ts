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

/** The route that a member has joined the campaign with. */
export const joinedRoute = (record: RegionCampaignRecord) => ({
  depCode: record.flightDep,
  arrCode: record.flightArr,
  depCityCode: record.flightDepCity,
  arrCityCode: record.flightArrCity,
  depCityName: record.flightDepCityName,
  arrCityName: record.flightArrCityName,
});
