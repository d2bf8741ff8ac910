/*
 * Lays out a refund that getExpectedRefund has already worked out: the total price, what was paid,
 * the points and cash withheld, the coupons and the refunded sums. The only sum derived here is
 * the cash part of the product. The deduction lines from the reply merely itemise the withheld
 * sums and are not added up. The chosen coupon belongs to the caller, so a new choice goes up
 * through handleCouponChange and returns as new amounts. The only state kept here is whether the
 * rules of the product fee are open.
 */
import { useState } from 'react';
import { Text } from 'react-native';
import { CommonModal } from '@/app/shell/common-modal';
import { Icon } from '@/components/icon/icon';
import { Section } from '@/components/page/section';
import { FormatFee } from '@/components/price/format-fee';
import { HtmlContentView } from '@/components/rich-text/html-content-view';
import { formatHtml } from '@/components/rich-text/page-templates';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import type { FlightOrderType } from '@/services/types/codes';
import type { DeductionLine } from '@/services/types/flight/refunds';
import { sumYuan } from '@/utils/numbers';
import { formatContet } from '@/utils/rich-text';
import { createStyle, themes } from '@/utils/theme';
import { FareLines } from '../fare-lines';
import {
  Detail,
  ExpandableAmount,
  Extras,
  Paid,
  PaidByCards,
  RefundTotals,
  SmallFee,
  Withheld,
  WithheldPoints,
} from '../refund-amount-parts';
import { CouponSection } from './coupon-section';
import type { getExpectedRefund } from './expected-refund';
import type { OfferedCoupon } from './refund-requests';

interface RefundAmountSectionProps {
  /**
   * Taken from the function itself, so a change to its result shows up here as a type error
   * instead of a wrong row.
   */
  amounts: ReturnType<typeof getExpectedRefund>;
  /**
   * Lines that explain withheld.cash. Those with a price of zero or less are not shown, and a
   * missing quantity counts as 1.
   */
  deductionDetails?: DeductionLine[];
  /**
   * Lines that explain withheld.point. They are shown only if points are withheld at all, whatever
   * the list contains.
   */
  deductionPoints?: DeductionLine[];
  /**
   * Only 'NORMAL' adds the note that cash is deducted first.
   */
  orderType?: FlightOrderType;
  isInter: boolean;
  /** Coupons used for the payment are returned. */
  returnsCoupons: boolean;
  /**
   * This and the next two props are collected by the rest parameter and spread into CouponSection,
   * so their names have to match its props.
   */
  couponList: OfferedCoupon[];
  /**
   * Holds one coupon at most, as the page passes either the current one or an empty list.
   */
  selectedCouponList: OfferedCoupon[];
  handleCouponChange: (coupons: OfferedCoupon[]) => void;
}

/** The amounts paid, withheld and refunded. */
export function RefundAmountSection({
  amounts,
  deductionDetails = [],
  deductionPoints = [],
  orderType,
  isInter,
  returnsCoupons,
  ...coupons
}: RefundAmountSectionProps) {
  // The currency sign is needed as text for the lines of the extras, because their message takes
  // strings and can't contain a FormatFee element.
  const { formatMessage, getCurrency } = useIntl();
  const { fares, changeFees, extras, product, productCards, productFee, total, ticketCash } = amounts;
  const { paid, withheld, refunded } = amounts;
  // The part of the product that was not paid by cards. With a product of 300 and cards worth 100,
  // the row shows 200. If cards covered all of it, the result is 0 and the row is left out.
  const productCash = sumYuan(product, -productCards);
  // Rows for the product, the ticket points, the product cash, the withheld points and the product
  // fee disappear at zero, while the ticket cash and the withheld cash stay visible even then.
  // Deduction rows use their index as key, so their titles may repeat.
  return (
    <Section
      title={formatMessage({ id: 'tickets.refund.amounts', defaultMessage: '预计退还金额' })}
      note={
        returnsCoupons
          ? formatMessage({ id: 'tickets.confirm.couponsBack', defaultMessage: '（优惠券原路退回）' })
          : undefined
      }
    >
      <ExpandableAmount
        title={formatMessage({ id: 'tickets.refund.total', defaultMessage: '总价' })}
        value={<FormatFee fee={total} padFloat={false} />}
      >
        {fares.map(fare => (
          <FareLines key={fare.journey.flightId} {...fare} isInter={isInter} />
        ))}
        {extras.map(({ name, price: money, products }) => (
          <Extras
            key={name}
            name={name}
            money={money}
            lines={products.map(({ name: productName, quantity, price }) =>
              formatMessage(
                { id: 'tickets.confirm.extra', defaultMessage: '{name}x{quantity} 总价{price}' },
                { name: productName, quantity, price: `${getCurrency()}${price}` },
              ),
            )}
          />
        ))}
        {product > 0 ? (
          <Detail
            name={formatMessage({ id: 'tickets.confirm.product', defaultMessage: '产品金额' })}
            value={<SmallFee fee={product} />}
          />
        ) : null}
      </ExpandableAmount>
      <Paid sum={paid} hasChangeFees={changeFees > 0}>
        {paid.point > 0 ? (
          <Detail
            name={formatMessage({ id: 'tickets.confirm.byPoints', defaultMessage: '机票积分抵扣' })}
            value={paid.point}
          />
        ) : null}
        <Detail
          name={formatMessage({ id: 'tickets.confirm.byCash', defaultMessage: '机票现金支付' })}
          value={<SmallFee fee={ticketCash} />}
        />
        {productCash > 0 ? (
          <Detail
            name={formatMessage({ id: 'tickets.confirm.productPaid', defaultMessage: '产品现金支付' })}
            value={<SmallFee fee={productCash} />}
          />
        ) : null}
        <PaidByCards fee={productCards} />
      </Paid>
      {withheld.point > 0 ? (
        <ExpandableAmount
          title={formatMessage({ id: 'tickets.refund.pointsKept', defaultMessage: '需扣积分' })}
          value={<WithheldPoints point={withheld.point} />}
        >
          {deductionPoints.map(({ title, price, quantity = 1 }, index) => (
            <Detail key={index} name={title} value={`-${price} x${quantity}`} />
          ))}
        </ExpandableAmount>
      ) : null}
      <ExpandableAmount
        isLast
        title={formatMessage({ id: 'tickets.refund.cashKept', defaultMessage: '需扣现金' })}
        note={
          orderType === 'NORMAL'
            ? formatMessage({
                id: 'tickets.confirm.cashFirst',
                defaultMessage: '系统将为您优先扣除购票时使用的现金',
              })
            : undefined
        }
        value={<Withheld cash={withheld.cash} />}
      >
        {deductionDetails
          .filter(({ price }) => price > 0)
          .map(({ title, price, quantity = 1 }, index) => (
            <Detail
              key={index}
              name={title}
              value={
                <Text>
                  <Withheld cash={price} size={12} />
                  {` x${quantity}`}
                </Text>
              }
            />
          ))}
        {productFee > 0 ? <ProductFee fee={productFee} rules={amounts.productRules} /> : null}
      </ExpandableAmount>
      <CouponSection {...coupons} />
      <RefundTotals {...refunded} />
    </Section>
  );
}

/** The fee for the product that the ticket was exchanged for. A press opens its rules. */
function ProductFee({ fee, rules = '' }: { fee: number; rules?: string }) {
  // Without rules the modal still opens, with an empty text, since the default gives formatContet
  // a string in any case.
  const { formatMessage } = useIntl();
  const [isOpen, setIsOpen] = useState(false);
  // Shared by the modal's own closing and its footer button, so both leave the same state behind.
  const close = () => setIsOpen(false);
  // The modal is a sibling of the press area, not a child, so a press inside it doesn't count as a
  // press on the row that opens it.
  return (
    <>
      <PressArea hitSlop={6} onPress={() => setIsOpen(true)}>
        <Detail
          name={
            <Text>
              <FormattedMessage
                id="tickets.confirm.productFee"
                defaultMessage="产品退款手续费"
                style={styles.link}
              />{' '}
              <Icon type="icon-zhuyix" size={12} color={themes.$noticeText} />
            </Text>
          }
          value={<Withheld cash={fee} size={12} />}
        />
      </PressArea>
      <CommonModal
        visible={isOpen}
        title={formatMessage({ id: 'tickets.confirm.feeRules', defaultMessage: '产品退款手续费说明' })}
        onClose={close}
        bodyStyle={styles.rules}
        footerProps={{
          capsule: true,
          btnText: formatMessage({ id: 'tickets.confirm.understood', defaultMessage: '我知道了' }),
          onPress: close,
        }}
      >
        <HtmlContentView source={{ html: formatContet(rules) }} formatHtml={formatHtml} />
      </CommonModal>
    </>
  );
}

const styles = createStyle({
  link: { color: '$noticeText', textDecorationLine: 'underline' },
  rules: { paddingHorizontal: 16 },
});
