import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { PelsaClipboard } from '@/components/clipboard/pelsa-clipboard';
import { FormattedMessage } from '@/i18n/intl';
import { createStyle } from '@/utils/theme';

interface SectionProps {
  title: string;
  /** Beside the title. */
  note?: string;
  /** Small, at the right end of the title's line. */
  aside?: string;
  /** Marks what has to be filled in. */
  isRequired?: boolean;
  children?: ReactNode;
}

/** A card of an order's or a refund's page. */
export const Section = ({ title, note, aside, isRequired, children }: SectionProps) => (
  <View style={styles.card}>
    <View style={styles.head}>
      <Text role="heading" style={styles.title}>
        {title}
        {isRequired ? <Text style={styles.required}> *</Text> : null}
        {note ? <Text style={styles.note}>{note}</Text> : null}
      </Text>
      {aside ? <Text style={styles.aside}>{aside}</Text> : null}
    </View>
    <View style={styles.body}>{children}</View>
  </View>
);

interface RowProps {
  label: ReactNode;
  /** What can be copied shows a button for it. */
  copy?: string;
  children?: ReactNode;
}

/** A name with its value at the right end. */
export const Row = ({ label, copy, children }: RowProps) => (
  <View style={styles.row}>
    <Text style={styles.label}>{label}</Text>
    <Text selectable={!!copy} style={styles.value}>
      {copy ?? children}
    </Text>
    {copy ? <Copy text={copy} /> : null}
  </View>
);

export const Copy = ({ text }: { text: string }) => (
  <PelsaClipboard text={text}>
    <FormattedMessage id="trade.order.Replication" defaultMessage="复制" style={styles.copy} />
  </PelsaClipboard>
);

const styles = createStyle({
  card: { borderRadius: '$radius_common', backgroundColor: '$white', overflow: 'hidden' },
  head: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    columnGap: 12,
    marginHorizontal: 12,
    paddingVertical: 12,
    borderBottomWidth: 0.5,
    borderColor: '$colorBorder',
  },
  title: { text: 'title' },
  aside: { text: 'note' },
  required: { color: '$primaryColorRed' },
  note: { color: '$colorTextPlaceholder', fontWeight: '400' },
  body: { gap: 12, padding: 12 },
  row: { flexDirection: 'row', alignItems: 'baseline', gap: 8 },
  label: { text: 'quiet' },
  value: { text: 'body', flex: 1, textAlign: 'right' },
  copy: { color: '$primaryColor', fontSize: 13, lineHeight: 20 },
});
