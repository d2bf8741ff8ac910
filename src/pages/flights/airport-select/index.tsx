import { useCommonData } from '@/app/shell/common-data/common-data';
import { RecordView } from '@/app/shell/record-view';
import { text, useRouteParams } from '@/app/shell/route-params';
import { IndexList } from '@/components/index-list/index-list';
import { useIntl } from '@/i18n/intl';
import { useLeave } from '@/platform/navigation';
import type { Airport } from '@/services/types/flight/areas';
import { PLACE_ROW_HEIGHT, PlacePicker, PlaceRow } from '../place-picker';
import { airports as allAirports, isPartOf } from '../places';
import { useKept } from '../use-kept';

/** Chooses an end of `airportData`. */
export default function AirportSelect() {
  const { type = 'org' } = useRouteParams({ type: text });
  const { formatMessage } = useIntl();
  const { refresh } = useCommonData();
  const leave = useLeave();
  const airports = useKept(allAirports);

  async function choose(airport: Airport) {
    await refresh(
      'airportData',
      current => current && { ...current, [type === 'org' ? 'org' : 'dst']: airport },
    );
    leave();
  }

  return (
    <PlacePicker
      placeholder={formatMessage({ id: 'flights.place.airportHint', defaultMessage: '城市/拼音/简拼' })}
      find={typed =>
        (airports.answer?.list ?? [])
          .filter(({ cityName, cityPinyin, cityJianpin, airportName }) =>
            isPartOf(typed, cityName, cityPinyin, cityJianpin, airportName),
          )
          .map(airport => ({
            code: airport.airportCode,
            name: `${airport.cityName}-${airport.airportName}`,
            onPress: () => choose(airport),
          }))
      }
    >
      <RecordView record={airports}>
        {({ sections }) => (
          <IndexList
            sections={sections}
            itemHeight={PLACE_ROW_HEIGHT}
            renderItem={airport => (
              <PlaceRow
                letter={airport.letter}
                name={`${airport.cityName} - ${airport.airportName}`}
                onPress={() => choose(airport)}
              />
            )}
          />
        )}
      </RecordView>
    </PlacePicker>
  );
}
