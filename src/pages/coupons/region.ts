import { text } from '@/app/shell/route-params';
import { Toast } from '@/kit/toast/toast';
import { quietly } from '@/services/quietly';
import { fetchActivityInfo } from '@/services/regional';
import { isUnauthorized, RequestError } from '@/services/request-error';
import type { RegionCampaignRecord, RegionQuery } from '@/services/types/regional';

/** Parameters of the campaign and its route. The user selects the route, or the link contains it. */
export const regionParams = {
  campaignId: text,
  playInstanceId: text,
  executeType: text,
  depCode: text,
  arrCode: text,
  depCityName: text,
  arrCityName: text,
};

type LinkedRoute = { [Name in keyof typeof regionParams]?: string };

export const CERTIFY_FIRST = {
  id: 'coupons.region.certifyFirst',
  defaultMessage: '很抱歉，您暂未成为Korvana会员，请认证后参照机票优惠活动！',
} as const;

/** Returns the user's participation in the campaign. The back end may reject the request if there is none. */
export async function getParticipation(play: RegionQuery): Promise<RegionCampaignRecord> {
  try {
    return (await quietly(() => fetchActivityInfo(play), 'caller')) ?? {};
  } catch (error) {
    if (error instanceof RequestError && error.refusal === 'final') return {};
    if (error instanceof RequestError && !isUnauthorized(error)) Toast.info(error.message);
    throw error;
  }
}

/** Returns the route that the user has joined the campaign with. Missing values come from the link. */
export const joinedRoute = (record: RegionCampaignRecord, link: LinkedRoute = {}) => ({
  depCode: record.flightDep || link.depCode,
  arrCode: record.flightArr || link.arrCode,
  depCityCode: record.flightDepCity,
  arrCityCode: record.flightArrCity,
  depCityName: record.flightDepCityName || link.depCityName,
  arrCityName: record.flightArrCityName || link.arrCityName,
});
