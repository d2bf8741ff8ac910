/*
 * Opens a bubble next to an anchor element and places it once its size is known. A press on the
 * anchor opens the overlay, whose dialog box is first laid out invisibly. Its layout event runs
 * `settle`, which measures the anchor and the overlay area and stores the result of `place` in
 * `spot`. The next render uses `spot` for the position, the opacity and the arrow.
 */
import {
  Children,
  cloneElement,
  isValidElement,
  type ReactElement,
  type ReactNode,
  type Ref,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import {
  type LayoutChangeEvent,
  Pressable,
  ScrollView,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import { pressContainer } from '../inert';
import { DialogBox } from '../overlay/dialog-box';
import { Overlay, type OverlayProps } from '../overlay/overlay';
import { PressArea } from '../press-area';
import { type StyleOverrides, useStyles } from '../theme/use-styles';
import { useControllableState } from '../use-controllable-state';
import { type Placement, place } from './place';
import { PopoverItem } from './popover-item';
import { Shadow, type ShadowProps } from './shadow';
import { styleSheet } from './style';

export interface PopoverHandle {
  open(): void;
  /** Does nothing if `closable` is false. */
  close(): void;
}

interface PopoverProps extends Pick<OverlayProps, 'mask' | 'opacity' | 'animation'> {
  /** The anchor, which opens the popover. */
  children: ReactElement;
  /** Content, such as `Popover.Item` rows. */
  overlay: ReactNode;
  /**
   * The preferred side. `place` may choose the opposite one if space is short.
   */
  placement?: Placement;
  /** Closes the popover when its content is pressed. A press outside always closes it. */
  closable?: boolean;
  visible?: boolean;
  maskStyle?: StyleProp<ViewStyle>;
  /** Style of the popover. */
  overlayStyle?: StyleProp<ViewStyle>;
  isShadow?: boolean;
  /**
   * Used only with `isShadow`, which replaces the default `boxShadow` by a `Shadow` around the
   * content.
   */
  shadowProps?: ShadowProps;
  /** Height of the content, which scrolls if it is higher. */
  scrollHeight?: number;
  scrollViewStyle?: StyleProp<ViewStyle>;
  /** Style of the box around the anchor. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
  styles?: StyleOverrides<typeof styleSheet>;
  ref?: Ref<PopoverHandle>;
}

/** Shows content in a bubble next to the element that opens it. */
export function Popover({
  children,
  overlay,
  placement = 'bottom',
  closable = true,
  visible,
  mask = false,
  opacity,
  animation,
  maskStyle,
  overlayStyle,
  isShadow,
  shadowProps,
  scrollHeight,
  scrollViewStyle,
  style,
  testID,
  styles: overrides,
  ref,
}: PopoverProps) {
  const styles = useStyles(styleSheet, overrides);
  const [open, setOpen] = useControllableState(visible, visible ?? false);
  const anchor = useRef<View>(null);
  const area = useRef<View>(null);
  // Undefined until the first layout. It is kept after closing, so the next opening starts from
  // the last position until a new layout arrives.
  const [spot, setSpot] = useState<ReturnType<typeof place>>();
  // Shared by presses on the content, presses on an item and the handle's `close`. The mask and
  // the anchor call `setOpen` directly and so ignore `closable`.
  const closeByContent = () => closable && setOpen(false);
  useImperativeHandle(ref, () => ({ open: () => setOpen(true), close: closeByContent }));

  function settle(event: LayoutChangeEvent) {
    // Measures the last child instead of the press area, which can be larger than what it shows.
    // If there is no child element, the press area itself is measured.
    const target = (anchor.current?.lastElementChild ?? anchor.current)?.getBoundingClientRect?.();
    const around = area.current?.getBoundingClientRect?.();
    // Without both measurements there is no position, and a bubble that was never placed stays
    // invisible.
    if (!target || !around) return;
    const { x, y, width, height } = target;
    // Both rectangles have the same origin, but the bubble is positioned inside the overlay area.
    // With an anchor at y 400 and an area that starts at y 50, the anchor is at 350 within the
    // area.
    const anchorBox = { x: x - around.x, y: y - around.y, width, height };
    setSpot(place(placement, anchorBox, event.nativeEvent.layout, around));
  }

  // The arrow slides along the edge facing the anchor: horizontally for a bubble above or below,
  // vertically for one beside it.
  const vertical = spot?.side === 'top' || spot?.side === 'bottom';
  const content = (
    <>
      {spot ? (
        <View
          testID="popover-triangle"
          style={[
            styles.triangleStyle,
            styles[spot.side],
            vertical ? { left: spot.triangle } : { top: spot.triangle },
          ]}
        />
      ) : null}
      <ScrollView
        style={{ height: scrollHeight, flexGrow: 0, borderRadius: 4 }}
        contentContainerStyle={scrollViewStyle}
        keyboardShouldPersistTaps="handled"
        alwaysBounceVertical={false}
      >
        <Pressable {...pressContainer} onPress={closeByContent} style={{ cursor: 'auto' }}>
          {Children.map(overlay, (entry, index) =>
            isValidElement<{ onPress?: () => void; testID?: string }>(entry)
              ? cloneElement(entry, {
                  testID: `popover-item-${index}`,
                  // Replaces the entry's own `onPress`, so it has to call the original. Closing
                  // comes first, and with `closable` false only the original has an effect. The
                  // entry's `testID` is replaced too, by one with its index.
                  onPress() {
                    closeByContent();
                    entry.props.onPress?.();
                  },
                })
              : entry,
          )}
        </Pressable>
      </ScrollView>
    </>
  );

  return (
    <View style={style}>
      <PressArea
        ref={anchor}
        testID={testID}
        hitSlop={10}
        aria-expanded={open}
        onPress={() => setOpen(!open)}
      >
        {children}
      </PressArea>
      <Overlay
        visible={open}
        mask={mask}
        opacity={opacity}
        width="100%"
        animation={animation}
        animateRef={area}
        style={maskStyle}
        onPress={() => setOpen(false)}
      >
        <DialogBox
          testID="popover-overlay"
          onLayout={settle}
          style={[
            styles.bubble,
            !isShadow && { boxShadow: '0px 2px 12px rgba(0, 0, 0, 0.16)' },
            spot ? { top: spot.top, left: spot.left } : { opacity: 0 },
            overlayStyle,
          ]}
        >
          {isShadow ? (
            <Shadow cornerRadius={4} {...shadowProps}>
              {content}
            </Shadow>
          ) : (
            content
          )}
        </DialogBox>
      </Overlay>
    </View>
  );
}

// Lets callers write `Popover.Item` without a second import.
Popover.Item = PopoverItem;
