import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { PressArea } from '@/kit/press-area';
import { createStyle } from '@/utils/theme';
import { Icon, type IconName } from './icon';

interface IconButtonProps {
  icon: IconName;
  /** Accessibility label. */
  label: string;
  size?: number;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<TextStyle>;
}

/** Pressable icon with a large touch area. */
export function IconButton({ icon, label, size = 18, onPress, style, iconStyle }: IconButtonProps) {
  return (
    <PressArea aria-label={label} hitSlop={4} onPress={onPress} style={[styles.area, style]}>
      <Icon type={icon} size={size} style={iconStyle} />
    </PressArea>
  );
}

const styles = createStyle({
  area: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
});
