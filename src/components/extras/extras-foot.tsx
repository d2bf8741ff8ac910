import { useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { FootBar, FootSum } from '../page/foot-bar';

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
    <FootBar sum={<FootSum amount={total} label={sumText} />}>
      <Button type="primary" disabled={disabled} onPress={onConfirm}>
        {formatMessage({ id: 'order.pointPickModal.ok', defaultMessage: '确定' })}
      </Button>
    </FootBar>
  );
}
