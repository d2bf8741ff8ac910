import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { DialogBox } from '../overlay/dialog-box';
import { Overlay, type OverlayHandle, type OverlayProps } from '../overlay/overlay';
import { useStyles } from '../theme/use-styles';
import { dialogStyleSheet } from './style';

export interface OpenProps extends Pick<OverlayProps, 'animation' | 'height' | 'allowGoBack'> {
  render?: () => ReactNode;
  openStyle?: StyleProp<ViewStyle>;
  maskStyle?: StyleProp<ViewStyle>;
  onMaskPress?: () => void;
  onBack?: () => void;
  ref?: Ref<OverlayHandle>;
}

/** A dialog with custom content. */
export function Open({ render, openStyle, maskStyle, onMaskPress, ...overlay }: OpenProps) {
  const styles = useStyles(dialogStyleSheet);
  return (
    <Overlay {...overlay} visible style={[styles.outer, maskStyle]} onPress={onMaskPress}>
      <DialogBox style={openStyle}>{render?.()}</DialogBox>
    </Overlay>
  );
}
