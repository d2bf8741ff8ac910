import { useRef, useState } from 'react';
import { type ScrollView, useWindowDimensions, View } from 'react-native';
import { ScrollBar } from '@/components/flight/scroll-bar';
import { FormattedMessage } from '@/i18n/intl';
import type { FlightJourney } from '@/services/types/flight/search';
import { createStyle } from '@/utils/theme';
import { TransferLegCard } from './transfer-leg-card';

/** Keeps the edge of the next leg visible. */
const PEEK_WIDTH = 45;

/** Tracks which leg of a connection is in front. */
export function useLegStrip(count: number) {
  const legWidth = Math.floor(useWindowDimensions().width - PEEK_WIDTH);
  const scroller = useRef<ScrollView>(null);
  const [activeLeg, setActiveLeg] = useState(0);
  return {
    legWidth,
    scroller,
    activeLeg,
    showLeg: (leg: number) => scroller.current?.scrollTo({ x: legWidth * leg, animated: true }),
    onScroll(offset: number) {
      // The next leg is in front once the strip has moved by 70 % of a leg.
      const leg = Math.round(offset / legWidth - 0.2);
      setActiveLeg(Math.min(Math.max(leg, 0), count - 1));
    },
  };
}

type LegStripProps = { legs: FlightJourney[] } & ReturnType<typeof useLegStrip>;

export function LegStrip({ legs, legWidth, scroller, activeLeg, onScroll }: LegStripProps) {
  const leg = legs[activeLeg];
  return (
    <View>
      <ScrollBar
        mounted
        domRef={scroller}
        onEndRolling={onScroll}
        style={styles.strip}
        contentViewStyle={styles.legs}
      >
        {legs.map((flight, index) => (
          <View key={flight.flightNo + flight.departDate} style={{ width: legWidth }}>
            <TransferLegCard {...flight} index={index} />
          </View>
        ))}
      </ScrollBar>
      <FormattedMessage
        id="flights.detail.chooseCabin"
        defaultMessage="请选择 {airline} {flightNo} 航班舱位"
        values={{ airline: leg?.airlineName, flightNo: leg?.flightNo }}
        style={styles.hint}
      />
    </View>
  );
}

const styles = createStyle({
  strip: { boxShadow: 'none' },
  legs: { gap: 12, alignItems: 'stretch', paddingVertical: 0 },
  hint: { text: 'note', marginTop: 12, paddingHorizontal: 16 },
});
