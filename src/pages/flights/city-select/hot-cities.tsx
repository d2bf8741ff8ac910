/*
 * Shows up to eight popular cities as a grid of buttons and reports the pressed one to the parent.
 * The list comes from the domestic or the international service, depending on `isForeign`, and the
 * width of the cells follows from the longest name.
 */
import { Text, View } from 'react-native';
import { FormattedMessage } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { getApiHotCityList, getApiInterHotCityList } from '@/services/flight/flight';
import type { FlightCity } from '@/services/types/flight/areas';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle } from '@/utils/theme';

/**
 * Eight cells fill two rows of four, or take three rows if they have to be a third wide.
 */
const MAX_CITIES = 8;
/** Longer names don't fit into a quarter of a small screen. */
const LONG_NAME = 8;

/**
 * Stays outside the component, so that the function is the same one at every render.
 */
const getHotCities = async (isForeign: boolean) =>
  (await (isForeign ? getApiInterHotCityList() : getApiHotCityList())).resultData;

interface HotCitiesProps {
  isForeign: boolean;
  onChoose: (city: FlightCity) => void;
}

export function HotCities({ isForeign, onChoose }: HotCitiesProps) {
  const { answer: cities, loading } = useRecord(getHotCities, isForeign, { showsCached: true });
  // Undefined until there is an answer, which is what separates "nothing yet" from an empty list
  // below.
  const shown = cities?.slice(0, MAX_CITIES);
  // One long name widens all cells, so that the grid stays even: a name of 9 characters switches
  // to thirds, one of 8 doesn't. Placeholders are quarters, as no names are known yet.
  const cell = shown?.some(({ cityCName = '' }) => cityCName.length > LONG_NAME)
    ? styles.third
    : styles.quarter;
  return (
    <View style={styles.section}>
      <FormattedMessage
        id="flights.place.hot"
        defaultMessage="热门城市"
        role="heading"
        style={styles.title}
      />
      <View style={styles.chips}>
        {/* Placeholders keep the list below in its place. */}
        {loading && !shown
          ? Array.from({ length: MAX_CITIES }, (_, place) => (
              <View key={place} style={cell}>
                <View style={styles.chip} />
              </View>
            ))
          : shown?.map(city => (
              <View key={city.cityCode} style={cell}>
                <PressArea
                  onPress={() => onChoose(city)}
                  style={({ pressed }) => [styles.chip, pressed && styles.pressed]}
                >
                  <Text numberOfLines={1} style={styles.name}>
                    {city.cityCName}
                  </Text>
                </PressArea>
              </View>
            ))}
      </View>
    </View>
  );
}

/**
 * The negative margin of the row cancels the 4 points of padding around the outer cells, so the
 * chips line up with the title.
 */
const styles = createStyle({
  section: { paddingTop: 12, paddingBottom: 8, paddingHorizontal: 16 },
  title: { text: 'hint' },
  chips: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -4, paddingVertical: 4 },
  quarter: { width: '25%', padding: 4 },
  third: { width: '33.33%', padding: 4 },
  chip: {
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderRadius: '$radius_sm',
    backgroundColor: '$lightGrayBg',
  },
  pressed: { backgroundColor: '$colorBorder' },
  name: { text: 'body' },
});
