/*
 * Renders a card of labelled rows for an item in pre-sale, and nothing for other items.
 * SinglePromotionExtra takes the promotion, the former price and the member price from the item
 * context and works out the amounts. The payment type decides whether there is a row for the
 * balance and which steps are listed. Line lays out each row, and Delivery words the shipping date
 * by the activity's delivery type.
 */
import type { ReactNode } from 'react';
import { Text, useWindowDimensions, View } from 'react-native';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { PRESALE_TYPE } from '@/utils/constants/promotions';
import { formatDate } from '@/utils/dates';
import { createStyle } from '@/utils/theme';
import { useItemDetail } from './item-context';
import type { PromotionActivity } from './item-data';

const shortTime = (time?: number) => formatDate(time, 'custom', 'yy-MM-dd HH:mm');

/** Shows the payment steps and the shipping date of a pre-sale. */
export function SinglePromotionExtra() {
  const { formatPriceNumber } = useIntl();
  const { memberInfo } = useCommonData();
  const { singlePromotion, sku, existMemberPrice, memberPrice = 0 } = useItemDetail().dynamicData;
  // This also covers an item without a promotion, because undefined isn't 'PRESELL'. The return
  // must stay below the hooks, which have to run in the same order on each render.
  if (singlePromotion?.promotionType !== 'PRESELL') return null;
  const { activity, activityPrice, presellPay = 0 } = singlePromotion;
  // Paid members owe the lower of the two prices, which affects the balance but not the pre-sale
  // price row. With an activityPrice of 200, a memberPrice of 180 and a presellPay of 50, a
  // member's balance is 130 and that of others is 150.
  const ownPrice =
    existMemberPrice && memberInfo?.isPaid ? Math.min(memberPrice, activityPrice) : activityPrice;
  const { balancePaymentStartTime, balancePaymentEndTime } = activity;
  // The default of 0 keeps the crossed-out price away if there is no former price, as a price of 0
  // or more isn't below it.
  const { originalPrc = 0 } = sku;
  // With full payment there is no balance, so its row is left out and the process has two steps
  // instead of three.
  const isPaidAtOnce = activity.preSellPayTypeDict === PRESALE_TYPE.payAll;
  return (
    <View style={styles.card}>
      <View style={styles.box}>
        <Line label={<FormattedMessage id="trade.itemDetail.PreSalePrice" defaultMessage="预售价" />}>
          {formatPriceNumber({ price: activityPrice })}
          {activityPrice < originalPrc ? (
            <Text>
              {' '}
              <Text style={styles.former}>{formatPriceNumber({ price: originalPrc, isPrefix: false })}</Text>
            </Text>
          ) : null}
        </Line>
        {isPaidAtOnce ? null : (
          <Line label={<FormattedMessage id="trade.itemDetail.endOfParagraph" defaultMessage="尾款" />}>
            {formatPriceNumber({ price: ownPrice - presellPay })}
            <Text style={styles.note}>
              {` (${shortTime(balancePaymentStartTime)} ~ ${shortTime(balancePaymentEndTime)})`}
            </Text>
          </Line>
        )}
        <Line label={<FormattedMessage id="trade.itemDetail.Process" defaultMessage="流程" />}>
          {isPaidAtOnce ? (
            <FormattedMessage
              id="trade.itemDetail.fullDepositDelivery"
              defaultMessage="1.付全额订金 - 2.发货"
            />
          ) : (
            <FormattedMessage
              id="trade.itemDetail.DepositBalancePaymentDelivery"
              defaultMessage="1.付订金 - 2.付尾款 - 3.发货"
            />
          )}
        </Line>
        <Line label={<FormattedMessage id="trade.itemDetail.ship" defaultMessage="发货" />}>
          <Delivery activity={activity} />
        </Line>
      </View>
    </View>
  );
}

function Line({ label, children }: { label: ReactNode; children: ReactNode }) {
  // The label column grows with the system's text size, so the values still start at the same
  // position in all rows. At a fontScale of 1.5 it is 84 wide instead of 56.
  const { fontScale } = useWindowDimensions();
  return (
    <View style={styles.line}>
      <Text style={[styles.label, { width: 56 * fontScale }]}>{label}</Text>
      <Text style={styles.value}>{children}</Text>
    </View>
  );
}

function Delivery({ activity }: { activity: PromotionActivity }) {
  const { deliveryTimeTypeDict, deliveryDay, deliveryTime } = activity;
  // A relative date counts days from the payment, so the text needs only the number and no
  // calendar date.
  if (deliveryTimeTypeDict === 'RELATIVE_TIME') {
    return (
      <FormattedMessage
        id="trade.itemDetail.preSaleShippingAfter"
        defaultMessage="付款后{date}天发货"
        values={{ date: deliveryDay }}
      />
    );
  }
  // For another type the value stays empty, but the surrounding row still shows its label.
  if (deliveryTimeTypeDict !== 'ABSOLUTE_TIME') return null;
  return (
    <FormattedMessage
      id="trade.itemDetail.preSaleShippingTip"
      defaultMessage="当前商品预计将在{date}发货"
      values={{ date: formatDate(deliveryTime, 'day') }}
    />
  );
}

/**
 * label and value share one lineHeight, so their first lines match although their text styles
 * differ.
 */
const styles = createStyle({
  card: { paddingHorizontal: 12, paddingBottom: 12, backgroundColor: '$white' },
  box: { gap: 6, padding: 10, borderRadius: 6, backgroundColor: '$panelBackground' },
  line: { flexDirection: 'row', gap: 8 },
  label: { text: 'note', lineHeight: 20 },
  value: { text: 'small', flex: 1, lineHeight: 20 },
  former: { text: 'hint', textDecorationLine: 'line-through' },
  note: { text: 'hint' },
});
