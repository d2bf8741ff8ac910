import { isValidElement, type ReactElement, type Ref } from 'react';
import {
  ActivityIndicator,
  type StyleProp,
  Text,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { Icon } from '../icon/icon';
import { Overlay, type OverlayHandle } from '../overlay/overlay';
import { ThemeManager } from '../theme/theme-manager';
import { useStyles } from '../theme/use-styles';
import { styleSheet } from './style';

/** "loading" for a spinner, the name of a kit icon, or an element. */
export type ToastIcon = string | ReactElement;

interface ToastViewProps {
  icon?: ToastIcon;
  message: string;
  mask: boolean;
  maskStyle?: StyleProp<ViewStyle>;
  /** Maximum number of lines at the normal font size. Larger text gets more. */
  numberOfLines: number;
  style?: StyleProp<ViewStyle>;
  ref: Ref<OverlayHandle>;
}

export function ToastView({ icon, message, mask, maskStyle, numberOfLines, style, ref }: ToastViewProps) {
  const styles = useStyles(styleSheet);
  const { fontScale } = useWindowDimensions();
  return (
    <Overlay
      ref={ref}
      visible
      portal={false}
      modal={false}
      mask={mask}
      opacity={0.7}
      style={[styles.centre, maskStyle]}
    >
      <View
        accessible
        role="alert"
        aria-live="polite"
        style={[styles.container, icon ? styles.withIcon : styles.withText, style]}
      >
        {icon ? renderIcon(icon) : null}
        {message ? (
          <Text
            testID="toast-message"
            numberOfLines={Math.ceil(numberOfLines * fontScale)}
            style={[styles.message, icon ? styles.belowIcon : undefined]}
          >
            {message}
          </Text>
        ) : null}
      </View>
    </Overlay>
  );
}

function renderIcon(icon: ToastIcon) {
  if (isValidElement(icon)) return icon;
  const size = Number(ThemeManager.get('toast_icon_size'));
  if (icon === 'loading') return <ActivityIndicator size={size} color="#ffffff" />;
  return <Icon type={icon as string} size={size} color="#ffffff" />;
}
