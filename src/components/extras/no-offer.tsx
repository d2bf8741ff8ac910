/*
 * Puts the caller's message in a section of its own, as quiet text where extras would otherwise be
 * offered.
 */
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { createStyle } from '@/utils/theme';
import { Section } from '../page/section';

/** Explains why a flight has no extras. */
export const NoOffer = ({ children }: { children: ReactNode }) => (
  <Section>
    <Text style={styles.note}>{children}</Text>
  </Section>
);

const styles = createStyle({ note: { text: 'quiet' } });
