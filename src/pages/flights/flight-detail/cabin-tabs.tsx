import { Text, View } from 'react-native';
import { PressArea } from '@/kit/press-area';
import { createStyle } from '@/utils/theme';

/** Longer names don't fit into a third of a small screen. */
const LONG_NAME = 12;

interface CabinTabsProps<Value extends string> {
  tabs: { label?: string; value: Value }[];
  selected?: Value;
  /** Not called for the selected tab. */
  onSelect: (value: Value) => void;
}

export function CabinTabs<Value extends string>({ tabs, selected, onSelect }: CabinTabsProps<Value>) {
  return (
    <View role="tablist" style={styles.tabs}>
      {tabs.map(({ label, value }) => {
        const isSelected = value === selected;
        return (
          <PressArea
            key={value}
            role="tab"
            aria-selected={isSelected}
            onPress={() => !isSelected && onSelect(value)}
            style={({ pressed }) => [styles.tab, pressed && !isSelected && styles.pressed]}
          >
            <Text
              numberOfLines={2}
              style={[
                styles.label,
                label && label.length > LONG_NAME && styles.long,
                isSelected && styles.selected,
              ]}
            >
              {label}
            </Text>
            {isSelected ? <View style={styles.bar} /> : null}
          </PressArea>
        );
      })}
    </View>
  );
}

const styles = createStyle({
  tabs: { flexDirection: 'row', height: 56, backgroundColor: '$white' },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 4 },
  label: { text: 'body', lineHeight: 18, color: '$colorTextNote', textAlign: 'center' },
  long: { size: 'small' },
  selected: { fontWeight: '600', color: '$primaryColor' },
  bar: {
    position: 'absolute',
    bottom: 0,
    width: 80,
    maxWidth: '100%',
    height: 3,
    borderRadius: 2,
    backgroundColor: '$primaryColor',
  },
  pressed: { opacity: 0.6 },
});
