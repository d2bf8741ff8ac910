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
  /** Buttons that a swipe to the right uncovers. */
  left?: SwipeButton[];
  /** Buttons that a swipe to the left uncovers. */
  right?: SwipeButton[];
  buttonWidth?: number;
  /** Of the row itself; without it the row is as wide as the place it stands in. */
  contentWidth?: number;
  contentStyle?: StyleProp<ViewStyle>;
  /** A press on a button closes the row. */
  autoClose?: boolean;
  /** True keeps the row closed. */
  close?: boolean;
  /** The row can't be swiped. */
  disabled?: boolean;
  onOpen?: () => void;
  onClose?: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A row with buttons behind its edges: `<SwipeAction right={[{ text: '删除', onPress: remove }]}>…</SwipeAction>`. */
export function SwipeAction(props: SwipeActionProps) {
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
  const [start] = useState({ x: leftWidth, y: 0 });
  const isOpen = useRef(false);

  // A scroller doesn't tell its content how wide it is.
  useLayoutEffect(() => {
    const node = scroller.current as unknown as View | null;
    setPlace(node?.getBoundingClientRect?.().width);
    if (isWeb) scroller.current?.scrollTo({ ...start, animated: false });
  }, [start]);

  const shut = () => scroller.current?.scrollTo({ x: leftWidth });
  // Compared at each drawing, so that an owner can also refuse to open the row.
  useEffect(() => {
    if (close && isOpen.current) shut();
  });
  useEffect(() => {
    if (!isWeb || disabled) return;
    return watchScroller(scroller.current as unknown as HTMLElement, {
      vertical: false,
      pageSize: rightWidth || leftWidth,
    });
  }, [disabled, leftWidth, rightWidth]);

  function follow({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const way = nativeEvent.contentOffset.x - leftWidth;
    const open = way > 0 ? way > rightWidth / 2 : -way > leftWidth / 2;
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
