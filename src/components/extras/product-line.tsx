import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import type { AnclProduct } from '@/services/types/flight/ancillaries';
import { createStyle, themes } from '@/utils/theme';
import { Icon } from '../icon/icon';
import { FormatFee } from '../price/format-fee';
import { ProductTerms } from './product-terms';

interface ProductLineProps {
  product: AnclProduct;
  /** What it is called, where its own name isn't enough. */
  name?: string;
  icon?: 'hangli';
  /** What the price is for: "/件". */
  unit?: string;
  /** Of the price. */
  size?: number;
  /** What chooses it. */
  children?: ReactNode;
}

/** An extra within a passenger's card, with its terms and its price. */
export const ProductLine = ({ product, name, icon, unit, size, children }: ProductLineProps) => (
  <View style={styles.line}>
    {icon ? <Icon type={icon} size={20} color={themes.$primaryColor} /> : null}
    <View style={styles.words}>
      <Text numberOfLines={2} style={styles.name}>
        {name ?? product.productName}
      </Text>
      <ProductTerms product={product} />
    </View>
    <Text style={styles.unit}>
      <FormatFee fee={product.salePrice} size={size} padFloat={false} />
      {unit}
    </Text>
    {children}
  </View>
);

const styles = createStyle({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 12 },
  words: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { text: 'body', flexShrink: 1 },
  unit: { text: 'hint' },
});
