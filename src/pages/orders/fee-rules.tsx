/*
 * Dialog that explains a fee on an after-sales order, with the label for deducted discounts next
 * to it. The label goes by the sign of the amount, with 0 counted as a deduction. The dialog has
 * no state: it is visible as long as it is mounted, so the parent has to remove it in onClose.
 */
import { Text } from 'react-native';
import { ScrollView } from '@/components/layout/scroll-view';
import { HtmlContentView } from '@/components/rich-text/html-content-view';
import { formatHtml } from '@/components/rich-text/page-templates';
import { FormattedMessage, translate } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { Modal } from '@/kit/modal/modal';
import type { ReverseOrder } from '@/services/types/trade/after-sales';
import { formatContet } from '@/utils/rich-text';
import { createStyle } from '@/utils/theme';

/** Label for discounts that are deducted from a refund. If the amount is negative, a deduction is paid back. */
export const offersLabel = (amount: number) =>
  amount < 0
    ? translate('orders.fee.returned', '退还已扣优惠')
    : translate('orders.fee.deduction', '扣除已享优惠');

interface FeeRulesProps {
  title: string;
  /**
   * Only these two fields are needed. Without changeSource its paragraph is left out, while the
   * rules keep their heading even if there is no text.
   */
  order: Pick<ReverseOrder, 'changeSource' | 'feeRuleDesc'>;
  onClose: () => void;
}

/** Dialog with the details of a fee and its rules. */
export const FeeRules = ({ title, order: { changeSource, feeRuleDesc = '' }, onClose }: FeeRulesProps) => (
  <Modal visible onClose={onClose} style={styles.dialog}>
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
    {changeSource ? (
      <Text style={styles.text}>
        <FormattedMessage id="orders.fee.made" defaultMessage="费用明细：" />
        {changeSource}
      </Text>
    ) : null}
    <FormattedMessage id="orders.fee.rules" defaultMessage="费用规则：" style={styles.text} />
    <ScrollView style={styles.rules}>
      <HtmlContentView source={{ html: formatContet(feeRuleDesc) }} formatHtml={formatHtml} />
    </ScrollView>
    <Button type="primary" capsule onPress={onClose}>
      <FormattedMessage id="orders.fee.understood" defaultMessage="知道了" />
    </Button>
  </Modal>
);

/**
 * Short rules take just the height they need, because the area doesn't grow; longer ones scroll
 * within 200, which keeps the button below in view.
 */
const styles = createStyle({
  dialog: { gap: 12, width: '80%', padding: 16, borderRadius: 12, backgroundColor: '$white' },
  title: { text: 'title', textAlign: 'center' },
  text: { text: 'body' },
  rules: { flexGrow: 0, maxHeight: 200 },
});
