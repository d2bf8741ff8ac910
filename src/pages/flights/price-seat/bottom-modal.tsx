/*
 * Slides a panel with the seat prices in and out at the bottom of the screen. The parent owns the
 * choice: a press is reported through `onSelect`, and the new `selectIndex` then decides which
 * cards remain and which one is open.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ScrollView } from '@/components/layout/scroll-view';
import { inert } from '@/kit/inert';
import { isNative } from '@/kit/platform';
import type { SeatMapSeat, SeatPriceTier } from '@/services/types/flight/seats';
import { bottomModalStyle as styles } from './bottom-modal-style';
import { CabinItem } from './cabin-item';

/**
 * Excludes the bottom inset. A card is 218 high and its tag rises 12 above it, so 13 remain free
 * at the top.
 */
export const PANEL_HEIGHT = 243;

interface BottomModalProps {
  visible: boolean;
  seatPrices: SeatPriceTier[];
  /** Index of the chosen price, or -1. */
  selectIndex: number;
  selectedSeatList: SeatMapSeat[];
  onSelect: (tier: SeatPriceTier) => void;
  onConfirm: () => void;
}

/**
 * The seat prices side by side, on a panel that slides up. If one is chosen, only its neighbours stay
 * visible.
 */
export function BottomModal({
  visible,
  seatPrices,
  selectIndex,
  selectedSeatList,
  onSelect,
  onConfirm,
}: BottomModalProps) {
  const { bottom } = useSafeAreaInsets();
  const height = PANEL_HEIGHT + bottom;
  // 0 means shown and 1 hidden. Starting at 1 keeps the panel off the screen at first, even if it
  // is to be visible right away.
  const [slide] = useState(() => new Animated.Value(1));

  useEffect(() => {
    // If `visible` changes midway, the cleanup stops the old animation and this one continues from
    // the position reached.
    const animation = Animated.timing(slide, {
      toValue: visible ? 0 : 1,
      delay: visible ? 100 : 0,
      duration: visible ? 500 : 600,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: isNative,
    });
    animation.start();
    return () => animation.stop();
  }, [slide, visible]);

  const translateY = slide.interpolate({ inputRange: [0, 1], outputRange: [0, height] });
  // The hidden panel stays mounted, so it has to be made inert. With `selectIndex` 2, the cards 1,
  // 2 and 3 remain. Their keys are positions in the full list, so a card keeps its state and can
  // animate its width when others disappear.
  return (
    <Animated.View
      {...inert(!visible)}
      pointerEvents={visible ? 'auto' : 'none'}
      style={[styles.panel, { height, paddingBottom: bottom, transform: [{ translateY }] }]}
    >
      <ScrollView horizontal contentContainerStyle={styles.cards}>
        {seatPrices.map((item, index) =>
          selectIndex < 0 || Math.abs(index - selectIndex) <= 1 ? (
            <CabinItem
              key={index}
              item={item}
              index={index}
              isSelected={index === selectIndex}
              onSelect={() => onSelect(item)}
              seatNum={selectedSeatList.length}
              onConfirm={onConfirm}
            />
          ) : null,
        )}
      </ScrollView>
    </Animated.View>
  );
}
