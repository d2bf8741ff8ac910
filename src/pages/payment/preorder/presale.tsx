/*
 * Renders three separate parts of a pre-sale purchase: the tips on dates, the two payment stages,
 * and the mobile number for the balance notice. The first two read the pre-sale info of the first
 * line of the purchase, so further lines have no influence on them. None of them keeps state, and
 * a changed mobile number goes to the parent through onChange.
 */
import { Text, View } from 'react-native';
import { useChoice } from '@/app/shell/choice';
import { Row, Section } from '@/components/page/section';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { NavigationService } from '@/platform/navigation';
import type { PreOrderRender } from '@/services/types/trade/checkout';
import { formatDate } from '@/utils/dates';
import { createStyle } from '@/utils/theme';
import { firstLineOf } from './rendered';

/** When the balance of a pre-sale can be paid, and when the goods are sent. */
export function PresaleTipSection({ preOrderData }: { preOrderData: PreOrderRender }) {
  const { canShowBalanceTime, shipTimeVisible } = preOrderData.visibleTO ?? {};
  // Without this return, an empty box with its padding and background would remain when neither
  // tip is shown.
  if (!canShowBalanceTime && !shipTimeVisible) return null;
  // The shipping tip depends on deliveryTimeType. RELATIVE_TIME uses relativeDay, so 3 gives
  // "最晚在3天内发货". Any other value, even a missing one, uses absoluteTime as a date.
  const info = firstLineOf(preOrderData)?.preSaleInfoTO ?? {};
  return (
    <View style={styles.tips}>
      {canShowBalanceTime ? (
        <FormattedMessage
          id="trade.preorder.table.balancePayTip"
          defaultMessage="{beginDate}起可支付尾款，优惠、运费等均在支付尾款时使用与支付"
          values={{ beginDate: formatDate(info.balancePaymentStartTime) }}
          style={styles.tip}
        />
      ) : null}
      {shipTimeVisible ? (
        <Text style={styles.tip}>
          <FormattedMessage id="trade.preorder.presale.ship.time" defaultMessage="发货时间：" />
          {info.deliveryTimeType === 'RELATIVE_TIME' ? (
            <FormattedMessage
              id="trade.preorder.presale.ship.time.relative.value"
              defaultMessage="最晚在{date}天内发货"
              values={{ date: info.relativeDay }}
            />
          ) : (
            <FormattedMessage
              id="trade.preorder.presale.ship.time.absolute.value"
              defaultMessage="最晚在{date}前发货"
              values={{ date: formatDate(info.absoluteTime) }}
            />
          )}
        </Text>
      ) : null}
    </View>
  );
}

interface PresaleStageSectionProps {
  preOrderData: PreOrderRender;
  /**
   * False while the deposit is being paid, which highlights the first stage. True when the balance
   * is being paid, which highlights the second.
   */
  isBalancePayConfirm: boolean;
}

/** The deposit and the balance of a pre-sale. The part that is due now is highlighted. */
export function PresaleStageSection({ preOrderData, isBalancePayConfirm }: PresaleStageSectionProps) {
  const { formatMessage, formatPriceNumber } = useIntl();
  // Missing info or amounts count as 0, so both stages are always listed, whatever the data
  // contains.
  const { preSaleAmount = 0, balanceSaleAmount = 0 } = firstLineOf(preOrderData)?.preSaleInfoTO ?? {};
  // The two isNow values are opposites of the same flag, so exactly one stage is highlighted.
  const stages = [
    {
      name: formatMessage({ id: 'trade.preorder.table.presaleStageOneLabel', defaultMessage: '阶段一' }),
      text: formatMessage(
        { id: 'order.presaleStage.goodsDeposit', defaultMessage: '商品订金{amount}' },
        { amount: formatPriceNumber({ price: preSaleAmount }) },
      ),
      isNow: !isBalancePayConfirm,
    },
    {
      name: formatMessage({ id: 'trade.preorder.table.presaleStageTwoLabel', defaultMessage: '阶段二' }),
      text: formatMessage(
        { id: 'order.presaleStage.goodsLastPay', defaultMessage: '商品尾款{amount}' },
        { amount: formatPriceNumber({ price: balanceSaleAmount }) },
      ),
      isNow: isBalancePayConfirm,
    },
  ];
  // The name serves as the key, so the translations of the two stage names must differ from each
  // other.
  return stages.map(({ name, text, isNow }) => (
    <View key={name} style={styles.stage}>
      <Text style={[styles.name, isNow && styles.now]}>{name}</Text>
      <Text style={[styles.name, isNow && styles.now]}>{text}</Text>
    </View>
  ));
}

interface BalanceMobileProps {
  /**
   * Both the value shown in the row and the number that the ChangeMobile page receives as
   * presaleMobile.
   */
  mobile?: string;
  onChange: (mobile: string) => void;
}

/** The mobile number that is notified when the balance can be paid. */
export function BalanceMobile({ mobile, onChange }: BalanceMobileProps) {
  const { formatMessage } = useIntl();
  // This is the only use of onChange here: the result of useChoice travels to the ChangeMobile
  // page as a parameter, and the row itself never changes the number. The hook has to be called
  // during rendering, not inside onPress.
  const choice = useChoice(onChange);
  return (
    <Section isList>
      <Row
        label={formatMessage({
          id: 'trade.preorder.table.balanceMobileLabel',
          defaultMessage: '尾款通知手机号',
        })}
        value={mobile}
        onPress={() => NavigationService.navigate('ChangeMobile', { presaleMobile: mobile, choice })}
      />
    </Section>
  );
}

const styles = createStyle({
  tips: {
    gap: 4,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: '$radius_common',
    backgroundColor: '$noticeBackground',
  },
  tip: { text: 'small', color: '$noticeText' },
  stage: { flexDirection: 'row', justifyContent: 'space-between' },
  name: { text: 'quiet' },
  now: { color: '$primaryColor', fontWeight: '600' },
});
