import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { Section } from '@/components/page/section';
import { FormattedMessage, type MessageDescriptor, type MessageValues, useIntl } from '@/i18n/intl';
import { plainYuan } from '@/i18n/price';
import { textColumn } from '@/kit/inert';
import { createStyle } from '@/utils/theme';
import type { TripTicketFacts } from './ticket-facts';

const BUSINESS: MessageDescriptor = { id: 'flights.seat.cabin.C', defaultMessage: '公务舱' };
const CABINS: Partial<Record<string, MessageDescriptor>> = {
  F: { id: 'flights.seat.cabin.F', defaultMessage: '头等舱' },
  C: BUSINESS,
  J: BUSINESS,
  W: { id: 'flights.seat.cabin.W', defaultMessage: '超级经济舱' },
  Y: { id: 'flights.seat.cabin.Y', defaultMessage: '经济舱' },
};

interface TicketInfoProps {
  flight: TripTicketFacts;
  /** Replaces the details until they have loaded. */
  pending: ReactNode;
}

/** The price and the cabin of a ticket. */
export function TicketInfo({ flight, pending }: TicketInfoProps) {
  const { formatMessage } = useIntl();
  const { ticketNo = '', fare, tax, cabinCode = '' } = flight;
  const cabin = CABINS[cabinCode];
  return (
    <Section
      title={formatMessage({ id: 'trips.detail.ticket', defaultMessage: '客票信息' })}
      aside={
        pending ? undefined : (
          <FormattedMessage
            id="trips.detail.ticketNo"
            defaultMessage="票号：{ticketNo}"
            values={{ ticketNo }}
            selectable
            style={styles.number}
          />
        )
      }
    >
      {pending ? (
        <View style={styles.pending}>{pending}</View>
      ) : (
        <View style={styles.cells}>
          <Cell
            name={{ id: 'trips.detail.fare', defaultMessage: '票价CNY(不含税)' }}
            value={`¥${fare || '--'}`}
          />
          <Cell name={{ id: 'trips.detail.tax', defaultMessage: '税费' }} value={plainYuan(tax)} />
          <Cell
            name={{ id: 'trips.detail.cabin', defaultMessage: '舱位级别({code})' }}
            values={{ code: cabinCode }}
            value={cabin ? formatMessage(cabin) : '--'}
          />
        </View>
      )}
    </Section>
  );
}

interface CellProps {
  name: MessageDescriptor;
  values?: MessageValues;
  value: string;
}

const Cell = ({ name, values, value }: CellProps) => (
  <View {...textColumn} style={styles.cell}>
    <FormattedMessage {...name} values={values} style={styles.name} />
    <Text style={styles.value}>{value}</Text>
  </View>
);

const styles = createStyle({
  number: { text: 'note', marginLeft: 'auto' },
  pending: { alignItems: 'center', justifyContent: 'center', minHeight: 40 },
  cells: { flexDirection: 'row', gap: 8 },
  cell: { flex: 1, justifyContent: 'space-between', gap: 4 },
  name: { text: 'hint', lineHeight: 16 },
  value: { text: 'title' },
});
