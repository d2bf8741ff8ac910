import { text } from '@/app/shell/route-params';
import type { RegionCampaignRecord } from '@/services/types/regional';

/** The campaign, and the route that a member chooses. What that is called the back end says. */
export const regionParams = {
  campaignId: text,
  playInstanceId: text,
  executeType: text,
  depCode: text,
  arrCode: text,
};

export const CERTIFY_FIRST = {
  id: 'coupons.region.certifyFirst',
  defaultMessage: '很抱歉，您暂未成为Korvana会员，请认证后参照机票优惠活动！',
} as const;

/** The route that a member has joined the campaign with. */
export const joinedRoute = (record: RegionCampaignRecord) => ({
  depCode: record.flightDep,
  arrCode: record.flightArr,
  depCityCode: record.flightDepCity,
  arrCityCode: record.flightArrCity,
  depCityName: record.flightDepCityName,
  arrCityName: record.flightArrCityName,
});
