import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { Icon } from '@/components/icon/icon';
import { FormattedMessage, translate } from '@/i18n/intl';
import type { ProductRule } from '@/services/types/exchange';
import { ITEM_BUSINESS_TYPE_DICT } from '@/utils/constants/items';
import { createStyle, themes } from '@/utils/theme';
import { hasRule } from './passenger-rules';

interface NoteSectionProps {
  /** "COUPON_EXCHANGE" is paid with coupons. */
  saleType?: string;
  businessType?: string;
  rule?: ProductRule;
}

/** Notes for buyers of a flight product. */
export function NoteSection({ saleType, businessType, rule }: NoteSectionProps) {
  const notes = hasRule(businessType)
    ? rule?.orderNotes
    : businessType === ITEM_BUSINESS_TYPE_DICT.luckyBag
      ? translate(
          'payment.notes.bag',
          '兑换航班时，每个订单仅限一名旅客使用。如需多人同行，需分别下单兑换，由于舱位库存数量有限，无法保证不同订单旅客可以兑换到相同航程。',
        )
      : saleType === 'COUPON_EXCHANGE'
        ? translate(
            'payment.notes.coupons',
            '1.同一订单中如有多位乘机人，需使用多张对应人数的优惠券，每位乘机人使用一张优惠券；同一笔订单内不支持部分使用优惠券。',
          )
        : null;
  if (notes === undefined || notes === '') return null;
  return (
    <View style={styles.box}>
      <View style={styles.head}>
        <Icon type="exclamation" size={16} color={themes.$undone} />
        <FormattedMessage id="payment.notes.title" defaultMessage="注意事项" style={styles.title} />
      </View>
      {notes ? <Text style={styles.text}>{notes}</Text> : <RefundNotes />}
    </View>
  );
}

/** The refund rules of a mystery box. */
const RefundNotes = () => (
  <>
    <Text style={styles.text}>
      <FormattedMessage
        id="payment.notes.noRefund"
        defaultMessage="1.产品有效期内（即所选航线最后一次随机抽取结束前）{what}。"
        values={{
          what: <Mark>{translate('payment.notes.noRefund.what', '不可退款')}</Mark>,
        }}
      />
    </Text>
    <Text style={styles.text}>
      <FormattedMessage
        id="payment.notes.cash"
        defaultMessage="2.以现金支付且到期仍未兑换机票的订单，将在产品到期后{time}内原路退款，产品随之失效。"
        values={{ time: <RefundTime /> }}
      />
    </Text>
    <Text style={styles.text}>
      <FormattedMessage
        id="payment.notes.cashAndCoupons"
        defaultMessage="3.以现金和优惠券支付的订单，现金部分将在产品到期后{time}内原路退款，优惠券不予退还。"
        values={{ time: <RefundTime /> }}
      />
    </Text>
  </>
);

const RefundTime = () => <Mark>{translate('payment.notes.time', '15个工作日')}</Mark>;
const Mark = ({ children }: { children: ReactNode }) => <Text style={styles.mark}>{children}</Text>;

const styles = createStyle({
  box: { gap: 6, padding: 12, borderRadius: '$radius_common', backgroundColor: '$undoneBackground' },
  head: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  title: { text: 'title', size: 'body', color: '$undone' },
  text: { text: 'small' },
  mark: { color: '$primaryColorRed', fontWeight: '600' },
});
