import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { PressArea } from '@/kit/press-area';
import { NavigationService, type PlainRouteName } from '@/platform/navigation';
import { createStyle } from '@/utils/theme';
import { Icon, type IconName } from '../icon/icon';

interface LinkItemProps {
  to?: PlainRouteName;
  /** By default navigates to `to`. */
  onPress?: () => void;
  icon?: IconName;
  iconColor?: string;
  iconSize?: number | 'md';
  /** Shows an arrow. */
  arrow?: boolean;
  /** Accessibility label. */
  label?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Icon that opens a screen: `<LinkItem icon="icon-shezhi" label="设置" to="UserSetting" />`. */
export function LinkItem({
  to,
  onPress,
  icon,
  iconColor = 'white',
  iconSize = 'md',
  arrow = false,
  label,
  style,
  children,
}: LinkItemProps) {
  const open = () => (to ? NavigationService.navigate(to) : undefined);
  return (
    <PressArea aria-label={label} onPress={onPress ?? open} style={[styles.item, style]}>
      {icon ? <Icon type={icon} size={iconSize} color={iconColor} /> : null}
      {children}
      {arrow ? <Icon type="right" size={iconSize} color={iconColor} /> : null}
    </PressArea>
  );
}

const styles = createStyle({
  item: { flexGrow: 1, alignItems: 'center', marginVertical: 15, paddingHorizontal: 5 },
});
