import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import type { AnclProduct } from '@/services/types/flight/ancillaries';
import { createStyle, themes } from '@/utils/theme';
import { Icon } from '../icon/icon';
import { FormatFee } from '../price/format-fee';
import { ProductTerms } from './product-terms';

interface ProductLineProps {
  product: AnclProduct;
  /** By default the product's name. */
  name?: string;
  icon?: 'hangli';
  /** Unit after the price, such as "/件". */
  unit?: string;
  /** Font size of the price. */
  size?: number;
  /** Such as a checkbox. */
  children?: ReactNode;
}

/** Row for an extra with its price and terms. */
export const ProductLine = ({ product, name, icon, unit, size, children }: ProductLineProps) => (
  <View style={styles.line}>
    {icon ? <Icon type={icon} size={20} color={themes.$primaryColor} /> : null}
    <View style={styles.words}>
      <Text style={styles.name}>{name ?? product.productName}</Text>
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
