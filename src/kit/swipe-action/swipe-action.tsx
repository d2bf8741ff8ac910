/*
 * Lays out the left buttons, the content and the right buttons side by side in a horizontal scroll
 * view, so that a swipe is plain scrolling. The closed position is the offset `leftWidth`, at
 * which the left buttons lie outside the visible part. Scroll events decide whether the row is
 * open: `follow` derives it from the offset, keeps it in a ref and reports changes to the parent.
 * Closing from code therefore only scrolls, and the state follows from the events of that
 * movement.
 */
import { isValidElement, type ReactNode, useEffect, useLayoutEffect, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { watchScroller } from '../pager/browser-scroller';
import { isWeb } from '../platform';
import { PressArea } from '../press-area';

export interface SwipeButton {
  text?: ReactNode;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

interface SwipeActionProps {
  /** Buttons revealed by a swipe to the right. */
  left?: SwipeButton[];
  /** Buttons revealed by a swipe to the left. */
  right?: SwipeButton[];
  buttonWidth?: number;
  /** Width of the row, by default that of its parent. */
  contentWidth?: number;
  contentStyle?: StyleProp<ViewStyle>;
  /** Closes the row when a button is pressed. */
  autoClose?: boolean;
  /** Closes the row and keeps it closed. */
  close?: boolean;
  /** Disables swiping. */
  disabled?: boolean;
  onOpen?: () => void;
  onClose?: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A row with hidden buttons at its sides: `<SwipeAction right={[{ text: '删除', onPress: remove }]}>…</SwipeAction>`. */
export function SwipeAction(props: SwipeActionProps) {
  // Only missing lists give a plain view; an empty array still gives a scrolling row. The hooks
  // are in `SwipeRow` because they mustn't come after a conditional return.
  if (!props.left && !props.right) return <View style={props.style}>{props.children}</View>;
  return <SwipeRow {...props} />;
}

function SwipeRow({
  left = [],
  right = [],
  buttonWidth = 72,
  contentWidth,
  contentStyle,
  autoClose = false,
  close = false,
  disabled = false,
  onOpen,
  onClose,
  style,
  children,
}: SwipeActionProps) {
  const scroller = useRef<ScrollView>(null);
  const [place, setPlace] = useState<number>();
  const width = contentWidth ?? place;
  const leftWidth = left.length * buttonWidth;
  const rightWidth = right.length * buttonWidth;
  // Kept from the first render. A new object for each render would rerun the layout effect below,
  // which could move an open row back to its start.
  const [start] = useState({ x: leftWidth, y: 0 });
  const isOpen = useRef(false);

  // The content of a horizontal scroll view doesn't get its width.
  useLayoutEffect(() => {
    const node = scroller.current as unknown as View | null;
    // Without `getBoundingClientRect` this sets undefined, and the content is '100%' wide until
    // `onLayout` reports a width.
    setPlace(node?.getBoundingClientRect?.().width);
    if (isWeb) scroller.current?.scrollTo({ ...start, animated: false });
  }, [start]);

  // Leaves `isOpen` alone: `follow` resets it and calls `onClose` once the offset has come back
  // far enough.
  const shut = () => scroller.current?.scrollTo({ x: leftWidth });
  // Runs after each render, so that the parent can also prevent opening.
  useEffect(() => {
    if (close && isOpen.current) shut();
  });
  useEffect(() => {
    if (!isWeb || disabled) return;
    // The page size is the width of the right buttons, or of the left ones if there are none at
    // the right. The returned value becomes the cleanup of the effect.
    return watchScroller(scroller.current as unknown as HTMLElement, {
      vertical: false,
      pageSize: rightWidth || leftWidth,
    });
  }, [disabled, leftWidth, rightWidth]);

  function follow({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const way = nativeEvent.contentOffset.x - leftWidth;
    // Example with two left buttons of 72: the row is closed at 144 and opens when more than 72 of
    // them shows. At x = 60, `way` is -84, and 84 > 72 means open. At `way` 0 both comparisons
    // give false, even for a side without buttons.
    const open = way > 0 ? way > rightWidth / 2 : -way > leftWidth / 2;
    // Scroll events keep coming during a swipe; the parent hears only of changes.
    if (open === isOpen.current) return;
    isOpen.current = open;
    if (open) onOpen?.();
    else onClose?.();
  }

  const buttons = (list: SwipeButton[]) =>
    list.map(({ text, onPress, style: look, textStyle }, index) => (
      <PressArea
        key={index}
        onPress={() => {
          if (autoClose) shut();
          onPress?.();
        }}
        style={[styles.button, { width: buttonWidth }, look]}
      >
        {isValidElement(text) ? text : <Text style={[styles.text, textStyle]}>{text}</Text>}
      </PressArea>
    ));

  return (
    <ScrollView
      ref={scroller}
      horizontal
      keyboardShouldPersistTaps="handled"
      scrollEnabled={!disabled}
      contentOffset={start}
      snapToOffsets={[0, leftWidth, leftWidth + rightWidth]}
      decelerationRate="fast"
      disableIntervalMomentum
      showsHorizontalScrollIndicator={false}
      overScrollMode="never"
      bounces={false}
      scrollEventThrottle={16}
      onScroll={follow}
      onLayout={event => setPlace(event.nativeEvent.layout.width)}
      style={[styles.row, inBrowser.row, style]}
    >
      <View style={[styles.buttons, inBrowser.start]}>{buttons(left)}</View>
      <View style={[{ width: width ?? '100%' }, inBrowser.start, contentStyle]}>{children}</View>
      <View style={[styles.buttons, inBrowser.end]}>{buttons(right)}</View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 0 },
  buttons: { flexDirection: 'row' },
  button: { alignItems: 'center', justifyContent: 'center' },
  text: { color: '#999999', textAlign: 'center' },
});

const inBrowser = StyleSheet.create(
  isWeb
    ? ({
        row: { scrollSnapType: 'x mandatory' },
        start: { scrollSnapAlign: 'start' },
        end: { scrollSnapAlign: 'end' },
      } as Record<'row' | 'start' | 'end', ViewStyle>)
    : { row: {}, start: {}, end: {} },
);
