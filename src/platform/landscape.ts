import { useNavigation } from '@react-navigation/native';
import { useEffect, useLayoutEffect } from 'react';
import { StatusBar } from 'react-native';
import { useIsInFront } from './navigation';

/** Rotates the display and hides the status bar while the screen is open. */
export function useLandscape() {
  const navigation = useNavigation();
  const isInFront = useIsInFront();
  useLayoutEffect(() => navigation.setOptions({ orientation: 'landscape' }), [navigation]);
  // The screen option for this would also change the status bar's colour on all other screens.
  useEffect(() => {
    if (!isInFront) return;
    const entry = StatusBar.pushStackEntry({ hidden: true });
    return () => void StatusBar.popStackEntry(entry);
  }, [isInFront]);
}
