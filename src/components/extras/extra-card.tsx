import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { createStyle } from '@/utils/theme';
import { Section } from '../page/section';

interface ExtraCardProps {
  /** Name of the passenger. */
  name: string;
  note?: string;
  /** Price, next to the name. */
  amount?: ReactNode;
  children?: ReactNode;
}

/** Card for the extras of one passenger on one flight. */
export const ExtraCard = ({ name, note, amount, children }: ExtraCardProps) => (
  <Section isFull style={styles.card}>
    <View style={styles.heading}>
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      {amount}
    </View>
    {note ? <Text style={styles.note}>{note}</Text> : null}
    {children}
  </Section>
);

const styles = createStyle({
  card: { padding: 12 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { text: 'heading', flex: 1 },
  note: { text: 'hint', marginTop: 2 },
});
