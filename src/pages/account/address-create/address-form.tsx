import { Text, type TextStyle, View } from 'react-native';
import { AddressCommonPicker } from '@/components/address/address-common-picker';
import { addressFormStyles } from '@/components/address/address-form-styles';
import { Icon } from '@/components/icon/icon';
import { FormattedMessage, type MessageDescriptor, useIntl } from '@/i18n/intl';
import { Field } from '@/kit/form-builder/field';
import type { TextFieldConfig } from '@/kit/form-builder/field-config';
import { FormBuilder } from '@/kit/form-builder/form-builder';
import type { FormStore } from '@/kit/form-builder/form-store';
import { ADDRESS_TYPE_OPTIONS } from '@/utils/constants/addresses';
import { DETAIL_ADDRESS_REG, MOBILE_NUMBER_REG, USER_NAME_REG } from '@/utils/constants/patterns';
import type { ReceiveAddress } from '@/utils/delivery-region';
import { createStyle, themes } from '@/utils/theme';

/** A place that was picked on the map. */
export interface MapPoint {
  name: string;
  latitude?: number;
  longitude?: number;
}

export interface AddressValues {
  receiverName: string;
  receiverPhone: string;
  districtList: ReceiveAddress;
  poi: MapPoint;
  detail: string;
}

/** The one province that has no further levels. */
const WITHOUT_LEVELS = '990000';

function isComplete({ provinceId, province, city, region, street }: ReceiveAddress, needsStreet: boolean) {
  if (String(provinceId) === WITHOUT_LEVELS) return true;
  return [province, city, region].every(name => name !== undefined) && (!needsStreet || !!street);
}

interface AddressFormProps {
  form: FormStore<AddressValues>;
  initialValues: Partial<AddressValues>;
  /** "o2o" asks for a point on the map, every other type for a region. */
  type?: string;
  /** Opens the map. */
  onLocate: (point?: MapPoint) => void;
}

/** The fields of an address. */
export function AddressForm({ form, initialValues, type, onLocate }: AddressFormProps) {
  const { formatMessage } = useIntl();
  const chooseArea = formatMessage({
    id: 'trade.address.pleaseChooseArea',
    defaultMessage: '请选择所在地区',
  });
  return (
    <FormBuilder form={form} initialValues={initialValues} borderRadius={themes.$radius_common}>
      <TextRow
        name="receiverName"
        label={{ id: 'trade.address.receiver', defaultMessage: '收货人' }}
        placeholder={{ id: 'trade.address.placeholder.name', defaultMessage: '姓名' }}
        required={{ id: 'trade.address.pleaseInputReceiverName', defaultMessage: '请输入收货人姓名' }}
        pattern={USER_NAME_REG}
        invalid={{
          id: 'trade.address.pleaseInputTheRightReceiverName',
          defaultMessage: '请输入正确的收货人姓名',
        }}
        fieldProps={{ autoComplete: 'name' }}
      />
      <TextRow
        name="receiverPhone"
        label={{ id: 'trade.address.phoneNum', defaultMessage: '手机号' }}
        placeholder={{ id: 'trade.address.placeholder.phoneNum', defaultMessage: '手机号' }}
        required={{ id: 'trade.address.pleaseEnterContactInformation', defaultMessage: '请输入联系方式' }}
        pattern={MOBILE_NUMBER_REG}
        invalid={{
          id: 'trade.address.pleaseEnterTheRightContactInformation',
          defaultMessage: '请输入正确的联系方式',
        }}
        fieldProps={{ keyboardType: 'phone-pad', autoComplete: 'tel', maxLength: 11 }}
      />
      {type === ADDRESS_TYPE_OPTIONS.O2O ? (
        <Field
          key="poi"
          name="poi"
          label={formatMessage({ id: 'trade.address.streetInfo', defaultMessage: '街道信息' })}
          rules={[
            {
              required: true,
              message: formatMessage({
                id: 'trade.address.pleaseEnterDetailedAddress',
                defaultMessage: '请输入详细地址',
              }),
            },
          ]}
          element={PointOnMap}
          listItemProps={{ onPress: () => onLocate(form.getFieldValue('poi') as MapPoint | undefined) }}
          {...row}
        />
      ) : (
        <Field
          key="districtList"
          name="districtList"
          label={formatMessage({ id: 'trade.address.region', defaultMessage: '所在地区' })}
          rules={[
            { required: true, message: chooseArea },
            {
              validator: region => isComplete(region as ReceiveAddress, type === ADDRESS_TYPE_OPTIONS.BBC),
              message: formatMessage({
                id: 'trade.address.pleaseChooseCompleteArea',
                defaultMessage: '请选择完整的行政区划信息',
              }),
            },
          ]}
          element={RegionNames}
          render={(line, { value, onChange }) => (
            <AddressCommonPicker
              title={chooseArea}
              initAddress={value as ReceiveAddress | undefined}
              handleOk={onChange as (region: ReceiveAddress) => void}
            >
              {line}
            </AddressCommonPicker>
          )}
          {...row}
        />
      )}
      <TextRow
        last
        name="detail"
        label={{ id: 'trade.address.detailAddress', defaultMessage: '详细地址' }}
        placeholder={{ id: 'trade.address.detailAddress', defaultMessage: '详细地址' }}
        required={{ id: 'trade.address.pleaseEnterDetailedAddress', defaultMessage: '请输入详细地址' }}
        pattern={DETAIL_ADDRESS_REG}
        invalid={{
          id: 'trade.address.detailedAddressCharacterLimit',
          defaultMessage: '详细地址最大为120个字符',
        }}
        // A clear button takes room from the text: its lines would jump, and what is pressed below them too.
        fieldProps={{ multiline: true, clear: false, inputStyle: growing }}
      />
    </FormBuilder>
  );
}

interface TextRowProps {
  name: keyof AddressValues;
  label: MessageDescriptor;
  placeholder: MessageDescriptor;
  /** What people read who left the row empty. */
  required: MessageDescriptor;
  pattern: RegExp;
  /** What people read whose text doesn't fit the pattern. */
  invalid: MessageDescriptor;
  fieldProps?: TextFieldConfig['fieldProps'];
  last?: boolean;
}

function TextRow({ name, label, placeholder, required, pattern, invalid, fieldProps, last }: TextRowProps) {
  const { formatMessage } = useIntl();
  return (
    <Field
      name={name}
      label={formatMessage(label)}
      labelTextStyle={addressFormStyles.inputItemText}
      rules={[
        { required: true, message: formatMessage(required) },
        { pattern, message: formatMessage(invalid) },
      ]}
      fieldProps={{
        placeholder: formatMessage(placeholder),
        style: [addressFormStyles.listItemStyle, !last && addressFormStyles.listItemBottomBorder],
        ...fieldProps,
      }}
    />
  );
}

function RegionNames({ value }: { value?: ReceiveAddress }) {
  const names = [value?.province, value?.city, value?.region, value?.street].filter(Boolean);
  return (
    <View style={addressFormStyles.sexTrigger}>
      {names.length ? (
        <Text numberOfLines={2} style={styles.value}>
          {names.join('\u00a0')}
        </Text>
      ) : (
        <FormattedMessage
          id="trade.address.pleaseChooseArea"
          defaultMessage="请选择所在地区"
          style={[styles.value, styles.placeholder]}
        />
      )}
      <Icon type="right" size={16} color={themes.$colorIconBase} />
    </View>
  );
}

function PointOnMap({ value }: { value?: MapPoint }) {
  return (
    <View style={addressFormStyles.sexTrigger}>
      {value ? (
        <Text numberOfLines={2} style={styles.value}>
          {value.name}
        </Text>
      ) : (
        <FormattedMessage
          id="trade.address.placeholder.street"
          defaultMessage="街道位置"
          style={[styles.value, styles.placeholder]}
        />
      )}
      <View style={styles.locate}>
        <Icon type="address" size={16} color={themes.$primaryColor} />
        <FormattedMessage id="trade.address.positioning" defaultMessage="定位" style={styles.locateText} />
      </View>
    </View>
  );
}

/** Browsers make an input as high as its text only when told to. */
const growing = { fieldSizing: 'content', paddingVertical: 0, lineHeight: 20 } as TextStyle;

/** Of the rows that open something. */
const row = {
  labelTextStyle: addressFormStyles.inputItemText,
  listItemStyle: [addressFormStyles.listItemStyle, addressFormStyles.listItemBottomBorder],
  lineWrapStyle: addressFormStyles.lineWrapStyle,
  // All the room that the label leaves is the value's.
  listItemStyles: { column: { flexGrow: 0, flexBasis: 'auto' as const } },
};

const styles = createStyle({
  value: { flexShrink: 1, paddingHorizontal: 5, color: '$colorText', fontSize: 14, textAlign: 'right' },
  placeholder: { color: '$colorTextPlaceholder' },
  locate: { alignItems: 'center', paddingLeft: 4 },
  locateText: { color: '$primaryColor', fontSize: 12 },
});
