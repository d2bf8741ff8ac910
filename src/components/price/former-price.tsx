import { type StyleProp, Text, type TextStyle } from 'react-native';
import { useIntl } from '@/i18n/intl';
import { createStyle } from '@/utils/theme';

interface FormerPriceProps {
  price: string | number;
  style?: StyleProp<TextStyle>;
}

/** A crossed-out price. Screen readers don't mention the line, so its label says that the price is the original one. */
export function FormerPrice({ price, style }: FormerPriceProps) {
  const { formatMessage, formatPriceNumber } = useIntl();
  const text = formatPriceNumber({ price });
  return (
    <Text
      aria-label={formatMessage(
        { id: 'common.price.former', defaultMessage: '原价{price}' },
        { price: text },
      )}
      maxFontSizeMultiplier={1.6}
      style={[styles.crossed, style]}
    >
      {text}
    </Text>
  );
}

const styles = createStyle({ crossed: { text: 'hint', textDecorationLine: 'line-through' } });
