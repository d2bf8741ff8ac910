import { Text, View } from 'react-native';
import { PressArea } from '@/kit/press-area';
import { createStyle } from '@/utils/theme';

interface PanelTabsProps<Value> {
  tabs: [value: Value, title: string][];
  value: Value;
  onChange: (value: Value) => void;
}

/** Tabs at the top of a search panel. */
export const PanelTabs = <Value extends string>({ tabs, value, onChange }: PanelTabsProps<Value>) => (
  <View role="tablist" style={styles.tabs}>
    {tabs.map(([tab, title]) => {
      const isActive = tab === value;
      return (
        <PressArea
          key={tab}
          role="tab"
          aria-selected={isActive}
          onPress={() => onChange(tab)}
          style={[styles.tab, isActive && styles.activeTab]}
        >
          <Text style={[styles.title, isActive && styles.activeTitle]}>{title}</Text>
          {isActive ? <View style={styles.line} /> : null}
        </PressArea>
      );
    })}
  </View>
);

const styles = createStyle({
  tabs: {
    flexDirection: 'row',
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: '$tabBarBackground',
  },
  tab: { flex: 1, height: 48, alignItems: 'center', justifyContent: 'center' },
  activeTab: { borderTopLeftRadius: 12, borderTopRightRadius: 12, backgroundColor: '$white' },
  title: { text: 'large', color: '$colorBtnText' },
  activeTitle: { color: '$primaryColor', fontWeight: '600' },
  line: {
    position: 'absolute',
    bottom: 4,
    width: 20,
    height: 3,
    borderRadius: 2,
    backgroundColor: '$primaryColor',
  },
});
