import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { CommonModal } from '@/app/shell/common-modal';
import { useIntl } from '@/i18n/intl';
import { yuan } from '@/i18n/price';
import { sumYuan } from '@/utils/numbers';
import { createStyle } from '@/utils/theme';
import type { OrderAmounts } from './order-payment';
import { Detail } from './section';

interface PriceDetailModalProps {
  visible: boolean;
  onClose: () => void;
  amountObj: OrderAmounts;
  allAmount: number;
  couponAmount: number;
  pointAmount: number;
  isInter: boolean;
  /** The bar with the total and the button. */
  footer: ReactNode;
}

/** What the price is made of, and what lowers it. */
export function PriceDetailModal({
  visible,
  onClose,
  amountObj,
  allAmount,
  couponAmount,
  pointAmount,
  isInter,
  footer,
}: PriceDetailModalProps) {
  const { formatMessage } = useIntl();
  const sign = formatMessage({ id: 'flights.price.sign', defaultMessage: '￥' });
  const { ticket, tax, yq } = amountObj;
  const extras = [
    {
      name: formatMessage({ id: 'flights.price.insurance', defaultMessage: '保险' }),
      amount: amountObj.insurance,
    },
    { name: formatMessage({ id: 'flights.price.meals', defaultMessage: '餐食' }), amount: amountObj.meal },
    {
      name: formatMessage({ id: 'flights.price.delivery', defaultMessage: '行李寄送' }),
      amount: amountObj.baggageDelivery,
    },
    {
      name: formatMessage({ id: 'flights.price.baggage', defaultMessage: '额外托运行李' }),
      amount: amountObj.checkBaggage,
    },
    {
      name: formatMessage({ id: 'flights.extra.JHSC', defaultMessage: '机会升舱' }),
      amount: amountObj.jhsc,
    },
    {
      name: formatMessage({ id: 'flights.extra.DJKSC', defaultMessage: '登机口升舱' }),
      amount: amountObj.djksc,
    },
    {
      name: formatMessage({ id: 'flights.confirm.post', defaultMessage: '行程单寄送' }),
      amount: amountObj.mailItinerary,
    },
  ];
  return (
    <CommonModal
      visible={visible}
      title={formatMessage({ id: 'flights.confirm.details', defaultMessage: '优惠明细' })}
      onClose={onClose}
      style={styles.sheet}
      bodyStyle={styles.body}
      footerProps={{ renderFooter: () => footer }}
      footerStyle={styles.footer}
    >
      <Group
        title={formatMessage({ id: 'flights.confirm.trip', defaultMessage: '机票&保险附加' })}
        amount={yuan(allAmount)}
      />
      <Detail
        label={formatMessage({ id: 'flights.confirm.tickets', defaultMessage: '机票' })}
        value={`${sign}${ticket}`}
        style={styles.row}
      />
      <Detail
        label={
          isInter
            ? formatMessage({ id: 'flights.price.taxes', defaultMessage: '税费' })
            : formatMessage({ id: 'flights.confirm.surcharges', defaultMessage: '燃油附加费&民航基金' })
        }
        value={`${sign}${sumYuan(tax, yq)}`}
        style={styles.row}
      />
      {extras.map(({ name, amount }) =>
        amount > 0 ? <Detail key={name} label={name} value={`${sign}${amount}`} style={styles.row} /> : null,
      )}
      <Group
        title={formatMessage({ id: 'flights.confirm.coupon', defaultMessage: '优惠券' })}
        amount={`-${yuan(couponAmount)}`}
      />
      <Group
        title={formatMessage({ id: 'flights.confirm.points', defaultMessage: '积分抵扣' })}
        amount={`-${yuan(pointAmount)}`}
      />
    </CommonModal>
  );
}

const Group = ({ title, amount }: { title: string; amount: string }) => (
  <View style={styles.group}>
    <Text style={styles.title}>{title}</Text>
    <Text style={styles.amount}>{amount}</Text>
  </View>
);

const styles = createStyle({
  sheet: { height: 'auto', maxHeight: '70%' },
  body: { paddingHorizontal: 16, paddingBottom: 16 },
  footer: { paddingHorizontal: 12, paddingVertical: 0 },
  group: { flexDirection: 'row', justifyContent: 'space-between', gap: 16, marginTop: 12 },
  title: { text: 'title', flex: 1 },
  amount: { text: 'title', color: '$primaryColorRed' },
  row: { marginTop: 8 },
});
