import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';

/** Turns the display while the screen shows. */
export function useLandscape() {
  const navigation = useNavigation();
  useLayoutEffect(() => navigation.setOptions({ orientation: 'landscape' }), [navigation]);
}
