import type { ComponentProps } from 'react';
import { Text, View } from 'react-native';
import { DeliveryForm } from '@/components/extras/delivery-form';
import { DashedLine } from '@/components/layout/dashed-line';
import { FormatFee } from '@/components/price/format-fee';
import { FormattedMessage } from '@/i18n/intl';
import { Checkbox } from '@/kit/checkbox/checkbox';
import { createStyle } from '@/utils/theme';

interface DeliveryCardProps extends ComponentProps<typeof DeliveryForm> {
  title: string;
  /** Of one piece. */
  price?: number | string;
  /** How many pieces the card speaks of. */
  pieces?: number;
  checked: boolean;
  onChange: (checked: boolean) => void;
}

/** Baggage that is brought home. Once it is ticked it asks for more. */
export const DeliveryCard = ({ title, price, pieces, checked, onChange, ...form }: DeliveryCardProps) => (
  <View style={styles.card}>
    <View style={styles.head}>
      <Text numberOfLines={2} style={styles.title}>
        {title}
      </Text>
      <Text style={styles.unit}>
        <FormatFee fee={price} size={18} padFloat={false} />
        {pieces ? (
          <FormattedMessage id="tickets.delivery.pieces" defaultMessage=" x {pieces}件" values={{ pieces }} />
        ) : (
          <FormattedMessage id="flights.baggage.perPiece" defaultMessage="/件" />
        )}
      </Text>
      <Checkbox checked={checked} onChange={onChange} accessibilityLabel={title} />
    </View>
    {checked ? (
      <>
        <DashedLine style={styles.divider} />
        <View style={styles.form}>
          <DeliveryForm {...form} />
        </View>
      </>
    ) : null}
  </View>
);

const styles = createStyle({
  card: { borderRadius: '$radius_common', backgroundColor: '$white', overflow: 'hidden' },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 56, paddingHorizontal: 12 },
  title: { text: 'heading', flex: 1 },
  unit: { text: 'hint' },
  divider: { justifyContent: 'flex-start' },
  form: { marginTop: -12, paddingHorizontal: 12, paddingBottom: 12 },
});
