/*
 * Shows the reasons for closing an account as checkboxes of which at most one is ticked, plus a
 * text field for "OTHER". It keeps no state of its own: the values come from the parent, and
 * changes go back through the two callbacks.
 */
import { View } from 'react-native';
import { Section } from '@/components/page/section';
import { useIntl } from '@/i18n/intl';
import { Checkbox } from '@/kit/checkbox/checkbox';
import { InputItem } from '@/kit/input-item/input-item';
import { CANCEL_REASONS } from '@/utils/constants/cancel-reasons';
import { createStyle } from '@/utils/theme';

interface ReasonProps {
  reasonType?: string;
  /**
   * Receives undefined when the user unticks the current reason, so the choice can be withdrawn.
   */
  onChangeType: (reasonType?: string) => void;
  /** Free text for the reason "OTHER". */
  cancelReason: string;
  onChangeCancelReason: (cancelReason: string) => void;
}

/**
 * A box is ticked when its value equals `reasonType`, so choosing another reason unticks the
 * previous one without extra code. The text field is removed when the reason isn't "OTHER", but
 * its text stays with the parent and reappears when "OTHER" is chosen again.
 */
export function Reason({ reasonType, onChangeType, cancelReason, onChangeCancelReason }: ReasonProps) {
  const { formatMessage } = useIntl();
  return (
    <Section isFull title={formatMessage({ id: 'app.cancellation.reason', defaultMessage: '注销原因' })}>
      <View style={styles.options}>
        {CANCEL_REASONS.map(({ value, label }) => (
          <Checkbox
            key={value}
            checked={value === reasonType}
            onChange={checked => onChangeType(checked ? value : undefined)}
          >
            {formatMessage(label)}
          </Checkbox>
        ))}
      </View>
      {reasonType === 'OTHER' ? (
        <InputItem
          // The focus scrolls this input into view.
          autoFocus
          alignment="left"
          value={cancelReason}
          onChange={onChangeCancelReason}
          style={styles.other}
        >
          {formatMessage({ id: 'app.cancellation.otherReason', defaultMessage: '其他原因' })}
        </InputItem>
      ) : null}
    </Section>
  );
}

const styles = createStyle({
  options: { gap: 20, paddingHorizontal: 12, paddingVertical: 16 },
  other: { marginHorizontal: 12, paddingHorizontal: 0, borderTopWidth: 1, borderTopColor: '$colorBorder' },
});
