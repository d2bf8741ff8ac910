/*
 * Lists the key facts of an order, with both numbers offered for copying, and leaves out the rows
 * whose value is unknown.
 */
import { Fact, Section } from '@/components/page/section';
import { FormatFee } from '@/components/price/format-fee';
import { useIntl } from '@/i18n/intl';

interface OrderInfoSectionProps {
  orderNo: string;
  itemId?: string;
  /** Undefined if unknown. */
  totalPrice?: number;
  /** Date and time. */
  createTime?: string;
}

/** The numbers, the amount and the creation time of an order. */
export function OrderInfoSection({ orderNo, itemId, totalPrice, createTime }: OrderInfoSectionProps) {
  const { formatMessage } = useIntl();
  // The amount is compared with undefined, so an order that costs 0 still shows it; an empty item
  // number or time is dropped. The first 19 characters of the time run from the year to the
  // seconds. Cutting there removes fractions and the zone offset without converting the time, and
  // the 'T' becomes a space.
  return (
    <Section title={formatMessage({ id: 'tickets.info.title', defaultMessage: '订单信息' })}>
      {totalPrice === undefined ? null : (
        <Fact label={formatMessage({ id: 'tickets.info.amount', defaultMessage: '订单金额' })}>
          <FormatFee fee={totalPrice} bold />
        </Fact>
      )}
      <Fact
        label={formatMessage({ id: 'tickets.info.orderNo', defaultMessage: '订单编号' })}
        copy={orderNo}
      />
      {itemId ? (
        <Fact
          label={formatMessage({ id: 'tickets.info.itemId', defaultMessage: '子订单编号' })}
          copy={itemId}
        />
      ) : null}
      {createTime ? (
        <Fact label={formatMessage({ id: 'tickets.info.createTime', defaultMessage: '下单时间' })}>
          {createTime.slice(0, 19).replace('T', ' ')}
        </Fact>
      ) : null}
    </Section>
  );
}
