import { Text, View } from 'react-native';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Checkbox } from '@/kit/checkbox/checkbox';
import type { AnclProduct } from '@/services/types/flight/ancillaries';
import { createStyle, themes } from '@/utils/theme';
import { Icon } from '../icon/icon';
import { FormatFee } from '../price/format-fee';
import { Stepper } from '../stepper/stepper';
import { isSoldByWeight } from './baggage-offer';
import { ExtraCard } from './extra-card';
import { ProductTerms } from './product-terms';

interface BagCardProps {
  /** Of the passenger. */
  name: string;
  /** What the ticket holds already, or why there is no more. */
  note?: string;
  /** On offer for the passenger on the flight. */
  product?: AnclProduct;
  /** Pieces or kilograms. */
  count: number;
  onChange: (product: AnclProduct, count: number) => void;
}

/** The extra baggage of one passenger on one flight. */
export function BagCard({ name, note, product, count, onChange }: BagCardProps) {
  const { formatMessage } = useIntl();
  if (!product) return <ExtraCard name={name} note={note} />;
  const isWeight = isSoldByWeight(product);
  const weightLabel = formatMessage({ id: 'flights.baggage.weight', defaultMessage: '请输入购买重量：' });
  return (
    <ExtraCard name={name} note={note}>
      <View style={styles.product}>
        <Icon type="hangli" size={20} color={themes.$primaryColor} />
        <View style={styles.words}>
          <Text style={styles.text}>{product.productName}</Text>
          <ProductTerms product={product} />
        </View>
        <Text style={styles.unit}>
          <FormatFee fee={product.salePrice} padFloat={false} />
          {isWeight ? '/KG' : formatMessage({ id: 'flights.baggage.perPiece', defaultMessage: '/件' })}
        </Text>
        {isWeight ? null : (
          <Checkbox
            checked={count > 0}
            onChange={isWanted => onChange(product, Number(isWanted))}
            accessibilityLabel={`${name} ${product.productName}`}
          />
        )}
      </View>
      {isWeight ? (
        <>
          <Text style={styles.limit}>
            <FormattedMessage id="flights.baggage.limit" defaultMessage="托运行李限量购买，最多购买" />
            <Text style={styles.most}> {product.saleQuantity}</Text> KG
          </Text>
          <View style={styles.weight}>
            <Text style={[styles.text, styles.words]}>{weightLabel}</Text>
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

const styles = createStyle({
  product: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 12 },
  words: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: { flexShrink: 1, color: '$colorText', fontSize: 14, lineHeight: 20 },
  unit: { color: '$colorTextNote', fontSize: 12 },
  limit: { marginTop: 8, color: '$colorTextNote', fontSize: 12, lineHeight: 18 },
  most: { color: '$primaryColorRed' },
  weight: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 12 },
  input: { width: 48 },
  stepper: { alignSelf: 'center' },
});
