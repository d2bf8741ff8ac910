/*
 * Adds a toggle to a coupon's name strip that shows or hides its notes underneath. Without notes,
 * neither the arrow nor the text appears.
 */
import { useState } from 'react';
import { Text } from 'react-native';
import { useIntl } from '@/i18n/intl';
import { createStyle } from '@/utils/theme';
import { IconButton } from '../icon/icon-button';
import { CouponStrip } from './coupon-ticket';

/** `CouponStrip` with expandable notes. */
export function NotesStrip({ name, notes }: { name?: string; notes?: string }) {
  const { formatMessage } = useIntl();
  // Each strip keeps its own state and starts folded. The text also checks `notes`, so an open
  // strip whose notes vanish doesn't leave an empty line.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <CouponStrip
      name={name}
      end={
        notes ? (
          <IconButton
            icon={isOpen ? 'icon-up' : 'icon-down'}
            label={
              isOpen
                ? formatMessage({ id: 'flights.coupon.fold', defaultMessage: '收起说明' })
                : formatMessage({ id: 'flights.coupon.unfold', defaultMessage: '展开说明' })
            }
            size={12}
            onPress={() => setIsOpen(!isOpen)}
            style={styles.arrow}
            iconStyle={styles.arrowIcon}
          />
        ) : null
      }
    >
      {isOpen && notes ? (
        <Text numberOfLines={20} style={styles.notes}>
          {notes}
        </Text>
      ) : null}
    </CouponStrip>
  );
}

/**
 * The arrow's margin of -12 cancels the horizontal padding of 12 in `CouponStrip`; change both
 * together.
 */
const styles = createStyle({
  notes: { text: 'note', marginBottom: 4 },
  // Extends the touch area to the edge of the card.
  arrow: { width: 44, height: 24, marginRight: -12 },
  arrowIcon: { color: '$couponText' },
});
