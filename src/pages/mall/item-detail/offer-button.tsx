import { Text } from 'react-native';
import { Wrapper } from '@/components/layout/wrapper';
import { useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { createStyle, themes } from '@/utils/theme';
import type { Offer } from './offers';
import { PROMOTIONS } from './promotions';

const colorsOf = (kind: Offer['kind']) => {
  if (kind === 'cart') return [themes.$primaryBackground, themes.$primaryBackground] as const;
  return kind ? PROMOTIONS[kind].colors : ([themes.$primaryColor, themes.$primaryColor] as const);
};

interface OfferButtonProps {
  offer: Offer;
  /** Looks disabled, but a press shows the reason. */
  isBlocked?: boolean;
  onPress: () => void;
}

/** Purchase button in the colours of its promotion. */
export function OfferButton({ offer, isBlocked, onPress }: OfferButtonProps) {
  const { formatPriceNumber } = useIntl();
  const { label, price, kind, disabled } = offer;
  const [start, end] = colorsOf(kind);
  const color = kind === 'cart' ? styles.onPale : null;
  return (
    <PressArea disabled={disabled} onPress={onPress} style={(disabled || isBlocked) && styles.off}>
      <Wrapper start={start} end={end} style={styles.button}>
        {price === undefined ? null : (
          <Text style={[styles.price, color]}>{formatPriceNumber({ price })}</Text>
        )}
        <Text
          numberOfLines={1}
          maxFontSizeMultiplier={1.3}
          style={[styles.label, price !== undefined && styles.below, color]}
        >
          {label}
        </Text>
      </Wrapper>
    </PressArea>
  );
}

const styles = createStyle({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 40,
    paddingHorizontal: 8,
    borderRadius: 20,
  },
  off: { opacity: 0.4 },
  label: { text: 'title', color: '$white' },
  below: { size: 'small', lineHeight: 16 },
  price: { text: 'title', color: '$white', lineHeight: 18 },
  onPale: { color: '$primaryColor' },
});
