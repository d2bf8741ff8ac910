import { useState } from 'react';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { RecordView } from '@/app/shell/record-view';
import { text, useRouteParams } from '@/app/shell/route-params';
import { IndexList } from '@/components/index-list/index-list';
import { useIntl } from '@/i18n/intl';
import { Tabs } from '@/kit/tabs/tabs';
import { useLeave } from '@/platform/navigation';
import type { FlightCity } from '@/services/types/flight/areas';
import { createStyle } from '@/utils/theme';
import { PLACE_ROW_HEIGHT, PlacePicker, PlaceRow } from '../place-picker';
import { airports, domesticCities, foreignCities, nameInList } from '../places';
import { useKept } from '../use-kept';
import { findCities, findForeignCities } from './find-cities';
import { HotCities } from './hot-cities';

const FOREIGN = 1;
/** The searches that may lead abroad. */
const WORLDWIDE: (string | undefined)[] = [undefined, 'memberActive', 'NORMAL'];

/** Chooses an end of `cityData`. */
export default function CitySelect() {
  const { type = 'org', ticketType } = useRouteParams({ type: text, ticketType: text });
  const { formatMessage } = useIntl();
  const { refresh } = useCommonData();
  const leave = useLeave();
  const [tab, setTab] = useState(0);
  const groups = useKept(airports).answer?.groups;
  const domestic = useKept(domesticCities);
  const foreign = useKept(foreignCities, tab === FOREIGN);
  const shown = tab === FOREIGN ? foreign : domestic;

  async function choose(city: FlightCity) {
    const place = { isAirport: false, ...city };
    await refresh('cityData', current => current && { ...current, [type === 'org' ? 'org' : 'dst']: place });
    leave();
  }

  const words = {
    city: formatMessage({ id: 'flights.place.city', defaultMessage: '城市' }),
    airport: formatMessage({ id: 'flights.place.airport', defaultMessage: '机场' }),
    allAirports: formatMessage({ id: 'flights.place.allAirports', defaultMessage: '（所有机场）' }),
  };

  return (
    <PlacePicker
      placeholder={formatMessage({ id: 'flights.place.cityHint', defaultMessage: '城市/拼音/简拼/三字码' })}
      find={typed =>
        tab === FOREIGN
          ? findForeignCities(typed, foreign.answer?.cities, choose)
          : findCities(typed, groups, choose, words)
      }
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
      {/* Who tries again wants these, too. */}
      <HotCities key={`hot${shown.failed}`} isForeign={tab === FOREIGN} onChoose={choose} />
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
  tab: { fontSize: 15 },
  activeTab: { color: '$primaryColor', fontWeight: '500' },
  tabLine: { width: 24, height: 3, borderRadius: 2, backgroundColor: '$primaryColor' },
});
