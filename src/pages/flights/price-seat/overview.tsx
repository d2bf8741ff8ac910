/*
 * Shows one of three states over the aircraft: nothing while loading, a message with a retry
 * button when there are no seats, or a press area over the whole aircraft that opens the map. It
 * keeps no state of its own. The page passes the request record in and removes this component
 * after the press.
 */
import { Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { loadFailureText } from '@/app/shell/load-failed';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { PressArea } from '@/kit/press-area';
import type { RequestError } from '@/services/request-error';
import { createStyle } from '@/utils/theme';

interface OverviewProps {
  record: { loading: boolean; error?: RequestError; refresh: () => void };
  /**
   * Decides before `error` does: an error text appears only when there are no prices to show.
   */
  hasSeats: boolean;
  /** Called for a press anywhere. */
  onPress: () => void;
}

/** Covers the aircraft until the user opens the seat map. */
export function Overview({ record, hasSeats, onPress }: OverviewProps) {
  const { formatMessage } = useIntl();
  const { bottom } = useSafeAreaInsets();
  // Keeps the card 12 above the safe area, so an inset of 34 gives a margin of 46.
  const foot = [styles.foot, { marginBottom: bottom + 12 }];
  // Comes before the check for seats, or the message that none are available would show during
  // each first load. The page shows the loading toast itself.
  if (record.loading) return null;
  // Covers a failed request as well as an answer without prices. Both can be retried.
  if (!hasSeats) {
    return (
      <View style={foot}>
        <Text style={styles.message}>
          {record.error
            ? loadFailureText(record.error)
            : formatMessage({ id: 'flights.seat.noSeats', defaultMessage: '该航班暂无可选座位' })}
        </Text>
        <Button type="primary" capsule onPress={record.refresh}>
          {formatMessage({ id: 'app.retry', defaultMessage: '重试' })}
        </Button>
      </View>
    );
  }
  // Names the whole press area for screen readers, with the same text as the visible button. That
  // button is a plain view, and the area around it takes the press.
  const choose = formatMessage({ id: 'flights.seat.choose', defaultMessage: '选择座位' });
  return (
    <PressArea aria-label={choose} dims={false} onPress={onPress} style={styles.cover}>
      {({ pressed }) => (
        <View style={foot}>
          <View style={[styles.choose, pressed && styles.pressed]}>
            <FormattedMessage id="flights.seat.choose" defaultMessage="选择座位" style={styles.chooseText} />
          </View>
          <FormattedMessage
            id="flights.seat.animals"
            defaultMessage="温馨提示：最后一排靠窗区域，可能会有小动物，感谢您的包容与爱护！"
            style={styles.tip}
          />
        </View>
      )}
    </PressArea>
  );
}

const styles = createStyle({
  cover: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  foot: {
    position: 'absolute',
    right: 12,
    bottom: 0,
    left: 12,
    gap: 10,
    padding: 12,
    borderRadius: '$radius_large',
    backgroundColor: '$white',
    boxShadow: '0 6px 20px rgba(15, 32, 99, 0.15)',
  },
  choose: { justifyContent: 'center', height: 44, borderRadius: 22, backgroundColor: '$primaryColor' },
  pressed: { opacity: 0.8 },
  chooseText: { text: 'heading', color: '$white', textAlign: 'center' },
  tip: { text: 'small', color: '$primaryColor', textAlign: 'center' },
  message: { text: 'body', textAlign: 'center' },
});
