import { Empty } from '@/app/shell/empty';
import { FormattedMessage } from '@/i18n/intl';
import { getApiBasicAddressList } from '@/services/basic';
import type { SavedAddress } from '@/services/types/basic';
import { createStyle } from '@/utils/theme';

/** Returns the user's addresses of one type, with the default one first, or undefined if there are none. */
export async function getAddresses(query: { type: string }) {
  const addresses = await getApiBasicAddressList(query);
  return addresses.length
    ? [...addresses].sort((one, other) => Number(!!other.isDefault) - Number(!!one.isDefault))
    : undefined;
}

/** `detail` and `detailAddress` may contain the same text. */
export const addressLine = ({ districtList = [], poi = '', detail = '', detailAddress = '' }: SavedAddress) =>
  [...districtList.map(({ name }) => name), poi, ...new Set([detail, detailAddress])].join('');

export const NoAddresses = () => (
  <Empty
    imgOpt={{ img: require('@/images/empty/address.png'), width: 120, height: 120 }}
    emptyLabel={
      <FormattedMessage id="trade.address.haveNotAddedAddressInfo" defaultMessage="您暂未添加地址信息~" />
    }
    textStyle={styles.none}
  />
);

const styles = createStyle({
  none: { size: 'large', marginTop: 8, color: '$colorBtnText' },
});
