import { StyleSheet } from 'react-native';
import { StyleSheetService } from '../style-sheet';

export const styleSheet = StyleSheetService.create({
  wrapper: { ...StyleSheet.absoluteFill, alignItems: 'center', overflow: 'hidden' },
});
