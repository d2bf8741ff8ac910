import { View } from 'react-native';
import { Button, type ButtonProps } from '@/kit/button/button';
import { createStyle } from '@/utils/theme';
import { FootBar } from '../page/foot-bar';

export interface OrderButton {
  label: string;
  onPress: () => void;
  type?: ButtonProps['type'];
}

interface OrderButtonsProps {
  buttons: OrderButton[];
  /** Shows the buttons in a `FootBar` instead of a card. */
  footer?: boolean;
}

export function OrderButtons({ buttons, footer }: OrderButtonsProps) {
  if (!buttons.length) return null;
  const look = footer
    ? undefined
    : { style: [styles.button, buttons.length > 3 && styles.narrow], textStyle: styles.label };
  // Two operations may have the same label.
  const all = buttons.map(({ label, type, onPress }, index) => (
    <Button key={index} type={type} onPress={onPress} {...look}>
      {label}
    </Button>
  ));
  return footer ? <FootBar>{all}</FootBar> : <View style={styles.row}>{all}</View>;
}

const styles = createStyle({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    columnGap: 6,
    rowGap: 8,
    paddingHorizontal: 12,
    paddingVertical: 8,
  },
  button: { minWidth: 64, paddingHorizontal: 11, paddingVertical: 5, borderRadius: 30 },
  // So that four buttons fit in a row.
  narrow: { paddingHorizontal: 7 },
  label: { size: 'body' },
});
