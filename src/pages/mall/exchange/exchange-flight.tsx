/*
 * Draws the section for one direction of an exchange, from data that its parent passes in. The
 * header names the direction and shows either the flight's number and times or a prompt to choose
 * one. The cities come from the product's route and not from the flight, so they can be shown
 * before a flight is chosen. The note on stops and the card with the terms appear once there is a
 * flight. The component keeps no state: a search is left to the parent through a callback.
 */
import { Text, View } from 'react-native';
import { Icon } from '@/components/icon/icon';
import { DashedLine } from '@/components/layout/dashed-line';
import { Section } from '@/components/page/section';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import type { CityPair, ProductRule } from '@/services/types/exchange';
import type { FlightJourney } from '@/services/types/flight/search';
import { monthDayText } from '@/utils/date-texts';
import { createStyle, themes } from '@/utils/theme';
import { FlightInfoCard } from './flight-info-card';

interface ExchangeFlightProps {
  /**
   * Unset counts as outbound. For the return direction, the title changes and a dashed line closes
   * the section.
   */
  isReturn?: boolean;
  cities?: CityPair;
  /**
   * While this is missing, the header asks the user to choose a flight, and the terms are left
   * out.
   */
  flight?: FlightJourney;
  /**
   * Goes unchanged to the card below the flight, which derives the terms from it together with the
   * airline.
   */
  rule?: ProductRule;
  /** Opens the flight search. */
  onSearch?: () => void;
}

/** Shows the flight of one direction, or that none is chosen yet. */
export function ExchangeFlight({ isReturn, cities, flight, rule, onSearch }: ExchangeFlightProps) {
  const { formatMessage } = useIntl();
  return (
    <Section
      title={
        isReturn
          ? formatMessage({ id: 'exchange.flight.back', defaultMessage: '返程航班：' })
          : formatMessage({ id: 'exchange.flight.go', defaultMessage: '去程航班：' })
      }
      aside={
        flight
          ? `${flight.flightNo} / ${monthDayText(flight.departDate)} ${flight.departTime}-${flight.arrivalTime}`
          : formatMessage({ id: 'exchange.flight.none', defaultMessage: '请选择航班' })
      }
    >
      <View style={styles.cities}>
        <Text style={styles.city}>{cities?.departCity.cityNameCn}</Text>
        <Icon type="icon-youjiantou" size={16} color={themes.$colorTextNote} />
        <Text style={styles.city}>{cities?.arriveCity.cityNameCn}</Text>
      </View>
      {flight?.stopInfos?.length ? (
        <FormattedMessage
          id="exchange.flight.stops"
          defaultMessage="（此航班为经停航班）"
          style={styles.stops}
        />
      ) : null}
      {onSearch ? (
        <Button type="secondary" capsule onPress={onSearch} style={styles.search}>
          {formatMessage({ id: 'exchange.trip.search', defaultMessage: '查询航班' })}
        </Button>
      ) : null}
      {flight ? (
        <FlightInfoCard
          realAirlineCode={flight.realAirlineCode || flight.airlineCode}
          productRule={rule}
          style={styles.terms}
        />
      ) : null}
      {isReturn ? <DashedLine style={styles.end} /> : null}
    </Section>
  );
}

const styles = createStyle({
  cities: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 6 },
  city: { text: 'figure' },
  stops: { text: 'hint' },
  search: { alignSelf: 'center', minWidth: 140 },
  terms: { marginTop: 4 },
  end: { marginHorizontal: -12, marginBottom: -12 },
});
