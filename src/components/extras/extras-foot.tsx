import { Text, View } from 'react-native';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { createStyle } from '@/utils/theme';
import { FormatFee } from '../price/format-fee';

export interface ExtrasFootProps {
  total: number;
  /** Before the total, where it says more than that it is one. */
  sumText?: string;
  disabled?: boolean;
  onConfirm?: () => void;
}

/** What all that was chosen costs, and the button that takes it. */
export function ExtrasFoot({ total, sumText, disabled, onConfirm }: ExtrasFootProps) {
  const { formatMessage } = useIntl();
  return (
    <View style={styles.foot}>
      <Text style={styles.total}>
        {sumText ?? <FormattedMessage id="flights.extras.sum" defaultMessage="合计： " />}
        <FormatFee fee={total} padFloat={false} size={20} bold />
      </Text>
      <Button type="primary" capsule disabled={disabled} onPress={onConfirm} style={styles.button}>
        {formatMessage({ id: 'order.pointPickModal.ok', defaultMessage: '确定' })}
      </Button>
    </View>
  );
}

const styles = createStyle({
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 12,
    minHeight: 48,
    paddingHorizontal: 12,
    paddingVertical: 6,
    backgroundColor: '$white',
  },
  total: { text: 'note', flexShrink: 1 },
  button: { minWidth: 90, height: 36 },
});
