import { type ReactNode, useContext } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { LocaleContext } from '../locale/locale-provider';

/** One state or variant of a component, with its name. */
export function Section({ name, children }: { name: string; children: ReactNode }) {
  return (
    <View style={styles.section}>
      <Text style={styles.name}>{name}</Text>
      {children}
    </View>
  );
}

/** Lays out small components in a row. */
export function Row({ children }: { children: ReactNode }) {
  return <View style={styles.row}>{children}</View>;
}

/** Returns sample texts in the gallery's language: `const say = useSay(); say('待付款', 'To pay')`. */
export function useSay() {
  const { locale } = useContext(LocaleContext);
  return (chinese: string, english: string) => (locale?.lang === 'en-us' ? english : chinese);
}

const styles = StyleSheet.create({
  section: { padding: 16, gap: 12 },
  name: { color: '#888', fontSize: 13 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 16 },
});
