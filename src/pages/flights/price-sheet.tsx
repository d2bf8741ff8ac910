/*
 * Lays out the details of a price: `PriceSheet` is the modal frame, and `PriceGroup` is one titled
 * block inside it. Neither keeps state, so the caller controls visibility and supplies the footer.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { CommonModal } from '@/app/shell/common-modal';
import { createStyle } from '@/utils/theme';

interface PriceSheetProps {
  visible: boolean;
  title: string;
  onClose: () => void;
  /** The bar with the total and the button. */
  footer: ReactNode;
  children: ReactNode;
}

/** Sheet with the parts of a price. */
export const PriceSheet = ({ footer, ...sheet }: PriceSheetProps) => (
  <CommonModal
    {...sheet}
    style={styles.sheet}
    bodyStyle={styles.body}
    footerStyle={styles.footer}
    footerProps={{ renderFooter: () => footer }}
  />
);

interface PriceGroupProps {
  title: string;
  /**
   * Text that is ready to show, with its currency. Without it the title stands alone on its line.
   */
  sum?: string;
  /** A small `Fact` for each part of the sum. */
  children?: ReactNode;
}

export const PriceGroup = ({ title, sum, children }: PriceGroupProps) => (
  <View style={styles.group}>
    <View style={styles.line}>
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      <Text style={styles.sum}>{sum}</Text>
    </View>
    {children}
  </View>
);

/**
 * The sheet grows with its content up to 70% of the height. The footer has no padding, so the
 * caller's bar reaches the edges and brings its own.
 */
const styles = createStyle({
  sheet: { height: 'auto', maxHeight: '70%' },
  body: { paddingHorizontal: 16 },
  footer: { paddingHorizontal: 0, paddingVertical: 0 },
  group: { gap: 8, paddingVertical: 12, borderBottomWidth: 0.5, borderColor: '$colorBorder' },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  title: { text: 'title', flex: 1 },
  sum: { text: 'title', color: '$primaryColorRed' },
});
