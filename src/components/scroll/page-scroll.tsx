import { createContext, type ReactNode, useContext, useEffect, useRef, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { refetchScreen } from '@/utils/hooks/use-refetch';
import { createStyle } from '@/utils/theme';
import { ScrollView } from '../layout/scroll-view';
import { RefreshControl } from '../list/refresh-control';
import { ScrollWatch } from './scroll-watch';

const ScrollContext = createContext<ScrollWatch | undefined>(undefined);

interface PageScrollProps {
  /** Enables pull-to-refresh. The records of the blocks are refetched, too. */
  onRefresh?: () => Promise<unknown>;
  contentStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * Scroll view for a page with many blocks. Blocks must not scroll by themselves: long ones wrap their parts in
 * `WhenNear`, which only renders near the visible area, and feeds end with a `FeedEnd`, which loads more.
 */
export function PageScroll({ onRefresh, contentStyle, children }: PageScrollProps) {
  const [watch] = useState(() => new ScrollWatch());
  const [refreshing, setRefreshing] = useState(false);
  const refresh = () => {
    setRefreshing(true);
    refetchScreen({ isPulled: true });
    onRefresh?.()
      .catch(() => {})
      .finally(() => setRefreshing(false));
  };
  return (
    <ScrollView
      style={styles.page}
      contentContainerStyle={styles.content}
      refreshControl={onRefresh && <RefreshControl refreshing={refreshing} onRefresh={refresh} />}
      onScroll={event => watch.follow(event.nativeEvent)}
      onContentSizeChange={() => watch.measureAll()}
      scrollEventThrottle={50}
    >
      <View ref={watch.content} style={[styles.content, contentStyle]}>
        <ScrollContext value={watch}>{children}</ScrollContext>
      </View>
    </ScrollView>
  );
}

/** Blocks render within this distance from the visible area, in screen heights: before and after the first scroll. */
const INITIAL_DISTANCE = 0.5;
const SCROLL_DISTANCE = 1.5;

interface WhenNearProps {
  /** Estimated height until the first render. */
  height: number;
  /** Renders immediately, without measuring the position: for the first blocks of a page. */
  isFirst?: boolean;
  /** Never unmounts after the first render: for children with state. */
  keepsMounted?: boolean;
  children: ReactNode;
}

/** Renders its children only while they are near the visible area. Otherwise keeps their height free. */
export function WhenNear({ height, isFirst = false, keepsMounted = false, children }: WhenNearProps) {
  const watch = useContext(ScrollContext);
  const view = useRef<View>(null);
  const [isNear, setIsNear] = useState(isFirst || !watch);
  const [room, setRoom] = useState(height);
  const isSettled = keepsMounted && isNear;
  useEffect(() => {
    if (isSettled) return;
    return watch?.watch(view, distance =>
      setIsNear(distance < (watch.isScrolled ? SCROLL_DISTANCE : INITIAL_DISTANCE)),
    );
  }, [watch, isSettled]);
  return (
    <View
      ref={view}
      collapsable={false}
      style={isNear ? null : { height: room }}
      onLayout={
        isSettled
          ? undefined
          : ({ nativeEvent }) => {
              if (isNear) setRoom(nativeEvent.layout.height);
            }
      }
    >
      {isNear ? children : null}
    </View>
  );
}

/** End of a feed. Calls `onReach` half a screen before it becomes visible. */
export function FeedEnd({ onReach, children }: { onReach: () => void; children?: ReactNode }) {
  const watch = useContext(ScrollContext);
  const view = useRef<View>(null);
  const reach = useRef(onReach);
  useEffect(() => {
    reach.current = onReach;
  });
  useEffect(
    () =>
      watch?.watch(view, distance => {
        if (distance === 0 || (watch.isScrolled && distance < 0.5)) reach.current();
      }),
    [watch],
  );
  return (
    <View ref={view} collapsable={false} style={styles.end}>
      {children}
    </View>
  );
}

const styles = createStyle({
  page: { flex: 1 },
  content: { flexGrow: 1 },
  end: { minHeight: 1 },
});
