import { servingOrigin } from './environment-registry';
import { nativeModule, nativeModuleOrFailure } from './native-module';
import { registerStandIn } from './stand-ins';

/** A point of interest. */
export interface Poi {
  id: string;
  uid: string;
  /** Code of the district. */
  adcode: string;
  name: string;
  address: string;
  latitude: number;
  longitude: number;
}

/** The address of a point, and nearby places, nearest first. */
export interface Surroundings {
  country: string;
  province: string;
  city: string;
  citycode: string;
  district: string;
  street: string;
  number: string;
  pois?: Poi[];
}

/** The phone's position. */
interface PositionFix {
  latitude?: number | string;
  longitude?: number | string;
  formattedAddress?: string;
  /** Name of the nearest place. */
  poiName?: string;
  adCode?: string;
  country?: string;
  province?: string;
  city?: string;
  cityCode?: string;
  district?: string;
  street?: string;
  number?: string;
}

interface MapModule {
  /** Checks whether the phone supports positioning. */
  envCheck?(): Promise<unknown>;
  /** Rejects if the position is unknown or the permission is denied. */
  fetchLocation(): Promise<PositionFix>;
  AMapReGeocode(latitude: string, longitude: string): Promise<Surroundings>;
  /** Searches everywhere if the city is empty. */
  AMapPOISearch(keyword: string, city: string): Promise<{ pois?: Poi[] }>;
}

/** A phone in Kunming. The stand-in back end provides the places. */
function createStandIn(): MapModule {
  const phone = { latitude: 25.0486, longitude: 102.7042, allowed: true };
  registerStandIn('location', phone);

  async function ask<Answer>(path: string, query: Record<string, string>): Promise<Answer> {
    const host = process.env.EXPO_PUBLIC_PROD_URL || servingOrigin();
    const answer = await fetch(`${host}/stand-in/places/${path}?${new URLSearchParams(query)}`);
    return answer.json();
  }
  const reGeocode = (latitude: string, longitude: string) =>
    ask<Surroundings>('near', { latitude, longitude });

  return {
    async fetchLocation() {
      const { latitude, longitude, allowed } = phone;
      if (!allowed) throw new Error('location not allowed');
      const { pois, citycode, ...area } = await reGeocode(String(latitude), String(longitude));
      const { name = '', adcode = '' } = pois?.[0] ?? {};
      const formattedAddress = area.province + area.city + area.district + area.street + area.number;
      return {
        latitude,
        longitude,
        formattedAddress,
        poiName: name,
        adCode: adcode,
        cityCode: citycode,
        ...area,
      };
    },
    AMapReGeocode: reGeocode,
    AMapPOISearch: (keyword, city) => ask('search', { keyword, city }),
  };
}

/** The phone's position and the map provider's search functions. */
export const { fetchLocation, AMapReGeocode, AMapPOISearch } = nativeModuleOrFailure(
  'RNLocationManager',
  createStandIn,
);

/** Calls the native map module's self-check. Rejects if the build has no such module. */
export async function envCheck() {
  const map = nativeModule<MapModule>('RNLocationManager');
  if (!map?.envCheck) throw new Error('module not init');
  return map.envCheck();
}
