/*
 * Reads the route's parameters and shows the address form, empty for a new address or filled with
 * a loaded one. With an `addressId`, the form is rendered only once `RecordView` has the address,
 * and is keyed by its id, so another address gets a form with fresh values. The type of the saved
 * address takes precedence over the one in the route.
 */
import { RecordView } from '@/app/shell/record-view';
import { handedOver, number, oneOf, useRouteParams } from '@/app/shell/route-params';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { FormPage } from '@/components/form/form-page';
import { useIntl } from '@/i18n/intl';
import { getApiBasicAddressList } from '@/services/basic';
import { ADDRESS_TYPE_OPTIONS } from '@/utils/constants/addresses';
import { useRecord } from '@/utils/hooks/use-record';
import type { LocationRecord } from '@/utils/location';
import { AddressForm } from './address-form';

const { BBC, O2O } = ADDRESS_TYPE_OPTIONS;

/**
 * The endpoint answers with a list even for a single id. If the list is empty, the result is
 * undefined.
 */
const getAddress = async (query: { id: number }) => (await getApiBasicAddressList(query))[0];

export const params = {
  addressId: number,
  addressType: oneOf(BBC, O2O),
  place: handedOver<LocationRecord>(),
};

/** Creates or edits an address. */
export default function CreateAddress() {
  const { formatMessage } = useIntl();
  const { addressId, addressType, place } = useRouteParams(params);
  useLoginOnly();
  // Without an id there is no query, and the page shows the empty form without using `record`.
  const record = useRecord(getAddress, addressId ? { id: addressId } : undefined);

  return (
    <FormPage
      title={
        addressId
          ? formatMessage({ id: 'trade.address.editAddress', defaultMessage: '编辑地址' })
          : formatMessage({ id: 'trade.address.newAddress', defaultMessage: '新建地址' })
      }
    >
      {addressId ? (
        <RecordView record={record}>
          {address => (
            <AddressForm
              key={address.id}
              address={address}
              type={address.type ?? addressType}
              place={place}
            />
          )}
        </RecordView>
      ) : (
        <AddressForm type={addressType} place={place} />
      )}
    </FormPage>
  );
}
