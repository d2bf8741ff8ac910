/*
 * Lists the amounts that apply to the purchase as a whole, as rows whose presence depends on flags
 * in visibleTO. The amounts are taken from the contract as they are and only formatted here. The
 * coupon and point rows are built by the parent and put into their places in the list, while the
 * gift card row is built below and leads to the card selection through gotoCardSelect. For
 * passengers, the list gains a first row with the price of the items and is followed by a
 * subtotal.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Icon } from '@/components/icon/icon';
import { Row, Section } from '@/components/page/section';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import type { PreOrderRender } from '@/services/types/trade/checkout';
import { createStyle, themes } from '@/utils/theme';
import { contractOf } from './rendered';
import { Subtotal } from './subtotal';

interface PlatformPriceSectionProps {
  preOrderData: PreOrderRender;
  gotoCardSelect: () => void;
  /** Bought for named passengers: starts with the price of all items, and ends with the amount due. */
  isForPassengers?: boolean;
  /**
   * Rendered without a look at couponInfoIsVisible, so the node itself decides whether it shows
   * anything. The points node, in contrast, is left out unless memberPointsIsVisible is set.
   */
  coupons: ReactNode;
  points: ReactNode;
}

/** The fees and discounts of the whole purchase. */
export function PlatformPriceSection({
  preOrderData,
  gotoCardSelect,
  isForPassengers,
  coupons,
  points,
}: PlatformPriceSectionProps) {
  const { formatMessage, formatPriceNumber } = useIntl();
  const { visibleTO = {} } = preOrderData;
  const contract = contractOf(preOrderData);
  // The defaults cover missing amounts, so that the comparisons with 0 and the formatting below
  // get numbers.
  const { shippingAmtExcludeShopDiscount = 0, shippingDiscountAmt = 0, platformDiscountAmt = 0 } = contract;
  // Puts the minus sign only before amounts above 0. A price of 500 is shown as a deduction, while
  // 0 is formatted without a sign.
  const off = (price: number) => `${price > 0 ? '-' : ''}${formatPriceNumber({ price })}`;
  const { platformActivityFeeIsVisible, couponInfoIsVisible, memberPointsIsVisible } = visibleTO;
  const { shippingFeeIsVisible, shoppingCardInfoVisible } = visibleTO;
  // One set flag is enough to keep the section. With none set, the subtotal for passengers
  // disappears too, because it is rendered together with the list further down.
  if (
    ![
      platformActivityFeeIsVisible,
      couponInfoIsVisible,
      memberPointsIsVisible,
      shippingFeeIsVisible,
      shoppingCardInfoVisible,
    ].some(Boolean)
  ) {
    return null;
  }

  // The title that names coupons and points together is used only if both are on offer. It is
  // never used for passengers, whatever the flags say.
  const isEither = !isForPassengers && couponInfoIsVisible && memberPointsIsVisible;
  const section = (
    <Section
      isList
      title={
        isEither ? formatMessage({ id: 'payment.benefits', defaultMessage: '使用优惠券&积分' }) : undefined
      }
      note={
        <View style={styles.note}>
          <Icon type="information" size="xs" color={themes.$lightGray} />
          <FormattedMessage
            id="payment.benefits.either"
            defaultMessage="积分和优惠券不能叠加使用"
            style={styles.noteText}
          />
        </View>
      }
    >
      {isForPassengers ? (
        <Row
          label={formatMessage({
            id: 'trade.cart.priceDetailModal.originalPriceLabel',
            defaultMessage: '商品总价',
          })}
          value={formatPriceNumber({ price: contract.skuAmt ?? 0 })}
        />
      ) : null}
      {platformActivityFeeIsVisible ? (
        <Row
          label={formatMessage({
            id: 'trade.preorder.table.platformDiscountLabel',
            defaultMessage: '平台优惠',
          })}
          value={off(platformDiscountAmt)}
        />
      ) : null}
      {coupons}
      {shippingFeeIsVisible ? (
        <Row
          label={formatMessage({ id: 'trade.preorder.table.platformShipFeeLabel', defaultMessage: '运费' })}
          value={formatPriceNumber({ price: shippingAmtExcludeShopDiscount })}
        />
      ) : null}
      {shippingFeeIsVisible && shippingDiscountAmt > 0 ? (
        <Row
          label={formatMessage({
            id: 'trade.preorder.table.platformShipDiscountLabel',
            defaultMessage: '运费优惠',
          })}
          value={off(shippingDiscountAmt)}
        />
      ) : null}
      {shoppingCardInfoVisible ? (
        <CardSection preOrderData={preOrderData} gotoCardSelect={gotoCardSelect} />
      ) : null}
      {memberPointsIsVisible ? points : null}
    </Section>
  );
  // The subtotal takes its count and cash from the contract and does not add up the rows above it.
  return isForPassengers ? (
    <>
      {section}
      <Subtotal count={contract.skuTotalCount} cash={contract.needPayAmt} />
    </>
  ) : (
    section
  );
}

type CardSectionProps = Pick<PlatformPriceSectionProps, 'preOrderData' | 'gotoCardSelect'>;

/** The gift cards that pay a part of the price. */
function CardSection({ preOrderData, gotoCardSelect }: CardSectionProps) {
  const { formatMessage, formatPriceNumber } = useIntl();
  const { visibleInfo, benefitInfo, priceInfo } = preOrderData;
  // The parent has tested the flag of the same name in visibleTO. This one comes from visibleInfo,
  // so the row needs both to be set.
  if (!visibleInfo?.shoppingCardInfoVisible) return null;
  return (
    <Row
      label={formatMessage({ id: 'trade.preorder.table.cardLabel', defaultMessage: '礼品卡' })}
      note={formatMessage(
        { id: 'trade.preorder.table.cardSelectText', defaultMessage: '已选{count}张' },
        { count: benefitInfo?.totalUsedCount ?? 0 },
      )}
      value={formatMessage(
        { id: 'order.cardSelection.replaceMoney', defaultMessage: '抵用{amount}元' },
        { amount: formatPriceNumber({ price: priceInfo?.benefitDiscountFee ?? 0 }) },
      )}
      onPress={gotoCardSelect}
    />
  );
}

const styles = createStyle({
  // Below the title.
  note: { flexDirection: 'row', alignItems: 'center', gap: 4, width: '100%' },
  noteText: { text: 'hint' },
});
