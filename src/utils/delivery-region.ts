import { getApiBasicAddressList } from '@/services/basic';
import type { DistrictEntry, SavedAddress } from '@/services/types/basic';
import type { Id } from '@/services/types/query';
import { DEFAULT_ADDRESS } from './constants/addresses';
import { userStorage } from './user-storage';

/** Ordered by the back end's level numbers, which start at 1. */
const LEVELS = ['province', 'city', 'region', 'street'] as const;
type Level = (typeof LEVELS)[number];

/** A region as a flat record: `city`, `cityId`, `cityCode` and so on. */
export type ReceiveAddress = { [Name in Level]?: string } & { [Name in `${Level}Id`]?: Id } & {
  [Name in `${Level}Code`]?: string;
} & Pick<SavedAddress, 'addressLatitude' | 'addressLongitude'>;

/** Converts a list of districts to a flat record. Missing levels are ''. */
export function getReceiveAddress(districts?: DistrictEntry[] | null): ReceiveAddress {
  return Object.assign(
    {},
    ...LEVELS.map((name, index) => {
      const entry = districts?.find(({ level }) => level === index + 1);
      return {
        [name]: entry?.name ?? '',
        [`${name}Id`]: entry?.id ?? '',
        [`${name}Code`]: entry?.code ?? '',
      };
    }),
  );
}

/** Converts a region to the back end's format, down to the level `deepest`. */
export function getReceiveLocation(address?: ReceiveAddress | null, deepest = 3) {
  const districtList: DistrictEntry[] = [];
  for (const [index, name] of LEVELS.slice(0, deepest).entries()) {
    const id = address?.[`${name}Id`];
    if (!id) break;
    districtList.push({ id, code: address?.[`${name}Code`], level: index + 1, name: address?.[name] ?? '' });
  }
  return { districtList };
}

/** Splits a region code such as "110105" into the ids of its province, city and region. */
export function formatAdCode(code: string) {
  if (!code) return {};
  return { provinceId: `${code.slice(0, 2)}0000`, cityId: `${code.slice(0, 4)}00`, regionId: code };
}

/** Returns the user's default address, if there is one. */
export async function getDefaultAddress(): Promise<SavedAddress | undefined> {
  const addresses = await getApiBasicAddressList({}).catch(() => []);
  return addresses.find(address => address.isDefault);
}

/** Saves the delivery region. Ignores a failure, such as a full storage. */
export const saveRegion = (region: ReceiveAddress) =>
  userStorage()
    .set('addressObj', JSON.stringify(region))
    .catch(() => {});

/** Returns the delivery region that was chosen last, if any. Sends no request. */
export const getChosenRegion = () => userStorage().getRecord<ReceiveAddress>('addressObj');

/** Returns the delivery region: the one chosen last, else that of the default address. */
export async function getAddressFromStorage(): Promise<ReceiveAddress> {
  const storage = userStorage();
  if (await storage.get('addressObj')) {
    const chosen = await storage.getRecord<ReceiveAddress>('addressObj');
    return chosen?.provinceId ? chosen : DEFAULT_ADDRESS;
  }
  const address = await getDefaultAddress();
  // The user may have chosen another region during the request.
  if (await storage.get('addressObj')) return getAddressFromStorage();
  const districts = getReceiveAddress(address?.districtList);
  if (!address || !districts.provinceId) return DEFAULT_ADDRESS;
  const { addressLatitude, addressLongitude } = address;
  const region = { addressLatitude, addressLongitude, ...districts };
  storage.set('addressObj', JSON.stringify(region)).catch(() => {});
  return region;
}
