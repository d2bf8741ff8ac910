/*
 * Draws one order as a card: a shop header that opens the order, its items, and a button to review
 * it. The button is left out once the order's status is EVALUATED, while the card itself stays.
 */
import { Icon } from '@/components/icon/icon';
import { OrderButtons } from '@/components/order/order-buttons';
import { OrderHead } from '@/components/order/order-head';
import { OrderLineItem } from '@/components/order/order-line-item';
import { Section } from '@/components/page/section';
import { useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { NavigationService } from '@/platform/navigation';
import type { TradeOrder } from '@/services/types/trade/orders';
import { createStyle, themes } from '@/utils/theme';

/** Card of an order without a review. */
export function UncommentItem({ data }: { data: TradeOrder }) {
  const { formatMessage } = useIntl();
  // An order without lines still gives a card, with just its header and button. The whole order is
  // also handed to each line, next to the line's own data.
  const { id, shop, tradeOrderCommentStatus, tradeOrderLineList = [] } = data;
  return (
    <Section isFull style={styles.card}>
      <PressArea onPress={() => NavigationService.navigate('OrderDetail', { orderId: id })}>
        <OrderHead tag={<Icon type="outlet" size={15} />} title={shop?.shopName}>
          <Icon type="right" size={12} color={themes.$colorIconAssist} />
        </OrderHead>
      </PressArea>
      {/* Leaves out these fields, so that gifts look like other items and the shop's price is shown. */}
      {tradeOrderLineList.map(({ businessType: _, priceInfo: __, ...line }) => (
        <OrderLineItem key={line.id} line={line} order={data} source="confirmation" separator=" " />
      ))}
      {tradeOrderCommentStatus === 'EVALUATED' ? null : (
        <OrderButtons
          buttons={[
            {
              label: formatMessage({ id: 'member.comment.comment', defaultMessage: '评价' }),
              type: 'secondary',
              // Passes the order's id and not its items; CreateComment loads those itself. One
              // review form thus covers all items that it gets for the order.
              onPress: () => NavigationService.navigate('CreateComment', { orderId: id }),
            },
          ]}
        />
      )}
    </Section>
  );
}

const styles = createStyle({
  card: { marginBottom: 8 },
});
