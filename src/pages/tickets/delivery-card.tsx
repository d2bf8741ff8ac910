/*
 * Offers baggage delivery as a row with a price and a checkbox, and unfolds the delivery form
 * while the box is checked. The card holds no state: the caller owns the checkbox and passes the
 * form's props, which go through unchanged.
 */
import type { ComponentProps } from 'react';
import { Text } from 'react-native';
import { DeliveryForm } from '@/components/extras/delivery-form';
import { RowBox } from '@/components/form/row-box';
import { DashedLine } from '@/components/layout/dashed-line';
import { Row, Section } from '@/components/page/section';
import { FormatFee } from '@/components/price/format-fee';
import { FormattedMessage } from '@/i18n/intl';
import { createStyle } from '@/utils/theme';

interface DeliveryCardProps extends ComponentProps<typeof DeliveryForm> {
  /**
   * Also the accessible name of the checkbox, by which screen readers and the tests find it.
   */
  title: string;
  /** Per piece. */
  price?: number | string;
  /** Number of pieces, shown beside the price. */
  pieces?: number;
  /**
   * Unchecking unmounts the form, so whatever has to survive that must be kept by the caller and
   * not in the form.
   */
  checked: boolean;
  /**
   * Gets the requested state. Nothing changes on screen until the caller passes it back as
   * checked.
   */
  onChange: (checked: boolean) => void;
}

/** Baggage delivery with a checkbox. Once checked, it asks for the details. */
export const DeliveryCard = ({ title, price, pieces, checked, onChange, ...form }: DeliveryCardProps) => (
  <Section isList>
    <Row
      label={
        <Text numberOfLines={2} style={styles.title}>
          {title}
        </Text>
      }
      value={
        <>
          <Text style={styles.unit}>
            <FormatFee fee={price} size={18} padFloat={false} />
            {pieces ? (
              <FormattedMessage
                id="tickets.delivery.pieces"
                defaultMessage=" x {pieces}件"
                values={{ pieces }}
              />
            ) : (
              <FormattedMessage id="flights.baggage.perPiece" defaultMessage="/件" />
            )}
          </Text>
          <RowBox checked={checked} onChange={onChange} accessibilityLabel={title} />
        </>
      }
    >
      {checked ? (
        <>
          <DashedLine style={styles.cut} />
          <DeliveryForm {...form} />
        </>
      ) : null}
    </Row>
  </Section>
);

const styles = createStyle({
  title: { text: 'heading', flexShrink: 1 },
  unit: { text: 'hint' },
  cut: { marginHorizontal: -12 },
});
