import { useEffect } from 'react';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { LoadFailed } from '@/app/shell/load-failed';
import { PageContainer } from '@/app/shell/page-container';
import { number, oneOf, text, useRouteParams } from '@/app/shell/route-params';
import { useCommonPosition } from '@/app/shell/use-common-position';
import { addressFormStyles } from '@/components/address/address-form-styles';
import { ScrollView } from '@/components/layout/scroll-view';
import { useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { useForm } from '@/kit/form-builder/field-form';
import { Loading } from '@/kit/loading/loading';
import { Toast } from '@/kit/toast/toast';
import { NavigationService, useLeave } from '@/platform/navigation';
import { answerOrNothing } from '@/services/answer-or-nothing';
import { getApiBasicAddressList, postApiBasicAddressSave } from '@/services/basic';
import type { SavedAddress } from '@/services/types/basic';
import { ADDRESS_TYPE_OPTIONS } from '@/utils/constants/addresses';
import { getReceiveAddress, getReceiveLocation } from '@/utils/delivery-region';
import { useLatestAnswer } from '@/utils/hooks/use-latest-answer';
import { useSubmit } from '@/utils/hooks/use-submit';
import { AddressForm, type AddressValues, type MapPoint } from './address-form';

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

const toValues = (address: SavedAddress): Partial<AddressValues> => ({
  receiverName: address.receiverName,
  receiverPhone: address.receiverPhone,
  districtList: getReceiveAddress(address.districtList),
  poi: address.poi
    ? { name: address.poi, latitude: address.addressLatitude, longitude: address.addressLongitude }
    : undefined,
  detail: address.detail,
});

/** Keeps a new address, or changes one. */
export default function CreateAddress() {
  const { formatMessage } = useIntl();
  const { addressId, addressType, poi } = useRouteParams({
    addressId: number,
    addressType: oneOf(BBC, O2O),
    poi: text,
  });
  const { memberInfo } = useCommonData();
  const { autoPosition } = useCommonPosition();
  const [form] = useForm<AddressValues>();
  const leave = useLeave();
  const { answer, loading, failed, ask: load } = useLatestAnswer(fetchAddress);
  const address = answer?.[0];
  const type = poi ? O2O : addressId ? address?.type : addressType;

  useEffect(() => {
    if (addressId) load(addressId);
  }, [addressId, load]);
  useEffect(() => {
    if (poi) form.setFieldsValue({ poi: readPoint(poi) });
  }, [form, poi]);
  // A region that was chosen before the phone knew where it is may be the wrong one.
  const isNew = !addressId && !poi;
  const adcode = autoPosition?.addressComponent.adcode;
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above
  useEffect(() => {
    if (isNew) form.setFieldsValue({ districtList: undefined });
  }, [adcode]);

  const [save, isSaving] = useSubmit(async () => {
    const { values } = await form.submitFields();
    if (!values) return;
    const { districtList, poi: point, ...texts } = values;
    await postApiBasicAddressSave({
      ...texts,
      ...(addressId && { id: addressId }),
      ...(point && { poi: point.name }),
      ...(point?.latitude && point.longitude && { location: { lat: point.latitude, lon: point.longitude } }),
      ...getReceiveLocation(districtList, type === BBC ? 4 : 3),
      type: type ?? BBC,
      isDefault: !!address?.isDefault,
    });
    Toast.success(
      addressId
        ? formatMessage({ id: 'trade.address.updateSuccessful', defaultMessage: '更新成功' })
        : formatMessage({ id: 'trade.address.createSuccessful', defaultMessage: '创建成功' }),
      2,
    );
    leave();
  });

  const openMap = (point?: MapPoint) =>
    NavigationService.navigate('PoiMapPicker', {
      auto: '1',
      ...(point?.latitude && point.longitude && { center: `${point.longitude},${point.latitude}` }),
      ...(addressId && { addressId }),
    });

  function initialValues(): Partial<AddressValues> {
    if (address) return toValues(address);
    if (addressId || memberInfo?.verifyStatus !== 'SUCCESS') return {};
    return { receiverName: memberInfo.memberName, receiverPhone: memberInfo.memberMobile };
  }

  return (
    <PageContainer
      title={
        addressId
          ? formatMessage({ id: 'trade.address.editAddress', defaultMessage: '编辑地址' })
          : formatMessage({ id: 'trade.address.newAddress', defaultMessage: '新建地址' })
      }
    >
      {failed && addressId ? (
        <LoadFailed onRetry={() => load(addressId)} />
      ) : answer || !addressId ? (
        <ScrollView keyboardShouldPersistTaps="handled" style={addressFormStyles.formContainer}>
          <AddressForm form={form} initialValues={initialValues()} type={type} onLocate={openMap} />
          <Button
            type="primary"
            onPress={save}
            style={addressFormStyles.submitBtn}
            textStyle={addressFormStyles.buttonText}
          >
            {formatMessage({ id: 'trade.address.save', defaultMessage: '保存' })}
          </Button>
        </ScrollView>
      ) : null}
      <Loading toast visible={loading || isSaving} />
    </PageContainer>
  );
}
