import { View } from 'react-native';
import { FormattedMessage } from '@/i18n/intl';
import type { FlightJourney } from '@/services/types/flight/search';
import { createStyle } from '@/utils/theme';
import { PureImage } from '../image/pure-image';
import { isThroughJourney } from './journey';

/** Width of a badge, with the gap to the next one. */
export const BADGE_WIDTH = 52;

interface CornerBadgesProps {
  journey: Pick<FlightJourney, 'joinPrice' | 'tripTag'>;
  showThroughBadge?: boolean;
}

/** Badges for through connections and joint prices, in the upper right corner of a card. */
export function CornerBadges({ journey, showThroughBadge = true }: CornerBadgesProps) {
  return (
    <View style={styles.badges}>
      {showThroughBadge && isThroughJourney(journey) ? (
        <View style={styles.badge}>
          <PureImage source={require('@/images/tongcheng.png')} style={styles.picture} />
          <FormattedMessage id="flights.badge.through" defaultMessage="通程" style={styles.text} />
        </View>
      ) : null}
      {journey.joinPrice ? (
        <View style={styles.badge}>
          <PureImage source={require('@/images/tehui.png')} style={styles.picture} />
          <FormattedMessage id="flights.badge.special" defaultMessage="特惠" style={styles.text} />
        </View>
      ) : null}
    </View>
  );
}

const styles = createStyle({
  badges: { position: 'absolute', top: 0, right: 0, flexDirection: 'row', gap: 2 },
  badge: { alignItems: 'center', justifyContent: 'flex-end', width: 50, height: 46 },
  picture: { position: 'absolute', top: 0, left: 0, width: 50, height: 46 },
  text: { text: 'tiny', marginBottom: 8, fontWeight: '600', color: '$white' },
});
