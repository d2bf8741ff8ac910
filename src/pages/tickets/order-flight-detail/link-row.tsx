/*
 * Draws a pressable row with a text and an arrow at its end; without a handler the row is disabled
 * and loses the arrow, so it doesn't look like a link.
 */
import { Text } from 'react-native';
import { Icon } from '@/components/icon/icon';
import { PressArea } from '@/kit/press-area';
import { createStyle, themes } from '@/utils/theme';

interface LinkRowProps {
  title?: string;
  onPress?: () => void;
}

export const LinkRow = ({ title, onPress }: LinkRowProps) => (
  <PressArea disabled={!onPress} onPress={onPress} style={styles.row}>
    <Text style={styles.title}>{title}</Text>
    {onPress ? <Icon type="icon-right" size={12} color={themes.$colorTextNote} /> : null}
  </PressArea>
);

const styles = createStyle({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 36 },
  title: { text: 'body', flex: 1 },
});
