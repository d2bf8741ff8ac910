import { Text, View } from 'react-native';
import { useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import type { TripType } from '@/services/types/flight/search';
import { createStyle } from '@/utils/theme';

interface TripTabsProps {
  value: TripType;
  onChange: (value: TripType) => void;
}

export function TripTabs({ value, onChange }: TripTabsProps) {
  const { formatMessage } = useIntl();
  const tabs: [TripType, string][] = [
    ['OW', formatMessage({ id: 'flights.search.oneWay', defaultMessage: '单程' })],
    ['RT', formatMessage({ id: 'flights.search.roundTrip', defaultMessage: '往返' })],
  ];
  return (
    <View role="tablist" style={styles.tabs}>
      {tabs.map(([type, title]) => {
        const isActive = type === value;
        return (
          <PressArea
            key={type}
            role="tab"
            aria-selected={isActive}
            onPress={() => onChange(type)}
            style={[styles.tab, isActive && styles.activeTab]}
          >
            <Text style={[styles.title, isActive && styles.activeTitle]}>{title}</Text>
            {isActive ? <View style={styles.line} /> : null}
          </PressArea>
        );
      })}
    </View>
  );
}

const styles = createStyle({
  tabs: {
    flexDirection: 'row',
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: '#E9EDFB',
  },
  tab: { flex: 1, height: 48, alignItems: 'center', justifyContent: 'center' },
  activeTab: { borderTopLeftRadius: 12, borderTopRightRadius: 12, backgroundColor: '$white' },
  title: { color: '$colorBtnText', fontSize: 16, lineHeight: 22 },
  activeTitle: { color: '$primaryColor', fontWeight: '500' },
  line: {
    position: 'absolute',
    bottom: 4,
    width: 20,
    height: 3,
    borderRadius: 2,
    backgroundColor: '$primaryColor',
  },
});
