import { type ReactNode, type RefObject, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { DialogBox } from '@/kit/overlay/dialog-box';
import { Overlay } from '@/kit/overlay/overlay';
import { createStyle } from '@/utils/theme';

interface DropDownProps {
  visible: boolean;
  closeFunc: () => void;
  /** Bar above the panel. */
  containerRef: RefObject<View | null>;
  contentStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Panel that opens below a bar and covers the rest of the page. A press outside closes it. */
export function DropDown({ visible, closeFunc, containerRef, contentStyle, children }: DropDownProps) {
  const [top, setTop] = useState(0);
  return (
    <Overlay visible={visible} animation="fadeIn" duration={200} onPress={closeFunc} style={styles.layer}>
      <View
        // Measured on opening, because the bar may have moved since its layout.
        onLayout={() =>
          containerRef.current?.measure((_x, _y, _w, height, _pageX, pageY) => setTop(pageY + height))
        }
        style={{ height: top }}
      />
      <View style={styles.mask}>
        <DialogBox style={[styles.panel, contentStyle]}>{children}</DialogBox>
      </View>
    </Overlay>
  );
}

const styles = createStyle({
  layer: { backgroundColor: 'transparent' },
  mask: { flex: 1, backgroundColor: '$shade' },
  panel: {
    borderBottomLeftRadius: '$radius_common',
    borderBottomRightRadius: '$radius_common',
    backgroundColor: '$white',
    overflow: 'hidden',
  },
});
