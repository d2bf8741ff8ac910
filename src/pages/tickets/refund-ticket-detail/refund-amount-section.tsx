import { type ReactNode, useState } from 'react';
import { Text, View } from 'react-native';
import { Icon } from '@/components/icon/icon';
import { FormatFee } from '@/components/price/format-fee';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { sumYuan } from '@/utils/numbers';
import { createStyle, themes } from '@/utils/theme';
import { FareLines, HeadLine } from '../fare-lines';
import { Section } from '../section';
import type { CashAndPoints, ExtraLine, getRefundAmounts } from './refund-amounts';

const POINTS_COLOR = '#FB6404';

/** What was paid, what is kept of it and what comes back. */
export function RefundAmountSection({ amounts }: { amounts: ReturnType<typeof getRefundAmounts> }) {
  const { formatMessage, getCurrency } = useIntl();
  const { fares, changeFees, insurance, others, total, paid, refunded, withheld, deductions, offset } =
    amounts;
  const tickets = formatMessage({ id: 'tickets.fare.price', defaultMessage: '机票' });
  const names = {
    tax: formatMessage({ id: 'tickets.fare.tax', defaultMessage: '民航基金' }),
    yq: formatMessage({ id: 'tickets.fare.fuel', defaultMessage: '燃油附加费' }),
    changeFee: formatMessage({ id: 'tickets.fare.changeFee', defaultMessage: '改期手续费' }),
  };
  const minus = `-${getCurrency()}`;

  return (
    <Section title={formatMessage({ id: 'tickets.refund.amounts', defaultMessage: '预计退还金额' })}>
      <Folded
        title={formatMessage({ id: 'tickets.refund.total', defaultMessage: '总价' })}
        value={<FormatFee fee={total} padFloat={false} />}
      >
        {fares.map(fare => (
          <FareLines key={fare.journey.flightId} {...fare} names={names} />
        ))}
        <Extras name={formatMessage({ id: 'flights.extra.BX', defaultMessage: '保险' })} {...insurance} />
        <Extras
          name={formatMessage({ id: 'tickets.extras.title', defaultMessage: '附加服务' })}
          {...others}
        />
      </Folded>
      <Folded
        title={formatMessage({ id: 'tickets.refund.paid', defaultMessage: '可退航段实际支付' })}
        note={
          changeFees > 0
            ? formatMessage({ id: 'tickets.refund.withoutFee', defaultMessage: '（不包含改期手续费）' })
            : undefined
        }
        value={<Sum {...paid} />}
      >
        {paid.point > 0 ? (
          <Detail
            name={formatMessage({ id: 'tickets.refund.byPoints', defaultMessage: '积分抵扣' })}
            value={paid.point}
          />
        ) : null}
        <Detail
          name={formatMessage({ id: 'tickets.refund.byCash', defaultMessage: '现金支付' })}
          value={<FormatFee fee={paid.cash} size={12} padFloat={false} color={themes.$lightGray} />}
        />
      </Folded>
      {withheld.point > 0 ? (
        <Folded
          title={formatMessage({ id: 'tickets.refund.pointsKept', defaultMessage: '需扣积分' })}
          note={formatMessage({
            id: 'tickets.refund.pointsFirst',
            defaultMessage: '系统将为您优先扣除购票时使用的积分',
          })}
          value={<Text style={styles.points}>-{withheld.point}</Text>}
        >
          {deductions.map(({ name = tickets, point }, index) =>
            point > 0 ? <Detail key={index} name={name} value={`-${point}`} /> : null,
          )}
        </Folded>
      ) : null}
      <Folded
        title={formatMessage({ id: 'tickets.refund.cashKept', defaultMessage: '需扣现金' })}
        note={formatMessage({
          id: 'tickets.refund.cashFirst',
          defaultMessage: '退票手续费优先从已支付现金部分扣除',
        })}
        value={
          <FormatFee fee={withheld.cash} sign={withheld.cash > 0 ? minus : undefined} padFloat={false} />
        }
      >
        {deductions.map(({ name = tickets, cash }, index) =>
          cash > 0 ? (
            <Detail
              key={index}
              name={name}
              value={
                <FormatFee fee={cash} sign={minus} size={12} padFloat={false} color={themes.$lightGray} />
              }
            />
          ) : null,
        )}
      </Folded>
      {offset.cash > 0 || offset.point > 0 ? (
        <View style={[styles.head, styles.row]}>
          <FormattedMessage
            id="tickets.refund.offset"
            defaultMessage="抵扣退票手续费"
            style={[styles.title, styles.words]}
          />
          <Sum {...offset} />
        </View>
      ) : null}
      <View style={styles.totals}>
        <View style={styles.total}>
          <FormattedMessage id="tickets.refund.back" defaultMessage="预计退还合计：" style={styles.text} />
          <FormatFee fee={sumYuan(refunded.cash, Math.max(0, offset.cash))} size={20} bold padFloat={false} />
        </View>
        {refunded.point > 0 ? (
          <View style={styles.total}>
            <FormattedMessage
              id="tickets.refund.pointsBack"
              defaultMessage="退还积分："
              style={styles.text}
            />
            <Text style={styles.points}>{refunded.point + Math.max(0, offset.point)}</Text>
          </View>
        ) : null}
      </View>
    </Section>
  );
}

interface FoldedProps {
  title: string;
  note?: string;
  value: ReactNode;
  children: ReactNode;
}

/** A sum that unfolds what it is made of. */
function Folded({ title, note, value, children }: FoldedProps) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={styles.row}>
      <PressArea aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)} style={styles.head}>
        <View style={styles.words}>
          <Text style={styles.title}>{title}</Text>
          {note ? <Text style={styles.note}>{note}</Text> : null}
        </View>
        {value}
        <Icon type={isOpen ? 'icon-up' : 'icon-down'} size={12} color={themes.$lightGray} />
      </PressArea>
      {isOpen ? <View style={styles.details}>{children}</View> : null}
    </View>
  );
}

/** Money, and points beside it. */
const Sum = ({ cash, point }: CashAndPoints) => (
  <View style={styles.sum}>
    <FormatFee fee={cash} padFloat={false} />
    {point > 0 ? (
      <>
        <Text style={styles.points}>+</Text>
        <Icon type="icon-jifenguanli" size={14} color={POINTS_COLOR} />
        <Text style={styles.points}>{point}</Text>
      </>
    ) : null}
  </View>
);

const Detail = ({ name, value }: { name?: string; value: ReactNode }) => (
  <View style={styles.detail}>
    <Text style={[styles.text, styles.words]}>{name}</Text>
    <Text style={styles.text}>{value}</Text>
  </View>
);

function Extras({ name, money, details }: { name: string; money: number; details: ExtraLine[] }) {
  const { getCurrency } = useIntl();
  if (!money) return null;
  return (
    <View>
      <HeadLine name={name} total={money} />
      {details.map(({ productName, salePrice, count }, index) => (
        <Text key={index} style={styles.text}>
          {`${productName} ${getCurrency()}${salePrice}x${count}`}
        </Text>
      ))}
    </View>
  );
}

const styles = createStyle({
  row: { paddingBottom: 12, borderBottomWidth: 0.5, borderColor: '$colorBorder' },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 24 },
  words: { flex: 1 },
  title: { color: '$colorText', fontSize: 14, lineHeight: 20 },
  note: { color: '#F8A306', fontSize: 11, lineHeight: 16 },
  details: { gap: 8, marginTop: 8, padding: 12, borderRadius: '$radius_common', backgroundColor: '#FAFAFA' },
  detail: { flexDirection: 'row', gap: 12 },
  text: { color: '$lightGray', fontSize: 12, lineHeight: 18 },
  sum: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  points: { color: POINTS_COLOR, fontSize: 16 },
  totals: { alignItems: 'flex-end', gap: 4 },
  total: { flexDirection: 'row', alignItems: 'baseline' },
});
