/*
 * Shows a two-column picker that splits a flat list of slots by day. The visible day is local
 * state, while the selected slot belongs to the parent: pressing a slot only reports its key
 * through onChoose, and the tick moves once the parent passes that key back as chosen. Switching
 * days therefore doesn't change the selection.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { translate } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { createStyle, themes } from '@/utils/theme';
import { Icon } from '../icon/icon';
import { ScrollView } from '../layout/scroll-view';

export interface TimeSlot {
  /**
   * Has to be unique across all days, because the selection is compared by key alone.
   */
  key: string;
  /** Such as "2026-12-24". */
  day: string;
  /** Such as "09:00-10:00". */
  text: string;
  /**
   * A full slot stays in the list with a note, but can't be pressed.
   */
  isFull?: boolean;
}

interface SlotColumnsProps {
  slots: TimeSlot[];
  /** Formats a day, for example as "今天". */
  nameOf?: (day: string) => string;
  /** Key of the selected slot. */
  chosen?: string;
  onChoose: (key: string) => void;
}

/** Selects a time slot: days on the left, the slots of one day on the right. */
export function SlotColumns({ slots, nameOf = day => day, chosen, onChoose }: SlotColumnsProps) {
  // A Set keeps the order of first appearance, so the days follow the order of the slots and
  // aren't sorted here. Slots on the 24th, 24th and 25th give two tabs.
  const days = [...new Set(slots.map(({ day }) => day))];
  // Starts on the day of the selected slot, or on the first day if nothing matches. The
  // initializer runs on the first render only, so a later change of chosen or slots doesn't switch
  // the visible day.
  const [day, setDay] = useState(() => slots.find(({ key }) => key === chosen)?.day ?? days[0]);
  return (
    <View style={styles.columns}>
      <View role="tablist" style={styles.days}>
        {days.map(each => (
          <PressArea
            key={each}
            role="tab"
            aria-selected={each === day}
            onPress={() => setDay(each)}
            style={[styles.day, each === day && styles.activeDay]}
          >
            <Text style={[styles.dayText, each === day && styles.active]}>{nameOf(each)}</Text>
          </PressArea>
        ))}
      </View>
      <ScrollView role="radiogroup" style={styles.hours}>
        {slots
          .filter(slot => slot.day === day)
          .map(({ key, text, isFull }) => (
            <PressArea
              key={key}
              role="radio"
              aria-checked={key === chosen}
              disabled={isFull}
              onPress={() => onChoose(key)}
              style={styles.hour}
            >
              <Text style={[styles.hourText, isFull && styles.full]}>{text}</Text>
              {isFull ? (
                <Text style={styles.full}>
                  {translate('trade.preorder.table.deliveryTimeFullLabel', '已约满')}
                </Text>
              ) : null}
              {key === chosen ? <Icon type="check-selected" size={20} color={themes.$primaryColor} /> : null}
            </PressArea>
          ))}
      </ScrollView>
    </View>
  );
}

const styles = createStyle({
  columns: { flex: 1, flexDirection: 'row' },
  days: { width: 104, backgroundColor: '$colorBackground' },
  day: { alignItems: 'center', justifyContent: 'center', minHeight: 48 },
  activeDay: { backgroundColor: '$white' },
  dayText: { text: 'quiet', paddingHorizontal: 8, textAlign: 'center' },
  active: { color: '$primaryColor', fontWeight: '600' },
  hours: { flex: 1 },
  hour: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 48, paddingHorizontal: 16 },
  hourText: { text: 'body', flex: 1 },
  full: { text: 'body', color: '$colorTextAssist' },
});
