import { Section } from '@/components/page/section';
import { FormatFee } from '@/components/price/format-fee';
import { useIntl } from '@/i18n/intl';
import { sumYuan } from '@/utils/numbers';
import { FareLines } from '../fare-lines';
import {
  Detail,
  ExpandableAmount,
  Extras,
  Line,
  Paid,
  PaidByCards,
  RefundTotals,
  SmallFee,
  Sum,
  Withheld,
  WithheldPoints,
} from '../refund-amount-parts';
import type { ExtraLine, getRefundAmounts } from './refund-amounts';

/** The amounts paid, withheld and refunded. */
export function RefundAmountSection({ amounts }: { amounts: ReturnType<typeof getRefundAmounts> }) {
  const { formatMessage, getCurrency } = useIntl();
  const { fares, changeFees, insurance, others, total, withheld, deductions, offset } = amounts;
  const { paid, paidByCards, back } = amounts;
  const tickets = formatMessage({ id: 'tickets.fare.price', defaultMessage: '机票' });
  const toText = ({ productName, salePrice, count }: ExtraLine) =>
    [productName, `${getCurrency()}${salePrice}x${count}`].filter(Boolean).join(' ');

  return (
    <Section title={formatMessage({ id: 'tickets.refund.amounts', defaultMessage: '预计退还金额' })}>
      <ExpandableAmount
        title={formatMessage({ id: 'tickets.refund.total', defaultMessage: '总价' })}
        value={<FormatFee fee={total} padFloat={false} />}
      >
        {fares.map(fare => (
          <FareLines key={fare.journey.flightId} {...fare} />
        ))}
        {insurance.money ? (
          <Extras
            name={formatMessage({ id: 'flights.extra.BX', defaultMessage: '保险' })}
            money={insurance.money}
            lines={insurance.details.map(toText)}
          />
        ) : null}
        {others.money ? (
          <Extras
            name={formatMessage({ id: 'tickets.extras.title', defaultMessage: '附加服务' })}
            money={others.money}
            lines={others.details.map(toText)}
          />
        ) : null}
      </ExpandableAmount>
      <Paid sum={paid} hasChangeFees={changeFees > 0}>
        {paid.point > 0 ? (
          <Detail
            name={formatMessage({ id: 'tickets.refund.byPoints', defaultMessage: '积分抵扣' })}
            value={paid.point}
          />
        ) : null}
        <Detail
          name={formatMessage({ id: 'tickets.refund.byCash', defaultMessage: '现金支付' })}
          value={<SmallFee fee={sumYuan(paid.cash, -paidByCards)} />}
        />
        <PaidByCards fee={paidByCards} />
      </Paid>
      {withheld.point > 0 ? (
        <ExpandableAmount
          title={formatMessage({ id: 'tickets.refund.pointsKept', defaultMessage: '需扣积分' })}
          note={formatMessage({
            id: 'tickets.refund.pointsFirst',
            defaultMessage: '系统将为您优先扣除购票时使用的积分',
          })}
          value={<WithheldPoints point={withheld.point} />}
        >
          {deductions.map(({ name = tickets, point }, index) =>
            point > 0 ? <Detail key={index} name={name} value={`-${point}`} /> : null,
          )}
        </ExpandableAmount>
      ) : null}
      <ExpandableAmount
        isLast
        title={formatMessage({ id: 'tickets.refund.cashKept', defaultMessage: '需扣现金' })}
        note={formatMessage({
          id: 'tickets.refund.cashFirst',
          defaultMessage: '退票手续费优先从已支付现金部分扣除',
        })}
        value={<Withheld cash={withheld.cash} />}
      >
        {deductions.map(({ name = tickets, cash }, index) =>
          cash > 0 ? <Detail key={index} name={name} value={<Withheld cash={cash} size={12} />} /> : null,
        )}
      </ExpandableAmount>
      {offset.cash > 0 || offset.point > 0 ? (
        <Line
          title={formatMessage({ id: 'tickets.refund.offset', defaultMessage: '抵扣退票手续费' })}
          value={<Sum {...offset} />}
        />
      ) : null}
      <RefundTotals {...back} />
    </Section>
  );
}
