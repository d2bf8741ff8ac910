import type { ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { withFixedHeight } from '../fixed-height';
import { Icon } from '../icon/icon';
import { type StyleOverrides, useStyles } from '../theme/use-styles';
import { styleSheet } from './style';

interface TagProps {
  type?: 'normal' | 'capsule' | 'subscript' | 'banner';
  viewStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** Size of the corner icon behind a "subscript" tag. */
  subscriptSize?: number;
  styles?: StyleOverrides<typeof styleSheet>;
  children?: ReactNode;
}

/** A short label: `<Tag type="capsule">直飞</Tag>`. */
export function Tag({
  type = 'normal',
  viewStyle,
  textStyle,
  subscriptSize = 40,
  styles: overrides,
  children,
}: TagProps) {
  const styles = useStyles(styleSheet, overrides);
  const isSubscript = type === 'subscript';
  return (
    <View style={[styles[`${type}Wrapper`], withFixedHeight(viewStyle)]}>
      {isSubscript ? <Icon name="jiaobiao" color="#cc342c" size={subscriptSize} /> : null}
      <Text allowFontScaling={!isSubscript} style={[styles[`${type}Text`], textStyle]}>
        {children}
      </Text>
    </View>
  );
}
