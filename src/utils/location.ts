import { translate } from '@/i18n/intl';
import { Toast } from '@/kit/toast/toast';
import { AMapPOISearch, AMapReGeocode, fetchLocation, type Poi } from '@/platform/location';
import { MISSING_MODULE } from '@/platform/native-module';
import { REQUEST_UNREACHABLE, requestFailure } from '@/services/request-error';

export type LocationRecord = {
  address?: string;
  latitude: number;
  longitude: number;
  addressComponent: {
    /** Code of the district. */
    adcode?: string;
    citycode?: string;
    country?: string;
    province?: string;
    city?: string;
    district?: string;
    street?: string;
    streetNumber?: string;
  };
  poi: { name?: string; address?: string; latitude: number; longitude: number };
};

/** Returns the phone's position. Rejects if it is unavailable. */
export async function getLocation(): Promise<LocationRecord> {
  const position = await fetchLocation();
  const latitude = Number.parseFloat(`${position.latitude}`);
  const longitude = Number.parseFloat(`${position.longitude}`);
  if (Number.isNaN(latitude + longitude)) throw new Error('position without coordinates');
  const { country, province, city, district, street, formattedAddress: address } = position;
  return {
    address,
    latitude,
    longitude,
    addressComponent: {
      adcode: position.adCode,
      citycode: position.cityCode,
      country,
      province,
      city,
      district,
      street,
      streetNumber: position.number,
    },
    poi: { name: position.poiName, address, latitude, longitude },
  };
}

/** Handles errors of the map service like those of the back end: with a toast and a `RequestError`. */
async function withErrorToast<Answer>(pending: Promise<Answer>): Promise<Answer> {
  try {
    return await pending;
  } catch (error) {
    const { code } = error as { code?: unknown };
    const message =
      code === MISSING_MODULE
        ? translate('app.location.missing', '当前版本暂不支持查找地点')
        : translate('app.request.unreachable', '网络连接失败，请检查网络后重试');
    Toast.info(message);
    throw requestFailure(message, REQUEST_UNREACHABLE);
  }
}

/** Looks up the address of a place that the user picked. */
export async function transChosenPoi(
  chosen: Pick<Poi, 'name' | 'address' | 'latitude' | 'longitude' | 'adcode'>,
): Promise<LocationRecord> {
  const { name, address, adcode } = chosen;
  const [latitude, longitude] = [Number(chosen.latitude), Number(chosen.longitude)];
  const { number, pois, ...area } = await withErrorToast(AMapReGeocode(String(latitude), String(longitude)));
  return {
    address,
    latitude,
    longitude,
    addressComponent: { ...area, adcode, streetNumber: number },
    poi: { name, address, latitude, longitude },
  };
}

/** Searches for the place pickers. */
export const amapPoiService = {
  /** Returns the places near a point, the nearest first. */
  async getNearBy({ latitude, longitude }: Pick<LocationRecord, 'latitude' | 'longitude'>) {
    const { pois = [] } = await withErrorToast(AMapReGeocode(String(latitude), String(longitude)));
    return { pois };
  },
  async placeSearch(keyword: string) {
    const { pois = [] } = await withErrorToast(AMapPOISearch(keyword, ''));
    return { pois };
  },
};
