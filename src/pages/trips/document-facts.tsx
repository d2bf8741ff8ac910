import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useIntl } from '@/i18n/intl';
import { BuyerType, type InvoiceInfo, type InvoiceStatus } from '@/services/types/flight/documents';
import { createStyle, themes } from '@/utils/theme';

interface FactsProps {
  /** Rows without a value are left out. */
  rows: [label: string, value?: ReactNode][];
  /** Above the rows. */
  title?: string;
  /** Below them. */
  children?: ReactNode;
}

/** A card of names and values. */
export const Facts = ({ rows, title, children }: FactsProps) => (
  <View style={styles.card}>
    {title ? (
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
    ) : null}
    {rows
      .filter(([, value]) => value !== undefined && value !== '')
      .map(([label, value], index) => (
        <View key={label} style={[styles.row, index > 0 && styles.nextRow]}>
          <Text style={styles.label}>{label}</Text>
          <Text selectable style={styles.value}>
            {value}
          </Text>
        </View>
      ))}
    {children}
  </View>
);

const STATUS_COLORS: Record<InvoiceStatus, string> = {
  '0': themes.$statusFinish,
  '1': themes.$colorTextAssist,
  '2': themes.$statusBasic,
  '3': themes.$red,
};

/** What an itinerary document says, and how it stands with it. */
export function DocumentFacts({ document, children }: { document: InvoiceInfo; children?: ReactNode }) {
  const { formatMessage } = useIntl();
  const { status, buyerType, buyerId, buyerName } = document;
  const statusNames: Record<InvoiceStatus, string> = {
    '0': formatMessage({ id: 'trips.receipt.issued', defaultMessage: '已开具' }),
    '1': formatMessage({ id: 'trips.receipt.voided', defaultMessage: '已作废' }),
    '2': formatMessage({ id: 'trips.receipt.issuing', defaultMessage: '开具中' }),
    '3': formatMessage({ id: 'trips.receipt.failed', defaultMessage: '开具失败' }),
  };
  const buyer: FactsProps['rows'] =
    buyerType === BuyerType.person
      ? []
      : [
          [formatMessage({ id: 'trips.receipt.taxNumber', defaultMessage: '税号' }), buyerId],
          [formatMessage({ id: 'trips.receipt.company', defaultMessage: '企业名称' }), buyerName],
        ];
  return (
    <Facts
      rows={[
        [formatMessage({ id: 'trips.receipt.ticket', defaultMessage: '票号' }), document.ticketNo],
        [formatMessage({ id: 'trips.receipt.passenger', defaultMessage: '乘机人' }), document.passengerName],
        [formatMessage({ id: 'trips.receipt.document', defaultMessage: '证件号' }), document.passengerIdno],
        [formatMessage({ id: 'trips.receipt.total', defaultMessage: '合计金额' }), document.totalPrice],
        ...buyer,
        [
          formatMessage({ id: 'trips.receipt.result', defaultMessage: '开具结果' }),
          <Text key={status} style={{ color: STATUS_COLORS[status] }}>
            {statusNames[status]}
          </Text>,
        ],
        [formatMessage({ id: 'trips.receipt.email', defaultMessage: '邮箱' }), document.receiveEmail],
      ]}
    >
      {children}
    </Facts>
  );
}

const styles = createStyle({
  card: { paddingHorizontal: 12, borderRadius: '$radius_common', backgroundColor: '$white' },
  title: { text: 'title', paddingTop: 10 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 16, paddingVertical: 10 },
  nextRow: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: '$colorBorder' },
  label: { text: 'quiet' },
  value: { text: 'body', flex: 1, textAlign: 'right' },
});
