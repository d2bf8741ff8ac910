/*
 * Lets the user pick one airport, from a sectioned index list or by typing, and answers the choice
 * that arrived in the route parameters. Both ways draw on the same cached request: the list
 * renders its `sections`, while the search filters its flat `list`. A press in either place hands
 * the whole airport record, not just its name, to the same answer function.
 */
import { choiceOf, useAnswer } from '@/app/shell/choice';
import { RecordView } from '@/app/shell/record-view';
import { needed, useRouteParams } from '@/app/shell/route-params';
import { IndexList } from '@/components/index-list/index-list';
import { PLACE_ROW_HEIGHT, PlaceRow } from '@/components/index-list/place-row';
import { useIntl } from '@/i18n/intl';
import type { Airport } from '@/services/types/flight/areas';
import { useCachedRequest } from '@/utils/hooks/use-cached-request';
import { PlacePicker, searchRecord } from '../place-picker';
import { airports as allAirports, isPartOf, joinNames } from '../places';

export const params = { choice: needed(choiceOf<Airport>()) };

export default function AirportSelect() {
  const { choice } = useRouteParams(params);
  const { formatMessage } = useIntl();
  const choose = useAnswer(choice);
  const airports = useCachedRequest(allAirports);

  // Filtering and mapping keep the order of `list`. Each match becomes a row of its own, so a city
  // with two matching airports gives two rows, told apart by the airport name.
  const findAirports = (typed: string, list: Airport[]) =>
    list
      .filter(({ cityName, cityPinyin, cityJianpin, airportName }) =>
        isPartOf(typed, cityName, cityPinyin, cityJianpin, airportName),
      )
      .map(airport => ({
        name: joinNames('-', airport.cityName, airport.airportName),
        onPress: () => choose(airport),
      }));

  return (
    <PlacePicker
      placeholder={formatMessage({ id: 'flights.place.airportHint', defaultMessage: '城市/拼音/简拼' })}
      find={typed => searchRecord(airports, ({ list }) => findAirports(typed, list))}
    >
      <RecordView record={airports}>
        {({ sections }) => (
          <IndexList
            sections={sections}
            itemHeight={PLACE_ROW_HEIGHT}
            renderItem={airport => (
              <PlaceRow
                letter={airport.letter}
                name={joinNames(' - ', airport.cityName, airport.airportName)}
                onPress={() => choose(airport)}
              />
            )}
          />
        )}
      </RecordView>
    </PlacePicker>
  );
}
