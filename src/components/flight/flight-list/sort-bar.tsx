import { View } from 'react-native';
import { FormattedMessage } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { createStyle } from '@/utils/theme';
import { Icon } from '../../icon/icon';
import { stripStyles } from '../strip-styles';
import type { Sort } from './sort-journeys';

const SORTS = [
  { type: 'date', name: { id: 'flights.list.byDeparture', defaultMessage: '出发\u00a0早-晚' } },
  { type: 'price', name: { id: 'flights.list.byPrice', defaultMessage: '价格' } },
] as const;

/** Buttons to sort by time or price. The first tap sorts in ascending order, the next one reverses it. */
export function SortBar({ sort, onChange }: { sort: Sort; onChange: (sort: Sort) => void }) {
  return (
    <View style={stripStyles.sortOptionWrapper}>
      {SORTS.map(({ type, name }) => {
        const active = sort.type === type ? sort.active : undefined;
        return (
          <PressArea
            key={type}
            aria-pressed={!!active}
            onPress={() => onChange({ type, active: active === 'up' ? 'down' : 'up' })}
            style={[stripStyles.sortOptionItem, stripStyles.sortItemWrapper, styles.sort]}
          >
            <FormattedMessage
              {...name}
              style={[stripStyles.sortOptionText, active && stripStyles.sortActive]}
            />
            <View style={stripStyles.iconContainer}>
              {(['up', 'down'] as const).map(direction => (
                <Icon
                  key={direction}
                  type={`icon-${direction}-fills`}
                  size={8}
                  style={[styles.arrow, active === direction && stripStyles.sortActive]}
                />
              ))}
            </View>
          </PressArea>
        );
      })}
    </View>
  );
}

const styles = createStyle({
  sort: { height: 40 },
  arrow: { marginVertical: -1, color: '$colorTextAssist' },
});
