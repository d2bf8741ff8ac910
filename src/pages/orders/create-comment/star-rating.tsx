/*
 * Draws five stars as a radio group; the value is held by the parent, which has to pass the new
 * one back after onChange.
 */
import { View } from 'react-native';
import { Icon } from '@/components/icon/icon';
import { useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { createStyle, themes } from '@/utils/theme';

interface StarRatingProps {
  /** From 1 to 5. */
  value: number;
  onChange: (value: number) => void;
}

/** Rating field with five stars. */
export function StarRating({ value, onChange }: StarRatingProps) {
  const { formatMessage } = useIntl();
  // With a value of 3, the stars 1 to 3 are filled, but only the third is checked.
  return (
    <View role="radiogroup" style={styles.stars}>
      {[1, 2, 3, 4, 5].map(rating => (
        <PressArea
          key={rating}
          role="radio"
          aria-checked={rating === value}
          aria-label={formatMessage({ id: 'app.comment.stars', defaultMessage: '{rating}星' }, { rating })}
          onPress={() => onChange(rating)}
          style={styles.star}
        >
          <Icon type={rating <= value ? 'score-fill' : 'star'} size={20} color={themes.$yellow} />
        </PressArea>
      ))}
    </View>
  );
}

/**
 * A 20 wide icon in a 34 wide star leaves 7 on each side; the negative margin brings the last icon
 * to the right edge.
 */
const styles = createStyle({
  stars: { flexDirection: 'row', marginRight: -7 },
  star: { alignItems: 'center', justifyContent: 'center', width: 34, height: 40 },
});
