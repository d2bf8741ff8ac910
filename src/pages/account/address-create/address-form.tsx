/*
 * Renders the form that creates or edits an address, and saves it. A saved address and a place
 * from the map are turned into form values, the user changes them, and `save` turns them back into
 * the shape of the request. The type decides whether the form asks for a place on the map or for a
 * region from the picker. Leaving for the map doesn't end the form: the chosen place comes back
 * through `choice` into the same form values.
 */
import { useEffect } from 'react';
import { type TextStyle, View } from 'react-native';
import { useChoice } from '@/app/shell/choice';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { MobileRow } from '@/components/account-form/mobile-row';
import { AddressCommonPicker } from '@/components/address/address-common-picker';
import { useForm } from '@/components/form/use-form';
import { Icon } from '@/components/icon/icon';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Toast } from '@/kit/toast/toast';
import { NavigationService, useLeave } from '@/platform/navigation';
import { postApiBasicAddressSave } from '@/services/basic';
import type { SavedAddress } from '@/services/types/basic';
import { ADDRESS_TYPE_OPTIONS } from '@/utils/constants/addresses';
import { DETAIL_ADDRESS_REG, USER_NAME_REG } from '@/utils/constants/patterns';
import { getReceiveAddress, getReceiveLocation, type ReceiveAddress } from '@/utils/delivery-region';
import type { LocationRecord } from '@/utils/location';
import { createStyle, themes } from '@/utils/theme';

const { BBC, O2O } = ADDRESS_TYPE_OPTIONS;

/**
 * The coordinates are optional, because a saved address may have a place name without them. `save`
 * then sends the name and leaves out `location`.
 */
interface MapPoint {
  name: string;
  latitude?: number;
  longitude?: number;
}

/**
 * The keys are the `name`s of the fields below, so renaming one means renaming the other. The
 * texts are also sent under these names.
 */
interface AddressValues {
  receiverName: string;
  receiverPhone: string;
  /** Addresses of the type "o2o" have a `poi` instead. */
  districtList?: ReceiveAddress;
  poi?: MapPoint;
  detail: string;
}

/**
 * A saved address keeps the name of its place and the two coordinates in separate fields. They are
 * joined into one `poi` here, and `save` splits them again. Without a name there is no `poi`, so
 * the field counts as empty even if coordinates exist.
 */
const toValues = (address: SavedAddress): Partial<AddressValues> => ({
  receiverName: address.receiverName,
  receiverPhone: address.receiverPhone,
  districtList: getReceiveAddress(address.districtList),
  poi: address.poi
    ? { name: address.poi, latitude: address.addressLatitude, longitude: address.addressLongitude }
    : undefined,
  detail: address.detail,
});

/** Replaces the place on the map. The region of the previous place no longer applies. */
const withPlace = ({ poi: { name = '', ...point } }: LocationRecord): Partial<AddressValues> => ({
  poi: { name, ...point },
  districtList: undefined,
});

/**
 * Shared by the `required` message and the validator, so that a missing region and a partly chosen
 * one read the same.
 */
const INCOMPLETE_REGION = {
  id: 'trade.address.pleaseChooseCompleteArea',
  defaultMessage: '请选择完整的行政区划信息',
} as const;

/** Id of the only province without cities. */
const PROVINCE_WITHOUT_CITIES = '990000';

/**
 * Province, city and region must be defined, and the street must be non-empty if it is needed. For
 * example, 安徽省, 合肥市, 包河区 without a street is complete when `needsStreet` is false and incomplete
 * when it is true.
 */
function isComplete({ provinceId, province, city, region, street }: ReceiveAddress, needsStreet: boolean) {
  // The id is converted first, so a number and a string compare alike. This must come before the
  // check of the levels, which such a province could never pass.
  if (String(provinceId) === PROVINCE_WITHOUT_CITIES) return true;
  return [province, city, region].every(name => name !== undefined) && (!needsStreet || !!street);
}

interface AddressFormProps {
  /** The address to edit. Without it, the form creates one. */
  address?: SavedAddress;
  /** The type "o2o" needs a place on the map, all others need a region. */
  type?: string;
  /** Initial place on the map. */
  place?: LocationRecord;
}

export function AddressForm({ address, type, place }: AddressFormProps) {
  const { formatMessage } = useIntl();
  const { memberInfo } = useCommonData();
  const leave = useLeave();
  // The order of the spreads matters: a place from the map wins over the saved one, and its
  // explicit `districtList: undefined` also overwrites the saved region. Name, number and detail
  // of the saved address stay.
  const form = useForm<AddressValues>({
    ...(address && toValues(address)),
    ...(place && withPlace(place)),
  });

  // The member may load after the user has started typing, so this only fills in empty fields.
  const prefillsReceiver = !address && memberInfo?.verifyStatus === 'SUCCESS';
  // biome-ignore lint/correctness/useExhaustiveDependencies: once
  useEffect(() => {
    // Runs on mount and again when `prefillsReceiver` changes. For an existing address it is
    // always false, so the saved receiver isn't replaced by the member. Later changes of
    // `memberInfo` alone don't run it again, so a field that the user has emptied stays empty.
    if (!prefillsReceiver) return;
    const { receiverName, receiverPhone } = form.getFieldsValue();
    // An empty string counts as empty too, because of `||`. With "周明" typed and no number yet, the
    // name stays and the number becomes the member's.
    form.setFieldsValue({
      receiverName: receiverName || memberInfo?.memberName,
      receiverPhone: receiverPhone || memberInfo?.memberMobile,
    });
  }, [prefillsReceiver]);

  // Receives the place that the user picks on the map. Only `poi` and `districtList` are set, so
  // the texts typed before stay.
  const choice = useChoice((chosen: LocationRecord) => form.setFieldsValue(withPlace(chosen)));
  function openMap() {
    // A new address has no `poi` yet, hence the empty object. The map then opens without a center.
    const { latitude, longitude } = form.getFieldValue('poi') ?? {};
    // The center is written with the longitude first: latitude 25.1019 and longitude 102.9292 give
    // "102.9292,25.1019". `addressId` is undefined for a new address.
    NavigationService.navigate('PoiMapPicker', {
      auto: true,
      ...(latitude && longitude && { center: `${longitude},${latitude}` }),
      addressId: address?.id,
      choice,
    });
  }

  // Takes the region and the place out of the submitted values, because the request needs both in
  // another shape. What remains in `texts` is the name, the number and the detail, which are sent
  // as they are.
  async function save({ districtList: _, poi, ...texts }: AddressValues) {
    // The id is sent only when editing, and that is what tells an update from a new address. If
    // the request rejects, the lines after it don't run: there is no success message, and the user
    // stays on the form with the input.
    await postApiBasicAddressSave({
      ...texts,
      ...(address && { id: address.id }),
      ...(poi && { poi: poi.name }),
      ...(poi?.latitude && poi.longitude && { location: { lat: poi.latitude, lon: poi.longitude } }),
      // Addresses of the type "o2o" keep their region, although the form doesn't show it.
      ...getReceiveLocation(form.getFieldValue('districtList'), 4),
      type: type ?? BBC,
      isDefault: !!address?.isDefault,
    });
    Toast.success(
      address
        ? formatMessage({ id: 'trade.address.updateSuccessful', defaultMessage: '更新成功' })
        : formatMessage({ id: 'trade.address.createSuccessful', defaultMessage: '创建成功' }),
      2,
    );
    // Leaves only after the save has succeeded, so the screen that comes next can already load the
    // saved address.
    leave();
  }

  return (
    <>
      <form.Card>
        <form.Text
          name="receiverName"
          label={{ id: 'trade.address.receiver', defaultMessage: '收货人' }}
          placeholder={{ id: 'trade.address.placeholder.name', defaultMessage: '姓名' }}
          required={{ id: 'trade.address.pleaseInputReceiverName', defaultMessage: '请输入收货人姓名' }}
          rules={{
            pattern: USER_NAME_REG,
            message: {
              id: 'trade.address.pleaseInputTheRightReceiverName',
              defaultMessage: '请输入正确的收货人姓名',
            },
          }}
          fieldProps={{ autoComplete: 'name' }}
        />
        <MobileRow
          name="receiverPhone"
          label={{ id: 'trade.address.phoneNum', defaultMessage: '手机号' }}
          placeholder={{ id: 'trade.address.placeholder.phoneNum', defaultMessage: '手机号' }}
          required={{ id: 'trade.address.pleaseEnterContactInformation', defaultMessage: '请输入联系方式' }}
          wrong={{
            id: 'trade.address.pleaseEnterTheRightContactInformation',
            defaultMessage: '请输入正确的联系方式',
          }}
        />
        {type === O2O ? (
          <form.Choice
            name="poi"
            label={{ id: 'trade.address.streetInfo', defaultMessage: '街道信息' }}
            placeholder={{ id: 'trade.address.placeholder.street', defaultMessage: '街道位置' }}
            required={{ id: 'trade.address.pleaseEnterDetailedAddress', defaultMessage: '请输入详细地址' }}
            show={({ name }) => name}
            mark={<Locate />}
            onPress={openMap}
          />
        ) : (
          <form.Choice
            name="districtList"
            label={{ id: 'trade.address.region', defaultMessage: '所在地区' }}
            placeholder={{ id: 'trade.address.pleaseChooseArea', defaultMessage: '请选择所在地区' }}
            required={INCOMPLETE_REGION}
            rules={{
              // Only the type "bbc" asks for a street. The validator sees the region as the picker
              // returned it, with the levels as separate names.
              validator: region => isComplete(region, type === BBC),
              message: INCOMPLETE_REGION,
            }}
            show={({ province, city, region, street }) =>
              [province, city, region, street].filter(Boolean).join('\u00a0')
            }
            mark={<Icon type="right" size={16} color={themes.$colorIconBase} />}
          >
            {(row, { value, onChange }) => (
              <AddressCommonPicker
                title={formatMessage({
                  id: 'trade.address.pleaseChooseArea',
                  defaultMessage: '请选择所在地区',
                })}
                initAddress={value}
                handleOk={onChange}
              >
                {row}
              </AddressCommonPicker>
            )}
          </form.Choice>
        )}
        <form.Text
          name="detail"
          label={{ id: 'trade.address.detailAddress', defaultMessage: '详细地址' }}
          placeholder={{ id: 'trade.address.detailAddress', defaultMessage: '详细地址' }}
          required={{ id: 'trade.address.pleaseEnterDetailedAddress', defaultMessage: '请输入详细地址' }}
          rules={{
            pattern: DETAIL_ADDRESS_REG,
            message: {
              id: 'trade.address.detailedAddressCharacterLimit',
              defaultMessage: '详细地址最大为120个字符',
            },
          }}
          // A clear button would narrow the text. Its lines would wrap and move the button below during a press.
          fieldProps={{ multiline: true, clear: false, inputStyle: growingInput }}
        />
      </form.Card>
      <form.Submit onSubmit={save}>
        {formatMessage({ id: 'trade.address.save', defaultMessage: '保存' })}
      </form.Submit>
    </>
  );
}

/**
 * Defined below the form that uses it, as are the styles. That works because the form reads them
 * only while rendering, when the whole module has been evaluated.
 */
const Locate = () => (
  <View style={styles.locate}>
    <Icon type="address" size={16} style={styles.locateText} />
    <FormattedMessage id="trade.address.positioning" defaultMessage="定位" style={styles.locateText} />
  </View>
);

/** Makes the input grow with its text in browsers. */
const growingInput = { fieldSizing: 'content', paddingVertical: 0, lineHeight: 20 } as TextStyle;

const styles = createStyle({
  locate: { alignItems: 'center', paddingLeft: 4 },
  locateText: { text: 'small', color: '$primaryColor' },
});
