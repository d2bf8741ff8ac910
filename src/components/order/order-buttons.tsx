import { View } from 'react-native';
import { Button, type ButtonProps } from '@/kit/button/button';
import { createStyle } from '@/utils/theme';

export interface OrderButton {
  label: string;
  onPress: () => void;
  /** "secondary" has the primary colour without being filled. */
  type?: ButtonProps['type'];
}

interface OrderButtonsProps {
  buttons: OrderButton[];
  /** At the foot of a page, which they fill, instead of at the foot of a card. */
  footer?: boolean;
}

/** What can be done with an order. */
export const OrderButtons = ({ buttons, footer }: OrderButtonsProps) =>
  buttons.length ? (
    <View style={[styles.row, footer && styles.footer]}>
      {buttons.map(({ label, type, onPress }) => (
        <Button
          key={label}
          type={type}
          onPress={onPress}
          style={[styles.button, footer && { flexGrow: 1, minWidth: `${88 / buttons.length}%` }]}
          textStyle={styles.label}
        >
          {label}
        </Button>
      ))}
    </View>
  ) : null;

const styles = createStyle({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    gap: 8,
    paddingHorizontal: 12,
    paddingVertical: 8,
  },
  footer: { paddingVertical: 6, backgroundColor: '$white' },
  button: { paddingHorizontal: 11, paddingVertical: 6, borderRadius: 30 },
  label: { size: 'body' },
});
