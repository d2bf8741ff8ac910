import { createContext, type ReactNode, useContext, useEffect, useRef, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { refetchScreen } from '@/utils/hooks/use-renewal';
import { createStyle } from '@/utils/theme';
import { ScrollView } from '../layout/scroll-view';
import { RefreshControl } from '../list/refresh-control';
import { ScrollWatch } from './scroll-watch';

const ScrollContext = createContext<ScrollWatch | undefined>(undefined);

interface PageScrollProps {
  /** Offers to pull the page down, and loads it anew. What its blocks have asked for is asked for again, too. */
  onRefresh?: () => Promise<unknown>;
  contentStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * A page of many blocks that scrolls as one. None of them scrolls by itself: a long one puts its parts into
 * `WhenNear`, which draws only what is near the reader, and a feed ends in `FeedEnd`, which asks for more.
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

/** How far ahead of the reader blocks are drawn, in screens: on arrival, and while they scroll. */
const DRAWN_AT_FIRST = 0.5;
const DRAWN_AHEAD = 1.5;

interface WhenNearProps {
  /** What the block takes until it is drawn for the first time. */
  height: number;
  /** Drawn at once, before its place is known: for the first blocks of a page. */
  isFirst?: boolean;
  /** Stays once it has been drawn: for what keeps a state of its own. */
  stays?: boolean;
  children: ReactNode;
}

/** A part of a long page that is drawn while the reader is near it, and keeps its room while not. */
export function WhenNear({ height, isFirst = false, stays = false, children }: WhenNearProps) {
  const watch = useContext(ScrollContext);
  const view = useRef<View>(null);
  const [isNear, setIsNear] = useState(isFirst || !watch);
  const [room, setRoom] = useState(height);
  const isSettled = stays && isNear;
  useEffect(() => {
    if (isSettled) return;
    return watch?.watch(view, distance =>
      setIsNear(distance < (watch.isScrolled ? DRAWN_AHEAD : DRAWN_AT_FIRST)),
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

/** The end of a feed. It asks for more half a screen before people get there. */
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
