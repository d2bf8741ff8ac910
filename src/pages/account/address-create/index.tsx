import { useEffect, useMemo } from 'react';
import { LoadFailed } from '@/app/shell/load-failed';
import { NoData } from '@/app/shell/no-data';
import { number, oneOf, text, useRouteParams } from '@/app/shell/route-params';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { FormPage } from '@/components/form/form-page';
import { useIntl } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import { answerOrNothing } from '@/services/answer-or-nothing';
import { getApiBasicAddressList } from '@/services/basic';
import { ADDRESS_TYPE_OPTIONS } from '@/utils/constants/addresses';
import { useLatestAnswer } from '@/utils/hooks/use-latest-answer';
import { AddressForm, type MapPoint } from './address-form';

const { BBC, O2O } = ADDRESS_TYPE_OPTIONS;

const fetchAddress = async (id: number) => answerOrNothing(await getApiBasicAddressList({ id })) ?? [];

/** What the map hands back, as JSON. */
function readPoint(poi: string): MapPoint | undefined {
  try {
    const { name, latitude, longitude } = JSON.parse(poi);
    return name
      ? { name: String(name), latitude: Number(latitude), longitude: Number(longitude) }
      : undefined;
  } catch {
    return undefined;
  }
}

/** Keeps a new address, or changes one. */
export default function CreateAddress() {
  const { formatMessage } = useIntl();
  const { addressId, addressType, poi } = useRouteParams({
    addressId: number,
    addressType: oneOf(BBC, O2O),
    poi: text,
  });
  useLoginOnly();
  const { answer, loading, failed, ask: load } = useLatestAnswer(fetchAddress);
  const address = answer?.[0];
  const point = useMemo(() => (poi ? readPoint(poi) : undefined), [poi]);

  useEffect(() => {
    if (addressId) load(addressId);
  }, [addressId, load]);

  return (
    <FormPage
      title={
        addressId
          ? formatMessage({ id: 'trade.address.editAddress', defaultMessage: '编辑地址' })
          : formatMessage({ id: 'trade.address.newAddress', defaultMessage: '新建地址' })
      }
    >
      {failed && addressId ? (
        <LoadFailed onRetry={() => load(addressId)} />
      ) : address || !addressId ? (
        <AddressForm
          key={address?.id}
          address={address}
          type={poi ? O2O : (address?.type ?? addressType)}
          point={point}
        />
      ) : answer ? (
        <NoData />
      ) : null}
      <Loading toast visible={loading} />
    </FormPage>
  );
}
