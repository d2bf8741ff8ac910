import { View } from 'react-native';
import { type PictureSource, PureImage } from '@/components/image/pure-image';
import { Section } from '@/components/page/section';
import { processString } from '@/components/trip/process-string';
import { useCheckinSeat } from '@/components/trip/use-checkin-seat';
import { useTripBuyAncl } from '@/components/trip/use-trip-buy-ancl';
import { FormattedMessage, type MessageDescriptor, useIntl } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import { PressArea } from '@/kit/press-area';
import { NavigationService } from '@/platform/navigation';
import { ANCL_TYPE } from '@/utils/constants/ancillaries';
import { createStyle } from '@/utils/theme';

interface ServiceListProps {
  /** As in the list of trips. */
  ticketNo: string;
  travellerName?: string;
  flightNo?: string;
}

interface Service {
  name: MessageDescriptor;
  picture: PictureSource;
  onPress: () => void;
}

/** The services for a trip. The back end checks after the press whether they are available. */
export function ServiceList({ ticketNo, travellerName, flightNo }: ServiceListProps) {
  const { formatMessage } = useIntl();
  const checkIn = useCheckinSeat();
  const buy = useTripBuyAncl();
  const trip = { ticketNo, travellerName, flightNo };
  const services: Service[] = [
    {
      name: { id: 'app.trip.checkIn', defaultMessage: '值机/选座' },
      picture: require('@/images/trip/boarding-pass.png'),
      onPress: () => checkIn.onPress({ name: travellerName, idNo: processString(ticketNo), flightNo }),
    },
    {
      name: { id: 'app.trip.baggage', defaultMessage: '行李购买' },
      picture: require('@/images/trip/baggage.png'),
      onPress: () => buy.onPress({ ...trip, productType: ANCL_TYPE.XL, url: 'OrderCheckedBaggage' }),
    },
    {
      name: { id: 'trips.detail.meal', defaultMessage: '机上餐食' },
      picture: require('@/images/trip/meal.png'),
      onPress: () => buy.onPress({ ...trip, productType: ANCL_TYPE.CS, url: 'OrderMeal' }),
    },
    {
      name: { id: 'trips.detail.standbyUpgrade', defaultMessage: '机会升舱' },
      picture: require('@/images/trip/jhsc.png'),
      onPress: () => buy.onPress({ ...trip, productType: ANCL_TYPE.JHSC, url: 'ChanceUpgrade' }),
    },
    {
      name: { id: 'trips.detail.gateUpgrade', defaultMessage: '登机口升舱' },
      picture: require('@/images/trip/djksc.png'),
      onPress: () => buy.onPress({ ...trip, productType: ANCL_TYPE.DJKSC, url: 'GateUpgrade' }),
    },
    {
      name: { id: 'trips.detail.itinerary', defaultMessage: '电子行程单' },
      picture: require('@/images/trip/boarding-pass.png'),
      onPress: () => NavigationService.navigate('XCDoc', { ticketNo }),
    },
  ];
  return (
    <Section title={formatMessage({ id: 'trips.detail.services', defaultMessage: '服务预订' })}>
      <View style={styles.tiles}>
        {services.map(({ name, picture, onPress }) => (
          <PressArea key={name.id} onPress={onPress} style={styles.tile}>
            <PureImage source={picture} style={styles.picture} />
            <FormattedMessage {...name} style={styles.name} />
          </PressArea>
        ))}
      </View>
      <Loading toast visible={checkIn.loading || buy.loading} />
    </Section>
  );
}

const styles = createStyle({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', marginVertical: -8 },
  tile: { alignItems: 'center', gap: 4, width: '25%', paddingHorizontal: 2, paddingVertical: 8 },
  picture: { width: 32, height: 32 },
  name: { text: 'small', lineHeight: 16, textAlign: 'center' },
});
