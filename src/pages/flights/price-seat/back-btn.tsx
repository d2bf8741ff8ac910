/*
 * Floats a round back arrow over the top left corner of a page and leaves that page when it is
 * pressed.
 */
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon } from '@/components/icon/icon';
import { useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { NavigationService } from '@/platform/navigation';
import { createStyle, themes } from '@/utils/theme';

/** Back button for a page without a header. */
export function BackBtn() {
  const { formatMessage } = useIntl();
  // The button is positioned absolutely, so the inset has to be added here to keep it below the
  // status bar.
  const { top } = useSafeAreaInsets();
  return (
    <PressArea
      aria-label={formatMessage({ id: 'common.modal.backBtn', defaultMessage: '返回' })}
      onPress={() => NavigationService.pop()}
      style={[styles.area, { top }]}
    >
      <View style={styles.circle}>
        <Icon type="icon-left" size={18} color={themes.$white} />
      </View>
    </PressArea>
  );
}

/**
 * The circle is 24 wide inside an area of 44, which leaves 10 on each side that also reacts to
 * presses.
 */
const styles = createStyle({
  area: {
    position: 'absolute',
    left: 0,
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
  },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 24,
    height: 24,
    borderRadius: 12,
    backgroundColor: '$shade',
  },
});
