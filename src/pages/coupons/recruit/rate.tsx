/*
 * Draws five stars for a rating and, if there is an onChange, lays two empty press areas over each
 * star. It keeps no state: a press only reports the new rating, and the stars change when the
 * caller passes it back as value. Without onChange, screen readers get the row as one image with
 * the rating as its label.
 */
import { View } from 'react-native';
import { useIntl } from '@/i18n/intl';
import { Icon } from '@/kit/icon/icon';
import { PressArea } from '@/kit/press-area';
import { createStyle, themes } from '@/utils/theme';

const STARS = [1, 2, 3, 4, 5];
const HALF = 0.5;

interface RateProps {
  /** From 0.5 to 5 stars. */
  value?: number;
  /** Without it the rating is read-only. */
  onChange?: (value: number) => void;
}

/** Star rating. A press on the left half of a star selects half a star. */
export function Rate({ value = 0, onChange }: RateProps) {
  const { formatMessage } = useIntl();
  const labelOf = (rating: number) =>
    formatMessage({ id: 'app.comment.stars', defaultMessage: '{rating}星' }, { rating });
  // With 3.5, stars 1 to 3 are full, star 4 is half full because 3.5 > 3, and star 5 is empty. Any
  // other fraction also shows as a half.
  return (
    <View
      {...(onChange
        ? { role: 'radiogroup' }
        : { accessible: true, role: 'img', 'aria-label': labelOf(value) })}
      style={[styles.stars, !onChange && styles.inText]}
    >
      {STARS.map(star => (
        <View key={star} style={styles.star}>
          <Icon
            name={value >= star ? 'score-fill' : value > star - 1 ? 'score-halffill' : 'collection'}
            size={18}
            color={themes.$statusBasic}
          />
          {onChange ? (
            <View style={styles.halves}>
              {[star - HALF, star].map(rating => (
                <PressArea
                  key={rating}
                  role="radio"
                  aria-checked={rating === value}
                  aria-label={labelOf(rating)}
                  onPress={() => onChange(rating)}
                  style={styles.half}
                />
              ))}
            </View>
          ) : null}
        </View>
      ))}
    </View>
  );
}

/**
 * An icon of 18 in a star of 34 has 8 on either side, which the row's margin of -8 takes back on
 * the left.
 */
const styles = createStyle({
  stars: { flexDirection: 'row', marginLeft: -8 },
  inText: { marginVertical: -6, opacity: 0.5 },
  star: { width: 34, height: 32, alignItems: 'center', justifyContent: 'center' },
  halves: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, flexDirection: 'row' },
  half: { flex: 1 },
});
