/*
 * Shows all tabs as chips in an overlay, directly below the bar and as wide as it. `TabsPanel`
 * supplies the overlay, and `Panel` measures the bar against its own full-size area to place the
 * box. A chosen chip takes the same `onSelect` path as a press in the bar.
 */
import { type RefObject, useLayoutEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Chips } from '../chips/chips';
import { DialogBox } from '../overlay/dialog-box';
import { Overlay } from '../overlay/overlay';
import type { styleSheet } from './style';
import type { TabRecord } from './tab-content';

interface TabsPanelProps {
  visible: boolean;
  below: RefObject<View | null>;
  tabs: TabRecord[];
  current: number;
  onSelect: (index: number) => void;
  onClose: () => void;
  sheet: typeof styleSheet;
}

/** Lists all tabs in an overlay. */
export function TabsPanel({ visible, onClose, ...props }: TabsPanelProps) {
  return (
    <Overlay visible={visible} mask={false} width="100%" onPress={onClose}>
      <Panel {...props} onClose={onClose} />
    </Overlay>
  );
}

function Panel({ below, tabs, current, onSelect, onClose, sheet }: Omit<TabsPanelProps, 'visible'>) {
  const area = useRef<View>(null);
  const [place, setPlace] = useState({ top: 0, left: 0, width: 0 });
  // A layout effect sets the place before the browser paints, so the box isn't seen at 0, 0.
  useLayoutEffect(() => {
    const bar = below.current?.getBoundingClientRect?.();
    const around = area.current?.getBoundingClientRect?.();
    // Converts window coordinates to those of the area. With the bar's bottom at 140 and the
    // area's top at 44, `top` is 96. If either can't be measured, the place stays as it was.
    if (bar && around)
      setPlace({ top: bar.bottom - around.top, left: bar.left - around.left, width: bar.width });
  }, [below]);

  return (
    <View ref={area} style={[StyleSheet.absoluteFill, { pointerEvents: 'box-none' }]}>
      <DialogBox style={[sheet.panel, place]}>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={sheet.panelContent}>
          {tabs.map((tab, index) => (
            <View key={index} style={sheet.chipWrap}>
              <Chips
                size="large"
                selected={index === current}
                style={index !== current && sheet.chip}
                textStyle={index !== current && sheet.chipText}
                onChange={() => {
                  onSelect(index);
                  // Closes even when `onSelect` ignores the index.
                  onClose();
                }}
              >
                {tab.title}
              </Chips>
            </View>
          ))}
        </ScrollView>
      </DialogBox>
    </View>
  );
}
