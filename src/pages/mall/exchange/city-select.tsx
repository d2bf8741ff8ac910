/*
 * Shows the chosen city, or a placeholder, as a field that opens a modal with a city list sorted
 * by pinyin. The parent owns both the value and the record of cities, while only the open state
 * and the current tab live here. Opening retries a failed load. The loaded cities are then
 * stripped of duplicates, filtered by tab if `isWorldwide` is set, and grouped into sections.
 * Picking one reports it to the parent and closes the modal.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { CommonModal } from '@/app/shell/common-modal';
import { RecordView } from '@/app/shell/record-view';
import { IndexList } from '@/components/index-list/index-list';
import { pinyinSort } from '@/components/index-list/letter-sections';
import { PLACE_ROW_HEIGHT, PlaceRow } from '@/components/index-list/place-row';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { Tabs } from '@/kit/tabs/tabs';
import { Toast } from '@/kit/toast/toast';
import type { ExchangeCity } from '@/services/types/exchange';
import type { useRecord } from '@/utils/hooks/use-record';
import { createStyle } from '@/utils/theme';

/**
 * Just the parts of a record that `RecordView` and the retry on opening work with, so the parent
 * can pass its `useRecord` result directly.
 */
type Cities = Pick<
  ReturnType<typeof useRecord<unknown, ExchangeCity[]>>,
  'answer' | 'loading' | 'error' | 'refresh'
>;

interface CitySelectProps {
  cities: Cities;
  value?: ExchangeCity;
  onSelect: (city: ExchangeCity) => void;
  /**
   * Affects only the texts and the alignment. Which cities are listed depends on `cities` alone.
   */
  isArrival?: boolean;
  /**
   * When false, a press shows a toast asking for the departure city first, and the list stays
   * closed.
   */
  isOpenable?: boolean;
  /** Shows domestic and international cities in separate tabs. */
  isWorldwide?: boolean;
}

const isDomestic = ({ countryCode }: ExchangeCity) => countryCode === 'CN';
/**
 * Keeps the first city for each code and preserves the order. For the codes A, B, A, the third
 * entry finds its first match at index 0 rather than 2 and is dropped. Each city scans the list
 * again, so the work grows with the square of its length.
 */
const uniqueCities = (cities: ExchangeCity[]) =>
  cities.filter((city, index) => cities.findIndex(({ cityCode3 }) => cityCode3 === city.cityCode3) === index);

/** Field for a flight's city, which opens the list of cities. */
export function CitySelect({
  cities,
  value,
  onSelect,
  isArrival = false,
  isOpenable = true,
  isWorldwide = false,
}: CitySelectProps) {
  const { formatMessage } = useIntl();
  const [isOpen, setIsOpen] = useState(false);
  // 0 is the domestic tab and 1 the international one. The state sits outside the modal, so
  // closing and reopening the list keeps the tab.
  const [tab, setTab] = useState(0);
  const placeholder = isArrival
    ? formatMessage({ id: 'exchange.city.to', defaultMessage: '选择到达城市' })
    : formatMessage({ id: 'exchange.city.from', defaultMessage: '选择出发城市' });

  function open() {
    if (!isOpenable) {
      Toast.info(formatMessage({ id: 'exchange.city.fromFirst', defaultMessage: '请先选择出发城市' }));
      return;
    }
    // The refresh isn't awaited. The modal opens at once and leaves it to `RecordView` to show the
    // progress or a new error.
    if (cities.error) cities.refresh();
    setIsOpen(true);
  }

  return (
    <>
      <PressArea aria-label={value?.cityNameCn ?? placeholder} onPress={open} style={styles.field}>
        <Text
          numberOfLines={1}
          adjustsFontSizeToFit
          style={[styles.city, isArrival && styles.toTheRight, !value && styles.placeholder]}
        >
          {value?.cityNameCn ?? placeholder}
        </Text>
      </PressArea>
      <CommonModal
        visible={isOpen}
        title={
          isArrival
            ? formatMessage({ id: 'exchange.city.chooseTo', defaultMessage: '请选择到达城市' })
            : formatMessage({ id: 'exchange.city.chooseFrom', defaultMessage: '请选择出发城市' })
        }
        onClose={() => setIsOpen(false)}
        useScrollView={false}
      >
        {isWorldwide ? (
          <Tabs
            tabs={[
              { title: formatMessage({ id: 'flights.place.domestic', defaultMessage: '国内城市' }) },
              { title: formatMessage({ id: 'flights.place.foreign', defaultMessage: '国际城市' }) },
            ]}
            initialPage={tab}
            onChange={setTab}
            style={styles.tabs}
          />
        ) : null}
        <RecordView record={cities}>
          {answer => {
            // `!tab` is true for tab 0, which keeps the domestic cities, and false for tab 1,
            // which keeps the others. Without `isWorldwide` the first condition lets every city
            // through, whatever the tab.
            const sections = pinyinSort(
              uniqueCities(answer).filter(city => !isWorldwide || isDomestic(city) === !tab),
              'cityPinyin',
            );
            // The `key` mounts a new list for each tab, so the scroll position of one isn't
            // carried over to the other. An empty result gets a hint to switch tabs only if there
            // are tabs; otherwise nothing is drawn.
            return sections.length ? (
              <IndexList
                key={tab}
                sections={sections}
                itemHeight={PLACE_ROW_HEIGHT}
                renderItem={city => (
                  <PlaceRow
                    letter={city.letter}
                    name={city.cityNameCn}
                    onPress={() => {
                      onSelect(city);
                      setIsOpen(false);
                    }}
                  />
                )}
              />
            ) : isWorldwide ? (
              <View style={styles.none}>
                <FormattedMessage
                  {...(tab
                    ? {
                        id: 'exchange.city.noneAbroad',
                        defaultMessage: '当前搜索条件下暂无国际航线\n请切换国内航线',
                      }
                    : {
                        id: 'exchange.city.noneAtHome',
                        defaultMessage: '当前搜索条件下暂无国内航线\n请切换国际航线',
                      })}
                  style={styles.noneText}
                />
              </View>
            ) : null;
          }}
        </RecordView>
      </CommonModal>
    </>
  );
}

const styles = createStyle({
  field: { flex: 1, justifyContent: 'center', minHeight: 52 },
  city: { text: 'figure' },
  toTheRight: { textAlign: 'right' },
  // Fits into narrow browser windows.
  placeholder: { size: 'large', fontWeight: '500' },
  tabs: { flexGrow: 0 },
  none: { alignItems: 'center', paddingTop: 60 },
  noneText: { text: 'quiet', lineHeight: 24, textAlign: 'center' },
});
