import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { create } from 'zustand';

const useGrayMode = create(() => ({ on: false }));

export const ScreenInfo = {
  openGrayMode(on: boolean) {
    useGrayMode.setState({ on });
  },
};

/** Wraps the whole app and applies the grey mode. */
export function Display({ children }: { children: ReactNode }) {
  const { on } = useGrayMode();
  return (
    // Always rendered: adding the view later would remount all screens.
    <View collapsable={false} style={[styles.display, on && styles.grey]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  display: { flex: 1 },
  grey: { filter: [{ grayscale: 1 }] },
});
