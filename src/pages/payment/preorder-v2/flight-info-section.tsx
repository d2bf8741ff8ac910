import { Text, View } from 'react-native';
import { Icon } from '@/components/icon/icon';
import { Section } from '@/components/page/section';
import { translate } from '@/i18n/intl';
import type { ProductRule } from '@/services/types/exchange';
import { createStyle, themes } from '@/utils/theme';

/** Returns what a flight product includes besides the seat. Without a rule it is the minimum. */
function toFacts(rule?: ProductRule) {
  const { checkedLuggageIncluded, checkedLuggage: checked = 0, checkedLuggageUnit } = rule ?? {};
  const { handLuggageIncluded, handLuggage: hand = 0, mealIncluded } = rule ?? {};
  return [
    {
      icon: 'hangli',
      text: !checkedLuggageIncluded
        ? translate('payment.included.noChecked', '不含免费托运行李')
        : checkedLuggageUnit === 'WEIGHT'
          ? translate('payment.included.kilos', '含{count}KG免费托运行李', { count: checked })
          : translate('payment.included.pieces', '含{count}件免费托运行李', { count: checked }),
    },
    {
      icon: 'shopping-bag',
      text: !rule
        ? translate('payment.included.oneHand', '含一件免费手提行李')
        : handLuggageIncluded
          ? translate('payment.included.hand', '含{count}件免费手提行李', { count: hand })
          : translate('payment.included.noHand', '不含手提行李'),
    },
    {
      icon: 'canshi',
      text: mealIncluded
        ? translate('payment.included.meal', '含正餐或小食')
        : translate('payment.included.noMeal', '无餐食'),
    },
  ] as const;
}

export const FlightInfoSection = ({ rule }: { rule?: ProductRule }) => (
  <Section>
    {toFacts(rule).map(({ icon, text }) => (
      <View key={icon} style={styles.fact}>
        <Icon type={icon} size={18} color={themes.$primaryColor} />
        <Text style={styles.text}>{text}</Text>
      </View>
    ))}
  </Section>
);

const styles = createStyle({
  fact: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  text: { text: 'body', flex: 1 },
});
