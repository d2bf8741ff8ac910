import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { RowBox } from '@/components/form/row-box';
import { Row } from '@/components/page/section';
import { yuan } from '@/i18n/price';
import type { AnclProduct } from '@/services/types/flight/ancillaries';
import { extrasStyles as styles } from './extras-styles';

interface OrderExtraRowProps {
  title: string;
  /** Shown after the title. */
  mark?: ReactNode;
  product: AnclProduct;
  checked: boolean;
  onChange: (checked: boolean) => void;
  /** Details to fill in once the extra is chosen. */
  children: ReactNode;
}

/** A row with a checkbox, for an extra of the whole order. */
export const OrderExtraRow = ({ title, mark, product, checked, onChange, children }: OrderExtraRowProps) => (
  <Row
    label={
      <>
        <Text numberOfLines={1} maxFontSizeMultiplier={1.6} style={styles.title}>
          {title}
        </Text>
        {mark}
      </>
    }
    value={
      <>
        <Text style={styles.price}>{yuan(product.salePrice ?? 0)}</Text>
        <RowBox checked={checked} onChange={onChange} accessibilityLabel={title} />
      </>
    }
  >
    {checked ? children : null}
  </Row>
);
