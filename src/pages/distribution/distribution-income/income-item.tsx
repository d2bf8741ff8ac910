/*
 * Draws one order from the income list as a card. The order number and the reward stand in the
 * head, and below them come the dates, the order amount and the settlement state. The state's text
 * and tone come from a table whose keys are the codes of the back end.
 */
import { Text, View } from 'react-native';
import { Section } from '@/components/page/section';
import { type StateTable, StateText } from '@/components/page/state';
import { FormatFee } from '@/components/price/format-fee';
import { FormattedMessage, translate } from '@/i18n/intl';
import type { Profit } from '@/services/types/distribution';
import { formatDate } from '@/utils/dates';
import { createStyle, themes } from '@/utils/theme';
import { Figure, Figures } from '../figures';
import { RewardPoints } from '../reward-points';

/**
 * The keys are the same codes that the income page sends as its status filter, so the two have to
 * change together. Each name is a function, so the text is looked up when it is needed and not
 * once on loading the module.
 */
const SETTLE_STATES: StateTable = {
  TO_SETTLE: { name: () => translate('distribution.income.unsettled', '未结算'), tone: 'over' },
  SETTLE: { name: () => translate('distribution.income.settled', '已结算'), tone: 'done' },
};

export const IncomeItem = ({ order }: { order: Profit }) => {
  // The default makes settleStatus a string that can index the table. A code without an entry
  // gives StateText an undefined state.
  const { tradeOrderCode, reward, tradeAmt, createdAt, updatedAt, settleStatus = '' } = order;
  // Missing values are handled by kind: an order without an amount shows 0, while an empty
  // settlement date shows a dash.
  return (
    <Section style={styles.card}>
      <View style={styles.head}>
        <Text style={styles.number}>
          <FormattedMessage hasColon id="distribution.order.orderNumber" defaultMessage="订单号" />
          {tradeOrderCode}
        </Text>
        <RewardPoints yuan={reward} style={styles.reward} />
      </View>
      <Figures>
        <Figure label={<FormattedMessage id="distribution.income.creatingDay" defaultMessage="创建日" />}>
          <Text style={styles.value}>{formatDate(createdAt)}</Text>
        </Figure>
        <Figure label={<FormattedMessage id="distribution.income.settlementDate" defaultMessage="结算日" />}>
          <Text style={styles.value}>{formatDate(updatedAt) || '-'}</Text>
        </Figure>
        <Figure label={<FormattedMessage id="distribution.income.orderAmount" defaultMessage="订单金额" />}>
          <FormatFee fee={tradeAmt ?? 0} size={12} color={themes.$colorText} />
        </Figure>
        <Figure label={<FormattedMessage id="distribution.income.status" defaultMessage="状态" />}>
          <StateText state={SETTLE_STATES[settleStatus]} isSmall isLight />
        </Figure>
      </Figures>
    </Section>
  );
};

/**
 * The order number takes the free width, which keeps the reward at the right edge even if the
 * number wraps. Aligning by baseline makes up for their different text sizes.
 */
const styles = createStyle({
  card: { marginBottom: 8 },
  head: { flexDirection: 'row', alignItems: 'baseline', gap: 8 },
  number: { text: 'body', flex: 1 },
  reward: { text: 'title', color: '$primaryColor' },
  value: { text: 'small' },
});
