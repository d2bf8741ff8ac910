import { useState } from 'react';
import { Text, View } from 'react-native';
import { Icon } from '@/components/icon/icon';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { yuan } from '@/i18n/price';
import { Button } from '@/kit/button/button';
import { PressArea } from '@/kit/press-area';
import { showConfirmDialog } from '@/utils/dialogs';
import { sumYuan } from '@/utils/numbers';
import { createStyle, themes } from '@/utils/theme';
import type { OrderAmounts } from './order-payment';
import { PriceDetailModal } from './price-detail-modal';

interface FooterSectionProps {
  amountObj: OrderAmounts;
  allAmount: number;
  couponAmount: number;
  pointAmount: number;
  passengers: unknown[];
  isInter?: boolean;
  /** A fare of a round-trip discount, which can be used a few times only. */
  isRA?: boolean;
  onSubmit: () => void;
}

/** What is left to pay, and the button that pays it. */
export function FooterSection({
  amountObj,
  allAmount,
  couponAmount,
  pointAmount,
  passengers,
  isInter = false,
  isRA = false,
  onSubmit,
}: FooterSectionProps) {
  const { formatMessage } = useIntl();
  const [isOpen, setIsOpen] = useState(false);

  function pay() {
    setIsOpen(false);
    if (!isRA) return onSubmit();
    showConfirmDialog(
      formatMessage({ id: 'common.modal.tipTitle', defaultMessage: '提示' }),
      formatMessage({
        id: 'flights.confirm.discountUse',
        defaultMessage: '出票成功后，会扣减往返折扣机票使用次数，是否去支付？',
      }),
      onSubmit,
      { okText: formatMessage({ id: 'flights.confirm.goPay', defaultMessage: '去支付' }), activeOk: true },
    );
  }

  const bar = (
    <View style={styles.bar}>
      <View style={styles.sums}>
        <View style={styles.line}>
          <FormattedMessage
            id="flights.book.people"
            defaultMessage="共{count}人"
            values={{ count: passengers.length }}
            style={styles.text}
          />
          <Text numberOfLines={1} adjustsFontSizeToFit style={styles.total}>
            {yuan(Math.max(0, sumYuan(allAmount, -couponAmount, -pointAmount)))}
          </Text>
        </View>
        <FormattedMessage
          id="flights.confirm.saved"
          defaultMessage="已优惠¥{amount}"
          values={{ amount: pointAmount > 0 ? pointAmount : couponAmount }}
          style={styles.text}
        />
      </View>
      <PressArea reach={12} onPress={() => setIsOpen(!isOpen)} style={styles.details}>
        {isOpen ? (
          <FormattedMessage id="flights.confirm.detail" defaultMessage="优惠详情" style={styles.text} />
        ) : (
          <FormattedMessage id="flights.confirm.details" defaultMessage="优惠明细" style={styles.text} />
        )}
        <Icon type={isOpen ? 'icon-down' : 'icon-up'} size={12} color={themes.$colorBtnText} />
      </PressArea>
      <Button type="primary" capsule onPress={pay} style={styles.button}>
        {formatMessage({ id: 'flights.confirm.pay', defaultMessage: '立即支付' })}
      </Button>
    </View>
  );
  return (
    <View style={styles.footer}>
      {bar}
      <PriceDetailModal
        visible={isOpen}
        onClose={() => setIsOpen(false)}
        amountObj={amountObj}
        allAmount={allAmount}
        couponAmount={couponAmount}
        pointAmount={pointAmount}
        isInter={isInter}
        footer={bar}
      />
    </View>
  );
}

const styles = createStyle({
  footer: { paddingHorizontal: 12, backgroundColor: '$white', boxShadow: '0px -2px 8px rgba(0, 0, 0, 0.06)' },
  bar: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 60 },
  sums: { flex: 1, alignItems: 'flex-end' },
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'flex-end',
    columnGap: 6,
  },
  text: { text: 'note' },
  total: { text: 'figure', flexShrink: 1, color: '$primaryColorRed', lineHeight: 26 },
  details: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  button: { minWidth: 104, height: 40 },
});
