import { getApiBasicAddressList } from '@/services/basic';
import type { DistrictEntry, SavedAddress } from '@/services/types/basic';
import type { Id } from '@/services/types/query';
import { DEFAULT_ADDRESS } from './constants/addresses';
import { personStorage } from './person-storage';

/** In the order of their numbers, which begin with 1. */
const LEVELS = ['province', 'city', 'region', 'street'] as const;
type Level = (typeof LEVELS)[number];

/** A region as one flat record: `city`, `cityId`, `cityCode` and so on. */
export type ReceiveAddress = { [Name in Level]?: string } & { [Name in `${Level}Id`]?: Id } & {
  [Name in `${Level}Code`]?: string;
} & Pick<SavedAddress, 'addressLatitude' | 'addressLongitude'>;

/** The flat record of a region. What the list lacks is an empty text. */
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

/** The region as the back end takes it, down to the deepest level that it knows or that is wanted. */
export function getReceiveLocation(address?: ReceiveAddress | null, deepest = 3) {
  const districtList: DistrictEntry[] = [];
  for (const [index, name] of LEVELS.slice(0, deepest).entries()) {
    const id = address?.[`${name}Id`];
    if (!id) break;
    districtList.push({ id, code: address?.[`${name}Code`], level: index + 1, name: address?.[name] ?? '' });
  }
  return { districtList };
}

/** The ids of province, city and region in a code such as "110105". */
export function formatAdCode(code: string) {
  if (!code) return {};
  return { provinceId: `${code.slice(0, 2)}0000`, cityId: `${code.slice(0, 4)}00`, regionId: code };
}

/** The address that the user saved as the default one, if any. */
export async function getDefaultAddress(): Promise<SavedAddress | undefined> {
  const addresses = await getApiBasicAddressList({}).catch(() => []);
  return addresses.find(address => address.isDefault);
}

/** Goods go there from now on. A phone that can store no more forgets it. */
export const keepRegion = (region: ReceiveAddress) =>
  personStorage()
    .set('addressObj', JSON.stringify(region))
    .catch(() => {});

/** Where goods go until the user says otherwise: the region chosen last, else that of the default address. */
export async function getAddressFromStorage(): Promise<ReceiveAddress> {
  const mine = personStorage();
  if (await mine.get('addressObj')) {
    const chosen = await mine.getRecord<ReceiveAddress>('addressObj');
    return chosen?.provinceId ? chosen : DEFAULT_ADDRESS;
  }
  const address = await getDefaultAddress();
  // People may have chosen another one meanwhile.
  if (await mine.get('addressObj')) return getAddressFromStorage();
  const districts = getReceiveAddress(address?.districtList);
  if (!address || !districts.provinceId) return DEFAULT_ADDRESS;
  const { addressLatitude, addressLongitude } = address;
  const region = { addressLatitude, addressLongitude, ...districts };
  mine.set('addressObj', JSON.stringify(region)).catch(() => {});
  return region;
}
