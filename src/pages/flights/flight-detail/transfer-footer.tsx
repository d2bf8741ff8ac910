import { View } from 'react-native';
import { useFlightBooking } from '@/components/flight/flight-context';
import { useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { createStyle } from '@/utils/theme';
import { useDetailParams } from './detail-params';

interface TransferFooterProps {
  /** How many flights the connection has. Each needs a fare. */
  legs: number;
  handleSubmit: () => void;
}

/** Leads on from a connection. */
export function TransferFooter({ legs, handleSubmit }: TransferFooterProps) {
  const { formatMessage } = useIntl();
  const { brands } = useFlightBooking();
  const { tripType, voyageType } = useDetailParams();
  const chosen = voyageType === 'go' ? brands.goBrand : brands.backBrand;
  const disabled = chosen.length < legs;
  return (
    <View style={styles.bar}>
      <Button
        type="primary"
        capsule
        disabled={disabled}
        onPress={handleSubmit}
        style={[styles.button, disabled && styles.disabled]}
        textStyle={styles.label}
      >
        {tripType === 'RT' && voyageType === 'go'
          ? formatMessage({ id: 'flights.detail.chooseReturn', defaultMessage: '选择返程' })
          : formatMessage({ id: 'flights.detail.next', defaultMessage: '下一步' })}
      </Button>
    </View>
  );
}

const styles = createStyle({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    height: 48,
    paddingHorizontal: 12,
    backgroundColor: '$white',
    boxShadow: '0 -2px 8px rgba(0, 0, 0, 0.06)',
  },
  button: { minWidth: 90, height: 36, paddingHorizontal: 12, borderWidth: 0 },
  disabled: { backgroundColor: 'rgba(159, 166, 193, 0.6)' },
  label: { text: 'body', color: '$white' },
});
