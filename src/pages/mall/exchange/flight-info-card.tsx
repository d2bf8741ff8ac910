/*
 * Turns the terms of an airline and a product rule into a small card with one line of text and an
 * icon per term. The terms themselves are worked out elsewhere, and the card just pairs them with
 * icons by position.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Text, View } from 'react-native';
import { Icon } from '@/components/icon/icon';
import type { ProductRule } from '@/services/types/exchange';
import { createStyle, themes } from '@/utils/theme';
import { termsOf } from './flight-terms';

/**
 * The order has to match that of the terms: the first text gets the first icon, and so on. These
 * names also serve as the keys of the lines, so they must differ.
 */
const ICONS = ['icon-information', 'icon-canshi', 'icon-hangli'] as const;

interface FlightInfoCardProps {
  /** Code of the operating airline. */
  realAirlineCode?: string;
  /** Only for passes and new boxes. */
  productRule?: ProductRule;
  style?: StyleProp<ViewStyle>;
}

/** Shows what the seat includes, such as a meal and baggage. */
export function FlightInfoCard({ realAirlineCode, productRule, style }: FlightInfoCardProps) {
  const terms = termsOf(realAirlineCode, productRule);
  // Avoids an empty coloured box when there is nothing to tell.
  if (!terms.length) return null;
  return (
    <View style={[styles.card, style]}>
      {terms.map((text, index) => (
        <View key={ICONS[index]} style={styles.line}>
          <Icon type={ICONS[index] ?? 'icon-information'} size={16} color={themes.$statusBasic} />
          <Text style={styles.text}>{text}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = createStyle({
  card: {
    gap: 6,
    marginTop: 12,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: '$radius_sm',
    backgroundColor: '$noticeBackground',
  },
  line: { flexDirection: 'row', gap: 4 },
  text: { text: 'small', flex: 1, lineHeight: 16, color: '$noticeText' },
});
