import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { create } from 'zustand';

const useGrayMode = create(() => ({ on: false }));

/** Settings of the whole display. */
export const ScreenInfo = {
  openGrayMode(on: boolean) {
    useGrayMode.setState({ on });
  },
};

/** Everything that the app shows stands in here. */
export function Display({ children }: { children: ReactNode }) {
  const { on } = useGrayMode();
  return (
    // A view that came and went with the filter would show the screens anew.
    <View collapsable={false} style={[styles.display, on && styles.grey]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  display: { flex: 1 },
  grey: { filter: [{ grayscale: 1 }] },
});
