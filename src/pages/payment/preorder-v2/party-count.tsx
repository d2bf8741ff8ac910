import { Text } from 'react-native';
import { FormattedMessage, translate } from '@/i18n/intl';
import type { ProductRule } from '@/services/types/exchange';
import type { MemberPassenger } from '@/services/types/traveller';
import { createStyle } from '@/utils/theme';
import { countOf } from './passenger-rules';

const TYPES = [
  { type: 'ADT', text: { id: 'payment.party.adults', defaultMessage: '{number}成人' } },
  { type: 'CHD', text: { id: 'payment.party.children', defaultMessage: '{number}儿童' } },
  { type: 'INF', text: { id: 'payment.party.infants', defaultMessage: '{number}婴儿' } },
] as const;

interface PartyCountProps {
  rule: ProductRule;
  passengers: MemberPassenger[];
}

/** The number of passengers that a pass is for, and the number chosen. */
export function PartyCount({ rule, passengers }: PartyCountProps) {
  const { passengerCount: count = 0, childCountMin: least = 0, childCountMax: most = 0 } = rule;
  const chosen = TYPES.map(({ type, text }) => ({ text, count: countOf(passengers, type) }));
  return (
    <Text style={styles.text}>
      {translate('payment.party.count', '选择{count}人', { count })}
      {most > 0
        ? translate('payment.party.withChildren', '，须包含{children}名儿童', {
            children: least === most ? least : `${least}-${most}`,
          })
        : null}
      {passengers.length ? translate('payment.party.chosen', '已选') : null}
      {chosen.map(({ text, count }) =>
        count ? (
          <FormattedMessage
            key={text.id}
            {...text}
            values={{ number: <Text style={styles.number}>{count}</Text> }}
          />
        ) : null,
      )}
    </Text>
  );
}

const styles = createStyle({
  text: { text: 'small', flexShrink: 1, color: '$colorTextNote' },
  number: { color: '$primaryColorRed' },
});
