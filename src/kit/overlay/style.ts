import { StyleSheet } from 'react-native';
import { createKitStyle } from '../theme/create-kit-style';

export const styleSheet = createKitStyle({
  wrapper: { ...StyleSheet.absoluteFill, alignItems: 'center', overflow: 'hidden' },
});
