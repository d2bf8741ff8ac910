import { Children, type ReactNode, useState } from 'react';
import {
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { Page } from '../pager/page';
import { Pager } from '../pager/pager';
import { type StyleOverrides, useStyles } from '../theme/use-styles';
import { useControllableState } from '../use-controllable-state';
import { styleSheet } from './style';
import type { TabRecord } from './tab-content';
import { TabsBar, type TabsBarProps } from './tabs-bar';

interface TabsProps<Tab extends TabRecord>
  extends Omit<TabsBarProps<Tab>, 'tabs' | 'code' | 'hasImages' | 'current' | 'onSelect' | 'sheet'> {
  /** "segmentation" shows at most five tabs. */
  type?: 'tabs' | 'image' | 'segmentation';
  tabs?: Tab[] | null;
  /** Initial tab. Selects another tab when it changes. */
  initialPage?: number;
  /** Makes the tabs controlled. */
  page?: number;
  /** "vertical" shows the tabs at the left. Only for the type "tabs". */
  direction?: 'horizontal' | 'vertical';
  /** Lets the user swipe between pages. */
  swipeable?: boolean;
  /** Called when the user selects another tab. */
  onChange?: (index: number, tab: Tab) => void;
  /** Props of the pager, if `swipeable`. */
  contentScrollViewProps?: ScrollViewProps;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<typeof styleSheet>;
  /** One page for each tab. Optional. */
  children?: ReactNode;
}

/** `<Tabs tabs={[{ title: '机票' }, { title: '商城' }]} onChange={setIndex} />` */
export function Tabs<Tab extends TabRecord>({
  type = 'tabs',
  tabs: given,
  initialPage = 0,
  page,
  direction,
  height = 200,
  swipeable = false,
  onChange,
  contentScrollViewProps,
  style,
  styles: overrides,
  children,
  ...bar
}: TabsProps<Tab>) {
  const sheet = useStyles(styleSheet, overrides);
  const vertical = type === 'tabs' && direction === 'vertical';
  const tabs = (given ?? []).slice(0, type === 'segmentation' ? 5 : undefined);
  const exists = (index: number) => index >= 0 && index < tabs.length;

  const [chosen, setChosen] = useControllableState(initialPage, initialPage);
  if (page !== undefined && page !== chosen && exists(page)) setChosen(page);
  const current = exists(chosen) ? chosen : 0;
  function select(index: number) {
    const tab = tabs[index];
    if (!tab || index === current) return;
    setChosen(index);
    onChange?.(index, tab);
  }

  const pages = Children.toArray(children).slice(0, tabs.length);
  const [width, setWidth] = useState(useWindowDimensions().width);

  return (
    <View
      onLayout={event => setWidth(event.nativeEvent.layout.width)}
      style={[{ flexDirection: vertical ? 'row' : 'column' }, style]}
    >
      <TabsBar
        {...bar}
        tabs={tabs}
        code={vertical ? 'v' : type === 'segmentation' ? 's' : 'h'}
        hasImages={type === 'image'}
        height={height}
        current={current}
        onSelect={select}
        sheet={sheet}
      />
      {pages.length > 0 && swipeable ? (
        <Pager
          {...contentScrollViewProps}
          vertical={vertical}
          pageSize={vertical ? height : width}
          page={current}
          onRest={select}
          isHidden={index => index !== current}
          style={vertical && { height }}
        >
          {pages}
        </Pager>
      ) : null}
      {pages.length > 0 && !swipeable ? (
        <View style={[styles.shown, vertical && { height }]}>
          {pages.map((content, index) => (
            <Page
              key={index}
              hidden={index !== current}
              style={index === current ? styles.shown : styles.hidden}
            >
              {content}
            </Page>
          ))}
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  shown: { flexGrow: 1, flexShrink: 1 },
  // Hidden pages keep their size, so that their lists keep the scroll position.
  hidden: { ...StyleSheet.absoluteFill, opacity: 0, overflow: 'hidden', pointerEvents: 'none' },
});
