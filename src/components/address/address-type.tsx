/*
 * Offers the choice between the two types of addresses, O2O and BBC, in two forms. The tabs show
 * all options at once and work with any string values, while the form control opens a picker and
 * shows the chosen label in its trigger. Both are controlled: the value comes from the parent, and
 * a choice is only reported through `onChange`.
 */
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { useIntl } from '@/i18n/intl';
import { Picker } from '@/kit/picker/picker';
import type { PickerTriggerProps } from '@/kit/picker/picker-sheet';
import { PressArea } from '@/kit/press-area';
import { ADDRESS_TYPE_OPTIONS } from '@/utils/constants/addresses';
import { createStyle, themes } from '@/utils/theme';
import { Icon } from '../icon/icon';

/**
 * Union of the values in the constant. A value added there joins this type, but gets no option
 * until `useAddressTypes` lists it.
 */
type AddressType = (typeof ADDRESS_TYPE_OPTIONS)[keyof typeof ADDRESS_TYPE_OPTIONS];

/**
 * A hook, because the labels depend on the current language. Call it unconditionally while
 * rendering.
 */
export function useAddressTypes(): { label: string; value: AddressType }[] {
  const { formatMessage } = useIntl();
  return [
    {
      label: formatMessage({ id: 'trade.address.o2o.address', defaultMessage: 'O2O地址' }),
      value: ADDRESS_TYPE_OPTIONS.O2O,
    },
    {
      label: formatMessage({ id: 'trade.address.bbc.address', defaultMessage: 'BBC地址' }),
      value: ADDRESS_TYPE_OPTIONS.BBC,
    },
  ];
}

interface AddressTypeTabsProps<Value> {
  tabs: { label: string; value: Value }[];
  activeTab: Value;
  onChange: (value: Value) => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * `Value` extends string because each value also serves as the React key, so the values of the
 * tabs must be unique. Pressing the active tab calls `onChange` again.
 */
export function AddressTypeTabs<Value extends string>({
  tabs,
  activeTab,
  onChange,
  style,
}: AddressTypeTabsProps<Value>) {
  // A tab is only 24 high. The `hitSlop` of 8 above and below extends the touch area to 40.
  return (
    <View role="tablist" style={[styles.tabs, style]}>
      {tabs.map(({ label, value }) => (
        <PressArea
          key={value}
          role="tab"
          hitSlop={{ top: 8, bottom: 8 }}
          aria-selected={value === activeTab}
          onPress={() => onChange(value)}
          style={[styles.tab, value === activeTab && styles.activeTab]}
        >
          <Text style={[styles.label, value === activeTab && styles.activeLabel]}>{label}</Text>
        </PressArea>
      ))}
    </View>
  );
}

interface AddressTypeSelectProps {
  value?: AddressType;
  onChange?: (value: AddressType) => void;
  style?: StyleProp<ViewStyle>;
}

/** Form control that opens a picker with the types of addresses. */
export function AddressTypeSelect({ value, onChange, style }: AddressTypeSelectProps) {
  // The picker works with a list of values, so the single type is wrapped on the way in and
  // unpacked on the way out. Without a value it gets `undefined` instead of a list, and confirming
  // without a type doesn't reach `onChange`.
  return (
    <Picker<AddressType>
      data={useAddressTypes()}
      value={value && [value]}
      onConfirm={([type]) => type && onChange?.(type)}
    >
      <Trigger style={style} />
    </Picker>
  );
}

/**
 * `AddressTypeSelect` passes only `style`. The picker has to supply `result` and `onPress` to its
 * child. Without a result the prompt appears in the placeholder colour.
 */
function Trigger({ result, onPress, style }: PickerTriggerProps & { style?: StyleProp<ViewStyle> }) {
  const { formatMessage } = useIntl();
  return (
    <PressArea onPress={onPress} style={[styles.trigger, style]}>
      <Text style={[styles.chosen, !result && styles.placeholder]}>
        {result ||
          formatMessage({
            id: 'distribution.user.pleaseSelectAddressType',
            defaultMessage: '请选择地址类型',
          })}
      </Text>
      <Icon type="right" size="xxs" color={themes.$colorTextAssist} />
    </PressArea>
  );
}

const styles = createStyle({
  tabs: { flexDirection: 'row', borderRadius: '$radius_md', backgroundColor: '$tabBarBackground' },
  tab: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    height: 24,
    margin: 2,
    borderRadius: '$radius_sm',
  },
  activeTab: { backgroundColor: '$white' },
  label: { text: 'quiet' },
  activeLabel: { color: '$colorText' },
  trigger: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  chosen: { color: '$colorText' },
  placeholder: { color: '$color_text_secondary' },
});
