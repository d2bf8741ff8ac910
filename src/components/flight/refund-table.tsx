import { Text, View } from 'react-native';
import { FormattedMessage } from '@/i18n/intl';
import { plainYuan } from '@/i18n/price';
import type { RefundFeeItem } from '@/services/types/flight/search';
import { createStyle } from '@/utils/theme';

/** Fees for one period before departure. */
interface RefundFeeRow {
  description?: string;
  timeType?: string;
  refundDesc?: string;
  rescheduledDesc?: string;
  changeDesc?: string;
}

const COLUMNS = ['refundDesc', 'rescheduledDesc', 'changeDesc'] as const;
const ENDORSEMENT = 2;

/** Merges consecutive entries of the same period into one row. */
export function toFeeRows(entries: RefundFeeItem[] = []): RefundFeeRow[] {
  const rows: RefundFeeRow[] = [];
  for (const { type, timeType, description, cashFee, feeDesc } of entries) {
    let row = rows.at(-1);
    if (!row || row.timeType !== timeType) {
      row = { description, timeType };
      rows.push(row);
    }
    const column = COLUMNS[type];
    if (column) row[column] = cashFee && type !== ENDORSEMENT ? plainYuan(cashFee) : feeDesc;
  }
  return rows;
}

/** Leaves out the name at the start of "起飞前-7天-48小时". */
function timeOf({ description = '' }: RefundFeeRow) {
  const pieces = description.split('-');
  return pieces.length === 3 ? pieces.slice(1).join('-') : description;
}

/** Table of the fees to refund, change or endorse a ticket, by period before departure. */
export function RefundTable({ data }: { data: RefundFeeRow[] }) {
  return (
    <View style={styles.table}>
      <View style={[styles.row, styles.header]}>
        <FormattedMessage
          id="flights.service.fee.time"
          defaultMessage="提退时间"
          style={[styles.title, styles.time]}
        />
        <FormattedMessage id="flights.service.fee.refund" defaultMessage="退票手续费" style={styles.title} />
        <FormattedMessage id="flights.service.fee.change" defaultMessage="变更手续费" style={styles.title} />
        <FormattedMessage id="flights.service.fee.endorse" defaultMessage="签转条件" style={styles.title} />
      </View>
      {data.map((row, index) => (
        <View key={index} style={[styles.row, index % 2 ? styles.shaded : null]}>
          <Text style={[styles.cell, styles.time]}>{timeOf(row)}</Text>
          {COLUMNS.map(column => (
            <Text key={column} style={styles.cell}>
              {row[column] || '--'}
            </Text>
          ))}
        </View>
      ))}
    </View>
  );
}

const cell = { size: 'small', width: '20%', paddingHorizontal: 2, textAlign: 'center' } as const;

const styles = createStyle({
  table: {
    marginTop: 8,
    borderTopLeftRadius: '$radius_common',
    borderTopRightRadius: '$radius_common',
    overflow: 'hidden',
  },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 36, paddingVertical: 8 },
  header: { backgroundColor: '$plusColor' },
  title: { ...cell, color: '$white' },
  shaded: { backgroundColor: '#F1F2F6' },
  cell: { ...cell, color: '$colorBtnText' },
  time: { width: '40%', paddingHorizontal: 8 },
});
