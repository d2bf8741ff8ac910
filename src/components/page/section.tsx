import type { ReactNode } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { PelsaClipboard } from '@/components/clipboard/pelsa-clipboard';
import { Icon } from '@/components/icon/icon';
import { FormattedMessage } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { createStyle } from '@/utils/theme';

interface SectionProps {
  /** A card without one has no head. */
  title?: string;
  /** Beside the title. */
  note?: ReactNode;
  /** Small, at the right end of the title's line. */
  aside?: ReactNode;
  /** Marks what has to be filled in. */
  isRequired?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A white card of a page: `<Section title="订单信息"><Fact label="订单编号" copy={orderNo} /></Section>`. */
export const Section = ({ title, note, aside, isRequired, style, children }: SectionProps) => (
  <View style={[styles.card, style]}>
    {title ? (
      <View style={styles.head}>
        <Text role="heading" style={styles.title}>
          {title}
          {isRequired ? <Text style={styles.required}> *</Text> : null}
        </Text>
        {typeof note === 'string' ? <Text style={styles.note}>{note}</Text> : note}
        {typeof aside === 'string' ? <Text style={[styles.note, styles.aside]}>{aside}</Text> : aside}
      </View>
    ) : null}
    <View style={styles.body}>{children}</View>
  </View>
);

interface FactProps {
  label: ReactNode;
  /** What can be copied shows a button for it. */
  copy?: string;
  /** Leads to more about it. An arrow says so. */
  onPress?: () => void;
  /** For lists of them inside a panel. */
  isSmall?: boolean;
  children?: ReactNode;
}

/** A name with its value at the right end. */
export const Fact = ({ label, copy, onPress, isSmall, children }: FactProps) => {
  const name = [styles.name, isSmall && styles.small];
  const value = [styles.value, isSmall && styles.small];
  const fact = (
    <View style={styles.fact}>
      <Text style={name}>{label}</Text>
      <Text selectable={!!copy} style={value}>
        {copy ?? children}
      </Text>
      {copy ? <Copy text={copy} /> : null}
      {onPress ? <Icon type="icon-right" size={12} color="#999" /> : null}
    </View>
  );
  return onPress ? (
    <PressArea reach={6} onPress={onPress}>
      {fact}
    </PressArea>
  ) : (
    fact
  );
};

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
    alignItems: 'center',
    columnGap: 8,
    marginHorizontal: 12,
    paddingVertical: 12,
    borderBottomWidth: 0.5,
    borderColor: '$colorBorder',
  },
  title: { text: 'title' },
  required: { color: '$primaryColorRed' },
  note: { text: 'hint' },
  aside: { marginLeft: 'auto' },
  body: { gap: 12, padding: 12 },
  fact: { flexDirection: 'row', alignItems: 'baseline', gap: 8 },
  name: { text: 'quiet' },
  value: { text: 'body', flex: 1, textAlign: 'right' },
  small: { fontSize: 12, lineHeight: 18 },
  copy: { text: 'link', fontSize: 13 },
});
