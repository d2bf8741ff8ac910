/*
 * Renders a tab bar without state of its own: the parent passes the selected key and learns of
 * presses through onSelect. The pane above the bar holds the screen of the item with that key. A
 * change of tab therefore unmounts the old screen, along with its state.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { Icon, type IconName } from '@/components/icon/icon';
import type { MessageDescriptor } from '@/i18n/intl';
import { useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { createStyle, themes } from '@/utils/theme';

/**
 * `Key` links the items, the selection and the callback, so a parent can pass its state setter as
 * onSelect without a cast.
 */
interface ShopTabBarProps<Key extends string> {
  items: {
    key: Key;
    title: MessageDescriptor;
    icon: IconName;
    selectedIcon: IconName;
    /** Only rendered while the tab is selected. */
    screen: ReactNode;
  }[];
  /**
   * If no item has this key, the pane stays empty and no tab is highlighted.
   */
  selected: Key;
  onSelect: (key: Key) => void;
}

/** Shows the selected tab's content above the tab bar of a shop. */
export function ShopTabBar<Key extends string>({ items, selected, onSelect }: ShopTabBarProps<Key>) {
  const { formatMessage } = useIntl();
  return (
    <>
      {/* The key resets the scroll position: several panes have the same components. */}
      <View key={selected} style={styles.pane}>
        {items.find(({ key }) => key === selected)?.screen}
      </View>
      <View role="tablist" style={styles.tabs}>
        {items.map(({ key, title, icon, selectedIcon }) => {
          // Decides the icon, the colours and aria-selected together, so that what is seen matches
          // what a screen reader says.
          const isSelected = key === selected;
          return (
            <PressArea
              key={key}
              role="tab"
              aria-selected={isSelected}
              onPress={() => onSelect(key)}
              style={styles.tab}
            >
              <Icon
                type={isSelected ? selectedIcon : icon}
                size={22}
                color={isSelected ? themes.$primaryColor : themes.$colorBtnText}
              />
              <Text style={[styles.title, isSelected && styles.selected]}>{formatMessage(title)}</Text>
            </PressArea>
          );
        })}
      </View>
    </>
  );
}

/**
 * The pane takes the height that the bar leaves, and the tabs share the width equally.
 */
const styles = createStyle({
  pane: { flex: 1 },
  tabs: {
    flexDirection: 'row',
    minHeight: 50,
    borderTopWidth: 0.5,
    borderColor: '#F3F3F5',
    backgroundColor: '$white',
  },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 2 },
  title: { text: 'tiny', fontSize: 10, lineHeight: 12 },
  selected: { color: '$primaryColor' },
});
