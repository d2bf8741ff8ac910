/*
 * Chooses a flight in two steps, first the origin and then one of the destinations that can be
 * reached from it. Without a new origin, both rows follow the marked sku of the item context. A
 * new origin is kept in local state only, and the sku changes once a destination completes the
 * route. With routes A to B, A to C and D to B and the first one marked, choosing D empties the
 * destination and offers only B, and choosing B then marks the third route's sku.
 */
import { useState } from 'react';
import { Text } from 'react-native';
import { Icon } from '@/components/icon/icon';
import { useIntl } from '@/i18n/intl';
import { Picker } from '@/kit/picker/picker';
import { PressArea, type PressAreaProps } from '@/kit/press-area';
import type { AirRouteSku } from '@/services/types/item-detail';
import { createStyle, themes } from '@/utils/theme';
import { useItemDetail } from '../item-detail/item-context';
import type { ChooserProps } from '../item-detail/item-kind';

/** Chooses a mystery flight by its two cities. */
export function AirLinePicker({ onChoose }: ChooserProps) {
  const { formatMessage } = useIntl();
  const { staticData, markedSku, chooseSku } = useItemDetail();
  const { randomItemInfo, shopSkuList } = staticData;
  const routes = randomItemInfo?.itemDetailForApp ?? [];
  // Undefined if no route belongs to the marked sku. Both rows then show their placeholders until
  // the user picks an origin.
  const chosen = routes.find(({ skuId }) => skuId === markedSku.id);
  /** New origin, until a destination is chosen. */
  const [start, setStart] = useState<string>();

  const origin = start ?? chosen?.originatingPlaceCityDO3Code;
  const fromHere = routes.filter(route => route.originatingPlaceCityDO3Code === origin);
  // Hidden as soon as a new origin is picked, because the marked route's destination may not be
  // reachable from there.
  const destination = start ? undefined : chosen?.destinationCityDO3Code;

  function chooseDestination(to: string) {
    // Searches only the routes from the current origin, as the same destination may be served from
    // several cities. If two routes share both cities, the last one wins.
    const route = fromHere.findLast(({ destinationCityDO3Code }) => destinationCityDO3Code === to);
    const sku = shopSkuList.find(({ id }) => id === route?.skuId);
    // A route whose sku isn't in the item's list can't be bought, so the choice is ignored and the
    // rows stay as they are.
    if (!sku) return;
    // Clearing the new origin lets both rows follow the marked sku again. If it stayed, the
    // destination would remain empty after the choice.
    setStart(undefined);
    onChoose(true);
    chooseSku(sku);
  }

  return (
    <>
      <CityRow
        label={formatMessage({ id: 'itemDetail.route.from', defaultMessage: '始发地' })}
        placeholder={formatMessage({ id: 'itemDetail.route.chooseFrom', defaultMessage: '请选择始发地' })}
        cities={citiesOf(routes, 'originatingPlaceCityDO3Code', 'originatingPlace')}
        city={origin}
        onChange={code => {
          // The old sku stays marked meanwhile, so the parent must be told that the choice is
          // incomplete.
          setStart(code);
          onChoose(false);
        }}
      />
      <CityRow
        label={formatMessage({ id: 'itemDetail.route.to', defaultMessage: '目的地' })}
        placeholder={
          origin
            ? formatMessage({ id: 'itemDetail.route.chooseTo', defaultMessage: '请选择目的地' })
            : formatMessage({ id: 'itemDetail.route.fromFirst', defaultMessage: '请先选择始发地' })
        }
        cities={citiesOf(fromHere, 'destinationCityDO3Code', 'destination')}
        city={destination}
        onChange={chooseDestination}
      />
    </>
  );
}

/**
 * A code and a name belong together by city: the origin's code goes with the origin's name. Codes
 * identify a city, and names are only shown.
 */
type Code = 'originatingPlaceCityDO3Code' | 'destinationCityDO3Code';
type Name = 'originatingPlace' | 'destination';

/** Returns each city once, with the name from its first route. */
const citiesOf = (routes: AirRouteSku[], code: Code, name: Name) =>
  routes
    .filter((route, index) => routes.findIndex(other => other[code] === route[code]) === index)
    .map(route => ({ value: route[code], label: route[name] }));

interface CityRowProps {
  label: string;
  placeholder: string;
  /** The row is disabled if there are none. */
  cities: { value: string; label: string }[];
  /**
   * Code of the chosen city. Undefined shows the placeholder.
   */
  city?: string;
  onChange: (code: string) => void;
}

const CityRow = ({ label, placeholder, cities, city, onChange }: CityRowProps) => {
  // Also undefined if the code isn't among the cities, so that the placeholder appears instead of
  // a bare code.
  const name = cities.find(({ value }) => value === city)?.label;
  const line = { label, name, placeholder };
  // This happens to the destination row while there is no origin, since no route matches then.
  if (!cities.length) return <CityLine {...line} disabled />;
  return (
    <Picker<string> data={cities} value={city ? [city] : []} onConfirm={([code]) => code && onChange(code)}>
      <CityLine {...line} />
    </Picker>
  );
};

/**
 * CityRow sets no onPress itself. It only passes disabled, for the line without a picker.
 */
interface CityLineProps extends Pick<PressAreaProps, 'disabled' | 'onPress'> {
  label: string;
  name?: string;
  placeholder: string;
}

/**
 * The placeholder takes the place of a missing name and is set in the colour of notes, to tell it
 * from a chosen city.
 */
const CityLine = ({ label, name, placeholder, disabled, onPress }: CityLineProps) => (
  <PressArea disabled={disabled} onPress={onPress} style={styles.row}>
    <Text style={styles.label}>{label}</Text>
    <Text numberOfLines={1} style={[styles.city, !name && styles.placeholder]}>
      {name ?? placeholder}
    </Text>
    <Icon type="right" size={12} color={themes.$colorTextNote} />
  </PressArea>
);

const styles = createStyle({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 48,
    borderBottomWidth: 0.5,
    borderColor: '$colorBorder',
  },
  label: { text: 'quiet', width: 80 },
  city: { text: 'body', flex: 1 },
  placeholder: { color: '$colorTextNote' },
});
