/*
 * Searches for places while the user types and lays the results over the rest of the page. Each
 * change of the search bar goes through `search`, which stores the text and asks for an answer. A
 * pressed result is converted by its `PoiItem`, and the position then comes back here, which hides
 * the list and informs the caller.
 */
import { type ReactNode, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NoData } from '@/app/shell/no-data';
import { useIntl } from '@/i18n/intl';
import type { Poi } from '@/platform/location';
import { NavigationService } from '@/platform/navigation';
import { useLatestAnswer } from '@/utils/hooks/use-latest-answer';
import { amapPoiService, type LocationRecord } from '@/utils/location';
import { createStyle } from '@/utils/theme';
import { IconButton } from '../icon/icon-button';
import { SearchBar } from '../search-bar/search-bar';
import { PoiItem } from './poi-item';

interface PoiAutocompleteProps {
  /** Called with the position of the selected place. */
  handleChoose: (position: LocationRecord) => void;
  /** Replaces the page's header, with a back button. */
  isHeader?: boolean;
  /** Rest of the page. The search results cover it. */
  children?: ReactNode;
}

/** Search for places by name: `<PoiAutocomplete isHeader handleChoose={pick}>…</PoiAutocomplete>`. */
export function PoiAutocomplete({ handleChoose, isHeader, children }: PoiAutocompleteProps) {
  const { formatMessage } = useIntl();
  const { top } = useSafeAreaInsets();
  const { answer, ask } = useLatestAnswer(amapPoiService.placeSearch, 500);
  // Kept apart from the answer, because the list must vanish as soon as the field is empty, even
  // if an earlier answer is still held.
  const [text, setText] = useState('');
  /** Results from which the user has selected a place. They are hidden then. */
  const [finished, setFinished] = useState<Poi[]>();
  // Trimming makes input of only spaces count as empty: "  " is stored as "", and no results are
  // shown.
  function search(typed: string) {
    setText(typed.trim());
    ask(typed.trim());
  }

  // As a header, the bar adds the top inset itself to stay clear of the status bar. The list comes
  // after the children, so it is painted over them. `keyboardShouldPersistTaps` lets a tap on a
  // result reach the row while the keyboard is open, instead of only closing the keyboard.
  return (
    <>
      <View style={[styles.bar, isHeader && { paddingTop: top }]}>
        {isHeader ? (
          <IconButton
            icon="left"
            label={formatMessage({ id: 'common.modal.backBtn', defaultMessage: '返回' })}
            onPress={() => NavigationService.pop()}
            iconStyle={styles.back}
          />
        ) : null}
        <SearchBar
          placeholder={formatMessage({
            id: 'address.poiPicker.SearchPlaceholder',
            defaultMessage: '请输入收货地址',
          })}
          onChange={search}
          onClear={() => search('')}
          wrapperStyle={[styles.field, isHeader && styles.fieldInHeader]}
        />
      </View>
      <View style={styles.page}>
        {children}
        {text && answer && answer.pois !== finished ? (
          <FlatList
            data={answer.pois}
            keyExtractor={({ id, adcode }) => `${id}_${adcode}`}
            keyboardShouldPersistTaps="handled"
            ListEmptyComponent={NoData}
            renderItem={({ item, index }) => (
              <PoiItem
                item={item}
                index={index}
                handleClick={position => {
                  // Remembers the array itself, not its contents. The list stays hidden while the
                  // answer holds this same array and shows again once a search yields another one.
                  setFinished(answer.pois);
                  handleChoose(position);
                }}
              />
            )}
            style={[StyleSheet.absoluteFill, styles.found]}
          />
        ) : null}
      </View>
    </>
  );
}

/**
 * `page` bounds the absolutely positioned list, so the results cover the children but not the
 * search bar. The white background keeps the children from showing through.
 */
const styles = createStyle({
  bar: { flexDirection: 'row', alignItems: 'center', backgroundColor: '$white' },
  back: { color: '$colorIconBase' },
  field: { flex: 1 },
  fieldInHeader: { paddingLeft: 0 },
  page: { flex: 1 },
  found: { backgroundColor: '$white' },
});
