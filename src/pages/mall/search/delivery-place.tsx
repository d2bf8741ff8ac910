/*
 * Shows the name of the chosen position, or an invitation to choose an address, in a row that
 * opens PoiPicker. The position comes from the common data of the app, so the row needs no props.
 */
import { Text } from 'react-native';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { Icon } from '@/components/icon/icon';
import { useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { NavigationService } from '@/platform/navigation';
import { createStyle, themes } from '@/utils/theme';

/** The place from which shops are near or far. A press leads to others. */
export function DeliveryPlace() {
  const { formatMessage } = useIntl();
  const { changedPosition } = useCommonData();
  // Undefined while changedPosition isn't set, which brings up the invitation. A place named 昆明
  // gives 送至 昆明.
  const place = changedPosition?.poi.name;
  return (
    <PressArea role="link" onPress={() => NavigationService.navigate('PoiPicker')} style={styles.line}>
      <Icon type="address" size={16} color={themes.$primaryColor} />
      <Text numberOfLines={1} style={styles.text}>
        {place
          ? formatMessage({ id: 'shop.deliverTo', defaultMessage: '送至 {place}' }, { place })
          : formatMessage({ id: 'address.poiPicker.title', defaultMessage: '选择收货地址' })}
      </Text>
      <Icon type="right" size={12} color={themes.$colorIconAssist} />
    </PressArea>
  );
}

/**
 * The row is as wide as its content, up to the full width. flexShrink lets a long name be cut to
 * one line, which leaves room for the arrow.
 */
const styles = createStyle({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 4,
    maxWidth: '100%',
    minHeight: 36,
    paddingHorizontal: 12,
  },
  text: { text: 'body', flexShrink: 1 },
});
