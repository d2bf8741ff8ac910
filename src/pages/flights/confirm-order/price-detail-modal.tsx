/*
 * Lists what makes up the price in a sheet with three groups: the trip, the coupon and the points.
 * It calculates almost nothing itself: the group sums come in as props, and the rows come from the
 * order's amounts. The single addition joins tax and yq in one row.
 */
import type { ReactNode } from 'react';
import { Fact } from '@/components/page/section';
import { useIntl } from '@/i18n/intl';
import { yuan } from '@/i18n/price';
import { sumYuan } from '@/utils/numbers';
import { PriceGroup, PriceSheet } from '../price-sheet';
import type { OrderAmounts } from './order-payment';

interface PriceDetailModalProps {
  visible: boolean;
  onClose: () => void;
  amountObj: OrderAmounts;
  /**
   * Heads the first group. It isn't added up from the rows below it, so a new kind of charge needs
   * its own row here, or the rows won't explain the sum.
   */
  allAmount: number;
  /**
   * Passed as a positive amount, like pointAmount. The minus sign is added on display, and both
   * groups stay visible at zero.
   */
  couponAmount: number;
  pointAmount: number;
  /**
   * Changes the label of the tax row, not its amount: a tax of 50 and a yq of 20 show as 70 either
   * way.
   */
  isInter: boolean;
  /** The bar with the total and the button. */
  footer: ReactNode;
}

/** The parts of the price, and its discounts. */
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
  // Used for the single rows. The group sums are formatted by yuan() instead.
  const sign = formatMessage({ id: 'flights.price.sign', defaultMessage: '￥' });
  const { ticket, tax, yq } = amountObj;
  // Shown in this order, and just those above zero, while tickets and taxes appear even at zero.
  // The names serve as React keys, so two extras must not share one.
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
    <PriceSheet
      visible={visible}
      title={formatMessage({ id: 'flights.confirm.details', defaultMessage: '优惠明细' })}
      onClose={onClose}
      footer={footer}
    >
      <PriceGroup
        title={formatMessage({ id: 'flights.confirm.trip', defaultMessage: '机票&保险附加' })}
        sum={yuan(allAmount)}
      >
        <Fact isSmall label={formatMessage({ id: 'flights.confirm.tickets', defaultMessage: '机票' })}>
          {`${sign}${ticket}`}
        </Fact>
        <Fact
          isSmall
          label={
            isInter
              ? formatMessage({ id: 'flights.price.taxes', defaultMessage: '税费' })
              : formatMessage({ id: 'flights.confirm.surcharges', defaultMessage: '燃油附加费&民航基金' })
          }
        >
          {`${sign}${sumYuan(tax, yq)}`}
        </Fact>
        {extras.map(({ name, amount }) =>
          amount > 0 ? (
            <Fact isSmall key={name} label={name}>
              {`${sign}${amount}`}
            </Fact>
          ) : null,
        )}
      </PriceGroup>
      <PriceGroup
        title={formatMessage({ id: 'flights.confirm.coupon', defaultMessage: '优惠券' })}
        sum={`-${yuan(couponAmount)}`}
      />
      <PriceGroup
        title={formatMessage({ id: 'flights.confirm.points', defaultMessage: '积分抵扣' })}
        sum={`-${yuan(pointAmount)}`}
      />
    </PriceSheet>
  );
}
