/*
 * Lets the user pick a city from a search, the hot cities or an alphabetical list, and answers the
 * screen that asked. The three ways all end in `choose`, which completes the city and passes it to
 * `answer`. The open tab decides which record feeds the list and the search, and which hot cities
 * appear. Tabs are offered only for ticket types that allow foreign cities.
 */
import { useState } from 'react';
import { choiceOf, useAnswer } from '@/app/shell/choice';
import { RecordView } from '@/app/shell/record-view';
import { needed, useRouteParams } from '@/app/shell/route-params';
import { IndexList } from '@/components/index-list/index-list';
import { PLACE_ROW_HEIGHT, PlaceRow } from '@/components/index-list/place-row';
import { useIntl } from '@/i18n/intl';
import { Tabs } from '@/kit/tabs/tabs';
import type { FlightCity } from '@/services/types/flight/areas';
import { useCachedRequest } from '@/utils/hooks/use-cached-request';
import { createStyle } from '@/utils/theme';
import { PlacePicker, searchRecord } from '../place-picker';
import { airports, domesticCities, foreignCities, nameInList } from '../places';
import { searchParams } from '../trip-params';
import { findCities, findForeignCities } from './find-cities';
import { HotCities } from './hot-cities';

/**
 * The position of the foreign title in the tabs below; the two must change together.
 */
const FOREIGN = 1;
/** Searches that may include foreign cities. */
const WORLDWIDE: (string | undefined)[] = [undefined, 'memberActive', 'NORMAL'];

/**
 * The choice is required, as there would be nobody to answer without it. The ticket type may be
 * missing, which counts as worldwide.
 */
export const params = { choice: needed(choiceOf<FlightCity>()), ticketType: searchParams.ticketType };

/** Chooses the departure or destination city. */
export default function CitySelect() {
  const { choice, ticketType } = useRouteParams(params);
  const { formatMessage } = useIntl();
  const answer = useAnswer(choice);
  // Starts at the domestic tab and stays there if no tabs are shown, so a restricted search never
  // reaches the foreign list.
  const [tab, setTab] = useState(0);
  // Domestic places need two records: this one has cities grouped with their airports for the
  // search, the next one has the sections of the list.
  const domesticAirports = useCachedRequest(airports);
  const domestic = useCachedRequest(domesticCities);
  // The hook is told whether the foreign tab is open, as its record is of no use before.
  const foreign = useCachedRequest(foreignCities, tab === FOREIGN);
  const shown = tab === FOREIGN ? foreign : domestic;

  // The default comes before the spread, so an airport from the search keeps its `isAirport:
  // true`, while cities without the field get false.
  const choose = (city: FlightCity) => answer({ isAirport: false, ...city });

  const words = {
    city: formatMessage({ id: 'flights.place.city', defaultMessage: '城市' }),
    airport: formatMessage({ id: 'flights.place.airport', defaultMessage: '机场' }),
    allAirports: formatMessage({ id: 'flights.place.allAirports', defaultMessage: '（所有机场）' }),
  };

  // The foreign search goes through the same record as the list, whereas the domestic one uses the
  // airport groups, so that airports can be found, too.
  const find = (typed: string) =>
    tab === FOREIGN
      ? searchRecord(foreign, ({ cities }) => findForeignCities(typed, cities, choose))
      : searchRecord(domesticAirports, ({ groups }) => findCities(typed, groups, choose, words));

  // The index list is keyed by tab, so switching builds a new one instead of reusing the old
  // list's state, such as its scroll position, for other sections.
  return (
    <PlacePicker
      placeholder={formatMessage({ id: 'flights.place.cityHint', defaultMessage: '城市/拼音/简拼/三字码' })}
      find={find}
    >
      {WORLDWIDE.includes(ticketType) ? (
        <Tabs
          tabs={[
            { title: formatMessage({ id: 'flights.place.domestic', defaultMessage: '国内城市' }) },
            { title: formatMessage({ id: 'flights.place.foreign', defaultMessage: '国际城市' }) },
          ]}
          onChange={setTab}
          tabTextStyle={styles.tab}
          tabActiveTextStyle={styles.activeTab}
          tabLineStyle={styles.tabLine}
          style={styles.tabs}
        />
      ) : null}
      {/* The key remounts the hot cities after an error, so that a retry reloads them, too. */}
      <HotCities key={`hot${!!shown.error}`} isForeign={tab === FOREIGN} onChoose={choose} />
      <RecordView record={shown}>
        {({ sections }) => (
          <IndexList
            key={tab}
            sections={sections}
            itemHeight={PLACE_ROW_HEIGHT}
            renderItem={city => (
              <PlaceRow letter={city.letter} name={nameInList(city)} onPress={() => choose(city)} />
            )}
          />
        )}
      </RecordView>
    </PlacePicker>
  );
}

const styles = createStyle({
  tabs: { flexGrow: 0 },
  tab: { size: 'body' },
  activeTab: { color: '$primaryColor', fontWeight: '600' },
  tabLine: { width: 24, height: 3, borderRadius: 2, backgroundColor: '$primaryColor' },
});
