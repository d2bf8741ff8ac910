/*
 * Draws a box whose shadow is described by one set of props and translated into what the platform
 * supports: shadow properties by default, `elevation` on Android and `boxShadow` on the web.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { isAndroid, isWeb } from '../platform';

export interface ShadowProps {
  elevation?: number;
  hOffset?: number;
  vOffset?: number;
  opacity?: number;
  cornerRadius?: number;
  backgroundColor?: string;
  shadowColor?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A box with a shadow. */
export function Shadow({
  elevation = 4,
  hOffset = 0,
  vOffset = 3,
  opacity = 0.12,
  cornerRadius = 0,
  backgroundColor = '#ffffff',
  shadowColor = '#000000',
  style,
  children,
}: ShadowProps) {
  let shadow: ViewStyle = {
    shadowColor,
    shadowOpacity: opacity,
    shadowRadius: elevation,
    shadowOffset: { width: hOffset, height: vOffset },
  };
  // Replaces the whole object, so the colour, opacity and offsets have no effect on Android.
  if (isAndroid) shadow = { elevation };
  if (isWeb) {
    // CSS needs the opacity within the colour. The defaults give `color-mix(in srgb, #000000 12%,
    // transparent)`.
    const color = `color-mix(in srgb, ${shadowColor} ${opacity * 100}%, transparent)`;
    shadow = { boxShadow: `${hOffset}px ${vOffset}px ${elevation}px ${color}` };
  }
  return (
    <View testID="shadow" style={[{ borderRadius: cornerRadius, backgroundColor }, shadow, style]}>
      {children}
    </View>
  );
}
