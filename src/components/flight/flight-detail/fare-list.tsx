import { type ReactNode, useEffect, useState } from 'react';
import { View } from 'react-native';
import { NoData } from '@/app/shell/no-data';
import type { FlightBrand } from '@/services/types/flight/search';
import { ScrollView } from '../../layout/scroll-view';
import { fareKeyOf } from '../fare-facts';
import { flightDetailStyles as styles } from './flight-detail-styles';
import { groupFares } from './group-fares';
import { Title } from './title';

interface FareListProps {
  fares: FlightBrand[];
  /** Scrolls with the fares, below them. */
  footer?: ReactNode;
  /** Renders the card of a fare. `isForEveryone` means that it isn't only for PLUS members. */
  children: (fare: FlightBrand, isForEveryone?: boolean) => ReactNode;
  /** Adds padding for the button that floats over the end of the list. */
  isUnderButton?: boolean;
}

const RENDER_DELAY = 500;

/** Lists the fares for PLUS members, then those for everyone. Renders all but the first group after a delay. */
export function FareList({ fares, footer, children, isUnderButton }: FareListProps) {
  const [isComplete, setIsComplete] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsComplete(true), RENDER_DELAY);
    return () => clearTimeout(timer);
  }, []);

  const groups = groupFares(fares);
  const shown = groups.filter(({ isFirst }) => isFirst || isComplete);
  return (
    <ScrollView
      style={styles.detailContentWrapper}
      contentContainerStyle={[styles.plusTicketContainer, isUnderButton && styles.underButton]}
    >
      {shown.map(({ heading, isForEveryone, fares: group }) => (
        <View key={heading.id}>
          {isForEveryone && groups.length === 1 ? null : <Title title={heading} />}
          {group.map(fare => (
            <View key={fareKeyOf(fare)} style={styles.plusTicketItem}>
              {children(fare, isForEveryone)}
            </View>
          ))}
        </View>
      ))}
      {shown.length < groups.length ? <View style={styles.nextFare} /> : null}
      {groups.length === 0 ? <NoData style={styles.noFares} /> : null}
      {footer ? <View style={styles.listFooter}>{footer}</View> : null}
    </ScrollView>
  );
}
