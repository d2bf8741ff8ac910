import { useState } from 'react';
import { Text, View } from 'react-native';
import { FormattedMessage } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import type { Direction } from '@/services/types/flight/search';
import { createStyle, themes } from '@/utils/theme';
import { Icon } from '../../icon/icon';
import { transparentTime } from '../flight-dates';
import {
  arrivalDayOffset,
  clockOf,
  dayLabelOf,
  isOfParentCarrier,
  lastLegOf,
  placeOf,
  type ShownFlight,
} from '../journey';
import { BrandInfo, type ShownFares } from './brand-info';
import { FlightPopup } from './flight-popup';

export interface FlightItemProps {
  info: ShownFlight;
  brands: ShownFares;
  voyageType: Direction;
}

/** Summary of one direction of a trip. A press opens the details. */
export function FlightItem({ info, brands, voyageType }: FlightItemProps) {
  const [isOpen, setIsOpen] = useState(false);
  const { moreFlights = [], stopInfos = [] } = info;
  const last = lastLegOf(info);
  const days = arrivalDayOffset(info);
  const isDQ = isOfParentCarrier(info);
  const fares = (voyageType === 'go' ? brands.goBrand : brands.backBrand) ?? [];
  const [stop] = stopInfos;

  return (
    <View>
      <PressArea hitSlop={8} onPress={() => setIsOpen(true)} style={styles.head}>
        <Text style={styles.day}>{dayLabelOf(info.departDate, info.departTime)}</Text>
        <Text style={styles.times}>
          {clockOf(info.departTime)}-{clockOf(last.arrivalTime)}
        </Text>
        {days > 0 ? (
          <FormattedMessage
            id="flights.info.daysLater"
            defaultMessage="(+{days}天)"
            values={{ days }}
            style={styles.days}
          />
        ) : null}
        <Icon type="icon-right" size={12} color={themes.$colorTextNote} style={styles.chevron} />
      </PressArea>
      <View style={styles.legs}>
        {moreFlights.length > 0 ? <View style={styles.line} /> : null}
        <Route leg={info} />
        <View style={styles.under}>
          <BrandInfo brand={fares[0]} isDQ={isDQ} />
          {moreFlights.length > 0 ? (
            <FormattedMessage
              id="flights.info.changeAt"
              defaultMessage="中转 {place}"
              values={{ place: placeOf(last.orgAirport, last.depTerminal) }}
              style={styles.onTheWay}
            />
          ) : stop ? (
            <FormattedMessage
              {...(stop.time
                ? { id: 'flights.info.stopAt', defaultMessage: '经停 {place} / 停留时间{time}' }
                : { id: 'flights.info.stop', defaultMessage: '经停 {place}' })}
              values={{ place: placeOf(stop), time: transparentTime(stop.time ?? 0) }}
              style={styles.onTheWay}
            />
          ) : null}
        </View>
        {moreFlights.length > 0 ? (
          <>
            <Route leg={last} />
            <View style={styles.under}>
              <BrandInfo brand={fares[moreFlights.length]} isDQ={isDQ} />
            </View>
          </>
        ) : null}
      </View>
      <FlightPopup
        visible={isOpen}
        onClose={() => setIsOpen(false)}
        info={info}
        brands={brands}
        voyageType={voyageType}
      />
    </View>
  );
}

const Route = ({ leg }: { leg: ShownFlight }) => (
  <View style={styles.route}>
    <View style={styles.dot} />
    <Text style={styles.routeText}>
      {placeOf(leg.orgAirport, leg.depTerminal)} - {placeOf(leg.dstAirport, leg.arrTerminal)}
    </Text>
  </View>
);

const styles = createStyle({
  head: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', columnGap: 8, paddingRight: 16 },
  day: { text: 'body' },
  times: { text: 'heading' },
  days: { text: 'tiny', marginLeft: -4, color: '$primaryColorRed' },
  chevron: { position: 'absolute', top: 5, right: 0 },
  legs: { marginTop: 4 },
  line: {
    position: 'absolute',
    top: 10,
    bottom: 32,
    left: 2.5,
    width: 1,
    backgroundColor: '$colorBorder',
  },
  route: { flexDirection: 'row', gap: 8 },
  dot: { width: 6, height: 6, marginTop: 7, borderRadius: 3, backgroundColor: '$primaryColor' },
  routeText: { text: 'body', flex: 1 },
  under: { paddingLeft: 14 },
  onTheWay: { text: 'hint', marginVertical: 6 },
});
