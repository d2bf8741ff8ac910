import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { DialogBox } from '../overlay/dialog-box';
import { Overlay, type OverlayProps } from '../overlay/overlay';
import { type StyleOverrides, useStyles } from '../theme/use-styles';
import { styleSheet } from './style';

interface DrawerProps {
  visible?: boolean;
  position?: 'left' | 'right';
  sidebar?: ReactNode;
  sidebarStyle?: StyleProp<ViewStyle>;
  /** Opacity of the mask. */
  opacity?: number;
  /** Called when the user presses the mask. The drawer stays open until `visible` is false. */
  onClose: (visible: false) => void;
  maskStyle?: StyleProp<ViewStyle>;
  animation?: OverlayProps['animation'];
  styles?: StyleOverrides<typeof styleSheet>;
  children?: ReactNode;
}

/** A panel that slides in from the side, above the screen. */
export function Drawer({
  visible = false,
  position = 'left',
  sidebar,
  sidebarStyle,
  opacity = 0.4,
  onClose,
  maskStyle,
  animation = position === 'right' ? 'fadeInRight' : 'fadeInLeft',
  styles: overrides,
  children,
}: DrawerProps) {
  const styles = useStyles(styleSheet, overrides);
  return (
    <>
      {children}
      <Overlay
        testID="drawer-overlay"
        visible={visible}
        opacity={opacity}
        width="100%"
        animation={animation}
        style={[{ flexDirection: 'row' }, maskStyle]}
        onPress={() => onClose(false)}
      >
        <DialogBox
          testID="drawer-sidebarStyle"
          style={[styles.sidebar, position === 'right' && styles.right, sidebarStyle]}
        >
          {sidebar}
        </DialogBox>
      </Overlay>
    </>
  );
}
