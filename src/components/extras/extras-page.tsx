import { Fragment, type ReactNode, useState } from 'react';
import { Text, View } from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { ScrollView } from '@/components/layout/scroll-view';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { Tabs } from '@/kit/tabs/tabs';
import { createStyle } from '@/utils/theme';
import { FormatFee } from '../price/format-fee';
import { legName } from './leg-name';

interface ServicedFlight {
  flightNo?: string;
  orgAirport?: { cityName?: string };
  dstAirport?: { cityName?: string };
}

interface ExtrasPageProps<Flight> {
  title: string;
  /** One for each direction, which have tabs once there are two. */
  ways: { title: string; flights: Flight[] }[];
  total: number;
  onConfirm: () => void;
  /** What can be chosen on a flight, which is the n-th of its way. */
  children: (flight: Flight, index: number, way: number) => ReactNode;
}

/** A screen on which extras are chosen flight by flight. */
export function ExtrasPage<Flight extends ServicedFlight>({
  title,
  ways,
  total,
  onConfirm,
  children,
}: ExtrasPageProps<Flight>) {
  const { formatMessage } = useIntl();
  const [way, setWay] = useState(0);
  const flights = ways[way]?.flights ?? [];
  return (
    <PageContainer title={title}>
      {ways.length > 1 ? <Tabs tabs={ways} onChange={setWay} /> : null}
      <ScrollView key={way} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        {flights.map((flight, index) => (
          <Fragment key={flight.flightNo}>
            {flights.length > 1 ? (
              <FormattedMessage
                id="flights.extras.legHeading"
                defaultMessage="{leg} （{from}-{to}）"
                values={{
                  leg: legName(index),
                  from: flight.orgAirport?.cityName,
                  to: flight.dstAirport?.cityName,
                }}
                role="heading"
                style={styles.heading}
              />
            ) : null}
            {children(flight, index, way)}
          </Fragment>
        ))}
      </ScrollView>
      <View style={styles.foot}>
        <Text style={styles.total}>
          <FormattedMessage id="flights.extras.sum" defaultMessage="合计： " />
          <FormatFee fee={total} padFloat={false} size={20} bold />
        </Text>
        <Button type="primary" capsule onPress={onConfirm} style={styles.button}>
          {formatMessage({ id: 'order.pointPickModal.ok', defaultMessage: '确定' })}
        </Button>
      </View>
    </PageContainer>
  );
}

const styles = createStyle({
  content: { gap: 12, padding: 12 },
  heading: { marginTop: 4, color: '$colorBtnText', fontSize: 14, lineHeight: 20 },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 12,
    minHeight: 48,
    paddingHorizontal: 12,
    paddingVertical: 6,
    backgroundColor: '$white',
  },
  total: { color: '$colorBtnText', fontSize: 12 },
  button: { minWidth: 90, height: 36 },
});
