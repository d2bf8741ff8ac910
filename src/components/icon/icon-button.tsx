import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { PressArea } from '@/kit/press-area';
import { createStyle } from '@/utils/theme';
import { Icon, type IconName } from './icon';

interface IconButtonProps {
  icon: IconName;
  /** What screen readers say. */
  label: string;
  size?: number;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<TextStyle>;
}

/** An icon to press, with room for a finger around it. */
export function IconButton({ icon, label, size = 18, onPress, style, iconStyle }: IconButtonProps) {
  return (
    <PressArea aria-label={label} reach={4} onPress={onPress} style={[styles.area, style]}>
      <Icon type={icon} size={size} style={iconStyle} />
    </PressArea>
  );
}

const styles = createStyle({
  area: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
});
