/*
 * Draws the row or column of tabs and, for long lists, a button that opens a panel with all of
 * them. The bar doesn't own the selection: a press goes to `onSelect`, and the new tab appears
 * when the parent passes another `current`. Tabs and scroll view report their layouts to
 * `useCentring`, which works on the same scroller ref. The bar itself only remembers whether the
 * panel is open.
 */
import { Fragment, type ReactNode, useEffect, useRef, useState } from 'react';
import {
  type LayoutChangeEvent,
  ScrollView,
  type ScrollViewProps,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import { Icon } from '../icon/icon';
import { useWords } from '../locale/use-words';
import { watchScroller } from '../pager/browser-scroller';
import { isWeb } from '../platform';
import { PressArea } from '../press-area';
import type { styleSheet } from './style';
import { TabContent, type TabLook, type TabRecord } from './tab-content';
import { TabsPanel } from './tabs-panel';
import { useCentring } from './use-centring';

interface DrawnTab<Tab> {
  tab: Tab;
  /**
   * Index of this tab, while `current` is that of the selected one; they are equal for the active
   * tab.
   */
  page: number;
  current: number;
  onPress: () => void;
  /** Pass it to the tab, so that the bar can centre it. */
  onLayout: (event: LayoutChangeEvent) => void;
}

export interface TabsBarProps<Tab extends TabRecord> extends TabLook {
  tabs: Tab[];
  code: 'h' | 'v' | 's';
  hasImages: boolean;
  current: number;
  onSelect: (index: number) => void;
  sheet: typeof styleSheet;

  /** Height of a vertical bar and its pages. */
  height?: number;
  underline?: boolean;
  /** Keeps the current tab centred in a scrolling bar. */
  isCenter?: boolean;
  /** Animates the scrolling. */
  hasAnimated?: boolean;
  renderTab?: (tab: DrawnTab<Tab>) => ReactNode;
  tabBarScrollViewProps?: ScrollViewProps;
  tabsBarWrapStyle?: StyleProp<ViewStyle>;
  tabsBarStyle?: StyleProp<ViewStyle>;
  tabStyle?: StyleProp<ViewStyle>;
}

/** With more tabs the bar scrolls. With more than `MAX_TABS_WITHOUT_PANEL` it also has a panel with all tabs. */
const MAX_FIXED_TABS = 5;
const MAX_TABS_WITHOUT_PANEL = 10;

export function TabsBar<Tab extends TabRecord>({
  tabs,
  code,
  hasImages,
  current,
  onSelect,
  sheet,
  height,
  underline = false,
  isCenter = true,
  hasAnimated = false,
  renderTab,
  tabBarScrollViewProps,
  tabsBarWrapStyle,
  tabsBarStyle,
  tabStyle,
  ...look
}: TabsBarProps<Tab>) {
  const word = useWords();
  const [panelOpen, setPanelOpen] = useState(false);
  const vertical = code === 'v';
  // Five tabs share the width of the bar, and a sixth makes it scroll. Vertical bars don't get
  // these styles, however many tabs they have.
  const scrolls = !vertical && tabs.length > MAX_FIXED_TABS;
  // Only text tabs in a horizontal bar get the panel, from the eleventh tab on. Its button covers
  // the right end of the bar, hence the padding of 44 below.
  const hasPanel = code === 'h' && !hasImages && tabs.length > MAX_TABS_WITHOUT_PANEL;

  // The panel measures this view to find its own place. `collapsable={false}` below keeps the view
  // in the native tree, where it can be measured.
  const box = useRef<View>(null);
  const scroller = useRef<ScrollView>(null);
  const { centreTab, layOutBar, layOutTab } = useCentring(scroller, {
    vertical,
    current,
    isCenter,
    hasAnimated,
  });
  useEffect(() => {
    // The returned value is the cleanup, so a change of direction ends the old watcher before a
    // new one starts.
    if (isWeb) return watchScroller(scroller.current as unknown as HTMLElement, { vertical });
  }, [vertical]);

  function draw(tab: Tab, index: number) {
    const active = index === current;
    const onPress = () => {
      // A press on the active tab changes no `current`, so centring is asked for directly.
      // `onSelect` is called in this case too, and `Tabs` ignores it.
      if (active) centreTab();
      onSelect(index);
    };
    const onLayout = (event: LayoutChangeEvent) => layOutTab(index, event);
    // A custom tab replaces the whole pressable area. It must use the `onPress` it gets, or it
    // can't be selected. The fragment supplies the key.
    if (renderTab)
      return <Fragment key={index}>{renderTab({ tab, page: index, current, onPress, onLayout })}</Fragment>;

    // In the style array below, the first tab drops its left border, which for segments is the
    // divider between neighbours. This comes after `tabStyle`, so a caller can't bring that border
    // back.
    return (
      <PressArea
        key={index}
        role="tab"
        aria-selected={active}
        testID="tabs-touchable"
        onPress={onPress}
        onLayout={onLayout}
        style={({ pressed }) => [
          sheet[`${code}_tabContainer`],
          hasImages && sheet.imageTab,
          scrolls && (hasImages ? sheet.moreImageTab : sheet.moreTab),
          tabStyle,
          active && sheet[`${code}_activeTabContainer`],
          index === 0 && { borderLeftWidth: 0 },
          pressed && sheet.pressed,
        ]}
      >
        <TabContent tab={tab} active={active} code={code} hasImages={hasImages} sheet={sheet} {...look} />
      </PressArea>
    );
  }

  // The caller's scroll view props are spread before the ref, `onLayout` and `style`, so they can
  // change the indicators but not disconnect centring or replace the bar's own styles.
  // `tabsBarWrapStyle` is the way to restyle the scroll view.
  return (
    <View ref={box} collapsable={false}>
      <ScrollView
        showsHorizontalScrollIndicator={false}
        showsVerticalScrollIndicator={false}
        nestedScrollEnabled
        keyboardShouldPersistTaps="handled"
        {...tabBarScrollViewProps}
        ref={scroller}
        testID="tabs-wrapper"
        horizontal={!vertical}
        onLayout={layOutBar}
        style={[
          sheet[`${code}_tabBarContainer`],
          vertical && { height },
          tabsBarWrapStyle,
          underline && sheet.underline,
        ]}
        // Without a definite width, phones make segments with longer titles wider.
        contentContainerStyle={!vertical && { flexGrow: 1, width: code === 's' ? '100%' : undefined }}
      >
        <View
          role="tablist"
          testID="tabs-container"
          style={[
            sheet[`${code}_tabBarContentContainer`],
            scrolls && sheet.moreTabs,
            hasPanel && { paddingRight: 44 },
            tabsBarStyle,
          ]}
        >
          {tabs.map(draw)}
        </View>
      </ScrollView>
      {hasPanel ? (
        <PressArea
          aria-label={word(panelOpen ? 'collapse' : 'expand')}
          aria-expanded={panelOpen}
          onPress={() => setPanelOpen(!panelOpen)}
          style={sheet.expand}
        >
          <Icon name={panelOpen ? 'up' : 'down'} size={20} color="#6E6E6E" />
        </PressArea>
      ) : null}
      <TabsPanel
        visible={panelOpen}
        below={box}
        tabs={tabs}
        current={current}
        onSelect={onSelect}
        onClose={() => setPanelOpen(false)}
        sheet={sheet}
      />
    </View>
  );
}
