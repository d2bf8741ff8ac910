import type { Id } from './query';

/** A member's status in the campaign for flights of a region. Without `status` the member hasn't joined. */
export interface RegionCampaignRecord {
  status?: 'JOINED' | 'ACTIVE';
  marketingCampaignId?: Id;
  playInstanceId?: Id;
  flightDep?: string;
  flightArr?: string;
  flightDepCity?: string;
  flightArrCity?: string;
  flightDepCityName?: string;
  flightArrCityName?: string;
}

export interface RegionFlightInfo {
  orgCityCode: string;
  orgCityName: string;
  dstCityCode: string;
  dstCityName: string;
}

interface RegionPlay {
  campaignId?: string;
  playInstanceId?: string;
}

/** A route of the campaign. */
export interface RegionRoute {
  flightDep?: string;
  flightArr?: string;
}

export interface RegionTask extends RegionPlay, RegionRoute {}
export type RegionQuery = RegionPlay;

/** Number of the member's flights per direction. `arrDepCount` counts flights from `flightArr` to `flightDep`. */
export interface RegionTripCounts {
  arrDepCount?: number;
  depArrCount?: number;
}

export interface RegionTrip {
  id: string;
  departDate: string;
  departTime: string;
  arrivalTime: string;
  orgCityName: string;
  dstCityName: string;
  airlineCode: string;
  flightNo: string;
  ticketNo: string;
}
