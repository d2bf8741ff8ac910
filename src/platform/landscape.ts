import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';

/** Rotates the display while the screen is open. */
export function useLandscape() {
  const navigation = useNavigation();
  useLayoutEffect(() => navigation.setOptions({ orientation: 'landscape' }), [navigation]);
}
