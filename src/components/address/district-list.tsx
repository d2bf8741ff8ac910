import { useRef } from 'react';
import { FlatList, Text } from 'react-native';
import { useIntl } from '@/i18n/intl';
import { Icon } from '@/kit/icon/icon';
import { PressArea } from '@/kit/press-area';
import type { District } from '@/services/types/basic';
import { createStyle } from '@/utils/theme';

interface DistrictListProps {
  /** Sorted by initial. `letter` is empty except for the first district of each initial. */
  districts: (District & { letter: string })[];
  selectedId?: District['id'];
  onSelect: (district: District) => void;
}

const ROW = 44;

const capitalised = (name = '') => name.charAt(0).toUpperCase() + name.slice(1);

/** List of districts, scrolled to the selected one. In English the names start with their pinyin. */
export function DistrictList({ districts, selectedId, onSelect }: DistrictListProps) {
  const list = useRef<FlatList>(null);
  const isEnglish = useIntl().locale === 'en-US';
  const nameOf = ({ name, alias }: District) => (isEnglish ? `${capitalised(alias)} ${name}` : name);
  const isSelected = ({ id }: District) => String(id) === String(selectedId);
  const selected = districts.findIndex(isSelected);
  return (
    <FlatList
      ref={list}
      // Resets the scroll position for another level.
      key={districts[0]?.id}
      data={districts}
      keyExtractor={({ id }) => String(id)}
      getItemLayout={(_, index) => ({ length: ROW, offset: ROW * index, index })}
      // `initialScrollIndex` would hide the rows above it in a list that is too short to scroll.
      initialNumToRender={selected + 20}
      onLayout={() => list.current?.scrollToOffset({ offset: Math.max(0, selected) * ROW, animated: false })}
      renderItem={({ item }) => (
        <PressArea
          role="radio"
          aria-label={nameOf(item)}
          aria-checked={isSelected(item)}
          onPress={() => onSelect(item)}
          style={styles.row}
        >
          <Text style={styles.letter}>{item.letter}</Text>
          <Text numberOfLines={1} style={[styles.name, isSelected(item) && styles.selected]}>
            {nameOf(item)}
          </Text>
          {isSelected(item) ? <Icon name="tick" size={18} color={styles.tick.color} /> : null}
        </PressArea>
      )}
    />
  );
}

const styles = createStyle({
  row: { flexDirection: 'row', alignItems: 'center', height: ROW, paddingHorizontal: 16 },
  letter: { text: 'body', width: 36, color: '$address_picker_item_letter_color' },
  name: { text: 'body', flex: 1, color: '$address_picker_item_text_color' },
  tick: { color: '$address_picker_item_selected_icon_color' },
  selected: { color: '$address_picker_item_text_active_color' },
});
