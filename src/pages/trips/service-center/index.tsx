/*
 * Shows the airline's services as icon tiles in a fixed sequence of groups, with a tab for each
 * group. Tabs and scroll position are kept in step in both directions: choosing a tab scrolls to
 * its group, and scrolling by hand selects the tab of the group at the top. Both rely on the group
 * positions that layout reports, so a tab given by the route is scrolled to only after a delay.
 * While an automatic scroll is under way, the selection is frozen until the target is reached or
 * the user touches the list.
 */
import { useEffect, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type ScrollView as Scroller,
  Text,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { text, useRouteParams } from '@/app/shell/route-params';
import { IconButton } from '@/components/icon/icon-button';
import { CommonImage } from '@/components/image/common-image';
import { ScrollView } from '@/components/layout/scroll-view';
import { Section } from '@/components/page/section';
import { FormattedMessage, type MessageDescriptor, useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { Tabs } from '@/kit/tabs/tabs';
import { NavigationService } from '@/platform/navigation';
import { usePersistFn } from '@/platform/use-persist-fn';
import { getServiceConfig } from '@/services/service-icons';
import type { ServiceIcon } from '@/services/types/service-icon';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle } from '@/utils/theme';
import { useOpenService } from './use-open-service';

/**
 * The order here is the order of tabs and groups, and the index links a tab to its measured
 * position. `type` is compared with the type of a service and with the `tab` route param; a
 * service of another type isn't shown.
 */
const GROUPS: { type: string; title: MessageDescriptor }[] = [
  { type: 'BOOK', title: { id: 'trips.services.book', defaultMessage: '预定' } },
  { type: 'BEFORE_DEPARTURE', title: { id: 'trips.services.before', defaultMessage: '出发前' } },
  { type: 'STROKE_VARIATION', title: { id: 'trips.services.changes', defaultMessage: '行程变化' } },
  { type: 'ARRIVE', title: { id: 'trips.services.arrival', defaultMessage: '到达' } },
  { type: 'MEMBER_SERVICE', title: { id: 'trips.services.member', defaultMessage: '会员服务' } },
];

export const params = { tab: text };

/** All services of the airline, grouped by stage of the trip. */
export default function ServiceCenter() {
  const { formatMessage } = useIntl();
  const title = formatMessage({ id: 'trips.services.title', defaultMessage: '服务中心' });
  // An empty reply still renders the tabs and headings, just without tiles.
  const services = useRecord(getServiceConfig, {}, { showsCached: true });
  return (
    <PageContainer
      trackTitle="服务中心"
      headerStyle={styles.header}
      leftContent={
        <>
          <IconButton
            icon="left"
            label={formatMessage({ id: 'common.modal.backBtn', defaultMessage: '返回' })}
            onPress={() => NavigationService.pop()}
            iconStyle={styles.back}
          />
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
        </>
      }
    >
      <RecordView record={services} empty={<Services services={[]} />}>
        {list => <Services services={list} />}
      </RecordView>
    </PageContainer>
  );
}

/** Browsers round the reported scroll positions. */
const isNear = (one: number, other: number) => Math.abs(one - other) < 2;

/**
 * Positions and offsets are kept in refs, since they change during scrolling and layout without
 * anything having to be drawn again. Only the selected tab and the viewport height are state.
 */
function Services({ services }: { services: ServiceIcon[] }) {
  const { formatMessage } = useIntl();
  const { tab } = useRouteParams(params);
  const [selected, setSelected] = useState(0);
  // Height of the visible area. It becomes the minimum height of the last group, which might
  // otherwise be too short to reach the top.
  const [height, setHeight] = useState(0);
  const scroller = useRef<Scroller>(null);
  /** The top of each group in the scrolled content. */
  const tops = useRef<number[]>([]);
  // Last reported scroll position, recorded during automatic scrolls too. It tells `show` whether
  // there is any distance left to scroll.
  const offset = useRef(0);
  /** Target of an automatic scroll. Groups that it passes aren't selected. */
  const scrollTarget = useRef<number>(undefined);

  function show(index: number) {
    setSelected(index);
    // A group that hasn't been measured yet counts as being at the top.
    const y = tops.current[index] ?? 0;
    // No target is set when the list is already there, because then no scroll event might arrive
    // to clear it, and the tabs would stop following. With an offset of 399 and a group at 400,
    // the difference of 1 counts as near.
    if (!isNear(y, offset.current)) scrollTarget.current = y;
    scroller.current?.scrollTo({ y, animated: true });
  }

  const showLater = usePersistFn(show);
  useEffect(() => {
    // An unknown `tab` gives -1 and falls back to the first group, while 'ARRIVE' gives 3. Without
    // a `tab`, nothing is selected or scrolled here.
    if (!tab) return;
    const index = Math.max(
      GROUPS.findIndex(({ type }) => type === tab),
      0,
    );
    // The tab is marked at once, so the first group doesn't appear selected during the wait for
    // the scroll.
    setSelected(index);
    // By then the groups are laid out.
    const timer = setTimeout(() => showLater(index), 300);
    // Leaving the page or getting another `tab` cancels the pending scroll.
    return () => clearTimeout(timer);
  }, [tab]);

  // Handles scroll events, both during the movement and at the end of momentum. The final event
  // matters because events are throttled to 300 ms and the last position could otherwise be
  // missed.
  function follow({ contentOffset: { y } }: NativeScrollEvent) {
    offset.current = y;
    if (scrollTarget.current !== undefined) {
      // Reaching the target ends the freeze, but this event still selects nothing; `show` has
      // already set the tab.
      if (isNear(y, scrollTarget.current)) scrollTarget.current = undefined;
      return;
    }
    // Finds the last group that starts at or above the current position. With tops of 0, 180 and
    // 420, a position of 419.4 gives index 2, since the extra 1 absorbs rounding.
    const index = tops.current.findLastIndex(top => top <= y + 1);
    // When the list is pulled beyond its top, y can be -30 and no group matches; the selection
    // then stays as it was.
    if (index >= 0) setSelected(index);
  }

  return (
    <>
      <Tabs
        tabs={GROUPS.map(group => ({ title: formatMessage(group.title) }))}
        page={selected}
        onChange={show}
        showActiveLine={false}
        tabsBarStyle={styles.clear}
        tabsBarWrapStyle={styles.clear}
        tabActiveTextStyle={styles.activeTab}
      />
      <ScrollView
        ref={scroller}
        scrollEventThrottle={300}
        onScroll={({ nativeEvent }) => follow(nativeEvent)}
        onMomentumScrollEnd={({ nativeEvent }) => follow(nativeEvent)}
        onTouchStart={() => {
          // A touch means that the user takes over, so the tabs follow the scroll again even if
          // the target was never reached.
          scrollTarget.current = undefined;
        }}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        style={styles.page}
      >
        {GROUPS.map(({ type, title }, index) => (
          <View
            key={type}
            onLayout={({ nativeEvent }) => {
              // Reported again whenever the layout moves the group, for example when more tiles
              // arrive above it.
              tops.current[index] = nativeEvent.layout.y;
            }}
            // Allows the last group to scroll to the top, too.
            style={[styles.group, index === GROUPS.length - 1 && { minHeight: height }]}
          >
            <FormattedMessage {...title} role="heading" style={styles.name} />
            <Icons services={services.filter(service => service.type === type)} />
          </View>
        ))}
      </ScrollView>
    </>
  );
}

function Icons({ services }: { services: ServiceIcon[] }) {
  const { width } = useWindowDimensions();
  // Four tiles fill a row on narrow screens. From a width of 768 they are fixed at 80, so more fit
  // in a row instead of each growing wide.
  const cell = { width: width >= 768 ? 80 : ('25%' as const) };
  return (
    <Section isFull>
      <View style={styles.icons}>
        {services.map(service => (
          <ServiceButton key={service.id} service={service} style={cell} />
        ))}
      </View>
    </Section>
  );
}

/**
 * `url` of the service is the address of its picture; the tap opens `redirectUrl`.
 */
interface ServiceButtonProps {
  service: ServiceIcon;
  style: ViewStyle;
}

function ServiceButton({ service: { name, url, redirectUrl }, style }: ServiceButtonProps) {
  // Each tile has its own throttle, so that after a wrong tap another tile opens at once.
  const open = useOpenService();
  return (
    <PressArea onPress={() => open(redirectUrl)} style={[styles.icon, style]}>
      <CommonImage source={{ uri: url }} style={styles.picture} />
      <Text numberOfLines={2} style={styles.label}>
        {name}
      </Text>
    </PressArea>
  );
}

const styles = createStyle({
  header: { backgroundColor: 'transparent' },
  back: { color: '$colorIconBase' },
  title: { text: 'figure' },
  clear: { backgroundColor: 'transparent' },
  activeTab: { color: '$primaryColor', fontWeight: '600' },
  page: { flex: 1 },
  group: { paddingHorizontal: 12, paddingBottom: 12 },
  name: { text: 'heading', marginVertical: 8, lineHeight: 22 },
  icons: { flexDirection: 'row', flexWrap: 'wrap', paddingVertical: 8 },
  icon: { alignItems: 'center', gap: 6, paddingHorizontal: 4, paddingVertical: 8 },
  picture: { width: 32, height: 32 },
  label: { text: 'small', lineHeight: 16, textAlign: 'center' },
});
