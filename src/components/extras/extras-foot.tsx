import { useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { FootBar, FootSum } from '../page/foot-bar';

export interface ExtrasFootProps {
  total: number;
  /** Label of the total, by default that of `FootSum`. */
  sumText?: string;
  disabled?: boolean;
  onConfirm?: () => void;
}

/** Bottom bar with the total of the selected extras and the confirm button. */
export function ExtrasFoot({ total, sumText, disabled, onConfirm }: ExtrasFootProps) {
  const { formatMessage } = useIntl();
  return (
    <FootBar sum={<FootSum amount={total} label={sumText} />}>
      <Button type="primary" disabled={disabled} onPress={onConfirm}>
        {formatMessage({ id: 'order.pointPickModal.ok', defaultMessage: '确定' })}
      </Button>
    </FootBar>
  );
}
