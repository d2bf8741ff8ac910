import { Empty } from '@/app/shell/empty';
import { FormattedMessage } from '@/i18n/intl';
import { getApiBasicAddressList } from '@/services/basic';
import type { SavedAddress } from '@/services/types/basic';

/** The user's addresses of one kind, the default one first. Nothing when there are none. */
export async function getAddresses(query: { type: string }) {
  const addresses = await getApiBasicAddressList(query);
  return addresses.length
    ? [...addresses].sort((one, other) => Number(!!other.isDefault) - Number(!!one.isDefault))
    : undefined;
}

/** The back end may say the same twice, under both names. */
export const addressLine = ({ districtList = [], poi = '', detail = '', detailAddress = '' }: SavedAddress) =>
  [...districtList.map(({ name }) => name), poi, ...new Set([detail, detailAddress])].join('');

export const NoAddresses = () => (
  <Empty
    imgOpt={{ img: require('@/images/empty/address.png'), width: 120, height: 120 }}
    emptyLabel={
      <FormattedMessage id="trade.address.haveNotAddedAddressInfo" defaultMessage="您暂未添加地址信息~" />
    }
  />
);
