/*
 * Lets a passenger choose baggage in one of two ways, depending on how the product is sold: a
 * checkbox for a piece or a stepper for kilograms. The card holds no count itself; it shows
 * `count` and reports changes through `onChange`, so the parent must pass the new value back.
 */
import { Text, View } from 'react-native';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import type { AnclProduct } from '@/services/types/flight/ancillaries';
import { createStyle } from '@/utils/theme';
import { RowBox } from '../form/row-box';
import { Stepper } from '../stepper/stepper';
import { isSoldByWeight, specificationOf } from './baggage-offer';
import { ExtraCard } from './extra-card';
import { ProductLine } from './product-line';

interface BagCardProps {
  /** Name of the passenger. */
  name: string;
  /** Such as the baggage that the ticket includes. */
  note?: string;
  /** Undefined if the passenger can't buy baggage for the flight. */
  product?: AnclProduct;
  /** Number of pieces or kilograms. */
  count: number;
  /** For an issued ticket. Also shows the maximum weight of a piece. */
  isIssued?: boolean;
  /**
   * Receives the new total, not a difference: 0 or 1 for pieces, the kilograms for baggage sold by
   * weight.
   */
  onChange: (product: AnclProduct, count: number) => void;
}

/** Card to buy baggage for one passenger on one flight. */
export function BagCard({ name, note, product, count, isIssued, onChange }: BagCardProps) {
  const { formatMessage } = useIntl();
  // Must stay below the hook above, since React needs the same hooks in each render even if a
  // product appears later. The card then shows just the name and the note.
  if (!product) return <ExtraCard name={name} note={note} />;
  const isWeight = isSoldByWeight(product);
  const weightLabel = formatMessage({ id: 'flights.baggage.weight', defaultMessage: '请输入购买重量：' });
  const { totalCount, totalWeight } = specificationOf(product);
  // Needs both numbers, so a missing or zero one gives an empty text, which `filter(Boolean)`
  // below removes from the name. With 1 and 23 an issued ticket's product name is followed by
  // “1件（单件23kg）”.
  const measures =
    totalCount && totalWeight
      ? formatMessage(
          { id: 'flights.baggage.measures', defaultMessage: '{totalCount}件（单件{totalWeight}kg）' },
          { totalCount, totalWeight },
        )
      : '';
  // For pieces, any count above 0 ticks the box, and unticking reports 0. For weight,
  // `saleQuantity` serves twice: with 20, the hint names 20 KG and the stepper gets 20 as its
  // maximum.
  return (
    <ExtraCard name={name} note={note}>
      <ProductLine
        icon="hangli"
        product={product}
        name={isIssued && !isWeight ? [product.productName, measures].filter(Boolean).join(' ') : undefined}
        unit={isWeight ? '/KG' : formatMessage({ id: 'flights.baggage.perPiece', defaultMessage: '/件' })}
        size={isIssued ? 18 : undefined}
      >
        {isWeight ? null : (
          <RowBox
            checked={count > 0}
            onChange={isWanted => onChange(product, Number(isWanted))}
            accessibilityLabel={`${name} ${product.productName}`}
          />
        )}
      </ProductLine>
      {isWeight ? (
        <>
          {product.saleQuantity ? (
            <FormattedMessage
              id="flights.baggage.limit"
              defaultMessage="托运行李限量购买，最多购买{most}KG"
              values={{ most: <Text style={styles.most}>{product.saleQuantity}</Text> }}
              style={styles.limit}
            />
          ) : null}
          <View style={styles.weight}>
            <Text style={[styles.text, styles.grow]}>{weightLabel}</Text>
            <Stepper
              canInput
              eager
              max={product.saleQuantity}
              value={count}
              onChange={kilograms => onChange(product, kilograms)}
              inputStyle={styles.input}
              style={styles.stepper}
            />
            <Text style={styles.text}>KG</Text>
          </View>
        </>
      ) : null}
    </ExtraCard>
  );
}

/**
 * `grow` gives the label the spare width, which moves the stepper and its unit to the right end.
 */
const styles = createStyle({
  grow: { flex: 1 },
  text: { text: 'body', flexShrink: 1 },
  limit: { text: 'hint', marginTop: 8 },
  most: { color: '$primaryColorRed' },
  weight: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 12 },
  input: { width: 48 },
  stepper: { alignSelf: 'center' },
});
